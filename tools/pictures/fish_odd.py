"""What bites too, but is no fish."""

import fish_model
from drawing import Picture, light, picture, polygon
from fish import Fish


@picture("I_F_65")
def squid():
    f = Fish(
        "16 63 67, 34 54 76, 58 45 84, 84 40 89, 110 39 90, 134 42 88, 150 47 82, 158 51 78, "
        "176 49 80, 194 53 76",
        "#C4506E #F09AA4 #FFD9D6",
        rows=(0.34, 0.7),
        thick=0.9,
        centre=-20,
    )
    f.fin("#D96A84", "18 2 -4, 34 26 -6, 50 30 2, 76 16 -4, 96 2 0")
    f.fin("#D96A84", "18 2 -4, 34 26 -6, 50 30 2, 76 16 -4, 96 2 0", below=True)
    for root, bend, tip, width in (
        ("188 58", "216 40", "244 46", 7),
        ("188 72", "216 92", "240 84", 7),
        ("190 61", "214 52", "236 60", 8),
        ("190 69", "214 78", "232 72", 8),
        ("186 55", "214 22", "246 22", 5),
        ("186 75", "214 108", "244 106", 5),
    ):
        f.barbel("#F09AA4", root, bend, tip, width=width)
    f.fill("M240 14 l10 6 -6 10 -8 -6 Z M238 98 l10 6 -4 10 -10 -4 Z", "#D96A84")
    f.skin()
    f.spots("#A83A5A", 4.5, 0.2, 48, 68, 88, 108, 128)
    f.spots("#A83A5A", 3.5, 0.44, 58, 78, 98, 118)
    f.patch("#C4506E", "148 0, 160 0, 156 0.5, 160 1, 148 1, 152 0.5")
    f.eye(174, 0.5, 9, "#B9F2E0")
    return f


def save(name, body, limbs, mouth):
    """Every other limb moves with the middle, the rest with the tail."""

    def piece(name, shapes, inner):
        shapes = ['<part scale="0.001">', *("  " + shape for shape in shapes), "</part>"]
        lines = ["  " + line for line in [*shapes, *inner]]
        return [f'<model name="{name}">', *lines, "</model>"]

    top = piece("Top", body, [f'<object name="Rod" at="0 0 {mouth / 1000}"/>'])
    middle = piece("Middle", limbs[0], piece("Tail", limbs[1], []))
    lines = ["  " + line for line in top + middle]
    fish_model.save(name.removeprefix("I_"), ['<object name="AllObj">', *lines, "</object>"])


def curve(ends, count=9):
    """Places along a bow that four points draw."""
    for i in range(count):
        t = i / (count - 1)
        shares = (1 - t) ** 3, 3 * t * (1 - t) ** 2, 3 * t * t * (1 - t), t**3
        yield t, *(sum(share * end[axis] for share, end in zip(shares, ends)) for axis in (0, 1))


class Octopus(Picture):
    SKIN, SPOTS, SUCKERS = "#D9482E", "#A82E22", "#FFC9A8"

    def arm(self, ends, width, colour, suckers):
        """Thinner towards its tip; the suckers sit on one of its edges."""
        places = list(curve(ends))
        edges = [], []
        for (t, x1, y1), (_, x2, y2) in zip(places, [*places[1:], places[-1]]):
            length = max(((x2 - x1) ** 2 + (y2 - y1) ** 2) ** 0.5, 1)
            half = width / 2 * (1 - 0.8 * t)
            across = (y1 - y2) / length * half, (x2 - x1) / length * half
            edges[0].append((x1 + across[0], y1 + across[1]))
            edges[1].append((x1 - across[0], y1 - across[1]))
        self.solid(polygon(edges[0] + edges[1][::-1]), colour)
        for i in range(len(places) - 2):
            a, b, c, d = edges[0][i], edges[0][i + 1], edges[1][i + 1], edges[1][i]
            self.fill(polygon([a, b, d]), light(colour, 0.18 if i % 2 else 0.3))
        if suckers:
            for i in range(1, len(places) - 2):
                x, y = (a * 0.3 + b * 0.7 for a, b in zip(edges[0][i], edges[1][i]))
                self.disc(x, y, width * 0.14 * (1.1 - places[i][0]), self.SUCKERS)

    def write(self, name):
        super().write(name)
        head = (
            f'<lathe sides="9" colour="{self.SKIN[1:]}" vary="0.1" '
            'points="0 -8  34 -4  30 14  27 26  36 46  40 66  34 86  18 98  0 102"/>'
        )
        eyes = [
            fish_model.eye((24 * way, 30, 16), (24 * way, 4, 20), 10, "#FFE066") for way in (1, -1)
        ]
        arms = [[], []]
        for i in range(8):
            out = [(0, 6, -12, 26), (30, 2, -16, 24), (58, -12, -28, 18), (82, -24, -36, 13)]
            out += [(102, -20, -28, 8), (114, -6, -11, 4), (112, 4, 4, 0)]
            rings = fish_model.numbers([(x + 14 * (x > 0 and i % 2), *more) for x, *more in out])
            arms[i % 2].append(
                f'<hull turn="0 {45 * i + 22} 0" rows="0.6" vary="0.08" faces="aabb" '
                f'colour="{self.SKIN[1:]} {self.SUCKERS[1:]}" rings="{rings}"/>'
            )
        save(name, [head, *eyes], arms, 40)


@picture("I_F_62")
def octopus():
    p = Octopus(256, 128)
    dark = light(p.SKIN, -0.18)
    for ends in (
        [(112, 84), (70, 70), (60, 40), (26, 52)],
        [(144, 84), (186, 70), (196, 40), (230, 52)],
    ):
        p.arm(ends, 20, dark, False)
    for ends in (
        [(108, 88), (64, 96), (52, 66), (20, 88)],
        [(148, 88), (192, 96), (204, 66), (236, 88)],
        [(114, 92), (84, 122), (56, 96), (46, 114)],
        [(142, 92), (172, 122), (200, 96), (210, 114)],
        [(122, 94), (116, 122), (98, 120), (84, 108)],
        [(134, 94), (140, 122), (158, 120), (172, 108)],
    ):
        p.arm(ends, 21, p.SKIN, True)
    p.solid(
        "128 8, 148 12, 162 26, 166 44, 158 62, 152 78, 146 94, 128 98, 110 94, 104 78, 98 62, "
        "90 44, 94 26, 108 12",
        p.SKIN,
    )
    p.fill("128 8, 108 12, 94 26, 128 36", light(p.SKIN, 0.4))
    p.fill("94 26, 90 44, 98 62, 128 36", light(p.SKIN, 0.25))
    p.fill("128 8, 148 12, 128 36", light(p.SKIN, 0.25))
    p.fill("166 44, 158 62, 152 78, 146 94, 134 66", light(p.SKIN, -0.16))
    p.fill("98 62, 104 78, 110 94, 122 66", light(p.SKIN, 0.12))
    for x, y, r in (112, 24, 4), (126, 18, 3), (142, 26, 4.5), (104, 40, 3), (150, 42, 3):
        p.disc(x, y, r, p.SPOTS)
    for x in (110, 146):
        p.disc(x, 62, 13, "#0F1F2F")
        p.disc(x, 62, 10, "#FFE066")
        p.fill(f"M{x - 7} 60 h14 v5 h-14 Z", "#0F1F2F")
        p.disc(x - 4, 57, 2.4, "#FFFFFF")
    return p


class Crab(Picture):
    """Seen from above; its claws point away from the tail end of the sheet."""

    SHELL, LEG, CLAW, TIP = "#3E7488", "#4FA0D0", "#3A8CD0", "#F0602E"

    def write(self, name):
        super().write(name)
        shell = "-52 12 -6 34  -34 20 -10 58  0 25 -12 66  34 20 -10 58  52 12 -6 34"
        body = [
            f'<hull rows="0.3 0.56" colour="{self.SHELL[1:]} {light(self.SHELL, 0.2)[1:]} E6EEDC" '
            f'vary="0.08" faces="abbbcc baabcc" rings="-74 2 0 0  {shell}  74 2 0 0"/>'
        ]
        for way in (1, -1):
            body.append(fish_model.eye((15 * way, 16, 32), (6 * way, 14, 20), 7, "#FFE066"))
            arm = "0 6 -6 12  34 8 -8 15  44 5 -5 9"
            claw = "0 5 -5 9  14 12 -10 26  34 11 -9 24  40 5 -4 10"
            at = f'at="{46 * way} 2 16"'
            body.append(
                f'<part {at} scale="{way} 1 1"><hull turn="0 -35 0" colour="{self.CLAW[1:]}" '
                f'vary="0.08" rings="{arm}"/>'
                f'<part at="34 0 26" turn="0 -105 0"><hull colour="{light(self.CLAW, 0.2)[1:]}" '
                f'vary="0.08" rings="{claw}"/>'
            )
            for side, long in ((8, 40), (-8, 34)):
                tooth = f"0 5 -5 11  {long * 0.6} 4 -4 8  {long} 0 0 0"
                body.append(
                    f'  <hull at="34 0 {side}" turn="0 {-side} 0" colour="{self.TIP[1:]}" '
                    f'vary="0.08" rings="{tooth}"/>'
                )
            body.append("</part></part>")
        legs = [[], []]
        for way in (1, -1):
            for i, turn in enumerate((-2, 20, 42, 66)):
                leg = "0 4 -4 9  30 16 8 9  46 12 5 8  74 -22 -25 4  80 -28 -28 0"
                if i == 3:  # it swims with these
                    leg = "0 4 -4 9  28 8 0 8  40 7 2 12  58 6 2 24  72 4 4 0"
                legs[i % 2].append(
                    f'<part scale="{way} 1 1"><hull at="40 0 {4 - 11 * i}" turn="0 {turn} 0" '
                    f'colour="{self.LEG[1:]} {self.SHELL[1:]}" faces="aaaabb" rows="0.5" '
                    f'vary="0.08" rings="{leg}"/></part>'
                )
        save(name, body, legs, 34)


@picture("I_F_70")
def blue_crab():
    p = Crab(256, 128)
    for way in (1, -1):
        with p.placed(f"translate(128 0) scale({way} 1)"):
            for leg in (
                "34 62, 74 50, 108 62, 118 80, 104 70, 74 60, 36 72",
                "34 72, 70 68, 98 84, 104 102, 92 92, 68 78, 34 82",
                "30 80, 58 82, 80 98, 84 116, 74 106, 54 92, 26 90",
            ):
                p.solid(leg, p.LEG)
                corners = leg.split(", ")
                p.fill(", ".join(corners[:3] + corners[-3:-1]), light(p.LEG, 0.3))
            p.solid("20 88, 38 96, 46 108, 40 120, 26 118, 22 106, 12 94", p.LEG)
            p.fill("38 96, 46 108, 40 120, 30 108", light(p.LEG, 0.35))
            p.solid("44 50, 62 34, 80 34, 78 46, 66 50, 50 62", p.CLAW)
            p.solid("72 40, 70 22, 80 10, 92 16, 98 30, 90 44, 80 46", p.CLAW)
            p.fill("72 40, 70 22, 80 10, 84 28", light(p.CLAW, 0.35))
            p.solid("80 12, 64 6, 46 12, 62 15, 74 22", p.TIP)
            p.solid("72 24, 58 20, 48 24, 60 28, 72 32", p.TIP)
    p.solid(
        "40 62, 64 52, 82 42, 104 36, 128 34, 152 36, 174 42, 192 52, 216 62, 194 70, 176 86, "
        "154 98, 128 102, 102 98, 80 86, 62 70",
        p.SHELL,
    )
    p.fill("40 62, 64 52, 82 42, 104 36, 100 60", light(p.SHELL, 0.3))
    p.fill("104 36, 128 34, 128 66, 100 60", light(p.SHELL, 0.42))
    p.fill("128 34, 152 36, 156 60, 128 66", light(p.SHELL, 0.25))
    p.fill("40 62, 100 60, 80 86, 62 70", light(p.SHELL, 0.12))
    p.fill("216 62, 194 70, 176 86, 156 60", light(p.SHELL, -0.2))
    p.fill("176 86, 154 98, 128 102, 128 66, 156 60", light(p.SHELL, -0.1))
    for x, y in (96, 70), (112, 82), (144, 82), (160, 70), (112, 50), (144, 50):
        p.disc(x, y, 3.4, "#D8F0E4")
    for x in (114, 142):
        p.disc(x, 32, 8, "#0F1F2F")
        p.disc(x, 32, 5.5, "#FFE066")
        p.disc(x, 31, 3, "#0F1F2F")
    return p


class CarpBread(Fish):
    """Hangs on the hook during an event; only its model is shown."""

    def write(self, name):
        fish_model.write(self, name)


@picture("F_E1")
def carp_bread():
    f = CarpBread(
        "56 48 80, 80 38 90, 106 28 100, 132 24 104, 158 25 104, 184 33 98, 208 48 88, 224 62 78",
        "#F2B45E #E09A44 #D98A34",
        thick=0.5,
        centre=0,
    )
    f.tail("#E09A44", "18 22, 36 46, 42 64, 36 82, 18 106")
    f.fin("#F2B45E", "96 4 10, 116 10 10, 140 10 6, 150 2 0")
    for x in (84, 108, 132, 156):
        f.patch(
            "#9C5A1C", f"{x} 0.2, {x + 8} 0.2, {x + 18} 0.5, {x + 8} 0.8, {x} 0.8, {x + 10} 0.5"
        )
    f.arm("#D98A34", 176, 0.6, 24, 12)
    f.eye(200, 0.36, 7, "#5A3010")
    return f
