"""What a catch and a new level are celebrated with."""

from functools import partial
from math import cos, pi, sin
from random import Random

from drawing import OUTLINE, Picture, circle, light, mix, picture, pictures, polygon, rounded

ORANGE, GREEN, YELLOW = "#F28A24", "#5CD48C", "#FFD666"


def around(x, y, radius, corners, turn=0):
    turns = [2 * pi * (i + turn) / corners for i in range(corners)]
    return [(x + radius * sin(turn), y - radius * cos(turn)) for turn in turns]


def star(x, y, radius):
    tips, folds = around(x, y, radius, 5), around(x, y, radius * 0.44, 5, 0.5)
    return polygon([corner for pair in zip(tips, folds) for corner in pair])


# The medal of one's level


def medal(p, x, y, radius, edge):
    """Twelve facets, each in the light that its side gets."""
    rim, face = around(x, y, radius, 12), around(x, y, radius * 0.8, 12)
    p.solid(polygon(rim), "#E8A83C", edge)
    for i in range(12):
        lit = cos(2 * pi * (i + 2) / 12)
        colour = mix("#E8A044", "#FFE08A" if lit > 0 else "#C46412", abs(lit))
        next_ = (i + 1) % 12
        p.fill(polygon([rim[i], rim[next_], face[next_], face[i]]), colour)
    p.fill(polygon(face), ORANGE)
    p.fill(polygon(face[7:] + face[:2]), "#F79B3F")


@picture("Level_Medal")
def level_medal():
    p = Picture()
    medal(p, 64, 64, 57, 6)
    p.fill(star(64, 65, 34), "#FFFFFF")
    return p


@picture("Level_Badge")
def level_badge():
    """With laurels, and room for the level."""
    p = Picture(328, 262)
    for side in 1, -1:
        for angle in 38, 57, 76, 95, 114, 133:
            across, up = (135 * f(angle * pi / 180) for f in (sin, cos))
            with p.placed(
                f"translate({164 + side * across:.1f} {141 - up:.1f}) rotate({side * (angle - 45)})"
            ):
                p.solid("0 -27, 13 0, 0 27, -13 0", "#3FAF6E", 7)
                p.fill("0 -27, 0 27, -13 0", GREEN)
    medal(p, 164, 141, 112, 8)
    return p


@picture("Icon_Exp")
def experience():
    p = Picture()
    p.solid(circle(64, 64, 52), "#6B35C4")
    p.fill("M20 92 A52 52 0 0 1 92 20 L84 30 A42 42 0 0 0 30 84 Z", "#CBA4FF")
    p.disc(64, 64, 41, "#9459E8")
    p.fill(star(64, 65, 34), "#FFFFFF")
    return p


@picture("Gift")
def gift():
    """A violet box, its golden bow on the lid."""
    p = Picture()
    p.solid("20 60, 108 60, 108 116, 20 116", "#7A45D6")
    p.fill("64 60, 108 60, 108 116, 64 116", "#5F30B4")
    p.solid("13 40, 115 40, 115 64, 13 64", "#A478F0")
    p.fill("64 40, 115 40, 115 64, 64 64", "#8556E0")
    p.fill("13 58, 115 58, 115 64, 13 64", "#4B2494")
    p.fill("54 40, 74 40, 74 116, 54 116", YELLOW)
    p.fill("64 40, 74 40, 74 116, 64 116", "#E8A83C")
    for side, bright, dark in (-1, "#FFE49A", YELLOW), (1, YELLOW, "#E8A83C"):
        loop = [(64, 38), (64 + 12 * side, 14), (64 + 36 * side, 10), (64 + 40 * side, 30)]
        p.solid(polygon(loop), bright)
        p.fill(polygon([loop[0], loop[3], (64 + 36 * side, 10)]), dark)
    p.solid("54 26, 74 26, 76 42, 52 42", "#F2B84A")
    return p


# The photo of the catch, and what sticks to it


@picture("Result_Photo")
def photo():
    """Water, lighter where the fish is."""
    p = Picture(748, 422)
    random = Random(11)
    net = [
        [tuple(80 * place - 30 + random.uniform(-24, 24) for place in (x, y)) for x in range(11)]
        for y in range(7)
    ]
    for upper, lower in zip(net, net[1:]):
        for a, b, c, d in zip(upper, upper[1:], lower, lower[1:]):
            for corners in (a, b, c), (b, d, c):
                x, y = (sum(places) / 3 for places in zip(*corners))
                far = min(1, ((x - 350) ** 2 / 1.9 + (y - 170) ** 2) ** 0.5 / 360)
                colour = light(mix("#7CCBDF", "#23698F", far), random.uniform(-0.08, 0.08))
                p.fill(polygon(corners), colour)
                p.line(polygon(corners), colour, 0.6)
    return p


def sticker(colour):
    """Clear at the edges, as it lies askew."""
    p = Picture(270, 58)
    with p.faint(0.35):
        p.fill(rounded(4, 6, 266, 56, 8), OUTLINE)
    p.fill(rounded(4, 2, 266, 52, 8), "#FFFFFF")
    p.fill(rounded(9, 7, 261, 47, 4), colour)
    return p


pictures["Sticker_Size"] = partial(sticker, YELLOW)
pictures["Sticker_New"] = partial(sticker, GREEN)
pictures["Sticker_Record"] = partial(sticker, "#D84D40")

# Light and paper in the air


@picture("Result_Rays")
def rays():
    p = Picture(1000, 1000)
    p.radial("rays", 500, 500, 500, ((0, YELLOW, 0.75), (0.45, YELLOW, 0.4), (1, YELLOW, 0)))
    for i in range(16):
        near, far = (2 * pi * (i + side) / 16 for side in (-0.25, 0.25))
        corners = [(500 + 500 * sin(turn), 500 - 500 * cos(turn)) for turn in (near, far)]
        p.fill(polygon([(500, 500), *corners]), "url(#rays)")
    return p


def card_medal(p):
    p.disc(0, 0, 75, OUTLINE)
    p.disc(0, 0, 68, ORANGE)
    p.disc(0, 0, 56, YELLOW)
    fish = "M-52 0 C-34 -32 2 -36 22 -6 L52 -28 L44 0 L52 28 L22 6 C2 36 -34 32 -52 0 Z"
    p.fill(fish, "#12263A")
    p.disc(-28, -9, 5, YELLOW)


def card_back(height, rows):
    p = Picture(320, height)
    p.fill(rounded(2, 2, 318, height - 2, 22), "#F4F8FB")
    p.fill(rounded(12, 12, 308, height - 12, 14), "#1B3F66")
    step = (height - 38) / rows
    for row in range(rows):
        for column in range(7):
            x, y = 13 + column * 42, 21 + row * step
            shade = mix("#2A6296", "#16304F", row / (rows - 1))
            p.fill(f"{x} {y}, {x + 42} {y}, {x} {y + step}", shade)
            p.fill(f"{x + 42} {y}, {x + 42} {y + step}, {x} {y + step}", light(shade, -0.14))
    p.line(rounded(25, 25, 295, height - 25, 8), YELLOW, 3)
    with p.placed(f"translate(160 {height // 2})"):
        card_medal(p)
    return p


pictures["Card_Back"] = partial(card_back, 448, 10)
pictures["Card_Back_High"] = partial(card_back, 560, 13)


# The steps on which the fish of a contest stand


def step(colour):
    """Its top is seen a little from above, and light falls across its front."""
    p = Picture(264, 256)
    p.fill("0 18, 264 18, 264 256, 0 256", colour)
    p.fill("0 18, 111 18, 53 256, 0 256", light(colour, 0.25))
    p.fill("264 18, 264 256, 216 256", light(colour, -0.12))
    p.fill("14 0, 250 0, 264 18, 0 18", mix(colour, "#FFFFFF", 0.6))
    return p


for place, colour in enumerate((YELLOW, "#C8D5E0", "#E09A62"), 1):
    pictures[f"Podium_{place}"] = partial(step, colour)
