"""What is used up, collected or opened."""

from functools import partial

from baits import case, tub
from awards import card_medal
from drawing import OUTLINE, Picture, light, picture, pictures

GRADES = "#C3CED8", "#F7E23C", "#58DE3A", "#22BDF5", "#DE6BF0", "#FF7A1C", "#FF2A97"

DIGITS = {
    1: "M-7 -10 L3 -18 V18",
    2: "M-11 -9 A11 10 0 1 1 8 2 L-11 18 H12",
    3: "M-10 -17 H10 L-1 -4 A10.5 10.5 0 1 1 -11 13",
    4: "M5 18 V-18 L-13 8 H13",
    5: "M10 -17 H-8 L-9 -3 A11 11 0 1 1 -10 13",
    6: "M7 -18 Q-10 -4 -11 7 A11 11 0 1 0 11 7 A11 11 0 0 0 -10 5",
    7: "M-11 -17 H11 L-3 18",
    8: "M0 -18 A8.5 8.5 0 1 1 -0.1 -18 Z M0 -1 A10.5 9.5 0 1 1 -0.1 -1 Z",
}


# Signs: what a thing is good for. Their middle is 0 0.


def experience(p):
    p.inner("0 -25, 7 -8, 25 -7, 11 4, 15 22, 0 12, -15 22, -11 4, -25 -7, -7 -8", "#FFFFFF")


def gold(p):
    p.inner("M0 -22 A22 22 0 1 0 0.1 -22 Z", "#FFE88A")
    p.disc(0, 0, 16, "#F2A81E")
    p.fill("-12 -7, -5 -1, 2 -7, 12 0, 2 7, -5 1, -12 7", "#FFF3C4")


def eco(p):
    p.inner("M-19 19 C-28 -12 2 -25 22 -21 C26 4 10 26 -19 19 Z", "#B8F06A")
    p.line("M-17 17 L8 -8", "#2F8F3A", 4)


def power(p):
    p.inner("8 -28, -18 4, -3 4, -9 28, 18 -6, 3 -6", "#FFFFFF")


def big_fish(p):
    p.inner("-27 -14, -14 -3, -2 -14, 12 -13, 26 0, 12 13, -2 14, -14 3, -27 14, -22 0", "#FFFFFF")
    p.disc(13, -3, 3.5, OUTLINE)


def time(p):
    p.inner("M0 -22 A22 22 0 1 0 0.1 -22 Z", "#FFFFFF")
    p.line("M0 -13 V0 L10 6", OUTLINE, 5)


def strike(p):
    p.inner(
        "0 -28, 7 -16, 20 -20, 16 -7, 28 0, 16 7, 20 20, 7 16, 0 28, "
        "-7 16, -20 20, -16 7, -28 0, -16 -7, -20 -20, -7 -16",
        "#FFFFFF",
    )
    p.line("M0 -11 V3 M0 12 V12.1", "#D8342C", 7)


def combo(p):
    for x in -19, 1:
        p.inner(
            f"{x - 8} -20, {x + 3} -20, {x + 18} 0, {x + 3} 20, {x - 8} 20, {x + 5} 0", "#FFFFFF"
        )


# Boosters


def booster(colour, sign):
    p = Picture()
    p.solid("50 28, 78 28, 102 52, 112 82, 94 118, 34 118, 16 82, 26 52", colour)
    p.fill("50 28, 26 52, 16 82, 34 118, 44 118, 34 80", light(colour, 0.6))
    p.fill("102 52, 112 82, 94 118, 84 118, 96 82", light(colour, -0.25))
    p.solid("48 16, 80 16, 80 32, 48 32", "#E9F1F6")
    p.solid("52 7, 76 7, 76 18, 52 18", "#B9824A")
    with p.placed("translate(64 78) scale(1.1)"):
        sign(p)
    return p


@picture("I_booster_ComboPlus")
def greater_combo():
    p = Picture()
    for side in -1, 1:
        wing = [(64 + side * x, y) for x, y in ((38, 62), (60, 30), (58, 52), (56, 74), (42, 84))]
        p.solid(", ".join(f"{x} {y}" for x, y in wing), "#F4F8FB")
    p.add(booster("#D8307E", combo), "translate(9 10) scale(0.86)")
    p.inner("46 20, 82 20, 82 32, 46 32", "#FFC93A", 3)
    return p


@picture("I_booster_ComboMax")
def greatest_combo():
    p = Picture()
    left = "64 2, 44 22, 28 16, 22 40, 6 52, 10 84, 24 112"
    p.solid(f"{left}, 104 112, 118 84, 122 52, 106 40, 100 16, 84 22", "#FF8A1F")
    p.fill(f"{left}, 64 112", "#FFC93A")
    p.add(booster("#A824C8", combo), "translate(11 18) scale(0.83)")
    p.inner("42 34, 36 10, 52 20, 64 4, 76 20, 92 10, 86 34", "#FFD93A", 4)
    p.fill("42 34, 36 10, 52 20, 64 4, 64 34", "#FFF3B8")
    p.disc(64, 25, 5, "#F0342E")
    return p


def raid_buff(colour, sign):
    p = Picture()
    p.solid("64 8, 114 24, 108 80, 64 120, 20 80, 14 24", "#FFC93A")
    p.fill("64 8, 14 24, 20 80, 64 120, 64 108", "#FFE88A")
    p.inner("64 20, 102 33, 97 74, 64 105, 31 74, 26 33", colour, 1.5)
    p.fill("64 20, 26 33, 31 74, 64 105", light(colour, 0.4))
    with p.placed("translate(64 60) scale(1.1)"):
        sign(p)
    return p


for name, colour, sign in (
    ("EXPup", "#8A4FE0", experience),
    ("Goldup", "#C77A14", gold),
    ("DMG", "#D8342C", power),
    ("Sizedup", "#1F8FD8", big_fish),
    ("Timeup", "#1FA88A", time),
    ("sDMG", "#F2781E", strike),
    ("Combo", "#E0489A", combo),
):
    pictures[f"I_booster_{name}"] = partial(booster, colour, sign)
    if sign != combo:
        pictures[f"I_booster_{name}Plus"] = partial(raid_buff, colour, sign)


def burning(colour, sign):
    p = Picture()
    p.solid(
        "66 8, 84 34, 94 24, 110 58, 110 88, 92 114, 64 121, 36 114, 18 88, 20 60, "
        "36 40, 42 54, 54 34",
        colour,
    )
    p.fill("66 8, 54 34, 42 54, 36 40, 20 60, 18 88, 36 114, 44 80, 62 50", light(colour, 0.55))
    p.fill("64 44, 84 64, 96 88, 84 108, 64 114, 44 108, 32 88, 46 68", light(colour, 0.9))
    with p.placed("translate(64 84) scale(1.05)"):
        sign(p)
    return p


@picture("I_Burning_Exp")
def burning_experience():
    return burning("#9A48E8", experience)


@picture("I_Burning_Gold")
@picture("GoldUp")
def burning_gold():
    return burning("#F2641E", gold)


@picture("I_Burning_Eco")
@picture("EcoUp")
def burning_eco():
    return burning("#2FA845", eco)


# Hours of automatic fishing


def automatic(hours, colour):
    p = Picture()
    p.solid("M64 24 A40 40 0 1 0 64.1 24 Z", "#F4F8FB")
    p.solid_line("M22 66 A42 42 0 0 1 84 27", colour, 13)
    p.solid_line("M106 62 A42 42 0 0 1 44 101", colour, 13)
    p.solid("76 8, 105 32, 72 46", colour)
    p.solid("52 120, 23 96, 56 82", colour)
    with p.placed("translate(64 64) scale(1.1)"):
        p.line(DIGITS[hours], OUTLINE, 9)
    return p


for hours, colour in zip((1, 2, 3, 4, 6, 8), GRADES[1:]):
    pictures[f"I_Auto_0{hours}"] = partial(automatic, hours, colour)


# Stones


def ability_stone(number):
    colour = GRADES[number - 1]
    p = Picture()
    p.solid("48 8, 86 12, 112 42, 114 82, 88 116, 44 118, 14 88, 16 40", "#5B6B7A")
    p.fill("48 8, 86 12, 112 42, 92 44, 64 28, 36 44, 16 40", "#93A5B4")
    p.fill("16 40, 36 44, 34 84, 14 88", "#7C8E9E")
    p.inner("64 24, 96 44, 96 84, 64 104, 32 84, 32 44", colour, 3)
    p.fill("64 24, 32 44, 32 84, 64 64", light(colour, 0.7))
    p.fill("32 84, 64 104, 96 84, 64 64", light(colour, -0.25))
    with p.placed("translate(64 64) scale(1.15)"):
        p.line(DIGITS[number], OUTLINE, 14)
        p.line(DIGITS[number], "#FFFFFF", 7)
    return p


for number in range(1, 8):
    pictures[f"I_Stone_0{number}"] = partial(ability_stone, number)


def synthesis_stone(colour):
    p = Picture()
    p.solid("44 10, 84 10, 118 44, 118 84, 84 118, 44 118, 10 84, 10 44", colour)
    p.fill("44 10, 84 10, 78 28, 50 28, 28 50, 10 44", light(colour, 0.9))
    p.fill("10 44, 28 50, 28 78, 10 84", light(colour, 0.5))
    p.fill("118 84, 84 118, 44 118, 50 100, 78 100, 100 78", light(colour, -0.4))
    p.fill("118 44, 118 84, 100 78, 100 50", light(colour, -0.2))
    arrow = "M44 92 V82 L64 66 V44 M84 92 V82 L64 66 M50 52 L64 36 L78 52"
    p.line(arrow, OUTLINE, 18)
    p.line(arrow, "#FFFFFF", 9)
    return p


for letter, colour in zip("BGORY", ("#2F7FF0", "#2FB84A", "#F28A24", "#E0382E", "#F2C41E")):
    pictures[f"SynthesisStone_{letter}"] = partial(synthesis_stone, colour)


# The rest


@picture("Carpbread_welldone")
def carp_bread():
    p = Picture()
    p.solid_line("M46 10 Q36 20 46 30 M70 8 Q60 18 70 28", "#E6F1F8", 5)
    p.solid(
        "6 46, 30 62, 52 44, 84 42, 110 58, 120 80, 108 100, 82 112, 52 108, 30 92, 8 106, 14 76",
        "#D98A34",
    )
    p.fill("6 46, 30 62, 52 44, 84 42, 110 58, 120 80, 62 76, 14 76", "#F2B45E")
    p.line("M42 64 L52 76 L42 90 M56 58 L66 74 L56 92 M70 58 L80 74 L70 94", "#9C5A1C", 5)
    p.line("M92 56 Q82 76 92 98", "#9C5A1C", 5)
    p.disc(102, 72, 5, "#5A3010")
    p.line("M116 86 L106 88", "#5A3010", 4)
    return p


def box(body, body_lit, lid, lid_lit):
    p = Picture()
    p.solid("12 58, 116 58, 110 116, 18 116", body)
    p.fill("12 58, 64 58, 64 116, 18 116", body_lit)
    p.solid("20 22, 108 22, 120 60, 8 60", lid)
    p.fill("20 22, 64 22, 64 60, 8 60", lid_lit)
    p.fill("22 22, 36 22, 38 116, 26 116", "#FFC93A")
    p.fill("106 22, 92 22, 90 116, 102 116", "#FFC93A")
    p.inner("8 56, 120 56, 118 70, 10 70", "#FFC93A", 2)
    p.fill("8 56, 64 56, 64 70, 10 70", "#FFE88A")
    return p


@picture("LuxuryBox")
def luxury_box():
    p = box("#7A35C8", "#9A5CE8", "#8F48DC", "#B98AF8")
    p.inner("64 42, 84 60, 64 88, 44 60", "#3FD0F5", 4)
    p.fill("64 42, 64 60, 44 60", "#D8F8FF")
    p.fill("64 60, 84 60, 64 88", "#1F96CC")
    return p


@picture("Bonus_Box")
def bonus_box():
    """In the blue of the cards' backs, with their medal as its lock."""
    p = box("#1B4A78", "#2A6296", "#24588A", "#3F8AC8")
    with p.placed("translate(64 64) scale(0.36)"):
        card_medal(p)
    return p


def luxury_key():
    p = Picture()
    with p.placed("translate(0 14) rotate(45 64 64) scale(0.84)"):
        p.solid("56 56, 72 56, 72 140, 56 140", "#C9B8F5")
        p.fill("56 56, 64 56, 64 140, 56 140", "#F1EAFF")
        p.solid("72 104, 90 104, 90 116, 80 116, 80 124, 90 124, 90 136, 72 136", "#A48AE8")
        p.solid("64 -14, 84 4, 104 6, 98 34, 76 60, 52 60, 30 34, 24 6, 44 4", "#FFC93A")
        p.fill("64 -14, 44 4, 24 6, 30 34, 52 60, 64 60", "#FFE88A")
        p.inner("64 4, 84 24, 64 50, 44 24", "#9A48E8", 4)
        p.fill("64 4, 64 24, 44 24", "#E2C4FF")
        p.fill("64 24, 84 24, 64 50", "#6B2CB4")
    return p


pictures["LuxuryKey"] = pictures["Icon_LuxuryKey"] = luxury_key


@picture("Mission")
def mission():
    p = Picture()
    p.solid("18 18, 110 18, 110 120, 18 120", "#B9783C")
    p.fill("18 18, 30 18, 30 120, 18 120", "#DDA062")
    p.fill("28 28, 100 28, 100 110, 28 110", "#F6F9FB")
    p.fill("100 28, 100 110, 28 110", "#DCE7EF")
    p.solid("44 8, 84 8, 90 32, 38 32", "#F28A24")
    p.fill("44 8, 64 8, 64 32, 38 32", "#FFB45E")
    for y in 54, 76, 98:
        p.line(f"M62 {y} H90", "#8FA6B8", 6)
    p.line("M36 52 L42 59 L52 46 M36 74 L42 81 L52 68", "#2FB866", 6)
    p.line("M38 98 H48", "#8FA6B8", 6)
    return p


# Packs of gold, eco points and diamonds: the more, the higher the heap

LOOSE = (64, 46, 0.6), (40, 82, 0.6), (88, 82, 0.6)
HEAP = (64, 30, 0.5), (44, 60, 0.5), (84, 60, 0.5), (31, 92, 0.5), (97, 92, 0.5), (64, 92, 0.5)
FULL = (38, 50, 0.48), (90, 50, 0.48), (64, 52, 0.52)
BRIMMING = (64, 26, 0.46), (38, 36, 0.46), (90, 36, 0.46), (32, 60, 0.46), (96, 60, 0.46), *FULL


def pack(good, places, holder=None, glints=()):
    p = Picture()
    for x, y, size in places:
        p.show(good, f"translate({x - 64 * size:.1f} {y - 64 * size:.1f}) scale({size})")
    if holder:
        holder(p)
    for glint in glints:
        p.glint(*glint)
    return p


for good in "Gold", "Eco", "Dia":
    for size, parts in enumerate(
        (
            (LOOSE,),
            (HEAP,),
            (FULL, tub),
            (FULL, case, ((16, 26, 13),)),
            (BRIMMING, case, ((14, 20, 13), (114, 18, 11))),
        ),
        2,
    ):
        pictures[f"Icon_{good}_{size}"] = partial(pack, f"Icon_{good}", *parts)
