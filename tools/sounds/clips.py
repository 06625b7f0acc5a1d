"""The sounds of the game's doings. All notes are of the scale G A B D E, which the music keeps to as
well, so that a press never jars with the tune."""

import math
import random

from synth import *

clips = {}


def clip(key, name, loud, room=0.0):
    """Its loudness is in decibels, as heard over a fifth of a second; its room goes from 0 (none) to
    1 (a hall)."""

    def keep(make):
        clips[key] = (name, make, loud, room)
        return make

    return keep


def several(instrument, notes, step, **shape):
    """Notes one after the other."""
    mix = Mix()
    for n, note in enumerate(notes.split()):
        mix.add(instrument(note, **shape), n * step, 1 - 0.04 * n)
    return mix


# Presses: wood, short and soft


@clip(11, "button", -30)
def _():
    return Mix().add(low_pass(wood("D5", 0.075), 2600)).add(tap(0.008, 1500), gain=0.8)


@clip(9, "select", -31)
def _():
    return Mix().add(low_pass(wood("A5", 0.055), 3400)).add(tap(0.006, 2200), gain=0.6)


@clip(10, "go", -25, 0.15)
def _():
    return several(marimba, "D5 G5", 0.085, ring=0.5).add(tap(), gain=0.5)


@clip(87, "refuse", -26)
def _():
    """A no, and as well a card that is laid down or a float that leaves the water."""
    knock = Mix().add(low_pass(wood("A4", 0.08), 3600)).add(tap(0.01, 1900), gain=0.7)
    return Mix().add(knock).add(knock, 0.085, 0.8)


@clip(91, "not_yours", -26)
def _():
    return (
        Mix()
        .add(marimba("B4", 0.3))
        .add(marimba("G4", 0.35), 0.11)
        .add(low_pass(wood("G5", 0.05), 3000), 0.11, 0.4)
    )


@clip(13, "confirm", -23, 0.15)
def _():
    return (
        Mix()
        .add(marimba("G4", 0.7))
        .add(marimba("D5", 0.7), 0.012, 0.9)
        .add(drum("G2", 0.16, skin=0.05), gain=0.7)
    )


@clip(83, "lock", -25, 0.1)
def _():
    latch = struck(1400, [(1, 1, 0.05), (1.71, 0.8, 0.04), (2.6, 0.5, 0.03)])
    return (
        Mix()
        .add(latch, gain=0.5)
        .add(wood("G4", 0.06), 0.05)
        .add(latch, 0.052, 0.7)
        .add(tap(0.02, 2600), 0.05, 1.5)
    )


# Windows, paper and cards


def paper(seconds, seed, frequency=3600):
    """A sheet that is moved: noise in many small tears."""
    draw = random.Random(seed)
    rustle, level = [], 0.0
    for value in band(noise(seconds, seed), frequency, 1.1):
        if draw.random() < 0.004:
            level = draw.random() ** 2
        level *= 0.9993
        rustle.append(value * (0.25 + level))
    return shaped(swell(rustle, 0.35, 1.2), 0.01, 0.03)


def flick(seed, frequency=2600):
    """A card that snaps down on others."""
    air = whoosh(0.09, 1200, frequency, 0.8, seed=seed)
    snap = fading(band(noise(0.05, seed + 1), frequency, 0.8), 0.05)
    return (
        Mix()
        .add(air, gain=0.6)
        .add(shaped(snap, 0.001), 0.075, 1.3)
        .add(low_pass(wood(330, 0.04), 1200), 0.076, 0.35)
    )


@clip(12, "open", -25, 0.2)
def _():
    return several(kalimba, "D5 G5", 0.06, ring=0.5).add(whoosh(0.26, 500, 2200), gain=0.5)


@clip(18, "notice", -22, 0.3)
def _():
    return several(kalimba, "B5 D6", 0.075, ring=0.6)


@clip(75, "present", -22, 0.3)
def _():
    return several(pluck, "G4 B4 D5 G5 B5", 0.035, seconds=0.9, soft=0.4).add(
        bell("D6", 0.7), 0.16, 0.2
    )


@clip(8, "book", -25, 0.1)
def _():
    return (
        Mix()
        .add(paper(0.3, 21))
        .add(low_pass(wood("D4", 0.1), 1400), 0.25, 0.7)
        .add(tap(0.03, 900, 4), 0.25, 1.5)
    )


@clip(14, "use", -24, 0.15)
def _():
    return several(kalimba, "E5 A5", 0.07, ring=0.5).add(paper(0.16, 22), gain=0.4)


@clip(15, "mail", -25, 0.15)
def _():
    return Mix().add(paper(0.22, 23, 4200), gain=0.8).add(kalimba("B5", 0.6), 0.13, 0.7)


@clip(80, "receive", -22, 0.25)
def _():
    return several(kalimba, "D5 G5 B5", 0.06, ring=0.6).add(bubble(2.4, 0.3), 0.0, 0.4)


@clip(60, "photo", -23, 0.2)
def _():
    return (
        Mix()
        .add(whoosh(0.35, 400, 2600, 0.7))
        .add(flick(25), 0.26, 1.1)
        .add(kalimba("G5", 0.7), 0.34, 0.5)
    )


@clip(62, "card", -24, 0.1)
def _():
    return flick(26, 2500)


@clip(63, "card_other", -24, 0.1)
def _():
    return flick(28, 3100)


@clip(109, "card_spin", -23, 0.2)
def _():
    mix, at, step = Mix(), 0.0, 0.055
    for n in range(8):
        mix.add(whoosh(0.07, 900 + 90 * n, 2600, 0.6, seed=30 + n), at, 0.7)
        mix.add(tap(0.012, 2200, 30 + n), at + 0.03, 0.6)
        at, step = at + step, step * 1.12
    return mix.add(kalimba("D6", 0.7), at, 0.5)


@clip(88, "offer", -21, 0.35)
def _():
    return several(kalimba, "G4 D5 A5 B5", 0.09, ring=1.2).add(bell("D6", 1.2), 0.36, 0.25)


@clip(79, "story", -21, 0.35)
def _():
    return several(pluck, "G3 D4 G4 A4 B4 D5 G5 A5 B5", 0.055, seconds=1.6, soft=0.5).add(
        bell("D6", 1.2), 0.5, 0.2
    )


@clip(82, "shutter", -22, 0.1)
def _():
    blade = (
        Mix()
        .add(tap(0.02, 3000, 41), gain=2)
        .add(struck(1900, [(1, 1, 0.03), (1.6, 0.7, 0.025)]), gain=0.4)
    )
    return Mix().add(blade).add(blade, 0.085, 0.8).add(whoosh(0.09, 2500, 1500, seed=42), 0.01, 0.4)


# Riches


@clip(54, "gold", -22, 0.15)
def _():
    mix, draw = Mix(), random.Random(51)
    for n in range(6):
        mix.add(
            coin(2350 * draw.choice((1, 1.122, 1.26, 1.335)), 0.3),
            0.055 * n + draw.random() * 0.02,
            1 - 0.1 * n,
            draw.uniform(-0.4, 0.4),
        )
    return mix


@clip(55, "diamond", -22, 0.35)
def _():
    return several(bell, "D6 G6 B6 D7", 0.055, ring=0.9)


@clip(70, "eco", -22, 0.25)
def _():
    return (
        several(marimba, "G4 D5 G5", 0.07, ring=0.6)
        .add(bubble(2.2, 0.3), 0.16, 0.6)
        .add(shaker(0.12), 0.0, 0.5)
    )


@clip(19, "bonus", -22, 0.2)
def _():
    return (
        Mix()
        .add(coin(2640), gain=0.8)
        .add(coin(3520), 0.06, 0.7)
        .add(kalimba("B5", 0.5), 0.02, 0.7)
    )


@clip(32, "count", -25, 0.15)
def _():
    """Two seconds of a number that runs up, in a scale that climbs and comes back a little."""
    mix = Mix()
    notes = "G4 A4 B4 D5 E5 G5 A5 B5 D6 E6".split()
    for n in range(30):
        note = notes[min(9, n // 4 + n % 3)]
        mix.add(low_pass(marimba(note, 0.18), 5000), n * 0.062, 0.6 + 0.012 * n, 0.3 * (-1) ** n)
    return mix.add(kalimba("G6", 0.8), 30 * 0.062, 0.8)


# Workshop


def ratchet(seconds, first, last, seed):
    """A wheel with teeth, from so many clicks a second to so many."""
    mix, at, draw = Mix(), 0.0, random.Random(seed)
    while at < seconds:
        tooth = struck(
            2300 * draw.uniform(0.94, 1.06), [(1, 1, 0.018), (1.63, 0.6, 0.014), (0.37, 0.7, 0.02)]
        )
        mix.add(tooth, at, draw.uniform(0.7, 1), draw.uniform(-0.2, 0.2))
        at += 1 / (first + (last - first) * at / seconds)
    return mix


@clip(17, "tune", -24, 0.15)
def _():
    hum = glide(lambda part: 196 * 2**part, 0.95, (1, 0.3, 0.15))
    return (
        ratchet(0.9, 14, 42, 61)
        .add(swell(hum, 0.85, 1.5), 0, 0.35)
        .add(kalimba("G5", 0.6), 0.92, 0.7)
    )


@clip(77, "mend", -24, 0.15)
def _():
    mix = ratchet(0.45, 22, 30, 62)
    for at in (0.5, 0.68):
        mix.add(wood("A4", 0.08), at).add(struck(1750, [(1, 1, 0.1), (2.3, 0.5, 0.06)]), at, 0.35)
    return mix


@clip(69, "mended", -22, 0.25)
def _():
    return (
        Mix()
        .add(wood("D5", 0.08))
        .add(kalimba("G5", 0.8), 0.1)
        .add(kalimba("B5", 0.9), 0.17)
        .add(bell("G6", 0.8), 0.17, 0.2)
    )


def brass_calls(notes, step):
    *short, last = notes.split()
    mix = Mix()
    for n, note in enumerate(short):
        mix.add(horn(note, step * 0.7, 0.012, 0.06), n * step, 0.8)
    return mix.add(horn(last, 0.3, 0.012, 0.25), len(short) * step)


@clip(72, "good", -21, 0.25)
def _():
    """The grades of a strike are brass."""
    return brass_calls("D5 G5", 0.1)


@clip(71, "excellent", -20, 0.35)
def _():
    return (
        brass_calls("G4 D5 G5 B5", 0.085)
        .add(bell("B6", 1.2), 0.25, 0.2)
        .add(bell("D7", 1.2), 0.32, 0.15)
    )


@clip(73, "miss", -22, 0.1)
def _():
    fall = glide(lambda part: 880 * 0.55**part, 0.32, (1, 0.3, 0.1))
    return (
        Mix()
        .add(shaped(swell(fall, 0.15, 1), 0.01, 0.08), gain=0.6)
        .add(low_pass(wood("E5", 0.12), 3200))
    )


@clip(90, "gather", -21, 0.4)
def _():
    """Two seconds that gather towards a result."""
    mix, draw = Mix(), random.Random(65)
    notes = "G5 A5 B5 D6 E6 G6 A6 B6 D7".split()
    for n in range(34):
        part = n / 34
        mix.add(
            bell(notes[int(part * 6) + draw.randrange(3)], 0.35),
            2 * part**0.8,
            0.15 + 0.3 * part,
            draw.uniform(-0.7, 0.7),
        )
    rising = glide(lambda part: 196 * 2 ** (2 * part), 2.0, (1, 0.4, 0.2, 0.1))
    mix.add(swell(rising, 0.93, 2), 0, 0.3).add(whoosh(2.0, 300, 3600, 0.93, seed=66), 0, 0.5)
    return (
        mix.add(kalimba("G5", 1.2), 2.0, 0.8)
        .add(kalimba("D6", 1.2), 2.0, 0.7)
        .add(bell("G6", 1.2), 2.0, 0.3)
    )


# Success


def chord(instrument, notes, spread=0.0, **shape):
    return several(instrument, notes, spread, **shape)


@clip(33, "record", -21, 0.4)
def _():
    run = several(pluck, "D4 G4 A4 B4 D5 E5 G5 A5 B5 D6", 0.042, seconds=1.2, soft=0.35)
    return run.add(chord(bell, "G5 D6 G6", 0.01, ring=1.5), 0.42, 0.4)


@clip(34, "success", -20, 0.4)
def _():
    mix = Mix()
    for note, at in (("G4", 0), ("B4", 0.11), ("D5", 0.22), ("G5", 0.33)):
        mix.add(horn(note, 0.12), at, 0.22).add(kalimba(note, 0.7), at, 0.8)
    for note in ("G4", "B4", "D5", "G5"):
        mix.add(horn(note, 0.75), 0.5, 0.16).add(kalimba(note, 1.4), 0.5, 0.6)
    return mix.add(bell("D6", 1.6), 0.5, 0.3).add(drum("G2", 0.4), 0.5, 0.7)


@clip(68, "level_up", -19, 0.45)
def _():
    mix = Mix()
    melody = (
        ("D4", 0, 0.12),
        ("G4", 0.14, 0.12),
        ("B4", 0.28, 0.12),
        ("D5", 0.42, 0.28),
        ("B4", 0.7, 0.12),
        ("D5", 0.84, 0.2),
        ("G5", 1.06, 1.2),
    )
    for note, at, seconds in melody:
        mix.add(horn(note, seconds), at, 0.3).add(kalimba(note, 0.8), at, 0.5)
    for note in ("G3", "D4", "B4", "D5"):
        mix.add(horn(note, 1.2), 1.06, 0.16)
    mix.add(
        several(pluck, "G4 A4 B4 D5 E5 G5 A5 B5 D6 G6", 0.035, seconds=1.2, soft=0.3), 0.72, 0.35
    )
    mix.add(drum("G2", 0.5), 0.42, 0.7).add(drum("G2", 0.7), 1.06, 1)
    return mix.add(bell("G6", 1.8), 1.06, 0.25).add(bell("D7", 1.8), 1.12, 0.18)


@clip(89, "evolved", -19, 0.45)
def _():
    mix = Mix()
    for step, notes in enumerate(("E4 G4 B4", "A4 B4 E5", "B4 D5 G5")):
        mix.add(chord(horn, notes, 0, seconds=0.25), step * 0.3, 0.18)
        mix.add(chord(kalimba, notes, 0.012, ring=1), step * 0.3, 0.5).add(
            drum("A2", 0.3), step * 0.3, 0.5
        )
    mix.add(chord(horn, "G3 D4 G4 B4 D5 G5", 0, seconds=1.3), 0.95, 0.15)
    mix.add(several(bell, "G5 B5 D6 G6 B6 D7", 0.07, ring=1.4), 0.95, 0.35)
    return mix.add(drum("G2", 0.8), 0.95, 1)


@clip(81, "rare", -20, 0.4)
def _():
    mix = several(bell, "G5 D6 B5 G6 D6 B6", 0.08, ring=1.2)
    return mix.add(chord(horn, "G4 B4 D5", 0, seconds=0.8), 0.46, 0.2).add(
        drum("G2", 0.5), 0.46, 0.6
    )


@clip(74, "feeding_time", -21, 0.4)
def _():
    """A call over the water, and small fish that answer it."""
    mix = (
        Mix()
        .add(horn("D4", 0.3), 0, 0.6)
        .add(horn("G4", 0.9), 0.34, 0.7)
        .add(horn("D4", 0.9), 0.34, 0.35)
    )
    return mix.add(bubbles(1.1, 46, 1, 4, 71), 0.5, 0.5).add(bell("G5", 1.3), 0.34, 0.2)


@clip(58, "lost", -21, 0.35)
def _():
    mix = Mix().add(pluck("D4", 0.5, 0.0, 0.97), 0, 0.8).add(whoosh(0.25, 2400, 700), 0, 0.6)
    for note, at, seconds in (("E5", 0.25, 0.2), ("D5", 0.5, 0.2), ("B4", 0.75, 0.7)):
        mix.add(horn(note, seconds, bright=0.8), at, 0.45).add(marimba(note, 0.9), at, 0.5)
    return mix


@clip(30, "missed", -23, 0.15)
def _():
    return (
        Mix()
        .add(whoosh(0.28, 1800, 500, 0.3))
        .add(low_pass(marimba("B4", 0.5), 3600), 0.14, 0.9)
        .add(low_pass(marimba("A4", 0.6), 3200), 0.27, 0.9)
        .add(bubble(5), 0.22, 0.4)
    )


# Drawn prizes: 53 gathers for 3 seconds, 52 for another 1.5, and 51 shows what came


@clip(53, "chest", -21, 0.4)
def _():
    mix = Mix().add(swirl(3.0, 0.4, 81, 0.85), 0, 0.5)
    notes = "G4 B4 D5 G5 A5 B5 D6".split()
    at, n = 0.0, 0
    while at < 2.85:
        mix.add(
            kalimba(notes[min(6, int(at * 1.7) + n % 3)], 0.5), at, 0.3 + 0.15 * at, 0.5 * (-1) ** n
        )
        at, n = at + 0.2 - 0.042 * at, n + 1
    for at in (0, 0.8, 1.5, 2.1, 2.55, 2.8):
        mix.add(drum("G2", 0.35), at, 0.4 + 0.15 * at)
    return mix


@clip(52, "chest_shakes", -20, 0.35)
def _():
    rising = glide(lambda part: 294 * 2 ** (1.4 * part), 1.45, (1, 0.5, 0.25, 0.12))
    mix = (
        Mix()
        .add(swell(rising, 0.95, 1.5), 0, 0.3)
        .add(whoosh(1.45, 400, 4200, 0.95, seed=82), 0, 0.6)
    )
    for n in range(22):
        mix.add(
            low_pass(wood("D4", 0.06), 2500),
            1.45 * (n / 22) ** 0.75,
            0.4 + 0.02 * n,
            0.4 * (-1) ** n,
        )
    return mix


@clip(51, "prize", -19, 0.45)
def _():
    mix = Mix().add(drum("G2", 0.6), 0, 0.9).add(splash(0.7, 0.35, 83), 0, 0.35)
    mix.add(chord(kalimba, "G4 B4 D5 G5 B5", 0.015, ring=1.6), 0, 0.6)
    return mix.add(several(bell, "D6 G6 B6 D7", 0.08, ring=1.4), 0.05, 0.35)


# Rod, reel and line


@clip(20, "cast", -21, 0.15)
def _():
    line = band(noise(0.75, 91), lambda part: 3400 - 1900 * part, 0.35)
    mix = Mix().add(whoosh(0.3, 350, 2600, 0.65, 0.6, 92), 0, 1.4)
    return mix.add(shaped(swell(line, 0.12, 1), 0.03, 0.2), 0.2, 0.5).add(
        ratchet(0.6, 60, 18, 93), 0.22, 0.22
    )


@clip(84, "strike", -22, 0.1)
def _():
    return (
        Mix()
        .add(pluck("D3", 0.4, 0.1, 0.975), 0, 0.7)
        .add(wood("D5", 0.05), 0, 0.4)
        .add(whoosh(0.2, 3200, 700, 0.15, 0.6, 94), 0.005, 1.2)
    )


def hooked(note, weight, seed):
    """The blow comes at once: it is heard together with the strike's."""
    mix = Mix().add(drum(note, 0.35), 0, 1.1).add(pluck("G3", 0.6, 0.1, 0.98), 0, 0.4)
    return mix.add(splash(0.7, weight, seed + 1), 0.02, 0.9)


@clip(21, "hooked_light", -19, 0.2)
def _():
    return hooked("B2", 0.4, 101)


@clip(22, "hooked", -19, 0.2)
def _():
    return hooked("A2", 0.6, 104)


@clip(23, "hooked_heavy", -19, 0.2)
def _():
    return hooked("G2", 0.8, 107)


@clip(31, "bite", -20, 0.2)
def _():
    """The little bell at the tip of the rod."""
    mix, draw = Mix(), random.Random(110)
    for at in (0, 0.07, 0.15, 0.24, 0.42, 0.49, 0.57):
        mix.add(
            struck(2350, [(1, 1, 0.35), (1.51, 0.5, 0.25), (2.4, 0.4, 0.15)]),
            at,
            draw.uniform(0.6, 1),
        )
    return mix


def creak(seconds, first, last, seed):
    """A taut line on the rod's rings: it sticks and slips."""
    draw, mix, at = random.Random(seed), Mix(), 0.0
    while at < seconds:
        slip = struck(
            760 * draw.uniform(0.97, 1.03), [(1, 1, 0.02), (2.3, 0.7, 0.014), (3.9, 0.4, 0.01)]
        )
        mix.add(slip, at, draw.uniform(0.5, 1))
        at += draw.uniform(0.9, 1.1) / (first + (last - first) * at / seconds)
    return mix


@clip(66, "tension", -26, 0.1)
def _():
    """It comes again and again for as long as the line is in danger."""
    mix = creak(1.0, 40, 90, 111)
    return mix.add(low_pass(wood("E5", 0.12), 2400), 0, 1.1)


@clip(67, "last_seconds", -24, 0.1)
def _():
    """Ten seconds, ticked off: ever more ticks."""
    mix = Mix()
    for half in range(20):
        step = 0.5 if half < 12 else 0.25
        for n in range(round(0.5 / step)):
            high = half % 2 == 0 and n == 0
            mix.add(
                low_pass(wood("E5" if high else "B4", 0.08), 3200),
                half * 0.5 + n * step,
                0.8 + 0.02 * half,
            )
        if half % 2 == 0:
            mix.add(drum("E2", 0.25, skin=0.05), half * 0.5, 0.2 + 0.01 * half)
    return mix


@clip(44, "hit", -24, 0.1)
def _():
    return (
        Mix()
        .add(drum("D3", 0.18, 1.9, 0.7), 0, 0.6)
        .add(splash(0.22, 0.1, 112), 0.005, 0.7)
        .add(wood("D5", 0.05), 0, 0.9)
    )


@clip(59, "big_hit", -18, 0.35)
def _():
    mix = Mix().add(drum("E2", 0.7), 0, 1.3).add(splash(1.1, 0.9, 113), 0.02, 0.8)
    return mix.add(chord(horn, "G3 D4 G4", 0, seconds=0.5), 0, 0.22)


# Water


@clip(36, "bob", -23, 0.15)
def _():
    return (
        Mix()
        .add(bubble(6.5, 0.2))
        .add(bubble(3.2, 0.15), 0.075, 0.5)
        .add(splash(0.25, 0.1, 121), 0, 0.25)
    )


@clip(37, "bob_light", -24, 0.15)
def _():
    return (
        Mix()
        .add(bubble(4.6, 0.2))
        .add(bubble(2.4, 0.15), 0.06, 0.5)
        .add(splash(0.3, 0.05, 124), 0, 0.35)
    )


@clip(38, "bob_heavy", -23, 0.15)
def _():
    return (
        Mix()
        .add(bubble(8.5, 0.25))
        .add(bubble(4.2, 0.15), 0.09, 0.6)
        .add(bubble(2.7, 0.2), 0.16, 0.35)
        .add(splash(0.3, 0.2, 127), 0, 0.25)
    )


@clip(28, "big_splash", -18, 0.3)
def _():
    return Mix().add(splash(1.5, 0.85, 131)).add(swirl(1.3, 0.7, 134), 0.25, 0.5)


@clip(29, "big_splash_other", -18, 0.3)
def _():
    return (
        Mix()
        .add(splash(0.6, 0.5, 137))
        .add(splash(1.4, 1.0, 140), 0.19)
        .add(swirl(1.0, 0.6, 143), 0.5, 0.5)
    )


@clip(47, "swirl", -24, 0.2)
def _():
    return swirl(1.3, 0.6, 146)


@clip(48, "swirl_slow", -25, 0.25)
def _():
    return swirl(1.9, 0.9, 150, 0.45)


@clip(49, "splash", -21, 0.25)
def _():
    return Mix().add(splash(0.8, 0.35, 154)).add(swirl(0.7, 0.4, 157), 0.15, 0.4)


@clip(50, "turn", -23, 0.2)
def _():
    tail = whoosh(0.45, 260, 950, 0.4, 0.9, 160)
    return Mix().add(tail, 0, 1.6).add(swirl(0.65, 0.5, 161, 0.25), 0.05, 0.8)


@clip(65, "swim", -25, 0.2)
def _():
    mix = Mix()
    for n, at in enumerate((0, 0.55, 1.1, 1.65)):
        mix.add(swirl(0.85, 0.5 + 0.1 * (n % 2), 165 + 5 * n, 0.4), at, 1, 0.4 * (-1) ** n)
    return mix


@clip(85, "touch", -22, 0.2)
def _():
    blub = glide(lambda part: 260 + 420 * part**0.6, 0.13, (1, 0.15))
    return (
        Mix()
        .add(shaped(swell(blub, 0.4, 1), 0.005, 0.03))
        .add(bubble(3, 0.3), 0.11, 0.8)
        .add(bubble(2.1, 0.3), 0.17, 0.5)
        .add(kalimba("D6", 0.4), 0.1, 0.2)
    )


@clip(41, "rain", -25)
def _():
    """A loop."""
    seconds = 11.0
    mix = Mix(seconds)
    for side, seed in ((-1, 171), (1, 172)):
        curtain = high_pass(low_pass(noise(seconds + 1, seed), 3400), 600)
        mix.add(shaped(curtain, 1.0, 1.0), 0, 0.3, side)  # its end runs into its start
    mix.add(bubbles(seconds, 1500, 0.6, 2.6, 173, loop=True), 0, 0.7)
    return mix.add(bubbles(seconds, 130, 2, 4.5, 174, loop=True), 0, 0.5)


# Far away: birds, frogs, thunder


def chirp(path, seconds, seed):
    return shaped(
        swell(glide(lambda part: between(path, part), seconds, (1, 0.06)), 0.4, 0.8), 0.008, 0.02
    )


@clip(5, "bird", -26, 0.45)
def _():
    mix = Mix()
    for n, (low, high) in enumerate(((2350, 2640), (1980, 2350), (2640, 3140))):
        mix.add(
            chirp(((0, low), (0.25, high * 1.04), (0.5, high), (1, high * 0.985)), 0.17, 181),
            0.21 * n,
        )
    for n in range(3):
        mix.add(chirp(((0, 3140), (1, 2500)), 0.05, 182), 0.68 + 0.075 * n, 0.45)
    return mix


@clip(6, "cuckoo", -17, 0.5)
def _():
    mix = Mix()
    for at in (0, 1.15):
        mix.add(flute("B4", 0.13, 0.03, 0), at, 1).add(flute("G4", 0.22, 0.03, 0), at + 0.33, 0.9)
    return mix


@clip(4, "frogs", -22, 0.4)
def _():
    mix = Mix()

    def croak(at, size, gain, pan, seed):
        draw = random.Random(seed)
        for n in range(int(13 * size)):
            part = n / (13 * size)
            pulse = struck(
                620 / size * (1 + 0.25 * part),
                [(1, 1, 0.035), (2.15, 0.7, 0.03), (3.4, 0.25, 0.02)],
            )
            mix.add(
                pulse,
                at + n * 0.019 * size,
                gain * math.sin(math.pi * (part * 0.85 + 0.12)) * draw.uniform(0.8, 1),
                pan,
            )

    for at, size, gain, pan in (
        (0, 1, 1, -0.4),
        (0.38, 1, 0.9, -0.4),
        (0.62, 1.35, 0.7, 0.5),
        (1.2, 1, 0.8, -0.4),
        (1.42, 1.35, 0.7, 0.5),
    ):
        croak(at, size, gain, pan, 185 + round(at * 100))
    return mix


@clip(7, "drops", -26, 0.2)
def _():
    return (
        Mix()
        .add(bubble(2.7, 0.25))
        .add(bubble(3.7, 0.3), 0.085, 0.9)
        .add(low_pass(marimba("G5", 0.25), 3000), 0, 0.25)
    )


def thunder(seconds, crack, seed):
    """A crack, and a rumble that comes back from the hills."""
    draw, mix = random.Random(seed), Mix()
    for side in (-1, 1):
        rumble = low_pass(low_pass(noise(seconds, seed + side), 260), 420)
        level = target = 0.0
        rolled = []
        for i, value in enumerate(rumble):
            if i % 5000 == 0:
                target = draw.uniform(0.15, 1) ** 1.5
            level += (target - level) * 0.0003
            rolled.append(value * level)
        mix.add(shaped(fading(rolled, seconds * 1.5), 0.12, seconds / 2), 0.1, 8, side * 0.8)
    for n in range(14):
        at = 0.55 * draw.random() ** 2
        burst = low_pass(fading(noise(0.3, seed + 20 + n), 0.35), draw.uniform(500, 2400))
        mix.add(
            shaped(burst, 0.003, 0.1), at, crack * draw.uniform(0.4, 1), draw.uniform(-0.7, 0.7)
        )
    return mix


@clip(39, "thunder_near", -19, 0.5)
def _():
    return thunder(5.5, 1.3, 191)


@clip(40, "thunder_far", -21, 0.6)
def _():
    return thunder(6.5, 0.45, 231)


# The angler's voice, ever more amazed: at a chain of blows, and at a carp's size

CALLS = {  # vowels, tune, seconds, breath
    "hey": ("eei", ((0, 250), (0.3, 330), (1, 240)), 0.34, 0.05),
    "oh": ("oou", ((0, 230), (0.35, 300), (1, 205)), 0.42, 0),
    "ha": ("aaA", ((0, 280), (0.4, 340), (1, 270)), 0.26, 0.06),
    "yeah": ("ieAa", ((0, 260), (0.3, 360), (1, 235)), 0.5, 0),
    "wow": ("uaaou", ((0, 220), (0.4, 380), (1, 225)), 0.6, 0),
    "whoa": ("uooa", ((0, 210), (0.5, 345), (1, 260)), 0.65, 0.03),
    "woohoo": (
        "uuuuuu",
        ((0, 290), (0.3, 330), (0.42, 320), (0.5, 470), (0.8, 500), (1, 390)),
        0.85,
        0,
    ),
}


def call(name, lift=1.0, seed=13):
    vowels, tune, seconds, breath = CALLS[name]
    said = voice(
        vowels, [(at, frequency * lift) for at, frequency in tune], seconds, 1.12, breath, seed
    )
    if vowels[0] not in "ou" or "a" in vowels[:2]:
        return said
    # Rounded lips take the high tones that a small speaker needs.
    return [value + 3 * high for value, high in zip(said, high_pass(said, 1500))]


for key, name, words, lift in (
    (24, "voice_hey", "hey", 1),
    (25, "voice_ha", "ha", 1),
    (26, "voice_yeah", "yeah", 1),
    (92, "voice_30_a", "oh", 1),
    (93, "voice_30_b", "hey", 0.95),
    (94, "voice_30_c", "ha ha", 1),
    (95, "voice_40_a", "yeah", 1),
    (96, "voice_40_b", "oh oh", 1.05),
    (97, "voice_40_c", "hey hey", 1.05),
    (98, "voice_50_a", "wow", 1),
    (99, "voice_50_b", "whoa", 1),
    (100, "voice_50_c", "yeah yeah", 1.08),
    (101, "voice_60_a", "wow", 1.15),
    (102, "voice_60_b", "oh yeah", 1.1),
    (103, "voice_60_c", "woohoo", 0.95),
    (104, "voice_70_a", "woohoo", 1.1),
    (105, "voice_70_b", "whoa yeah", 1.15),
    (106, "voice_70_c", "wow woohoo", 1.1),
):

    def speak(words=words, lift=lift, key=key):
        mix, at = Mix(), 0.0
        for n, word in enumerate(words.split()):
            mix.add(call(word, lift * (1 + 0.06 * n), key), at)
            at += CALLS[word][2] + 0.03
        return mix

    clip(key, name, -21, 0.15)(speak)


@clip(108, "cheer", -19, 0.35)
def _():
    """Everyone at the lake."""
    mix, draw = Mix(), random.Random(241)
    for n in range(12):
        name = draw.choice(("yeah", "woohoo", "wow", "hey"))
        mix.add(
            call(name, draw.uniform(0.6, 1.35), 242 + n),
            draw.random() * 0.7,
            draw.uniform(0.4, 0.9),
            draw.uniform(-0.9, 0.9),
        )
    for n in range(90):
        clap = fading(band(noise(0.05, 260 + n % 9), draw.uniform(900, 2000), 0.7), 0.06)
        mix.add(
            shaped(clap, 0.001),
            0.3 + 1.9 * draw.random() ** 0.8,
            draw.uniform(0.2, 0.6),
            draw.uniform(-0.9, 0.9),
        )
    return mix
