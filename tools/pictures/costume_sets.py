"""The seven sets of clothes: two colours of cloth, what edges it and what adorns it."""

from drawing import OUTLINE, circle, light, number, points


class Worn:
    """The clothes that everybody has: faded and mended."""

    main, accent = "#A8977A", "#7C6B58"
    wood = "#C08A4E"  # what furniture is built of
    sole = "#54483E"

    def hem(self, p, corners):
        """An edge of another cloth, from its upper left corner on."""
        p.solid(corners, self.accent)
        p.inner(corners, self.accent, 2)
        a, b, c, d = points(corners)
        p.fill(
            f"{a[0]} {a[1]}, {a[0] * 0.6 + b[0] * 0.4} {a[1] * 0.6 + b[1] * 0.4}, "
            f"{d[0] * 0.6 + c[0] * 0.4} {d[1] * 0.6 + c[1] * 0.4}, {d[0]} {d[1]}",
            light(self.accent, 0.4),
        )

    def cloth(self, p, rows):
        """The cloth's pattern on rows: their height, left and right end."""

    def mark(self, p, x, y):
        with p.placed(f"translate({x} {y}) rotate(-12)"):
            p.fill("-12 -11, 12 -11, 12 11, -12 11", "#D8C39A")
            stitches = "M-12 -7 H-17 M-12 5 H-17 M12 -7 H17 M12 5 H17 M-5 -11 V-16 M6 11 V16"
            p.line(stitches, "#4A3C2E", 3)


class Riverside(Worn):
    """Pockets for everything."""

    main, accent = "#86A03E", "#FF9430"
    sole = "#E8EEF2"

    def mark(self, p, x, y):
        with p.placed(f"translate({x} {y})"):
            p.inner("-14 -10, 14 -10, 14 14, -14 14", light(self.main, 0.3), 2)
            p.fill("-14 -10, 14 -10, 14 0, -14 0", self.accent)
            p.disc(0, 5, 3, OUTLINE)


class Harbour(Worn):
    main, accent = "#3558B8", "#F4F8FB"
    sole = "#F0443A"

    def cloth(self, p, rows):
        for y, left, right in rows:
            p.line(f"M{left + 3} {y} H{right - 3}", self.accent, 6)

    def mark(self, p, x, y):
        pass


class Storm(Worn):
    """Oilskin: it shines, and closes with clasps."""

    main, accent = "#FFC81F", "#45607A"
    sole = "#45607A"
    wood = "#6A8098"

    def cloth(self, p, rows):
        left = rows[0][1]
        p.line(f"M{left + 7} {rows[0][0]} V{rows[-1][0]}", "#FFFBE0", 5)

    def mark(self, p, x, y):
        for below in -9, 9:
            p.inner(
                f"{x - 13} {y + below - 4}, {x + 13} {y + below - 4}, {x + 13} {y + below + 4}, "
                f"{x - 13} {y + below + 4}",
                self.accent,
                1.5,
            )
            p.disc(x, y + below, 4, "#E8F2FA")


class Polar(Worn):
    """Edged with fur."""

    main, accent = "#74C4F2", "#FFFFFF"
    sole = "#4A7FB8"
    wood = "#DCEAF5"

    def hem(self, p, corners):
        a, b, c, d = points(corners)
        start, end = [((m[0] + n[0]) / 2, (m[1] + n[1]) / 2) for m, n in ((a, d), (b, c))]
        thick = max(abs(d[1] - a[1]), abs(d[0] - a[0])) * 0.62
        steps = max(2, round(abs(end[0] - start[0]) / thick / 1.1))
        places = [
            (start[0] + (end[0] - start[0]) * i / steps, start[1] + (end[1] - start[1]) * i / steps)
            for i in range(steps + 1)
        ]
        for x, y in places:
            p.solid(circle(x, y, thick), "#C4DCEE")
        for x, y in places:
            p.disc(x - 1.5, y - 2, thick * 0.8, "#FFFFFF")

    def mark(self, p, x, y):
        p.line(
            f"M{x} {y - 13} V{y + 13} M{x - 11} {y - 7} L{x + 11} {y + 7} M{x - 11} {y + 7} "
            f"L{x + 11} {y - 7}",
            "#FFFFFF",
            4,
        )


class Captain(Worn):
    """Dark red with gold braid."""

    main, accent = "#B8242F", "#FFC93A"
    sole = "#3A2A34"
    wood = "#8A4A2A"

    def cloth(self, p, rows):
        for y, left, right in rows:
            middle = (left + right) / 2
            reach = (right - left) * 0.3
            p.line(f"M{number(middle - reach)} {y} H{number(middle + reach)}", self.accent, 4)
            p.disc(middle, y, 4.5, "#FFE9A0")

    def mark(self, p, x, y):
        pass


class SeaKing(Worn):
    """Scales, gold and pearls."""

    main, accent = "#12A598", "#FFC93A"
    sole = None  # the same as what edges it
    wood = "#FFC93A"

    def hem(self, p, corners):
        super().hem(p, corners)
        a, b, c, d = points(corners)
        for share in 0.2, 0.5, 0.8:
            x = (a[0] + d[0]) / 2 * (1 - share) + (b[0] + c[0]) / 2 * share
            y = (a[1] + d[1]) / 2 * (1 - share) + (b[1] + c[1]) / 2 * share
            p.disc(x, y, 4, "#FFFFFF")

    def cloth(self, p, rows):
        for i, (y, left, right) in enumerate(rows):
            count = int((right - left) / 12)
            start = (left + right) / 2 - count * 6 + i % 2 * 6
            p.line(f"M{number(start)} {y - 3}" + "q6 10 12 0" * (count - i % 2), "#8CF5D8", 3.5)

    def mark(self, p, x, y):
        p.inner(f"{x} {y - 13}, {x + 11} {y}, {x} {y + 13}, {x - 11} {y}", "#FF5A8A", 3)
        p.fill(f"{x} {y - 13}, {x} {y}, {x - 11} {y}", "#FFC4D8")


SETS = [Worn(), Riverside(), Harbour(), Storm(), Polar(), Captain(), SeaKing()]
WORN, RIVERSIDE, HARBOUR, STORM, POLAR, CAPTAIN, SEA_KING = SETS
