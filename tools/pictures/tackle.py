"""The 3D models of what lies in the water beside its picture: floats and light sticks.

A float stands on the water, z up and y away from the angler, as the game turns it. Its objects:

    Bone01         clips move it; its own x points down
    Bone01/Pivot   where it meets the water: it leans about this place, and the line holds here
    Bone01/eff     the tip, which carries the light

Shapes are in millimetres, y up from the water, x to the right.
"""

from pathlib import Path

from drawing import Picture, light, number

FOLDER = Path(__file__).resolve().parents[2] / "assets/3DObj"
UPRIGHT = 'turn="-90 90 0" scale="0.001"'
DEEP = 0.8  # metres from the water down to the bone


def save(path, lines):
    lines = ["<!-- Made by tools/pictures/make. -->", *lines, ""]
    file = FOLDER / f"{path}.xml"
    file.parent.mkdir(parents=True, exist_ok=True)
    file.write_text("\n".join(lines))


def lathe(points, colours, more=""):
    """A turned shape, from the bottom up: pairs of radius and height, a colour for each section."""
    shape = "  ".join(f"{number(radius)} {number(height)}" for radius, height in points)
    colours = " ".join(colour[1:] for colour in colours)
    return f'<lathe{more} points="{shape}" colour="{colours}"/>'


def plate(points, colour, more=""):
    shape = "  ".join(f"{number(x)} {number(y)}" for x, y in points)
    return f'<plate{more} points="{shape}" colour="{colour[1:]}"/>'


class Float(Picture):
    """Whoever draws one also fills its body: shapes between -380 and 170."""

    def __init__(self, tip):
        super().__init__()
        self.tip = tip
        self.body = []

    def turned(self, points, colours, sides=8):
        self.body.append(lathe(points, colours, f' sides="{sides}"'))

    def write(self, name):
        super().write(name)
        white = "#FFFFFF"
        antenna = lathe(
            [(0, -400), (9, -400), (9, 170), (18, 170), (18, 215), (18, 245), (18, 290), (18, 320),
             (16, 360), (0, 362)],
            ["#C9D2D8", "#C9D2D8", "#C9D2D8", self.tip, white, self.tip, white, self.tip, self.tip],
            ' sides="5"',
        )  # fmt: skip
        save(
            f"Bob/Prefabs/{name.removeprefix('I_')}",
            [
                '<object is="Animator">',
                '  <set Clips="3DObj/Bob/Clips"/>',
                f'  <model name="Bone01" at="0 0 -{DEEP}" turn="0 90 0">',
                '    <collider layer="Bob" size="1 0.2 0.5" centre="-1 0 0"/>',
                f'    <part at="-{DEEP} 0 0" {UPRIGHT}>',
                *("      " + shape for shape in [antenna, *self.body]),
                "    </part>",
                f'    <object name="Pivot" at="-{DEEP} 0 0"/>',
                f'    <object name="eff" at="-{DEEP + 0.36:.2f} 0 0"/>',
                "  </model>",
                "</object>",
            ],
        )


class LightStick(Picture):
    """Its shapes stand on the tip of a float, up to 130 high. A bite turns them red and adds rays,
    since some are red by day."""

    BITE = "#FF2414"

    def __init__(self, shapes, colour):
        super().__init__()
        self.shapes, self.colour = shapes, colour

    def write(self, name):
        super().write(name)
        kind, grade = name.removeprefix("I_").rsplit("_", 1)
        rays = (
            '<part at="0 65 0"><row count="8" step="0 0 0" bend="0 0 45">'
            f'{plate([(-16, 66), (0, 125), (16, 66)], "#FFB020")}</row></part>'
        )
        save_light(f"{kind}_{grade}", self.shapes(self.colour))
        save_light(f"{kind}_Sign_{grade}", [*self.shapes(self.BITE), rays])


def save_light(name, shapes):
    # The game puts the first child of the night's lights there.
    at, back = (' at="-0.09 0 0"', ' at="0.09 0 0"') if "_N" in name else ("", "")
    save(
        f"Kemi/Prefabs/{name}",
        [
            "<object>",
            f'  <model name="Light"{at}>',
            f'    <part{back} {UPRIGHT} glows="yes">',
            *("      " + shape for shape in shapes),
            "    </part>",
            "  </model>",
            "</object>",
        ],
    )
