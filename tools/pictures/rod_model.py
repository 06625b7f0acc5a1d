"""The 3D models of a rod, made with its picture: Rod/ for the cradles, Mesh/ for the hands.

It lies along z and bends: each piece is the first child of the one before and points to the next one
along its own -x. The last one, "Tip", is empty.
"""

from drawing import Picture, light, points
from tackle import lathe, plate, save

LENGTH, GRIP = 3000, 700
ALONG = 'turn="90 -90 0" scale="0.001"'  # shapes: x across, y towards the tip


class Rod(Picture):
    """Whoever draws one also tells its colours, and what adorns it."""

    def __init__(self):
        super().__init__()
        self.finery, self.sleeves = [], []

    def paint(self, blank, grip, rings, places):
        self.blank, self.grip, self.rings = blank, grip, rings
        # The picture's rod begins at 98 and goes up to -10.
        self.places = [GRIP + (98 - y) / 108 * (LENGTH - GRIP) for y in places]

    def adorn(self, shape, colour):
        """A flat piece at the upper end of the grip, in the picture's measure."""
        self.finery.append(plate([((x - 64) * 4.5, (98 - y) * 4.5) for x, y in points(shape)], colour))

    def sleeve(self, start, end, colour):
        """Around the blank, so far from the grip."""
        band = [(34, GRIP + start), (52, GRIP + start + 12), (48, GRIP + end - 12), (30, GRIP + end)]
        self.sleeves.append(lathe(band, [colour] * 3))

    def wide(self, y):
        return 34 - 29 * (y - GRIP) / (LENGTH - GRIP)

    def handle(self, sides):
        dark, pale = light(self.grip, -0.25), light(self.grip, 0.3)
        turned = [(0, 0), (50, 4), (50, 60), (42, 90), (46, 400), (42, 640), (50, 660), (50, 700), (0, 702)]
        colours = [dark, dark, dark, self.grip, pale, self.rings, self.rings, self.rings]
        shapes = [lathe(turned, colours, f' sides="{sides}"')]
        shapes += self.sleeves
        if self.finery:  # it rises towards the angler's eye
            shapes += [f'<part at="0 {GRIP} -40" turn="-35 0 0">', *self.finery, "</part>"]
        return shapes

    def piece(self, start, end, sides):
        wide, thin = self.wide(start), self.wide(end)
        colour = light(self.blank, 0.12) if round(start) % 2 else self.blank
        shapes = [lathe([(wide, -wide / 2), (thin, end - start)], [colour], f' sides="{sides}"')]
        for place in self.places:
            if start <= place < end:
                ring, low = self.wide(place) * 1.25 + 3, place - start
                band = [(ring * 0.7, low - 5), (ring, low), (ring, low + 55), (ring * 0.7, low + 60)]
                shapes.append(lathe(band, [self.rings] * 3, f' sides="{sides}"'))
        return shapes

    def lines(self, count, sides, head):
        stops = [GRIP + (LENGTH - GRIP) * i / count for i in range(count + 1)]
        lines = [*head]
        self.open(lines, 0, "Grip", 'turn="0 90 0"', self.handle(sides))
        for i, (start, end) in enumerate(zip(stops, stops[1:])):
            way = start if i == 0 else start - stops[i - 1]
            shapes = self.piece(start, end, sides)
            self.open(lines, i + 1, f"Piece{i + 1}", f'at="-{way / 1000:.4f} 0 0"', shapes)
        way = stops[-1] - stops[-2]
        lines.append(f'{"  " * (count + 2)}<object name="Tip" at="-{way / 1000:.4f} 0 0"/>')
        lines += [f'{"  " * depth}</model>' for depth in range(count + 1, 0, -1)]
        return [*lines, "</object>"]

    @staticmethod
    def open(lines, depth, name, place, shapes):
        space = "  " * (depth + 1)
        lines += [f'{space}<model name="{name}" {place}>', f"{space}  <part {ALONG}>"]
        lines += [f"{space}    {shape}" for shape in shapes] + [f"{space}  </part>"]

    def write(self, name):
        super().write(name)
        name = name.removeprefix("I_")
        save(f"Rod/Prefabs/Rod/{name}", self.lines(8, 6, ['<object is="Chain">']))
        moving = ['<object is="Chain Animator">', '  <set Clips="3DObj/Rod/Clips"/>']
        save(f"Rod/Prefabs/Mesh/{name}", self.lines(14, 8, moving))
