"""Light sticks, to see the float by: one form for each grade, by day and by night."""

from functools import partial

from drawing import OUTLINE, Picture, circle, light, picture, pictures
from tackle import LightStick, lathe, plate, save_light

DAYLIGHT = "#FF8A2E", "#FFE02E", "#F2523A", "#FFC42A", "#FF9A2A", "#FF4A3A", "#FFD21F"
MOONLIGHT = "#35D04E", "#2FD8C0", "#4FA8FF", "#9CF03A", "#7C8CFF", "#C86AF5", "#BFD4FF"


def stick(p, colour, rings=()):
    p.solid("52 16, 64 8, 76 16, 76 104, 52 104", colour)
    p.fill("52 16, 64 8, 64 104, 52 104", light(colour, 0.7))
    for y in rings:
        p.inner(f"48 {y}, 80 {y}, 80 {y + 9}, 48 {y + 9}", "#FFFFFF", 2)
    p.solid("48 92, 80 92, 77 122, 51 122", "#C3D2DE")
    p.fill("48 92, 62 92, 62 122, 51 122", "#FFFFFF")


def ringed_stick(p, colour):
    stick(p, colour, (30, 56))


def lantern(p, colour):
    p.solid_line("M50 30 A14 16 0 0 1 78 30", "#C3D2DE", 6)
    p.solid("40 42, 88 42, 92 96, 36 96", colour)
    p.fill("40 42, 62 42, 62 96, 36 96", light(colour, 0.7))
    p.line("M64 42 V96", OUTLINE, 4)
    for y, wide in (30, 24), (94, 32):
        p.solid(
            f"{64 - wide} {y}, {64 + wide} {y}, {70 + wide} {y + 14}, {58 - wide} {y + 14}",
            "#6A7E92",
        )
        p.fill(f"{64 - wide} {y}, 64 {y}, 64 {y + 14}, {58 - wide} {y + 14}", "#B4C6D6")
    return p


def firefly(p, colour):
    p.solid_line("M56 20 Q52 8 40 6 M72 20 Q76 8 88 6", "#8A6A4A", 4)
    p.solid("60 40, 28 30, 22 62, 44 76", "#E4F6FF")
    p.solid("68 40, 100 30, 106 62, 84 76", "#B4D8F0")
    p.solid("46 60, 82 60, 86 92, 64 122, 42 92", colour)
    p.fill("46 60, 62 60, 62 120, 42 92", light(colour, 0.8))
    p.line("M45 78 H83 M46 96 H82", OUTLINE, 4)
    p.solid("50 18, 78 18, 86 42, 80 62, 48 62, 42 42", "#6A4A3A")
    p.fill("50 18, 64 18, 64 62, 48 62, 42 42", "#A87A5A")
    p.disc(54, 32, 5, "#FFFFFF")
    p.disc(74, 32, 5, "#FFFFFF")


def comet(p, colour):
    p.solid("36 44, 50 80, 46 124, 62 96, 70 128, 76 94, 90 112, 92 44", colour)
    p.fill("36 44, 50 80, 46 124, 62 96, 64 44", light(colour, 0.6))
    p.fill("54 50, 62 84, 70 110, 74 50", "#FFFFFF")
    head = "64 4, 86 14, 96 36, 86 58, 64 68, 42 58, 32 36, 42 14"
    p.solid(head, light(colour, 0.4))
    p.inner(head, light(colour, 0.4), 2)
    p.fill("64 4, 42 14, 32 36, 42 58, 60 36", "#FFFFFF")
    p.fill("96 36, 86 58, 64 68, 74 44", light(colour, -0.2))


def phoenix_feather(p, colour):
    p.solid(
        "64 2, 88 26, 98 56, 92 80, 80 74, 82 92, 68 104, "
        "60 104, 46 92, 48 74, 36 80, 30 56, 40 26",
        colour,
    )
    p.fill("64 2, 40 26, 30 56, 36 80, 48 74, 46 92, 60 104, 64 104", light(colour, 0.6))
    p.solid_line("M64 40 V126", "#FFE9A0", 6)
    p.inner("64 20, 78 42, 64 62, 50 42", "#FFD21F", 4)
    p.disc(64, 42, 7, "#3FD0F5")


def sceptre(p):
    p.solid("57 70, 71 70, 69 126, 59 126", "#FFC93A")
    p.fill("57 70, 64 70, 64 126, 59 126", "#FFE9A0")
    p.solid("44 84, 84 84, 76 98, 52 98", "#8A5CF0")


def little_sun(p, colour):
    sceptre(p)
    rays = (
        "64 -8, 74 10, 92 2, 92 22, 112 26, 102 42, 114 58, 94 62, 92 82, 74 74, 64 90, "
        "54 74, 36 82, 34 62, 14 58, 26 42, 16 26, 36 22, 36 2, 54 10"
    )
    p.solid(rays, "#FF9A1F")
    p.inner(circle(64, 42, 24), colour, 3)
    p.fill("M40 42 A24 24 0 0 1 76 21 L56 36 L50 61 A24 24 0 0 1 40 42 Z", "#FFF8D0")


def little_moon(p, colour):
    sceptre(p)
    p.solid("M80 0 A44 44 0 1 0 108 62 A38 38 0 0 1 80 0 Z", colour)
    p.fill("M80 0 A44 44 0 0 0 36 72 A50 50 0 0 1 80 0 Z", "#FFFFFF")
    p.solid("88 14, 93 27, 106 32, 93 37, 88 50, 83 37, 70 32, 83 27", "#FFE04A")


FORMS = stick, ringed_stick, lantern, firefly, comet, phoenix_feather


# The same on a float


def small_stick(colour):
    pale = light(colour, 0.6)
    return [lathe([(20, 0), (20, 22), (24, 24), (24, 90), (0, 118)], ["#C3D2DE", pale, colour, pale])]


def small_ringed_stick(colour):
    heights = 0, 22, 24, 42, 52, 72, 82, 100, 124
    colours = ["#C3D2DE", colour, colour, "#FFFFFF", colour, "#FFFFFF", colour, light(colour, 0.6)]
    return [lathe([(20, 0), *((25, up) for up in heights[1:-1]), (0, 124)], colours)]


def small_lantern(colour):
    return [
        lathe([(0, 0), (36, 0), (36, 14)], ["#6A7E92"] * 2, ' sides="4"'),
        lathe([(30, 14), (26, 86)], [colour], ' sides="4"'),
        lathe([(36, 86), (36, 98), (0, 124)], ["#6A7E92", "#B4C6D6"], ' sides="4"'),
    ]


def small_firefly(colour):
    wing = [(10, 88), (62, 116), (66, 70), (24, 56)]
    return [
        lathe([(0, 0), (26, 28), (24, 66)], [light(colour, 0.5), colour]),
        lathe([(24, 66), (26, 90), (14, 112), (0, 114)], ["#6A4A3A", "#A87A5A", "#6A4A3A"]),
        *(plate([(way * x, y) for x, y in wing], "#E4F6FF") for way in (1, -1)),
    ]


def small_comet(colour):
    pale = light(colour, 0.5)
    return [
        lathe([(0, 58), (34, 76), (34, 104), (0, 126)], [colour, pale, "#FFFFFF"]),
        plate([(-34, 84), (-20, 6), (-6, 80)], colour),
        plate([(34, 84), (24, 12), (6, 80)], colour),
        plate([(-14, 80), (2, -6), (14, 80)], pale),
    ]


def small_feather(colour):
    return [
        plate([(0, 132), (-26, 104), (-38, 66), (-20, 28), (0, 18)], light(colour, 0.5)),
        plate([(0, 132), (26, 104), (38, 66), (20, 28), (0, 18)], colour),
        lathe([(5, 0), (5, 100), (0, 104)], ["#FFE9A0"] * 2, ' sides="4"'),
        lathe([(0, 66), (15, 84), (0, 102)], ["#FFD21F"] * 2, ' sides="6"'),
    ]


SCEPTRE = lathe([(8, 0), (8, 34), (22, 38), (0, 50)], ["#FFC93A", "#FFE9A0", "#8A5CF0"])


def small_sun(colour):
    ray = plate([(-15, 22), (0, 52), (15, 22)], "#FF9A1F")
    return [
        SCEPTRE,
        f'<part at="0 88 0"><row count="8" step="0 0 0" bend="0 0 45">{ray}</row></part>',
        lathe([(0, 58), (26, 74), (26, 102), (0, 118)], [colour, "#FFF8D0", colour]),
    ]


def small_moon(colour):
    outer, inner = [(14, 46), (-26, 58), (-42, 90), (-26, 122), (14, 134)], [(-4, 72), (-12, 90), (-4, 108)]
    return [
        SCEPTRE,
        plate([outer[0], outer[1], inner[0]], colour),
        plate([outer[1], outer[2], inner[1], inner[0]], "#FFFFFF"),
        plate([outer[2], outer[3], inner[2], inner[1]], "#FFFFFF"),
        plate([outer[3], outer[4], inner[2]], colour),
        lathe([(0, 80), (9, 90), (0, 100)], ["#FFE04A"] * 2, ' at="14 0 0" sides="4"'),
    ]


SMALL = small_stick, small_ringed_stick, small_lantern, small_firefly, small_comet, small_feather


def sun():
    p = Picture()
    p.solid_line("M26 6 V50 M4 28 H48 M10 12 L42 44 M42 12 L10 44", "#FFD666", 5)
    p.inner(circle(26, 28, 12), "#FFF0B0", 3)
    return p


def moon():
    p = Picture()
    p.solid("M34 6 A22 22 0 1 0 50 38 A20 20 0 0 1 34 6 Z", "#DCE6FF")
    return p


def light_stick(form, small, colour, grade, sign):
    p = LightStick(small, colour)
    with p.placed("translate(8 6) rotate(30 64 64) scale(0.94)"):
        form(p, colour)
    if grade < 7:
        p.add(sign(), "scale(0.9)")
    else:
        p.glint(22, 26, 15)
    if grade > 4:
        p.glint(110, 106, 12)
    if grade > 5:
        p.glint(92, 118, 7)
    return p


for number in range(1, 8):
    for time, sign, colours, best, small_best in (
        ("Day", sun, DAYLIGHT, little_sun, small_sun),
        ("Night", moon, MOONLIGHT, little_moon, small_moon),
    ):
        form, colour = (*FORMS, best)[number - 1], colours[number - 1]
        small = (*SMALL, small_best)[number - 1]
        pictures[f"I_Kemi_{time}_0{number}"] = partial(
            light_stick, form, small, colour, number, sign
        )


class PlainLight(Picture):
    """Has no picture, only a model."""

    def write(self, name):
        save_light(name, small_stick(MOONLIGHT[0]))


pictures["Kemi_N_R_Default"] = PlainLight


@picture("I_Kemi_Old")
def spent_stick():
    p = Picture()
    with p.placed("rotate(30 64 64)"):
        stick(p, "#8A949C")
        p.line("M54 30 L68 40 L58 50 L72 60", OUTLINE, 4)
        p.line("M76 84 L66 76", OUTLINE, 4)
    return p
