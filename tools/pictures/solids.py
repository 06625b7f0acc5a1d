"""3D models that stand on the ground, put together from few shapes."""

from contextlib import contextmanager
from math import asin, atan2, degrees, hypot

from drawing import number
from tackle import save


def joined(values):
    return " ".join(number(value) for value in values)


def placed(at, turn, flat=1):
    place = f' at="{joined(at)}"' if any(at) else ""
    place += f' turn="{joined(turn)}"' if any(turn) else ""
    return place + (f' scale="1 1 {flat}"' if flat != 1 else "")


def coloured(colours):
    return " ".join(colour[1:] for colour in ([colours] if isinstance(colours, str) else colours))


class Model:
    """Made of shapes, in centimetres, y up from the ground; the viewer looks along z."""

    def __init__(self):
        self.shapes = []

    def box(self, at, size, colour, turn=(0, 0, 0), top=1):
        """Stands on its place."""
        narrow = f' top="{top}"' if top != 1 else ""
        self.shapes.append(
            f'<box{placed(at, turn)} size="{joined(size)}"{narrow} colour="{coloured(colour)}"/>'
        )

    def lathe(self, outline, colours, at=(0, 0, 0), turn=(0, 0, 0), flat=1, sides=8, more=""):
        """Pairs of radius and height, a colour for each section. One side faces the viewer, or the
        gap that it leaves open."""
        points = "  ".join(joined(point) for point in outline)
        line = f'sides="{sides}" points="{points}"{more} colour="{coloured(colours)}"/>'
        even = (0, 0 if "open" in more else 180 / sides, 0)
        if any(turn) or flat != 1:
            lathe = f"<lathe{placed((0, 0, 0), even)} {line}"
            self.shapes += [f"<part{placed(at, turn, flat)}>", "  " + lathe, "</part>"]
        else:
            self.shapes.append(f"<lathe{placed(at, even)} {line}")

    def limb(self, start, end, outline, colours, sides=6):
        """A lathe from one place to another. Its heights are shares of the way."""
        way = [b - a for a, b in zip(start, end)]
        long = hypot(*way)
        turn = degrees(atan2(way[2], way[1])), 0, degrees(asin(-way[0] / long))
        self.lathe([(r, share * long) for r, share in outline], colours, start, turn, sides=sides)

    def ball(self, at, radius, colour, sides=6):
        outline = (0, -1), (0.75, -0.66), (1, 0), (0.75, 0.66), (0, 1)
        self.lathe([(x * radius, y * radius) for x, y in outline], colour, at, sides=sides)

    def disc(self, at, radius, colour, turn=(-90, 0, 0), sides=8, thick=1.5):
        """Faces the viewer."""
        self.shapes.append(
            f'<prism{placed(at, turn)} radius="{number(radius)}" height="{thick}" sides="{sides}" '
            f'colour="{coloured(colour)}"/>'
        )

    def plate(self, corners, colour, at=(0, 0, 0), turn=(0, 0, 0)):
        points = "  ".join(joined(corner) for corner in corners)
        self.shapes.append(
            f'<plate{placed(at, turn)} points="{points}" colour="{coloured(colour)}"/>'
        )

    def around(self, count, at=(0, 0, 0), turn=(0, 0, 0)):
        """What is drawn within stands there so many times about the vertical."""
        step = f' step="0 0 0" bend="0 {number(360 / count)} 0"'
        return self.within(f'row count="{count}"{placed(at, turn)}{step}')

    def moved(self, at, turn=(0, 0, 0)):
        return self.within(f"part{placed(at, turn)}")

    @contextmanager
    def within(self, element):
        before, self.shapes = self.shapes, []
        yield
        inner = ["  " + shape for shape in self.shapes]
        self.shapes = [*before, f"<{element}>", *inner, f"</{element.split()[0]}>"]

    def write(self, path, low=0):
        """It begins so high above the ground."""
        save(
            path,
            [
                "<model>",
                f'  <part at="0 {-low / 100:g} 0" scale="0.01" vary="0.02">',
                *("    " + shape for shape in self.shapes),
                "  </part>",
                "</model>",
            ],
        )
