"""Fish, seen from the side and swimming to the right."""

import fish_model
from drawing import OUTLINE, Picture, light, points, polygon, polyline


class Fish(Picture):
    """Its body is a list of "x top bottom" from the root of the tail to the snout. A place on it is
    "x down", where down goes from 0 at the back to 1 at the belly.

    For its model: how wide it is for its height, its length, and where its centre lies before the
    model's place, in millimetres. That is how windows expect it: they place a fish by its mouth,
    odd ones by their middle. A flat one swims upright like the others; a snaky one winds in the picture only."""

    def __init__(
        self,
        body,
        colours,
        rows=(0.3, 0.72),
        thick=0.55,
        length=200,
        centre=-100,
        flat=False,
        snaky=False,
    ):
        super().__init__(256, 128)
        self.thick, self.length, self.centre = thick, length, centre
        self.flat, self.snaky = flat, snaky
        self.parts = []
        self.body = points(body)
        self.colours = colours.split()  # of back, side and belly
        self.rows = 0, *rows, 1

    def at(self, x, down):
        for (x1, top1, bottom1), (x2, top2, bottom2) in zip(self.body, self.body[1:]):
            if x <= x2:
                break
        share = (x - x1) / (x2 - x1)
        top, bottom = top1 + (top2 - top1) * share, bottom1 + (bottom2 - bottom1) * share
        return x, top + (bottom - top) * down

    def write(self, name):
        super().write(name)
        fish_model.write(self, name.removeprefix("I_"))

    def places(self, text):
        return [self.at(x, down) for x, down in points(text)]

    def fan(self, base, tips, colour):
        """A fin whose rays go from the points of its base to the tips."""
        self.parts.append(("fin", base, tips, colour))
        self.solid(polygon(base + tips[::-1]), colour)
        for i in range(len(base) - 1):
            self.fill(polygon([base[i], tips[i], tips[i + 1]]), light(colour, 0.35))
            self.fill(polygon([base[i], tips[i + 1], base[i + 1]]), light(colour, -0.1))

    def fin(self, colour, rays, below=False):
        """On the back or below the belly. A ray is "x length lean", leaning towards the tail."""
        way = 1 if below else -1
        base = [self.at(x, 0.9 if below else 0.1) for x, _, _ in points(rays)]
        tips = [(x - lean, self.at(x, below)[1] + way * long) for x, long, lean in points(rays)]
        self.fan(base, tips, colour)

    def tail(self, colour, tips):
        tips = points(tips)
        x, top, bottom = self.body[0]
        step = (bottom - top) / (len(tips) - 1)
        self.fan([(x + 5, top + step * i) for i in range(len(tips))], tips, colour)

    def barbel(self, colour, root, bend, tip, width=4):
        self.parts.append(("barbel", *points(f"{root}, {bend}, {tip}"), width, colour))
        self.solid_line(f"M{root} Q{bend} {tip}", colour, width)

    def skin(self):
        """Covers the roots of what was drawn before."""
        outline = [(x, top) for x, top, _ in self.body]
        outline += [(x, bottom) for x, _, bottom in self.body[::-1]]
        self.solid(polygon(outline), self.colours[1])
        for row, colour in enumerate(self.colours):
            upper, lower = self.rows[row], self.rows[row + 1]
            for i, ((x1, _, _), (x2, _, _)) in enumerate(zip(self.body, self.body[1:])):
                a, b = self.at(x1, upper), self.at(x2, upper)
                c, d = self.at(x1, lower), self.at(x2, lower)
                halves = ([a, b, c], [b, d, c]) if (i + row) % 2 else ([a, d, c], [a, b, d])
                self.fill(polygon(halves[0]), light(colour, 0.25))
                self.fill(polygon(halves[1]), light(colour, -0.04))

    def patch(self, colour, places):
        self.mark(self.places(places), colour)

    def mark(self, corners, colour):
        self.parts.append(("mark", corners, colour))
        self.fill(polygon(corners), colour)

    def stroke(self, colour, width, places):
        self.line(polyline(self.places(places)), colour, width)

    def spots(self, colour, size, down, *starts):
        for x in starts:
            x, y = self.at(x, down)
            self.mark([(x - size, y), (x, y - size), (x + size, y), (x, y + size)], colour)

    def bars(self, colour, width, top, bottom, *starts):
        """Wedges down the side, the wider end above."""
        for x in starts:
            self.patch(colour, f"{x - width / 2} {top}, {x + width / 2} {top}, {x} {bottom}")

    def scales(self, colour, start, end, rows=(0.2, 0.36, 0.52, 0.68), step=15, width=2.5):
        for row, down in enumerate(rows):
            x = start + step / 2 * (row % 2)
            while x < end:
                self.stroke(colour, width, f"{x} {down - 0.07}, {x - 5} {down}, {x} {down + 0.07}")
                x += step

    def gill(self, x):
        places = f"{x - 8} 0.16, {x + 2} 0.38, {x + 2} 0.62, {x - 8} 0.86"
        self.stroke(light(self.colours[1], -0.45), 4, places)

    def arm(self, colour, x, down, length=30, drop=16):
        """The fin behind the gill."""
        self.parts.append(("arm", x, down, length, drop, colour))
        x, y = self.at(x, down)
        root, end, low = (x, y - 5), (x - length, y + drop * 0.5), (x - length * 0.75, y + drop)
        whole = polygon([root, end, low, (x, y + 6)])
        self.line(whole, light(self.colours[1], -0.55), 4)
        self.fill(whole, light(colour, -0.1))
        self.fill(polygon([root, end, low]), light(colour, 0.35))

    def eye(self, x, down, radius=7, ring="#FFF3C4"):
        self.parts.append(("eye", x, down, radius, ring))
        x, y = self.at(x, down)
        self.disc(x, y, radius + 2.5, OUTLINE)
        self.disc(x, y, radius, ring)
        self.disc(x + 1, y, radius * 0.62, OUTLINE)
        self.disc(x - radius * 0.2, y - radius * 0.3, radius * 0.26, "#FFFFFF")

    def mouth(self, places, width=4):
        self.parts.append(("mouth", points(places), width))
        self.stroke(OUTLINE, width, places)
