"""The angler and his clothes as 3D models. Each costume's is made with its picture, from the same
cloth.

He looks at the viewer; at the left of the picture, where x is below 0, he holds his rod.
3DObj/Angler/Angler puts all of it together.
"""

from camp import CAMP
from costume_sets import CAPTAIN, HARBOUR, POLAR, RIVERSIDE, SEA_KING, STORM, WORN
from drawing import light, picture
from solids import Model

# Where the models of head and trunk begin. What is put on grows from there.
NECK, MIDDLE = 116, 100

# From the trunk on: where his limbs begin, bend and end.
ARMS = ((-22, 104, 0), (-32, 84, 3), (-31, 83, -17)), ((22, 104, 0), (31, 84, 3), (33, 66, -4))
HANDS = (-31, 83, -21), (33.5, 61, -5)
LEGS = -11, 11
FOOT = 9  # degrees by which each points outward
FLAT = 0.68  # how deep his trunk is, for its width
FACE = -18.5

WHITE, GLASS = "#FFFFFF", "#26343F"
SKIN, TANNED, HAIR = "#F2C39A", "#E0A67C", "#6B4428"
LINEN, SHORTS = "#F4F0E6", "#5A6E82"


def fur(m, radius, low, high, at=(0, 0, 0), flat=1, turn=(0, 0, 0), sides=10):
    middle = (low + high) / 2
    thick = (-2, low), (1.5, low + 1), (2.5, middle), (1.5, high - 1), (-2, high)
    outline = [(radius + more, y) for more, y in thick]
    m.lathe(outline, WHITE, at, turn, flat, sides, ' rough="0.05"')


def hem(m, wear, radius, low, high, at=(0, 0, 0), flat=1, sides=8):
    """An edge of the other cloth, as the pictures have it."""
    if wear == POLAR:
        return fur(m, radius, low - 1, high + 1, at, flat)
    outline = [(radius, low), (radius + 0.8, low), (radius + 0.8, high), (radius, high)]
    m.lathe(outline, wear.accent, at, flat=flat, sides=sides)
    if wear == SEA_KING:
        with m.around(8, at):
            m.ball((0, (low + high) / 2, -(radius + 0.6) * flat), 1.3, WHITE, 5)


def mark(m, wear, at, size=1.0):
    """On the front of a piece: a patch, a pocket, clasps, a flake of snow."""
    x, y, z = at
    s = size
    if wear == WORN:
        m.box((x, y - 4 * s, z), (8 * s, 8 * s, 1), "#D8C39A", (0, 0, -12))
    elif wear == RIVERSIDE:
        m.box((x, y - 5 * s, z), (9 * s, 9 * s, 1.4), light(wear.main, 0.35))
        m.box((x, y + s, z - 0.4), (9.6 * s, 3.6 * s, 1.6), wear.accent)
    elif wear == STORM:
        for below in -4 * s, 3 * s:
            m.box((x, y + below, z), (9 * s, 2.6 * s, 1.2), wear.accent)
            m.box((x, y + below + 0.3, z - 0.6), (2.6 * s, 2 * s, 1), "#E8F2FA")
    elif wear == POLAR:
        for turn in 0, 60, 120:
            arm = [(-0.9 * s, -6 * s), (0.9 * s, -6 * s), (0.9 * s, 6 * s), (-0.9 * s, 6 * s)]
            m.plate(arm, WHITE, at, (0, 0, turn))
    elif wear == SEA_KING:
        m.disc((x, y, z), 4 * s, "#FF5A8A", sides=4)


# The angler himself


def head(m):
    m.lathe([(0, 116), (11, 117), (16.5, 123), (19.2, 133), (19, 148), (15, 160)], SKIN)
    m.lathe([(17.6, 126), (19.9, 132), (20.2, 150)], HAIR, more=' open="170"')
    for side in -1, 1:
        m.box((side * 19.6, 133.5, -2), (3, 8, 6), TANNED)
        m.box((side * 7.6, 137, FACE), (4, 5.6, 0.8), "#1B2733")
        m.box((side * 7.6 - 0.9, 140, FACE - 0.4), (1.5, 1.7, 0.8), WHITE)
        m.box((side * 7.6, 144.8, FACE - 0.2), (7.4, 2, 1), HAIR, (0, 0, -side * 5))
        cheek = [(-2.4, -1.2), (2.4, -1.2), (2.4, 1.2), (-2.4, 1.2)]
        m.plate(cheek, "#F0A88C", (side * 12.4, 131, FACE))
    m.box((0, 131.5, FACE - 0.6), (5, 7, 5), TANNED, top=0.4)
    m.plate([(-7, 2.6), (7, 2.6), (4.4, -2.4), (-4.4, -2.4)], "#8A2A2A", (0, 125.4, FACE - 0.2))
    m.plate([(-6.2, 2.6), (6.2, 2.6), (5.4, 0.4), (-5.4, 0.4)], WHITE, (0, 125.4, FACE - 0.4))


def hair(m):
    m.lathe([(19.4, 147.5), (20.2, 150), (18.6, 160), (10, 165.5), (0, 166)], HAIR)


def feet(m):
    for x in LEGS:
        with m.moved((x * 1.08, 0, 0), (0, FOOT if x < 0 else -FOOT, 0)):
            m.box((0, 0, -5), (10, 6, 22), SKIN, top=0.75)
            m.lathe([(5.4, 4), (7, 15)], SKIN)


def trunk(m):
    m.lathe([(8, 106), (8.4, 118)], TANNED)
    m.lathe([(19.5, 56), (19.8, 62), (21, 84), (23, 101), (15, 110), (8, 112)], LINEN, flat=FLAT)
    m.lathe([(12, 50), (19.9, 54), (20.2, 62)], SHORTS, flat=FLAT)
    for hand, (shoulder, elbow, wrist) in zip(HANDS, ARMS):
        m.ball(shoulder, 7, LINEN, 7)
        sleeve = [(7, 0), (7.2, 0.45), (5.8, 0.5), (5.4, 1)]
        m.limb(shoulder, elbow, sleeve, [LINEN, TANNED, SKIN])
        m.ball(elbow, 5.5, SKIN)
        m.limb(elbow, wrist, [(5.4, 0), (4.6, 1)], SKIN)
        m.ball(hand, 5.8, SKIN, 7)
    for x in LEGS:
        m.lathe([(7, 14), (8.4, 40), (8.4, 58)], SKIN, (x, 0, 0))
        m.lathe([(9.8, 38), (10, 56)], SHORTS, (x, 0, 0))


def rod(m):
    x, _, z = HANDS[0]
    with m.moved((x - 1, 62, z + 2), (4, 0, 3)):
        grip, blank = ["#2B2B2E", "#C79A63", "#2B2B2E"], ["#C8342E", "#E4574A", "#F4EDE0"]
        m.lathe([(0, 0), (2.2, 0.4), (1.9, 34), (1.5, 36)], grip, sides=6)
        m.lathe([(1.5, 34), (1.1, 82), (0.6, 128), (0, 129)], blank, sides=5)
        m.disc((0, 32, -4), 4.6, "#59626D", (0, 0, 90), thick=5)
        m.disc((-2, 32, -4), 2.8, "#C9D2D8", (0, 0, 90), thick=5)


@picture("Angler")
class Body:
    """Has no picture of its own."""

    def write(self, _):
        parts = (head, NECK), (hair, NECK), (trunk, MIDDLE), (feet, MIDDLE), (rod, MIDDLE)
        for draw, low in parts:
            m = Model()
            draw(m)
            m.write(f"Angler/{draw.__name__.capitalize()}", low)


# Caps


def crown(m, colour, low=147, wide=21.4, top=171):
    outline = [(wide, low), (wide, low + 7), (wide - 3, top - 7), (wide - 10, top - 1), (0, top)]
    m.lathe(outline, colour)


def peak(m, colour, y=149):
    with m.moved((0, y, -13), (-15, 0, 0)):
        m.lathe([(0, 0), (16, 0), (16, 1.6), (0, 3)], colour)


def cap(m, wear):
    main, accent = wear.main, wear.accent
    if wear in (WORN, RIVERSIDE):
        crown(m, main)
        peak(m, accent)
        m.ball((0, 171, 0), 2.4, accent)
        with m.moved((0, 156, -20), (10, 0, 0)):
            mark(m, wear, (0, 0, 0), 0.9)
    elif wear == HARBOUR:
        band = [(21, 146), (21.2, 148), (21.4, 150), (21.6, 152), (21.8, 154), (22, 157)]
        m.lathe(band, [main, accent, main, accent, main])
        m.lathe([(22, 157), (27, 161), (27, 165), (18, 170), (0, 170)], accent)
        m.ball((0, 172, 0), 4, "#F0443A")
        for z in 4, 9:
            m.box((20.5, 130, z), (1.2, 18, 3.6), "#F0443A", (0, 0, 8))
    elif wear == STORM:
        with m.moved((0, 148, 0), (-7, 0, 0)):
            m.lathe([(20, 2.5), (33, -4), (33, -2.6), (20.5, 4)], main)
            m.lathe([(21.6, 3), (21.4, 7)], accent)
            m.lathe([(21.2, 7), (18.5, 17), (10, 23), (0, 24)], main)
    elif wear == POLAR:
        crown(m, main, top=173)
        fur(m, 20.5, 145, 155)
        for side in -1, 1:
            m.box((side * 20.5, 124, 2), (3.6, 24, 13), main, (0, 0, side * 5))
            m.ball((side * 19.5, 122, 2), 5.2, WHITE, 7)
    elif wear == CAPTAIN:
        peak(m, "#33405A", 148)
        m.lathe([(20.4, 146), (20.8, 153)], accent)
        with m.moved((0, 153, 0), (-6, 0, 0)):
            m.lathe([(20.8, 0), (27, 9), (26, 13), (0, 18)], main)
            m.lathe([(27, 8.4), (27.8, 8.4), (27.4, 10.4), (26.6, 10.4)], accent)
        m.disc((0, 158, -23.5), 5, "#FFE9A0", (-122, 0, 0), 5, 2.4)
    else:
        m.lathe([(20.6, 150), (19.6, 160), (11, 167), (0, 168)], [main, light(main, 0.3), main])
        hem(m, wear, 20.6, 145, 152)
        with m.around(8):
            m.box((0, 151, -19.6), (14, 16, 2), accent, (-12, 0, 0), 0.1)
            m.ball((0, 167.5, -23.2), 2.2, "#FFF2F6", 5)
        m.disc((0, 157, -21.4), 3.6, "#FF5A8A", (-102, 0, 0), 4)


# Sunglasses


def temples(m, colour, y=141):
    for side in -1, 1:
        m.box((side * 18.3, y, -8), (1.4, 2.4, 22), colour)


def sunglasses(m, wear):
    if wear in (STORM, POLAR):
        strap = wear.accent if wear == STORM else "#F4FAFF"
        m.lathe([(19.6, 136.5), (20, 137), (20, 142.5), (19.6, 143)], strap)
        m.box((0, 133, FACE - 1), (33, 13, 4), wear.main)
        m.box((0, 135, FACE - 2.4), (27, 9, 3), "#3F8FC8" if wear == STORM else "#FF8A4A")
        shine = "#BFE6FA" if wear == STORM else "#FFD0A8"
        m.plate([(-8, 0), (-4, 0), (0, 8), (-4, 8)], shine, (-2, 135.5, FACE - 4.1))
        return
    rim, glass, shine, corners = {
        WORN: (wear.main, GLASS, "#6B7B88", 4),
        RIVERSIDE: (wear.main, wear.accent, "#FFD666", 4),
        HARBOUR: (wear.main, "#7CC8F5", WHITE, 8),
        CAPTAIN: (wear.accent, wear.main, "#FF9A8A", 6),
        SEA_KING: (wear.accent, "#FF5AA0", "#FFD0E4", 6),
    }[wear]
    temples(m, wear.main if wear != CAPTAIN else wear.accent)
    wide = 8.6 if corners == 4 else 7.4
    spin = 45 if corners == 4 else 22.5 if corners == 8 else 0
    for x in -8, 8:
        with m.moved((x, 139, FACE - 0.4), (0, 0, spin)):
            m.disc((0, 0, 0), wide, rim, sides=corners)
            m.disc((0, 0, -0.7), wide - 1.8, glass, sides=corners)
        m.plate([(-2.5, -2), (-0.5, -2), (2, 3), (0, 3)], shine, (x - 1, 139, FACE - 2.9))
    m.box((0, 140, FACE - 1), (5, 2, 1.6), rim)
    if wear == SEA_KING:
        for side in -1, 1:
            fin = [(0, 0), (5, 0), (7, 11), (3, 7)]
            m.plate(fin, wear.main, (side * 11, 144, FACE - 1), (0, 90 - side * 90, 0))


# Around neck and hands


def scarf(m, wear):
    main, accent = light(wear.main, 0.3), wear.accent  # it has to stand out from the shirt
    m.lathe([(12, 107), (17.5, 109), (18, 114), (14, 118.5), (10, 117)], main, flat=0.92)
    with m.moved((7, 109, -17), (0, 0, 6)):
        m.box((0, -27, 0), (9.5, 28, 2.6), main)
        if wear == POLAR:
            m.box((0, -30, -0.4), (11.5, 6, 4.4), WHITE)
        else:
            m.box((0, -30, 0), (9.7, 5, 2.8), accent)
        if wear in (RIVERSIDE, HARBOUR):
            for y in (-18, -9) if wear == HARBOUR else (-16,):
                m.box((0, y, 0), (9.8, 4, 3), accent)
        if wear in (STORM, POLAR):
            mark(m, wear, (0, -14, -1.8), 0.7)
    if wear in (RIVERSIDE, HARBOUR):
        with m.around(4, turn=(0, 45, 0)):
            m.box((0, 109.5, -16), (6, 7, 1.6), accent, (-4, 0, 0))
    if wear == POLAR:
        fur(m, 15, 113, 119, flat=0.92)
    if wear in (CAPTAIN, SEA_KING):
        m.lathe([(18.1, 109.5), (18.4, 111.5)], accent, flat=0.92)
        m.disc((5, 112, -17), 4.4, accent)
        m.disc((5, 112, -18), 2.6, "#FFF2F6" if wear == SEA_KING else "#F0342E")


def gloves(m, wear):
    main = wear.main
    for hand, (_, elbow, wrist) in zip(HANDS, ARMS):
        m.ball(hand, 6.6, main, 7)
        if wear not in (WORN, RIVERSIDE):
            x, y, z = hand
            side = 1 if x < 0 else -1
            m.box((x + side * 5, y - 3, z - 2), (3.4, 7, 3.4), main, (0, 0, -side * 20))
        near = [b + (a - b) * 0.3 for a, b in zip(elbow, wrist)]
        if wear == POLAR:
            m.limb(near, wrist, [(5, 0), (8.2, 0.1), (8.6, 0.6), (7, 1)], WHITE, 8)
        else:
            flared = 9 if wear in (CAPTAIN, SEA_KING) else 7.4
            m.limb(near, wrist, [(5, 0), (flared, 0), (6.4, 1)], wear.accent, 7)
        if wear == HARBOUR:
            m.lathe([(6.7, -0.8), (6.7, 0.8)], WHITE, hand, sides=7)
        if wear == SEA_KING:
            m.disc((hand[0], hand[1] + 1, hand[2] - 6), 2.4, "#FF5A8A", sides=4)


# The trunk


def rings(radii, low, high, count, colours):
    """An even shape cut into stripes."""
    outline, cloth = [], []
    for i in range(count + 1):
        share = i / count * (len(radii) - 1)
        at = min(int(share), len(radii) - 2)
        radius = radii[at] + (radii[at + 1] - radii[at]) * (share - at)
        outline.append((radius, low + (high - low) * i / count))
        cloth.append(colours[i % len(colours)])
    return outline, cloth[:count]


def pattern(wear):
    """What a piece is striped with, and into how many stripes."""
    if wear == HARBOUR:
        return 9, [wear.main, wear.accent]
    if wear == SEA_KING:
        return 8, [wear.main, light(wear.main, 0.45)]
    return 2, [wear.main]


def epaulettes(m, wear):
    for side in -1, 1:
        if wear == CAPTAIN:
            m.box((side * 23, 109, 0), (14, 3, 14), wear.accent, (0, 0, -side * 14), 0.8)
            for z in -5, 0, 5:
                m.box((side * 29.5, 102, z), (1.6, 6.5, 3.4), "#FFE9A0", (0, 0, -side * 6))
        else:
            for turn, long in (-30, 12), (0, 15), (30, 12):
                with m.moved((side * 20, 108, 0), (0, turn * side, -side * 52)):
                    m.box((0, 0, 0), (7, long, 3), wear.accent, top=0.1)


def shirt(m, wear):
    main, accent = wear.main, wear.accent
    count, colours = pattern(wear)
    outline, cloth = rings([21.6, 21.8, 23, 25], 60, 103, count, colours)
    m.lathe([*outline, (18, 111), (9, 114)], [*cloth, main, accent], flat=FLAT)
    for shoulder, elbow, wrist in ARMS:
        for start, end, wide in (shoulder, elbow, (8.4, 7.8)), (elbow, wrist, (7.8, 7)):
            outline, cloth = rings(wide, 0, 1, 3 if wear == HARBOUR else count // 2, colours)
            m.limb(start, end, outline, cloth, 7)
        m.ball(shoulder, 8.6, main, 7)
        m.ball(elbow, 7.8, main, 7)
        start = [b + (a - b) * 0.25 for a, b in zip(elbow, wrist)]
        thick = 9.4 if wear == POLAR else 7.8
        m.limb(start, wrist, [(6, 0), (thick, 0.05), (thick, 0.95), (6, 1)], accent, 8)
    m.plate([(-7, 0), (7, 0), (0, -13)], accent, (0, 112, -15.6), (14, 0, 0))
    m.plate([(-4, 0), (4, 0), (0, -7)], SKIN, (0, 112, -16), (14, 0, 0))
    front = -15.8
    if wear in (WORN, RIVERSIDE):
        mark(m, wear, (9, 92, front), 1)
    if wear == STORM:
        m.box((0, 61, front + 0.6), (2, 38, 1.2), light(main, -0.25))
        mark(m, wear, (0, 88, front - 0.4), 1)
        mark(m, wear, (0, 72, front - 0.2), 1)
    if wear == POLAR:
        fur(m, 21, 59, 65, flat=FLAT)
        mark(m, wear, (0, 88, front - 0.8), 1.1)
    if wear == CAPTAIN:
        for y in 66, 75, 84, 93:
            m.box((0, y, front), (20, 2, 1.2), accent)
            m.ball((0, y + 1, front - 1), 1.9, "#FFE9A0", 5)
    if wear in (CAPTAIN, SEA_KING):
        epaulettes(m, wear)
    if wear != POLAR:
        hem(m, wear, 21.4, 59.5, 64, flat=FLAT)


def vest(m, wear):
    main, accent = light(wear.main, -0.22), wear.accent  # so has this
    count, colours = 2, [main]
    if wear == SEA_KING:
        count, colours = 8, [main, light(main, 0.4)]
    outline, cloth = rings([23.6, 23.8, 24.8, 26.4], 57, 102, count, colours)
    gap = ' open="52"'
    m.lathe([*outline, (20, 111.5), (13, 114)], [*cloth, main, main], flat=FLAT, sides=9, more=gap)
    edge = [(23.8, 56.5), (24.8, 56.5), (24.8, 61), (23.8, 61)]
    if wear == POLAR:
        edge = [(22, 55), (26.6, 56.5), (26.8, 61), (22, 62.5)]
    m.lathe(edge, accent, flat=FLAT, sides=9, more=gap)
    front = -15.6
    for side in -1, 1:
        with m.moved((side * 16, 0, front + 0.4), (0, -side * 22, 0)):
            if wear in (WORN, RIVERSIDE, HARBOUR, STORM):
                m.box((0, 64, -1), (11, 11, 2), light(main, 0.25))
                m.box((0, 71.5, -1.4), (11.6, 4, 2.2), accent)
            if wear == RIVERSIDE:
                m.box((0, 84, -1.4), (9, 9, 2), light(main, 0.25))
                m.box((0, 90, -1.8), (9.6, 3.4, 2.2), accent)
            if wear == CAPTAIN:
                for y in 68, 78, 88:
                    m.box((0, y, -1.2), (11, 2, 1.6), accent)
                    m.ball((-side * 5.6, y + 1, -2), 1.9, "#FFE9A0", 5)
        if wear in (POLAR, CAPTAIN, SEA_KING):  # the edges of the gap
            wide = 3.4 if wear == POLAR else 1.8
            m.box((side * 10.4, 58, front - 0.6), (wide, 46, 2.4), accent, (-2, 0, 0))
    if wear in (CAPTAIN, SEA_KING):
        epaulettes(m, wear)
    if wear == WORN:
        with m.moved((-17, 92, front), (0, 22, 0)):
            mark(m, wear, (0, 0, -1.4), 0.9)


# The legs


def pants(m, wear):
    main, accent = wear.main, wear.accent
    m.lathe([(12, 49), (20.6, 53), (21, 62)], main, flat=FLAT)
    count, colours = pattern(wear) if wear == SEA_KING else (2, [main])
    for x in LEGS:
        outline, cloth = rings([9.4, 10.6], 0, 1, count, colours)
        m.limb((x * 1.05, 11, 0), (x * 0.95, 56, 0), outline, cloth, 8)
        if wear not in (WORN, RIVERSIDE):
            hem(m, wear, 9.6, 11, 17, (x * 1.05, 0, 0))
        if wear in (HARBOUR, CAPTAIN):
            m.box((x * 1.9, 18, 0), (1.2, 38, 5), accent, (0, 0, 2.4 if x > 0 else -2.4))
        if wear == RIVERSIDE:
            mark(m, wear, (x * 1.05, 35, -10), 0.95)
    if wear == WORN:
        mark(m, wear, (-11, 33, -10), 1)
    m.lathe([(21.3, 57.5), (21.6, 57.5), (21.6, 61.5), (21.3, 61.5)], accent, flat=FLAT)
    m.box((0, 57, -15), (6, 5, 1.6), "#F0342E" if wear in (CAPTAIN, SEA_KING) else "#FFD666")


def shoes(m, wear):
    main, accent = wear.main, wear.accent
    sole = wear.sole or accent
    for x in LEGS:
        out = 1 if x > 0 else -1
        with m.moved((x * 1.08, 0, 0), (0, -out * FOOT, 0)):
            m.box((0, 0, -6), (14, 3, 31), sole)
            m.box((0, 3, -6), (13, 8, 29), main, top=0.78)
            m.lathe([(8.6, 8), (9.6, 14), (10, 20)], main, sides=8)
            if wear == POLAR:
                fur(m, 9.4, 17, 23)
            else:
                m.lathe([(10, 18.5), (10.8, 18.5), (10.8, 22.5), (9.6, 22.5)], accent)
            if wear in (WORN, RIVERSIDE):
                for y, z in (11.2, -10), (13.5, -8.5):
                    m.box((0, y, z), (7, 1.2, 1.6), WHITE if wear == RIVERSIDE else "#D8C39A")
            if wear == RIVERSIDE:
                m.box((0, 4, -8), (13.6, 4, 18), accent)
            if wear == HARBOUR:
                m.lathe([(9.7, 13), (9.9, 15.5)], WHITE)
            if wear == STORM:
                m.box((out * 6, 6, -3), (2, 4.5, 7), accent)
            if wear == CAPTAIN:
                m.box((0, 9, -13), (7.5, 2.4, 6), accent, (14, 0, 0))
            if wear == SEA_KING:
                for side in -1, 1:
                    m.box((side * 8, 7, 5), (2, 11, 8), accent, (34, 0, -side * 12), 0.1)


CLOTHES = {
    "Cap": cap,
    "Sunglasses": sunglasses,
    "Scarf": scarf,
    "Gloves": gloves,
    "Shirt": shirt,
    "Vest": vest,
    "Pants": pants,
    "Shoes": shoes,
}


def make(piece, wear, name):
    m = Model()
    {**CLOTHES, **CAMP}[piece](m, wear)
    low = NECK if piece in ("Cap", "Sunglasses") else MIDDLE if piece in CLOTHES else 0
    m.write(f"Angler/{name}", low)
