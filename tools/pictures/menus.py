"""What the buttons of the menus open."""

from drawing import OUTLINE, Picture, circle, light, picture


@picture("Menu_Bag")
def bag():
    p = Picture()
    p.solid_line("M46 28 A18 18 0 0 1 82 28", "#8A5A34", 9)
    p.solid("8 68, 26 62, 26 108, 12 104", "#5E7A2A")
    p.solid("120 68, 102 62, 102 108, 116 104", "#4A6220")
    body = "26 46, 40 24, 88 24, 102 46, 108 118, 20 118"
    p.solid(body, "#86A03E")
    p.inner(body, "#86A03E", 2)
    p.fill("26 46, 40 24, 56 24, 50 118, 20 118", light("#86A03E", 0.5))
    p.fill("102 46, 108 118, 90 118, 88 46", light("#86A03E", -0.2))
    p.inner("34 78, 94 78, 96 110, 32 110", "#FF9430", 3)
    p.fill("34 78, 54 78, 53 110, 32 110", "#FFC07A")
    p.inner("26 44, 102 44, 98 66, 64 72, 30 66", "#C87A3A", 3)
    p.fill("26 44, 56 44, 56 70, 30 66", "#E8A86A")
    p.inner("56 62, 72 62, 72 84, 56 84", "#FFD666", 3)
    return p


@picture("Menu_Mail")
def mail():
    p = Picture()
    p.solid("8 28, 120 28, 120 104, 8 104", "#F4F8FB")
    p.fill("8 104, 56 62, 72 62, 120 104", "#C8D8E4")
    p.fill("120 28, 120 104, 76 66", "#DCE8F0")
    p.line("M10 102 L52 64 M118 102 L76 64", OUTLINE, 4)
    p.inner("8 28, 120 28, 64 78", "#FFFFFF", 2)
    p.inner(circle(64, 68, 15), "#F0443A", 3)
    p.fill("54 68, 61 63, 68 68, 75 63, 75 73, 68 68, 61 73", "#FFFFFF")
    return p


@picture("Menu_Shop")
def shop():
    p = Picture()
    p.solid("18 58, 110 58, 110 118, 18 118", "#D9A56A")
    p.fill("18 58, 40 58, 40 118, 18 118", "#F2CFA0")
    p.inner("28 72, 62 72, 62 100, 28 100", "#7CC8F5", 3)
    p.fill("28 72, 48 72, 34 100, 28 100", "#D4F0FF")
    p.inner("74 72, 100 72, 100 118, 74 118", "#8A5234", 3)
    p.disc(93, 96, 4, "#FFD666")
    scallops = "112 62, 100 52, 88 62, 76 52, 64 62, 52 52, 40 62, 28 52, 16 62"
    awning = f"18 12, 110 12, 122 50, {scallops}, 6 50"
    p.solid(awning, "#F4F8FB")
    p.inner(awning, "#F4F8FB", 2)
    for left, right, foot in (
        (18, 33, "28 52, 16 62, 6 50"),
        (49, 64, "64 62, 52 52"),
        (79, 95, "100 52, 88 62, 76 52"),
    ):
        p.fill(f"{left} 12, {right} 12, {foot}", "#F0443A")
    return p


@picture("Menu_Package")
def present():
    p = Picture()
    p.solid("18 54, 110 54, 106 118, 22 118", "#E0489A")
    p.fill("18 54, 48 54, 48 118, 22 118", "#FF90C8")
    p.solid("10 36, 118 36, 118 60, 10 60", "#F05AA8")
    p.inner("10 36, 118 36, 118 60, 10 60", "#F05AA8", 2)
    p.fill("10 36, 50 36, 50 60, 10 60", "#FFA8D4")
    p.fill("54 36, 74 36, 74 118, 54 118", "#FFD666")
    p.fill("54 36, 62 36, 62 118, 54 118", "#FFF0B8")
    p.solid("64 34, 24 30, 26 10, 44 8", "#FFC93A")
    p.solid("64 34, 104 30, 102 10, 84 8", "#F2A81E")
    p.fill("64 34, 24 30, 26 10", "#FFE9A0")
    p.inner("56 24, 72 24, 74 40, 54 40", "#FFD666", 3)
    return p


@picture("Menu_Gacha")
def capsule():
    p = Picture()
    with p.placed("rotate(-20 64 64)"):
        p.solid(circle(64, 64, 52), "#F4F8FB")
        p.fill("M12 64 A52 52 0 0 1 116 64 Z", "#9A5CF0")
        p.fill("M12 64 A52 52 0 0 1 58 12.4 L40 64 Z", "#D0B0FF")
        p.fill("M116 64 A52 52 0 0 1 80 113 L96 64 Z", "#C4D4E0")
        p.line("M12 64 H116", OUTLINE, 6)
    p.inner("64 30, 73 53, 98 54, 79 70, 86 94, 64 80, 42 94, 49 70, 30 54, 55 53", "#FFD21F", 4)
    p.fill("64 30, 55 53, 30 54, 49 70, 42 94, 64 66", "#FFF3A8")
    return p


@picture("Menu_Luck")
def clover():
    p = Picture()
    p.solid_line("M64 60 Q66 100 90 116", "#2A8A3E", 9)
    for turn, colour in (90, "#4CC83E"), (180, "#2FA03A"), (270, "#5CDC4A"), (0, "#8CF068"):
        with p.placed(f"rotate({turn} 64 58)"):
            leaf = "64 58, 42 44, 34 28, 38 12, 52 6, 64 16, 76 6, 90 12, 94 28, 86 44"
            p.solid(leaf, colour)
            p.inner(leaf, colour, 3)
            p.fill("64 58, 42 44, 34 28, 38 12, 52 6, 64 16", light(colour, 0.4))
    return p


@picture("Menu_Achievements")
def cup():
    p = Picture()
    p.solid_line("M34 26 H14 Q12 62 42 66 M94 26 H114 Q116 62 86 66", "#F2A81E", 9)
    p.solid("56 74, 72 74, 76 104, 52 104", "#F2A81E")
    p.solid("34 102, 94 102, 98 120, 30 120", "#8A4A2A")
    p.fill("34 102, 54 102, 52 120, 30 120", "#C8804E")
    bowl = "30 10, 98 10, 92 56, 74 78, 54 78, 36 56"
    p.solid(bowl, "#FFC93A")
    p.inner(bowl, "#FFC93A", 2)
    p.fill("30 10, 54 10, 56 78, 54 78, 36 56", "#FFF0A8")
    p.fill("98 10, 92 56, 74 78, 80 10", "#F2A81E")
    p.inner("64 22, 70 36, 84 37, 73 46, 77 60, 64 52, 51 60, 55 46, 44 37, 58 36", "#FFFFFF", 2)
    return p


@picture("Menu_FishBook")
def fish_book():
    p = Picture()
    p.solid("24 8, 108 8, 108 112, 100 120, 24 120, 16 110, 16 16", "#2F7FD0")
    p.fill("24 110, 102 110, 102 118, 24 118", "#F4F8FB")
    p.fill("16 16, 24 8, 34 8, 34 108, 16 110", "#1F5A9C")
    p.fill("34 8, 60 8, 44 108, 34 108", "#7CB8F2")
    p.inner("44 58, 56 64, 68 50, 84 50, 98 62, 84 76, 68 76, 56 66, 44 74, 48 66", "#FFD666", 4)
    p.disc(86, 60, 3.5, OUTLINE)
    p.line("M48 28 H94 M48 94 H94", "#D8ECFF", 5)
    return p


@picture("Menu_Pond")
def pond():
    p = Picture()
    p.solid("6 66, 22 34, 58 20, 100 28, 122 58, 116 92, 84 112, 40 112, 12 96", "#8FA0AE")
    p.fill("6 66, 22 34, 58 20, 56 112, 40 112, 12 96", "#C8D6E0")
    p.inner("20 66, 32 44, 60 33, 94 39, 109 60, 103 86, 80 100, 44 100, 24 88", "#2FA8E0", 3)
    p.fill("20 66, 32 44, 60 33, 48 100, 44 100, 24 88", "#8FE0FF")
    fish = "26 56, 42 62, 58 50, 76 50, 94 66, 76 82, 58 82, 42 70, 28 80, 34 67"
    p.inner(fish, "#FF8A2A", 4)
    p.fill("26 56, 42 62, 58 50, 76 50, 94 66, 44 66", "#FFC48A")
    p.disc(79, 62, 4, OUTLINE)
    p.inner("84 26, 108 26, 112 42, 98 50, 96 38, 84 44", "#4CC83E", 3)
    return p


@picture("Menu_Tuning")
def spanner():
    p = Picture()
    with p.placed("rotate(40 64 64)"):
        jaws = "52 48, 38 36, 36 12, 48 0, 50 22, 64 30, 78 22, 80 0, 92 12, 90 36, 76 48"
        p.solid(f"{jaws}, 76 118, 64 130, 52 118", "#A8BCCC")
        p.fill("52 48, 38 36, 36 12, 48 0, 50 22, 64 30, 64 130, 52 118", "#EAF3F9")
        p.disc(64, 114, 5, OUTLINE)
    arrow = "94 122, 94 100, 82 100, 101 76, 120 100, 108 100, 108 122"
    p.solid(arrow, "#5CD48C")
    p.inner(arrow, "#5CD48C", 4)
    return p


@picture("Menu_Make")
def anvil():
    p = Picture()
    p.solid(
        "10 70, 40 62, 112 62, 112 78, 86 88, 86 100, 100 120, 36 120, 50 100, 48 90", "#6A8098"
    )
    p.fill("10 70, 40 62, 112 62, 112 69, 50 72", "#C4D4E2")
    p.fill("86 88, 86 100, 100 120, 78 120, 72 82", "#4A5E74")
    with p.placed("translate(0 6) rotate(24 64 40)"):
        p.solid("58 22, 68 22, 68 76, 58 76", "#B9824A")
        p.solid("34 4, 92 4, 92 28, 34 28", "#F28A24")
        p.inner("34 4, 92 4, 92 28, 34 28", "#F28A24", 2)
        p.fill("34 4, 54 4, 54 28, 34 28", "#FFC48A")
    p.glint(24, 48, 13, "#FFE04A")
    return p


@picture("Menu_Evolution")
def egg():
    p = Picture()
    p.solid_line("M64 16 V8 M32 24 L24 12 M96 24 L104 12", "#FFE04A", 7)
    star = "64 20, 76 42, 102 45, 83 62, 88 90, 40 90, 45 62, 26 45, 52 42"
    p.solid(star, "#FF7AC8")
    p.fill("64 20, 52 42, 26 45, 45 62, 40 90, 64 70", "#FFD0EC")
    broken = "14 66, 30 74, 42 62, 54 76, 66 62, 78 76, 90 62, 100 74, 114 66"
    shell = f"{broken}, 108 98, 86 120, 42 120, 20 98"
    p.solid(shell, "#5CC4F0")
    p.inner(shell, "#5CC4F0", 2)
    p.fill("14 66, 30 74, 42 62, 50 71, 50 120, 42 120, 20 98", "#C8F2FF")
    p.fill("114 66, 108 98, 86 120, 84 69, 90 62, 100 74", "#3FA0D4")
    p.inner("64 86, 76 98, 64 110, 52 98", "#FFE04A", 2)
    return p


@picture("Menu_Costume")
def hanger():
    p = Picture()
    p.solid_line("M64 32 V24 A10 10 0 1 0 54 14", "#C3D2DE", 6)
    shirt = "64 30, 92 40, 120 62, 106 82, 94 74, 94 118, 34 118, 34 74, 22 82, 8 62, 36 40"
    p.solid(shirt, "#2F9CE0")
    p.fill("64 30, 36 40, 8 62, 22 82, 34 74, 34 118, 54 118, 54 40", "#8CD0F8")
    p.fill("92 40, 120 62, 106 82, 94 74, 94 118, 80 118, 84 60", "#1F78B8")
    p.inner("50 36, 64 32, 78 36, 64 52", "#FFFFFF", 2)
    p.fill("44 86, 56 92, 64 84, 74 84, 84 92, 74 100, 64 100, 56 94, 44 100, 48 93", "#FFFFFF")
    return p


@picture("Menu_Ability")
def die():
    p = Picture()
    p.solid("64 8, 114 36, 114 92, 64 120, 14 92, 14 36", "#9A5CF0")
    p.fill("64 8, 114 36, 64 64, 14 36", "#D8BCFF")
    p.fill("14 36, 64 64, 64 120, 14 92", "#B084F5")
    p.line("M14 36 L64 64 L114 36 M64 64 V118", OUTLINE, 4)
    for x, y in (64, 36), (30, 60), (48, 98), (39, 79), (80, 80), (98, 72), (80, 102), (98, 92):
        p.disc(x, y, 6.5, "#FFFFFF")
    return p


@picture("Menu_Synthesis")
def kettle():
    p = Picture()
    for x, y, size, colour in (
        (40, 22, 12, "#F05AA8"),
        (74, 14, 8, "#FFD21F"),
        (90, 30, 9, "#3FD0F5"),
    ):
        p.solid(circle(x, y, size), colour, 5)
        p.disc(x - size / 3, y - size / 3, size / 3, "#FFFFFF")
    p.solid_line("M38 106 L28 120 M90 106 L100 120", "#4A5E74", 10)
    p.solid("24 56, 104 56, 118 78, 108 102, 84 114, 44 114, 20 102, 10 78", "#5A6E86")
    p.fill("24 56, 50 56, 42 114, 20 102, 10 78", "#9AB0C6")
    p.fill("104 56, 118 78, 108 102, 84 114, 92 78", "#42566C")
    p.inner("16 42, 112 42, 108 62, 20 62", "#7A90A6", 2)
    p.fill("26 46, 102 46, 100 55, 28 55", "#5CF08A")
    p.inner("64 70, 82 88, 70 88, 70 104, 58 104, 58 88, 46 88", "#5CF08A", 3)
    return p


@picture("Menu_Rally")
def rally():
    p = Picture()
    p.solid("14 8, 24 8, 24 122, 14 122", "#D9A56A")
    p.fill("14 8, 19 8, 19 122, 14 122", "#F2CFA0")
    flag = "24 14, 60 20, 90 12, 120 18, 112 48, 120 82, 88 76, 58 84, 24 78"
    p.solid(flag, "#F28A24")
    p.inner(flag, "#F28A24", 2)
    p.fill("24 14, 60 20, 58 84, 24 78", "#FFB868")
    p.inner("38 40, 50 47, 62 36, 80 36, 96 48, 80 62, 62 62, 50 50, 38 60, 43 50", "#FFFFFF", 3)
    p.disc(82, 46, 4, OUTLINE)
    return p


@picture("Menu_Challenge")
def mountain():
    p = Picture()
    p.solid("6 116, 40 58, 54 72, 76 32, 122 116", "#6A86A0")
    p.fill("6 116, 40 58, 54 72, 76 32, 68 74, 78 116", "#A4BED2")
    p.fill("76 32, 62 58, 70 56, 78 66, 84 56, 92 62", "#FFFFFF")
    p.line("M24 110 L48 98 L38 88 L66 80 L62 70", "#FFD666", 5)
    p.solid_line("M76 32 V8", "#D9A56A", 5)
    p.solid("78 6, 106 14, 78 24", "#F0443A")
    return p


@picture("Menu_Community")
def speech():
    p = Picture()
    p.solid("8 14, 88 14, 88 66, 44 66, 26 84, 26 66, 8 66", "#F4F8FB")
    p.fill("88 14, 88 66, 44 66, 26 84, 26 66", "#D4E2EC")
    answer = "44 50, 120 50, 120 98, 106 98, 106 116, 88 98, 44 98"
    p.solid(answer, "#5CD48C")
    p.inner(answer, "#5CD48C", 4)
    p.fill("44 50, 66 50, 60 98, 44 98", "#A8F0C4")
    for x in 64, 82, 100:
        p.disc(x, 74, 5.5, "#FFFFFF")
    return p


@picture("Menu_Event")
def megaphone():
    p = Picture()
    p.solid("40 74, 58 72, 66 110, 48 114", "#C8343A")
    p.solid("14 48, 40 42, 92 14, 104 92, 44 82, 20 82", "#F4F8FB")
    p.fill("92 14, 104 92, 72 87, 68 27", "#F0443A")
    p.fill("14 48, 40 42, 42 62, 16 64", "#FFFFFF")
    p.fill("16 66, 42 64, 44 82, 20 82", "#BCCEDC")
    p.solid_line("M112 30 L122 22 M114 54 H124 M114 78 L122 86", "#FFD666", 6)
    return p


@picture("Menu_Map")
def chart():
    p = Picture()
    p.solid("8 26, 44 12, 84 26, 120 12, 120 100, 84 116, 44 102, 8 116", "#8CCB5A")
    p.fill("44 12, 84 26, 84 116, 44 102", "#6AAE44")
    p.fill("8 26, 44 12, 44 102, 8 116", "#BCE88A")
    p.fill("8 74, 44 56, 84 78, 120 60, 120 100, 84 116, 44 102, 8 116", "#3FA8E0")
    p.fill("8 74, 44 56, 44 102, 8 116", "#8CD8FA")
    p.line("M44 14 V100 M84 28 V114", OUTLINE, 3)
    p.inner("M64 88 C30 50 42 18 64 18 C86 18 98 50 64 88 Z", "#F0443A", 4)
    p.disc(64, 44, 9, "#FFFFFF")
    return p


@picture("Menu_Play")
def boat():
    p = Picture()
    p.solid("58 10, 66 10, 66 82, 58 82", "#B9824A")
    p.solid("70 14, 112 74, 70 74", "#F4F8FB")
    p.fill("70 14, 88 40, 80 74, 70 74", "#FFFFFF")
    p.solid("54 24, 54 74, 20 74", "#F28A24")
    p.fill("54 24, 38 74, 20 74", "#FFC07A")
    p.solid("8 80, 120 80, 104 108, 26 108", "#A8583A")
    p.fill("8 80, 120 80, 114 90, 14 90", "#E8A070")
    wave = "4 108, 20 100, 36 108, 52 100, 68 108, 84 100, 100 108, 124 100, 124 120, 4 120"
    p.solid(wave, "#3FB0E8")
    p.inner(wave, "#3FB0E8", 2)
    return p


@picture("Menu_Season")
def snowman():
    p = Picture()
    p.solid_line("M30 74 L8 56 M98 74 L120 56", "#8A5A34", 6)
    p.solid(circle(64, 90, 31), "#D8E8F4")
    p.fill(circle(58, 86, 22), "#FFFFFF")
    p.solid(circle(64, 48, 22), "#E4F0F8")
    p.fill(circle(60, 45, 15), "#FFFFFF")
    p.inner("38 60, 90 60, 88 72, 40 72", "#F0443A", 3)
    p.inner("74 68, 88 68, 92 96, 78 96", "#F0443A", 3)
    p.solid("46 6, 82 6, 84 26, 96 26, 96 34, 32 34, 32 26, 44 26", "#3F5872")
    p.fill("44 20, 84 20, 84 26, 44 26", "#FFD666")
    p.disc(56, 44, 4, OUTLINE)
    p.disc(73, 44, 4, OUTLINE)
    p.inner("62 50, 84 56, 62 57", "#FF8A2A", 2)
    return p


@picture("Menu_Photo")
def camera():
    p = Picture()
    p.solid("8 36, 38 36, 46 20, 82 20, 90 36, 120 36, 120 108, 8 108", "#5A7088")
    p.fill("8 36, 38 36, 46 20, 58 20, 48 108, 8 108", "#9AB0C4")
    p.fill("8 52, 120 52, 120 62, 8 62", "#F28A24")
    p.inner(circle(64, 70, 28), "#E4EEF5", 4)
    p.inner(circle(64, 70, 19), "#2F8FD0", 2)
    p.fill("M45 70 A19 19 0 0 1 64 51 L56 66 Z", "#B4E4FF")
    p.disc(106, 44, 5, "#FFD666")
    return p


@picture("Menu_Auto")
def automatic():
    p = Picture()
    p.solid_line("M22 72 A43 43 0 0 1 92 32", "#5CD48C", 14)
    p.solid_line("M106 56 A43 43 0 0 1 36 96", "#3FAF6E", 14)
    p.solid("84 10, 114 38, 76 50", "#5CD48C")
    p.solid("44 118, 14 90, 52 78", "#3FAF6E")
    p.solid("52 42, 86 64, 52 86", "#FFFFFF")
    return p


@picture("Menu_Pause")
def pause():
    p = Picture()
    for x in 28, 76:
        p.solid(f"{x} 20, {x + 24} 20, {x + 24} 108, {x} 108", "#D4E2EC")
        p.fill(f"{x} 20, {x + 12} 20, {x + 12} 108, {x} 108", "#FFFFFF")
    return p


def better(p):
    """The arrow of all that makes better, lower right."""
    arrow = "92 122, 92 94, 78 94, 100 66, 122 94, 108 94, 108 122"
    p.solid(arrow, "#3FAF6E")
    p.inner(arrow, "#3FAF6E", 5)
    p.fill("92 122, 92 94, 78 94, 100 66, 100 122", "#7CE8A8")


@picture("Menu_Upgrade")
def tool_box():
    p = Picture()
    p.solid_line("M42 40 V20 H78 V40", "#C3D2DE", 10)
    p.solid("10 38, 112 38, 112 112, 10 112", "#E0382E")
    p.fill("10 38, 56 38, 40 112, 10 112", "#FF7A6A")
    p.fill("10 60, 112 60, 112 72, 10 72", "#8A2420")
    p.inner("50 54, 72 54, 72 80, 50 80", "#FFD666", 4)
    better(p)
    return p


@picture("Menu_LevelEvent")
def calendar():
    p = Picture()
    p.solid("10 22, 108 22, 108 114, 10 114", "#F4F8FB")
    p.fill("10 22, 108 22, 108 50, 10 50", "#F0443A")
    p.fill("10 22, 60 22, 48 50, 10 50", "#FF8A7A")
    for x in 36, 82:
        p.solid_line(f"M{x} 12 V32", "#C3D2DE", 9)
    for x, y in (26, 66), (50, 66), (26, 90), (50, 90):
        p.fill(f"{x - 8} {y - 7}, {x + 8} {y - 7}, {x + 8} {y + 7}, {x - 8} {y + 7}", "#BCCEDC")
    better(p)
    return p


@picture("Menu_Market")
def basket():
    p = Picture()
    p.solid("32 60, 40 14, 66 16, 66 60", "#5CD48C")
    p.fill("32 60, 40 14, 50 15, 46 60", "#A8F0C4")
    p.solid("62 60, 62 22, 96 18, 100 60", "#3FA8E0")
    p.fill("62 60, 62 22, 78 20, 74 60", "#9CDCFA")
    p.solid("14 66, 114 66, 100 118, 28 118", "#F2A23A")
    p.fill("14 66, 62 66, 56 118, 28 118", "#FFCE80")
    p.line("M42 72 L48 116 M64 72 V116 M86 72 L80 116 M20 86 H108 M25 101 H103", "#A8622A", 4)
    p.solid("6 50, 122 50, 122 66, 6 66", "#F2A23A")
    p.inner("6 50, 122 50, 122 66, 6 66", "#F2A23A", 3)
    p.fill("6 50, 64 50, 58 66, 6 66", "#FFDC9C")
    return p
