"""Rods, ever richer at the grip. They lie from the lower left to the upper right."""

from drawing import OUTLINE, circle, light, picture
from rod_model import Rod

LYING = "rotate(45 64 64)"


def rod(p, blank, grip, rings, places):
    p.paint(blank, grip, rings, places)
    p.solid_line("M113 18 Q116 50 106 72", "#E6F1F8", 3)
    p.solid(circle(105, 84, 12), "#FFFFFF", 4)
    p.fill("M93 84 A12 12 0 0 1 117 84 Z", "#F2503C")
    with p.placed(LYING):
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
    return rod(Rod(), "#D9B24A", "#7E5234", "#9C7F2C", (12, 38, 64))


@picture("I_Rod_02")
def glass_rod():
    return rod(Rod(), "#5CC9A0", "#D9A56A", "#F4F8FB", (16, 28, 74))


@picture("I_Rod_03")
def carbon_rod():
    return rod(Rod(), "#55687C", "#3E4E60", "#F0443A", (8, 42, 54, 80, 120))


@picture("I_Rod_04")
def kingfisher_rod():
    p = rod(Rod(), "#1C93BE", "#14628C", "#F4F8FB", (10, 40))
    with p.placed(LYING):
        p.solid("55 66, 73 66, 75 96, 53 96", "#FF8A2A", 5)
        p.fill("55 66, 63 66, 63 96, 53 96", "#FFC078")
        p.line("M54 81 H74", "#FFFFFF", 5)
    for start, end, colour in (0, 130, "#FF8A2A"), (110, 160, "#FFFFFF"), (140, 270, "#FF8A2A"):
        p.sleeve(start, end, colour)
    return p


@picture("I_Rod_05")
def old_masters_rod():
    p = rod(Rod(), "#A8442A", "#6E2A1E", "#F5BE3C", (4, 30, 36, 62, 90))
    with p.placed(LYING):
        p.line("M57 104 L71 112 M57 116 L71 124", "#F5BE3C", 3)
        p.solid(circle(64, 130, 13), "#F5BE3C")
        p.fill("M51 130 A13 13 0 0 1 64 117 V143 A13 13 0 0 1 51 130 Z", "#FFE59A")
    p.adorn("64 58, 78 76, 64 94, 50 76", "#F5BE3C")
    p.adorn("64 66, 71 76, 64 86, 57 76", "#FFE59A")
    return p


@picture("I_Rod_06")
def stormbreaker():
    p = rod(Rod(), "#8CA0B4", "#4A5C70", "#3A4A5C", (8, 34, 60))
    with p.placed(LYING):
        p.solid("60 70, 42 108, 58 108, 54 140, 86 96, 69 96, 80 70", "#FFD21F")
        p.fill("60 70, 42 108, 58 108, 69 70", "#FFF09A")
    p.adorn("66 58, 84 58, 72 82, 46 88", "#FFD21F")
    p.adorn("58 78, 86 74, 50 116", "#FFF09A")
    return p


@picture("I_Rod_07")
def moonlight_rod():
    p = rod(Rod(), "#DCE6F8", "#7C8FD0", "#9FB0E8", (6, 32, 58, 84))
    with p.placed(LYING):
        moon = "M34 98 A30 30 0 1 0 94 98 A31 24 0 0 1 34 98 Z"
        p.solid(moon, "#FFF3C0")
        p.fill("M34 98 A30 30 0 0 0 64 128 V117 A31 24 0 0 1 34 98 Z", "#FFFFFF")
    p.glint(38, 32, 14)
    for side, colour in (-1, "#FFFFFF"), (1, "#FFF3C0"):
        p.adorn(f"64 104, 64 88, {64 + side * 16} 80, {64 + side * 24} 90", colour)
        p.adorn(f"{64 + side * 16} 80, {64 + side * 30} 56, {64 + side * 24} 90", colour)
    return p


@picture("I_Rod_08")
def tidecaller():
    p = rod(Rod(), "#0E9C98", "#0C5F78", "#0C5F78", ())
    with p.placed(LYING):
        p.line("M61 0 L67 8 L60 16 L68 24 L60 32 L68 40 L59 48 L69 56 L59 64 L69 72", "#B8FFF0", 4)
        for y in 10, 44, 74:
            p.solid(circle(64, y, 8), "#FFF4F0", 4)
            p.fill(circle(65, y + 2, 4), "#E4C4DC")
    wave = "M7 120 C2 76 42 58 62 82 C70 96 54 107 46 97 C38 94 34 108 60 109 V120 Z"
    p.solid(wave, "#2FB4E8")
    p.fill("M7 120 C2 76 42 58 62 82 C48 72 24 80 23 120 Z", "#E4FCFF")
    p.glint(38, 32, 14)
    p.paint("#0E9C98", "#0C5F78", "#FFF4F0", (10, 32, 54, 74))  # pearls
    p.adorn("62 104, 30 96, 20 70, 40 78", "#2FB4E8")
    p.adorn("40 78, 20 70, 28 48, 54 58, 62 104", "#7CD8F5")
    p.adorn("54 58, 50 72, 42 62, 28 48", "#E4FCFF")
    return p


@picture("I_Rod_09")
def phoenix_rod():
    p = Rod()
    with p.placed(LYING):
        for side in -1, 1:
            for x, y, colour in (31, 66, "#FFC93A"), (28, 82, "#FF8A2A"), (21, 98, "#F2503C"):
                tip, low = 64 + side * x, y + 30
                p.solid(f"64 {low}, {tip} {y}, {tip - side * 4} {y + 20}, 64 {low + 16}", colour, 5)
                p.line(f"M64 {low + 6} L{tip - side * 6} {y + 8}", light(colour, 0.8), 3)
    rod(p, "#E0342C", "#A81E2A", "#FFC93A", (2, 20, 38, 56, 74, 96))
    p.glint(34, 30, 16)
    p.glint(56, 18, 8)
    for side in -1, 1:
        for x, y, colour in (36, 42, "#FFC93A"), (32, 64, "#FF8A2A"), (24, 84, "#F2503C"):
            p.adorn(f"64 {y + 22}, {64 + side * x} {y}, 64 {y + 40}", colour)
    return p


@picture("I_Rod_10")
def glacier_rod():
    p = Rod()
    with p.placed(LYING):
        for left, top, low in (34, 76, 118), (82, 84, 124):
            shard = (
                f"{left} {top + 14}, {left + 8} {top}, {left + 16} {top + 14}, 70 {low}, 58 {low}"
            )
            p.solid(shard, "#5CC4F5")
            p.fill(
                f"{left} {top + 14}, {left + 8} {top}, {left + 8} {top + 16}, 62 {low}", "#E4FAFF"
            )
    rod(p, "#8FE0FF", "#3F9BE0", "#FFFFFF", (26, 62))
    with p.placed(LYING):
        p.solid("48 112, 64 88, 80 112, 64 146", "#8FE0FF")
        p.fill("48 112, 64 88, 64 146", "#F0FCFF")
        p.fill("80 112, 64 118, 64 146", "#3F9BE0")
    p.glint(34, 30, 16)
    p.glint(56, 18, 8)
    for tip, side in (38, -1), (90, 1):
        p.adorn(f"{tip} 50, {tip + 9} 66, {64 + side * 2} 104, {tip - 9} 66", "#5CC4F5")
    p.adorn("50 80, 64 56, 64 112", "#F0FCFF")
    p.adorn("78 80, 64 56, 64 112", "#3F9BE0")
    return p


@picture("I_Rod_11")
def dragon_king_rod():
    p = rod(Rod(), "#1FB07A", "#0F7A58", "#FFC93A", (0, 14))
    with p.placed(LYING):
        for y in range(28, 86, 11):
            p.line(f"M59 {y} L64 {y + 6} L69 {y}", "#FFE07A", 4)
        p.solid("44 66, 54 92, 74 92, 84 66, 78 100, 50 100", "#FFC93A")
        p.solid("46 96, 64 86, 82 96, 86 116, 74 124, 72 138, 56 138, 54 124, 42 116", "#1FB07A")
        p.fill("46 96, 64 86, 64 138, 56 138, 54 124, 42 116", "#7CF0B0")
        p.fill("58 92, 64 86, 70 92, 64 112", "#FFC93A")
        p.fill("47 108, 57 113, 55 118, 47 114", OUTLINE)
        p.fill("81 108, 71 113, 73 118, 81 114", OUTLINE)
        p.line("M60 131 V132 M68 131 V132", OUTLINE, 4)
    p.glint(32, 32, 18)
    p.glint(56, 18, 9)
    p.glint(16, 54, 7)
    for side in -1, 1:
        p.adorn(f"{64 + side * 6} 84, {64 + side * 30} 44, {64 + side * 18} 88", "#FFC93A")
    p.adorn("46 82, 64 70, 82 82, 76 112, 52 112", "#1FB07A")
    p.adorn("58 80, 64 74, 70 80, 64 104", "#FFC93A")
    return p


@picture("I_Rod_12")
def starfall():
    p = rod(Rod(), "#6A3FD0", "#3A2490", "#FFD666", (30, 96, 128))
    with p.placed(LYING):
        for y in 46, 66, 84:
            p.fill(f"64 {y - 7}, 67 {y}, 64 {y + 7}, 61 {y}", "#FFFFFF")
        star = "64 -19, 70 -3, 86 3, 70 9, 64 25, 58 9, 42 3, 58 -3"
        p.solid(star, "#FFE07A")
        p.fill("64 -10, 67 0, 77 3, 67 6, 64 16, 61 6, 51 3, 61 0", "#FFFFFF")
        p.solid("64 98, 84 110, 64 144, 44 110", "#FF6AD0")
        p.fill("64 98, 64 144, 44 110", "#FFC4F0")
    p.glint(32, 32, 18)
    p.glint(58, 20, 9)
    p.glint(16, 54, 7)
    for i in range(4):
        with_tip = [("64 40", "71 73"), ("100 80", "71 87"), ("64 120", "57 87"), ("28 80", "57 73")]
        tip, one = with_tip[i]
        p.adorn(f"64 80, {with_tip[i - 1][1]}, {tip}, {one}", "#FFE07A")
    p.adorn("64 70, 72 80, 64 90, 56 80", "#FF6AD0")
    return p
