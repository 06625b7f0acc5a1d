"""What all pictures share: shapes in flat colours over one bold dark outline."""

from contextlib import contextmanager
from pathlib import Path

FOLDER = Path(__file__).resolve().parents[2] / "assets/images"
OUTLINE = "#0F1F2F"

pictures = {}


def picture(name):
    def keep(draw):
        pictures[name] = draw
        return draw

    return keep


def number(value):
    return f"{value:.1f}".rstrip("0").rstrip(".")


def points(text):
    """ "1 2, 3 4" as pairs of numbers, or as threes and so on."""
    return [tuple(map(float, point.split())) for point in text.split(",")]


def polygon(corners):
    return "M" + " L".join(f"{number(x)} {number(y)}" for x, y in corners) + " Z"


def polyline(corners):
    return polygon(corners)[:-2]


def mix(colour, other, share):
    channels = zip(bytes.fromhex(colour[1:]), bytes.fromhex(other[1:]))
    return "#" + "".join(f"{round(a + (b - a) * share):02X}" for a, b in channels)


def light(colour, share):
    """Lighter, or darker where the share is below 0."""
    if share < 0:
        return mix(colour, "#0B1826", -share)
    bright = "#" + "".join(
        f"{min(255, channel * 3 // 2 + 30):02X}" for channel in bytes.fromhex(colour[1:])
    )
    return mix(colour, bright, share)


def circle(x, y, radius):
    """As a path, for where an outline or a part of it is wanted."""
    top = number(y - radius)
    return f"M{number(x)} {top} A{number(radius)} {number(radius)} 0 1 0 {number(x + 0.1)} {top} Z"


def rounded(left, top, right, bottom, radius):
    """A box as a path."""
    bend = f"A{radius} {radius} 0 0 1"
    return (
        f"M{left + radius} {top} H{right - radius} {bend} {right} {top + radius} "
        f"V{bottom - radius} {bend} {right - radius} {bottom} "
        f"H{left + radius} {bend} {left} {bottom - radius} "
        f"V{top + radius} {bend} {left + radius} {top} Z"
    )


def stroke(path, colour, width, ends='stroke-linecap="round"'):
    return (
        f'<path d="{path}" fill="none" stroke="{colour}" stroke-width="{number(width)}" '
        f'{ends} stroke-linejoin="round"/>'
    )


def outline(shape):
    """A shape is a path, or the corners of a polygon: "1 2, 3 4, 5 6"."""
    return shape if shape[0] == "M" else polygon(points(shape))


class Picture:
    def __init__(self, width=128, height=128):
        self.size = width, height
        self.behind = []
        self.front = []

    def placed(self, transform):
        return self.group(f'transform="{transform}"')

    def faint(self, share):
        """Lets the ground through."""
        return self.group(f'opacity="{share}"')

    @contextmanager
    def group(self, attribute):
        for shapes in self.behind, self.front:
            shapes.append(f"<g {attribute}>")
        yield
        for shapes in self.behind, self.front:
            if shapes[-1].startswith("<g"):
                shapes.pop()
            else:
                shapes.append("</g>")

    def solid(self, shape, fill, edge=6):
        """A part of the silhouette."""
        self.behind.append(
            f'<path d="{outline(shape)}" fill="{OUTLINE}" stroke="{OUTLINE}" '
            f'stroke-width="{number(2 * edge)}" stroke-linejoin="round"/>'
        )
        self.fill(shape, fill)

    def inner(self, shape, fill, edge=4):
        """A part with an outline of its own, before the rest."""
        self.line(outline(shape), OUTLINE, 2 * edge)
        self.fill(shape, fill)

    def fill(self, shape, fill):
        self.front.append(f'<path d="{outline(shape)}" fill="{fill}"/>')

    def line(self, path, colour, width):
        self.front.append(stroke(path, colour, width))

    def rings(self, path, colour, width, thick, gap):
        """Across a line of that width."""
        ends = f'stroke-dasharray="{thick} {gap}"'
        self.front.append(stroke(path, colour, width, ends))

    def disc(self, x, y, radius, fill):
        self.front.append(
            f'<circle cx="{number(x)}" cy="{number(y)}" r="{number(radius)}" fill="{fill}"/>'
        )

    def solid_line(self, path, colour, width):
        """A thin part of the silhouette."""
        self.behind.append(stroke(path, OUTLINE, width + 8))
        self.line(path, colour, width)

    def linear(self, name, x, y, stops):
        """From the upper left corner to there; a fill by the name "url(#name)"."""
        self.gradient(f'linearGradient id="{name}" x1="0" y1="0" x2="{x}" y2="{y}"', stops)

    def radial(self, name, x, y, radius, stops):
        self.gradient(f'radialGradient id="{name}" cx="{x}" cy="{y}" r="{radius}"', stops)

    def gradient(self, kind, stops):
        """Stops are place, colour and how dense it is."""
        colours = "".join(
            f'<stop offset="{place}" stop-color="{colour}" stop-opacity="{dense}"/>'
            for place, colour, dense in stops
        )
        end = kind.split()[0]
        self.behind.insert(
            0, f'<defs><{kind} gradientUnits="userSpaceOnUse">{colours}</{end}></defs>'
        )

    def glint(self, x, y, size, colour="#FFFFFF"):
        long, short = number(size * 0.76), number(size * 0.24)
        self.fill(
            f"M{x} {y - size} l{short} {long} {long} {short} -{long} {short} -{short} {long} "
            f"-{short} -{long} -{long} -{short} {long} -{short} Z",
            colour,
        )

    def add(self, other, transform):
        """Another drawing before this one, with an outline of its own."""
        self.front += [f'<g transform="{transform}">', *other.behind, *other.front, "</g>"]

    def show(self, name, transform, edge=OUTLINE):
        """Another picture, as it lies in the folder, within this one."""
        shapes = (FOLDER / f"{name}.svg").read_text().replace(OUTLINE, edge).splitlines()[1:-1]
        self.front += [f'<g transform="{transform}">', *map(str.strip, shapes), "</g>"]

    def write(self, name):
        width, height = self.size
        lines = [
            f'<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 {width} {height}" '
            f'width="{width}" height="{height}">'
        ]
        lines += ["  " + line for line in self.behind + self.front]
        (FOLDER / f"{name}.svg").write_text("\n".join(lines + ["</svg>", ""]))
