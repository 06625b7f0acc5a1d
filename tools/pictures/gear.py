"""Tackle: one drawing for each kind, richer with its grade."""

from functools import partial

from drawing import OUTLINE, Picture, light, picture, pictures

# Rods


def rod(blank, grip, rings, places):
    p = Picture()
    p.solid_line("M113 18 Q116 50 106 72", "#E6F1F8", 3)
    p.solid("M105 72 A12 12 0 1 0 105.1 72 Z", "#FFFFFF", 4)
    p.fill("M93 84 A12 12 0 0 1 117 84 Z", "#F2503C")
    with p.placed("rotate(45 64 64)"):
        p.solid("57 98, 60.5 -10, 67.5 -10, 71 98", blank)
        p.fill("57 98, 60.5 -10, 64 -10, 64 98", light(blank, 0.5))
        p.solid("54 96, 74 96, 72 137, 56 137", grip)
        p.fill("54 96, 63 96, 63 137, 56 137", light(grip, 0.4))
        for y in places:
            half = 7.5 + y / 28
            left, right = 64 - half, 64 + half
            p.solid(f"{left} {y}, {right} {y}, {right} {y + 7}, {left} {y + 7}", rings, 3)
            p.fill(f"{left} {y}, 63 {y}, 63 {y + 7}, {left} {y + 7}", light(rings, 0.6))
    return p


@picture("I_Rod_01")
def bamboo_rod():
    return rod("#D9B24A", "#7E5234", "#9C7F2C", (12, 38, 64))


@picture("I_Rod_02")
def glass_rod():
    return rod("#3FB998", "#D9A56A", "#F4F8FB", (16, 28, 74))


@picture("I_Rod_03")
def carbon_rod():
    return rod("#7187A0", "#45566A", "#E8483C", (8, 42, 54, 80, 120))


@picture("I_Rod_04")
def masters_rod():
    p = rod("#C2272F", "#7433C2", "#FFC93A", (4, 20, 46, 58, 82, 100, 124))
    p.glint(36, 36, 18)
    p.glint(60, 20, 9)
    return p


# Lines


def line(spool, wound, strand):
    p = Picture()
    p.solid_line("M92 84 Q122 92 110 116", strand, 4)
    p.solid("32 30, 96 30, 96 98, 32 98", wound)
    p.fill("32 30, 56 30, 56 98, 32 98", light(wound, 0.35))
    p.fill("82 30, 96 30, 96 98, 82 98", light(wound, -0.25))
    for y in range(38, 92, 12):
        p.line(f"M34 {y} L94 {y + 7}", strand, 4)
    for y in 12, 94:
        rim = f"24 {y}, 104 {y}, 110 {y + 11}, 104 {y + 22}, 24 {y + 22}, 18 {y + 11}"
        p.solid(rim, spool)
        p.inner(rim, spool, 2)
        p.fill(f"24 {y}, 104 {y}, 110 {y + 11}, 18 {y + 11}", light(spool, 0.4))
    return p


@picture("I_Line_01")
def nylon_line():
    return line("#8295A6", "#CFE0EA", "#F6FBFF")


@picture("I_Line_02")
def fluorocarbon_line():
    return line("#2E7FD0", "#F06AA0", "#FFC2DA")


@picture("I_Line_03")
def braided_line():
    p = line("#FFC02E", "#3FA34D", "#C6F05A")
    for y in range(46, 92, 12):
        p.line(f"M34 {y + 3} L94 {y - 4}", "#1F6B33", 3)
    p.glint(50, 44, 13)
    return p


@picture("I_Line_Old")
def tangled_line():
    p = Picture()
    loops = "M20 74 C10 20 96 10 104 52 C112 98 40 116 34 76 C30 44 86 40 88 66 C90 88 56 92 54 72"
    p.solid_line(loops, "#8D9AA5", 6)
    loops = "M30 40 C70 20 118 62 92 96 C70 120 20 108 26 84 C34 58 100 60 110 84 L118 100"
    p.solid_line(loops, "#B9C4CC", 6)
    loops = "M14 96 C40 70 44 30 74 26 C104 24 112 70 78 82 C58 88 44 60 62 50"
    p.solid_line(loops, "#6D7A86", 6)
    return p


# Floats


def float_(half, top, below, tip):
    """Half as wide as its body."""
    left, right = 64 - half, 64 + half
    p = Picture()
    with p.placed("rotate(30 64 64)"):
        p.solid_line("M64 8 V126", "#E8EEF2", 6)
        p.solid("59 2, 69 2, 69 40, 59 40", tip, 5)
        p.fill("59 9, 69 9, 69 16, 59 16, 59 23, 69 23, 69 30, 59 30", "#FFFFFF")
        p.solid(f"58 30, 70 30, {right} 58, 69 112, 59 112, {left} 58", below)
        p.fill(f"{left} 58, 60 58, 62 112, 59 112", light(below, 0.4))
        p.fill(f"{right} 58, {64 + half * 0.4} 58, 66 112, 69 112", light(below, -0.25))
        p.fill(f"58 30, 70 30, {right} 58, {left} 58", top)
        p.fill(f"58 30, 62 30, 60 58, {left} 58", light(top, 0.45))
        p.line(f"M{left} 58 H{right}", OUTLINE, 4)
    return p


@picture("I_Bob_01")
def reed_float():
    p = float_(12, "#B08A3E", "#DDBB6A", "#E8483C")
    with p.placed("rotate(30 64 64)"):
        p.line("M57 76 H71 M59 94 H69", "#8A6A2C", 4)
    return p


@picture("I_Bob_02")
def balsa_float():
    return float_(21, "#F28A24", "#F6F0E0", "#E8483C")


@picture("I_Bob_03")
def peacock_float():
    p = float_(21, "#16A88E", "#2F62D8", "#FFB92E")
    with p.placed("rotate(30 64 64)"):
        p.fill("64 62, 75 74, 64 92, 53 74", "#FFC93A")
        p.fill("64 68, 70 75, 64 85, 58 75", "#0F8F7C")
    p.glint(34, 40, 15)
    return p


@picture("I_Bob_Old")
def cracked_float():
    p = float_(21, "#8A7F78", "#B3ABA0", "#9A6A60")
    with p.placed("rotate(30 64 64)"):
        p.line("M48 62 L60 70 L56 80 L68 86 L64 96", OUTLINE, 4)
        p.line("M82 56 L72 48 L74 40", OUTLINE, 4)
    return p


# Hooks


def hook(metal, thread=None, shank="M82 34 V80 A26 26 0 0 1 30 80 V66"):
    p = Picture()
    p.solid_line(shank, metal, 13)
    p.solid("30 42, 14 72, 30 67, 42 76", metal)
    p.fill("30 42, 14 72, 30 67", light(metal, 0.5))
    p.line(shank.replace("82 34", "79 38").replace("V66", "V74"), light(metal, 0.55), 3)
    p.solid("M82 9 A14 14 0 1 0 82.1 9 Z", metal)
    p.disc(82, 23, 6, OUTLINE)
    if thread:
        p.inner("73 42, 91 42, 91 62, 73 62", thread, 3)
        p.line("M75 49 L89 46 M75 57 L89 54", light(thread, 0.7), 3)
    return p


@picture("I_Hook_01")
def iron_hook():
    return hook("#7F8C98")


@picture("I_Hook_02")
def steel_hook():
    return hook("#B4DCF6", "#2F7FD0")


@picture("I_Hook_03")
def forged_hook():
    p = hook("#FFB92E", "#D8342C")
    p.glint(106, 84, 15)
    return p


@picture("I_Hook_Old")
def bent_hook():
    return hook("#A8653C", shank="M82 34 L74 54 L92 78 A26 26 0 0 1 34 88 L30 66")


# Bait


@picture("I_Bait_newworm")
def earthworm():
    p = Picture()
    path = "M22 94 C20 46 52 46 60 74 C68 106 98 102 94 70 C92 50 84 40 102 24"
    p.solid_line(path, "#DE7766", 20)
    p.rings(path, "#B04E46", 20, 3, 13)
    p.line("M18 86 C20 44 54 42 66 74 C72 94 86 92 88 72 C88 54 78 40 97 20", "#FFB09A", 4)
    p.disc(103, 24, 4, OUTLINE)
    return p


@picture("I_Bait_corn")
def corn():
    p = Picture()
    with p.placed("rotate(35 64 64)"):
        p.solid("64 4, 80 16, 87 50, 82 104, 46 104, 41 50, 48 16", "#FFC21F")
        p.fill("64 4, 48 16, 41 50, 46 104, 57 104, 55 40", "#FFE27A")
        p.line("M54 16 L52 96 M64 8 V96 M74 16 L76 96", "#D98E0E", 3)
        p.line("M49 22 H79 M46 36 H82 M44 50 H84 M44 64 H84 M44 78 H84", "#D98E0E", 3)
        p.solid("32 46, 50 72, 64 120, 42 112, 30 82", "#6BC24A")
        p.fill("32 46, 50 72, 64 120, 44 88", "#A5E26A")
        p.solid("96 46, 78 72, 64 120, 86 112, 98 82", "#3F9638")
        p.fill("96 46, 78 72, 64 120, 84 88", "#6BC24A")
    return p


@picture("I_Bait_bignapjaru2")
def dough():
    p = Picture()
    for x, y in (64, 34), (42, 50), (86, 50), (64, 56):
        p.inner(f"M{x} {y - 19} A19 19 0 1 0 {x + 0.1} {y - 19} Z", "#C98A4A", 6)
        p.fill(f"M{x - 15} {y} A15 15 0 0 1 {x} {y - 15} V{y} Z", "#F2C288")
    p.inner("12 62, 116 62, 100 104, 80 114, 48 114, 28 104", "#3F8FD0", 6)
    p.fill("12 62, 50 62, 56 114, 48 114, 28 104", "#7CC4F2")
    p.fill("116 62, 88 62, 76 114, 80 114, 100 104", "#2A6CA8")
    p.fill("12 62, 116 62, 112 74, 16 74", "#CDEBFC")
    return p


@picture("I_Bait_shrimp")
def shrimp():
    p = Picture()
    p.solid_line("M96 36 Q112 12 118 40", "#FF9A6A", 4)
    p.solid_line("M92 30 Q104 4 116 18", "#FF9A6A", 4)
    p.solid_line("M76 64 L80 84 M64 72 L66 94 M54 84 L52 104", "#FFB48A", 5)
    p.solid("38 92, 48 106, 40 119, 16 116, 24 98", "#E8502E")
    p.fill("38 92, 24 98, 16 116", "#FF8A5E")
    p.solid(
        "108 46, 94 60, 74 66, 60 76, 50 98, 32 98, 22 80, 26 56, 44 34, 72 22, 94 26", "#F56A3C"
    )
    p.fill("94 26, 72 22, 44 34, 26 56, 22 80, 36 80, 46 58, 66 44, 108 46", "#FF9E6E")
    p.line("M71 26 L76 62 M46 38 L60 72 M30 58 L52 86 M27 82 L44 94", "#C23E1E", 4)
    p.disc(92, 38, 5, OUTLINE)
    return p


@picture("I_Bait_gluten")
def gluten():
    p = Picture()
    p.solid_line("M80 10 V60", "#B4DCF6", 8)
    p.solid_line("M48 92 A22 22 0 0 1 20 74", "#B4DCF6", 8)
    p.solid("20 50, 8 76, 21 72, 32 78", "#B4DCF6")
    p.solid("62 46, 84 38, 106 50, 114 74, 104 98, 82 112, 56 106, 40 88, 44 64", "#F3C7DC")
    p.fill("62 46, 84 38, 82 68, 44 64", "#FFEFF6")
    p.fill("84 38, 106 50, 82 68", "#FAD9E8")
    p.fill("44 64, 82 68, 66 92, 40 88", "#FAD9E8")
    p.fill("106 50, 114 74, 104 98, 82 68", "#DFA0C0")
    p.fill("104 98, 82 112, 56 106, 66 92", "#D08CB0")
    return p


# Light sticks, to see the float by


def light_stick(colour):
    p = Picture()
    with p.placed("rotate(30 64 64)"):
        p.solid("52 16, 64 8, 76 16, 76 104, 52 104", colour)
        p.fill("52 16, 64 8, 64 104, 52 104", light(colour, 0.7))
        p.solid("48 92, 80 92, 77 122, 51 122", "#C3D2DE")
        p.fill("48 92, 62 92, 62 122, 51 122", "#FFFFFF")
    return p


def day_stick(colour):
    p = light_stick(colour)
    p.solid_line("M34 10 V62 M8 36 H60 M16 18 L52 54 M52 18 L16 54", "#FFD666", 5)
    p.inner("M34 22 A14 14 0 1 0 34.1 22 Z", "#FFF0B0", 3)
    return p


def night_stick(colour):
    p = light_stick(colour)
    rays = "M34 62 L18 56 M28 86 L10 84 M94 50 L112 54 M86 74 L104 82 M104 24 L116 21"
    p.solid_line(rays, light(colour, 0.5), 6)
    p.solid("M38 10 A22 22 0 1 0 54 42 A20 20 0 0 1 38 10 Z", "#DCE6FF")
    return p


for number, colour in enumerate(("#35D04E", "#FFD21F", "#FF3F3A"), 1):
    pictures[f"I_Kemi_Day_0{number}"] = partial(day_stick, colour)
    pictures[f"I_Kemi_Night_0{number}"] = partial(night_stick, colour)
