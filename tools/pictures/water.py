"""What the player strikes and steers with while a fish is on, and the signs over the water."""

from functools import partial

from drawing import OUTLINE, Picture, circle, light, picture, pictures

GOLD, ORANGE, GREEN, YELLOW = "#FFC21F", "#F28A24", "#5CD48C", "#FFD666"


def upper_left(x, y, radius):
    """Half of a disc, the one that the light meets."""
    side = radius * 0.707
    start, end = f"{x - side:.1f} {y + side:.1f}", f"{x + side:.1f} {y - side:.1f}"
    return f"M{start} A{radius} {radius} 0 0 1 {end} Z"


# The large buttons under the right thumb. A dark rim stands behind them, so 10 stay clear around.


def button(rim, foot, face):
    p = Picture(180, 180)
    p.disc(90, 92, 80, foot)
    p.disc(90, 87, 79, rim)
    p.fill(upper_left(90, 87, 79), light(rim, 0.45))
    p.disc(90, 87, 65, face)
    return p


def strike_button(colour, foot):
    face = light(colour, 0.12)
    p = button(colour, foot, face)
    p.fill(upper_left(90, 87, 65), light(face, 0.12))
    return p


pictures["Btn_Strike"] = partial(strike_button, ORANGE, "#AE540C")
pictures["Btn_Strike_Off"] = partial(strike_button, "#52687E", "#33465A")
pictures["Btn_Power"] = partial(button, GOLD, "#94690C", "#2B3D57")


@picture("Halo")
def halo():
    """Around the button that waits for a press."""
    p = Picture(232, 232)
    for radius, share in (93, 1), (102, 0.6), (111, 0.35):
        with p.faint(share):
            p.line(circle(116, 116, radius), "#FFD98A", 4.5)
    return p


# The guide on the bob: a ring closes on it. Over green the strike is good, over gold perfect.


@picture("Strike_Zones")
def strike_zones():
    """Good from 118 to 78, perfect from there to 64."""
    p = Picture(240, 240)
    with p.faint(0.34):
        p.line(circle(120, 120, 98), GREEN, 38)
    p.line(circle(120, 120, 117), GREEN, 3)
    with p.faint(0.55):
        p.line(circle(120, 120, 71), OUTLINE, 20)
    p.line(circle(120, 120, 71), GOLD, 14)
    return p


@picture("Strike_Ring")
def strike_ring():
    """As wide as the ring that it stands for."""
    p = Picture(396, 396)
    with p.faint(0.5):
        p.line(circle(198, 198, 191), OUTLINE, 14)
    p.line(circle(198, 198, 191), "#FFFFFF", 8)
    return p


# The stick, and the small one beside the fish that tells where to pull


@picture("Pad")
def pad():
    p = Picture(290, 290)
    with p.faint(0.5):
        p.disc(145, 145, 142, OUTLINE)
    with p.faint(0.12):
        p.disc(145, 145, 60, "#FFFFFF")
    with p.faint(0.55):
        p.line(circle(145, 145, 139), "#F4F8FB", 4.5)
        for turn in 0, 90, 180, 270:
            with p.placed(f"rotate({turn} 145 145)"):
                p.fill("145 20, 166 41, 145 35, 124 41", "#F4F8FB")
    return p


@picture("Pad_Mark")
def pad_mark():
    """Lights up at the right edge of the pad, 143 from its middle."""
    p = Picture(52, 84)
    p.solid("M7 7 L24 1.5 A141 141 0 0 1 24 82.5 L7 77 A124 124 0 0 0 7 7 Z", YELLOW, 1)
    p.solid("33 24, 51 42, 33 60", YELLOW, 1)
    return p


def guide(place):
    p = Picture(104, 68)
    with p.placed(place):
        for x, colour in (4, "#8A7A5C"), (34, "#C98A48"), (64, ORANGE):
            p.solid(f"{x} 4, {x + 13} 4, {x + 35} 34, {x + 13} 64, {x} 64, {x + 20} 34", colour, 3)
            p.fill(f"{x} 4, {x + 13} 4, {x + 35} 34, {x + 20} 34", light(colour, 0.45))
    return p


pictures["Guide_Right"] = partial(guide, "translate(0 0)")
pictures["Guide_Left"] = partial(guide, "translate(104 0) scale(-1 1)")


@picture("Guide_Stick")
def guide_stick():
    p = Picture(68, 68)
    with p.faint(0.85):
        p.disc(34, 34, 32, "#1B3147")
    p.line(circle(34, 34, 31), "#F4F8FB", 3)
    return p


# What just happened. White, for the window gives them their colour.


@picture("Ribbon")
def ribbon():
    p = Picture(420, 79)
    with p.faint(0.65):
        p.fill("0 17, 40 17, 40 63, 0 63, 14 40", "#FFFFFF")
        p.fill("420 17, 380 17, 380 63, 420 63, 406 40", "#FFFFFF")
    p.fill("28 8, 392 8, 402 39.5, 392 71, 28 71, 18 39.5", "#FFFFFF")
    return p


@picture("Burst")
def burst():
    p = Picture(160, 80)
    edge = (
        "80 4, 96 14, 130 10, 128 25, 157 29, 142 41, 157 54, 128 57, 130 71, 96 67, 80 76, "
        "64 67, 30 71, 32 57, 3 54, 18 41, 3 29, 32 25, 30 10, 64 14"
    )
    p.solid(edge, "#FFFFFF", 3)
    p.fill("130 10, 128 25, 157 29, 142 41, 157 54, 128 57, 130 71, 96 67, 80 76, 64 67", "#E2E2E2")
    return p


FISH = "M8 {0} C26 {1} 62 {1} 86 {2} L118 {3} L110 {0} L118 {4} L86 {5} C62 {6} 26 {6} 8 {0} Z"


def swimmer(p, middle, colour):
    """To the left, from edge to edge."""
    p.solid(FISH.format(*(middle + y for y in (0, -40, -10, -26, 26, 10, 40))), colour)
    p.fill(FISH.format(*(middle + y for y in (0, -40, -10, -26, 0, 0, 0))), light(colour, 0.5))
    p.disc(30, middle - 9, 6, OUTLINE)


@picture("Fish_Size")
def fish_size():
    p = Picture(128, 80)
    swimmer(p, 40, "#FFFFFF")
    return p


@picture("Feeding")
def feeding():
    p = Picture()
    swimmer(p, 86, "#4AA8F0")
    for x, y in (28, 28), (64, 14), (100, 28):
        p.solid(circle(x, y, 9), "#FFC04A", 5)
    return p


@picture("Perfect")
def perfect():
    """A float in the golden ring."""
    p = Picture()
    p.solid(circle(64, 64, 57), GOLD, 6)
    p.fill(upper_left(64, 64, 57), "#FFE48A")
    p.inner(circle(64, 64, 41), "#1F4A6B", 1)
    p.fill("59 14, 69 14, 69 50, 59 50", "#F2A81E")
    p.fill("M36 70 A28 30 0 0 1 92 70 Z", "#F0443A")
    p.fill("M36 70 A28 30 0 0 1 62 40 L56 70 Z", "#FF8A7A")
    p.fill("M36 72 H92 Q84 98 64 110 Q44 98 36 72 Z", "#FFFFFF")
    return p


@picture("Menu_Aim")
def aim():
    p = Picture()
    ring, marks = circle(64, 64, 43), "M64 12 V38 M64 90 V116 M12 64 H38 M90 64 H116"
    p.solid_line(ring, "#FFFFFF", 12)
    p.line(marks, OUTLINE, 20)
    p.line(ring, "#FFFFFF", 12)
    p.line(marks, "#FFFFFF", 12)
    p.solid(circle(64, 64, 12), "#F0443A", 5)
    p.fill(upper_left(64, 64, 12), "#FF9A80")
    return p
