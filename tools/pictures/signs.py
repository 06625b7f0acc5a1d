"""What stands in windows beside the goods: marks, buttons and the guide who explains the game."""

from functools import partial
from math import cos, pi, sin

from drawing import OUTLINE, Picture, circle, light, picture, pictures, polygon
from goods import DIGITS, GRADES

# Locks


def lock(body, shackle):
    p = Picture()
    p.solid_line(shackle, "#C3D2DE", 13)
    p.solid("20 56, 108 56, 108 108, 96 120, 32 120, 20 108", body)
    p.inner("20 56, 108 56, 108 108, 96 120, 32 120, 20 108", body, 2)
    p.fill("20 56, 52 56, 52 120, 32 120, 20 108", light(body, 0.5))
    p.fill("108 56, 108 108, 96 120, 92 120, 92 56", light(body, -0.2))
    p.disc(64, 81, 10, OUTLINE)
    p.line("M64 84 V101", OUTLINE, 9)
    return p


pictures["Lock1"] = partial(lock, "#FFC22E", "M38 56 V38 A26 26 0 0 1 90 38 V56")
pictures["Lock2"] = partial(lock, "#E85A48", "M38 56 V34 A24 24 0 0 1 84 24 L90 32")

# The count before a fight goes on


def count(digit, colour):
    p = Picture()
    with p.placed("translate(64 64) scale(2.5)"):
        p.line(DIGITS[digit], OUTLINE, 19)
        p.line(DIGITS[digit], "#FFFFFF", 13.5)
        p.line(DIGITS[digit], colour, 9)
    return p


for digit, colour in enumerate(("#F0443A", "#FF9A2A", "#FFC93A"), 1):
    pictures[f"Number_{digit}"] = partial(count, digit, colour)


@picture("Power")
def power():
    """The button of the great blow."""
    burst, bolt = "#F2641E", "#FFD21F"
    p = Picture()
    p.solid(
        "64 6, 78 28, 104 18, 102 46, 122 64, 102 82, 104 110, 78 100, 64 122, 50 100, 24 110, "
        "26 82, 6 64, 26 46, 24 18, 50 28",
        burst,
    )
    p.fill("64 6, 50 28, 24 18, 26 46, 6 64, 26 82, 24 110, 64 64", light(burst, 0.5))
    p.inner("74 22, 34 72, 58 72, 50 106, 94 54, 68 54", bolt, 4)
    p.fill("74 22, 34 72, 58 72, 68 54", light(bolt, 0.8))
    return p


# Behind the abilities of a player: those that work now, and those that don't


def plate(colour):
    p = Picture()
    p.solid("40 8, 88 8, 120 40, 120 88, 88 120, 40 120, 8 88, 8 40", colour)
    p.fill("40 8, 88 8, 64 64, 8 88, 8 40", light(colour, 0.5))
    p.fill("120 88, 88 120, 40 120, 64 64", light(colour, -0.25))
    p.inner("45 22, 83 22, 106 45, 106 83, 83 106, 45 106, 22 83, 22 45", light(colour, -0.1), 2)
    return p


pictures["Property"] = partial(plate, "#7A48E0")
pictures["BoosterBg"] = partial(plate, "#B4C4D2")


@picture("Menu_Skills")
def skills():
    p = plate("#7A48E0")
    p.inner("64 26, 74 52, 102 54, 80 72, 88 100, 64 84, 40 100, 48 72, 26 54, 54 52", "#FFD666", 3)
    p.fill("64 26, 54 52, 26 54, 48 72, 40 100, 64 66", "#FFF3B8")
    return p


# The guide: an old hand with a straw hat


def guide(eyes, mouth, hand):
    p = Picture(280, 256)
    coat, shirt = "#7F9A3E", "#F4F0E0"
    p.solid("18 256, 28 216, 74 192, 182 192, 228 216, 238 256", coat)
    p.fill("18 256, 28 216, 74 192, 100 192, 84 256", light(coat, 0.4))
    p.fill("238 256, 228 216, 182 192, 180 256", light(coat, -0.25))
    p.fill("92 192, 164 192, 146 256, 110 256", shirt)
    for x in 40, 178:
        p.inner(f"{x} 230, {x + 38} 230, {x + 38} 256, {x} 256", light(coat, 0.2), 2)
        p.fill(f"{x} 230, {x + 38} 230, {x + 38} 240, {x} 240", "#FF9430")
    skin = "#F0B88A"
    p.solid("70 88, 186 88, 192 132, 176 176, 80 176, 64 132", skin)
    p.fill("70 88, 110 88, 104 176, 80 176, 64 132", light(skin, 0.5))
    beard = "62 122, 84 142, 172 142, 194 122, 192 172, 168 208, 128 228, 88 208, 64 172"
    p.solid(beard, "#E4ECF2")
    p.inner(beard, "#E4ECF2", 2)
    p.fill("62 122, 84 142, 112 142, 104 216, 88 208, 64 172", "#FFFFFF")
    p.fill("194 122, 192 172, 168 208, 150 217, 168 142, 172 142", "#BCCCD8")
    mouth(p)
    p.inner(
        "128 138, 150 132, 178 146, 186 160, 154 164, 128 152, 102 164, 70 160, 78 146, 106 132",
        "#FFFFFF",
        2,
    )
    p.fill("128 138, 150 132, 178 146, 186 160, 154 164, 128 152", "#D4E0EA")
    p.inner("128 106, 142 130, 134 140, 122 140, 114 130", "#E89A6A", 2)
    p.fill("128 106, 128 140, 122 140, 114 130", "#F8C8A0")
    eyes(p)
    straw = "#F2C85A"
    p.solid("72 76, 84 34, 108 18, 148 18, 172 34, 184 76", straw)
    p.fill("72 76, 84 34, 108 18, 120 18, 112 76", light(straw, 0.6))
    p.fill("184 76, 172 34, 148 18, 156 76", light(straw, -0.2))
    p.fill("76 60, 180 60, 184 78, 72 78", "#F0533A")
    brim = "18 92, 60 72, 196 72, 238 92, 200 104, 56 104"
    p.solid(brim, straw)
    p.inner(brim, straw, 2)
    p.fill("18 92, 60 72, 112 72, 100 104, 56 104", light(straw, 0.6))
    p.fill("238 92, 200 104, 168 104, 176 72, 196 72", light(straw, -0.2))
    with p.placed("translate(32 0)"):
        hand(p)
    return p


def awake(p):
    for x in 100, 156:
        p.disc(x, 122, 8, OUTLINE)
        p.disc(x - 3, 119, 2.5, "#FFFFFF")


def happy(p):
    p.line("M90 126 Q100 112 110 126 M146 126 Q156 112 166 126", OUTLINE, 6)


def smile(p):
    p.fill("M108 166 H148 Q144 186 128 186 Q112 186 108 166 Z", "#8A2A2A")
    p.fill("M113 166 H143 L141 173 H115 Z", "#FFFFFF")


def laugh(p):
    p.fill("M102 164 H154 Q152 196 128 196 Q104 196 102 164 Z", "#8A2A2A")
    p.fill("M108 164 H148 L146 173 H110 Z", "#FFFFFF")
    p.fill("M114 190 Q128 178 142 190 Q128 198 114 190 Z", "#F0705A")


def arm(p, sleeve, hand, cloth="#6E8834"):
    """From the shoulder up to an open or closed hand."""
    p.solid(sleeve, cloth)
    p.inner(sleeve, cloth, 2)
    for shape in hand:
        p.solid(shape, "#F0B88A")
        p.inner(shape, "#F0B88A", 2)


def waving(p):
    palm = "204 158, 212 134, 238 136, 242 160, 232 176, 214 176"
    fingers = "204 138, 196 116, 206 112, 216 134", "214 134, 212 106, 223 106, 225 134"
    more = "224 134, 230 108, 241 112, 236 136", "204 160, 190 146, 197 138, 210 150"
    arm(p, "176 218, 208 172, 236 174, 226 226, 196 250", (*fingers, *more, palm))


def pointing(p):
    fist = "188 188, 192 164, 220 160, 226 186, 212 198"
    arm(
        p,
        "160 232, 190 190, 222 194, 210 240, 180 256",
        ("198 168, 196 122, 209 120, 212 166", fist),
    )


def thumb_up(p, **cloth):
    fist = "192 178, 196 158, 230 156, 236 178, 232 196, 196 198"
    arm(
        p,
        "166 232, 194 194, 234 196, 224 240, 186 256",
        ("196 164, 204 124, 218 126, 216 164", fist),
        **cloth,
    )
    p.line("M214 168 H232 M214 177 H234 M214 186 H232", "#C88A5A", 3)


pictures["Npc1"] = partial(guide, awake, smile, waving)
pictures["Npc3"] = partial(guide, happy, laugh, thumb_up)
pictures["Npc4"] = partial(guide, awake, smile, pointing)

# The young angler, who invites to catch more fish than all others


@picture("Npc2")
def young():
    p = Picture(280, 256)
    coat, hair, skin, cap = "#3C93B0", "#7E4A2A", "#F0B88A", "#EEF3F7"
    p.solid("18 256, 28 216, 74 196, 182 196, 228 216, 238 256", coat)
    p.fill("18 256, 28 216, 74 196, 100 196, 84 256", light(coat, 0.4))
    p.fill("238 256, 228 216, 182 196, 180 256", light(coat, -0.25))
    locks = "58 84, 198 84, 210 148, 200 206, 176 226, 80 226, 56 206, 46 148"
    p.solid(locks, hair)
    p.fill("58 84, 84 84, 78 226, 56 206, 46 148", light(hair, 0.4))
    p.fill("198 84, 210 148, 200 206, 176 226, 172 84", light(hair, -0.25))
    p.fill("104 182, 152 182, 158 216, 128 240, 98 216", light(skin, -0.2))
    p.fill("98 212, 128 240, 158 212, 150 256, 106 256", "#FFFFFF")
    face = "76 92, 180 92, 186 142, 168 184, 142 202, 114 202, 88 184, 70 142"
    p.inner(face, skin, 2)
    p.fill("76 92, 106 92, 98 191, 88 184, 70 142", light(skin, 0.5))
    for x in 90, 166:
        p.disc(x, 162, 8, "#F09A7C")
    awake(p)
    p.fill("128 132, 135 150, 121 150", "#E08E62")
    laugh(p)
    dome = "62 82, 74 36, 102 16, 154 16, 182 36, 194 82"
    p.solid(dome, cap)
    p.inner(dome, cap, 2)
    p.fill("62 82, 74 36, 102 16, 118 16, 104 82", "#FFFFFF")
    p.fill("194 82, 182 36, 154 16, 164 82", "#CBD6E0")
    p.fill("M102 50 Q124 32 146 48 L160 38 V64 L146 54 Q124 70 102 50 Z", "#F28A24")
    p.disc(114, 48, 3, OUTLINE)
    brim = "44 98, 66 76, 190 76, 212 98, 184 104, 72 104"
    p.solid(brim, "#F0533A")
    p.inner(brim, "#F0533A", 2)
    p.fill("44 98, 66 76, 108 76, 98 104, 72 104", light("#F0533A", 0.5))
    with p.placed("translate(32 0)"):
        thumb_up(p, cloth=light(coat, -0.12))
    return p



# Marks


@picture("Mark_New")
def news():
    p = Picture()
    p.solid(circle(64, 64, 50), "#F0342E", 8)
    p.fill("M14 64 A50 50 0 0 1 64 14 L44 100 Z", "#FF8A7A")
    p.line("M64 36 V70 M64 92 V92.1", "#FFFFFF", 17)
    return p


@picture("Mark_Open")
def newly_open():
    p = Picture(112, 44)
    p.solid("M20 5 H92 A17 17 0 0 1 92 39 H20 A17 17 0 0 1 20 5 Z", "#5CD48C", 4)
    p.line("M24 31 V13 L38 31 V13 M62 13 H50 V31 H62 M50 22 H60", OUTLINE, 5)
    p.line("M72 13 L77 31 L84 15 L91 31 L96 13", OUTLINE, 5)
    return p


@picture("Mark_Premium")
def crown():
    p = Picture()
    edge = "14 102, 8 36, 38 62, 64 20, 90 62, 120 36, 114 102"
    p.solid(edge, "#FFC93A")
    p.fill("14 102, 8 36, 38 62, 64 20, 52 102", "#FFF0A8")
    p.fill("114 102, 120 36, 90 62, 84 102", "#F2A81E")
    p.fill("14 90, 114 90, 114 106, 14 106", "#E08A1E")
    for x, colour in (36, "#3FD0F5"), (64, "#F0443A"), (92, "#3FD0F5"):
        p.inner(f"{x} 66, {x + 9} 76, {x} 86, {x - 9} 76", colour, 2)
    return p


@picture("Mark_Set")
def rods_of_a_set():
    p = Picture()
    p.solid(circle(64, 64, 55), "#F2A81E", 7)
    p.fill("M9 64 A55 55 0 0 1 64 9 L64 64 Z", "#FFD650")
    p.line("M46 26 L32 98 M64 18 V104 M82 26 L96 98", OUTLINE, 12)
    return p


@picture("Mark_Bite")
def bite():
    p = Picture()
    p.solid(
        "64 4, 78 26, 104 14, 102 42, 124 54, 104 70, 110 96, 82 90, 64 122, 46 90, 18 96, "
        "24 70, 4 54, 26 42, 24 14, 50 26",
        "#FFD21F",
    )
    p.fill("64 4, 50 26, 24 14, 26 42, 4 54, 24 70, 18 96, 46 90, 56 50", "#FFF3A8")
    p.line("M64 30 V60 M64 80 V80.1", OUTLINE, 20)
    p.line("M64 30 V60 M64 80 V80.1", "#F0342E", 12)
    return p


@picture("Pin")
def pin():
    """Before the name of a place."""
    p = Picture()
    p.fill("M64 124 C30 78 24 66 24 46 A40 40 0 0 1 104 46 C104 66 98 78 64 124 Z", "#F0443A")
    p.fill("M64 124 C30 78 24 66 24 46 A40 40 0 0 1 64 6 Z", "#FF8A7A")
    p.disc(64, 46, 17, "#FFFFFF")
    return p


# Plain signs for buttons


def sign(path, width=20):
    p = Picture()
    p.line(path, "#FFFFFF", width)
    return p


for name, path in {
    "Arrow_Back": "M80 24 L40 64 L80 104",
    "Go_Next": "M48 24 L88 64 L48 104",
    "Icon_Plus": "M64 26 V102 M26 64 H102",
    "Icon_Info": "M64 22 V22.1 M50 54 H66 V104 M44 104 H88",
}.items():
    pictures[name] = partial(sign, path)


@picture("Icon_Break")
def broken_rod():
    p = Picture()
    with p.placed("rotate(45 64 64) translate(6.4 6.4) scale(0.9)"):
        p.solid("52 78, 60 86, 67 76, 76 84, 78 136, 50 136", "#C87A3A")
        p.fill("52 78, 60 86, 62 136, 50 136", "#F2B47A")
        p.solid("54 -8, 74 -8, 77 46, 69 52, 60 42, 52 50", "#C3D2DE")
        p.fill("54 -8, 64 -8, 62 44, 60 42, 52 50", "#FFFFFF")
    p.solid_line("M36 22 L42 42 M18 40 L36 50 M92 86 L110 94 M86 100 L94 116", "#FFC93A", 8)
    return p


@picture("Icon_Sell")
def sale():
    p = Picture()
    p.solid(circle(52, 76, 44), "#F2A81E")
    p.fill("M8 76 A44 44 0 0 1 83 45 L76 52 A34 34 0 0 0 18 76 Z", "#FFEFA8")
    p.disc(52, 76, 33, "#FFD04A")
    p.fill("52 58, 70 76, 52 94, 34 76", "#D9790F")
    arrow = "82 62, 82 38, 66 38, 94 8, 122 38, 106 38, 106 62"
    p.solid(arrow, "#3FAF6E")
    p.inner(arrow, "#3FAF6E", 5)
    p.fill("82 62, 82 38, 66 38, 94 8, 94 62", "#7CE8A8")
    return p


@picture("Icon_Repair")
def hammer():
    p = Picture()
    with p.placed("translate(11 5) rotate(-42 64 64) scale(0.9)"):
        p.solid("55 40, 73 40, 75 130, 53 130", "#C87A3A")
        p.fill("55 40, 64 40, 64 130, 53 130", "#F2B47A")
        head = "26 8, 86 4, 108 22, 88 40, 26 40"
        p.solid(head, "#A8BCCC")
        p.inner(head, "#A8BCCC", 2)
        p.fill("26 8, 86 4, 108 22, 26 22", "#EAF3F9")
        p.fill("26 8, 38 7, 38 40, 26 40", "#7C92A6")
    return p


@picture("Icon_Delete")
def bin():
    p = Picture()
    p.solid("24 42, 104 42, 96 120, 32 120", "#A8BCCC")
    p.fill("24 42, 56 42, 54 120, 32 120", "#EAF3F9")
    p.line("M48 58 L51 104 M64 58 V104 M80 58 L77 104", OUTLINE, 6)
    p.solid_line("M50 26 V14 H78 V26", "#C3D2DE", 8)
    p.solid("14 26, 114 26, 114 42, 14 42", "#E85A48")
    p.inner("14 26, 114 26, 114 42, 14 42", "#E85A48", 2)
    p.fill("14 26, 60 26, 54 42, 14 42", "#FF9A8A")
    return p


def arrow(turn):
    p = Picture()
    with p.placed(f"rotate({turn} 64 64)"):
        p.solid("64 12, 114 62, 84 62, 84 114, 44 114, 44 62, 14 62", "#FF9430")
    half = {0: "64 12, 14 62, 44 62, 44 114, 64 114", 90: "14 44, 66 44, 66 14, 116 64, 14 64"}
    half[180] = "44 14, 44 66, 14 66, 64 116, 64 14"
    half[270] = "12 64, 62 14, 62 44, 114 44, 114 64"
    p.fill(half[turn], "#FFC88A")
    return p


for turn, side in (0, "Up"), (90, "Right"), (180, "Down"), (270, "Left"):
    pictures[f"Arrow_{side}"] = partial(arrow, turn)


@picture("Finger")
def finger():
    """Its tip is at the upper left."""
    p = Picture()
    with p.placed("translate(-2 -3) rotate(-28 64 64) scale(0.98)"):
        p.solid("40 98, 88 98, 92 122, 36 122", "#F28A24")
        hand = "46 66, 46 14, 54 6, 64 14, 64 48, 94 54, 100 66, 92 100, 42 100, 24 76, 30 66"
        p.solid(hand, "#FFFFFF")
        p.inner(hand, "#FFFFFF", 2)
        p.fill("64 48, 94 54, 100 66, 92 100, 66 100", "#D4E2EC")
        p.line("M64 52 V72 M76 54 V72 M88 56 V72", OUTLINE, 4)
    return p


@picture("Stick")
def stick():
    p = Picture()
    p.solid(circle(64, 64, 54), "#F28A24")
    p.fill("M10 64 A54 54 0 0 1 64 10 L40 112 A54 54 0 0 1 10 64 Z", "#FFB868")
    p.inner(circle(64, 64, 36), "#FFA848", 2)
    p.fill("M28 64 A36 36 0 0 1 64 28 L48 96 A36 36 0 0 1 28 64 Z", "#FFD4A0")
    return p


# Places in a rally


def medal(place, colour):
    p = Picture()
    p.solid("28 6, 56 6, 72 58, 48 66", "#3F86D8")
    p.solid("100 6, 72 6, 56 58, 80 66", "#2A62A8")
    p.fill("28 6, 40 6, 58 62, 48 66", "#8CC0F8")
    p.solid(circle(64, 82, 38), colour)
    p.inner(circle(64, 82, 38), colour, 2)
    p.fill("M26 82 A38 38 0 0 1 64 44 L50 117 A38 38 0 0 1 26 82 Z", light(colour, 0.7))
    p.inner(circle(64, 82, 27), light(colour, -0.12), 1)
    with p.placed("translate(64 82)"):
        p.line(DIGITS[place], OUTLINE, 14)
        p.line(DIGITS[place], "#FFFFFF", 7.5)
    return p


for place, colour in enumerate(("#FFC42A", "#B8C8D6", "#D88A4A"), 1):
    pictures[f"Rank_{place}"] = partial(medal, place, colour)

# Stamps for the grade of a fish

STARS = (
    ((0, 0, 2.4),),
    ((-16, 4, 1.7), (16, -4, 1.7)),
    ((0, -17, 1.6), (-18, 13, 1.6), (18, 13, 1.6)),
    ((-16, -15, 1.5), (16, -15, 1.5), (-16, 16, 1.5), (16, 16, 1.5)),
    ((0, -24, 1.3), (-24, -4, 1.3), (24, -4, 1.3), (-15, 22, 1.3), (15, 22, 1.3)),
    ((0, 12, 2),),
)


def stamp(grade):
    colour = GRADES[grade]
    p = Picture()
    edge = [
        (64 + r * cos(i * pi / 12), 64 + r * sin(i * pi / 12)) for i, r in enumerate([58, 50] * 12)
    ]
    p.solid(polygon(edge), colour)
    p.fill(polygon(edge[9:18] + [(64, 64)]), light(colour, 0.6))
    p.inner(circle(64, 64, 40), light(colour, -0.55), 1)
    for x, y, size in STARS[grade - 1]:
        with p.placed(f"translate({64 + x} {64 + y}) scale({size})"):
            p.fill(
                "0 -11, 3 -4, 11 -3.5, 5 2, 7 10, 0 5.5, -7 10, -5 2, -11 -3.5, -3 -4", "#FFE04A"
            )
    if grade == 6:
        p.inner("40 50, 34 22, 52 36, 64 14, 76 36, 94 22, 88 50", "#FFC93A", 4)
        p.fill("40 50, 34 22, 52 36, 64 14, 64 50", "#FFF0A8")
    return p


for grade in range(1, 7):
    pictures[f"Grade_{grade}"] = partial(stamp, grade)
