"""The package shop: what lies behind a package, and the banners that Korean players see in place of
a text."""

from functools import partial
from random import Random

from drawing import OUTLINE, Picture, light, mix, pictures, polygon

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
    (1, "#2F8FCB", "I_booster_EXPup I_Bait_newworm Icon_Gold"),
    (2, "#1F9C94", "I_Line_02 I_Hook_02 I_Bob_02"),
    (3, "#2F8F5A", "I_Rod_02"),
    (4, "#54687E", "I_Rod_03"),
    (5, "#8A4FE0", "I_booster_DMG I_booster_Goldup I_booster_EXPup"),
    (6, "#C23A2A", "I_Burning_Eco I_Burning_Exp I_Burning_Gold"),
    (7, "#B9701A", "Icon_GoldKey"),
    (8, "#6B35B0", "LuxuryBox Icon_GoldKey"),
    (9, "#4A6078", "Icon_Carbon Icon_GoldCarbon"),
    (10, "#2A6CB8", "Icon_Carbon Icon_GoldCarbon Icon_Stone"),
    (11, "#6A4F8C", "I_Stone_01 I_Stone_02 I_Stone_03"),
    (12, "#2B7BB0", "I_Line_03 I_Hook_03 I_Bob_03"),
    (13, "#8A5A32", "I_Rod_05"),
    (14, "#4C5FB0", "I_Rod_07"),
    (36, "#2E8FB5", "I_Rod_10"),
    (37, "#B0338A", "I_booster_DMGPlus I_booster_GoldupPlus I_booster_EXPupPlus"),
    (38, "#C2541E", "Icon_GoldKey Icon_GoldKey Icon_GoldKey"),
    (39, "#8C2F9E", "LuxuryBox Icon_GoldCarbon Icon_GoldKey"),
    (40, "#3F8A4A", "SynthesisStone_B SynthesisStone_G SynthesisStone_R"),
    (41, "#B02F4E", "Icon_Carbon Icon_Stone2 Icon_Stone3"),
    (42, "#C9862A", "LuxuryBox I_Rod_12"),
    (66, "#E0782A", "Icon_GoldKey Icon_Gold Icon_Dia"),
):
    pictures[f"Package_{key}"] = partial(banner, colour, *goods.split())

WIDTH, HEIGHT, SHORE = 400, 440, 150
FRONT = "#1E3854"  # the lower part lies in shadow, so that goods and texts stand out


def ridge(random, top, low, peaks):
    """From edge to edge, up and down by turns."""
    step = WIDTH / (2 * peaks)
    for i in range(2 * peaks + 1):
        x = i * step + random.uniform(-0.3, 0.3) * step if 0 < i < 2 * peaks else i * step
        yield x, random.uniform(top, (top + low) / 2) if i % 2 else random.uniform(low - 12, low)


def shore(number, sky, haze, land, water, lamp):
    """A calm view; it darkens towards the viewer."""
    p, random = Picture(WIDTH, HEIGHT), Random(number)
    for name, top, low, tones in (
        ("sky", 0, SHORE, (sky, haze)),
        ("water", SHORE, HEIGHT, (mix(water, haze, 0.3), mix(water, FRONT, 0.6), FRONT)),
    ):
        stops = "".join(
            f'<stop offset="{i / (len(tones) - 1)}" stop-color="{tone}"/>'
            for i, tone in enumerate(tones)
        )
        p.behind.append(
            f'<defs><linearGradient id="{name}" gradientUnits="userSpaceOnUse" '
            f'x1="0" y1="{top}" x2="0" y2="{low}">{stops}</linearGradient></defs>'
        )
    p.fill(f"M0 {SHORE} V16 Q0 0 16 0 H384 Q400 0 400 16 V{SHORE} Z", "url(#sky)")
    x, y, radius, colour = lamp
    p.disc(x, y, radius * 1.5, mix(colour, haze, 0.75))
    p.disc(x, y, radius, colour)
    for far, top, low, peaks in (0.6, 36, 104, 3), (0.2, 96, 132, 4):
        tone, tops = mix(land, haze, far), list(ridge(random, top, low, peaks))
        p.fill(polygon([(0, SHORE), *tops, (WIDTH, SHORE)]), light(tone, -0.1))
        for i, ((x1, y1), (x2, y2)) in enumerate(zip(tops, tops[1:])):
            fold = (x1 * 0.4 + x2 * 0.6, SHORE)
            p.fill(polygon([(x1, y1), (x1, SHORE), fold]), light(tone, -0.1 if i % 2 else 0.1))
            p.fill(polygon([(x1, y1), (x2, y2), fold]), light(tone, 0.16 if y2 < y1 else -0.12))
            p.fill(polygon([(x2, y2), (x2, SHORE), fold]), light(tone, -0.02))
    p.fill(f"M0 {SHORE} H400 V424 Q400 440 384 440 H16 Q0 440 0 424 Z", "url(#water)")
    for row in range(9):  # the light on the waves
        y, long = SHORE + 6 + 1.6 * row * (row + 2), 10 + 5 * row
        for _ in range(3):
            middle = x + random.uniform(-1, 1) * (12 + 7 * row)
            left, right = max(4, middle - long), min(WIDTH - 4, middle + long)
            shine = mix(colour, mix(water, FRONT, 0.5), 0.35 + 0.06 * row)
            p.fill(
                f"{left} {y}, {middle} {y - 1 - row / 5}, {right} {y}, {middle} {y + 1 + row / 5}",
                shine,
            )
    return p


for number, view in enumerate(
    (
        ("#3F74A8", "#F2B99A", "#3E5F6B", "#3F7F94", (290, 84, 18, "#FFE3A8")),  # morning
        ("#2C6FA8", "#9CCBE0", "#2F6B52", "#2A7F9E", (96, 44, 17, "#FFF3C4")),  # noon
        ("#4A3F78", "#E8845C", "#4E3A5C", "#6B4A78", (206, 100, 24, "#FFC36B")),  # sunset
        ("#101D3C", "#2F4F7A", "#1B3350", "#1F4468", (304, 46, 17, "#E8F1FF")),  # night
        ("#5F7F98", "#E6D2A0", "#A8562A", "#5C7F80", (120, 60, 16, "#FFF0C0")),  # autumn
        ("#5B8FB5", "#D8ECF5", "#6F93AD", "#5FA0BC", (250, 52, 15, "#FFFFFF")),  # ice
    ),
    1,
):
    pictures[f"EventShop{number}"] = partial(shore, number, *view)
