"""The larger fish of lakes and rivers."""

from drawing import light, picture, points
from fish import Fish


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


@picture("I_F_40")
def eel():
    f = Fish(
        "14 63 65, 33 73 84, 52 79 97, 71 77 102, 90 65 97, 109 50 85, 128 35 69, 147 26 56, "
        "166 24 52, 185 29 60, 204 40 75, 223 60 86, 242 80 90",
        "#4A5A2E #7E8C3E #F5DF7A",
        rows=(0.4, 0.68),
        length=280,
        snaky=True,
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
        length=240,
        centre=-130,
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
        length=220,
        centre=-130,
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


@picture("I_F_15")
def barbel():
    f = Fish(
        "52 56 74, 80 50 81, 108 44 86, 136 39 90, 164 38 90, 192 43 89, 216 52 87, 234 66 85, "
        "242 76 85",
        "#7A6430 #C9A552 #F7ECC4",
    )
    fin = "#D98A4A"
    f.tail(fin, "12 28, 28 52, 33 65, 28 78, 12 104")
    f.fin("#A88A44", "122 10 16, 134 27 14, 150 22 2, 156 2 0")
    f.fin(fin, "82 6 12, 94 18 12, 104 2 0", below=True)
    f.fin(fin, "132 6 12, 144 17 12, 156 2 0", below=True)
    f.barbel("#E0BE78", "234 84", "242 92", "236 104")
    f.barbel("#E0BE78", "220 86", "226 96", "218 106")
    f.skin()
    f.scales("#8F7232", 72, 188, rows=(0.2, 0.36, 0.52, 0.66), step=14)
    f.gill(194)
    f.arm(fin, 186, 0.82, 30, 10)
    f.eye(210, 0.32, 6)
    f.mouth("241 0.8, 226 0.92")
    return f


def river_disc(colours, fin, belly):
    """Deep as a plate."""
    f = Fish(
        "60 54 74, 82 40 86, 106 25 100, 134 18 108, 162 20 109, 186 32 104, 208 48 97, 226 62 90",
        colours,
        rows=(0.3, 0.64),
        thick=0.4,
    )
    f.tail(fin, "20 28, 38 50, 43 64, 38 78, 20 102")
    f.fin(fin, "76 3 10, 84 9 10, 92 2 0")
    f.fin(fin, "104 8 14, 118 12 14, 138 10 6, 146 2 0")
    f.fin(belly, "76 8 14, 90 14 14, 108 10 12, 122 4 6", below=True)
    f.skin()
    return f


@picture("I_F_28")
def piranha():
    f = river_disc("#3A4A5E #8FA3B4 #F0402A", "#4A5A6E", "#E8502E")
    for row, down in enumerate((0.2, 0.36, 0.52)):
        f.spots("#5E7288", 4, down, *range(82 + 9 * (row % 2), 176, 18))
    f.gill(182)
    f.arm("#E8502E", 174, 0.66, 24, 14)
    f.patch("#7E2418", "226 0.52, 200 0.62, 202 0.72, 226 0.76")
    for x in (206, 214, 222):
        (a, top), (_, low) = f.at(x, 0.58), f.at(x, 0.74)
        f.fill(f"M{a - 4} {top:.1f} h8 l-4 7 Z M{a - 7} {low:.1f} h7 l-3.5 -6 Z", "#FFFFFF")
    f.eye(201, 0.34, 7.5, "#FFB02E")
    return f


@picture("I_F_83")
def pacu():
    f = river_disc("#2E3440 #5E6672 #E0904A", "#2E3440", "#C4542E")
    f.scales("#454D5A", 86, 176, rows=(0.16, 0.3, 0.44, 0.58), step=16)
    f.gill(184)
    f.arm("#C4542E", 176, 0.68, 28, 14)
    f.eye(203, 0.4, 6.5)
    f.fill("M213 80 h12 v7 h-12 Z", "#FFFFFF")
    f.mouth("226 0.54, 211 0.58")
    f.mouth("226 0.8, 213 0.8", width=3)
    return f


@picture("I_F_30")
def bullhead():
    f = Fish(
        "48 56 76, 76 51 82, 104 45 88, 132 39 94, 160 36 98, 188 37 99, 212 44 97, 232 58 90",
        "#3B2E26 #6E5440 #E3C78E",
        rows=(0.34, 0.68),
        thick=0.8,
    )
    fin = "#54402F"
    f.tail(fin, "18 36, 17 52, 20 66, 17 80, 18 96")
    f.fin(fin, "66 3 8, 74 12 12, 88 2 0")
    f.fin(fin, "136 8 12, 148 23 12, 164 20 2, 168 2 0")
    f.fin(fin, "62 8 10, 80 17 12, 104 17 10, 118 8 4, 122 2 0", below=True)
    f.barbel("#9A7A5C", "226 60", "246 46", "240 26", width=5)
    f.barbel("#9A7A5C", "226 84", "246 92", "244 110", width=5)
    f.barbel("#9A7A5C", "210 94", "220 106", "210 116", width=5)
    f.skin()
    for x in (70, 96, 122, 150):
        f.patch("#4E3B2D", f"{x - 8} 0.34, {x} 0.26, {x + 9} 0.36, {x + 3} 0.56")
    f.gill(184)
    f.arm(fin, 178, 0.74, 32, 14)
    f.eye(212, 0.28, 5)
    f.mouth("232 0.6, 208 0.72", width=5)
    return f


@picture("I_F_84")
def redtail_catfish():
    f = Fish(
        "46 56 74, 74 50 80, 102 43 87, 130 36 94, 158 31 98, 186 31 99, 212 40 97, 234 56 89",
        "#33302E #FFF0C9 #F9E0A4",
        rows=(0.42, 0.72),
        thick=0.8,
    )
    f.tail("#F2411E", "12 26, 24 48, 27 64, 24 80, 12 104")
    f.fin("#F2602E", "64 3 8, 72 12 12, 86 2 0")
    f.fin("#F2602E", "130 8 14, 144 28 14, 160 22 2, 166 2 0")
    f.fin("#F2602E", "66 6 12, 80 18 12, 96 4 2", below=True)
    f.fin("#54504C", "110 4 12, 122 14 12, 134 2 0", below=True)
    f.barbel("#54504C", "228 62", "252 36", "214 12", width=5)
    f.barbel("#FFF0C9", "226 86", "244 100", "222 116", width=5)
    f.barbel("#FFF0C9", "208 94", "210 110", "188 116", width=5)
    f.skin()
    f.spots("#1F1C1A", 4.5, 0.2, *range(160, 228, 14))
    f.patch("#54504C", "212 0.72, 234 0.66, 234 1, 204 1")
    f.gill(184)
    f.arm("#54504C", 178, 0.78, 36, 12)
    f.eye(212, 0.26, 5.5)
    f.mouth("234 0.6, 204 0.7", width=5)
    return f


@picture("I_F_31")
def spiny_eel():
    f = Fish(
        "18 52 62, 38 58 75, 58 66 88, 80 70 97, 102 66 96, 124 54 86, 146 42 75, 168 36 68, "
        "190 38 66, 212 50 72, 230 66 80, 246 82 87",
        "#4A2C22 #7E4A30 #C98A54",
        rows=(0.4, 0.7),
        thick=0.7,
        snaky=True,
    )
    f.fin("#8A3A22", "18 2 6, 38 8 4, 58 9 4, 80 9 4, 102 7 4, 112 1 0")
    for x in range(112, 196, 12):
        f.fin("#D9A05A", f"{x} 0 0, {x + 3} 8 6, {x + 7} 0 0")
    f.fin("#8A3A22", "18 2 6, 38 8 4, 58 8 4, 80 8 4, 102 7 4, 112 1 0", below=True)
    f.skin()
    f.patch("#F2542E", "34 0.4, 80 0.42, 124 0.42, 124 0.56, 80 0.56, 34 0.56")
    f.patch("#F2542E", "136 0.42, 186 0.42, 186 0.56, 136 0.56")
    f.spots("#F2542E", 4, 0.18, *range(40, 190, 24))
    f.gill(204)
    f.arm("#8A3A22", 200, 0.66, 20, 10)
    f.eye(218, 0.36, 5, "#FFD666")
    f.mouth("244 0.7, 230 0.76", width=3.5)
    return f


@picture("I_F_33")
def zander():
    f = Fish(
        "48 55 73, 76 49 79, 104 43 85, 132 38 90, 160 37 91, 188 40 89, 214 48 85, 244 63 76",
        "#5E6A54 #C3C7A4 #FAF7E6",
    )
    fin = "#A6A878"
    f.tail(fin, "10 24, 26 48, 31 63, 26 78, 10 102")
    f.fin(fin, "68 8 12, 80 18 12, 98 18 8, 112 10 4, 116 2 0")
    f.fin(fin, "118 10 12, 132 21 10, 150 22 8, 166 17 4, 176 2 0")
    f.fin("#D9B87A", "76 6 12, 90 17 12, 102 2 0", below=True)
    f.fin("#D9B87A", "146 6 12, 158 16 12, 170 2 0", below=True)
    for x in range(78, 168, 13):
        f.disc(x - 7, f.at(x, 0)[1] - 10, 2.6, "#3E4636")
    f.skin()
    f.bars("#4A5442", 13, 0, 0.66, 66, 88, 110, 132, 154, 176)
    f.gill(194)
    f.arm(fin, 186, 0.74, 28, 12)
    x, y = f.at(232, 0.62)
    f.fill(f"M{x} {y:.1f} h7 l-3.5 9 Z M{x - 12} {y + 1:.1f} h6 l-3 7 Z", "#FFFFFF")
    f.eye(212, 0.32, 7.5, "#D9F2FF")
    f.mouth("243 0.5, 206 0.68", width=4.5)
    return f


@picture("I_F_34")
def burbot():
    f = Fish(
        "34 57 73, 62 53 79, 90 49 84, 118 45 88, 146 42 92, 172 41 95, 198 44 96, 220 52 93, "
        "238 66 86",
        "#5E4A22 #A88A44 #F0DFAE",
        thick=0.75,
    )
    fin = "#8F7436"
    f.tail(fin, "18 44, 10 55, 8 65, 10 76, 18 88")
    f.fin(fin, "40 8 8, 60 15 8, 84 16 8, 108 16 8, 128 13 6, 136 2 0")
    f.fin(fin, "140 6 10, 150 16 8, 164 12 2, 168 2 0")
    f.fin(fin, "40 8 8, 60 14 8, 84 15 8, 108 13 6, 120 2 0", below=True)
    f.barbel("#C9A85E", "222 92", "228 102", "220 112", width=5)
    f.skin()
    dark = "#3E2F16"
    for x in range(48, 200, 24):
        f.patch(dark, f"{x - 9} 0.08, {x + 4} 0.02, {x + 10} 0.2, {x} 0.34")
        f.patch(dark, f"{x + 4} 0.44, {x + 14} 0.4, {x + 17} 0.58, {x + 7} 0.66")
    f.gill(188)
    f.arm(fin, 182, 0.74, 32, 14)
    f.eye(216, 0.28, 5.5)
    f.mouth("238 0.62, 212 0.74", width=5)
    return f


@picture("I_F_53")
def bighead_carp():
    f = Fish(
        "54 54 72, 80 45 82, 106 36 93, 132 30 100, 156 27 103, 180 28 104, 206 36 101, 228 46 92, "
        "242 56 78",
        "#3E4640 #8F9A8C #EDEDDC",
        thick=0.65,
    )
    fin = "#4E5850"
    f.tail(fin, "10 22, 30 49, 34 63, 30 77, 10 104")
    f.fin(fin, "106 4 12, 116 19 12, 132 17 4, 136 2 0")
    f.fin(fin, "74 6 12, 86 18 14, 104 14 8, 110 2 0", below=True)
    f.fin(fin, "122 4 12, 134 15 12, 144 2 0", below=True)
    f.skin()
    for x, down in (
        (70, 0.4),
        (88, 0.2),
        (104, 0.5),
        (122, 0.26),
        (140, 0.48),
        (88, 0.66),
        (124, 0.7),
    ):
        f.patch(
            "#4A534B", f"{x - 9} {down}, {x} {down - 0.1}, {x + 9} {down + 0.02}, {x} {down + 0.1}"
        )
    f.gill(164)
    f.arm(fin, 156, 0.74, 34, 10)
    f.eye(210, 0.66, 6.5)
    f.mouth("241 0.12, 226 0.5", width=5)
    return f


@picture("I_F_54")
def black_carp():
    f = Fish(
        "52 53 75, 80 46 83, 108 39 90, 136 34 95, 164 33 96, 192 38 93, 216 48 87, 238 64 78",
        "#2E4058 #587390 #B9C8D4",
        rows=(0.32, 0.78),
        thick=0.65,
    )
    fin = "#3A4E66"
    f.tail(fin, "10 22, 28 49, 33 64, 28 79, 10 106")
    f.fin(fin, "118 6 12, 128 23 12, 146 19 4, 150 2 0")
    f.fin(fin, "76 6 10, 86 18 12, 98 2 0", below=True)
    f.fin(fin, "126 6 12, 138 17 12, 148 2 0", below=True)
    f.skin()
    f.scales("#8FA9C2", 70, 186, rows=(0.16, 0.32, 0.48, 0.64), step=16, width=3)
    f.gill(194)
    f.arm(fin, 186, 0.78, 30, 12)
    f.eye(212, 0.38, 6.5)
    f.mouth("237 0.6, 220 0.74")
    return f


@picture("I_F_56")
def pike():
    f = Fish(
        "42 55 73, 66 49 79, 92 45 84, 120 42 87, 148 42 87, 174 45 85, 198 50 83, 222 57 81, "
        "248 63 78",
        "#4A6428 #8FA844 #F6F0CE",
        rows=(0.3, 0.76),
    )
    fin = "#C4783A"
    f.tail(fin, "8 26, 24 48, 29 63, 24 79, 8 102")
    f.fin(fin, "50 8 14, 62 21 12, 80 23 8, 94 12 2, 98 2 0")
    f.fin(fin, "50 6 14, 62 18 12, 80 17 6, 90 2 0", below=True)
    f.fin(fin, "124 4 12, 136 14 12, 146 2 0", below=True)
    f.skin()
    for row, down in enumerate((0.14, 0.36, 0.58)):
        f.spots("#F2EE9A", 5, down, *range(54 + 10 * (row % 2), 190, 20))
    f.gill(192)
    f.arm(fin, 184, 0.8, 26, 12)
    f.patch("#5E2A1E", "248 0.5, 206 0.62, 212 0.76, 248 0.74")
    for x in (216, 226, 236):
        y = f.at(x, 0.6)[1]
        f.fill(f"M{x} {y:.1f} h6 l-3 5 Z", "#FFFFFF")
    f.mouth("247 0.42, 204 0.62", width=4)
    f.eye(208, 0.22, 6.5, "#FFD666")
    return f


@picture("I_F_81")
def peacock_bass():
    f = Fish(
        "54 54 76, 80 45 84, 106 34 92, 132 26 98, 158 25 100, 182 29 98, 206 41 95, 228 56 90, "
        "242 68 84",
        "#5E7A1E #D9C22E #FFE8A0",
        rows=(0.3, 0.7),
    )
    f.tail("#C9B02E", "20 30, 12 46, 10 64, 12 82, 20 100")
    f.disc(29, 50, 8, "#FFE066")
    f.disc(29, 50, 5, "#12202E")
    f.fin("#4A7A6E", "78 8 14, 92 20 12, 108 16 6, 112 4 0")
    f.fin("#4A7A6E", "112 12 10, 126 19 10, 142 20 8, 158 16 4, 168 2 0")
    f.fin("#F0502E", "82 6 12, 96 18 12, 110 2 0", below=True)
    f.fin("#F0502E", "140 6 12, 152 17 12, 164 2 0", below=True)
    f.skin()
    for x in (84, 118, 152):
        f.patch("#25331A", f"{x - 9} 0, {x + 9} 0, {x + 6} 0.4, {x} 0.72, {x - 7} 0.4")
    f.patch("#F08A2E", "182 0.74, 226 0.66, 232 1, 176 1")
    f.gill(186)
    f.arm("#E8B04A", 178, 0.7, 28, 14)
    f.eye(208, 0.26, 7, "#FF4A2E")
    f.mouth("241 0.42, 208 0.66", width=4.5)
    return f


@picture("I_F_82")
def arowana():
    f = Fish(
        "44 55 77, 72 50 86, 100 46 92, 128 43 95, 156 41 95, 184 41 92, 210 43 85, 232 46 72, "
        "240 48 62",
        "#A8501E #F2A02E #FFD98A",
        rows=(0.24, 0.72),
        thick=0.4,
    )
    fin = "#E0502E"
    f.tail(fin, "18 42, 10 54, 8 66, 10 79, 18 92")
    f.fin(fin, "46 8 12, 60 18 10, 80 18 8, 100 12 4, 108 2 0")
    f.fin(fin, "46 10 12, 62 18 10, 84 18 8, 108 16 6, 126 8 2, 130 2 0", below=True)
    f.barbel("#F2A02E", "236 50", "250 44", "252 28", width=5)
    f.skin()
    for row, down in enumerate((0.18, 0.42, 0.66)):
        for x in range(62 + 12 * (row % 2), 186, 24):
            f.patch(
                "#FFC95E", f"{x - 10} {down}, {x} {down - 0.1}, {x + 8} {down}, {x} {down + 0.1}"
            )
            f.stroke("#B8521E", 3, f"{x} {down - 0.11}, {x + 9} {down}, {x} {down + 0.11}")
    f.gill(200)
    f.arm(fin, 192, 0.82, 40, 18)
    f.eye(220, 0.34, 7)
    f.mouth("239 0.2, 224 0.74", width=4.5)
    return f


@picture("I_F_85")
def alligator_gar():
    f = Fish(
        "36 56 74, 62 52 80, 90 48 84, 118 46 87, 146 46 87, 172 49 85, 192 53 83, 210 60 81, "
        "250 63 79",
        "#4A5230 #8F9660 #EFE9C4",
        rows=(0.32, 0.72),
        thick=0.75,
    )
    fin = "#7E5A34"
    f.tail(fin, "14 36, 6 50, 6 66, 12 80, 24 92")
    f.fin(fin, "44 6 14, 56 20 12, 74 15 4, 78 2 0")
    f.fin(fin, "44 6 14, 56 18 12, 74 13 4, 78 2 0", below=True)
    f.fin(fin, "110 4 12, 122 13 12, 132 2 0", below=True)
    f.skin()
    for row, down in enumerate((0.2, 0.4, 0.6)):
        for x in range(46 + 8 * (row % 2), 178, 16):
            f.stroke("#5E6638", 3, f"{x} {down - 0.1}, {x + 7} {down}, {x} {down + 0.1}")
    f.spots("#2E331C", 4.5, 0.5, *range(50, 120, 20))
    f.gill(184)
    f.arm(fin, 178, 0.8, 26, 12)
    for x in range(206, 246, 8):
        y = f.at(x, 0.56)[1]
        f.fill(f"M{x} {y:.1f} h6 l-3 6 Z", "#FFFFFF")
    f.mouth("249 0.5, 198 0.58", width=4)
    f.eye(198, 0.26, 5.5, "#FFD666")
    return f


@picture("I_F_86")
def arapaima():
    f = Fish(
        "36 56 76, 64 50 84, 92 44 90, 120 40 94, 148 38 95, 176 40 93, 202 47 88, 224 57 82, "
        "244 64 76",
        "#33463E #6E8A78 #DCE3CC",
        rows=(0.32, 0.76),
        thick=0.65,
    )
    f.tail("#B8321E", "20 46, 11 56, 9 66, 11 77, 20 88")
    f.fin("#5E3A34", "40 8 10, 56 17 10, 76 18 10, 96 12 4, 104 2 0")
    f.fin("#B8321E", "40 8 10, 56 16 10, 76 16 10, 92 10 4, 98 2 0", below=True)
    f.fin("#5E3A34", "124 4 12, 136 14 12, 146 2 0", below=True)
    f.skin()
    for row, down in enumerate((0.18, 0.38, 0.58, 0.78)):
        for x in range(46 + 9 * (row % 2), 170 - 14 * row, 18):
            colour = "#E0321E" if x < 112 else "#9A4A3A"
            f.patch(
                colour,
                f"{x - 5} {down}, {x + 3} {down - 0.09}, {x + 7} {down}, {x + 3} {down + 0.09}",
            )
    f.gill(196)
    f.arm("#5E3A34", 188, 0.8, 30, 12)
    f.eye(218, 0.34, 5.5)
    f.mouth("243 0.34, 222 0.62", width=4.5)
    return f
