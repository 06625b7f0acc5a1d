"""The areas' own pictures."""

from math import cos, pi, sin

from drawing import Picture, light, mix, picture, points, polygon, polyline, stroke
from views import HEIGHT, View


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


@picture("info_2")
def willow_river():
    v = View("#5FB0E0", "#DDF0E2", "#2F86A0")
    for x, top, half in points("150 104 120, 300 112 110, 40 96 100"):
        v.mountain("#86B08E", 0.45, x, top, half)
    v.hills("#7DB552", 0.15, "0 132, 70 126, 150 134, 240 142, 330 136, 420 126, 512 130")
    v.fill("0 150, 196 150, 120 172, 60 200, 40 240, 0 262", "#6FA544")
    v.fill("0 150, 196 150, 120 172, 40 168", "#8CC25A")
    v.fill("0 262, 40 240, 60 200, 30 214, 0 220", "#557F38")
    v.fill("512 150, 262 150, 350 170, 392 200, 356 232, 380 262, 420 288, 512 288", "#6FA544")
    v.fill("512 150, 262 150, 350 170, 470 176", "#8CC25A")
    v.fill("392 200, 356 232, 380 262, 410 240, 420 210", "#86BA55")
    v.fill("420 288, 380 262, 410 240, 460 258, 512 288", "#557F38")
    for x, y, wide in points("232 186 22, 246 202 30, 232 224 40, 262 250 52"):
        v.fill(
            f"{x - wide / 2} {y + wide / 5}, {x + wide / 2} {y + wide / 5}, {x} {y + wide / 3}",
            "#256F88",
        )
        v.dome(x, y + wide / 5, wide, wide * 0.34, "#A9A79B", seed=int(x))
    v.fill("414 214, 424 150, 410 96, 440 84, 446 150, 462 216, 438 208", "#6B4B33")
    v.fill("414 214, 424 150, 410 96, 424 90, 434 150, 430 210", "#8F6A48")
    drape(
        v,
        "322 70 104, 336 76 150, 350 84 132, 366 92 176, 384 94 150, 400 98 168, 474 100 160, "
        "488 98 188, 502 92 158, 514 80 176",
    )
    for x, y, size in points("486 60 46, 362 58 42, 430 36 56, 398 74 40, 462 78 40"):
        v.crown(x, y, size, "#7FB03C", seed=int(x))
    drape(v, "344 84 118, 378 88 132, 412 100 140, 480 100 128")
    v.glints("#CFEFF4", "150 196 22, 190 236 30, 120 262 34, 300 216 18, 216 170 12")
    return v


def drape(v, branches):
    """Branches hanging from "x top" down to a depth."""
    for i, (x, top, low) in enumerate(points(branches)):
        for n, (shift, share) in enumerate(((-6, 0.8), (6, 0.72), (0, 1))):
            tip, left = top + (low - top) * share, x + shift
            bend = top + (tip - top) * 0.55
            tone = ("#8DBB45", "#6B9A33", "#A4CF59")[(i + n) % 3]
            v.fill(f"{left - 2} {top}, {left + 2} {top}, {left + 5} {bend}, {left} {tip}", tone)
            v.fill(f"{left - 2} {top}, {left - 4} {bend}, {left} {tip}", light(tone, 0.25))


@picture("info_3")
def misty_reservoir():
    v = View("#9DB9C9", "#E9EEEC", "#5E8796")
    v.disc(150, 56, 26, "#FFF8E2")
    for x, top, half in points("90 70 130, 250 92 110, 420 58 150"):
        v.mountain("#6F8F9C", 0.6, x, top, half)
    for x, high in points("20 44, 48 58, 76 40, 104 50, 400 46, 430 62, 462 50, 492 66"):
        v.tree(x, 152, high, 0.55)
    v.fill("128 118, 384 118, 384 154, 128 154", "#C3CBCB")
    v.fill("128 112, 384 112, 384 119, 128 119", "#DCE2E0")
    for x in range(140, 380, 30):
        v.fill(f"{x} 119, {x + 14} 119, {x + 14} 154, {x} 154", "#A3B0B3")
        v.fill(f"{x + 3} 127, {x + 11} 127, {x + 11} 154, {x + 3} 154", "#8499A1")
    mist(v, "0 142 512 20 0.75, 60 160 300 12 0.55, 300 172 240 14 0.5")
    v.fill("322 216, 386 216, 380 222, 328 222", "#4A6F7E")
    v.fill("332 96, 376 96, 376 218, 332 218", "#B9A892")
    v.fill("332 96, 350 96, 350 218, 332 218", "#D8C8AF")
    v.fill("322 98, 386 98, 354 68", "#9A4F42")
    v.fill("322 98, 350 98, 354 68", "#C36B55")
    v.fill("343 116, 361 116, 361 142, 343 142", "#4B5E6B")
    v.fill("343 170, 361 170, 361 196, 343 196", "#4B5E6B")
    v.line("M376 132 H512 M376 140 H512", "#7C6A58", 3)
    mist(v, "-40 198 320 20 0.5, 250 214 300 18 0.6, 40 244 260 16 0.35")
    v.fill("96 232, 190 232, 176 250, 110 250", "#5B4433")
    v.fill("96 232, 190 232, 186 238, 100 238", "#86694F")
    v.line("M164 232 L204 176", "#3D342C", 2.5)
    v.fill("128 232, 132 204, 150 204, 156 232", "#3C5A70")
    v.disc(141, 198, 7, "#E7BE98")
    v.fill("130 196, 152 196, 141 184", "#D8A24A")
    return v


def mist(v, bands):
    for x, y, wide, thick, dense in points(bands):
        upper = f"{x} {y}, {x + wide * 0.2} {y - thick / 2}, {x + wide * 0.75} {y - thick * 0.4}"
        lower = (
            f"{x + wide} {y}, {x + wide * 0.7} {y + thick / 2}, {x + wide * 0.25} {y + thick * 0.4}"
        )
        v.veil(f"{upper}, {lower}", "#F4F7F5", dense)


@picture("info_4")
def stony_rapids():
    v = View("#57A6DC", "#D3ECEF", "#2E93A6")
    v.hills(
        "#4F8F50", 0.3, "0 60, 60 40, 130 74, 200 112, 256 128, 320 108, 390 70, 450 44, 512 64"
    )
    for x, high in points(
        "20 60, 52 76, 88 64, 124 52, 158 40, 352 42, 388 56, 424 70, 460 62, 496 78"
    ):
        v.tree(x, 152, high, 0.12)
    v.fill("0 150, 190 150, 110 182, 70 230, 0 246", "#8B8F83")
    v.fill("0 150, 190 150, 110 182, 30 170", "#B1B4A4")
    v.fill("512 150, 322 150, 400 180, 446 226, 512 240", "#7B8076")
    v.fill("512 150, 322 150, 400 180, 490 172", "#A3A798")
    for y, left, right in (160, 196, 318), (180, 122, 398), (208, 90, 432), (246, 64, 470):
        foam(v, y, left, right, (y - 140) / 9)
    for x, base, wide, high in points(
        "150 196 54 30, 372 194 60 34, 262 182 40 20, 96 250 100 62, 318 232 84 46, "
        "444 270 120 82, 206 270 92 44"
    ):
        v.fill(
            f"{x - wide * 0.6} {base}, {x} {base - 6}, {x + wide * 0.6} {base}, "
            f"{x + wide * 0.3} {base + 7}, {x - wide * 0.3} {base + 7}",
            "#F2FBFC",
        )
        v.dome(x, base, wide, high, "#9AA09A", seed=int(x))
    return v


def foam(v, y, left, right, high):
    """Water falling over a step."""
    steps = 9
    for i in range(steps):
        x1, x2 = (left + (right - left) * (i + n) / steps for n in (0, 1))
        drop = high * (0.7 + 0.5 * ((i * 7) % 5) / 4)
        v.fill(
            f"{x1} {y}, {x2} {y}, {x2} {y + drop}, {(x1 + x2) / 2} {y + drop * 1.4}, "
            f"{x1} {y + drop}",
            "#E4F6F8" if i % 2 else "#C4E8EE",
        )


@picture("info_5")
def lotus_pond():
    v = View("#7CC3E8", "#F6F0D8", "#2F8A86")
    v.hills("#6FAA58", 0.3, "0 96, 80 110, 150 126, 240 138, 330 128, 420 104, 512 92")
    for x, y, size in points("30 108 34, 78 122 24, 470 100 38, 424 118 26, 506 120 26"):
        v.crown(x, y, size, "#5E9E4E", 0.2, seed=int(x))
    v.fill("148 152, 364 152, 356 160, 156 160", "#23706E")
    v.line("M190 124 V160 M238 124 V160 M274 124 V160 M322 124 V160", "#A8432F", 6)
    v.fill("166 140, 346 140, 346 147, 166 147", "#C9583E")
    v.fill("166 147, 346 147, 340 152, 172 152", "#8B3A2C")
    v.fill("140 112, 256 78, 372 112, 352 124, 160 124", "#3F6672")
    v.fill("140 112, 256 78, 226 124, 160 124", "#5C8B95")
    v.fill("140 112, 150 106, 172 116, 160 124", "#79AAB0")
    v.fill("372 112, 362 106, 340 116, 352 124", "#2E4E5B")
    v.fill("204 84, 256 52, 308 84, 296 90, 216 90", "#3F6672")
    v.fill("204 84, 256 52, 244 90, 216 90", "#5C8B95")
    v.disc(256, 50, 5, "#FFD666")
    for x, y, wide in points(
        "60 176 44, 130 186 36, 420 178 46, 350 188 34, 250 196 40, 40 214 66, 480 212 60, "
        "180 224 70, 330 228 64, 420 256 96, 90 264 110, 250 274 84"
    ):
        pad(v, x, y, wide)
    for x, y, size in points("122 250 34, 352 222 18, 470 238 26, 206 212 15, 52 176 9, 428 176 9"):
        lotus(v, x, y, size)
    return v


def pad(v, x, y, wide):
    """A leaf on the water with its notch towards the viewer."""
    half, deep = wide / 2, wide / 7
    rim = [
        (-1, 0),
        (-0.7, -0.75),
        (0, -1),
        (0.72, -0.72),
        (1, 0.05),
        (0.6, 0.8),
        (0.16, 0.95),
        (0.02, 0.1),
        (-0.2, 0.98),
        (-0.68, 0.75),
    ]
    rim = [(x + a * half, y + b * deep) for a, b in rim]
    v.fill(polygon([(a + 2, b + 4) for a, b in rim]), "#1E615E")
    v.fill(polygon(rim), "#5DA64A")
    v.fill(polygon([*rim[:4], rim[7]]), "#86C662")
    v.fill(polygon([rim[4], rim[5], rim[6], rim[7]]), "#478A3F")


def lotus(v, x, y, size):
    with v.placed(f"translate({x} {y}) scale({size / 10})"):
        for petal, colour in (
            ("-2 0, -11 -3, -13 -7, -5 -4", "#D9608D"),
            ("2 0, 11 -3, 13 -7, 5 -4", "#C24E7E"),
            ("-2 0, -8 -5, -7.5 -10.5, -2 -5", "#F08DB0"),
            ("2 0, 8 -5, 7.5 -10.5, 2 -5", "#DF6F99"),
            ("-2 0, -3.5 -6, 0 -12.5, 3.5 -6, 2 0", "#FFC0D3"),
            ("-6 -3, 0 -5, 6 -3, 2 0, -2 0", "#F6A3C0"),
        ):
            v.fill(petal, colour)


@picture("info_6")
def pinewood_lake():
    v = View("#3B82B8", "#FBDDAE", "#235F7C", "#A8C4C4")
    for x, top, half in points("180 70 120, 330 54 150"):
        v.mountain("#5F8794", 0.4, x, top, half)
    for x in range(-4, 520, 17):
        v.tree(x, 154, 46 + (x * 7) % 23, 0.3)
    for x, high in points("236 72, 268 88, 300 76, 330 94"):
        v.tree(x, 158, high, 0.1)
    v.fill("220 158, 360 156, 380 164, 300 170, 210 166", "#5D7F3E")
    v.fill("262 132, 316 132, 316 162, 262 162", "#8A5A38")
    v.line("M262 140 H316 M262 148 H316 M262 156 H316", "#69412A", 2)
    v.fill("316 132, 336 128, 336 158, 316 162", "#5C3A26")
    v.fill("254 134, 276 108, 330 106, 322 134", "#B4533F")
    v.fill("322 134, 330 106, 342 130", "#7C362C")
    v.fill("272 142, 286 142, 286 154, 272 154", "#FFD666")
    v.fill("306 98, 314 98, 314 112, 306 112", "#7A7F83")
    for x, y, size in points("312 90 5, 318 80 7, 328 68 9"):
        v.disc(x, y, size, "#E9E4D8")
    v.fill("272 176, 286 176, 290 204, 268 204", "#C9A75A")
    v.fill("276 210, 284 210, 282 222, 278 222", "#A9924F")
    for x, foot, high in points("30 300 262, 92 292 206, 478 300 280, 420 292 190"):
        v.tree(x, foot, high, 0)
    v.fill("166 236, 250 232, 262 224, 244 246, 180 250, 154 230", "#C8452F")
    v.fill("166 236, 250 232, 262 224, 248 240, 176 243, 154 230", "#F0714E")
    return v


@picture("info_7")
def mill_brook():
    v = View("#6CBDEB", "#F3F3CF", "#2F8CA4")
    v.hills("#C9B548", 0.2, "0 120, 90 112, 180 124, 260 134, 350 124, 430 112, 512 118")
    v.hills("#86B24C", 0.1, "0 138, 80 134, 190 142, 300 144, 400 138, 512 136")
    v.fill("0 150, 210 150, 176 176, 190 206, 150 236, 176 288, 0 288", "#7AAE48")
    v.fill("0 150, 210 150, 176 176, 60 172", "#93C45C")
    v.fill("150 236, 176 288, 60 288, 90 244", "#5C8A39")
    v.fill("512 150, 330 150, 372 178, 352 214, 400 250, 392 288, 512 288", "#7AAE48")
    v.fill("512 150, 330 150, 372 178, 480 176", "#93C45C")
    v.fill("400 250, 392 288, 512 288, 512 262", "#5C8A39")
    v.fill("392 172, 512 164, 512 214, 404 204", "#D9B03F")
    for i, (foot, colour) in enumerate(((176, "#E2C257"), (190, "#F0D470"), (206, "#E2C257"))):
        for x in range(392 + 5 * i, 516, 10):
            v.fill(f"{x - 4} {foot}, {x} {foot - 22 - x % 4}, {x + 4} {foot}", colour)
    v.fill("50 98, 150 98, 150 214, 50 214", "#D9CDB4")
    v.fill("126 98, 150 98, 150 214, 126 214", "#B7A88E")
    v.fill("50 178, 150 178, 150 214, 50 214", "#9C968C")
    v.fill("50 178, 84 178, 84 214, 50 214", "#B2ACA1")
    v.line("M50 138 H150 M88 98 V178 M50 178 L88 138 L126 178", "#7A5638", 5)
    v.fill("36 104, 72 54, 160 54, 164 104", "#A8503B")
    v.fill("36 104, 72 54, 92 54, 76 104", "#C96A4D")
    v.fill("60 110, 78 110, 78 128, 60 128", "#FFE08A")
    v.fill("100 148, 114 148, 114 170, 100 170", "#5B7280")
    wheel(v, 190, 176, 52)
    v.fill("150 122, 246 116, 246 122, 150 130", "#7A5638")
    v.fill("232 122, 246 122, 250 168, 244 200, 236 166", "#D7F1F6")
    v.fill("150 228, 232 228, 220 236, 160 236", "#E4F6F8")
    v.glints("#D7F1F6", "270 196 20, 300 230 28, 250 262 34, 280 170 12")
    return v


def wheel(v, x, y, size):
    for share, wide in (1, 7), (0.72, 4):
        r = size * share
        v.line(
            f"M{x - r} {y} A{r} {r} 0 1 0 {x + r} {y} A{r} {r} 0 1 0 {x - r} {y}", "#6B4630", wide
        )
    for i in range(10):
        across, up = cos(pi * i / 5), sin(pi * i / 5)
        v.line(f"M{x} {y} L{x + across * size * 1.12:.1f} {y + up * size * 1.12:.1f}", "#8F6444", 4)
        v.line(
            f"M{x + across * size * 1.1 - up * 8:.1f} {y + up * size * 1.1 + across * 8:.1f} "
            f"L{x + across * size * 1.1 + up * 8:.1f} {y + up * size * 1.1 - across * 8:.1f}",
            "#B98555",
            6,
        )
    v.disc(x, y, 8, "#4E3423")


@picture("info_8")
def summit_lake():
    v = View("#2F78C4", "#C9E4F4", "#1D6FA8")
    for x, top, half in points("96 62 110, 420 50 130"):
        peak(v, "#6E86A6", 0.25, x, top, half)
    peak(v, "#5E779C", 0.05, 256, 12, 170)
    v.hills("#6FA060", 0.1, "0 134, 60 140, 120 146, 256 149, 380 146, 450 138, 512 130")
    v.veil("86 151, 426 151, 256 270", "#4A6C98", 0.55)
    v.veil("256 270, 194 226, 222 232, 238 218, 262 230, 284 216, 300 230, 318 226", "#FFFFFF", 0.6)
    v.fill("0 288, 0 232, 90 238, 180 262, 230 288", "#5C9148")
    v.fill("0 232, 90 238, 60 262, 0 256", "#7DB35E")
    v.fill("512 288, 512 226, 430 236, 340 260, 296 288", "#5C9148")
    v.fill("512 226, 430 236, 452 260, 512 252", "#7DB35E")
    for i, (x, y) in enumerate(
        points(
            "16 250, 44 262, 74 252, 98 272, 130 262, 156 278, 30 280, 190 284, 498 244, 470 258, "
            "440 250, 414 270, 384 262, 356 280, 490 276, 326 284, 60 238, 456 280"
        )
    ):
        blossom(v, x, y, 7 - i % 3, ("#FFD666", "#F58FB4", "#FFFFFF", "#B58AF0")[i % 4])
    for x, y, wide in points("74 232 34, 74 222 24, 73 214 15, 73 207 8"):
        v.dome(x, y, wide, 11, "#9AA3A8", seed=int(wide))
    return v


def peak(v, colour, far, x, top, half):
    """A mountain with snow on it."""
    v.mountain(colour, far, x, top, half)
    high = 150 - top
    snow = mix("#FFFFFF", v.haze, far)
    low = top + high * 0.42
    left, right, fold = x - half * 0.42, x + half * 0.42, x + half * 0.05
    v.fill(
        f"{x} {top}, {left} {low}, {x - half * 0.24} {low - high * 0.07}, "
        f"{x - half * 0.12} {low + high * 0.1}, {fold} {low - high * 0.06}",
        snow,
    )
    v.fill(
        f"{x} {top}, {fold} {low - high * 0.06}, {x + half * 0.16} {low + high * 0.08}, "
        f"{x + half * 0.26} {low - high * 0.05}, {right} {low}",
        mix(snow, colour, 0.32),
    )


def blossom(v, x, y, size, colour):
    with v.placed(f"translate({x} {y}) scale({size / 10})"):
        v.line("M0 0 V20", "#3F7038", 3)
        v.fill("-10 0, 0 -10, 10 0, 0 7", colour)
        v.fill("0 -10, 10 0, 0 7", light(colour, -0.14))
        v.disc(0, 0, 2.8, "#F28A24")


@picture("info_9")
def maple_valley():
    v = View("#F2B566", "#FDEBC8", "#3F7F86", "#E8C79A")
    for x, top, half in points("256 70 90, 190 96 70, 330 88 76"):
        v.mountain("#B97A5A", 0.5, x, top, half)
    v.fill("0 0, 96 0, 118 60, 150 92, 166 150, 0 150", "#8D7466")
    v.fill("96 0, 118 60, 96 96, 60 40", "#B29582")
    v.fill("118 60, 150 92, 166 150, 120 150, 96 96", "#775F53")
    v.fill("512 0, 420 0, 396 56, 366 96, 350 150, 512 150", "#8D7466")
    v.fill("420 0, 396 56, 420 100, 458 40", "#A88B78")
    v.fill("396 56, 366 96, 350 150, 398 150, 420 100", "#6A544A")
    for x, y, size in points(
        "20 34 38, 64 12 26, 74 70 30, 24 104 40, 104 112 26, 62 122 26, 142 128 18, 116 136 18, "
        "160 142 10, "
        "492 30 40, 446 14 24, 446 76 32, 494 108 40, 408 116 26, 452 124 24, 372 130 18, "
        "396 138 16, 354 143 10"
    ):
        v.crown(
            x, y, size, ("#D9482B", "#E8702A", "#F2A22E", "#C7352B")[int(x + y) % 4], seed=int(x)
        )
    v.line("M108 72 Q256 128 404 68", "#5A3A28", 5)
    v.line("M108 52 Q256 104 404 48", "#7C5238", 3)
    for i in range(1, 14):
        t = i / 14
        x = 108 + 296 * t
        low = 72 * (1 - t) ** 2 + 256 * t * (1 - t) + 68 * t * t
        v.line(f"M{x:.1f} {low:.1f} V{low - 21:.1f}", "#7C5238", 2)
    v.fill("0 150, 166 150, 132 184, 70 206, 64 248, 0 262", "#A08672")
    v.fill("0 150, 166 150, 132 184, 40 176", "#C4A88E")
    v.fill("512 150, 350 150, 386 186, 450 210, 446 250, 512 258", "#8D7464")
    v.fill("512 150, 350 150, 386 186, 480 178", "#B29682")
    for i, (x, y) in enumerate(
        points(
            "150 216, 210 190, 262 230, 330 206, 300 258, 190 258, 384 240, 236 174, 290 180, "
            "120 270, 406 276, 244 276"
        )
    ):
        leaf(v, x, y, 5 + (y - 150) / 16, ("#E8502B", "#F2A22E", "#F07A2A")[i % 3])
    return v


def leaf(v, x, y, size, colour):
    """Afloat."""
    with v.placed(f"translate({x} {y}) scale({size / 10})"):
        v.fill("-14 0, -3 -6, 15 -2, 2 5", colour)
        v.fill("-14 0, 15 -2, 2 5", light(colour, -0.2))


@picture("info_10")
def moonlit_bay():
    v = View("#101C4A", "#3D5C9E", "#14305E", "#3F66A6")
    for x, y, size in points(
        "40 30 1.6, 92 62 1.2, 128 20 1.8, 170 48 1.2, 210 16 1.4, 362 24 1.8, 398 58 1.2, "
        "436 18 1.4, 470 50 1.8, 496 26 1.2, 60 92 1.2, 452 88 1.2, 330 70 1.2"
    ):
        v.disc(x, y, size, "#E6EEFF")
    v.disc(266, 66, 50, "#2B437D")
    v.disc(266, 66, 43, "#3B5796")
    v.disc(266, 66, 36, "#FFF3C9")
    v.fill("246 50, 262 42, 270 54, 258 64, 246 60", "#F0DDA6")
    v.fill("272 76, 286 70, 290 84, 278 90", "#F0DDA6")
    v.hills(
        "#263C70",
        0,
        "0 120, 50 108, 110 122, 160 138, 196 150, 340 150, 380 136, 430 118, 480 108, 512 114",
    )
    for x, y in points("30 138, 54 142, 84 140, 108 144, 446 140, 470 138, 492 142"):
        v.fill(f"{x} {y}, {x + 5} {y}, {x + 5} {y + 6}, {x} {y + 6}", "#FFD666")
    v.glints(
        "#FFE9AE",
        "266 156 26, 262 164 22, 270 173 30, 264 184 26, 270 197 36, 262 212 32, 268 230 42, "
        "260 250 36, 268 272 50",
    )
    v.fill("512 214, 372 206, 372 216, 512 240", "#5B4A52")
    v.fill("512 206, 372 202, 372 208, 512 218", "#83707A")
    v.line("M384 214 V242 M424 218 V256 M472 224 V276", "#3C3140", 8)
    v.line("M388 204 V152 M388 152 H374", "#2B2536", 4)
    v.disc(372, 160, 14, "#5A5E7E")
    v.disc(372, 160, 7, "#FFD666")
    v.fill("432 206, 434 176, 452 176, 456 208", "#C8452F")
    v.disc(443, 168, 8, "#E7BE98")
    v.fill("430 166, 443 153, 457 166", "#E8B64A")
    v.line("M436 186 L330 132", "#1B1A28", 2.5)
    v.line("M330 132 Q312 170 306 214", "#C9D6F2", 1)
    v.fill("306 208, 310 218, 306 222, 302 218", "#F2503C")
    sail(v, 120, 172, 44)
    return v


def sail(v, x, y, size):
    with v.placed(f"translate({x} {y}) scale({size / 10})"):
        v.fill("-7 0, 7 0, 4.5 2.8, -5 2.8", "#6B4034")
        v.fill("-0.5 -0.8, -0.5 -13, -6.2 -0.8", "#E9E4F2")
        v.fill("0.7 -0.8, 0.7 -11, 5 -0.8", "#B9B7D6")


@picture("info_11")
def bamboo_canal():
    v = View("#8FCFB4", "#EAF5D2", "#2F7F72", "#A9D0A8")
    v.disc(256, 96, 40, "#FBFBE4")
    for x in range(150, 372, 13):
        bamboo(v, x, 152, 90 + (x * 5) % 34, 3, 0.5)
    for x in range(96, 420, 27):
        if abs(x - 258) > 60:
            bamboo(v, x, 154, 150, 6, 0.25)
    v.fill("0 150, 176 150, 120 288, 0 288", "#A8A492")
    v.fill("0 150, 176 150, 168 172, 0 180", "#C9C5AF")
    v.fill("512 150, 336 150, 392 288, 512 288", "#918E80")
    v.fill("512 150, 336 150, 344 172, 512 180", "#B5B2A0")
    v.line(
        "M164 180 L0 196 M150 212 L0 236 M136 250 L0 282 "
        "M348 180 L512 196 M362 212 L512 236 M376 250 L512 282",
        "#7C7A6C",
        2.5,
    )
    for x, foot, wide in points(
        "18 214, 52 200, 88 186, 424 186, 462 200, 496 214".replace(", ", " 0, ") + " 0"
    ):
        bamboo(v, x, foot, 250, 13, wide)
    v.line("M88 40 Q256 96 424 40", "#4E3A2C", 2)
    for x, y in points("138 84, 195 94, 317 94, 374 84"):
        lantern(v, x, y, 13)
    v.fill("186 226, 326 226, 354 208, 324 250, 192 250, 160 210", "#6B3F2A")
    v.fill("186 226, 326 226, 354 208, 330 234, 184 234, 160 210", "#95603E")
    v.fill("210 226, 222 192, 290 192, 302 226", "#4E3A2C")
    v.fill("204 196, 222 176, 290 176, 308 196", "#D8B26A")
    v.fill("204 196, 222 176, 240 176, 232 196", "#F0D08A")
    lantern(v, 256, 206, 9)
    v.glints("#D9F0CE", "256 262 60, 222 274 30, 300 168 18, 220 160 14")
    return v


def bamboo(v, x, foot, high, wide, far):
    colour = mix("#5FA044", v.haze, far)
    v.fill(
        f"{x - wide / 2} {foot}, {x - wide / 2} {foot - high}, {x + wide / 2} {foot - high}, "
        f"{x + wide / 2} {foot}",
        light(colour, -0.12),
    )
    v.fill(
        f"{x - wide / 2} {foot}, {x - wide / 2} {foot - high}, {x - wide * 0.05} {foot - high}, "
        f"{x - wide * 0.05} {foot}",
        light(colour, 0.25),
    )
    for n in range(1, int(high / (wide * 3.2))):
        y = foot - n * wide * 3.2
        v.fill(
            f"{x - wide * 0.62} {y}, {x + wide * 0.62} {y}, {x + wide * 0.62} {y + wide * 0.2}, "
            f"{x - wide * 0.62} {y + wide * 0.2}",
            light(colour, -0.3),
        )
        if wide > 5 and n % 2:
            way = 1 if n % 4 == 1 else -1
            for long, drop in (3.4, 0.5), (2.7, 1.7):
                tip = x + way * wide * long, y + wide * drop
                v.fill(
                    f"{x + way * wide * 0.5} {y}, "
                    f"{x + way * wide * long * 0.5} {y + wide * (drop * 0.5 - 0.5)}, "
                    f"{tip[0]} {tip[1]}, "
                    f"{x + way * wide * long * 0.5} {y + wide * (drop * 0.5 + 0.4)}",
                    light(colour, 0.1 if way < 0 else -0.05),
                )


def lantern(v, x, y, size):
    with v.placed(f"translate({x} {y}) scale({size / 10})"):
        v.line("M0 -24 V-10", "#4E3A2C", 1.2)
        v.fill("-5 -10, 5 -10, 10 -3, 10 4, 5 10, -5 10, -10 4, -10 -3", "#E0452F")
        v.fill("-3 -10, 3 -10, 4 0, 3 10, -3 10, -4 0", "#FFB84A")
        v.fill("-6 9, 6 9, 5 12, -5 12", "#5A2A20")


@picture("info_12")
def crane_marsh():
    v = View("#D9694A", "#FBD58A", "#8C5560", "#F2B36E")
    v.low_sun(330, 118, 46, "#FFE9A6")
    v.hills("#8A5A6A", 0.35, "0 132, 80 126, 170 138, 260 142, 350 138, 440 128, 512 134")
    v.glints("#FFEBB4", "330 156 46, 326 166 36, 334 178 50, 328 194 40, 332 214 58")
    for x, y, wide in points("60 172 120, 220 168 90, 450 176 110, 150 200 140, 500 214 130"):
        v.dome(x, y, wide, wide * 0.09, "#6E6B3C", 0.1, seed=int(x))
        for i in range(int(wide / 9)):
            stem = x - wide * 0.42 + i * 8.5
            v.line(
                f"M{stem} {y - 2} L{stem + (i % 3 - 1) * 3} {y - 18 - (i * 7) % 13}", "#6E6B3C", 2
            )
    crane(v, 196, 244, 1.35)
    crane(v, 92, 226, 0.9)
    for x, y, size in points("400 52 1, 436 66 0.8, 372 74 0.7, 452 40 0.6"):
        gull(v, x, y, size, "#5A2F45")
    for x, high, lean in points(
        "300 96 6, 318 70 -4, 392 110 10, 412 84 -6, 432 128 6, 456 96 12, 476 136 -4, 496 104 6, "
        "10 84 6, 30 60 -4"
    ):
        v.reed(x, high, lean)
    return v


def crane(v, x, y, size):
    with v.placed(f"translate({x} {y}) scale({size})"):
        v.line("M-2 -34 V0 M8 -34 L10 0", "#2B2230", 2.2)
        v.fill("-30 -44, -12 -60, 14 -58, 26 -46, 10 -32, -14 -32", "#FFFFFF")
        v.fill("-30 -44, -14 -32, 10 -32, 26 -46, 4 -42", "#D9D3E2")
        v.fill("-40 -34, -26 -52, -8 -46, -20 -32, -32 -22", "#2B2230")
        v.fill("14 -58, 26 -46, 36 -72, 34 -94, 28 -94, 27 -74", "#FFFFFF")
        v.fill("26 -46, 36 -72, 34 -92, 31 -74, 24 -54", "#2B2230")
        v.fill("26 -96, 30 -104, 40 -102, 42 -96, 34 -91", "#FFFFFF")
        v.fill("28 -101, 32 -107, 40 -103, 36 -101", "#E0452F")
        v.fill("40 -101, 62 -94, 41 -96", "#D8A24A")


@picture("info_13")
def stone_bridge_river():
    v = View("#66AEDF", "#F4EFD9", "#2E7DA0")
    v.hills("#7DAA68", 0.3, "0 108, 80 98, 170 116, 256 122, 340 112, 430 96, 512 104")
    for x, wide, high, roof in points(
        "16 40 44 0, 52 34 56 1, 86 38 40 2, 400 38 46 1, 436 36 60 0, 474 44 44 2"
    ):
        house(v, x, 150, wide, high, ("#C9583E", "#4F7C94", "#B98A3E")[int(roof)])
    v.fill("446 30, 480 30, 480 150, 446 150", "#B9B1A2")
    v.fill("446 30, 460 30, 460 150, 446 150", "#D8D1C2")
    v.fill("440 32, 486 32, 463 0", "#4F7C94")
    v.fill("440 32, 460 32, 463 0", "#79A4B8")
    v.fill("458 56, 468 56, 468 72, 458 72", "#4B5560")
    v.fill("0 152, 512 152, 512 120, 400 92, 256 80, 112 92, 0 120", "#B4A892")
    v.fill(
        "0 120, 112 92, 256 80, 400 92, 512 120, 512 110, 400 82, 256 70, 112 82, 0 110", "#D9CDB4"
    )
    v.fill("0 152, 512 152, 512 196, 0 196", "#B4A892")
    for middle, half, top in (
        (256, 64, 104),
        (110, 50, 122),
        (402, 50, 122),
        (0, 36, 142),
        (512, 36, 142),
    ):
        arch(v, middle, half, top)
    v.line(
        "M60 110 L76 106 M30 128 L50 124 M168 96 H186 M326 96 H344 M176 130 H192 "
        "M322 132 H336 M470 122 L452 118 M172 158 H190 M326 170 H340 M30 172 H46 M462 176 H478",
        "#8F846F",
        2.5,
    )
    for x in 183, 329, 48, 464:
        v.fill(
            f"{x - 14} 186, {x} 178, {x + 14} 186, {x + 14} 200, {x} 208, {x - 14} 200", "#9C917C"
        )
        v.fill(f"{x - 14} 186, {x} 178, {x} 208, {x - 14} 200", "#C4B89F")
        v.fill(f"{x - 22} 204, {x} 216, {x + 22} 204, {x} 210", "#E4F6F8")
    v.glints("#D7F1F6", "256 206 40, 110 226 36, 400 230 40, 250 254 56, 330 272 30, 150 268 34")
    return v


def arch(v, x, half, top):
    """An opening down to the water, with the light of the far side in it."""
    high = 196 - top
    rim = [(-cos(pi * i / 10), 196 - high * sin(pi * i / 10) ** 0.8) for i in range(11)]
    stones = [(x + a * (half + 8), y - 7 * sin(pi * i / 10)) for i, (a, y) in enumerate(rim)]
    v.fill(polygon(stones), "#8F846F")
    v.fill(polygon([(x + a * half, y) for a, y in rim]), "#6F6553")
    view = [(x + half * (a - 0.16 * max(0, a)), y) for a, y in rim]
    v.fill(polygon(view), "#75A7B6")
    v.fill(polygon([(a, min(y, 170)) for a, y in view]), "#8DB283")
    v.fill(polygon([(a, min(y, 158)) for a, y in view]), "#D3E6DA")


def house(v, x, foot, wide, high, roof):
    v.fill(
        f"{x - wide / 2} {foot}, {x - wide / 2} {foot - high}, {x + wide / 2} {foot - high}, "
        f"{x + wide / 2} {foot}",
        "#EFE4CC",
    )
    v.fill(
        f"{x + wide * 0.2} {foot}, {x + wide * 0.2} {foot - high}, {x + wide / 2} {foot - high}, "
        f"{x + wide / 2} {foot}",
        "#D0C3A8",
    )
    v.fill(
        f"{x - wide * 0.6} {foot - high}, {x} {foot - high - wide * 0.6}, "
        f"{x + wide * 0.6} {foot - high}",
        roof,
    )
    v.fill(
        f"{x - wide * 0.6} {foot - high}, {x} {foot - high - wide * 0.6}, "
        f"{x + wide * 0.1} {foot - high}",
        light(roof, 0.25),
    )
    v.fill(
        f"{x - wide * 0.26} {foot - high * 0.8}, {x - wide * 0.04} {foot - high * 0.8}, "
        f"{x - wide * 0.04} {foot - high * 0.5}, {x - wide * 0.26} {foot - high * 0.5}",
        "#5B7280",
    )


@picture("info_14")
def cherry_lake():
    v = View("#86C6EA", "#FBE3E6", "#3F8FB0", "#E3C4D4")
    peak(v, "#7C93B8", 0.35, 300, 36, 150)
    v.hills("#93B86A", 0.25, "0 128, 90 134, 180 142, 300 146, 420 138, 512 126")
    for x, y, size in points(
        "396 134 18, 424 126 22, 456 130 20, 488 122 24, 172 140 12, 194 138 14, 150 136 14, "
        "344 140 12"
    ):
        v.crown(x, y, size, "#F2A4BE", 0.2, seed=int(x))
    v.fill("0 288, 0 214, 70 208, 150 226, 186 256, 160 288", "#7AAE48")
    v.fill("0 214, 70 208, 150 226, 80 236", "#9BCB62")
    v.fill(
        "34 250, 60 176, 46 120, 18 84, 32 78, 66 108, 76 132, 110 92, 122 98, 90 150, 86 184, "
        "110 256, 72 244",
        "#5E4038",
    )
    v.fill("34 250, 60 176, 46 120, 18 84, 30 92, 62 126, 70 180, 58 244", "#83604F")
    v.line("M104 100 Q150 70 204 76", "#5E4038", 6)
    for x, y, size in points(
        "14 30 44, 66 14 46, 126 16 44, 8 84 34, 178 44 36, 92 56 44, 140 74 30, 44 66 38, "
        "216 70 24"
    ):
        v.crown(x, y, size, ("#F4A9C2", "#F9BFD0", "#EE93B2")[int(x) % 3], seed=int(x))
    for x, y, size in points(
        "232 112 4, 260 88 3, 284 128 4, 200 124 4, 306 100 3, 170 112 4, 246 160 4, 330 130 3"
    ):
        v.fill(
            f"{x - size} {y}, {x} {y - size * 0.7}, {x + size} {y + size * 0.3}, "
            f"{x} {y + size * 0.6}",
            "#FBD0DC",
        )
    for i, (x, y) in enumerate(
        points(
            "214 198, 250 220, 300 190, 334 236, 280 250, 222 264, 390 212, 430 250, 360 272, "
            "320 212, 470 228, 410 184, 260 180, 480 270, 306 276"
        )
    ):
        v.fill(
            f"{x - 7} {y}, {x} {y - 3}, {x + 8} {y + 1}, {x + 1} {y + 3}",
            ("#FFDCE6", "#F7B4C8")[i % 2],
        )
    swan(v, 432, 196, 0.7)
    swan(v, 348, 212, 1.1)
    return v


def swan(v, x, y, size):
    with v.placed(f"translate({x} {y}) scale({size})"):
        v.fill("-34 -8, -22 8, 12 10, 26 -2, 14 -10, -8 -16", "#FFFFFF")
        v.fill("-34 -8, -22 8, 12 10, 26 -2, -2 2", "#D3DCEC")
        v.fill(
            "14 -8, 26 -2, 28 -18, 22 -32, 30 -36, 34 -28, 40 -32, 36 -42, 24 -42, 14 -30, 18 -16",
            "#FFFFFF",
        )
        v.fill("35 -37, 46 -30, 35 -31", "#F28A24")


@picture("info_15")
def ice_lake():
    v = View("#7FB4DC", "#EAF4FA", "#A9D2E6", "#F4FAFC")
    for x, top, half in points("110 60 130, 300 84 110, 440 52 140"):
        peak(v, "#8FA6C4", 0.35, x, top, half)
    for x, high in points(
        "14 60, 40 76, 70 54, 98 64, 126 44, 382 46, 410 62, 440 78, 470 58, 500 72"
    ):
        snowy(v, x, 154, high)
    v.fill("0 150, 120 150, 60 164, 0 172", "#FFFFFF")
    v.fill("512 150, 380 150, 440 166, 512 172", "#FFFFFF")
    v.line(
        "M140 190 L186 200 L214 192 M300 262 L352 250 L410 262 L470 252 M40 236 L96 246 L130 236",
        "#FFFFFF",
        2,
    )
    v.fill("94 214, 132 140, 170 214", "#E0452F")
    v.fill("132 140, 170 214, 200 206", "#A8312A")
    v.fill("94 214, 132 140, 122 214", "#F2705A")
    v.fill("116 214, 130 176, 144 214", "#4B2420")
    v.fill("212 228, 236 216, 284 216, 306 228, 286 242, 234 242", "#FFFFFF")
    v.fill("224 229, 242 220, 278 220, 294 229, 278 238, 242 238", "#1D5C80")
    v.fill("224 229, 242 220, 278 220, 262 226, 242 228", "#123F5C")
    v.line("M342 222 L270 178", "#5A3A28", 3)
    v.line("M270 178 V228", "#4B5E6B", 1.2)
    v.fill("334 246, 340 206, 366 206, 374 246", "#2F6FA8")
    v.fill("334 246, 340 206, 350 206, 348 246", "#4F93CC")
    v.disc(353, 196, 11, "#E7BE98")
    v.fill("340 196, 344 182, 362 182, 367 196", "#F2A22E")
    v.disc(353, 180, 5, "#FFFFFF")
    v.fill("326 250, 382 250, 378 258, 330 258", "#7A5638")
    return v


def snowy(v, x, foot, high):
    v.tree(x, foot, high, 0.3)
    for top, low, half in (0.46, 0.22, 0.17), (0.74, 0.46, 0.14), (1, 0.74, 0.11):
        v.fill(
            f"{x} {foot - high * top}, {x - high * half} {foot - high * low}, "
            f"{x} {foot - high * (low + 0.06)}",
            "#FFFFFF",
        )
        v.fill(
            f"{x} {foot - high * top}, {x + high * half * 0.7} {foot - high * low}, "
            f"{x} {foot - high * (low + 0.06)}",
            "#CFE0EC",
        )


@picture("info_16")
def old_ferry():
    v = View("#B98FA0", "#F9DDBE", "#7A7F92", "#E9C9B4")
    v.disc(120, 112, 30, "#FFF0C9")
    v.hills("#9C7F92", 0.4, "0 118, 90 108, 180 124, 270 130, 370 112, 460 104, 512 112")
    mist(v, "0 146 300 16 0.5, 220 140 320 14 0.4")
    v.fill("512 150, 300 152, 340 172, 330 200, 400 232, 392 288, 512 288", "#7F8A55")
    v.fill("512 150, 300 152, 340 172, 460 178", "#A3AB6A")
    for x, y, size in points("350 122 20, 500 96 34, 484 64 26"):
        v.crown(x, y, size, "#8E9A58", 0.15, seed=int(x))
    v.fill("368 126, 474 126, 474 180, 368 180", "#B48A64")
    v.fill("444 126, 474 126, 474 180, 444 180", "#8C6747")
    v.fill("352 132, 388 92, 462 92, 492 132, 474 138, 368 138", "#C9A85C")
    v.fill("352 132, 388 92, 404 92, 384 137, 368 138", "#E4C97E")
    v.fill("462 92, 492 132, 474 138, 448 137", "#9C7F42")
    v.fill("400 146, 424 146, 424 180, 400 180", "#5A3F30")
    v.fill("214 204, 348 196, 356 208, 224 220", "#8F6A4C")
    v.fill("214 204, 348 196, 350 200, 216 209", "#B98F68")
    v.line("M224 214 V246 M262 212 V240 M304 208 V234 M340 206 V228", "#59402F", 7)
    v.fill("52 214, 210 214, 196 250, 72 250", "#6B4838")
    v.fill("52 214, 210 214, 206 224, 58 224", "#9C6C50")
    v.line("M76 214 V190 H190 V214 M112 190 V214 M152 190 V214", "#7C5644", 4)
    v.line("M210 216 Q236 232 250 206", "#E6D2B4", 2)
    v.line("M100 214 L100 132", "#4E372B", 5)
    v.fill("103 136, 152 148, 103 164", "#C8452F")
    for x, high, lean in points("404 60 6, 424 84 -4, 446 70 8, 470 92 4, 492 76 -6"):
        v.reed(x, high, lean)
    v.glints("#FFE9C9", "110 170 26, 120 182 34, 112 262 70, 240 268 26")
    return v


@picture("info_17")
def deep_pool():
    v = View("#BFE6DF", "#E6F6E4", "#0E4A5C", "#2F8A8A")
    v.fill("0 0, 200 0, 214 60, 196 110, 214 170, 120 196, 0 200", "#3F5A5C")
    v.fill("200 0, 214 60, 196 110, 160 60, 150 0", "#6F8E86")
    v.fill("196 110, 214 170, 120 196, 140 120", "#2F474C")
    v.fill("0 60, 80 40, 140 120, 60 170, 0 150", "#4C6A69")
    v.fill("0 0, 150 0, 160 60, 80 40, 0 60", "#597A75")
    v.fill("512 0, 306 0, 296 64, 318 118, 300 172, 396 200, 512 202", "#35504F")
    v.fill("306 0, 296 64, 318 118, 356 70, 360 0", "#567872")
    v.fill("318 118, 300 172, 396 200, 380 120", "#263D42")
    v.fill("512 60, 430 50, 380 120, 460 176, 512 160", "#2D4648")
    v.fill("196 178, 206 56, 256 48, 306 56, 316 178", "#31585A")
    v.fill("196 178, 206 56, 256 48, 240 110, 226 178", "#477270")
    v.fill("236 60, 274 60, 280 176, 230 176", "#D9F4F2")
    v.fill("250 60, 262 60, 266 176, 246 176", "#FFFFFF")
    v.fill("202 62, 232 66, 256 60, 284 66, 310 62, 296 42, 214 42", "#6F9E4E")
    v.fill("202 62, 232 66, 256 42, 214 42", "#8FBA62")
    v.fill("240 42, 270 42, 276 64, 234 64", "#BFE8EA")
    v.veil("214 0, 296 0, 400 288, 150 288", "#F4FFE0", 0.16)
    v.fill("206 176, 304 176, 320 184, 256 194, 192 184", "#E4F6F8")
    v.veil(
        "130 240, 170 222, 250 216, 320 228, 352 240, 388 222, 382 244, 390 262, 352 248, "
        "312 260, 240 264, 170 256",
        "#06283A",
        0.6,
    )
    for x, y, size in points("30 12 34, 96 4 28, 160 14 22, 352 10 26, 420 4 34, 486 16 36"):
        v.crown(x, y, size, "#4F8C4A", seed=int(x))
    for x, base, wide, high in points(
        "60 214 110 40, 462 218 120 46, 140 200 44 18, 376 204 50 20"
    ):
        v.dome(x, base, wide, high, "#5B7774", seed=int(x))
    return v


@picture("info_18")
def rally_waters():
    v = View("#3E9BE0", "#D7F0F8", "#1F86AC")
    v.hills("#6FAE58", 0.25, "0 122, 70 114, 160 128, 256 136, 350 128, 440 112, 512 120")
    for i, x in enumerate(range(12, 512, 31)):
        if abs(x - 256) < 70:
            continue
        colour = ("#E0452F", "#FFD666", "#5CD48C", "#F28A24", "#8F5BD0")[i % 5]
        v.line(f"M{x} 152 V112", "#5A6772", 2.5)
        v.fill(f"{x + 1} 112, {x + 22} 119, {x + 1} 127", colour)
    for side in -1, 1:
        x = 256 + side * 256
        v.fill(f"{x} 186, {x - side * 150} 178, {x - side * 150} 186, {x} 200", "#8A5F3C")
        v.fill(f"{x} 180, {x - side * 150} 174, {x - side * 150} 179, {x} 188", "#B98555")
        for n, colour in enumerate(("#E0452F", "#2F6FA8", "#F2A22E")):
            angler(v, x - side * (34 + 44 * n), 180 - n * 2, side, colour)
    v.fill("164 262, 348 262, 330 278, 182 278", "#17607C")
    v.fill("176 230, 336 230, 348 262, 164 262", "#F4F1E4")
    v.fill("176 230, 336 230, 338 236, 174 236", "#FFFFFF")
    v.fill("212 204, 300 204, 304 230, 208 230", "#E0452F")
    v.fill("212 204, 300 204, 301 210, 211 210", "#F2705A")
    cup(v, 256, 204)
    bunting(v, "0 16, 128 46, 256 30, 384 46, 512 16")
    return v


def angler(v, x, y, way, colour):
    """Fishing towards the middle."""
    with v.placed(f"translate({x} {y}) scale({way} 1)"):
        v.fill("-8 0, -6 -26, 6 -26, 8 0", colour)
        v.fill("-8 0, -6 -26, -1 -26, -2 0", light(colour, 0.25))
        v.disc(0, -32, 7, "#E7BE98")
        v.fill("-9 -34, 0 -43, 9 -34", "#F4F1E4")
        v.line("M-6 -18 L-42 -46", "#3D342C", 2)


def cup(v, x, foot):
    v.line(
        f"M{x - 34} {foot - 92} C{x - 68} {foot - 92} {x - 58} {foot - 50} {x - 24} {foot - 48}",
        "#C98A1E",
        8,
    )
    v.line(
        f"M{x + 34} {foot - 92} C{x + 68} {foot - 92} {x + 58} {foot - 50} {x + 24} {foot - 48}",
        "#C98A1E",
        8,
    )
    with v.placed(f"translate({x} {foot})"):
        v.fill("-40 -104, 40 -104, 32 -56, 10 -34, -10 -34, -32 -56", "#FFC53D")
        v.fill("-40 -104, -14 -104, -10 -34, -32 -56", "#FFE08A")
        v.fill("16 -104, 40 -104, 32 -56, 10 -34, 6 -34", "#DE9A22")
        v.fill("-7 -34, 7 -34, 9 -14, -9 -14", "#DE9A22")
        v.fill("-26 0, -20 -14, 20 -14, 26 0", "#FFC53D")
        v.fill("-26 0, -20 -14, -4 -14, -6 0", "#FFE08A")
    v.fill(
        f"{x - 18} {foot - 76}, {x - 2} {foot - 88}, {x + 14} {foot - 76}, {x + 22} {foot - 86}, "
        f"{x + 22} {foot - 66}, {x + 14} {foot - 76}, {x - 2} {foot - 64}",
        "#A86A10",
    )


def bunting(v, places):
    places = points(places)
    v.line(polyline(places), "#F4F1E4", 2.5)
    colours = "#E0452F", "#FFD666", "#5CD48C", "#F28A24", "#58B8F0"
    for n, ((x1, y1), (x2, y2)) in enumerate(zip(places, places[1:])):
        for i in range(5):
            x, y = x1 + (x2 - x1) * (i + 0.5) / 5, y1 + (y2 - y1) * (i + 0.5) / 5
            v.fill(f"{x - 10} {y}, {x + 10} {y}, {x} {y + 22}", colours[(i + n) % 5])
            v.fill(f"{x - 10} {y}, {x} {y}, {x} {y + 22}", light(colours[(i + n) % 5], 0.25))


@picture("info_19")
def spring_isle():
    v = View("#58B4E8", "#EAF7EE", "#1F93B4")
    v.fill("70 152, 96 96, 128 84, 150 92, 176 82, 214 96, 236 110, 300 130, 360 152", "#6F9C58")
    v.fill("96 96, 128 84, 150 92, 176 82, 214 96, 190 104, 150 100, 120 106", "#A7C77A")
    v.fill("70 152, 96 96, 120 106, 110 152", "#8FB56A")
    v.fill("120 106, 150 100, 160 152, 110 152", "#7BA55E")
    v.fill("190 104, 214 96, 236 110, 250 152, 200 152", "#557F4C")
    sail(v, 420, 156, 20)
    sail(v, 462, 160, 14)
    v.fill("0 288, 0 182, 90 170, 200 176, 300 196, 328 226, 334 288", "#E9C52F")
    for x, base, wide, high in points("306 204 36 14, 326 222 44 20, 338 246 56 26, 346 288 84 40"):
        v.fill(f"{x - 4} {base}, {x + wide * 0.72} {base}, {x + wide * 0.3} {base + 5}", "#E6F8FC")
        v.dome(x, base, wide, high, "#57535A", seed=int(x))
    v.fill("0 182, 90 170, 200 176, 300 196, 220 200, 100 190", "#FFE25A")
    for row, (y, step) in enumerate(((204, 13), (222, 17), (244, 22), (270, 27))):
        for n in range(18):
            x = n * step + (row * 9) % step
            if x < 312 - abs(y - 230) * 0.3:
                size = step * 0.36
                v.fill(f"{x} {y + size * 2.4}, {x - 1.5} {y}, {x + 1.5} {y}", "#6C8F2E")
                v.fill(
                    f"{x - size} {y}, {x} {y - size}, {x + size} {y}, {x} {y + size * 0.8}",
                    "#FFF08A" if (n + row) % 3 else "#F7A928",
                )
    grandfather(v, 262, 222, 1)
    v.glints("#E6F8FC", "420 200 30, 460 230 36, 400 256 26, 470 270 30, 430 178 18")
    for x, y, size in points("300 50 1, 336 64 0.7, 270 70 0.7"):
        gull(v, x, y, size)
    return v


def grandfather(v, x, y, size):
    """An old guardian of black stone."""

    with v.placed(f"translate({x} {y}) scale({size})"):
        v.fill(
            "-20 40, -22 -10, -14 -20, -16 -42, -10 -56, 10 -56, 16 -42, 14 -20, 22 -10, 20 40",
            "#5C5A5E",
        )
        v.fill("-20 40, -22 -10, -14 -20, -16 -42, -10 -56, -2 -56, -4 40", "#7F7D80")
        v.fill("-20 -42, -10 -60, 10 -60, 20 -42", "#48464B")
        v.fill("-20 -42, -10 -60, -2 -60, -4 -42", "#6A686D")
    for side in -1, 1:
        v.disc(x + side * 6.5 * size, y - 34 * size, 3.4 * size, "#2B2A2E")
    with v.placed(f"translate({x} {y}) scale({size})"):
        v.fill("-3 -34, 3 -34, 4 -24, -4 -24", "#8F8D90")
        v.fill("-16 4, 8 -2, 10 6, -14 12", "#8F8D90")
        v.fill("-8 20, 16 14, 17 22, -6 28", "#3F3D42")


def gull(v, x, y, size, colour="#FFFFFF"):
    with v.placed(f"translate({x} {y}) scale({size})"):
        v.fill("0 0, -10 -7, -24 -2, -10 -2, 0 5, 10 -2, 24 -4, 10 -8", colour)


@picture("info_20")
def coral_coast():
    """Half above the water and half below."""
    v = View("#4FB6EC", "#D9F6F2", "#1FA0B8")
    v.fill("330 88, 360 76, 430 72, 490 84, 512 86, 512 92, 330 92", "#F2DFA8")
    v.fill("350 82, 400 62, 470 60, 512 72, 512 84, 420 78", "#5DA64A")
    palm(v, 398, 70, 48, -14)
    palm(v, 446, 68, 56, 10)
    v.fill("0 88, 512 88, 512 112, 0 112", "#2FB6C4")
    v.glints("#D9F6F2", "60 94 26, 160 98 36, 270 94 28, 380 100 34, 470 96 20")
    wave = "0 112, 60 106, 128 114, 200 107, 270 115, 340 107, 410 114, 470 107, 512 112"
    v.fill(f"{wave}, 512 288, 0 288", "#1583B0")
    v.fill("0 170, 130 180, 260 168, 390 182, 512 170, 512 288, 0 288", "#1272A0")
    v.line("M" + " L".join(wave.split(", ")), "#E9FBFB", 4)
    for x, wide in points("70 40, 190 56, 330 44, 430 60"):
        v.veil(
            f"{x} 112, {x + wide} 112, {x + wide * 0.4} 288, {x - wide * 1.3} 288", "#BFF2F2", 0.14
        )
    v.fill("0 288, 0 250, 90 238, 190 254, 300 244, 410 256, 512 236, 512 288", "#E3CF9C")
    v.fill("0 250, 90 238, 190 254, 120 266, 0 270", "#F4E4B8")
    branches(v, 60, 262, 74, "#F0608A")
    branches(v, 452, 260, 84, "#F28A24")
    branches(v, 330, 268, 48, "#B678E8")
    for x, base, wide, high, colour in (
        (140, 268, 74, 40, "#F2C13D"),
        (392, 276, 70, 34, "#E0557E"),
        (250, 274, 54, 26, "#4FC2A0"),
        (12, 284, 70, 44, "#8F6BD0"),
        (500, 286, 70, 40, "#4FC2A0"),
    ):
        v.dome(x, base, wide, high, colour, seed=int(x))
    for x, y, size, colour in (
        (226, 168, 20, "#FFC53D"),
        (268, 190, 14, "#FFC53D"),
        (196, 200, 13, "#FFC53D"),
        (150, 148, 12, "#F0608A"),
        (360, 152, 15, "#F2705A"),
        (392, 176, 11, "#F2705A"),
    ):
        swimmer(v, x, y, size, colour)
    return v


def palm(v, x, foot, high, lean):
    top = x + lean, foot - high
    v.line(
        f"M{x} {foot} Q{x + lean * 0.2} {foot - high * 0.6} {top[0]} {top[1]}",
        "#8F6844",
        high * 0.09,
    )
    for i, (across, down) in enumerate(
        points("-1 0.05, -0.85 0.5, -0.6 -0.4, 0 -0.6, 0.62 -0.42, 1.05 0, 0.85 0.5, 0.2 0.62")
    ):
        tip = top[0] + across * high * 0.6, top[1] + down * high * 0.55
        bend = top[0] + across * high * 0.34, top[1] + down * high * 0.2 - high * 0.13
        lower = bend[0], bend[1] + high * 0.14
        v.fill(polygon([top, bend, tip, lower]), "#3F8C48" if across > 0 else "#58A850")
        v.fill(polygon([top, bend, tip]), "#6FBC58" if i % 2 else "#83CC66")


def branches(v, x, foot, high, colour):
    """A coral."""
    with v.placed(f"translate({x} {foot}) scale({high / 100})"):
        for lean, tall, wide in points("-50 70 13, 52 74 13, -20 100 15, 20 92 15"):
            tone = colour if lean < 0 else light(colour, -0.2)
            v.line(f"M0 0 Q{lean / 5} {-tall / 2} {lean} {-tall}", tone, wide)
            twig = f"M{lean * 0.45} {-tall * 0.56} l{lean / 10 + 12} -22"
            v.line(twig, light(colour, 0.2), wide * 0.7)


def swimmer(v, x, y, size, colour):
    with v.placed(f"translate({x} {y}) scale({size / 10})"):
        v.fill("10 0, 2 -6, -7 0, 2 6", colour)
        v.fill("10 0, 2 -6, -7 0", light(colour, 0.35))
        v.fill("-5 0, -12 -5, -12 5", light(colour, -0.15))
        v.disc(5.5, -1, 1.2, "#0B1826")


@picture("info_21")
def lighthouse_cape():
    v = View("#2C3E7E", "#F4A27A", "#234C7C", "#D98E80")
    for x, y, size in points(
        "60 24 1.4, 150 40 1.2, 230 18 1.6, 470 30 1.3, 500 60 1.2, 110 66 1.1"
    ):
        v.disc(x, y, size, "#E6EEFF")
    v.low_sun(120, 142, 30, "#FFD98A")
    v.glints("#FFD98A", "120 158 40, 116 168 30, 124 180 44, 118 196 34, 122 216 52")
    v.veil("350 48, 0 0, 0 62", "#FFF0B8", 0.5)
    v.veil("358 48, 512 20, 512 72", "#FFF0B8", 0.5)
    v.fill(
        "512 288, 512 130, 460 122, 400 130, 310 134, 282 160, 290 196, 244 214, 250 250, 200 288",
        "#5B4E66",
    )
    v.fill("512 130, 460 122, 400 130, 310 134, 360 152, 440 146, 512 152", "#7FA05C")
    v.fill("310 134, 282 160, 290 196, 330 190, 360 152", "#8A7588")
    v.fill("290 196, 244 214, 250 250, 306 236, 330 190", "#756278")
    v.fill("330 190, 360 152, 440 146, 420 214, 306 236", "#4E4359")
    v.fill("250 250, 200 288, 330 288, 306 236", "#60526A")
    v.fill("336 64, 372 64, 384 142, 324 142", "#F4F1E4")
    v.fill("360 64, 372 64, 384 142, 364 142", "#C9C0C4")
    for top, low in (82, 100), (118, 136):
        half = [18 + 12 * (y - 64) / 78 for y in (top, low)]
        v.fill(
            f"{354 - half[0]} {top}, {354 + half[0]} {top}, {354 + half[1]} {low}, "
            f"{354 - half[1]} {low}",
            "#D8432F",
        )
        v.fill(
            f"{360 + (top - 64) / 20} {top}, {354 + half[0]} {top}, {354 + half[1]} {low}, "
            f"{360 + (low - 64) / 20} {low}",
            "#A5301F",
        )
    v.fill("328 58, 380 58, 376 66, 332 66", "#3A3448")
    v.fill("340 36, 368 36, 368 58, 340 58", "#FFE9A0")
    v.line("M354 36 V58", "#3A3448", 2.5)
    v.fill("334 38, 354 20, 374 38", "#D8432F")
    v.fill("334 38, 354 20, 352 38", "#F2705A")
    house(v, 414, 140, 40, 22, "#C9583E")
    for x, y, size in points("270 206 1, 232 246 1.5, 196 280 1.8"):
        splash(v, x, y, size)
    return v


def splash(v, x, y, size):
    """A wave that breaks against rocks."""
    with v.placed(f"translate({x} {y}) scale({size})"):
        v.fill("-52 6, 0 -2, 26 4, -10 11", "#FFFFFF")
        v.dome(-22, 6, 34, 14, "#D3E4F4", seed=int(x))
        v.dome(10, 6, 30, 22, "#D3E4F4", seed=int(y))
        v.dome(-6, 6, 36, 28, "#FFFFFF", seed=int(x + y))
        for across, up, drop in points("-24 26 2, -12 36 2.6, 2 32 2, -34 18 1.6, 12 28 1.6"):
            v.disc(across, -up, drop, "#FFFFFF")


@picture("info_22")
def lava_isle():
    v = View("#2A1636", "#E8683A", "#3A2346", "#C4523C")
    for x, y, size, tone in (
        (256, 34, 40, "#5A3A52"),
        (300, 18, 46, "#4A2F48"),
        (210, 12, 40, "#6A4458"),
        (350, 8, 40, "#3F2840"),
        (262, 4, 44, "#56384E"),
    ):
        v.crown(x, y, size, tone, seed=x)
    for x, y, size in points(
        "176 60 4, 206 44 3, 330 62 4, 356 40 3, 236 30 3, 300 40 4, 150 92 3, 372 88 3"
    ):
        v.fill(f"{x - size} {y}, {x} {y - size}, {x + size} {y}, {x} {y + size}", "#FFC53D")
    v.fill("40 156, 150 110, 218 60, 240 66, 272 64, 294 58, 372 116, 470 156", "#3B2A36")
    v.fill("40 156, 150 110, 218 60, 228 66, 190 156", "#6B4048")
    v.fill("294 58, 372 116, 470 156, 330 156, 284 66", "#2A1E2A")
    v.fill("218 60, 240 66, 272 64, 294 58, 270 74, 240 76", "#FFD666")
    v.fill("232 68, 254 72, 280 66, 286 98, 272 122, 292 158, 246 158, 250 124, 236 104", "#F2502C")
    v.fill("244 72, 258 72, 262 104, 254 126, 270 158, 256 158, 250 124, 246 102", "#FFC53D")
    v.fill("214 66, 226 70, 212 100, 190 122, 160 156, 144 156, 180 116", "#F2502C")
    v.fill("304 74, 330 104, 352 124, 396 156, 378 156, 336 124", "#D93F26")
    for x, size in points("148 0.8, 270 1.3, 390 0.8"):
        for shift, high, tone in (-16, 24, "#D9BFC4"), (4, 38, "#F2DCD8"), (20, 20, "#BFA0A8"):
            v.dome(x + shift * size, 166, 34 * size, high * size, tone, seed=int(x + shift))
    v.glints("#FFC53D", "266 176 34, 260 188 26, 272 202 40, 262 220 32, 270 242 48, 256 264 36")
    v.glints("#F2705A", "150 182 22, 392 184 24, 146 200 16, 398 206 18")
    for x, base, wide, high in points(
        "40 232 150 60, 480 240 160 74, 130 288 150 40, 410 292 120 40"
    ):
        v.dome(x, base, wide, high, "#3B2F3C", seed=int(x))
    return v


@picture("info_23")
def sky_lake():
    """A lake in a bowl of rock, higher than the clouds."""
    v = View("#5B4FA8", "#FFC9B8", "#5E7FC0", "#F0B8C8")
    for x, y, size in points(
        "50 18 1.6, 120 36 1.2, 190 14 1.6, 260 30 1.2, 420 16 1.6, 476 40 1.3, 330 12 1.2, "
        "90 62 1.1"
    ):
        v.disc(x, y, size, "#FFFFFF")
    peak(v, "#8A78B8", 0.3, 110, 64, 80)
    peak(v, "#8A78B8", 0.4, 214, 92, 60)
    for n, (x, base, wide, high) in enumerate(
        points(
            "30 150 130 30, 150 152 150 26, 270 150 140 30, 60 162 160 28, 220 164 180 30, "
            "340 160 120 26"
        )
    ):
        v.dome(x, base, wide, high, ("#FFE3DC", "#FFF4F0")[n % 2], seed=n + 3)
    v.fill(
        "512 160, 512 60, 470 36, 440 52, 412 40, 388 84, 396 118, 356 142, 340 166, 512 170",
        "#75629A",
    )
    v.fill("470 36, 440 52, 412 40, 388 84, 430 92", "#B49ACB")
    v.fill("388 84, 396 118, 356 142, 420 140, 430 92", "#937BB0")
    v.fill("470 36, 430 92, 420 140, 480 150, 512 100, 512 60", "#5E4E86")
    pavilion(v, 440, 44, 0.62)
    v.line("M404 42 Q396 24 380 20", "#5E4038", 4)
    for x, y, size in points("378 18 15, 394 8 13, 364 26 11"):
        v.crown(x, y, size, "#4F8C70", seed=int(x))
    v.fill("0 166, 140 158, 300 162, 400 158, 512 164, 512 288, 0 288", "#4B69B4")
    v.fill("0 166, 140 158, 300 162, 240 190, 90 196, 0 190", "#A9A0D6")
    v.fill("300 162, 400 158, 512 164, 512 190, 400 204, 240 190", "#8C93D0")
    v.fill("0 190, 90 196, 60 230, 0 240", "#7C8CCB")
    v.fill("90 196, 240 190, 210 232, 60 230", "#6C80C6")
    v.fill("240 190, 400 204, 360 240, 210 232", "#5F77BF")
    v.fill("400 204, 512 190, 512 240, 360 240", "#5670B8")
    v.glints(
        "#FFFFFF",
        "70 176 4, 130 206 5, 200 180 4, 270 218 5, 330 188 4, 400 224 5, 460 196 4, 110 246 6, "
        "300 254 6, 440 260 6, 210 262 5",
    )
    v.glints("#FFE3DC", "180 172 34, 240 184 24, 160 214 40")
    for x, base, wide, high in points(
        "20 290 180 64, 150 292 110 34, 480 292 170 70, 360 292 110 32"
    ):
        v.dome(x, base, wide, high, "#6A5A90", seed=int(x))
    return v


def pavilion(v, x, foot, size):
    with v.placed(f"translate({x} {foot}) scale({size})"):
        v.fill("-26 0, 26 0, 30 8, -30 8", "#D8C8AF")
        for a in -22, -8, 6, 18:
            v.fill(f"{a} 0, {a + 4} 0, {a + 4} -30, {a} -30", "#C9483A")
        v.fill("-44 -28, 0 -58, 44 -28, 32 -24, -32 -24", "#3F6672")
        v.fill("-44 -28, 0 -58, -8 -24, -32 -24", "#6F9CA6")


@picture("info_24")
def sandy_isle():
    v = View("#2FA0EA", "#D2F4F6", "#12A0B8")
    for n, (x, base, wide, high) in enumerate(
        points("70 136 110 34, 120 138 90 24, 420 128 130 40, 470 132 100 28")
    ):
        v.dome(x, base, wide, high, "#FFFFFF", 0.15, seed=n + 5)
    v.veil("60 196, 150 178, 300 172, 440 184, 500 206, 400 232, 220 238, 100 222", "#BFF4E6", 0.55)
    v.fill("120 198, 190 176, 270 164, 350 174, 420 198, 330 212, 210 214", "#F2DFA8")
    v.fill("120 198, 190 176, 270 164, 260 186, 200 206", "#FFF2C8")
    v.fill("260 186, 350 174, 420 198, 330 212, 210 214", "#E6CE90")
    palm(v, 262, 178, 118, -34)
    palm(v, 284, 180, 92, 40)
    palm(v, 246, 182, 66, -46)
    v.fill("300 178, 322 172, 340 180, 318 186", "#C9483A")
    v.line("M318 178 L332 140", "#F4F1E4", 3)
    v.fill("300 146, 334 124, 364 158, 332 144", "#F2705A")
    v.fill("334 124, 364 158, 332 144", "#FFFFFF")
    v.fill("10 206, 30 164, 100 190, 128 178, 120 222, 60 230, 20 226", "#7A5340")
    v.fill("10 206, 30 164, 100 190, 90 200, 34 184", "#A67858")
    v.line("M36 186 L26 222 M62 196 L56 228 M88 204 L86 226", "#573A2D", 3)
    v.line("M62 180 L84 96 M50 126 L108 140", "#6B4838", 5)
    v.fill("58 130, 102 140, 96 168, 84 154, 72 162", "#E9DFC8")
    v.fill("20 226, 60 230, 120 222, 132 230, 60 240, 8 234", "#E6FBFA")
    v.fill("430 236, 452 206, 462 238", "#4B6478")
    v.fill("430 236, 452 206, 450 238", "#6F8CA0")
    v.fill("416 238, 446 233, 480 238, 446 243", "#E6FBFA")
    v.glints("#E6FBFA", "200 244 40, 340 256 46, 120 264 36, 470 262 26, 260 274 30")
    return v


@picture("info_25")
def drift_ice_bay():
    v = View("#0E2A52", "#5FA8B8", "#14496A", "#6FB4BE")
    for x, y, size in points(
        "30 20 1.5, 90 50 1.2, 150 16 1.6, 230 40 1.2, 300 14 1.5, 376 34 1.2, 430 12 1.5, "
        "490 44 1.3"
    ):
        v.disc(x, y, size, "#FFFFFF")
    for n, shape in enumerate(
        (
            "-10 84, 70 40, 160 66, 250 26, 350 58, 440 20, 522 46, 522 82, 440 62, 350 98, "
            "250 70, 160 106, 70 84, -10 124",
            "-10 56, 90 22, 190 44, 300 8, 400 34, 522 4, 522 22, 400 58, 300 36, 190 70, 90 50, "
            "-10 84",
        )
    ):
        v.veil(shape, ("#5CF0A8", "#8FE0F0")[n], 0.42)
    berg(v, 120, 160, 150, 92)
    berg(v, 408, 156, 120, 66)
    berg(v, 268, 154, 70, 30)
    for x, y, wide in points(
        "70 190 110, 226 182 70, 330 196 90, 470 188 90, 150 222 120, 420 234 150, 262 262 170, "
        "40 264 110"
    ):
        floe(v, x, y, wide)
    seal(v, 262, 248, 1.1)
    return v


def berg(v, x, foot, wide, high):
    with v.placed(f"translate({x} {foot}) scale({wide / 100} {high / 100})"):
        v.fill("-50 0, -42 -42, -22 -62, -8 -100, 10 -80, 24 -86, 40 -40, 50 0", "#B9E2F2")
        v.fill("-42 -42, -22 -62, -8 -100, -10 -50, -26 -30", "#FFFFFF")
        v.fill("-50 0, -42 -42, -26 -30, -20 0", "#DDF3FA")
        v.fill("-8 -100, 10 -80, 6 -40, -10 -50", "#D0ECF7")
        v.fill("10 -80, 24 -86, 40 -40, 20 -30, 6 -40", "#8CC4DE")
        v.fill("40 -40, 50 0, 16 0, 20 -30", "#6BA8CA")
        v.veil("-50 0, 50 0, 20 30, -30 36", "#DDF3FA", 0.3)


def floe(v, x, y, wide):
    deep = wide * 0.11
    rim = [(-0.5, 0), (-0.3, -0.9), (0.1, -1), (0.42, -0.6), (0.5, 0.1), (0.2, 0.9), (-0.26, 0.8)]
    rim = [(x + a * wide, y + b * deep) for a, b in rim]
    v.fill(
        polygon(
            [
                rim[0],
                rim[6],
                rim[5],
                rim[4],
                *[(a, b + wide * 0.07) for a, b in rim[4:]],
                (rim[0][0], rim[0][1] + wide * 0.05),
            ]
        ),
        "#6BA8CA",
    )
    v.fill(polygon(rim), "#E6F6FB")
    v.fill(polygon([rim[0], rim[1], rim[2], rim[6]]), "#FFFFFF")


def seal(v, x, y, size):
    with v.placed(f"translate({x} {y}) scale({size})"):
        v.fill(
            "-58 2, -70 -10, -60 -12, -48 -4, -20 -16, 8 -26, 16 -46, 30 -52, 44 -44, 46 -34, "
            "36 -24, 34 -4, 24 8, -30 10",
            "#6E7F92",
        )
        v.fill("-20 -16, 8 -26, 16 -46, 30 -52, 28 -34, 12 -10, -30 0", "#93A4B6")
        v.fill("12 -4, 34 -4, 24 8, 30 14, 8 12", "#4E5D70")
        v.fill("40 -38, 47 -36, 42 -32", "#1B2633")
    v.disc(x + 35 * size, y - 42 * size, 2.6 * size, "#0B1826")


@picture("info_26")
def rainbow_falls():
    v = View("#6FD0E0", "#EAF9DC", "#1F9A8C", "#BFEBD6")
    v.fill("0 150, 0 40, 60 30, 150 44, 190 36, 330 36, 380 46, 450 28, 512 42, 512 150", "#4F6F5A")
    v.fill("0 40, 60 30, 150 44, 130 90, 60 110, 0 100", "#7A9A70")
    v.fill("60 110, 130 90, 150 44, 190 36, 176 150, 90 150", "#5E7E62")
    v.fill("330 36, 380 46, 400 96, 350 150, 336 150", "#3F5E50")
    v.fill("380 46, 450 28, 512 42, 512 100, 400 96", "#638468")
    v.fill("182 36, 338 36, 346 162, 174 162", "#A9E4EA")
    for i, x in enumerate(range(184, 338, 14)):
        v.fill(
            f"{x} 36, {x + 8} 36, {x + 9 + (x - 260) / 24} 162, {x - 3 + (x - 260) / 24} 162",
            ("#FFFFFF", "#D2F2F4")[i % 2],
        )
    for x, y, size in points(
        "20 26 34, 74 16 30, 130 28 30, 168 20 20, 356 22 24, 400 30 32, 452 12 32, 498 26 34"
    ):
        v.crown(x, y, size, "#3F9A4C", seed=int(x))
    for n, colour in enumerate(("#F2503C", "#F79A2E", "#FFE25A", "#5CD48C", "#4FA8F0", "#9A6BE0")):
        r = 196 - 7 * n
        path = f"M{256 - r} 190 A{r} {r * 0.86:.1f} 0 0 1 {256 + r} 190"
        v.front.append(stroke(path, colour, 7.4, 'stroke-opacity="0.62"'))
    for n, (x, base, wide, high) in enumerate(
        points("190 172 70 22, 250 176 90 28, 316 172 80 24, 150 174 40 12, 366 174 40 12")
    ):
        v.dome(x, base, wide, high, "#F4FDFB", seed=n + 2)
    for x, base, wide, high in points("80 196 90 34, 436 198 96 38, 140 210 50 18, 384 208 40 14"):
        v.dome(x, base, wide, high, "#6E8474", seed=int(x))
    for x, y, way in (0, 288, 1), (512, 288, -1):
        for lean, long in points("20 96, 46 120, 78 116, 108 88, 130 50"):
            jungle_leaf(v, x, y, way * lean, long)
    parrot(v, 92, 150)
    v.glints("#E9FBF6", "256 204 44, 210 226 30, 310 232 34, 256 256 50")
    return v


def jungle_leaf(v, x, y, lean, long):
    """Folded along its middle."""
    way, tip = (1 if lean > 0 else -1), (x + lean, y - long)
    middle = x + lean * 0.45, y - long * 0.62
    for side, colour in (-0.17, "#46A854"), (0.17, "#2A7A42"):
        edge = middle[0] + side * way * long, middle[1] + side * long
        v.fill(polygon([(x, y), edge, tip, middle]), colour if way > 0 else light(colour, -0.16))


def parrot(v, x, y):
    with v.placed(f"translate({x} {y})"):
        v.line("M-100 30 Q-30 20 44 26", "#5E4038", 7)
        v.fill("-10 18, -26 78, -14 74, 8 20", "#2F7FD8")
        v.fill("-14 20, -12 -12, 2 -30, 18 -28, 22 -10, 14 18, 0 28", "#E0452F")
        v.fill("-14 20, -12 -12, 2 -6, 2 22, -8 40", "#FFC53D")
        v.fill("-14 20, -13 2, 1 10, -8 40", "#2F7FD8")
        v.fill("17 -26, 30 -18, 24 -8, 20 -14", "#F4F1E4")
        v.disc(11, -20, 2.6, "#0B1826")


@picture("info_27")
def challenge_waters():
    v = View("#4A3F8C", "#FFB27A", "#34508C")
    v.fill("M256 44 A48 48 0 1 0 256.1 44 Z", "#FFE3A0")
    for x, top, half in (120, 66, 90), (40, 36, 110), (392, 60, 90), (470, 24, 120):
        v.mountain("#5A4A86", 0.3, x, top, half)
    for x, top, half in (10, 92, 70), (90, 116, 50), (500, 84, 80), (418, 118, 46):
        v.mountain("#3E3560", 0.05, x, top, half)
    v.fill("M0 150 H512 V152 H0 Z", "#FFD9A0")
    v.show("I_F_49", "translate(163 170) rotate(-52) scale(0.72)", "#28402C")
    for x, y, size in points("158 198 7, 176 182 5, 262 196 7, 250 176 5, 142 184 4, 282 182 4"):
        v.disc(x, y, size, "#E6F6FC")
    v.fill("128 222, 158 200, 176 212, 208 196, 242 212, 264 198, 296 222, 212 238", "#E6F6FC")
    v.fill("128 222, 212 216, 296 222, 212 238", "#A9CBE6")
    return v


@picture("fishbook_back")
def the_deep():
    """Where the giants live: calm in the middle, for something stands before it."""
    v = View("#2C93B8", "#2C93B8", "#2C93B8")
    v.deep("#3FB2CC", "#0A2A4A")
    for x, wide in points("60 50, 190 66, 330 54, 440 40"):
        v.veil(f"{x} 0, {x + wide} 0, {x + wide * 0.2} 288, {x - wide * 1.6} 288", "#D9F6F2", 0.13)
    for x, y, size, dense in (380, 66, 1.1, 0.35), (120, 104, 0.7, 0.28), (300, 150, 1.7, 0.22):
        giant(v, x, y, size, dense)
    for x, base, wide, high in points(
        "30 300 200 110, 130 304 130 60, 480 300 190 130, 390 304 120 62, 256 310 200 44"
    ):
        v.dome(x, base, wide, high, "#1B4560", seed=int(x))
    for x, foot, high in points(
        "52 250 130, 84 262 96, 20 246 90, 452 244 140, 488 236 100, 424 258 84"
    ):
        weed(v, x, foot, high)
    for x, y, size in points(
        "214 40 5, 226 62 3, 206 84 4, 220 108 2.6, 348 30 3, 356 52 4.4, 340 76 3"
    ):
        v.disc(x, y, size, "#BFEFF4")
        v.disc(x + size * 0.2, y + size * 0.2, size * 0.66, "#5FBCD0")
    return v


@picture("Evolution_Stage")
def evolution_stage():
    """Things evolve here. What moves in it stands before it."""
    v = View("#2C93B8", "#2C93B8", "#2C93B8")
    v.deep("#2B8AA6", "#071B33")
    for x, wide in points("70 60, 200 80, 330 70, 450 44"):
        v.veil(f"{x} 0, {x + wide} 0, {x + wide * 0.3} 288, {x - wide * 1.4} 288", "#D9F6F2", 0.1)
    for x, base, wide, high in points(
        "10 300 240 84, 120 306 160 50, 505 300 250 96, 392 306 170 54, 256 316 240 44"
    ):
        v.dome(x, base, wide, high, "#173C57", seed=int(x))
    return v


@picture("Deep_Weed")
def deep_weed():
    """It stands on the middle of its lower edge."""
    p = Picture(128, 256)
    for foot, lean, high, colour in (
        (50, -26, 190, "#1B6E5C"),
        (78, 30, 170, "#17604F"),
        (64, 6, 252, "#25866A"),
        (88, 18, 110, "#2C9470"),
        (40, -12, 120, "#2A8C6C"),
    ):
        tip, middle = 256 - high, 256 - high * 0.45
        for side, share in (-1, 0.12), (1, -0.14):
            p.fill(
                f"{foot} 256, {foot + lean * 0.3 + side * 13} {middle}, {foot + lean} {tip}, "
                f"{foot + lean * 0.3} {middle}",
                light(colour, share),
            )
    return p


@picture("Deep_Fish")
def deep_fish():
    """A shadow far away."""
    p = Picture(176, 64)
    p.fill(
        "166 29, 136 11, 100 4, 62 14, 34 25, 8 4, 16 28, 8 52, 34 33, 66 44, 92 48, 102 60, 110 48, "
        "140 43",
        "#06223C",
    )
    return p


@picture("Bubble")
def bubble():
    p = Picture(64, 64)
    p.disc(32, 32, 30, "#CFF3F8")
    p.disc(32, 32, 25, "#6FB9CC")
    p.disc(22, 22, 7, "#FFFFFF")
    return p


def giant(v, x, y, size, dense):
    with v.placed(f"translate({x} {y}) scale({size})"):
        v.veil(
            "70 0, 40 -16, 4 -22, -34 -12, -62 -3, -88 -24, -80 0, -88 22, -62 4, -30 14, -4 18, "
            "6 30, 14 18, 44 12",
            "#06223C",
            dense,
        )


def weed(v, x, foot, high):
    for lean, tall, colour in (-10, 0.8, "#1F7A62"), (8, 1, "#2C9470"), (20, 0.6, "#1A6656"):
        tip = foot - high * tall
        v.fill(
            f"M{x - 5} {foot} Q{x - 12 + lean} {foot - high * tall / 2:.1f} {x + lean} {tip:.1f} "
            f"Q{x + 10 + lean} {foot - high * tall / 2:.1f} {x + 5} {foot} Z",
            colour,
        )
