"""Tackle: one drawing for each kind, richer with its grade."""

from functools import partial

from drawing import OUTLINE, Picture, circle, light, picture, pictures

# Rods: they lie from the lower left to the upper right, here they stand.

LYING = "rotate(45 64 64)"


def rod(p, blank, grip, rings, places):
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
    return rod(Picture(), "#D9B24A", "#7E5234", "#9C7F2C", (12, 38, 64))


@picture("I_Rod_02")
def glass_rod():
    return rod(Picture(), "#5CC9A0", "#D9A56A", "#F4F8FB", (16, 28, 74))


@picture("I_Rod_03")
def carbon_rod():
    return rod(Picture(), "#55687C", "#3E4E60", "#F0443A", (8, 42, 54, 80, 120))


@picture("I_Rod_04")
def kingfisher_rod():
    p = rod(Picture(), "#1C93BE", "#14628C", "#F4F8FB", (10, 40))
    with p.placed(LYING):
        p.solid("55 66, 73 66, 75 96, 53 96", "#FF8A2A", 5)
        p.fill("55 66, 63 66, 63 96, 53 96", "#FFC078")
        p.line("M54 81 H74", "#FFFFFF", 5)
    return p


@picture("I_Rod_05")
def old_masters_rod():
    p = rod(Picture(), "#A8442A", "#6E2A1E", "#F5BE3C", (4, 30, 36, 62, 90))
    with p.placed(LYING):
        p.line("M57 104 L71 112 M57 116 L71 124", "#F5BE3C", 3)
        p.solid(circle(64, 130, 13), "#F5BE3C")
        p.fill("M51 130 A13 13 0 0 1 64 117 V143 A13 13 0 0 1 51 130 Z", "#FFE59A")
    return p


@picture("I_Rod_06")
def stormbreaker():
    p = rod(Picture(), "#8CA0B4", "#4A5C70", "#3A4A5C", (8, 34, 60))
    with p.placed(LYING):
        p.solid("60 70, 42 108, 58 108, 54 140, 86 96, 69 96, 80 70", "#FFD21F")
        p.fill("60 70, 42 108, 58 108, 69 70", "#FFF09A")
    return p


@picture("I_Rod_07")
def moonlight_rod():
    p = rod(Picture(), "#DCE6F8", "#7C8FD0", "#9FB0E8", (6, 32, 58, 84))
    with p.placed(LYING):
        moon = "M34 98 A30 30 0 1 0 94 98 A31 24 0 0 1 34 98 Z"
        p.solid(moon, "#FFF3C0")
        p.fill("M34 98 A30 30 0 0 0 64 128 V117 A31 24 0 0 1 34 98 Z", "#FFFFFF")
    p.glint(38, 32, 14)
    return p


@picture("I_Rod_08")
def tidecaller():
    p = rod(Picture(), "#0E9C98", "#0C5F78", "#0C5F78", ())
    with p.placed(LYING):
        p.line("M61 0 L67 8 L60 16 L68 24 L60 32 L68 40 L59 48 L69 56 L59 64 L69 72", "#B8FFF0", 4)
        for y in 10, 44, 74:
            p.solid(circle(64, y, 8), "#FFF4F0", 4)
            p.fill(circle(65, y + 2, 4), "#E4C4DC")
    wave = "M7 120 C2 76 42 58 62 82 C70 96 54 107 46 97 C38 94 34 108 60 109 V120 Z"
    p.solid(wave, "#2FB4E8")
    p.fill("M7 120 C2 76 42 58 62 82 C48 72 24 80 23 120 Z", "#E4FCFF")
    p.glint(38, 32, 14)
    return p


@picture("I_Rod_09")
def phoenix_rod():
    p = Picture()
    with p.placed(LYING):
        for side in -1, 1:
            for x, y, colour in (31, 66, "#FFC93A"), (28, 82, "#FF8A2A"), (21, 98, "#F2503C"):
                tip, low = 64 + side * x, y + 30
                p.solid(f"64 {low}, {tip} {y}, {tip - side * 4} {y + 20}, 64 {low + 16}", colour, 5)
                p.line(f"M64 {low + 6} L{tip - side * 6} {y + 8}", light(colour, 0.8), 3)
    rod(p, "#E0342C", "#A81E2A", "#FFC93A", (2, 20, 38, 56, 74, 96))
    p.glint(34, 30, 16)
    p.glint(56, 18, 8)
    return p


@picture("I_Rod_10")
def glacier_rod():
    p = Picture()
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
    return p


@picture("I_Rod_11")
def dragon_king_rod():
    p = rod(Picture(), "#1FB07A", "#0F7A58", "#FFC93A", (0, 14))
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
    return p


@picture("I_Rod_12")
def starfall():
    p = rod(Picture(), "#6A3FD0", "#3A2490", "#FFD666", (30, 96, 128))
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
    p = line("#D98A3A", "#3FA34D", "#C6F05A")
    for y in range(46, 92, 12):
        p.line(f"M34 {y + 3} L94 {y - 4}", "#1F6B33", 3)
    return p


@picture("I_Line_04")
def steel_line():
    p = line("#3F5872", "#9DB4C8", "#E8F2FA")
    for y in 12, 94:
        for x in 34, 64, 94:
            p.disc(x, y + 11, 5.5, "#FFD21F")
    p.inner("64 44, 84 54, 84 74, 64 84, 44 74, 44 54", "#FFD21F", 4)
    p.fill("64 44, 64 84, 44 74, 44 54", "#FFEE9A")
    p.disc(64, 64, 9, OUTLINE)
    return p


@picture("I_Line_05")
def spider_silk():
    p = line("#7A46C8", "#D8CCF0", "#FFFFFF")
    p.line("M64 36 V56", OUTLINE, 4)
    p.line("M52 58 L40 48 L36 56 M52 66 H36 M54 74 L42 84", OUTLINE, 5)
    p.line("M76 58 L88 48 L92 56 M76 66 H92 M74 74 L86 84", OUTLINE, 5)
    p.inner("64 52, 76 62, 74 76, 64 84, 54 76, 52 62", "#9A5CE8", 3)
    p.fill("64 58, 70 66, 64 78, 58 66", "#FFD666")
    p.glint(104, 50, 14)
    return p


@picture("I_Line_06")
def mermaids_hair():
    p = line("#FF9A8A", "#19A8A4", "#7CF5DC")
    for y, turn in (12, 0), (94, 180):
        with p.placed(f"rotate({turn} 64 {y + 11})"):
            shell = f"20 {y + 22}, 16 {y + 8}, 34 {y - 2}, 64 {y - 6}, 94 {y - 2}, 112 {y + 8}, 108 {y + 22}"
            p.solid(shell, "#FF9A8A")
            p.inner(shell, "#FF9A8A", 2)
            p.fill(f"20 {y + 22}, 16 {y + 8}, 34 {y - 2}, 64 {y - 6}, 64 {y + 22}", "#FFC8BC")
            p.line(
                f"M44 {y + 20} L34 {y + 2} M64 {y + 20} V{y - 2} M84 {y + 20} L94 {y + 2}",
                "#D85A5A",
                4,
            )
    p.inner(circle(64, 64, 13), "#FFF4F0", 4)
    p.fill("M53 70 A13 13 0 0 0 76 59 A16 16 0 0 1 53 70 Z", "#E4B8D0")
    p.glint(108, 54, 15)
    p.glint(18, 50, 8)
    return p


@picture("I_Line_07")
def thread_of_light():
    p = Picture()
    rays = "M64 64 L6 64 M64 64 L122 64 M64 64 L12 40 M64 64 L116 40 M64 64 L12 88 M64 64 L116 88"
    p.solid_line(rays, "#FFE88A", 6)
    spool = line("#FFB92E", "#FFE04A", "#FFFFFF")
    p.behind += spool.behind
    p.front += spool.front
    for y in 12, 94:
        p.inner(f"64 {y - 2}, 78 {y + 11}, 64 {y + 24}, 50 {y + 11}", "#FF4FA8", 3)
        p.fill(f"64 {y - 2}, 64 {y + 11}, 50 {y + 11}", "#FFC4E4")
    p.inner("64 38, 71 57, 90 64, 71 71, 64 90, 57 71, 38 64, 57 57", "#FFFFFF", 4)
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


# Floats, upright here


LEANING = "rotate(30 64 64)"


def float_(half, top, below, tip):
    """Half as wide as its body."""
    left, right = 64 - half, 64 + half
    p = Picture()
    with p.placed(LEANING):
        antenna(p, tip)
        p.solid(f"58 30, 70 30, {right} 58, 69 112, 59 112, {left} 58", below)
        p.fill(f"{left} 58, 60 58, 62 112, 59 112", light(below, 0.4))
        p.fill(f"{right} 58, {64 + half * 0.4} 58, 66 112, 69 112", light(below, -0.25))
        p.fill(f"58 30, 70 30, {right} 58, {left} 58", top)
        p.fill(f"58 30, 62 30, 60 58, {left} 58", light(top, 0.45))
        p.line(f"M{left} 58 H{right}", OUTLINE, 4)
    return p


def antenna(p, colour):
    p.solid_line("M64 8 V126", "#E8EEF2", 6)
    p.solid("59 2, 69 2, 69 40, 59 40", colour, 5)
    p.fill("59 9, 69 9, 69 16, 59 16, 59 23, 69 23, 69 30, 59 30", "#FFFFFF")


@picture("I_Bob_01")
def reed_float():
    p = float_(12, "#B08A3E", "#DDBB6A", "#E8483C")
    with p.placed(LEANING):
        p.line("M57 76 H71 M59 94 H69", "#8A6A2C", 4)
    return p


@picture("I_Bob_02")
def balsa_float():
    return float_(21, "#F28A24", "#F6F0E0", "#E8483C")


@picture("I_Bob_03")
def peacock_float():
    p = float_(21, "#16A88E", "#2F62D8", "#FFB92E")
    with p.placed(LEANING):
        p.fill("64 62, 75 74, 64 92, 53 74", "#FFC93A")
        p.fill("64 68, 70 75, 64 85, 58 75", "#0F8F7C")
    return p


@picture("I_Bob_04")
def crystal_float():
    p = Picture()
    with p.placed(LEANING):
        antenna(p, "#F2503C")
        p.solid("64 24, 90 46, 90 78, 64 116, 38 78, 38 46", "#3FB4F0")
        p.fill("64 24, 38 46, 38 78, 64 116, 54 74, 54 50", "#B8F0FF")
        p.fill("64 24, 54 50, 54 74, 64 116, 74 74, 74 50", "#7CD8FF")
        p.fill("64 24, 74 50, 54 50", "#FFFFFF")
    return p


@picture("I_Bob_05")
def pearl_float():
    p = Picture()
    with p.placed(LEANING):
        antenna(p, "#9A5CE8")
        p.solid("52 28, 76 28, 80 42, 48 42", "#FFC93A")
        p.solid("50 88, 78 88, 68 114, 60 114", "#FFC93A")
        p.fill("50 88, 62 88, 62 114, 60 114", "#FFE59A")
        p.solid(circle(64, 66, 29), "#F4E4F4")
        p.fill("M89 51 A29 29 0 0 1 39 81 A34 34 0 0 0 89 51 Z", "#D0A8D8")
        p.fill(circle(53, 54, 8), "#FFFFFF")
    p.glint(24, 34, 14)
    return p


@picture("I_Bob_06")
def coral_float():
    p = Picture()
    with p.placed(LEANING):
        antenna(p, "#2FB8B0")
        for path, colour in (
            ("M64 100 L90 72 V48 M84 78 L104 70", "#D83A5A"),
            ("M64 100 L38 74 V46 M42 80 L24 66", "#FF7A8A"),
            ("M64 108 V40", "#F2506A"),
        ):
            p.solid_line(path, colour, 13)
        p.line("M61 96 V42 M36 70 V48", "#FFC0C4", 4)
        p.solid("48 92, 80 92, 70 118, 58 118", "#FFC93A")
        p.inner("48 92, 80 92, 70 118, 58 118", "#FFC93A", 2)
        p.fill("48 92, 63 92, 63 118, 58 118", "#FFE9A0")
    p.glint(22, 24, 15)
    p.glint(108, 106, 11)
    return p


@picture("I_Bob_07")
def star_float():
    p = Picture()
    with p.placed(LEANING):
        antenna(p, "#FF4FA8")
        star = "64 20, 77 50, 110 53, 85 75, 92 108, 64 91, 36 108, 43 75, 18 53, 51 50"
        p.solid(star, "#FFC42A")
        for corner in (
            "64 20, 51 50",
            "18 53, 43 75",
            "36 108, 64 91",
            "92 108, 85 75",
            "110 53, 77 50",
        ):
            p.fill(f"{corner}, 64 68", "#FFF0A0")
        p.inner("64 52, 78 68, 64 86, 50 68", "#FF4FA8", 3)
        p.fill("64 52, 64 68, 50 68", "#FFD0EC")
    p.glint(18, 22, 14)
    p.glint(110, 110, 12)
    return p


@picture("I_Bob_Old")
def cracked_float():
    p = float_(21, "#8A7F78", "#B3ABA0", "#9A6A60")
    with p.placed(LEANING):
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
    p = hook("#E2B04A", "#C22F3A")
    p.line("M32 92 L42 84 M48 106 L54 94 M70 100 L64 90", "#8A5A1C", 4)
    return p


def eye(p, metal, x=82):
    """Where the line is tied."""
    p.solid(circle(x, 21, 13), metal)
    p.fill(f"M{x - 13} 21 A13 13 0 0 1 {x} 8 V34 A13 13 0 0 1 {x - 13} 21 Z", light(metal, 0.6))
    p.disc(x, 21, 5.5, OUTLINE)


@picture("I_Hook_04")
def titanium_hook():
    p = Picture()
    metal = "#8A94F5"
    for side, shine in (-1, 0.6), (1, 0.2):
        outer, inner, point = (64 + side * x for x in (42, 6, 56))
        p.solid_line(f"M64 36 V84 A21 21 0 0 {int(side < 0)} {outer} 84 V66", metal, 12)
        p.solid(f"{outer} 36, {point} 68, {outer} 64, {64 + side * 30} 70", light(metal, shine))
    p.line("M61 40 V84 A17 17 0 0 1 28 90", light(metal, 0.7), 3)
    p.inner("54 44, 74 44, 74 66, 54 66", "#FFD21F", 3)
    p.line("M56 52 L72 49 M56 61 L72 58", "#FFF3B0", 3)
    eye(p, metal, 64)
    return p


@picture("I_Hook_05")
def shark_tooth_hook():
    p = Picture()
    p.solid_line("M82 34 V78 A26 26 0 0 1 34 90", "#3FB0C8", 13)
    p.line("M79 38 V76 A23 23 0 0 1 46 98", "#B0F0F8", 3)
    p.solid("20 20, 52 78, 44 104, 26 100, 8 76", "#DCE6EE")
    p.fill("20 20, 30 98, 26 100, 8 76", "#FFFFFF")
    p.inner("9 76, 50 80, 43 106, 25 102", "#C83A4A", 3)
    p.line("M13 84 L46 88 M20 94 L44 97", "#FF9AA0", 4)
    eye(p, "#3FB0C8")
    p.glint(106, 66, 14)
    return p


@picture("I_Hook_06")
def dragon_claw():
    p = Picture()
    claw = (
        "M98 46 C108 100 70 126 38 112 C12 100 10 64 24 26 C30 56 42 82 56 82 C68 80 68 62 66 46 Z"
    )
    p.solid(claw, "#D0302E")
    p.fill("M24 26 C10 64 12 100 38 112 C30 96 24 64 24 26 Z", "#FF9A7A")
    p.fill("M98 46 C108 100 70 126 38 112 C74 110 88 84 84 46 Z", "#8A1A2C")
    p.line("M70 58 L92 66 M66 72 L88 84 M56 83 L74 100", "#FFB92E", 4)
    p.solid("60 36, 102 36, 104 52, 60 52", "#FFC93A")
    p.inner("60 36, 102 36, 104 52, 60 52", "#FFC93A", 2)
    p.fill("60 36, 78 36, 78 52, 60 52", "#FFE9A0")
    eye(p, "#FFC93A")
    p.glint(48, 20, 13)
    p.glint(112, 108, 11)
    return p


@picture("I_Hook_07")
def moon_hook():
    p = Picture()
    p.solid("M96 40 A46 46 0 1 1 14 42 A34 34 0 1 0 74 42 Z", "#FFE070")
    p.fill("M14 42 A46 46 0 0 0 54 112 V98 A44 44 0 0 1 14 42 Z", "#FFFBE0")
    p.solid("68 34, 96 34, 100 48, 70 48", "#8A5CF0")
    p.inner("68 34, 96 34, 100 48, 70 48", "#8A5CF0", 2)
    eye(p, "#FFC93A")
    p.inner("46 34, 51 47, 64 52, 51 57, 46 70, 41 57, 28 52, 41 47", "#FF7AC8", 4)
    p.glint(112, 22, 9)
    p.glint(114, 104, 13)
    p.glint(40, 14, 8)
    return p


@picture("I_Hook_Old")
def bent_hook():
    return hook("#A8653C", shank="M82 34 L74 54 L92 78 A26 26 0 0 1 34 88 L30 66")


# Bait: one alone, more of it in a tub, and the finest in a case


def tub(p):
    tub = "12 74, 116 74, 106 118, 22 118"
    p.inner(tub, "#3F8FD0", 6)
    p.fill("12 74, 50 74, 52 118, 22 118", "#7CC4F2")
    p.fill("116 74, 94 74, 90 118, 106 118", "#2A6CA8")
    p.fill("12 74, 116 74, 113 85, 15 85", "#CDEBFC")


def case(p):
    p.inner("10 72, 118 72, 114 120, 14 120", "#9A4A2A", 6)
    p.fill("10 72, 40 72, 40 120, 14 120", "#C8703E")
    p.fill("12 72, 28 72, 29 120, 16 120", "#FFC93A")
    p.fill("116 72, 100 72, 99 120, 112 120", "#F2A81E")
    p.inner("8 70, 120 70, 119 82, 9 82", "#FFC93A", 2)
    p.fill("8 70, 64 70, 64 82, 9 82", "#FFE9A0")
    p.inner("64 78, 78 92, 64 108, 50 92", "#F0443A", 4)
    p.fill("64 78, 64 92, 50 92", "#FFB0A0")


def portions(names, places):
    """Draws a bait in all three."""

    def keep(draw):
        def one():
            p = Picture()
            draw(p)
            return p

        def heap(holder):
            p = Picture()
            for x, y, size, turn in places:
                p.add(one(), f"translate({x} {y}) rotate({turn}) scale({size}) translate(-64 -64)")
            holder(p)
            return p

        def finest():
            p = heap(case)
            p.glint(18, 22, 14)
            p.glint(112, 30, 10)
            return p

        drawn = zip(names.split(), (one, partial(heap, tub), finest))
        pictures.update((name, picture) for name, picture in drawn if name != "-")
        return draw

    return keep


@portions(
    "I_Bait_newworm I_Bait_newworm_2 I_Bait_newworm_3",
    ((36, 50, 0.6, -14), (90, 56, 0.56, 4), (62, 52, 0.7, 0)),
)
def earthworm(p):
    path = "M22 94 C20 46 52 46 60 74 C68 106 98 102 94 70 C92 50 84 40 102 24"
    p.solid_line(path, "#DE7766", 20)
    p.rings(path, "#B04E46", 20, 3, 13)
    p.line("M18 86 C20 44 54 42 66 74 C72 94 86 92 88 72 C88 54 78 40 97 20", "#FFB09A", 4)
    p.disc(103, 24, 4, OUTLINE)


@portions(
    "I_Bait_corn I_Bait_bigCorn I_Bait_Good_corn",
    ((34, 56, 0.7, -50), (94, 56, 0.7, -18), (64, 50, 0.76, -35)),
)
def corn(p):
    with p.placed("rotate(35 64 64)"):
        p.solid("64 4, 80 16, 87 50, 82 104, 46 104, 41 50, 48 16", "#FFC21F")
        p.fill("64 4, 48 16, 41 50, 46 104, 57 104, 55 40", "#FFE27A")
        p.line("M54 16 L52 96 M64 8 V96 M74 16 L76 96", "#D98E0E", 3)
        p.line("M49 22 H79 M46 36 H82 M44 50 H84 M44 64 H84 M44 78 H84", "#D98E0E", 3)
        p.solid("32 46, 50 72, 64 120, 42 112, 30 82", "#6BC24A")
        p.fill("32 46, 50 72, 64 120, 44 88", "#A5E26A")
        p.solid("96 46, 78 72, 64 120, 86 112, 98 82", "#3F9638")
        p.fill("96 46, 78 72, 64 120, 84 88", "#6BC24A")


@portions(
    "I_Bait_bignapjaru2 I_Bait_dough_2 I_Bait_dough_3",
    ((38, 40, 0.52, 0), (90, 40, 0.52, 0), (64, 56, 0.6, 0)),
)
def dough(p):
    for x, y, size in (64, 34, 26), (36, 82, 28), (90, 84, 30):
        p.solid(circle(x, y, size), "#C98A4A")
        p.inner(circle(x, y, size), "#C98A4A", 3)
        p.fill(
            f"M{x - size} {y} A{size} {size} 0 0 1 {x + size * 0.5} {y - size * 0.87} "
            f"L{x - 2} {y - 4} L{x - size * 0.7} {y + size * 0.7} A{size} {size} 0 0 1 {x - size} {y} Z",
            "#F2C288",
        )
        p.line(f"M{x + 8} {y + 8} V{y + 8.1} M{x + 2} {y + 17} V{y + 17.1}", "#8A5424", 5)


@portions(
    "I_Bait_shrimp I_Bait_shrimp_2 I_Bait_shrimp_3",
    ((90, 50, 0.62, -20), (38, 52, 0.62, -50), (62, 52, 0.7, -34)),
)
def shrimp(p):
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


@portions(
    "- I_Bait_gluten_2 I_Bait_gluten_3",
    ((28, 42, 0.62, 0), (84, 42, 0.62, 0), (55, 38, 0.7, 0)),
)
def gluten(p):
    p.solid("62 46, 84 38, 106 50, 114 74, 104 98, 82 112, 56 106, 40 88, 44 64", "#F3C7DC")
    p.fill("62 46, 84 38, 82 68, 44 64", "#FFEFF6")
    p.fill("84 38, 106 50, 82 68", "#FAD9E8")
    p.fill("44 64, 82 68, 66 92, 40 88", "#FAD9E8")
    p.fill("106 50, 114 74, 104 98, 82 68", "#DFA0C0")
    p.fill("104 98, 82 112, 56 106, 66 92", "#D08CB0")


@picture("I_Bait_gluten")
def gluten_on_a_hook():
    p = Picture()
    p.solid_line("M80 10 V60", "#B4DCF6", 8)
    p.solid_line("M48 92 A22 22 0 0 1 20 74", "#B4DCF6", 8)
    p.solid("20 50, 8 76, 21 72, 32 78", "#B4DCF6")
    gluten(p)
    return p


@portions(
    "I_Bait_potato I_Bait_potato_2 I_Bait_potato_3",
    ((38, 52, 0.6, -60), (88, 52, 0.6, -10), (64, 48, 0.7, -36)),
)
def sweet_potato(p):
    p.solid("12 100, 22 62, 52 34, 88 28, 112 12, 106 46, 92 82, 58 108, 28 112", "#A83A6E")
    p.fill("12 100, 22 62, 52 34, 88 28, 112 12, 82 46, 40 70", "#DE6E9E")
    p.line("M40 56 L50 62 M74 40 L80 48 M84 70 L92 72 M58 92 L64 98", "#6E1E48", 4)
    p.solid("28 112, 58 108, 70 98, 66 78, 48 72, 30 82, 20 98", "#FFC93A")
    p.inner("28 112, 58 108, 70 98, 66 78, 48 72, 30 82, 20 98", "#FFC93A", 3)
    p.fill("30 82, 48 72, 66 78, 46 92, 20 98", "#FFEB9A")


@portions(
    "I_Bait_maggot I_Bait_maggot_2 I_Bait_maggot_3",
    ((34, 50, 0.6, -30), (94, 50, 0.6, 40), (64, 48, 0.7, 0)),
)
def maggots(p):
    for path in "M24 52 Q46 10 82 30", "M44 108 Q90 116 104 74", "M26 90 Q54 58 96 52":
        p.line(path, OUTLINE, 36)
        p.line(path, "#E8D8B0", 24)
        p.rings(path, "#B89C68", 24, 3, 9)
        with p.placed("translate(-3 -5)"):
            p.line(path, "#FFFBEA", 6)
    p.disc(24, 53, 4, OUTLINE)
    p.disc(26, 91, 4, OUTLINE)
    p.disc(104, 75, 4, OUTLINE)


@portions(
    "I_Bait_cricket I_Bait_cricket_2 I_Bait_cricket_3",
    ((80, 40, 0.56, -14), (42, 54, 0.6, -20), (82, 60, 0.6, -8)),
)
def cricket(p):
    p.solid_line("M98 46 Q98 18 74 12 M102 46 Q114 26 108 10", "#8A5A2A", 4)
    p.solid_line("M84 82 L92 108 M68 84 L70 110", "#8A5A2A", 6)
    p.solid("12 76, 40 50, 86 42, 90 84, 52 92", "#7E9A2E")
    p.fill("12 76, 40 50, 86 42, 88 58, 44 70", "#BCD84E")
    p.solid("84 42, 104 42, 116 58, 108 80, 88 84", "#5E7A22")
    p.inner("84 42, 104 42, 116 58, 108 80, 88 84", "#8AA834", 3)
    p.solid_line("M58 80 L28 26 L12 108", "#A8C43E", 9)
    p.disc(105, 58, 5, OUTLINE)


@picture("I_Bait_Special_1")
def festival_bait():
    p = Picture()
    p.solid("14 78, 114 78, 102 116, 26 116", "#3FB0E8")
    p.fill("14 78, 40 78, 46 116, 26 116", "#A8E4FF")
    p.line("M40 86 L46 110 M64 86 V110 M88 86 L82 110", "#1F7AB4", 5)
    p.solid(
        "12 76, 10 56, 28 34, 54 18, 82 20, 106 40, 118 62, 114 80, 92 86, 64 78, 36 88", "#FF6AA8"
    )
    p.fill("12 76, 10 56, 28 34, 54 18, 60 40, 36 58, 26 82", "#FFB8D8")
    for path, colour in (
        ("M44 44 L52 38 M84 66 L92 62", "#FFE04A"),
        ("M70 32 L78 36 M46 68 L54 66", "#FFFFFF"),
        ("M66 52 L70 60 M94 44 L98 52", "#5CF0D0"),
    ):
        p.line(path, colour, 7)
    p.solid(circle(62, 14, 8), "#F0342E")
    return p


@picture("I_Bait_Special_2")
def golden_bait():
    p = Picture()
    p.solid("64 14, 96 24, 112 52, 110 82, 90 108, 60 114, 30 102, 14 76, 18 42, 38 20", "#FFC42A")
    p.fill("64 14, 38 20, 18 42, 50 46", "#FFF8D0")
    p.fill("18 42, 50 46, 46 80, 14 76", "#FFE27A")
    p.fill("64 14, 96 24, 84 50, 50 46", "#FFE89A")
    p.fill("112 52, 110 82, 80 84, 84 50", "#F2A01A")
    p.fill("110 82, 90 108, 60 114, 80 84", "#C8740E")
    p.fill("60 114, 30 102, 46 80, 80 84", "#E08E14")
    p.glint(34, 34, 18)
    p.glint(108, 22, 12)
    return p


@picture("I_Bait_Special_3")
def kings_bait():
    p = Picture()
    p.solid("14 66, 114 66, 108 118, 20 118", "#7A3FD0")
    p.fill("14 66, 44 66, 46 118, 20 118", "#B48AF8")
    p.fill("114 66, 92 66, 90 118, 108 118", "#56249C")
    p.solid("8 58, 120 58, 120 72, 8 72", "#FFC93A")
    p.inner("8 58, 120 58, 120 72, 8 72", "#FFC93A", 2)
    p.fill("8 58, 64 58, 64 72, 8 72", "#FFE9A0")
    p.solid("28 54, 20 14, 44 32, 64 6, 84 32, 108 14, 100 54", "#FFC93A")
    p.fill("28 54, 20 14, 44 32, 64 6, 64 54", "#FFE9A0")
    p.disc(64, 40, 7, "#F0342E")
    p.disc(40, 44, 4.5, "#3FD0F5")
    p.disc(88, 44, 4.5, "#3FD0F5")
    p.inner("40 95, 51 101, 62 92, 76 90, 90 97, 76 107, 62 104, 51 95, 40 103", "#FFFFFF", 2)
    return p


# Light sticks, to see the float by: one form for each grade, by day and by night

DAYLIGHT = "#FFB02E", "#FFE02E", "#FF7A3A", "#FFC42A", "#FF9A2A", "#FF4A3A", "#FFD21F"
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
        "64 2, 88 26, 98 56, 92 80, 80 74, 82 92, 68 104, 60 104, 46 92, 48 74, 36 80, 30 56, 40 26",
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
    rays = "64 -8, 74 10, 92 2, 92 22, 112 26, 102 42, 114 58, 94 62, 92 82, 74 74, 64 90, 54 74, 36 82, 34 62, 14 58, 26 42, 16 26, 36 22, 36 2, 54 10"
    p.solid(rays, "#FF9A1F")
    p.inner(circle(64, 42, 24), colour, 3)
    p.fill("M40 42 A24 24 0 0 1 76 21 L56 36 L50 61 A24 24 0 0 1 40 42 Z", "#FFF8D0")


def little_moon(p, colour):
    sceptre(p)
    p.solid("M80 0 A44 44 0 1 0 108 62 A38 38 0 0 1 80 0 Z", colour)
    p.fill("M80 0 A44 44 0 0 0 36 72 A50 50 0 0 1 80 0 Z", "#FFFFFF")
    p.solid("88 14, 93 27, 106 32, 93 37, 88 50, 83 37, 70 32, 83 27", "#FFE04A")


FORMS = stick, ringed_stick, lantern, firefly, comet, phoenix_feather


def sun():
    p = Picture()
    p.solid_line("M26 6 V50 M4 28 H48 M10 12 L42 44 M42 12 L10 44", "#FFD666", 5)
    p.inner(circle(26, 28, 12), "#FFF0B0", 3)
    return p


def moon():
    p = Picture()
    p.solid("M34 6 A22 22 0 1 0 50 38 A20 20 0 0 1 34 6 Z", "#DCE6FF")
    return p


def light_stick(form, colour, grade, sign):
    p = Picture()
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
    for time, sign, colours, best in (
        ("Day", sun, DAYLIGHT, little_sun),
        ("Night", moon, MOONLIGHT, little_moon),
    ):
        form, colour = (*FORMS, best)[number - 1], colours[number - 1]
        pictures[f"I_Kemi_{time}_0{number}"] = partial(light_stick, form, colour, number, sign)


@picture("I_Kemi_Old")
def spent_stick():
    p = Picture()
    with p.placed(LEANING):
        stick(p, "#8A949C")
        p.line("M54 30 L68 40 L58 50 L72 60", OUTLINE, 4)
        p.line("M76 84 L66 76", OUTLINE, 4)
    return p
