"""Banners of the packages in the shop, which Korean players see in place of a text."""

from functools import partial

from drawing import OUTLINE, Picture, light, pictures

# "Free, just once!", each letter 40 wide and high.
LETTERS = (
    (0, "M10 3 H18 M4 10 H24 M14 15 A5 5 0 1 0 14.1 15 M32 3 V26 M32 14 H39 M9 28 V38 H34"),
    (50, "M5 4 V22 H20 V4 M5 13 H20 M32 3 V28 M32 13 H22 M9 28 V38 H34"),
    (92, "M5 5 H21 V21 H5 Z M32 3 V26 M32 14 H39 M9 28 V38 H34"),
    (148, "M9 4 H31 V18 H9 Z M3 26 H37 M20 26 V39"),
    (190, "M9 3 H31 V11 H9 V19 H32 M14 24 V35 M26 24 V35 M3 36 H37"),
    (236, "M4 3 V25 M4 37 V37.1"),
)


def banner(colour, *goods):
    p = Picture(384, 96)
    p.solid("10 8, 374 8, 362 48, 374 88, 10 88, 22 48", colour)
    p.fill("10 8, 150 8, 110 88, 10 88, 22 48", light(colour, 0.3))
    p.fill("374 8, 362 48, 374 88, 290 88, 320 8", light(colour, -0.2))
    for ink, width in (OUTLINE, 13), ("#FFFFFF", 5.5):
        for x, letter in LETTERS:
            with p.placed(f"translate({34 + x * 0.8} 32) scale(0.8)"):
                p.line(letter, ink, width)
    for i, name in enumerate(goods):
        x = 302 + 32 * (i - (len(goods) - 1) / 2)  # its middle
        p.show(name, f"translate({x - 32} 16) scale(0.5)")
    return p


for key, colour, goods in (
    (1, "#2F8FCB", "I_Kemi_Night_01 I_Bait_newworm Icon_Gold"),
    (2, "#1F9C94", "I_Auto_01 Icon_Gold Icon_Dia"),
    (3, "#2F8F5A", "I_Rod_02"),
    (4, "#54687E", "I_Rod_03"),
    (5, "#8A4FE0", "I_booster_DMG I_booster_Goldup I_booster_EXPup"),
    (6, "#C23A2A", "I_Burning_Eco I_Burning_Exp I_Burning_Gold"),
    (7, "#B9701A", "Icon_GoldKey"),
    (8, "#6B35B0", "LuxuryBox LuxuryKey"),
    (9, "#4A6078", "Icon_Carbon Icon_GoldCarbon"),
    (10, "#2A6CB8", "Icon_Carbon Icon_GoldCarbon Icon_Stone"),
    (11, "#6A4F8C", "I_Stone_01 I_Stone_02 I_Stone_03"),
    (66, "#E0782A", "Icon_GoldKey Icon_Gold Icon_Dia"),
):
    pictures[f"Package_{key}"] = partial(banner, colour, *goods.split())
