"""What lies under or over other things: shades, light, handles."""

from functools import partial

from drawing import OUTLINE, Picture, light, mix, picture, pictures, points, polygon

SHADE, WINDOW = "#060C14", "#172B42"


def fade(width, height, colour, dense, end):
    """From the upper left to the end, where it is clear."""
    p = Picture(width, height)
    p.linear("fade", *end, ((0, colour, dense), (1, colour, 0)))
    p.fill(f"0 0, {width} 0, {width} {height}, 0 {height}", "url(#fade)")
    return p


@picture("Shade_Top")
def under_the_currencies():
    return fade(1280, 120, OUTLINE, 0.85, (0, 120))


@picture("Fade_Right")
def under_a_name():
    return fade(320, 44, OUTLINE, 0.85, (320, 0))


@picture("List_More")
def more_below():
    """The list goes on under the window's ground."""
    p = Picture(528, 36)
    p.linear("fade", 0, 36, ((0, WINDOW, 0), (0.8, WINDOW, 1), (1, WINDOW, 1)))
    p.fill("0 0, 528 0, 528 36, 0 36", "url(#fade)")
    return p


@picture("Shade_Hole")
def hole():
    """In the shade behind windows; stretched to an oval round what the finger shows."""
    p = Picture(256, 256)
    p.radial("hole", 128, 128, 128, ((0.86, SHADE, 0), (0.98, SHADE, 0.6)))
    p.fill("0 0, 256 0, 256 256, 0 256", "url(#hole)")
    return p


@picture("Glow")
def glow():
    p = Picture()
    p.radial("glow", 64, 64, 64, ((0, "#FF8A24", 0.85), (0.4, "#FF8A24", 0.5), (1, "#FF8A24", 0)))
    p.fill("0 0, 128 0, 128 128, 0 128", "url(#glow)")
    return p


@picture("Fold_Handle")
def handle():
    """Stands on a ground of the same colour."""
    p = Picture(56, 14)
    with p.faint(0.78):
        p.fill("M0 14 Q6 14 7 8 Q8 0 16 0 H40 Q48 0 49 8 Q50 14 56 14 Z", OUTLINE)
    p.line("M22 10 L28 5 L34 10", "#FFFFFF", 2.6)
    return p


@picture("Point_Ring")
def ring_on_the_ground():
    """Under the tip of a pin."""
    p = Picture(112, 56)
    ellipse = "M56 {0} A{1} {2} 0 1 0 56.1 {0} Z"
    for high, colour, share in (28, "#FFFFFF", 0.4), (19, "#FFFFFF", 0.6), (7.5, OUTLINE, 0.55):
        with p.faint(share):
            p.fill(ellipse.format(28 - high, high * 2, high), colour)
    return p


@picture("Rack_Bank")
def bank():
    """The water before twelve places for rods, in the calm colours of a window."""
    p = Picture(1116, 190)
    water, haze = "#1E567A", "#3A7394"
    p.linear("sky", 0, 92, ((0, "#2C5A7C", 1), (1, "#3B7A99", 1)))
    p.fill("0 0, 1116 0, 1116 92, 0 92", "url(#sky)")
    for x, top, half in points("90 30 170, 300 22 200, 520 52 130, 820 20 190, 1030 34 160"):
        tip = f"{x} {top}"
        p.fill(f"{x - half} 92, {tip}, {x + 30} 92", light(haze, 0.18))
        p.fill(f"{tip}, {x + half} 92, {x + 30} 92", haze)
    p.fill("0 74, 130 64, 330 78, 560 88, 790 80, 960 64, 1116 72, 1116 92, 0 92", "#2C6660")
    for i in range(34):
        x = 14 + i * 11 if i < 17 else 750 + (i - 17) * 21.5
        high = 17 + (i * 7) % 12
        p.fill(f"{x} {90 - high}, {x + 7} 92, {x - 7} 92", "#235650" if i % 2 else "#1E4A48")
    p.fill("0 92, 1116 92, 1116 190, 0 190", water)
    for i, (x, y, long) in enumerate(
        points(
            "60 104 34, 210 112 44, 380 102 30, 520 118 50, 700 106 36, 850 120 48, 1010 108 40, "
            "130 132 56, 320 138 48, 610 140 60, 780 136 44, 960 144 58, 450 128 40, 1070 130 34"
        )
    ):
        tone = mix(water, "#6FB4D2", 0.3 + 0.15 * (i % 3))
        p.fill(f"{x - long} {y}, {x} {y - 1.6}, {x + long} {y}, {x} {y + 1.6}", tone)
    for i in range(12):
        x, colour = i * 93.6 - 4.5, "#7C5236" if i % 2 else "#6B452E"
        left, right = max(0, x + 2), min(1116, x + 91)
        p.fill(polygon([(left, 166), (right, 166), (right, 190), (left, 190)]), colour)
        p.fill(polygon([(left, 166), (right, 166), (right, 170), (left, 170)]), light(colour, 0.5))
    return p


def tip(width, height, corners, colour="#F4F8FB"):
    p = Picture(width, height)
    p.fill(corners, colour)
    return p


# From a white box to what it speaks of, or who speaks; and: tap to go on
pictures["Tip_Down"] = partial(tip, 28, 13, "0 0, 28 0, 14 13")
pictures["Tip_Left"] = partial(tip, 14, 28, "14 0, 14 28, 0 14")
pictures["Tip_Next"] = partial(tip, 22, 12, "0 0, 22 0, 11 12", "#F28A24")
