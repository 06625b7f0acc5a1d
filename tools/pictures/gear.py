"""Lines, floats and hooks, one for each grade."""

from drawing import OUTLINE, Picture, circle, light, picture
from tackle import Float, lathe, plate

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
            left = f"20 {y + 22}, 16 {y + 8}, 34 {y - 2}, 64 {y - 6}"
            shell = f"{left}, 94 {y - 2}, 112 {y + 8}, 108 {y + 22}"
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
    p = Float(tip)
    wide = half * 4
    p.turned(
        [(10, -340), (12, -300), (wide, -20), (wide, 0), (wide * 0.6, 110), (14, 180)],
        [below, below, light(below, -0.3), top, top],
    )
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
    p = Float("#F2503C")
    p.turned(
        [(0, -300), (100, -90), (100, 60), (0, 190)], ["#3FB4F0", "#7CD8FF", "#D4F6FF"], sides=5
    )
    with p.placed(LEANING):
        antenna(p, p.tip)
        p.solid("64 24, 90 46, 90 78, 64 116, 38 78, 38 46", "#3FB4F0")
        p.fill("64 24, 38 46, 38 78, 64 116, 54 74, 54 50", "#B8F0FF")
        p.fill("64 24, 54 50, 54 74, 64 116, 74 74, 74 50", "#7CD8FF")
        p.fill("64 24, 74 50, 54 50", "#FFFFFF")
    return p


@picture("I_Bob_05")
def pearl_float():
    p = Float("#9A5CE8")
    ball = [(55, -100), (98, -50), (112, 10), (98, 70), (55, 120)]
    p.turned([(14, -260), (55, -100)], ["#FFC93A"])
    p.turned(ball, ["#D0A8D8", "#D0A8D8", "#F4E4F4", "#FFFFFF"])
    p.turned([(60, 112), (48, 180), (0, 182)], ["#FFC93A", "#FFE59A"])
    with p.placed(LEANING):
        antenna(p, p.tip)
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
    p = Float("#2FB8B0")
    p.turned([(14, -280), (66, -120), (66, -90), (0, -85)], ["#FFC93A", "#FFE9A0", "#FFE9A0"])
    for way, colour in (-1, "#FF7A8A"), (1, "#D83A5A"):
        for up, lean, length in (-90, 40, 240), (10, 70, 130):
            more = f' at="{way * (up + 90) * 0.6:.0f} {up} 0" turn="0 0 {-way * lean}" sides="5"'
            p.body.append(lathe([(30, 0), (24, length * 0.6), (0, length)], [colour] * 2, more))
    p.turned([(30, -90), (26, 100), (10, 180)], ["#F2506A", "#FF9AA0"])
    with p.placed(LEANING):
        antenna(p, p.tip)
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
    p = Float("#FF4FA8")
    for i in range(5):
        for side, colour in (-36, "#FFC42A"), (36, "#FFF0A0"):
            turn = f' at="0 70 0" turn="0 0 {72 * i}"'
            tip, inner = (0, 175), (-2 * side * 0.97, 85)
            p.body.append(plate([(0, 0), tip, inner], colour, turn))
    p.turned([(0, 30), (34, 40), (44, 70), (34, 100), (0, 110)], ["#FF4FA8", "#FF4FA8", "#FFD0EC"])
    with p.placed(LEANING):
        antenna(p, p.tip)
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
    p = Picture()
    drawn = float_(21, "#8A7F78", "#B3ABA0", "#9A6A60")  # in the water it is a reed float
    p.behind, p.front = drawn.behind, drawn.front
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
