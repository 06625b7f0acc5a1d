"""What the angler sits on, and under, and stands on, as 3D models."""

from math import atan2, degrees, hypot, pi

from costume_sets import CAPTAIN, HARBOUR, POLAR, SEA_KING, STORM
from drawing import light

WHITE = "#FFFFFF"


def chair(m, wear):
    main, wood = wear.main, wear.wood
    for x in -24, 24:
        m.box((x, 0, -20), (4, 58, 4), wood)
        m.box((x, 0, 20), (4, 44, 4), light(wood, -0.2))
        m.box((x, 58, 0), (5, 3, 46), light(wood, 0.3))
    m.box((0, 38, 0), (46, 8, 44), light(main, 0.15))
    m.box((0, 37, -21), (47, 5, 4), wear.accent)
    with m.moved((0, 44, 20), (14, 0, 0)):
        if wear == SEA_KING:  # a shell
            for turn, long in (-50, 34), (-25, 46), (0, 50), (25, 46), (50, 34):
                with m.moved((0, 0, 0), (0, 0, turn)):
                    rib = [(-4, 0), (4, 0), (11, long), (0, long + 5), (-11, long)]
                    tone = light(main, 0.5 if turn % 50 else 0.15)
                    m.plate(rib, tone, (0, 0, abs(turn) * 0.02))
            m.ball((0, 6, -3), 5, "#FFF2F6", 7)
            return
        stripes = [main, wear.accent] if wear == HARBOUR else [main]
        for i in range(6):
            m.box((0, i * 9, 0), (44, 9, 5), stripes[i % len(stripes)])
        m.box((0, 54, 0), (47, 7, 7), wear.accent)
        if wear == CAPTAIN:
            for x in -22, 22:
                m.ball((x, 63, 0), 5, wear.accent)


def stool(m, wear):
    main, wood = wear.main, wear.wood
    for z in -16, 16:
        for turn in -42, 42:
            with m.moved((0, 20, z + turn / 20), (0, 0, turn)):
                m.box((0, -30, 0), (4, 60, 4), light(wood, -0.15 if turn < 0 else 0.15))
    m.box((0, 40, 0), (50, 6, 40), light(main, 0.15))
    m.box((0, 39.5, 0), (52, 3, 42), wear.accent)
    if wear == HARBOUR:
        for x in -14, 0, 14:
            m.box((x, 44, 0), (6, 2.6, 40.5), wear.accent)


def rocker(m, wear):
    main, wood = wear.main, wear.wood
    for x in -22, 22:
        for turn in -24, -8, 8, 24:  # the runners, in pieces
            with m.moved((x, 82, 0), (turn, 0, 0)):
                m.box((0, -82, 0), (4, 4, 25), wood)
        m.box((x, 3, -16), (3.6, 52, 3.6), wood)
        m.box((x, 3, 16), (3.6, 36, 3.6), light(wood, -0.2))
        m.box((x, 54, 0), (4.6, 3, 44), light(wood, 0.3))
    m.box((0, 34, 0), (40, 7, 42), light(main, 0.15), (4, 0, 0))
    with m.moved((0, 38, 20), (22, 0, 0)):
        stripes = [main, wear.accent] if wear in (HARBOUR, CAPTAIN) else [main, light(main, 0.3)]
        for i in range(7):
            m.box((0, i * 9, 0), (38, 9, 4), stripes[i % 2])
        m.box((0, 63, 0), (42, 6, 6), wear.accent)


def canopy(m, count, wide, high, colours, top):
    """Flat pieces from the pole's tip outward, in turns of two colours."""
    lean, long = degrees(atan2(wide, high)), hypot(wide, high)
    edge = wide * pi / count * 1.03
    for i, colour in enumerate(colours):
        with m.around(count // 2, (0, top, 0), (0, 360 / count * i, 0)):
            m.plate([(0, 0), (edge, -long), (-edge, -long)], colour, turn=(lean, 0, 0))


def parasol(m, wear):
    other = {STORM: "#FFE27A", POLAR: "#E4F6FF", SEA_KING: "#7CF0D8"}.get(wear, wear.accent)
    m.lathe([(2.6, 0), (2, 196)], wear.wood, sides=6)
    canopy(m, 8, 78, 34, [wear.main, other], 206)
    m.ball((0, 207, 0), 4.5, {SEA_KING: "#FF5A8A", CAPTAIN: wear.accent}.get(wear, "#F0443A"))
    with m.around(8, turn=(0, 22.5, 0)):
        m.ball((0, 172, -83), 3.4, {POLAR: WHITE, SEA_KING: "#FFF2F6"}.get(wear, other), 5)


def umbrella(m, wear):
    main = wear.main
    m.lathe([(2, 0), (1.6, 200)], wear.wood, sides=6)
    dome = [(74, 164), (62, 184), (34, 201), (0, 209)]
    m.lathe(dome, [light(main, 0.1), main, light(main, 0.2)])
    m.lathe([(75.5, 161), (74.5, 166)], wear.accent)
    m.lathe([(0, 206), (1.6, 206), (0.8, 216), (0, 216)], wear.wood, sides=5)


def sunshade(m, wear):
    other = {STORM: "#FFF0A8", POLAR: "#F4FBFF", SEA_KING: "#8CF5D8"}.get(wear, wear.accent)
    m.lathe([(2, 0), (1.6, 190)], wear.wood, sides=6)
    canopy(m, 12, 82, 18, [wear.main, other], 197)
    m.lathe([(67, 183.2), (63, 184.8)], WHITE, sides=12)
    m.ball((0, 199, 0), 5, "#FF5A8A" if wear == SEA_KING else "#F0443A")


def boards(m, wood, wide, deep, low=-5):
    count = round(deep / 16)
    for i in range(count):
        tone = light(wood, (0.3, 0.14, 0.22)[i % 3])
        m.box((0, low, (i + 0.5) * deep / count - 42), (wide, -low, deep / count - 0.8), tone)


def pedestal(m, wear):
    """A platform with a cloth on top and a post at each corner."""
    main, wood = wear.main, wear.wood
    knob = {STORM: "#FFC81F", CAPTAIN: "#FFC93A", SEA_KING: "#FFF2F6"}.get(wear, "#F4F8FB")
    m.box((0, -9, 22), (150, 9, 128), light(wood, 0.25))
    m.box((0, -0.4, 16), (118, 0.8, 104), main)
    m.box((0, -7, -42.6), (151, 3, 1), wear.accent)
    for x in -70, 70:
        for z in -36, 80:
            m.box((x, -40, z), (7, 62, 7), wood)
            m.ball((x, 26, z), 6, knob)


def lookout(m, wear):
    """High above the water, with a railing and a roof."""
    wood = wear.wood
    boards(m, wood, 150, 128)
    with m.moved((0, -22, -40)):
        for turn in -74, 74:
            m.box((0, -60, 0), (5, 120, 4), light(wood, -0.25), (0, 0, turn))
    for x in -68, 68:
        m.box((x, -40, -38), (7, 40, 7), wood)
        m.box((x, 0, 80), (6, 226, 6), wood)
    for y in 40, 66:
        m.box((0, y, 80), (140, 5, 4), light(wood, 0.2))
    m.box((0, 214, 40), (190, 26, 130), wear.main, top=0.3)
    m.box((0, 209, 40), (192, 6, 132), wear.accent)


def deck(m, wear):
    """Long boards low over the water, a rail and a lifebuoy."""
    wood = wear.wood
    boards(m, wood, 190, 128)
    for x in -80, 0, 80:
        m.box((x, -40, 82), (7, 106, 7), wood)
    m.box((0, 58, 82), (190, 5, 5), wear.accent)
    with m.moved((-48, 42, 76)):
        for i in range(8):
            with m.moved((0, 0, 0), (0, 0, i * 45)):
                m.box((0, 10, 0), (15, 8, 5 + i % 2), WHITE if i % 2 else wear.main)


CAMP = {
    "Chair": chair,
    "Stool": stool,
    "Rocker": rocker,
    "Parasol": parasol,
    "Umbrella": umbrella,
    "Sunshade": sunshade,
    "Pedestal": pedestal,
    "Lookout": lookout,
    "Deck": deck,
}
