"""Clothes: the worn ones that everybody has, patched and faded, and those of the riverside."""

from functools import partial

from drawing import OUTLINE, Picture, light, pictures

WORN = "#A8977A", "#7C6B58"
RIVERSIDE = "#2C8FC4", "#FF9430"


def piece(name):
    """Draws a piece of clothing in both kinds."""

    def keep(draw):
        pictures[f"I_Costume_{name}_01"] = partial(draw, *WORN, mended)
        pictures[f"I_Costume_{name}_02"] = partial(draw, *RIVERSIDE, badge)

    return keep


def mended(p, x, y):
    with p.placed(f"translate({x} {y}) rotate(-12)"):
        p.fill("-12 -11, 12 -11, 12 11, -12 11", "#D8C39A")
        p.line("M-12 -7 H-17 M-12 5 H-17 M12 -7 H17 M12 5 H17 M-5 -11 V-16 M6 11 V16", "#4A3C2E", 3)


def badge(p, x, y):
    with p.placed(f"translate({x} {y}) scale(0.9)"):
        p.fill("-17 -10, -8 -2, 0 -10, 8 -9, 18 0, 8 9, 0 10, -8 2, -17 10, -13 0", "#FFFFFF")


@piece("Cap")
def cap(main, accent, mark):
    p = Picture()
    p.solid("54 74, 102 70, 120 88, 114 100, 62 94", accent)
    p.fill("54 74, 102 70, 120 88, 70 84", light(accent, 0.5))
    p.solid("14 90, 14 62, 28 38, 52 26, 78 30, 98 48, 104 76, 62 90", main)
    p.fill("14 90, 14 62, 28 38, 52 26, 44 90", light(main, 0.5))
    p.fill("78 30, 98 48, 104 76, 84 82", light(main, -0.25))
    p.solid("46 18, 60 18, 62 28, 44 28", accent)
    mark(p, 62, 60)
    return p


@piece("Sunglasses")
def sunglasses(main, accent, mark):
    old = mark == mended
    glass, shine = ("#26343F", "#6B7B88") if old else (accent, "#FFD666")
    p = Picture()
    p.solid_line("M12 48 L26 26 M116 48 L102 26", main, 8)
    for x in 8, 70:
        with p.placed(f"translate({x} 46)"):
            p.solid("0 0, 50 0, 48 32, 36 46, 14 46, 2 32", main)
            p.fill("7 7, 43 7, 41 30, 33 39, 17 39, 9 30", glass)
            p.fill("7 7, 28 7, 12 34, 9 30", shine)
    p.solid("56 50, 72 50, 72 62, 56 62", main)
    if old:
        p.inner("54 46, 74 46, 74 64, 54 64", "#EEE3C8", 3)
        p.line("M84 58 L94 66 L90 74 L100 82", "#FFFFFF", 3)
    return p


@piece("Scarf")
def scarf(main, accent, mark):
    p = Picture()
    p.solid("66 56, 96 52, 104 108, 74 112", main)
    p.fill("66 56, 80 54, 88 110, 74 112", light(main, 0.4))
    for x, y in (77, 112), (89, 110), (101, 108):
        p.solid_line(f"M{x} {y} L{x + 1} {y + 8}", accent, 5)
    p.solid("40 60, 66 60, 62 102, 36 100", light(main, -0.2))
    p.solid("18 30, 40 16, 88 16, 110 30, 112 52, 88 70, 40 70, 16 52", main)
    p.fill("18 30, 40 16, 88 16, 110 30, 88 42, 40 42", light(main, 0.5))
    p.inner("36 26, 64 20, 92 26, 64 36", OUTLINE, 1)
    if mark == badge:
        p.fill("69 78, 99 74, 101 86, 71 90", accent)
        p.fill("28 46, 40 54, 40 70, 28 61", accent)
        p.fill("60 55, 76 54, 76 70, 60 70", accent)
    else:
        mark(p, 62, 56)
    return p


@piece("Gloves")
def gloves(main, accent, mark):
    p = Picture()
    for x, top in (34, 26), (50, 14), (66, 12), (82, 22):
        p.solid(f"{x} 70, {x} {top}, {x + 13} {top}, {x + 13} 70", "#F2C39A")
        p.inner(f"{x} 70, {x} {top + 18}, {x + 13} {top + 18}, {x + 13} 70", main, 2)
    p.solid("95 66, 110 50, 120 60, 100 90", main)
    p.solid("34 54, 96 54, 98 88, 88 100, 42 100, 32 84", main)
    p.fill("34 54, 52 54, 52 100, 42 100, 32 84", light(main, 0.4))
    p.solid("40 98, 90 98, 92 120, 38 120", accent)
    p.fill("40 98, 56 98, 56 120, 38 120", light(accent, 0.4))
    mark(p, 68, 77)
    return p


@piece("Shirt")
def shirt(main, accent, mark):
    p = Picture()
    p.solid("40 14, 13 34, 8 92, 27 96, 36 60", main)
    p.solid("88 14, 115 34, 120 92, 101 96, 92 60", light(main, -0.2))
    p.fill("9 82, 29 86, 27 96, 8 92", accent)
    p.fill("119 82, 99 86, 101 96, 120 92", accent)
    p.inner("40 14, 88 14, 96 40, 94 116, 34 116, 32 40", main, 3)
    p.solid("40 14, 88 14, 96 40, 94 116, 34 116, 32 40", main)
    p.fill("40 14, 56 14, 54 116, 34 116, 32 40", light(main, 0.4))
    p.fill("44 14, 84 14, 64 40", accent)
    p.fill("50 14, 78 14, 64 31", OUTLINE)
    mark(p, 68, 72)
    return p


@piece("Vest")
def vest(main, accent, mark):
    p = Picture()
    p.solid("38 10, 90 10, 98 44, 112 58, 108 118, 20 118, 16 58, 30 44", main)
    p.fill("38 10, 30 44, 16 58, 20 118, 36 118, 40 50", light(main, 0.45))
    p.fill("98 44, 112 58, 108 118, 92 118", light(main, -0.2))
    p.fill("46 10, 82 10, 66 52, 66 118, 62 118, 62 52", OUTLINE)
    for x in 24, 72:
        p.inner(f"{x} 78, {x + 32} 78, {x + 32} 108, {x} 108", light(main, 0.2), 2)
        p.fill(f"{x} 78, {x + 32} 78, {x + 32} 87, {x} 87", accent)
    if mark == badge:
        p.inner("76 48, 96 48, 96 66, 76 66", accent, 2)
        p.line("M26 60 H52", "#FFFFFF", 5)
    else:
        mark(p, 44, 60)
    return p


@piece("Pants")
def pants(main, accent, mark):
    p = Picture()
    p.solid("32 14, 96 14, 106 118, 74 118, 64 54, 54 118, 22 118", main)
    p.fill("32 14, 48 14, 38 118, 22 118", light(main, 0.45))
    p.fill("64 54, 82 54, 88 118, 74 118", light(main, 0.2))
    p.fill("96 14, 106 118, 96 118, 88 40", light(main, -0.2))
    p.inner("32 12, 96 12, 97 26, 31 26", accent, 2)
    p.inner("58 10, 70 10, 70 28, 58 28", "#FFD666", 2)
    if mark == badge:
        p.fill("91 30, 98 30, 106 118, 98 118", accent)
        p.line("M28 104 H52 M76 104 H100", "#FFFFFF", 4)
    else:
        mark(p, 46, 84)
    return p


@piece("Shoes")
def shoes(main, accent, mark):
    p = Picture()
    p.solid("24 14, 66 14, 68 54, 106 68, 118 86, 118 98, 20 98", main)
    p.fill("24 14, 40 14, 42 98, 20 98", light(main, 0.45))
    p.fill("68 54, 106 68, 118 86, 74 78", light(main, 0.3))
    p.solid("16 94, 120 94, 118 114, 18 114", "#E8EEF2" if mark == badge else "#54483E")
    p.fill("16 94, 120 94, 119 101, 17 101", accent)
    p.inner("22 12, 68 12, 68 26, 22 26", accent, 2)
    p.line(
        "M62 42 L78 36 M64 54 L84 46 M76 62 L94 54", "#FFFFFF" if mark == badge else "#D8C39A", 5
    )
    mark(p, 46, 68)
    return p
