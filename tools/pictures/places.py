"""Views of the areas: low-poly, lit from the upper left, far things faded."""

from random import Random

from drawing import Picture, light, mix, picture, points, polygon

WIDTH, HEIGHT, SHORE = 512, 288, 150


class View(Picture):
    def __init__(self, sky, haze, water):
        super().__init__(WIDTH, HEIGHT)
        self.haze = haze
        self.behind.append(
            '<defs><linearGradient id="sky" gradientUnits="userSpaceOnUse" '
            f'x1="0" y1="0" x2="0" y2="{SHORE}"><stop offset="0" stop-color="{sky}"/>'
            f'<stop offset="1" stop-color="{haze}"/></linearGradient></defs>'
        )
        self.fill(f"0 0, {WIDTH} 0, {WIDTH} {SHORE}, 0 {SHORE}", "url(#sky)")
        self.water(water)

    def water(self, colour):
        """A net of facets that grow towards the viewer."""
        random = Random(5)
        self.fill(f"0 {SHORE}, {WIDTH} {SHORE}, {WIDTH} {HEIGHT}, 0 {HEIGHT}", colour)
        rows = []
        for y in 150, 156, 164, 175, 189, 207, 230, 258, 292:
            shift, wobble = random.uniform(-60, 0), (y - SHORE) / 14
            rows.append(
                [
                    (shift + 64 * i + random.uniform(-16, 16), y + random.uniform(-wobble, wobble))
                    for i in range(11)
                ]
            )
        for upper, lower in zip(rows, rows[1:]):
            far = (HEIGHT - upper[0][1]) / (HEIGHT - SHORE)
            tone = mix(colour, self.haze, max(0, far) * 0.6)
            self.fill(polygon(upper + lower[::-1]), tone)
            for i in range(10):
                for corners in (
                    [upper[i], upper[i + 1], lower[i]],
                    [upper[i + 1], lower[i + 1], lower[i]],
                ):
                    self.fill(polygon(corners), light(tone, random.uniform(-0.12, 0.12)))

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


@picture("info_1")
def reed_lake():
    v = View("#4E9ADB", "#CDE6F2", "#1F7396")
    for x, top, half in points("60 84 90, 228 88 100, 440 80 110, 140 56 110, 340 64 110"):
        v.mountain("#7FA3A8", 0.45, x, top, half)
    v.hills(
        "#6FA05A",
        0.25,
        "0 112, 60 104, 130 124, 190 140, 256 147, 320 140, 390 118, 450 106, 512 116",
    )
    for x, high in points(
        "14 52, 40 40, 66 58, 92 42, 120 34, 150 26, 360 26, 388 40, 414 54, 444 44, 470 60, 500 50"
    ):
        v.tree(x, 154, high, 0.15)
    v.fill("512 214, 398 222, 300 268, 290 288, 512 288", "#8A5F3C")
    v.fill("512 214, 398 222, 384 230, 512 224", "#B98555")
    v.line("M470 226 L430 288 M430 226 L372 288 M398 224 L316 288", "#5E3F28", 3)
    for x, high, lean in points(
        "10 92 -2, 26 130 6, 44 82 4, 62 112 10, 84 70 8, 106 94 14, 128 52 8"
    ):
        v.reed(x, high, lean)
    v.line("M212 222 Q240 232 268 222", "#E6F6FC", 2.5)
    v.fill("240 184, 252 216, 246 224, 234 224, 228 216", "#F2503C")
    v.fill("240 184, 240 224, 252 216", "#C23A2A")
    v.fill("238 168, 242 168, 244 194, 236 194", "#FFD666")
    return v


@picture("info_27")
def challenge_waters():
    v = View("#4A3F8C", "#FFB27A", "#34508C")
    v.fill("M256 44 A48 48 0 1 0 256.1 44 Z", "#FFE3A0")
    for x, top, half in (120, 66, 90), (40, 36, 110), (392, 60, 90), (470, 24, 120):
        v.mountain("#5A4A86", 0.3, x, top, half)
    for x, top, half in (10, 92, 70), (90, 116, 50), (500, 84, 80), (418, 118, 46):
        v.mountain("#3E3560", 0.05, x, top, half)
    v.fill("M0 150 H512 V152 H0 Z", "#FFD9A0")
    v.show("I_F_49", "translate(163 170) rotate(-52) scale(0.72)")
    for x, y, size in points("158 198 7, 176 182 5, 262 196 7, 250 176 5, 142 184 4, 282 182 4"):
        v.disc(x, y, size, "#E6F6FC")
    v.fill("128 222, 158 200, 176 212, 208 196, 242 212, 264 198, 296 222, 212 238", "#E6F6FC")
    v.fill("128 222, 212 216, 296 222, 212 238", "#A9CBE6")
    return v
