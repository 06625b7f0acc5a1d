"""Views of the areas: low-poly, lit from the upper left, far things faded."""

from math import cos, pi, sin
from random import Random

from drawing import Picture, light, mix, outline, points, polygon

WIDTH, HEIGHT, SHORE = 512, 288, 150


class View(Picture):
    def __init__(self, sky, haze, water, shine=None):
        """Shine is what the water far away takes from the sky, if that isn't its haze."""
        super().__init__(WIDTH, HEIGHT)
        self.haze = haze
        self.shine = shine or haze
        self.behind.append(
            '<defs><linearGradient id="sky" gradientUnits="userSpaceOnUse" '
            f'x1="0" y1="0" x2="0" y2="{SHORE}"><stop offset="0" stop-color="{sky}"/>'
            f'<stop offset="1" stop-color="{haze}"/></linearGradient></defs>'
        )
        self.fill(f"0 0, {WIDTH} 0, {WIDTH} {SHORE}, 0 {SHORE}", "url(#sky)")
        self.water(water)

    def water(self, colour):
        """Its facets grow towards the viewer."""
        self.fill(f"0 {SHORE}, {WIDTH} {SHORE}, {WIDTH} {HEIGHT}, 0 {HEIGHT}", colour)
        heights = 150, 156, 164, 175, 189, 207, 230, 258, 292
        self.net(heights, colour, lambda far: max(0, 1 - far) * 0.6, self.shine)

    def deep(self, top, bottom):
        """All under water."""
        self.net(
            range(-8, 330, 37), top, lambda far: (far * (HEIGHT - SHORE) + SHORE) / 300, bottom
        )

    def net(self, heights, colour, share, other):
        """Facets between heights, with a share of the other colour for each distance."""
        random = Random(5)
        rows = []
        for y in heights:
            shift, wobble = random.uniform(-60, 0), abs(y - SHORE) / 14
            rows.append(
                [
                    (shift + 64 * i + random.uniform(-16, 16), y + random.uniform(-wobble, wobble))
                    for i in range(11)
                ]
            )
        for upper, lower in zip(rows, rows[1:]):
            far = (upper[0][1] - SHORE) / (HEIGHT - SHORE)
            tone = mix(colour, other, min(1, max(0, share(far))))
            self.fill(polygon(upper + lower[::-1]), tone)
            for i in range(10):
                for corners in (
                    [upper[i], upper[i + 1], lower[i]],
                    [upper[i + 1], lower[i + 1], lower[i]],
                ):
                    self.fill(polygon(corners), light(tone, random.uniform(-0.12, 0.12)))

    def low_sun(self, x, y, size, colour):
        """Only what stands above the horizon."""
        half = (size**2 - (SHORE - y) ** 2) ** 0.5
        self.fill(
            f"M{x - half:.1f} {SHORE} A{size} {size} 0 {int(y < SHORE)} 1 {x + half:.1f} {SHORE} Z",
            colour,
        )

    def mountain(self, colour, far, x, top, half):
        colour = mix(colour, self.haze, far)
        high = SHORE - top
        fold = [(x, top)]
        fold += [(x + half * lean, top + high * down) for lean, down in ((0.14, 0.3), (-0.04, 0.6))]
        fold.append((x + half * 0.2, SHORE))
        self.fill(polygon([(x - half, SHORE), *fold]), light(colour, 0.16))
        self.fill(polygon([*fold, (x + half, SHORE)]), light(colour, -0.14))
        self.fill(polygon([(x - half, SHORE), fold[2], fold[3]]), light(colour, 0.04))
        self.fill(polygon([fold[1], (x + half, SHORE), fold[3]]), light(colour, -0.2))

    def hills(self, colour, far, tops):
        colour = mix(colour, self.haze, far)
        tops = points(tops)
        foot = 0
        for (x1, y1), (x2, y2) in zip(tops, tops[1:]):
            middle = (x1 + x2) / 2
            self.fill(f"{x1} {y1}, {middle} {SHORE + 4}, {foot} {SHORE + 4}", light(colour, -0.06))
            self.fill(
                f"{x1} {y1}, {x2} {y2}, {middle} {SHORE + 4}", light(colour, 0.12 if y2 < y1 else 0)
            )
            foot = middle
        self.fill(f"{x2} {y2}, {x2} {SHORE + 4}, {foot} {SHORE + 4}", light(colour, -0.06))

    def tree(self, x, foot, high, far):
        colour = mix("#2F6B45", self.haze, far)
        self.line(f"M{x} {foot} V{foot - high * 0.2}", mix("#6B4630", self.haze, far), high * 0.06)
        for top, low, half in (0.46, 0.1, 0.26), (0.74, 0.34, 0.21), (1, 0.6, 0.15):
            tip, hem, fold = foot - high * top, foot - high * low, foot - high * (low - 0.04)
            self.fill(f"{x} {tip}, {x - high * half} {hem}, {x} {fold}", light(colour, 0.2))
            self.fill(f"{x} {tip}, {x + high * half} {hem}, {x} {fold}", light(colour, -0.25))

    def reed(self, x, high, lean):
        tip, top = x + lean, HEIGHT - high
        self.line(f"M{x} {HEIGHT} Q{x} {HEIGHT - high * 0.5} {tip} {top - 12}", "#5F7A34", 3)
        self.fill(
            f"{tip - 4} {top}, {tip + 4} {top}, {tip + 4} {top + 22}, {tip - 4} {top + 22}",
            "#7A4228",
        )
        self.fill(
            f"{tip - 4} {top}, {tip} {top}, {tip} {top + 22}, {tip - 4} {top + 22}", "#A4603A"
        )

    def dome(self, x, base, wide, high, colour, far=0, seed=1, sides=7):
        """What is round or rough and stands on its base: rocks, bushes, clouds, isles, ice."""
        random = Random(seed)
        colour = mix(colour, self.haze, far)
        rim, top = [], []
        for i in range(sides + 1):
            angle = pi * i / sides
            reach = 1 if i in (0, sides) else random.uniform(0.86, 1.06)
            across, up = -cos(angle) * reach, sin(angle) * reach
            rim.append((x + across * wide / 2, base - up * high))
            top.append((x + (across * 0.5 - 0.06) * wide / 2, base - (0.3 + up * 0.42) * high))
        self.fill(polygon(rim), colour)
        for i in range(sides):
            angle = pi * (i + 0.5) / sides
            tone = 0.24 * (cos(angle) * 0.8 + sin(angle) * 0.7) + random.uniform(-0.05, 0.05)
            self.fill(polygon([rim[i], rim[i + 1], top[i]]), light(colour, tone + 0.05))
            self.fill(polygon([rim[i + 1], top[i + 1], top[i]]), light(colour, tone - 0.03))
        foot = x + wide * random.uniform(-0.1, 0.1), base
        for i, tone in enumerate((0.2, 0.13, 0.17, 0.08, 0.02, -0.03, -0.08)[:sides]):
            self.fill(polygon([top[i], top[i + 1], foot]), light(colour, tone))

    def crown(self, x, y, size, colour, far=0, seed=1):
        """The leaves of a broad tree."""
        random = Random(seed)
        colour = mix(colour, self.haze, far)
        rim, heart = [], []
        for i in range(9):
            angle = 2 * pi * i / 9 + 0.3
            reach = size * random.uniform(0.88, 1.1)
            rim.append((x + cos(angle) * reach, y + sin(angle) * reach * 0.82))
            heart.append(
                (
                    x - size * 0.12 + cos(angle) * reach * 0.5,
                    y - size * 0.14 + sin(angle) * reach * 0.4,
                )
            )
        self.fill(polygon(rim), colour)
        for i in range(9):
            j, angle = (i + 1) % 9, 2 * pi * (i + 0.5) / 9 + 0.3
            tone = -0.26 * (cos(angle) * 0.6 + sin(angle) * 0.8) + random.uniform(-0.05, 0.05)
            self.fill(polygon([rim[i], rim[j], heart[i]]), light(colour, tone))
            self.fill(polygon([rim[j], heart[j], heart[i]]), light(colour, tone * 0.6))
        middle = x - size * 0.16, y - size * 0.2
        for i in range(9):
            tone = 0.17 - 0.1 * (cos(2 * pi * i / 9) * 0.6 + sin(2 * pi * i / 9) * 0.8)
            self.fill(polygon([heart[i], heart[(i + 1) % 9], middle]), light(colour, tone))

    def veil(self, shape, colour, dense):
        """What shows the things behind it: mist, beams, reflections."""
        self.front.append(f'<path d="{outline(shape)}" fill="{colour}" fill-opacity="{dense}"/>')

    def glints(self, colour, places):
        """Light on the water: "x y length"."""
        for x, y, long in points(places):
            thick = 0.8 + (y - SHORE) / 60
            self.fill(f"{x - long} {y}, {x} {y - thick}, {x + long} {y}, {x} {y + thick}", colour)
