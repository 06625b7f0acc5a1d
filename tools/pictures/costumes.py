"""Clothes and what one fishes from, in seven sets: the cloth tells which."""

from functools import partial
from math import cos, pi, sin

import angler
from costume_sets import CAPTAIN, HARBOUR, POLAR, RIVERSIDE, SEA_KING, SETS, STORM, WORN, Worn
from drawing import OUTLINE, Picture, circle, light, pictures, polygon


class Costume(Picture):
    """With its picture comes its model."""

    def __init__(self, piece, wear):
        super().__init__()
        self.piece, self.wear = piece, wear

    def write(self, name):
        super().write(name)
        angler.make(self.piece, self.wear, name)


def piece(name, sets=SETS):
    """Draws a piece of every set."""

    def keep(draw):
        def drawn(wear):
            p = Costume(name, wear)
            draw(p, wear)
            return p

        for wear in sets:
            pictures[f"I_Costume_{name}_0{SETS.index(wear) + 1}"] = partial(drawn, wear)
        return draw

    return keep


# Caps


def peaked_cap(p, wear):
    main, accent = wear.main, wear.accent
    p.solid("54 74, 102 70, 120 88, 114 100, 62 94", accent)
    p.fill("54 74, 102 70, 120 88, 70 84", light(accent, 0.5))
    p.solid("14 90, 14 62, 28 38, 52 26, 78 30, 98 48, 104 76, 62 90", main)
    p.fill("14 90, 14 62, 28 38, 52 26, 44 90", light(main, 0.5))
    p.fill("78 30, 98 48, 104 76, 84 82", light(main, -0.25))
    p.solid("46 18, 60 18, 62 28, 44 28", accent)


def sailors_cap(p, wear):
    p.solid("20 66, 12 40, 36 22, 92 22, 116 40, 108 66", wear.accent)
    p.fill("20 66, 12 40, 36 22, 56 22, 46 66", "#FFFFFF")
    p.fill("108 66, 116 40, 92 22, 84 66", "#BCCEDC")
    band = "18 62, 110 62, 108 88, 20 88"
    p.solid(band, wear.main)
    p.inner(band, wear.main, 2)
    p.line("M24 70 H104 M24 80 H104", wear.accent, 4)
    p.solid_line("M100 90 L112 112 M92 92 L96 114", "#F0443A", 7)
    p.inner(circle(64, 18, 9), "#F0443A", 5)


def sou_wester(p, wear):
    p.solid("4 86, 30 66, 100 66, 124 92, 112 104, 70 94, 24 104", wear.main)
    p.fill("4 86, 30 66, 50 66, 40 98, 24 104", light(wear.main, 0.6))
    p.fill("124 92, 112 104, 84 97, 92 66, 100 66", light(wear.main, -0.2))
    crown = "28 72, 34 34, 56 18, 78 18, 96 36, 102 72, 66 80"
    p.solid(crown, wear.main)
    p.inner(crown, wear.main, 2)
    p.fill("28 72, 34 34, 56 18, 58 78", light(wear.main, 0.6))
    p.fill("102 72, 96 36, 78 18, 80 77", light(wear.main, -0.2))
    p.line("M31 64 L66 72 L100 64", wear.accent, 7)


def fur_cap(p, wear):
    for x in 20, 86:
        p.solid(f"{x} 60, {x + 22} 60, {x + 20} 108, {x + 11} 116, {x + 2} 108", wear.main)
        p.fill(f"{x} 60, {x + 10} 60, {x + 10} 114, {x + 2} 108", light(wear.main, 0.6))
        wear.hem(p, f"{x + 3} 98, {x + 19} 98, {x + 17} 114, {x + 5} 114")
    p.solid("22 60, 28 28, 50 14, 78 14, 100 28, 106 60", wear.main)
    p.fill("22 60, 28 28, 50 14, 54 60", light(wear.main, 0.6))
    p.fill("106 60, 100 28, 78 14, 84 60", light(wear.main, -0.2))
    wear.hem(p, "20 46, 108 46, 108 72, 20 72")


def officers_cap(p, wear):
    p.solid("26 86, 102 86, 94 106, 64 114, 34 106", "#33405A")
    p.fill("26 86, 58 86, 56 112, 34 106", "#6E86AC")
    p.solid("24 66, 8 38, 40 18, 64 12, 88 18, 120 38, 104 66", wear.main)
    p.fill("24 66, 8 38, 40 18, 64 12, 54 66", light(wear.main, 0.5))
    p.fill("104 66, 120 38, 88 18, 86 66", light(wear.main, -0.3))
    wear.hem(p, "22 64, 106 64, 104 88, 24 88")
    p.inner("64 26, 69 38, 82 40, 73 49, 75 62, 64 56, 53 62, 55 49, 46 40, 59 38", "#FFC93A", 3)
    p.line("M38 97 L64 103 L90 97", wear.accent, 4)


def sea_crown(p, wear):
    p.solid("24 60, 64 36, 104 60, 108 100, 20 100", wear.main)
    p.fill("24 60, 64 36, 54 100, 20 100", light(wear.main, 0.5))
    wear.cloth(p, ((62, 40, 88), (73, 34, 94), (84, 28, 100)))
    p.solid("22 72, 12 24, 38 46, 64 8, 90 46, 116 24, 106 72, 64 60", wear.accent)
    p.inner("22 72, 12 24, 38 46, 64 8, 90 46, 116 24, 106 72, 64 60", wear.accent, 2)
    p.fill("22 72, 12 24, 38 46, 64 8, 64 60", "#FFE9A0")
    for x, y in (12, 22), (64, 10), (116, 22):
        p.solid(circle(x, y, 7), "#FFF2F6", 4)
    wear.mark(p, 64, 42)
    wear.hem(p, "18 92, 110 92, 108 114, 20 114")


@piece("Cap")
def cap(p, wear):
    if wear in (WORN, RIVERSIDE):
        peaked_cap(p, wear)
        wear.mark(p, 62, 60)
        return
    shapes = sailors_cap, sou_wester, fur_cap, officers_cap, sea_crown
    shapes[SETS.index(wear) - 2](p, wear)


# Sunglasses


def glasses(p, frame, glass, shine, shape):
    """The left eye's shape, around 0 0."""
    for x in 33, 95:
        with p.placed(f"translate({x} 66)" + (" scale(-1 1)" if x > 64 else "")):
            p.solid(shape, frame)
            with p.placed("scale(0.72)"):
                p.fill(shape, glass)
        with p.placed(f"translate({x} 66)"):
            p.fill("-12 -10, 4 -10, -8 14, -14 4", shine)
    p.solid("54 56, 74 56, 74 66, 54 66", frame)


def goggles(p, wear, glass, strap):
    p.solid("2 50, 126 50, 126 74, 2 74", strap)
    frame = "12 44, 26 34, 102 34, 116 44, 116 78, 102 92, 78 92, 64 80, 50 92, 26 92, 12 78"
    p.solid(frame, wear.main)
    p.inner(frame, wear.main, 2)
    p.fill("12 44, 26 34, 60 34, 60 84, 50 92, 26 92, 12 78", light(wear.main, 0.5))
    p.inner(
        "22 48, 30 44, 98 44, 106 48, 106 74, 98 82, 82 82, 64 68, 46 82, 30 82, 22 74", glass, 2
    )
    p.fill("22 48, 30 44, 56 44, 38 82, 30 82, 22 74", light(glass, 0.8))
    p.fill("72 44, 82 44, 68 70, 64 68, 62 69", light(glass, 0.8))


SQUARE = "-25 -20, 25 -20, 23 12, 11 26, -11 26, -23 12"


@piece("Sunglasses")
def sunglasses(p, wear):
    if wear == STORM:
        return goggles(p, wear, "#3F8FC8", wear.accent)
    if wear == POLAR:
        goggles(p, wear, "#FF8A4A", "#F4FAFF")
        wear.hem(p, "14 20, 114 20, 114 40, 14 40")
        return
    p.solid_line("M12 48 L26 26 M116 48 L102 26", wear.accent if wear == CAPTAIN else wear.main, 8)
    if wear == WORN:
        glasses(p, wear.main, "#26343F", "#6B7B88", SQUARE)
        p.inner("54 50, 74 50, 74 68, 54 68", "#EEE3C8", 3)
        p.line("M84 58 L94 66 L90 74 L100 82", "#FFFFFF", 3)
    if wear == RIVERSIDE:
        glasses(p, wear.main, wear.accent, "#FFD666", SQUARE)
    if wear == HARBOUR:
        glasses(p, wear.main, "#7CC8F5", "#FFFFFF", circle(0, 2, 26))
        p.line("M58 61 H70", "#FFFFFF", 5)
    if wear == CAPTAIN:
        p.solid_line("M34 44 H94", wear.accent, 6)
        drop = "-26 -18, 16 -20, 26 -12, 20 14, 4 28, -14 26, -26 8"
        glasses(p, wear.accent, wear.main, "#FF9A8A", drop)
    if wear == SEA_KING:
        for side in -1, 1:
            fin = f"{64 + side * 28} 46, {64 + side * 32} 14, {64 + side * 42} 30"
            p.solid(f"{fin}, {64 + side * 55} 20, {64 + side * 54} 50", wear.main)
            p.line(
                f"M{64 + side * 35} 26 V44 M{64 + side * 50} 31 L{64 + side * 46} 46", "#8CF5D8", 4
            )
        glasses(p, wear.accent, "#FF5AA0", "#FFD0E4", "-26 -16, 22 -16, 26 6, 8 28, -12 24, -26 4")
        p.inner(circle(64, 56, 8), "#FFF2F6", 3)
        p.glint(64, 102, 11)


# The rest


@piece("Scarf")
def scarf(p, wear):
    main, accent = wear.main, wear.accent
    p.solid("66 56, 96 52, 104 108, 74 112", main)
    p.fill("66 56, 80 54, 88 110, 74 112", light(main, 0.4))
    if wear in (WORN, RIVERSIDE, HARBOUR):
        for x, y in (77, 112), (89, 110), (101, 108):
            p.solid_line(f"M{x} {y} L{x + 1} {y + 8}", accent, 5)
    else:
        wear.hem(p, "73 100, 103 96, 106 114, 75 118")
    p.solid("40 60, 66 60, 62 102, 36 100", light(main, -0.2))
    collar = "18 30, 40 16, 88 16, 110 30, 112 52, 88 70, 40 70, 16 52"
    p.solid(collar, main)
    p.fill("18 30, 40 16, 88 16, 110 30, 88 42, 40 42", light(main, 0.5))
    p.inner("36 26, 64 20, 92 26, 64 36", OUTLINE, 1)
    if wear == WORN:
        wear.mark(p, 62, 56)
    elif wear in (RIVERSIDE, HARBOUR):
        p.fill("69 78, 99 74, 101 86, 71 90", accent)
        p.fill("28 46, 40 54, 40 70, 28 61", accent)
        p.fill("60 55, 76 54, 76 70, 60 70", accent)
        if wear == HARBOUR:
            p.fill("92 48, 104 40, 107 55, 95 65", accent)
            p.fill("38 82, 64 84, 63 93, 37 91", accent)
    elif wear == STORM:
        p.line("M26 50 L42 60 H84", "#FFFBE0", 5)
        wear.mark(p, 80, 60)
    elif wear == POLAR:
        wear.mark(p, 84, 82)
        wear.hem(p, "20 46, 108 46, 106 64, 22 64")
    else:
        p.line("M18 46 L40 62 H88 L110 46", accent, 5)
        if wear == SEA_KING:
            wear.cloth(p, ((80, 71, 99), (91, 72, 102)))
        p.inner(circle(64, 58, 11), accent, 4)
        p.disc(64, 58, 6, "#FFF2F6" if wear == SEA_KING else "#F0342E")


@piece("Gloves")
def gloves(p, wear):
    main = wear.main
    bare = wear in (WORN, RIVERSIDE)
    for x, top in (34, 26), (50, 14), (66, 12), (82, 22):
        p.solid(f"{x} 70, {x} {top}, {x + 13} {top}, {x + 13} 70", "#F2C39A" if bare else main)
        low = top + (18 if bare else 0)
        p.inner(f"{x} 70, {x} {low}, {x + 13} {low}, {x + 13} 70", main, 2)
        if not bare:
            p.fill(f"{x} 70, {x} {top}, {x + 5} {top}, {x + 5} 70", light(main, 0.5))
    p.solid("95 66, 110 50, 120 60, 100 90", main)
    p.solid("34 54, 96 54, 98 88, 88 100, 42 100, 32 84", main)
    p.fill("34 54, 52 54, 52 100, 42 100, 32 84", light(main, 0.4))
    if wear in (HARBOUR, SEA_KING):
        wear.cloth(p, ((64, 37, 95), (76, 36, 97), (88, 38, 94)))
    if wear == CAPTAIN:
        p.line("M46 62 V88 M65 60 V90 M84 62 V88", wear.accent, 4)
    wear.mark(p, 68, 77)
    flared = wear in (CAPTAIN, SEA_KING)
    wear.hem(p, "38 96, 92 96, 102 120, 28 120" if flared else "40 98, 90 98, 92 120, 38 120")


def shoulders(p, wear, left, right, y):
    """Rank shows there."""
    for side, x in (-1, left), (1, right):
        if wear == CAPTAIN:
            board = f"{x} {y}, {x + side * 22} {y + 14}, {x + side * 16} {y + 26}"
            p.solid(f"{board}, {x - side * 8} {y + 10}", wear.accent)
            for step in 4, 10, 16:
                p.solid_line(f"M{x + side * step} {y + 12 + step * 0.7} v9", "#FFE9A0", 4)
        else:
            fin = f"{x - side * 6} {y + 8}, {x + side * 4} {y - 10}, {x + side * 12} {y + 2}"
            fin += f", {x + side * 24} {y}, {x + side * 20} {y + 26}"
            p.solid(fin, wear.accent)
            p.fill(
                f"{x - side * 6} {y + 8}, {x + side * 4} {y - 10}, {x + side * 12} {y + 20}",
                "#FFE9A0",
            )


@piece("Shirt")
def shirt(p, wear):
    main, accent = wear.main, wear.accent
    p.solid("40 14, 13 34, 8 92, 27 96, 36 60", main)
    p.solid("88 14, 115 34, 120 92, 101 96, 92 60", light(main, -0.2))
    if wear == HARBOUR:
        p.line("M15 50 L32 56 M14 66 L30 72 M113 50 L96 56 M114 66 L98 72", accent, 6)
    inset = 5 if wear == POLAR else 0
    wear.hem(p, f"{9 + inset} 80, 30 84, 27 98, {8 + inset} 94")
    wear.hem(p, f"98 84, {119 - inset} 80, {120 - inset} 94, 101 98")
    p.inner("40 14, 88 14, 96 40, 94 116, 34 116, 32 40", main, 3)
    p.solid("40 14, 88 14, 96 40, 94 116, 34 116, 32 40", main)
    p.fill("40 14, 56 14, 54 116, 34 116, 32 40", light(main, 0.4))
    wear.cloth(p, ((56, 32, 96), (70, 32, 95), (84, 33, 95), (98, 33, 95)))
    if wear in (CAPTAIN, SEA_KING):
        shoulders(p, wear, 36, 92, 16)
    p.fill("44 14, 84 14, 64 40", accent)
    p.fill("50 14, 78 14, 64 31", OUTLINE)
    if wear == POLAR:
        wear.hem(p, "42 10, 86 10, 82 26, 46 26")
    if wear != SEA_KING:
        wear.mark(p, 68, 76 if wear != STORM else 66)
    if wear in (POLAR, SEA_KING):
        wear.hem(p, "34 104, 94 104, 94 120, 34 120")


@piece("Vest")
def vest(p, wear):
    main, accent = wear.main, wear.accent
    p.solid("38 10, 90 10, 98 44, 112 58, 108 118, 20 118, 16 58, 30 44", main)
    p.fill("38 10, 30 44, 16 58, 20 118, 36 118, 40 50", light(main, 0.45))
    p.fill("98 44, 112 58, 108 118, 92 118", light(main, -0.2))
    if wear == HARBOUR:
        wear.cloth(p, ((62, 18, 60), (74, 18, 60), (62, 68, 110), (74, 68, 110)))
    if wear == SEA_KING:
        wear.cloth(p, ((56, 24, 60), (68, 20, 60), (80, 20, 60), (92, 22, 60)))
        wear.cloth(p, ((56, 68, 104), (68, 68, 108), (80, 68, 108), (92, 68, 106)))
    p.fill("46 10, 82 10, 66 52, 66 118, 62 118, 62 52", OUTLINE)
    if wear in (WORN, RIVERSIDE, HARBOUR, STORM):
        for x in 24, 72:
            p.inner(f"{x} 82, {x + 32} 82, {x + 32} 110, {x} 110", light(main, 0.2), 2)
            p.fill(f"{x} 82, {x + 32} 82, {x + 32} 91, {x} 91", accent)
    if wear == RIVERSIDE:
        for x in 26, 76:
            p.inner(f"{x} 52, {x + 26} 52, {x + 26} 74, {x} 74", light(main, 0.2), 2)
            p.fill(f"{x} 52, {x + 26} 52, {x + 26} 60, {x} 60", accent)
    if wear == WORN:
        wear.mark(p, 44, 60)
    if wear == STORM:
        wear.mark(p, 64, 66)
        p.line("M24 64 V78", "#FFFBE0", 5)
    if wear == POLAR:
        wear.mark(p, 88, 76)
        wear.hem(p, "52 24, 76 24, 76 40, 52 40")
        for y in 50, 68, 86:
            p.solid(circle(64, y, 9), "#C4DCEE")
            p.disc(63, y - 1, 7, "#FFFFFF")
    if wear == CAPTAIN:
        for y in 62, 78, 94:
            p.line(f"M32 {y} H54 M74 {y} H96", accent, 4)
            p.disc(54, y, 5, "#FFE9A0")
            p.disc(74, y, 5, "#FFE9A0")
    if wear in (CAPTAIN, SEA_KING):
        p.line("M44 14 L60 54 M84 14 L68 54", accent, 5)
        shoulders(p, wear, 34, 94, 18)
    if wear in (POLAR, CAPTAIN, SEA_KING):
        wear.hem(p, "20 106, 108 106, 108 122, 20 122")


@piece("Pants")
def pants(p, wear):
    main, accent = wear.main, wear.accent
    p.solid("32 14, 96 14, 106 118, 74 118, 64 54, 54 118, 22 118", main)
    p.fill("32 14, 48 14, 38 118, 22 118", light(main, 0.45))
    p.fill("64 54, 82 54, 88 118, 74 118", light(main, 0.2))
    p.fill("96 14, 106 118, 96 118, 88 40", light(main, -0.2))
    if wear == HARBOUR:
        p.fill("91 30, 98 30, 106 118, 98 118", accent)
        p.fill("37 30, 30 30, 22 118, 30 118", accent)
    if wear == STORM:
        p.line("M40 36 L34 92", "#FFFBE0", 5)
    if wear == SEA_KING:
        wear.cloth(p, ((42, 32, 96), (54, 32, 98)))
        for y, left in (66, 32), (78, 30), (90, 28):
            wear.cloth(p, ((y, left, left + 28),))
            wear.cloth(p, ((y, 100 - left, 128 - left),))
    wear.hem(p, "31 10, 97 10, 98 26, 30 26")
    if wear != POLAR:
        p.inner(
            "56 8, 72 8, 72 28, 56 28", "#F0342E" if wear in (CAPTAIN, SEA_KING) else "#FFD666", 2
        )
    if wear == WORN:
        wear.mark(p, 46, 84)
    if wear == RIVERSIDE:
        wear.mark(p, 42, 70)
        wear.mark(p, 86, 70)
    if wear == CAPTAIN:
        p.line("M93 32 L101 100 M35 32 L27 100", accent, 6)
    if wear not in (WORN, RIVERSIDE):
        wear.hem(p, "24 102, 56 102, 54 120, 22 120")
        wear.hem(p, "72 102, 104 102, 106 120, 74 120")


@piece("Shoes")
def shoes(p, wear):
    main, accent = wear.main, wear.accent
    p.solid("24 14, 66 14, 68 54, 106 68, 118 86, 118 98, 20 98", main)
    p.fill("24 14, 40 14, 42 98, 20 98", light(main, 0.45))
    p.fill("68 54, 106 68, 118 86, 74 78", light(main, 0.3))
    sole = wear.sole or accent
    p.solid("16 94, 120 94, 118 114, 18 114", sole)
    p.fill("16 94, 120 94, 119 101, 17 101", light(sole, 0.5))
    if wear == HARBOUR:
        wear.cloth(p, ((40, 24, 68), (52, 24, 68), (64, 23, 76), (76, 22, 74)))
    if wear == SEA_KING:
        wear.cloth(p, ((42, 24, 68), (54, 23, 70), (66, 22, 90), (78, 22, 114)))
    if wear in (WORN, RIVERSIDE):
        laces = "M62 42 L78 36 M64 54 L84 46 M76 62 L94 54"
        p.line(laces, "#FFFFFF" if wear == RIVERSIDE else "#D8C39A", 5)
    if wear in (WORN, POLAR):
        wear.mark(p, 46, 68)
    if wear == RIVERSIDE:
        p.fill("24 62, 68 62, 92 84, 22 84", accent)
    if wear == STORM:
        p.line("M32 36 V84", "#FFFBE0", 5)
        p.inner("54 60, 72 60, 72 72, 54 72", accent, 2)
        p.disc(63, 66, 3.5, "#E8F2FA")
    if wear == CAPTAIN:
        p.inner("70 64, 92 68, 90 88, 68 84", accent, 3)
        p.fill("75 70, 86 72, 85 82, 74 80", main)
    if wear == SEA_KING:
        p.solid("102 66, 120 48, 117 88", accent)
        p.fill("102 66, 120 48, 112 76", "#FFE9A0")
    wear.hem(p, "20 10, 70 10, 70 28, 20 28")


# What one sits on, under and on


class Plain(Worn):
    """For the place of what the player doesn't have yet."""

    main, accent = "#3FA86A", "#F4F8FB"


def furniture(name):
    def keep(draw):
        def drawn():
            p = Picture()
            draw(p, Plain())
            return p

        pictures[f"Costume_{name}"] = drawn
        return piece(name, SETS[2:])(draw)

    return keep


@furniture("Chair")
def chair(p, wear):
    main, wood = wear.main, wear.wood
    p.solid_line("M36 80 L30 104 M92 80 L98 104", light(wood, -0.3), 8)
    back = "34 10, 94 10, 98 66, 30 66"
    if wear == SEA_KING:
        back = "30 66, 14 36, 26 16, 46 6, 64 2, 82 6, 102 16, 114 36, 98 66"
    p.solid(back, main)
    if wear == SEA_KING:
        p.fill("30 66, 14 36, 26 16, 46 6, 60 66", light(main, 0.5))
        p.line("M50 64 L28 22 M57 64 L46 10 M64 64 V8 M71 64 L82 10 M78 64 L100 22", "#8CF5D8", 4)
    else:
        p.fill("34 10, 54 10, 52 66, 30 66", light(main, 0.4))
        wear.cloth(p, ((24, 34, 94), (37, 33, 95), (50, 32, 96)))
        wear.hem(p, "32 6, 96 6, 96 16, 32 16")
    p.solid("28 62, 100 62, 114 88, 14 88", light(main, 0.2))
    p.inner("28 62, 100 62, 114 88, 14 88", light(main, 0.2), 2)
    p.fill("28 62, 52 62, 44 88, 14 88", light(main, 0.6))
    wear.hem(p, "12 84, 116 84, 116 96, 12 96")
    p.solid_line("M18 98 V118 M110 98 V118", wood, 9)
    for x in 14, 114:
        p.solid_line(f"M{x} 52 V86", wood, 8)
        p.solid_line(f"M{x} 50 H{x + (14 if x < 64 else -14)}", light(wood, 0.4), 9)
    if wear == CAPTAIN:
        for x in 34, 94:
            p.solid(circle(x, 9, 7), wear.accent, 4)
    if wear == SEA_KING:
        p.solid(circle(64, 12, 9), "#FFF2F6", 4)


@furniture("Parasol")
def parasol(p, wear):
    main, wood = wear.main, wear.wood
    other = {STORM: "#FFE27A", POLAR: "#E4F6FF", SEA_KING: "#7CF0D8"}.get(wear, wear.accent)
    with p.placed("rotate(14 64 64)"):
        p.solid("60 20, 68 20, 68 116, 60 116", wood)
        p.fill("60 20, 64 20, 64 116, 60 116", light(wood, 0.5))
        p.solid(
            "4 66, 14 38, 38 18, 64 12, 90 18, 114 38, 124 66, 100 72, 76 66, 52 66, 28 72", main
        )
        p.fill("64 12, 38 18, 14 38, 4 66, 28 72", light(main, 0.4))
        p.fill("64 12, 28 72, 52 66", other)
        p.fill("64 12, 52 66, 76 66", light(main, 0.2))
        p.fill("64 12, 76 66, 100 72", light(other, -0.12))
        p.fill("64 12, 90 18, 114 38, 124 66, 100 72", light(main, -0.15))
        if wear == STORM:
            p.line("M6 66 L28 72 L52 66 H76 L100 72 L122 66", wear.accent, 7)
        if wear == POLAR:
            for x, y in (40, 70), (64, 66), (88, 70):
                p.solid(f"{x - 5} {y}, {x + 5} {y}, {x} {y + 20}", "#BCE8FF", 4)
            wear.hem(p, "8 60, 120 60, 120 74, 8 74")
        if wear == CAPTAIN:
            for x, y in (6, 68), (28, 74), (100, 74), (122, 68):
                p.solid_line(f"M{x} {y} V{y + 12}", wear.accent, 7)
        if wear == SEA_KING:
            for x, y in (6, 66), (28, 72), (52, 67), (76, 67), (100, 72), (122, 66):
                p.solid(circle(x, y, 6), "#FFF2F6", 4)
        p.solid(
            circle(64, 11, 7), {SEA_KING: "#FF5A8A", CAPTAIN: wear.accent}.get(wear, "#F0443A"), 4
        )


@furniture("Pedestal")
def pedestal(p, wear):
    """A platform in the water, with a cloth on top and a post at each corner."""
    main, wood = wear.main, wear.wood
    knob = {STORM: "#FFC81F", CAPTAIN: "#FFC93A", SEA_KING: "#FFF2F6"}.get(wear, "#F4F8FB")
    for x, y in (18, 74), (64, 92), (110, 74):
        p.solid_line(f"M{x} {y} V{y + 22}", light(wood, -0.25), 11)
    p.solid_line(
        "M6 104 Q18 96 30 104 M50 120 Q64 110 78 120 M98 104 Q110 96 122 104", "#7CD8FF", 5
    )
    p.solid("8 52, 64 78, 64 96, 8 68", light(wood, 0.2))
    p.solid("120 52, 64 78, 64 96, 120 68", light(wood, -0.2))
    if wear == STORM:
        for x, y in (12, 54), (28, 61), (44, 69):
            p.fill(f"{x} {y}, {x + 8} {y + 4}, {x + 14} {y + 21}, {x + 6} {y + 17}", "#FFC81F")
    if wear in (CAPTAIN, SEA_KING):
        p.line("M10 62 L64 88 L118 62", "#FFC93A" if wear == CAPTAIN else "#12A598", 5)
    top = "64 26, 120 52, 64 78, 8 52"
    p.solid(top, light(wood, 0.5))
    p.inner(top, light(wood, 0.5), 2)
    p.inner("64 33, 104 52, 64 71, 24 52", main, 1)
    p.fill("64 33, 24 52, 64 71, 58 52", light(main, 0.5))
    if wear == HARBOUR:
        p.line("M46 44 L84 62 M36 49 L74 67", wear.accent, 5)
    if wear == POLAR:
        for x, y in (14, 70), (32, 79), (50, 87), (78, 87), (96, 79), (112, 70):
            p.solid(f"{x - 5} {y - 6}, {x + 5} {y - 6}, {x} {y + 10}", "#9CDCFF", 4)
        wear.mark(p, 64, 52)
    if wear == SEA_KING:
        wear.cloth(p, ((48, 46, 82), (56, 46, 82)))
    for x, y in (64, 26), (12, 50), (116, 50):
        p.solid_line(f"M{x} {y} V{y - 12}", wood, 8)
        p.solid(circle(x, y - 15, 7), knob, 4)
        p.fill(circle(x - 2, y - 17, 3), "#FFFFFF")


@piece("Stool", SETS[2:])
def stool(p, wear):
    """Folds up: a cloth between crossed legs."""
    main, wood = wear.main, wear.wood
    for x, y in (18, -30), (0, 0):
        p.solid_line(f"M{100 - x} 52 L{24 + x} {112 + y / 3}", light(wood, -0.3 if x else 0), 9)
        p.solid_line(f"M{28 + x} 52 L{104 - x} {112 + y / 3}", light(wood, -0.3 if x else 0.2), 9)
    p.solid("30 24, 98 24, 118 48, 10 48", light(main, 0.2))
    p.fill("30 24, 60 24, 50 48, 10 48", light(main, 0.6))
    wear.cloth(p, ((32, 28, 100), (40, 22, 106)))
    wear.hem(p, "12 46, 116 46, 114 60, 14 60")


@piece("Rocker", SETS[2:])
def rocker(p, wear):
    """Seen from the side, for its runners."""
    main, wood = wear.main, wear.wood
    p.solid_line("M42 74 L36 112 M92 74 L98 110", wood, 8)
    p.solid_line("M12 98 Q62 132 116 95", wood, 10)
    p.solid("16 14, 50 6, 66 62, 36 74", main)
    p.fill("16 14, 32 10, 50 68, 36 74", light(main, 0.45))
    if wear in (HARBOUR, CAPTAIN):
        for x, y in (26, 30), (31, 45):
            p.line(f"M{x} {y} L{x + 26} {y - 8}", wear.accent, 5)
    if wear == SEA_KING:
        p.line("M27 22 L46 64 M40 16 L56 60", "#8CF5D8", 4)
    p.solid("36 66, 66 58, 110 62, 112 80, 40 82", light(main, 0.2))
    p.inner("36 66, 66 58, 110 62, 112 80, 40 82", light(main, 0.2), 2)
    p.fill("36 66, 66 58, 72 81, 40 82", light(main, 0.55))
    wear.hem(p, "15 13, 49 7, 51 16, 18 23")
    p.solid_line("M94 46 V62", wood, 8)
    p.solid_line("M48 42 H100", light(wood, 0.4), 9)


@piece("Umbrella", SETS[2:])
def umbrella(p, wear):
    main, wood = wear.main, wear.wood
    p.solid_line("M64 8 V104 Q64 118 77 118 Q90 118 90 106", wood, 8)
    folds = "120 66, 102 57, 83 66, 64 57, 45 66, 26 57, 8 66"
    p.solid(f"16 40, 36 20, 64 12, 92 20, 112 40, {folds}", main)
    p.fill("64 12, 36 20, 16 40, 8 66, 26 57", light(main, 0.6))
    p.fill("64 12, 26 57, 45 66", light(main, 0.35))
    p.fill("64 12, 83 66, 102 57", light(main, -0.12))
    p.fill("64 12, 92 20, 112 40, 120 66, 102 57", light(main, -0.25))
    p.line("M10 64 L26 57 L45 66 L64 57 L83 66 L102 57 L118 64", wear.accent, 6)
    if wear in (POLAR, SEA_KING):
        for x, y in (10, 66), (45, 68), (83, 68), (118, 66):
            p.solid(circle(x, y, 6), "#FFFFFF", 4)


@piece("Sunshade", SETS[2:])
def sunshade(p, wear):
    """Of paper, seen from above."""
    main, wood = wear.main, wear.wood
    other = {STORM: "#FFF0A8", POLAR: "#F4FBFF", SEA_KING: "#8CF5D8"}.get(wear, wear.accent)
    p.solid_line("M58 70 L16 116", wood, 8)
    rim = [(72 + 50 * cos(i * pi / 6), 56 + 50 * sin(i * pi / 6)) for i in range(12)]
    p.solid(polygon(rim), main)
    for i in range(12):
        colour = main if i % 2 else other
        lit = cos((i + 0.5) * pi / 6 - 1.25 * pi) * 0.35
        p.fill(polygon([(72, 56), rim[i], rim[(i + 1) % 12]]), light(colour, lit))
    band = [(72 + (x - 72) * 0.8, 56 + (y - 56) * 0.8) for x, y in rim]
    p.line(polygon(band), {POLAR: "#3F86D8", STORM: wear.accent}.get(wear, "#FFFFFF"), 3.5)
    p.solid(circle(72, 56, 7), "#FF5A8A" if wear == SEA_KING else "#F0443A", 4)
    p.inner(circle(72, 56, 7), "#FF5A8A" if wear == SEA_KING else "#F0443A", 3)


def ripples(p, *places):
    for x, y in places:
        p.solid_line(f"M{x - 13} {y} Q{x} {y - 8} {x + 13} {y}", "#7CD8FF", 5)


@piece("Lookout", SETS[2:])
def lookout(p, wear):
    """High above the water, under a roof."""
    main, wood = wear.main, wear.wood
    ripples(p, (28, 118), (100, 118))
    p.solid_line("M40 62 L30 114 M88 62 L98 114", light(wood, -0.15), 9)
    p.solid_line("M38 82 L92 104 M90 82 L36 104", light(wood, -0.3), 5)
    p.solid_line("M36 34 V60 M92 34 V60", wood, 7)
    p.solid("24 58, 104 58, 104 70, 24 70", light(wood, 0.4))
    p.fill("24 58, 62 58, 58 70, 24 70", light(wood, 0.8))
    p.solid_line("M34 46 H94", light(wood, 0.2), 5)
    roof = "64 6, 114 32, 112 40, 16 40, 14 32"
    p.solid(roof, main)
    p.inner(roof, main, 2)
    p.fill("64 6, 14 32, 16 40, 52 40", light(main, 0.5))
    p.fill("64 6, 114 32, 112 40, 90 40", light(main, -0.2))
    wear.hem(p, "14 33, 114 33, 114 42, 14 42")


@piece("Deck", SETS[2:])
def deck(p, wear):
    """Long boards low over the water, a rail and a lifebuoy."""
    main, wood = wear.main, wear.wood
    ripples(p, (20, 104), (64, 118), (108, 104))
    for x, y in (14, 78), (64, 94), (114, 78):
        p.solid_line(f"M{x} {y} V{y + 18}", light(wood, -0.3), 9)
    p.solid("4 74, 64 92, 64 104, 4 84", light(wood, 0.1))
    p.solid("124 74, 64 92, 64 104, 124 84", light(wood, -0.25))
    top = "64 54, 124 74, 64 94, 4 74"
    p.solid(top, light(wood, 0.5))
    p.inner(top, light(wood, 0.5), 2)
    p.line("M49 59 L109 79 M34 64 L94 84 M19 69 L79 89", light(wood, -0.35), 3)
    for x, y in (8, 72), (64, 54), (120, 72):
        p.solid_line(f"M{x} {y} V{y - 32}", wood, 8)
    p.solid_line("M8 46 L64 28 L120 46", wear.accent, 6)
    p.solid(circle(92, 46, 17), main)
    p.inner(circle(92, 46, 17), main, 3)
    p.line("M92 29 V37 M92 55 V63 M75 46 H83 M101 46 H109", "#FFFFFF", 7)
    p.inner(circle(92, 46, 7), light(wood, -0.4), 2)
