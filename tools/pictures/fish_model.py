"""The 3D model of a fish, made from what its picture is made of.

It looks along z. Its objects let a clip move it:

    AllObj/Top           head and trunk
    AllObj/Top/Rod       the mouth, where the line holds
    AllObj/Middle        turns about y to bend the fish
    AllObj/Middle/Tail   turns about y
"""

from math import acos, atan2, cos, degrees, sqrt
from pathlib import Path

from drawing import light, number

FOLDER = Path(__file__).resolve().parents[2] / "assets/3DObj/Fish/Prefabs"


def inside(corners, x, y):
    hit = False
    for (x1, y1), (x2, y2) in zip(corners, corners[1:] + corners[:1]):
        if (y1 > y) != (y2 > y) and x < x1 + (x2 - x1) * (y - y1) / (y2 - y1):
            hit = not hit
    return hit


def numbers(groups):
    return "  ".join(" ".join(map(number, group)) for group in groups)


def strip(points, colour, more=""):
    colours = f"{light(colour, 0.2)[1:]} {light(colour, -0.08)[1:]}"
    return f'<strip{more} colour="{colours}" points="{numbers(points)}"/>'


def eye(at, out, radius, ring):
    """It looks the way that out tells."""
    r = radius
    length = sqrt(sum(part * part for part in out))
    x, y, z = (part / length for part in out)
    turn = f"{degrees(acos(y)):.0f} {degrees(atan2(x, z)):.0f} 0"
    shape = numbers([(r * 1.15, 0), (r, r * 0.45), (r * 0.6, r * 0.6), (0, r * 0.62)])
    return (
        f'<lathe at="{numbers([at])}" turn="{turn}" sides="8" '
        f'colour="0F1F2F {ring[1:]} 0F1F2F" points="{shape}"/>'
    )


def save(name, content):
    lines = ["<!-- Made by tools/pictures/make. -->", '<object is="Animator">']
    lines += ['  <set Clips="3DObj/Fish/Clips"/>']
    lines += ["  " + line for line in content]
    (FOLDER / f"{name}.xml").write_text("\n".join([*lines, "</object>", ""]))


class FishModel:
    """Shapes are in millimetres with x towards the mouth, like the picture, then turned."""

    def __init__(self, fish):
        self.fish = fish
        self.first, self.nose = fish.body[0][0], fish.body[-1][0]
        self.marks = [part[1:] for part in fish.parts if part[0] == "mark"]
        end = min([self.first, *(x for part in fish.parts if part[0] == "fin" for x, _ in part[2])])
        self.scale = fish.length / (self.nose - end)
        self.middle = (self.nose + end) / 2
        self.height = fish.at(self.nose, 0.6)[1]
        # Where the pieces that bend begin, seen from the head.
        self.joints = [round(self.first + (self.nose - self.first) * way) for way in (0.45, 0.14)]
        self.rows = self.find_rows()

    def along(self, x):
        return (x - self.middle) * self.scale + self.fish.centre

    def place(self, point):
        x, y = point
        if self.fish.snaky:  # the picture winds, the model lies straight
            near = min(max(x, self.first + 6), self.nose - 6)
            one, other = (self.fish.at(near + step, 0.5) for step in (-6, 6))
            slope = (other[1] - one[1]) / 12
            y = self.height + (y - (one[1] + other[1]) / 2 - slope * (x - near)) / sqrt(
                1 + slope**2
            )
        return self.along(x), (self.height - y) * self.scale

    def width(self, x):
        high, low = self.fish.at(x, 0)[1], self.fish.at(x, 1)[1]
        fullness = min(1, 0.45 + 1.1 * (x - self.first) / (self.nose - self.first))
        return (low - high) * self.fish.thick * fullness * self.scale

    def skin(self, x, down):
        """A place on it."""
        return *self.place(self.fish.at(x, down)), self.width(x) * sqrt(down * (1 - down))

    def outward(self, x, down, way):
        """The direction in which the skin looks."""
        one, two, three, four = (
            self.skin(x + a, down + b) for a, b in ((-4, 0), (4, 0), (0, 0.06), (0, -0.06))
        )
        (a, b, c), (d, e, f) = (
            [q - p for p, q in zip(*pair)] for pair in ((one, two), (three, four))
        )
        return b * f - c * e, c * d - a * f, way * (a * e - b * d)

    def find_rows(self):
        """Where the colours of back, side and belly part, and those of stripes."""
        _, upper, lower, _ = self.fish.rows
        stripes = set()
        for corners, _ in self.marks:
            xs = [x for x, _ in corners]
            if max(xs) - min(xs) < 0.45 * (self.nose - self.first):
                continue
            x = (max(xs) + min(xs)) / 2
            downs = [i / 50 for i in range(1, 50) if inside(corners, *self.fish.at(x, i / 50))]
            stripes |= {downs[0] - 0.01, downs[-1] + 0.01} if downs else set()
        rows = {0, 1, *stripes}
        for row, apart in (
            (upper, 0.03),
            (lower, 0.03),
            (upper * 0.45, 0.1),
            ((upper + lower) / 2, 0.1),
        ):
            if min(abs(row - other) for other in rows) > apart:
                rows.add(row)
        return sorted(rows)

    def colour(self, corners):
        """What most of a piece of skin is coloured."""
        found = []
        for shares in (1, 1, 1), (4, 1, 1), (1, 4, 1), (1, 1, 4), (2, 2, 1), (1, 2, 2), (2, 1, 2):
            x, down = (
                sum(share * corner[i] for share, corner in zip(shares, corners)) / sum(shares)
                for i in (0, 1)
            )
            _, upper, lower, _ = self.fish.rows
            over = [self.fish.colours[(down > upper) + (down > lower)]]
            over += [
                mark for corners, mark in self.marks if inside(corners, *self.fish.at(x, down))
            ]
            found.append(over[-1])
        return max(found, key=found.count)

    def hull(self, start, end):
        """The body between two places. It reaches a little over the piece behind it and into the
        one before it, so that no gap shows when it bends."""
        start = max(start - 1.5, self.first)
        stops = sorted({start, end} | {x for x, _, _ in self.fish.body if start < x < end})
        xs = []
        for x1, x2 in zip(stops, stops[1:]):
            count = max(1, round((x2 - x1) / (9 if self.marks else 18)))
            xs += [x1 + (x2 - x1) * i / count for i in range(count)]
        xs.append(end)

        colours, faces = [], []
        for i, (x1, x2) in enumerate(zip(xs, xs[1:])):
            faces.append("")
            for row, (down1, down2) in enumerate(zip(self.rows, self.rows[1:])):
                a, b, c, d = (x1, down1), (x1, down2), (x2, down2), (x2, down1)
                for half in ((a, b, d), (b, c, d)) if (i + row) % 2 else ((a, b, c), (a, c, d)):
                    colour = self.colour(half)
                    if colour not in colours:
                        colours.append(colour)
                    faces[-1] += chr(ord("a") + colours.index(colour))

        rings = [(*self.skin(x, 0)[:2], self.skin(x, 1)[1], self.width(x)) for x in xs]
        x, high, low, width = rings[-1]
        deep = high - low
        if end == self.nose:
            rings.append((x + deep * 0.25, high - deep * 0.2, low + deep * 0.2, width * 0.6))
            rings.append((x + deep * 0.35, high - deep * 0.5, high - deep * 0.5, 0))
            faces += [faces[-1]] * 2
        else:
            rings.append((x + 5, high - deep * 0.07, low + deep * 0.07, width * 0.86))
            faces.append(faces[-1])
        if start == self.first:
            x, high, low, _ = rings[0]
            rings.insert(0, (x - 3, (high + low) / 2, (high + low) / 2, 0))
            faces.insert(0, faces[0])
        return (
            f'<hull rows="{" ".join(f"{row:.2f}" for row in self.rows[1:-1])}" '
            f'colour="{" ".join(colour[1:] for colour in colours)}" vary="0.05"\n'
            f'            rings="{numbers(rings)}"\n            faces="{" ".join(faces)}"/>'
        )

    def edge(self, x, y):
        """Where the body ends above or below."""
        high, low = (self.fish.at(x, down)[1] for down in (0.01, 0.99))
        return y if x < self.first + 6 else high if y < (high + low) / 2 else low

    def fins(self, start, end):
        """Those rays that stand on this piece."""
        for kind, *part in self.fish.parts:
            if kind != "fin":
                continue
            base, tips, colour = part
            if self.fish.flat:  # there is no room for the roots within
                base = [(x, self.edge(x, y)) for x, y in base]
            rays = list(zip(base, tips))
            gaps = [
                i for i in range(len(rays) - 1) if start <= (base[i][0] + base[i + 1][0]) / 2 < end
            ]
            if not gaps:
                continue
            first, last = gaps[0], gaps[-1] + 2
            band = [point for ray in rays[first:last] for point in ray]
            if first > 0:  # a little over the piece behind
                for side in (0, 1):
                    band[side] = [
                        a + (b - a) * 0.08 for a, b in zip(band[side], rays[first - 1][side])
                    ]
            yield strip(map(self.place, band), colour)

    def face(self):
        for kind, *part in self.fish.parts:
            for way in 1, -1:
                if kind == "eye":
                    x, down, radius, ring = part
                    along, up, out = self.skin(x, down)
                    place = along, up, way * (out - self.scale)
                    yield eye(place, self.outward(x, down, way), radius * self.scale, ring)
                if kind == "arm":
                    x, down, length, drop, colour = part
                    along, up, out = self.skin(x, down)
                    corners = (0, 5), (-length, -drop * 0.5), (0, -6), (-length * 0.75, -drop)
                    more = f' at="{numbers([(along, up, way * out)])}" turn="0 {28 * way} 0"'
                    yield strip(
                        [(a * self.scale, b * self.scale) for a, b in corners], colour, more
                    )
                if kind == "barbel":
                    yield self.barbel(*part, way)
                if kind == "mouth":
                    yield self.mouth(*part, way)

    def mouth(self, places, width, way):
        """Its front end: the skin bulges over a longer one."""
        (x1, down1), (x2, down2) = places[:2]
        share = min(1, 11 / max(abs(x2 - x1), 1))
        x, y, out = self.skin(x1, down1)
        back, up, wide = self.skin(x1 + (x2 - x1) * share, down1 + (down2 - down1) * share)
        turn = atan2(wide - out, x - back)
        half = width * self.scale * 0.4
        end = (back - x) / cos(turn)
        points = [(0, half), (0, -half), (end, up - y + half), (end, up - y - half)]
        at = numbers([(x + 0.5, y, way * (out + 0.8))])
        return (
            f'<strip at="{at}" turn="0 {way * degrees(turn):.0f} 0" colour="0F1F2F" '
            f'points="{numbers(points)}"/>'
        )

    def barbel(self, root, bend, tip, width, colour, way):
        x = min(root[0], self.nose - 4)
        high, low = self.fish.at(x, 0)[1], self.fish.at(x, 1)[1]
        out = self.skin(x, min(max((root[1] - high) / (low - high), 0.1), 0.9))[2]
        points = []
        for i in range(5):
            t = i / 4
            x, y = (
                ((1 - t) ** 2 - 1) * a + 2 * t * (1 - t) * b + t * t * c
                for a, b, c in zip(root, bend, tip)
            )
            half = width * 0.5 * (1 - 0.7 * t)
            points += [((x + side) * self.scale, (side - y) * self.scale) for side in (half, -half)]
        at = numbers([(*self.place(root), way * out)])
        return strip(points, colour, f' at="{at}" turn="0 {-25 * way} 0"')

    def piece(self, name, start, end, inner, joint=0, parent=0):
        """What lies between two places of the fish. It turns about its joint."""
        shapes = [self.hull(start, end), *self.fins(start, end)]
        if end == self.nose:
            shapes += self.face()
        at = f' at="0 0 {(joint - parent) / 1000:.4f}"' if joint != parent else ""
        return [
            f'<model name="{name}"{at}>',
            f'  <part turn="0 -90 0" scale="0.001"><part at="{number(-joint)} 0 0">',
            *("    " + shape for shape in shapes),
            "  </part></part>",
            *("  " + line for line in inner),
            "</model>",
        ]

    def lines(self):
        middle, tail = self.joints
        one, two = self.along(middle), self.along(tail)
        rod = f'<object name="Rod" at="0 0 {self.along(self.nose) / 1000:.4f}"/>'
        end = self.piece("Tail", 0, tail, [], two, one)
        return [
            '<object name="AllObj">',
            *("  " + line for line in self.piece("Top", middle, self.nose, [rod])),
            *("  " + line for line in self.piece("Middle", tail, middle, end, one)),
            "</object>",
        ]


def write(fish, name):
    save(name, FishModel(fish).lines())
