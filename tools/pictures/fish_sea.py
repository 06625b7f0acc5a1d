"""The fish of the sea."""

from drawing import picture
from fish import Fish

# Shoals


def herring_like(colours, fin, body=None):
    f = Fish(
        body
        or "56 56 72, 82 48 80, 108 41 88, 134 37 92, 160 37 92, 186 41 89, 210 49 82, 234 61 73",
        colours,
        rows=(0.34, 0.72),
        thick=0.42,
    )
    f.tail(fin, "12 24, 32 51, 38 64, 32 77, 12 104")
    f.fin(fin, "112 4 12, 122 19 12, 140 15 4, 146 2 0")
    f.fin(fin, "72 4 12, 84 11 12, 100 9 8, 106 2 0", below=True)
    f.fin(fin, "118 4 12, 128 12 12, 138 2 0", below=True)
    f.skin()
    return f


def herring_face(f, ring="#FFF3C4"):
    f.gill(192)
    f.arm(f.colours[0], 184, 0.8, 24, 10)
    f.eye(208, 0.38, 7, ring)
    f.mouth("233 0.36, 221 0.66")
    return f


@picture("I_F_22")
def sardine():
    f = herring_like(
        "#1F5FA8 #BFE0F2 #FFFFFF",
        "#7FA8C8",
        "54 58 70, 82 52 77, 110 47 83, 138 44 86, 166 44 86, 190 47 83, 214 53 78, 238 62 71",
    )
    f.patch("#FFE08A", "58 0.34, 130 0.34, 196 0.36, 130 0.42, 58 0.42")
    f.spots("#16304E", 4.5, 0.54, *range(82, 186, 17))
    return herring_face(f)


@picture("I_F_26")
def herring():
    f = herring_like("#2E7A74 #C7E2DC #FFFFFF", "#5E9A94")
    f.scales("#8FB8B2", 78, 184, rows=(0.42, 0.58, 0.74), step=15)
    f.patch("#B49AD0", "200 0.5, 224 0.56, 216 0.74, 200 0.74")
    return herring_face(f, "#FFD666")


@picture("I_F_27")
def capelin():
    f = herring_like(
        "#6E7A3A #D4E0C4 #FFFFFF",
        "#A8B48A",
        "52 59 69, 80 54 76, 108 50 80, 136 48 83, 164 47 83, 192 49 81, 216 54 77, 240 64 71",
    )
    f.patch("#8FD0A8", "54 0.36, 130 0.36, 200 0.38, 130 0.5, 54 0.5")
    f.stroke("#5E6A3A", 3, "56 0.58, 130 0.58, 194 0.56")
    return herring_face(f)


@picture("I_F_21")
def horse_mackerel():
    f = Fish(
        "50 59 69, 78 50 79, 106 42 87, 134 37 92, 160 36 93, 186 40 90, 210 49 84, 234 61 74",
        "#4E7A6A #DCE6CC #FFFFFF",
        thick=0.5,
    )
    fin = "#C9B84A"
    f.tail(fin, "10 22, 30 50, 36 64, 30 78, 10 106")
    f.fin(fin, "138 8 12, 150 22 12, 164 18 4, 168 2 0")
    f.fin(fin, "58 3 10, 78 7 10, 100 9 10, 120 16 10, 132 8 2, 134 2 0")
    f.fin(fin, "58 3 10, 78 7 10, 100 9 10, 116 14 10, 128 2 0", below=True)
    f.skin()
    for x in range(52, 130, 9):
        f.patch("#FFD34A", f"{x} 0.4, {x + 8} 0.5, {x} 0.6")
        f.stroke("#8F7A1E", 2.5, f"{x} 0.4, {x + 7} 0.5, {x} 0.6")
    f.stroke("#B0A04A", 3, "130 0.48, 156 0.36, 186 0.32")
    f.spots("#1E2E2A", 5.5, 0.34, 190)
    f.gill(190)
    f.arm(fin, 180, 0.64, 38, 14)
    f.eye(208, 0.36, 7.5)
    f.mouth("233 0.5, 219 0.7")
    return f


@picture("I_F_23")
def sand_whiting():
    f = Fish(
        "50 58 71, 78 53 77, 106 49 82, 134 46 86, 162 45 87, 188 48 86, 212 56 83, 244 71 77",
        "#C99A7A #F4DCC4 #FFFFFF",
        rows=(0.32, 0.7),
    )
    fin = "#EAC9A4"
    f.tail(fin, "12 36, 27 54, 31 65, 27 76, 12 96")
    f.fin(fin, "64 8 10, 80 10 10, 100 12 10, 118 13 8, 126 2 0")
    f.fin(fin, "130 10 12, 142 21 12, 158 14 4, 164 2 0")
    f.fin(fin, "64 7 10, 80 9 10, 100 11 10, 118 10 6, 124 2 0", below=True)
    f.fin(fin, "146 4 12, 158 12 12, 168 2 0", below=True)
    f.skin()
    f.patch("#F2B8C4", "54 0.36, 130 0.34, 200 0.36, 130 0.5, 54 0.5")
    f.gill(194)
    f.arm("#FFD98A", 186, 0.7, 28, 12)
    f.eye(210, 0.32, 7.5)
    f.mouth("243 0.5, 230 0.74", width=3.5)
    return f


# Of reefs and rocks


@picture("I_F_24")
def filefish():
    f = Fish(
        "58 54 76, 80 46 84, 102 32 98, 126 22 108, 150 20 108, 172 26 100, 194 38 90, 216 52 80, "
        "236 63 72",
        "#8A6A3E #C9A468 #EAD6A4",
        thick=0.3,
    )
    f.tail("#3E7FA8", "18 42, 12 54, 10 65, 12 76, 18 88")
    f.fin("#EAC95E", "70 8 10, 86 14 10, 104 15 8, 122 10 4, 128 2 0")
    f.fin("#EAC95E", "70 8 10, 86 14 10, 104 15 8, 120 10 4, 126 2 0", below=True)
    f.fin("#6E5230", "166 0 0, 170 18 10, 175 0 0")
    f.skin()
    for x, down in (
        (92, 0.3),
        (112, 0.6),
        (128, 0.24),
        (146, 0.5),
        (166, 0.3),
        (134, 0.78),
        (90, 0.66),
    ):
        f.patch(
            "#6E5230",
            f"{x - 10} {down}, {x} {down - 0.09}, {x + 10} {down + 0.02}, {x} {down + 0.1}",
        )
    f.gill(186)
    f.arm("#EAC95E", 180, 0.56, 18, 8)
    f.eye(192, 0.26, 7)
    f.mouth("235 0.3, 230 0.74", width=4.5)
    return f


def bream(colours, fin):
    f = Fish(
        "56 55 74, 78 46 82, 102 34 93, 128 25 101, 154 22 102, 178 26 98, 202 38 91, 220 54 84, "
        "234 70 80",
        colours,
        thick=0.45,
    )
    f.tail(fin, "12 22, 32 50, 38 64, 32 78, 12 106")
    f.fin(
        fin,
        "76 8 12, 92 11 12, 108 10 8, 116 14 10, 130 15 10, 146 15 10, 160 13 8, 170 8 2, 174 2 0",
    )
    f.fin(fin, "78 8 12, 92 12 12, 108 12 8, 114 2 0", below=True)
    f.fin(fin, "138 4 12, 150 16 14, 164 2 0", below=True)
    f.skin()
    return f


def bream_face(f, fin, ring="#FFF3C4"):
    f.gill(184)
    f.arm(fin, 176, 0.72, 42, 12)
    f.eye(201, 0.34, 7.5, ring)
    f.mouth("233 0.5, 217 0.8", width=4.5)
    return f


@picture("I_F_61")
def black_porgy():
    f = bream("#2E3A44 #8C9CA6 #E4EAEC", "#3E4C58")
    f.bars("#56656F", 11, 0.06, 0.86, 78, 98, 118, 138, 158)
    return bream_face(f, "#56656F", "#FFD666")


@picture("I_F_63")
def red_seabream():
    f = bream("#D8402E #F58A72 #FFE4D6", "#E8553E")
    for row, down in enumerate((0.16, 0.32, 0.48)):
        f.spots("#4FC4F2", 3.5, down, *range(80 + 9 * (row % 2), 176, 18))
    f.patch("#5FB4E0", "190 0.16, 212 0.2, 208 0.28, 190 0.22")
    return bream_face(f, "#E8553E")


@picture("I_F_66")
def parrotfish():
    f = Fish(
        "56 50 78, 80 42 86, 106 32 95, 132 26 101, 158 25 101, 182 29 97, 206 38 91, 226 50 83, "
        "238 60 78",
        "#1E8FA8 #2EC4B6 #9BE8C4",
        rows=(0.34, 0.7),
        thick=0.5,
    )
    f.tail("#2E7FD0", "12 24, 26 46, 26 64, 26 82, 12 104")
    f.fin("#F27AA8", "76 6 10, 96 10 10, 118 11 10, 140 11 10, 160 9 6, 170 2 0")
    f.fin("#F27AA8", "78 6 10, 96 10 10, 114 9 6, 120 2 0", below=True)
    f.fin("#2E7FD0", "144 4 12, 156 14 12, 168 2 0", below=True)
    f.skin()
    for row, down in enumerate((0.18, 0.38, 0.58, 0.78)):
        for x in range(74 + 11 * (row % 2), 180, 22):
            f.stroke("#F7B25E", 3.5, f"{x} {down - 0.1}, {x + 9} {down}, {x} {down + 0.1}")
    f.patch("#F27AA8", "190 0.5, 222 0.56, 218 0.64, 190 0.62")
    f.gill(186)
    f.arm("#F7B25E", 178, 0.68, 28, 14)
    x, top = f.at(230, 0.36)
    f.fill(f"M{x - 6} {top:.1f} L{x + 10} {top + 1:.1f} V{top + 9:.1f} H{x - 4} Z", "#FFF6DC")
    f.fill(f"M{x - 4} {top + 11:.1f} H{x + 9} V{top + 16:.1f} H{x} Z", "#FFF6DC")
    f.mouth("239 0.74, 222 0.74", width=3)
    f.eye(206, 0.3, 7, "#FFD666")
    return f


@picture("I_F_25")
def damselfish():
    f = Fish(
        "66 54 74, 86 42 85, 110 30 97, 136 24 103, 162 25 103, 186 35 96, 206 48 86, 222 62 76",
        "#1E3E7A #3A74C4 #8FC4F0",
        thick=0.42,
    )
    fin = "#2E5AA0"
    f.tail("#F2C23E", "18 24, 40 49, 46 64, 40 79, 18 104")
    f.fin(fin, "82 10 18, 98 15 16, 116 12 10, 136 11 8, 158 8 4, 166 2 0")
    f.fin(fin, "84 10 18, 100 15 16, 118 10 8, 126 2 0", below=True)
    f.fin(fin, "142 4 14, 154 14 14, 164 2 0", below=True)
    f.skin()
    f.scales("#1E4A8C", 96, 178, rows=(0.2, 0.38, 0.56, 0.74), step=17, width=3)
    f.spots("#FFFFFF", 7, 0.1, 90)
    f.gill(184)
    f.arm("#F2C23E", 176, 0.62, 26, 14)
    f.eye(200, 0.36, 8)
    f.mouth("221 0.6, 211 0.74")
    return f


def rock_dweller(colours, fin, spines):
    f = Fish(
        "54 52 77, 80 43 85, 106 33 94, 132 27 100, 158 26 102, 184 30 101, 208 41 97, 228 55 91, "
        "240 68 86",
        colours,
        thick=0.6,
    )
    f.tail(fin, "20 32, 13 46, 11 64, 13 82, 20 98")
    f.fin(
        fin,
        f"72 10 12, 86 17 12, 102 15 8, 110 {spines} 8, 124 {spines + 3} 10, "
        f"140 {spines + 3} 10, 156 {spines} 8, 170 8 4, 176 2 0",
    )
    f.fin(fin, "80 8 12, 96 17 12, 110 4 2", below=True)
    f.fin(fin, "142 4 12, 154 15 12, 166 2 0", below=True)
    f.skin()
    return f


def big_mouth(f, fin, ring="#FFD666"):
    f.gill(188)
    f.arm(fin, 180, 0.72, 32, 16)
    f.eye(207, 0.26, 7.5, ring)
    f.mouth("239 0.42, 226 0.6, 206 0.68", width=5)
    return f


@picture("I_F_64")
def rockfish():
    f = rock_dweller("#3E3A36 #7E746A #CFC4B0", "#57504A", 11)
    for x, down in (
        (70, 0.3),
        (92, 0.14),
        (100, 0.5),
        (122, 0.3),
        (140, 0.56),
        (152, 0.16),
        (172, 0.4),
    ):
        f.patch(
            "#2B2725", f"{x - 11} {down}, {x} {down - 0.12}, {x + 12} {down}, {x + 2} {down + 0.13}"
        )
    f.patch("#2B2725", "194 0.44, 216 0.36, 218 0.44, 196 0.54")
    return big_mouth(f, "#6E655C")


@picture("I_F_67")
def grouper():
    f = rock_dweller("#7A4E2E #C4905E #F0D8B0", "#A06A3E", 8)
    f.bars("#5A3420", 17, 0, 0.92, 66, 90, 114, 138, 162)
    f.patch("#5A3420", "184 0.04, 200 0.12, 232 0.5, 222 0.5, 186 0.22")
    return big_mouth(f, "#E0A85E")


# Hunters of the coast and the open sea


@picture("I_F_60")
def sea_bass():
    f = Fish(
        "50 56 73, 78 49 80, 106 42 87, 134 37 91, 162 36 93, 190 39 91, 216 48 86, 242 63 78",
        "#5E7080 #CBD6DC #FFFFFF",
        rows=(0.36, 0.72),
    )
    fin = "#7F92A0"
    f.tail(fin, "10 24, 28 49, 33 64, 28 79, 10 104")
    f.fin(fin, "74 8 12, 88 17 12, 104 12 4, 110 4 0")
    f.fin(fin, "112 8 12, 126 18 12, 142 19 8, 158 12 4, 168 2 0")
    f.fin(fin, "78 8 12, 92 17 12, 106 2 0", below=True)
    f.fin(fin, "142 4 12, 154 15 12, 164 2 0", below=True)
    f.skin()
    f.spots("#2E3E4A", 4, 0.2, *range(72, 196, 17))
    f.stroke("#98A8B2", 3, "54 0.5, 120 0.46, 190 0.38")
    f.gill(194)
    f.arm(fin, 186, 0.74, 28, 12)
    f.eye(212, 0.32, 7)
    f.mouth("241 0.48, 212 0.7", width=4.5)
    return f


@picture("I_F_68")
def yellowtail():
    f = Fish(
        "46 59 69, 74 51 78, 104 43 86, 134 37 92, 164 36 93, 192 40 90, 218 49 83, 242 62 74",
        "#1F5A8C #D8E6EC #FFFFFF",
        rows=(0.36, 0.7),
        thick=0.65,
    )
    fin = "#F2C22E"
    f.tail(fin, "8 18, 26 50, 32 64, 26 78, 8 110")
    f.fin("#8FA84A", "58 3 10, 80 6 10, 104 8 10, 126 14 10, 138 4 0")
    f.fin(fin, "58 3 10, 80 6 10, 100 11 10, 112 2 0", below=True)
    f.fin(fin, "146 4 12, 158 12 12, 168 2 0", below=True)
    f.skin()
    f.patch("#FFCB1E", "48 0.4, 130 0.34, 232 0.44, 130 0.48, 48 0.58")
    f.gill(194)
    f.arm(fin, 186, 0.72, 26, 12)
    f.eye(214, 0.44, 6.5)
    f.mouth("241 0.56, 222 0.72")
    return f


@picture("I_F_73")
def giant_trevally():
    f = Fish(
        "46 60 68, 72 48 80, 98 36 91, 124 27 98, 150 23 101, 174 23 100, 198 31 96, 220 48 90, "
        "236 68 84",
        "#3E4A58 #A4B2BE #E8EEF2",
        rows=(0.3, 0.72),
        thick=0.5,
    )
    fin = "#2B3642"
    f.tail(fin, "8 14, 26 50, 32 64, 26 78, 8 114")
    f.fin(fin, "60 3 12, 84 7 12, 106 12 14, 122 22 18, 136 4 0")
    f.fin(fin, "60 3 12, 84 7 12, 102 12 14, 116 20 18, 128 2 0", below=True)
    f.skin()
    for row, down in enumerate((0.14, 0.34, 0.54)):
        f.spots("#2B3642", 3, down, *range(76 + 10 * (row % 2), 184, 20))
    for x in range(48, 96, 9):
        f.stroke("#2B3642", 3, f"{x} 0.38, {x + 7} 0.5, {x} 0.62")
    f.gill(188)
    f.arm(fin, 178, 0.68, 46, 16)
    f.eye(206, 0.42, 8)
    f.mouth("235 0.62, 214 0.8", width=5)
    return f


@picture("I_F_74")
def mahi_mahi():
    f = Fish(
        "40 59 70, 68 55 77, 96 50 83, 124 44 87, 152 38 91, 180 31 94, 206 27 95, 226 33 93, "
        "240 54 88, 244 72 83",
        "#1E8FA0 #C9E03A #FFE45E",
        rows=(0.3, 0.64),
        thick=0.4,
    )
    f.tail("#FFC92E", "6 14, 24 50, 29 64, 24 78, 6 112")
    f.fin(
        "#2E5AC4",
        "48 5 8, 70 10 8, 94 13 8, 118 15 8, 142 16 8, 166 16 8, 190 14 6, 206 8 2, 212 2 0",
    )
    f.fin("#2EA8A0", "48 4 8, 72 9 8, 98 10 8, 120 8 6, 128 2 0", below=True)
    f.skin()
    for row, down in enumerate((0.36, 0.54, 0.74)):
        f.spots("#1E7FC4", 3.5, down, *range(60 + 11 * (row % 2), 196, 22))
    f.gill(204)
    f.arm("#FFC92E", 196, 0.66, 30, 14)
    f.eye(222, 0.5, 7)
    f.mouth("243 0.62, 226 0.82", width=4.5)
    return f


def tuna_like(colours, fin, body, finlets, thick=0.75):
    f = Fish(body, colours, rows=(0.4, 0.72), thick=thick)
    f.tail(fin, "14 10, 27 48, 33 64, 27 80, 14 118")
    for x in range(60, 106, 11):
        f.fin(finlets, f"{x} 0 0, {x + 2} 8 8, {x + 7} 0 0")
        f.fin(finlets, f"{x} 0 0, {x + 2} 8 8, {x + 7} 0 0", below=True)
    f.fin(fin, "106 2 14, 114 19 18, 124 2 0")
    f.fin(fin, "106 2 14, 114 19 18, 124 2 0", below=True)
    f.fin(fin, "138 6 12, 152 11 12, 166 17 10, 174 2 0")
    f.skin()
    return f


@picture("I_F_75")
def bonito():
    f = tuna_like(
        "#2E3E8C #C4D0E4 #FFFFFF",
        "#4A5A9A",
        "44 61 67, 70 53 76, 98 43 85, 126 36 91, 154 33 94, 182 36 92, 208 45 85, 240 63 73",
        "#6E7EB4",
    )
    for down in (0.52, 0.67, 0.82):
        f.patch("#3A4274", f"72 {down}, 180 {down}, 180 {down + 0.07}, 72 {down + 0.07}")
    f.gill(190)
    f.arm("#4A5A9A", 182, 0.56, 26, 10)
    f.eye(212, 0.42, 6.5)
    f.mouth("239 0.56, 218 0.74")
    return f


@picture("I_F_76")
def tuna():
    f = tuna_like(
        "#16385E #8FB0C8 #F2F7FA",
        "#2E5478",
        "42 61 67, 68 50 79, 96 36 92, 124 27 101, 152 24 104, 180 28 101, 206 40 92, 228 54 81, "
        "242 64 75",
        "#FFD02E",
        thick=0.8,
    )
    f.patch("#FFFFFF", "84 0.74, 130 0.72, 180 0.74, 130 0.8")
    f.gill(190)
    f.arm("#16385E", 182, 0.52, 48, 12)
    f.eye(212, 0.44, 7)
    f.mouth("241 0.62, 220 0.74")
    return f


@picture("I_F_72")
def barracuda():
    f = Fish(
        "44 57 72, 70 52 77, 98 48 81, 126 45 84, 154 45 85, 180 47 84, 204 52 82, 228 59 80, "
        "248 64 80",
        "#4A6A7A #C4D4D8 #FFFFFF",
        rows=(0.36, 0.74),
        length=240,
        centre=-45,
    )
    fin = "#44606E"
    f.tail(fin, "8 22, 26 49, 31 64, 26 79, 8 106")
    f.fin(fin, "76 6 14, 88 18 14, 102 2 0")
    f.fin(fin, "138 6 14, 150 16 14, 162 2 0")
    f.fin(fin, "74 6 14, 86 17 14, 100 2 0", below=True)
    f.fin(fin, "140 4 12, 152 11 12, 162 2 0", below=True)
    f.skin()
    f.bars("#3A5462", 9, 0.06, 0.62, *range(60, 190, 16))
    f.spots("#22323C", 4.5, 0.8, 64, 80, 112)
    f.gill(194)
    f.arm(fin, 186, 0.74, 24, 10)
    f.patch("#7E2E2E", "248 0.4, 206 0.56, 214 0.78, 248 0.74")
    for x in (216, 226, 236):
        (_, top), (_, low) = f.at(x, 0.53), f.at(x, 0.77)
        f.fill(f"M{x} {top:.1f} h7 l-3.5 6 Z M{x - 4} {low:.1f} h7 l-3.5 -5 Z", "#FFFFFF")
    f.mouth("247 0.36, 204 0.56", width=4)
    f.eye(208, 0.24, 6.5, "#FFD666")
    return f


@picture("I_F_71")
def cutlassfish():
    f = Fish(
        "8 84 87, 30 78 89, 52 66 81, 74 53 71, 96 42 62, 118 37 58, 140 40 62, 162 49 71, "
        "184 56 78, 206 57 78, 226 60 76, 248 68 74",
        "#B4C8DC #F0F6FA #D8E6F0",
        rows=(0.3, 0.7),
        thick=0.3,
        length=300,
        centre=-45,
        snaky=True,
    )
    f.fin(
        "#8FB0D0",
        "16 2 2, 40 8 2, 62 9 2, 84 9 2, 106 9 2, 128 9 2, 150 9 2, 172 9 2, 194 7 2, 202 1 0",
    )
    f.skin()
    f.patch("#FFFFFF", "30 0.44, 96 0.44, 160 0.44, 200 0.46, 160 0.58, 96 0.58, 30 0.56")
    f.gill(204)
    f.arm("#8FB0D0", 198, 0.62, 18, 8)
    for x in (228, 238):
        y = f.at(x, 0.6)[1]
        f.fill(f"M{x} {y:.1f} h6 l-3 7 Z", "#FFFFFF")
    f.mouth("247 0.5, 220 0.62", width=3.5)
    f.eye(216, 0.34, 6)
    f.glint(118, 47, 9)
    return f


# Of cold and deep water


@picture("I_F_77")
def cod():
    f = Fish(
        "46 57 72, 74 51 79, 102 44 87, 130 37 93, 158 34 96, 186 36 96, 212 46 92, 236 61 84",
        "#7A6A3A #BFAE74 #F8F2DC",
        rows=(0.38, 0.7),
        thick=0.7,
    )
    fin = "#9A8A52"
    f.tail(fin, "14 34, 20 50, 22 64, 20 78, 14 96")
    f.fin(fin, "54 6 10, 68 13 10, 84 4 0")
    f.fin(fin, "90 6 10, 106 18 10, 126 6 0")
    f.fin(fin, "132 8 10, 146 21 10, 166 4 0")
    f.fin(fin, "58 6 10, 72 13 10, 86 4 0", below=True)
    f.fin(fin, "92 6 10, 108 14 10, 126 4 0", below=True)
    f.barbel("#D9C890", "222 90", "230 98", "224 108")
    f.skin()
    for row, down in enumerate((0.1, 0.28)):
        f.spots("#54482A", 5, down, *range(62 + 10 * row, 190, 20))
    f.patch(
        "#FFFBEA", "50 0.46, 110 0.44, 150 0.32, 188 0.28, 188 0.34, 150 0.4, 110 0.52, 50 0.54"
    )
    f.gill(190)
    f.arm(fin, 182, 0.7, 30, 14)
    f.eye(212, 0.34, 7.5)
    f.mouth("236 0.62, 214 0.78", width=5)
    return f


@picture("I_F_79")
def wolffish():
    f = Fish(
        "26 59 71, 54 55 77, 82 50 83, 110 45 88, 138 40 92, 166 35 96, 190 31 99, 214 33 100, "
        "232 44 97, 242 60 92",
        "#3E5A74 #7E9CB4 #C4D4DC",
        thick=0.7,
    )
    fin = "#5A7A94"
    f.tail(fin, "10 50, 6 58, 5 65, 6 72, 10 80")
    f.fin(fin, "30 6 6, 54 12 6, 80 13 6, 106 14 6, 132 14 6, 158 12 4, 176 6 0, 180 2 0")
    f.fin(fin, "30 6 6, 54 11 6, 80 12 6, 106 11 6, 124 6 2, 130 2 0", below=True)
    f.skin()
    f.bars("#2B425A", 13, 0, 0.8, *range(46, 184, 22))
    f.gill(186)
    f.arm(fin, 180, 0.72, 38, 18)
    f.patch("#5E1E1E", "242 0.42, 204 0.54, 208 0.76, 240 0.78")
    for x in (212, 222, 232):
        (_, top), (_, low) = f.at(x, 0.5), f.at(x, 0.77)
        f.fill(f"M{x} {top:.1f} h8 l-4 9 Z M{x - 3} {low:.1f} h8 l-4 -8 Z", "#FFFFFF")
    f.mouth("241 0.38, 202 0.54, 206 0.78, 240 0.8", width=4)
    f.eye(212, 0.18, 6.5, "#FFD666")
    return f


def flatfish(colours, fin, body, tail, **model):
    """Seen from above."""
    f = Fish(body, colours, rows=(0.26, 0.74), thick=0.16, flat=True, **model)
    f.tail(fin, tail)
    rays = "64 8 8, 84 12 8, 106 13 8, 128 13 6, 150 13 4, 172 12 2, 192 10 0, 206 3 0"
    f.fin(fin, rays)
    f.fin(fin, rays, below=True)
    f.skin()
    return f


def flat_face(f, fin, belly=1):
    """The belly is the edge below, or the one above."""
    f.gill(190)
    f.arm(fin, 180, 0.56, 26, 10)
    f.eye(203, 0.5 - 0.24 * belly, 6.5, "#FFD666")
    f.eye(212, 0.5 + 0.1 * belly, 6.5, "#FFD666")
    f.mouth(f"236 0.5, 227 {0.5 + 0.34 * belly:.2f}", width=4.5)
    return f


@picture("I_F_59")
def flounder():
    f = flatfish(
        "#8A6A3A #A8854A #8A6A3A",
        "#C49A5A",
        "54 54 76, 78 40 88, 102 28 98, 126 22 103, 150 21 104, 174 26 100, 198 37 92, 220 51 83, "
        "238 62 76",
        "20 36, 13 50, 11 65, 13 80, 20 94",
        length=300,
        centre=0,
    )
    for x, down in (
        (78, 0.4),
        (98, 0.22),
        (104, 0.7),
        (124, 0.46),
        (144, 0.2),
        (148, 0.74),
        (168, 0.4),
    ):
        f.patch("#5E4424", f"{x - 8} {down}, {x} {down - 0.08}, {x + 8} {down}, {x} {down + 0.08}")
    for x, down in (88, 0.58), (112, 0.34), (132, 0.64), (158, 0.58), (182, 0.24):
        f.patch("#F0D8A4", f"{x - 5} {down}, {x} {down - 0.05}, {x + 5} {down}, {x} {down + 0.05}")
    return flat_face(f, "#C49A5A", belly=-1)


@picture("I_F_78")
def halibut():
    f = flatfish(
        "#3E4A3A #66745A #3E4A3A",
        "#55624C",
        "50 57 73, 76 46 84, 102 34 94, 128 24 103, 148 21 106, 172 27 101, 198 39 91, 222 52 81, "
        "242 62 75",
        "8 22, 22 48, 24 65, 22 82, 8 108",
    )
    for x, down in (
        (72, 0.5),
        (94, 0.3),
        (100, 0.68),
        (122, 0.42),
        (142, 0.66),
        (146, 0.2),
        (170, 0.5),
    ):
        f.patch("#A4B08A", f"{x - 9} {down}, {x} {down - 0.06}, {x + 9} {down}, {x} {down + 0.06}")
    f.stroke("#2B3428", 3, "54 0.5, 130 0.5, 160 0.46, 178 0.36, 190 0.42")
    return flat_face(f, "#7E8C6A")


@picture("I_F_69")
def pufferfish():
    f = Fish(
        "66 56 74, 84 42 88, 104 27 102, 128 17 111, 152 14 113, 176 20 109, 198 35 98, 216 51 86, "
        "230 60 77",
        "#A87A2E #E8B84E #FFFFFF",
        rows=(0.28, 0.52),
        thick=0.95,
        length=170,
        centre=-30,
    )
    fin = "#FFD35E"
    f.tail(fin, "30 42, 24 54, 22 65, 24 76, 30 88")
    f.fin(fin, "74 6 12, 84 15 14, 96 2 0")
    f.fin(fin, "74 6 12, 84 13 14, 96 2 0", below=True)
    f.skin()
    for x, down in (
        (84, 0.28),
        (104, 0.14),
        (108, 0.38),
        (130, 0.24),
        (150, 0.1),
        (154, 0.36),
        (176, 0.2),
    ):
        x, y = f.at(x, down)
        f.mark(
            [(x - 7, y), (x - 2, y - 6), (x + 6, y - 3), (x + 5, y + 5), (x - 3, y + 6)], "#5A3A16"
        )
    for row, down in enumerate((0.62, 0.76, 0.9)):
        for x in range(92 + 10 * (row % 2), 186, 20):
            x, y = f.at(x, down)
            f.fill(
                f"M{x - 3.5:.1f} {y - 3:.1f} L{x + 3.5:.1f} {y - 3:.1f} L{x:.1f} {y + 7:.1f} Z",
                "#C4CCD4",
            )
    f.arm(fin, 174, 0.56, 26, 14)
    f.eye(196, 0.3, 9, "#9BE0F2")
    f.patch("#F2A08A", "222 0.2, 231 0.2, 231 0.9, 222 0.9")
    f.mouth("231 0.54, 221 0.54", width=3.5)
    return f
