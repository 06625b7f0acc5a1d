"""Fish, seen from the side and swimming to the right."""

from drawing import OUTLINE, Picture, light, picture, points, polygon, polyline


class Fish(Picture):
    """Its body is a list of "x top bottom" from the root of the tail to the snout. A place on it is
    "x down", where down goes from 0 at the back to 1 at the belly."""

    def __init__(self, body, colours, rows=(0.3, 0.72)):
        super().__init__(256, 128)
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

    def places(self, text):
        return [self.at(x, down) for x, down in points(text)]

    def fan(self, base, tips, colour):
        """A fin whose rays go from the points of its base to the tips."""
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
        self.fill(polygon(self.places(places)), colour)

    def stroke(self, colour, width, places):
        self.line(polyline(self.places(places)), colour, width)

    def spots(self, colour, size, down, *starts):
        for x in starts:
            x, y = self.at(x, down)
            self.fill(
                f"M{x - size} {y:.1f} l{size} {-size} l{size} {size} l{-size} {size} Z", colour
            )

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
        x, y = self.at(x, down)
        root, end, low = (x, y - 5), (x - length, y + drop * 0.5), (x - length * 0.75, y + drop)
        whole = polygon([root, end, low, (x, y + 6)])
        self.line(whole, light(self.colours[1], -0.55), 4)
        self.fill(whole, light(colour, -0.1))
        self.fill(polygon([root, end, low]), light(colour, 0.35))

    def eye(self, x, down, radius=7, ring="#FFF3C4"):
        x, y = self.at(x, down)
        self.disc(x, y, radius + 2.5, OUTLINE)
        self.disc(x, y, radius, ring)
        self.disc(x + 1, y, radius * 0.62, OUTLINE)
        self.disc(x - radius * 0.2, y - radius * 0.3, radius * 0.26, "#FFFFFF")

    def mouth(self, places, width=4):
        self.stroke(OUTLINE, width, places)


# Small ones


@picture("I_F_1")
def pale_chub():
    f = Fish(
        "54 56 72, 80 50 78, 108 43 84, 136 39 87, 164 39 86, 192 43 82, 218 51 76, 236 60 70",
        "#3E7C86 #A8D6DC #F6EEE4",
        rows=(0.28, 0.74),
    )
    f.tail("#F0A04B", "12 30, 30 54, 34 64, 30 74, 12 98")
    f.fin("#E9B36A", "114 6 16, 126 20 14, 142 24 6, 146 2 2")
    f.fin("#F2762E", "74 10 18, 84 26 20, 96 32 18, 106 28 12, 112 4 2", below=True)
    f.fin("#F0A04B", "136 8 14, 146 16 14, 154 2 2", below=True)
    f.skin()
    f.patch("#F59A8E", "70 0.62, 182 0.66, 182 0.8, 70 0.78")
    f.bars("#2F8FB8", 13, 0.24, 0.8, 78, 96, 114, 132, 150, 168)
    f.gill(194)
    f.arm("#F0A04B", 186, 0.72, 26, 14)
    f.eye(210, 0.38, 7)
    f.mouth("234 0.62, 221 0.7")
    return f


@picture("I_F_2")
def topmouth_gudgeon():
    f = Fish(
        "54 57 73, 84 52 79, 114 45 85, 144 42 87, 172 44 85, 200 49 79, 222 54 72, 236 57 64",
        "#7F6F3E #D9C88C #F7F0D4",
    )
    fin = "#C9B878"
    f.tail(fin, "14 36, 30 56, 34 65, 30 74, 14 96")
    f.fin(fin, "116 8 14, 128 24 14, 146 30 4, 152 2 2")
    f.fin(fin, "84 8 14, 96 18 12, 104 2 2", below=True)
    f.fin(fin, "128 8 14, 140 18 12, 148 2 2", below=True)
    f.skin()
    f.patch("#3B382F", "54 0.4, 120 0.42, 226 0.42, 226 0.6, 120 0.58, 54 0.6")
    f.scales("#8F7F4A", 82, 190, rows=(0.24, 0.74), step=14)
    f.gill(196)
    f.arm(fin, 188, 0.74, 24, 12)
    f.eye(210, 0.42, 7)
    f.mouth("235 0.2, 224 0.5")
    return f


@picture("I_F_3")
def bitterling():
    f = Fish(
        "62 54 72, 84 42 84, 108 28 96, 134 21 102, 160 23 99, 184 33 90, 206 46 80, 222 57 70",
        "#3E7FA0 #B9DCEA #F9C6CC",
        rows=(0.28, 0.66),
    )
    f.tail("#9DBFCC", "18 30, 36 52, 40 63, 36 74, 18 96")
    f.fin("#E2574C", "98 6 14, 114 12 14, 132 13 10, 146 12 4, 150 2 0")
    f.fin("#E2574C", "88 6 12, 100 14 14, 114 18 12, 126 14 6, 130 2 0", below=True)
    f.skin()
    f.patch("#0E93A8", "62 0.24, 100 0.38, 154 0.46, 100 0.56, 62 0.78")
    f.scales("#7FB2C8", 100, 174, rows=(0.22, 0.4, 0.58), step=16)
    f.gill(182)
    f.arm("#F0A7A0", 174, 0.66, 26, 14)
    f.eye(198, 0.36, 8, "#FF7A5C")
    f.mouth("221 0.56, 210 0.7")
    return f


@picture("I_F_4")
def loach():
    f = Fish(
        "46 60 76, 68 65 86, 92 66 92, 116 61 90, 140 52 83, 164 43 74, 188 40 69, 210 44 69, "
        "228 54 70",
        "#7A5A34 #C79A5E #F3DDB2",
        rows=(0.34, 0.74),
    )
    fin = "#B98A50"
    f.tail(fin, "20 40, 12 54, 10 66, 14 80, 24 92")
    f.fin(fin, "104 6 10, 116 18 10, 132 18 4, 138 2 0")
    f.fin(fin, "80 6 10, 92 14 8, 100 2 0", below=True)
    f.barbel("#C79A5E", "226 60", "244 66", "244 84")
    f.barbel("#C79A5E", "222 64", "234 74", "230 92")
    f.barbel("#C79A5E", "214 66", "218 78", "212 92")
    f.skin()
    f.spots("#5A3D22", 7, 0.2, *range(64, 200, 22))
    f.spots("#5A3D22", 5, 0.54, *range(54, 190, 22))
    f.gill(196)
    f.arm(fin, 190, 0.74, 22, 12)
    f.eye(212, 0.34, 5)
    f.mouth("226 0.7, 216 0.82")
    return f


# Others


@picture("I_F_29")
def yellow_catfish():
    f = Fish(
        "54 56 72, 80 51 78, 108 44 84, 136 36 89, 162 34 92, 190 41 90, 214 51 86, 234 64 80",
        "#C28A1C #F2C53A #FFF0B0",
        rows=(0.3, 0.74),
    )
    fin = "#B07A1E"
    f.tail(fin, "12 24, 34 54, 38 64, 34 74, 12 104")
    f.fin(fin, "66 4 8, 76 14 12, 94 4 0")
    f.fin(fin, "124 6 12, 134 20 12, 152 26 8, 156 2 0")
    f.fin(fin, "70 6 10, 82 16 12, 102 16 8, 108 2 0", below=True)
    f.barbel("#F2C53A", "226 66", "244 56", "240 32")
    f.barbel("#F2C53A", "230 76", "248 84", "244 108")
    f.barbel("#F2C53A", "214 84", "224 98", "214 114")
    f.skin()
    f.patch("#5B3B14", "66 0, 96 0, 88 0.62, 74 0.62")
    f.patch("#5B3B14", "116 0, 156 0, 146 0.66, 126 0.66")
    f.patch("#5B3B14", "184 0, 212 0, 204 0.34, 190 0.5")
    f.gill(190)
    f.arm(fin, 184, 0.78, 34, 14)
    f.eye(214, 0.38, 5.5)
    f.mouth("233 0.6, 214 0.72")
    return f


@picture("I_F_32")
def catfish():
    f = Fish(
        "40 58 70, 70 52 76, 100 45 82, 130 38 88, 160 33 94, 188 33 98, 212 40 98, 232 52 92, "
        "240 64 82",
        "#3E505E #71899A #E4E6D2",
        rows=(0.36, 0.72),
    )
    fin = "#587080"
    f.tail(fin, "18 44, 12 56, 12 68, 20 82")
    f.fin(fin, "140 6 10, 148 20 10, 160 18 2, 162 2 0")
    f.fin(fin, "46 10 8, 64 16 10, 84 18 10, 104 18 10, 124 18 10, 140 14 6, 144 2 0", below=True)
    f.barbel("#9FB2BC", "232 66", "256 24", "206 14", width=5)
    f.barbel("#9FB2BC", "230 84", "246 104", "224 116", width=5)
    f.barbel("#9FB2BC", "210 92", "212 110", "192 116", width=5)
    f.skin()
    f.spots("#3E505E", 6, 0.5, *range(66, 180, 24))
    f.gill(184)
    f.arm(fin, 178, 0.74, 32, 14)
    f.eye(216, 0.26, 5)
    f.mouth("240 0.5, 222 0.66, 204 0.66", width=5)
    return f


@picture("I_F_37")
def rainbow_trout():
    f = Fish(
        "54 52 74, 82 46 80, 110 39 87, 138 34 91, 166 34 91, 194 39 87, 218 49 80, 238 61 74",
        "#4F8A5B #C9D8C0 #FBF6EC",
        rows=(0.34, 0.74),
    )
    fin = "#7FA06A"
    f.tail(fin, "16 24, 26 46, 28 63, 26 80, 16 102")
    f.fin("#E8836A", "72 4 8, 80 14 12, 90 2 0")
    f.fin(fin, "112 8 14, 124 22 12, 146 22 4, 150 2 0")
    f.fin("#F0A080", "82 8 10, 92 18 12, 104 2 0", below=True)
    f.fin("#F0A080", "126 8 12, 136 16 12, 146 2 0", below=True)
    f.skin()
    f.patch("#F0597C", "54 0.42, 130 0.4, 226 0.42, 226 0.66, 130 0.64, 54 0.62")
    f.patch("#FF8FA6", "54 0.42, 130 0.4, 226 0.42, 130 0.5")
    f.spots("#1E3A2C", 4, 0.12, *range(72, 200, 18))
    f.spots("#1E3A2C", 4, 0.28, *range(64, 200, 18))
    f.gill(196)
    f.arm("#F0A080", 188, 0.8, 26, 12)
    f.eye(212, 0.34, 6.5)
    f.mouth("237 0.6, 212 0.78")
    return f


@picture("I_F_40")
def eel():
    f = Fish(
        "14 63 65, 33 73 84, 52 79 97, 71 77 102, 90 65 97, 109 50 85, 128 35 69, 147 26 56, "
        "166 24 52, 185 29 60, 204 40 75, 223 60 86, 242 80 90",
        "#4A5A2E #7E8C3E #F5DF7A",
        rows=(0.4, 0.68),
    )
    fin = "#5C6A3A"
    f.fin(fin, "14 1 4, 33 7 4, 52 7 4, 71 7 4, 90 7 4, 109 7 4, 128 7 4, 147 7 4, 156 1 0")
    f.fin(fin, "14 1 4, 33 7 4, 52 7 4, 71 7 4, 90 7 4, 109 7 4, 128 7 4, 140 1 0", below=True)
    f.skin()
    f.gill(204)
    f.arm(fin, 200, 0.62, 20, 10)
    f.eye(222, 0.32, 5)
    f.mouth("240 0.55, 222 0.74")
    return f


# Crucian carp: one shape, told apart by their colours


def crucian(colours, fin, scale):
    f = Fish(
        "56 52 76, 80 40 86, 106 26 98, 134 20 104, 162 24 102, 188 36 94, 210 49 84, 228 60 74",
        colours,
    )
    f.tail(fin, "12 24, 30 50, 34 64, 30 78, 12 104")
    f.fin(fin, "84 6 10, 102 12 11, 124 12 11, 146 12 11, 162 11 6, 168 2 0")
    f.fin(fin, "84 6 10, 94 16 12, 108 2 0", below=True)
    f.fin(fin, "130 4 12, 142 13 12, 154 2 0", below=True)
    f.skin()
    f.scales(scale, 84, 178, step=16)
    f.gill(186)
    f.arm(fin, 178, 0.74, 26, 14)
    f.eye(203, 0.36, 7.5)
    f.mouth("227 0.5, 216 0.7")
    return f


@picture("I_F_41")
def crucian_carp():
    return crucian("#4E5230 #94853F #E8D69C", "#5F5B34", "#5D5426")


@picture("I_F_42")
def white_crucian_carp():
    return crucian("#9AA7A4 #EEF0E6 #FFFFFF", "#D7B9A8", "#B4BDB6")


@picture("I_F_43")
def golden_crucian_carp():
    f = crucian("#E8701A #FFB21F #FFE98C", "#F2571E", "#D9780F")
    f.glint(120, 44, 13)
    f.glint(158, 70, 8)
    return f


@picture("I_F_44")
def silver_crucian_carp():
    f = crucian("#3A5F94 #8FB4DE #E6F2FF", "#4A74A8", "#EAF5FF")
    f.glint(120, 44, 13)
    f.glint(158, 70, 8)
    return f


# Big ones


def carp(colours, fin):
    f = Fish(
        "54 52 76, 78 43 84, 106 32 94, 136 26 99, 164 28 98, 190 35 92, 214 48 85, 230 60 80, "
        "238 68 76",
        colours,
    )
    back, side, _ = f.colours
    f.tail(fin, "12 22, 30 50, 34 64, 30 78, 12 106")
    f.fin(light(back, 0.15), "90 7 10, 110 11 10, 134 13 10, 156 18 8, 166 2 0")
    f.fin(fin, "84 6 10, 96 18 14, 106 2 0", below=True)
    f.fin(fin, "134 6 12, 148 17 14, 160 2 0", below=True)
    f.barbel(side, "222 78", "230 88", "222 101")
    f.barbel(side, "234 74", "246 80", "242 95")
    f.skin()
    return f


def carp_face(f, fin):
    f.gill(190)
    f.arm(fin, 182, 0.76, 28, 14)
    f.eye(208, 0.34)
    f.mouth("237 0.6, 224 0.72")
    return f


@picture("I_F_45")
def common_carp():
    f = carp("#6E6A2E #C79A3A #F5E1A0", "#D2602A")
    f.scales("#80621F", 76, 180)
    return carp_face(f, "#D2602A")


@picture("I_F_46")
def mirror_carp():
    f = carp("#5E4A38 #A47E5A #EBCFA8", "#8A5A3C")
    for x, down, size in points(
        "76 0.5 9, 98 0.46 11, 122 0.5 12, 148 0.46 12, 172 0.5 10, "
        "104 0.14 8, 128 0.13 8, 152 0.13 8, 174 0.16 7"
    ):
        x, y = f.at(x, down)
        f.disc(x, y, size + 2, "#5A3C22")
        f.disc(x, y, size, "#F7D77A")
        f.fill(f"M{x - size} {y:.1f} A{size} {size} 0 0 1 {x} {y - size:.1f} V{y:.1f} Z", "#FFF4C4")
    return carp_face(f, "#8A5A3C")


@picture("I_F_47")
def grass_carp():
    f = Fish(
        "54 54 74, 82 49 80, 110 43 86, 138 39 90, 166 39 90, 194 42 87, 218 50 82, 234 60 76, "
        "240 66 73",
        "#4C7A34 #A8C65A #F2F5C8",
    )
    fin = "#5F8A3E"
    f.tail(fin, "12 24, 30 51, 34 64, 30 77, 12 104")
    f.fin(fin, "122 6 12, 132 24 12, 150 20 4, 154 2 0")
    f.fin(fin, "78 6 10, 88 18 12, 98 2 0", below=True)
    f.fin(fin, "128 6 12, 140 17 12, 150 2 0", below=True)
    f.skin()
    f.scales("#4F7430", 72, 188, rows=(0.16, 0.34, 0.52, 0.7), step=14, width=3)
    f.gill(198)
    f.arm(fin, 190, 0.78, 28, 14)
    f.eye(216, 0.42, 6)
    f.mouth("239 0.5, 224 0.66")
    return f


@picture("I_F_48")
def bluegill():
    f = Fish(
        "66 52 74, 86 36 88, 110 24 101, 138 19 107, 164 23 104, 188 36 94, 208 50 82, 222 60 74",
        "#2E5A58 #5FA08A #FF9A2E",
        rows=(0.32, 0.62),
    )
    fin = "#3E7A78"
    f.tail(fin, "24 30, 38 50, 42 63, 38 76, 24 96")
    f.fin(fin, "84 4 16, 98 10 16, 116 8 10")
    f.fin(fin, "114 8 10, 128 10 8, 144 10 6, 158 10 2, 166 2 0")
    f.fin(fin, "86 6 16, 100 12 14, 116 8 8, 122 2 0", below=True)
    f.skin()
    f.bars("#1F4244", 12, 0, 0.72, 88, 108, 128, 148, 168)
    f.patch("#3FA0E8", "186 0.56, 222 0.6, 208 0.84, 188 0.82")
    f.gill(184)
    x, y = f.at(178, 0.42)
    f.disc(x, y, 9, "#0F1F2F")
    f.arm("#E8B04A", 174, 0.64, 30, 14)
    f.eye(200, 0.34, 7.5, "#FFB08A")
    f.mouth("221 0.5, 212 0.66")
    return f


@picture("I_F_49")
def largemouth_bass():
    f = Fish(
        "52 53 74, 78 46 80, 106 38 88, 134 32 94, 162 31 97, 188 35 97, 212 43 94, 232 54 90, "
        "242 64 86",
        "#3F6B2E #A3BF5A #F8F6DC",
        rows=(0.34, 0.66),
    )
    fin = "#5E8440"
    f.tail(fin, "14 28, 26 48, 30 63, 26 78, 14 100")
    f.fin(fin, "82 6 14, 94 18 14, 112 22 6, 118 2 0")
    f.fin(fin, "120 10 8, 134 16 8, 150 18 6, 166 12 4, 172 2 0")
    f.fin(fin, "82 6 12, 94 18 12, 108 2 0", below=True)
    f.fin(fin, "146 4 12, 158 14 12, 168 2 0", below=True)
    f.skin()
    f.patch(
        "#24401E",
        "52 0.4, 66 0.3, 80 0.4, 96 0.3, 112 0.4, 128 0.32, 144 0.4, 160 0.32, 178 0.42, "
        "178 0.52, 160 0.62, 144 0.54, 128 0.62, 112 0.54, 96 0.62, 80 0.56, 66 0.64, 52 0.58",
    )
    f.gill(186)
    f.arm(fin, 178, 0.7, 28, 14)
    f.patch("#8A2E2E", "242 0.3, 198 0.56, 206 0.8, 240 0.74")
    f.mouth("241 0.26, 198 0.56, 206 0.8, 240 0.76", width=4.5)
    f.eye(206, 0.22, 7)
    return f


@picture("I_F_50")
def snakehead():
    f = Fish(
        "42 56 76, 70 52 80, 100 48 84, 130 45 87, 160 44 88, 186 44 87, 210 48 84, 230 56 80, "
        "242 64 75",
        "#57492C #A98F55 #E8D9AE",
        rows=(0.3, 0.74),
    )
    fin = "#7A6A40"
    f.tail(fin, "20 42, 12 54, 10 66, 12 78, 20 90")
    f.fin(fin, "54 14 10, 74 18 10, 94 18 10, 114 18 10, 134 18 10, 154 17 10, 170 10 6, 174 2 0")
    f.fin(fin, "54 12 10, 74 16 10, 94 16 10, 114 16 10, 130 10 6, 134 2 0", below=True)
    f.skin()
    for x in range(58, 184, 25):
        f.patch("#33291A", f"{x - 8} 0.06, {x + 8} 0.06, {x + 11} 0.26, {x} 0.4, {x - 11} 0.26")
        f.patch("#33291A", f"{x + 4} 0.5, {x + 13} 0.44, {x + 21} 0.56, {x + 13} 0.78")
    f.patch("#33291A", "192 0.42, 236 0.4, 236 0.52, 192 0.6")
    f.gill(190)
    f.arm(fin, 184, 0.74, 28, 14)
    f.eye(220, 0.28, 5.5, "#FFD666")
    f.mouth("241 0.5, 226 0.72, 208 0.74", width=5)
    return f


@picture("I_F_51")
def mandarin_fish():
    f = Fish(
        "54 54 76, 80 44 84, 106 31 94, 134 23 101, 160 25 101, 184 36 96, 206 48 90, 226 58 84, "
        "240 66 78",
        "#9C6A1E #E2B04A #FBEBC0",
    )
    fin = "#C08A2E"
    f.tail(fin, "22 36, 14 50, 12 65, 14 80, 22 94")
    f.fin(fin, "78 10 12, 92 16 12, 106 12 6")
    f.fin(fin, "104 8 14, 118 14 12, 134 14 10, 150 14 8, 162 10 4, 168 2 0")
    f.fin(fin, "84 6 12, 96 18 12, 112 2 0", below=True)
    f.fin(fin, "146 4 12, 158 14 12, 168 2 0", below=True)
    f.skin()
    dark = "#4A2A12"
    f.patch(dark, "64 0.1, 86 0.04, 90 0.4, 74 0.56")
    f.patch(dark, "104 0, 132 0, 126 0.3, 134 0.56, 118 0.68, 108 0.36")
    f.patch(dark, "146 0, 168 0, 166 0.36, 152 0.5")
    f.spots(dark, 6, 0.74, 76, 98, 144)
    f.spots(dark, 6, 0.62, 164)
    f.patch(dark, "184 0, 196 0.04, 238 0.4, 236 0.52")
    f.gill(186)
    f.arm(fin, 178, 0.74, 28, 14)
    f.eye(207, 0.28, 6.5, "#FFD666")
    f.mouth("239 0.34, 226 0.62, 208 0.74", width=5)
    return f


@picture("I_F_52")
def silver_carp():
    f = Fish(
        "54 52 72, 80 44 82, 108 35 94, 136 30 102, 164 30 103, 190 34 98, 214 42 88, 232 50 76, "
        "240 56 68",
        "#5E7478 #BECBCB #F5F8F6",
        rows=(0.24, 0.6),
    )
    fin = "#6F8488"
    f.tail(fin, "10 20, 30 48, 34 62, 30 76, 10 104")
    f.fin(fin, "116 4 12, 126 20 12, 142 18 4, 146 2 0")
    f.fin(fin, "76 6 12, 88 18 14, 108 14 8, 114 2 0", below=True)
    f.fin(fin, "132 4 12, 144 14 12, 154 2 0", below=True)
    f.skin()
    f.stroke("#7E9294", 3, "60 0.5, 100 0.5, 140 0.46, 186 0.36")
    f.gill(186)
    f.arm(fin, 178, 0.74, 30, 12)
    f.eye(212, 0.68, 6.5)
    f.mouth("239 0.2, 228 0.56", width=4.5)
    return f


@picture("I_F_55")
def sturgeon():
    f = Fish(
        "44 50 62, 70 50 72, 98 47 80, 126 44 86, 154 42 89, 180 44 88, 204 50 83, 226 58 76, "
        "246 62 68",
        "#46535E #8A97A0 #F2EEE2",
        rows=(0.4, 0.74),
    )
    fin = "#5C6B78"
    f.tail(fin, "8 20, 22 44, 32 58, 30 70, 22 88")
    f.fin(fin, "60 6 12, 70 20 14, 88 16 6, 92 2 0")
    f.fin(fin, "58 6 12, 70 18 14, 84 2 0", below=True)
    f.fin(fin, "100 4 12, 112 14 12, 122 2 0", below=True)
    f.barbel("#8A97A0", "230 72", "236 80", "232 92")
    f.barbel("#8A97A0", "218 76", "224 84", "218 96")
    for x in range(100, 196, 19):
        f.fin("#D9D3BE", f"{x - 9} 0 0, {x} 9 4, {x + 9} 0 0")
    f.skin()
    for x in range(64, 192, 18):
        f.patch("#F2EAD0", f"{x - 8} 0.5, {x} 0.38, {x + 7} 0.5, {x} 0.62")
        f.patch("#B9B39E", f"{x - 8} 0.5, {x + 7} 0.5, {x} 0.62")
    f.gill(194)
    f.arm(fin, 186, 0.8, 34, 12)
    f.eye(210, 0.4, 5)
    f.mouth("212 0.88, 204 0.94")
    return f
