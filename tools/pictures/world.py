"""The painted map of the first twelve areas, to be scrolled from left to right."""

from math import cos, pi, sin
from random import Random

from drawing import light, picture, points, polygon, polyline
from views import View

WIDTH, HEIGHT = 2770, 720
# Where the land begins and ends. The game opens the map a quarter of the way along, and that has to
# show the first areas whole.
WEST, EAST = 350, 2640
SEA, SHALLOWS, SAND, GRASS = "#2A86B4", "#58B4CC", "#E4D4A2", "#92BE62"

# Where they lie, their ground and water, and what grows there.
AREAS = [
    (520, 440, "#8DB85E", "#2F86AC", "fir"),
    (710, 250, "#9CC862", "#2F8CA6", "willow"),
    (900, 470, "#94AC88", "#4F8FA8", "fir"),
    (1090, 260, "#B1B4A4", "#2E93A6", "rock"),
    (1280, 480, "#8CB870", "#2F8C84", "round"),
    (1450, 250, "#6F9A54", "#2A7398", "fir"),
    (1640, 470, "#E2C65C", "#2E93A6", "round"),
    (1820, 250, "#A8B4C4", "#3A7FC0", "mountain"),
    (2000, 480, "#CFA458", "#2A7F9C", "maple"),
    (2180, 260, "#BCB098", "#3A66B0", "rock"),
    (2360, 470, "#5EAA54", "#2F7F72", "bamboo"),
    (2540, 260, "#C8A85A", "#4A7FA0", "gold"),
]
LEAVES = {
    "willow": "#A4CF59",
    "round": "#7DB04E",
    "maple": "#E8602B",
    "bamboo": "#4E9A3E",
    "gold": "#D9B65C",
}


class Map(View):
    def __init__(self):
        super().__init__("#FFFFFF", "#FFFFFF", SEA)
        self.size = WIDTH, HEIGHT
        self.behind, self.front = [], []
        self.random = Random(7)

    def facets(self, colour, vary):
        step = 120
        grid = [
            [
                (x + self.random.uniform(-30, 30), y + self.random.uniform(-30, 30))
                for x in range(-step, WIDTH + 2 * step, step)
            ]
            for y in range(-step, HEIGHT + 2 * step, step)
        ]
        for upper, lower in zip(grid, grid[1:]):
            for a, b, c, d in zip(upper, upper[1:], lower, lower[1:]):
                for corners in (a, b, c), (b, d, c):
                    tone = light(colour, self.random.uniform(-vary, vary))
                    self.fill(polygon(corners), tone)

    def patch(self, x, y, wide, high, colour, rough=0.08):
        corners = []
        for i in range(20):
            angle, reach = 2 * pi * i / 20, 1 + self.random.uniform(-rough, rough)
            corners.append((x + cos(angle) * wide * reach, y + sin(angle) * high * reach))
        self.fill(polygon(corners), colour)
        for i in range(20):
            part = polygon([corners[i], corners[(i + 1) % 20], (x, y)])
            self.fill(part, light(colour, self.random.uniform(-0.06, 0.06)))

    def land(self):
        """One coast, with the sea and the sand along it."""
        along = range(0, EAST - WEST, 60)
        upper = [(WEST + x, 128 + 34 * sin(x / 170) + 12 * sin(x / 47)) for x in along]
        lower = [(WEST + x, 612 + 30 * sin(x / 210 + 2) + 12 * sin(x / 53)) for x in along]
        west = [(WEST - 42, 560), (WEST - 74, 470), (WEST - 58, 350), (WEST - 80, 250), (WEST - 46, 166)]
        east = [(EAST + 20, 180), (EAST + 48, 270), (EAST + 30, 370), (EAST + 44, 460), (EAST + 14, 560)]
        for wide, colour in (34, SHALLOWS), (10, SAND), (0, GRASS):
            coast = [(x, y - wide) for x, y in upper] + [(x + wide, y) for x, y in east]
            coast += [(x, y + wide) for x, y in lower[::-1]] + [(x - wide, y) for x, y in west]
            self.fill(polygon(coast), colour)
        for x in range(WEST + 60, EAST - 100, 130):
            for y in 220, 360, 520:
                tone = light(GRASS, self.random.uniform(-0.05, 0.1))
                self.meadow(x + self.random.uniform(-60, 60), y, tone)

    def meadow(self, x, y, tone):
        corners = []
        for i in range(7):
            angle, reach = 2 * pi * i / 7, self.random.uniform(0.7, 1.2)
            corners.append((x + cos(angle) * 110 * reach, y + sin(angle) * 50 * reach))
        self.fill(polygon(corners), tone)

    def river(self, course):
        corners = points(course)
        for colour, wide in (SAND, 34), ("#2F8CA6", 22):
            self.line(polyline(corners), colour, wide)
        for x, y in corners[0], corners[-1]:
            self.patch(x, y, 60, 24, SHALLOWS)

    def grow(self, kind, x, y):
        if kind == "fir":
            self.tree(x, y, self.random.uniform(44, 62), 0)
        elif kind == "rock":
            self.dome(x, y, 44, 34, "#A8A8A0", seed=int(x))
        elif kind == "mountain":
            self.dome(x, y, 76, 74, "#8A9AB4", seed=int(x), sides=5)
        else:
            self.line(f"M{x:.0f} {y:.0f} v-18", "#6B4630", 5)
            self.crown(x, y - 32, self.random.uniform(17, 23), LEAVES[kind], seed=int(x))

    def area(self, x, y, ground, water, kind):
        self.patch(x, y, 104, 70, ground)
        for i in range(7):
            angle = pi * (1.04 + i / 6.5)
            self.grow(kind, x + cos(angle) * 86, y + sin(angle) * 48)
        self.patch(x, y + 14, 62, 32, SAND)
        self.patch(x, y + 14, 55, 26, water)


@picture("World_Map")
def world_map():
    v = Map()
    v.facets(SEA, 0.05)
    v.land()
    v.river("820 110, 840 200, 800 330, 840 420, 810 640")
    v.river("1380 90, 1370 240, 1380 340, 1360 430, 1390 660")
    v.river("2100 90, 2120 220, 2080 340, 2110 420, 2090 660")
    for x, y, ground, water, kind in sorted(AREAS, key=lambda area: area[1]):
        v.area(x, y, ground, water, kind)
    return v


@picture("World_Cloud")
def cloud():
    v = View("#FFFFFF", "#FFFFFF", SEA)
    v.size, v.behind, v.front = (300, 120), [], []
    with v.faint(0.85):
        for x, wide, high in (80, 120, 56), (220, 130, 60), (150, 170, 96):
            v.dome(x, 104, wide, high, "#E8F1F6", seed=x)
    return v
