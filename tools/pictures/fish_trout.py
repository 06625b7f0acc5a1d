"""Salmon and their kin: nearly one shape, told apart by markings and colours."""

from drawing import picture
from fish import Fish

SLIM = "54 52 74, 82 46 80, 110 39 87, 138 34 91, 166 34 91, 194 39 87, 218 49 80, 238 61 74"
BELOW_A_SAIL = (
    "54 60 82, 82 54 88, 110 47 95, 138 42 99, 166 42 99, 194 47 95, 218 57 88, 238 69 82"
)
DEEP = "52 54 80, 80 45 87, 108 35 96, 138 29 101, 168 30 101, 196 37 95, 220 50 86, 240 65 79"
# A salmon's on its way up the river
HOOKED = "52 54 80, 80 45 87, 108 35 96, 138 29 101, 168 30 101, 196 36 97, 218 46 92, 248 77 84"


class Trout(Fish):
    def __init__(self, colours, fin, belly_fin, back_fin=None, body=SLIM, fork=6, thick=0.6):
        super().__init__(body, colours, rows=(0.34, 0.74), thick=thick)
        self.arm_colour = belly_fin
        self.tail(fin, f"14 22, {24 + fork / 2} 46, {22 + fork} 63, {24 + fork / 2} 80, 14 104")
        self.fin(back_fin or belly_fin, "72 4 8, 80 14 12, 90 2 0")
        self.fin(fin, "112 8 14, 124 22 12, 146 22 4, 150 2 0")
        self.fin(belly_fin, "82 8 10, 92 18 12, 104 2 0", below=True)
        self.fin(belly_fin, "126 8 12, 136 16 12, 146 2 0", below=True)
        self.skin()

    def sprinkle(self, colour, size=4, end=216, rows=(0.12, 0.26), step=16, start=66):
        for row, down in enumerate(rows):
            self.spots(colour, size, down, *range(start + row * step // 2, end, step))

    def face(self, mouth="237 0.6, 212 0.78", ring="#FFF3C4"):
        self.gill(194)
        self.arm(self.arm_colour, 188, 0.8, 26, 12)
        self.eye(212, 0.34, 6.5, ring)
        self.mouth(mouth)
        return self


@picture("I_F_16")
def grayling():
    f = Fish(BELOW_A_SAIL, "#5E6F86 #B9C2D6 #F1EEF6", rows=(0.34, 0.74), thick=0.6)
    f.tail("#8C86B4", "14 33, 28 56, 31 71, 28 86, 14 110")
    f.fin("#8C86B4", "70 4 8, 77 12 12, 86 2 0")
    f.fin("#7C5FB0", "98 10 20, 108 26 22, 124 32 20, 142 33 12, 160 26 2, 168 2 0")
    f.fin("#A58FC4", "82 8 10, 92 16 12, 104 2 0", below=True)
    f.fin("#D98A7A", "128 8 12, 138 18 12, 148 2 0", below=True)
    for x, y in (98, 32), (112, 23), (128, 18), (144, 21), (118, 34), (136, 31):
        f.disc(x, y, 3.4, "#FF8E6B")
    f.skin()
    f.scales("#8794AE", 78, 182, rows=(0.42, 0.58), step=16)
    f.spots("#2B3348", 3.5, 0.24, 160, 172, 184)
    f.spots("#2B3348", 3.5, 0.4, 168, 180)
    f.gill(196)
    f.arm("#A58FC4", 188, 0.78, 26, 12)
    f.eye(213, 0.36, 6.5, "#FFD666")
    f.mouth("237 0.66, 222 0.74")
    return f


@picture("I_F_17")
def char():
    f = Trout("#3E4E3E #7C7A4E #F0A04B", "#5E5A3C", "#E8702E", "#5E5A3C")
    f.sprinkle("#E9E6C0", 4.5, rows=(0.14, 0.32, 0.5), step=20)
    return f.face()


@picture("I_F_18")
def brook_trout():
    f = Trout("#2F5B3C #5F8F5A #FF9A3E", "#4B7A48", "#E8452E")
    for x in range(66, 204, 18):
        f.stroke("#A9C77A", 3.5, f"{x} 0.08, {x + 7} 0.2, {x + 3} 0.3")
    f.sprinkle("#4FA8E0", 6.5, end=190, rows=(0.52,), step=26, start=72)
    f.sprinkle("#F0402E", 3.5, end=190, rows=(0.52,), step=26, start=72)
    return f.face()


@picture("I_F_19")
def cherry_salmon():
    f = Trout("#4E7A8C #DCE4E2 #FFF6F2", "#8FA8B0", "#F2A7B4")
    f.patch("#F7B3C2", "58 0.46, 130 0.44, 192 0.46, 192 0.62, 130 0.64, 58 0.6")
    for x in range(74, 190, 19):
        f.patch("#5E7F9A", f"{x - 6} 0.5, {x} 0.32, {x + 6} 0.5, {x} 0.72")
    f.sprinkle("#2E4656", 3, rows=(0.16,), step=15)
    return f.face()


@picture("I_F_20")
def golden_trout():
    f = Trout("#B98A1E #FFC93A #FFE08A", "#F2A52E", "#F2602E")
    f.patch("#F04A2E", "54 0.46, 130 0.46, 200 0.48, 200 0.62, 130 0.6, 54 0.58")
    for x in range(80, 194, 22):
        f.patch("#8A7A3A", f"{x - 6} 0.52, {x} 0.38, {x + 6} 0.52, {x} 0.68")
    f.patch("#F2602E", "110 0.9, 196 0.84, 196 1, 110 1")
    f.sprinkle("#3A2E12", 3.5, end=120, rows=(0.16, 0.3), step=14, start=60)
    f.glint(146, 46, 9)
    return f.face()


@picture("I_F_35")
def brown_trout():
    f = Trout("#6B4E22 #C9973E #F9E29A", "#8F6A2E", "#D99A3A")
    f.sprinkle("#F7E0A0", 7, end=196, rows=(0.26, 0.5), step=24)
    f.sprinkle("#2E1F10", 4, end=196, rows=(0.26,), step=24)
    f.spots("#D8321E", 4, 0.5, *range(78, 196, 24))
    return f.face()


@picture("I_F_36")
def lenok():
    f = Trout("#4A3E34 #A08A6A #EBDDC0", "#7A6450", "#B0705A")
    f.patch("#B85A5A", "66 0.42, 100 0.4, 92 0.66, 72 0.64")
    f.patch("#B85A5A", "118 0.42, 154 0.4, 146 0.66, 124 0.64")
    f.patch("#B85A5A", "168 0.42, 190 0.42, 188 0.62, 172 0.62")
    f.sprinkle("#1F1712", 4.5, end=200, rows=(0.14, 0.34), step=19)
    return f.face("238 0.5, 222 0.64")


@picture("I_F_37")
def rainbow_trout():
    f = Trout("#4F8A5B #C9D8C0 #FBF6EC", "#7FA06A", "#F0A080", "#E8836A")
    f.patch("#F0597C", "54 0.42, 130 0.4, 226 0.42, 226 0.66, 130 0.64, 54 0.62")
    f.sprinkle("#2C4A33", 4, rows=(0.13, 0.27), step=16)
    return f.face()


@picture("I_F_38")
def sea_trout():
    f = Trout("#5C6B62 #E4E9E4 #FFFFFF", "#7C8A84", "#C4CCC4", fork=10)
    for x in range(70, 200, 17):
        _, y = f.at(x, 0.24 if x % 2 else 0.38)
        f.line(f"M{x - 4} {y - 4:.1f} l8 8 M{x + 4} {y - 4:.1f} l-8 8", "#2E3A3A", 3)
    f.stroke("#B4BEBA", 3, "60 0.54, 186 0.5")
    return f.face()


@picture("I_F_39")
def steelhead():
    f = Trout("#2F5C8C #C2D2DE #FFFFFF", "#5F86A8", "#B8C8D4", body=DEEP, fork=8)
    f.patch("#F2A3B0", "120 0.46, 226 0.4, 226 0.62, 120 0.58")
    f.sprinkle("#16304E", 3.5, rows=(0.1, 0.22), step=14)
    return f.face()


@picture("I_F_57")
def salmon():
    f = Trout("#2F6B5C #E0452E #F2705A", "#B8321E", "#C43A22", body=HOOKED, fork=10)
    f.patch("#3E7A4E", "198 0, 248 0, 248 1, 206 1, 194 0.7, 200 0.36")
    f.patch("#C7D8A8", "208 0.76, 246 0.7, 246 1, 208 1")
    return f.face("247 0.6, 234 0.62, 206 0.78")


@picture("I_F_58")
def taimen():
    f = Trout(
        "#4E4A3A #A68C5A #F0DDB0",
        "#C4402A",
        "#D9583A",
        "#C4402A",
        body="50 54 74, 78 48 80, 106 43 85, 134 39 89, 162 38 90, 190 41 88, 216 48 84, 242 60 76",
    )
    f.patch("#C4583A", "50 0.34, 84 0.34, 116 0.56, 84 0.74, 50 0.74")
    f.sprinkle("#1F1A12", 3.5, end=236, rows=(0.12, 0.28, 0.46), step=17)
    return f.face("242 0.56, 206 0.7")


@picture("I_F_80")
def king_salmon():
    f = Trout("#3A2E3E #8E4A52 #D8A49A", "#5E3A48", "#A85A5E", body=HOOKED, fork=10)
    f.patch("#B8606A", "54 0.4, 130 0.36, 192 0.4, 192 0.6, 130 0.62, 54 0.6")
    f.sprinkle("#150F1A", 4.5, end=230, rows=(0.1, 0.26), step=15)
    return f.face("247 0.6, 234 0.6, 202 0.76", "#FFD666")
