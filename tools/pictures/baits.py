"""Bait: one alone, more of it in a tub, and the finest in a case."""

from functools import partial

from drawing import OUTLINE, Picture, circle, picture, pictures


def tub(p):
    p.inner("12 74, 116 74, 106 118, 22 118", "#3F8FD0", 6)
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
        with p.placed(f"translate({x} {y}) scale({size / 10})"):
            p.fill("M-10 0 A10 10 0 0 1 5 -8.7 L-1 -2 L-7 7 A10 10 0 0 1 -10 0 Z", "#F2C288")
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
