"""The tunes: loops that keep to the scales of G major, D major and their minor keys."""

import functools
import random

from clips import clip
from synth import *


def even(sound):
    """Makes all instruments equally loud, so that a score's gains say how they stand."""
    left = sound[0] if isinstance(sound, tuple) else sound
    part = left[: RATE * 3 // 10] if len(left) < RATE * 3 else left[RATE : RATE * 3 // 2]
    gain = 0.1 / (sum(value * value for value in part) / len(part)) ** 0.5
    if isinstance(sound, tuple):
        return tuple([gain * value for value in side] for side in sound)
    return [gain * value for value in sound]


# What the players play: (note, seconds) to a sound. Each note is made once.


def player(make):
    return functools.lru_cache(None)(lambda note, seconds: even(make(note, seconds)))


guitar = player(lambda note, _: pluck(note, 2.4, 0.75, 0.9965))
harp = player(lambda note, _: pluck(note, 2.8, 0.5, 0.9975, 17))
muted = player(lambda note, _: fading(pluck(note, 0.5, 0.45, 0.985, 19), 0.5))
bass = player(lambda note, _: low_pass(pluck(note, 1.8, 0.95, 0.997, 23), 900))
wooden = player(lambda note, _: marimba(note, 0.9))
thumbed = player(lambda note, _: kalimba(note, 1.6))
chime = player(lambda note, _: low_pass(bell(note, 2.2), 5000))
whistle = player(lambda note, seconds: flute(note, seconds * 0.94, 0.05))
brass = player(lambda note, seconds: low_pass(horn(note, seconds * 0.9, 0.06, 0.25, 0.9), 3000))
strings = player(lambda note, seconds: pad(note, seconds))
quick_strings = player(lambda note, seconds: pad(note, seconds, 0.12, 0.3, REED))
small_drum = player(lambda note, _: drum(note, 0.3))
large_drum = player(lambda note, _: drum(note, 0.7, 1.8, 0.35))
block = player(lambda note, _: wood(note, 0.07))
shake = player(lambda _, seconds: shaker(seconds))


class Score:
    def __init__(self, beats_a_minute, bars, beats=4, seed=1):
        self.beat = 60 / beats_a_minute
        self.beats = beats
        self.mix = Mix(bars * beats * self.beat)
        self.draw = random.Random(seed)

    def note(self, who, note, beat, beats, gain, pan=0.0):
        """Nobody plays exactly on time, nor all notes alike."""
        late = self.draw.gauss(0, 0.004)
        self.mix.add(
            who(note, round(beats * self.beat, 3)),
            beat * self.beat + late,
            gain * self.draw.uniform(0.88, 1.05),
            pan,
        )

    def line(self, who, notes, bar, gain, pan=0.0):
        """Notes such as "D5:1.5 B4:.5 r:2", the length in beats; "|" stands between bars."""
        beat = bar * self.beats
        for word in notes.replace("|", " ").split():
            note, beats = word.split(":")
            if note != "r":
                self.note(who, note, beat, float(beats), gain, pan)
            beat += float(beats)
        return self

    def figure(self, who, chords, pattern, step, bar, gain, pan=0.0):
        """Each bar's chord, broken: the pattern says which of its notes comes at each step."""
        for n, chord in enumerate(chords):
            for i, index in enumerate(pattern):
                if index is not None:
                    accent = 1.15 if i == 0 else 1
                    self.note(
                        who,
                        chord[index % len(chord)],
                        (bar + n) * self.beats + i * step,
                        step,
                        gain * accent,
                        pan,
                    )
        return self

    def held(self, who, chords, bar, gain, bars=1):
        for n, chord in enumerate(chords):
            for note in chord:
                self.note(who, note, (bar + n * bars) * self.beats, self.beats * bars, gain)
        return self

    def beat_out(self, who, note, pattern, step, bars, gain, pan=0.0, seconds=0.07):
        """A rhythm, one digit for the strength of each step: "9..4"."""
        for bar in bars:
            for i, mark in enumerate(pattern):
                if mark != ".":
                    self.mix.add(
                        who(note, seconds),
                        (bar * self.beats + i * step) * self.beat + self.draw.gauss(0, 0.003),
                        gain * int(mark) / 9 * self.draw.uniform(0.85, 1.05),
                        pan,
                    )
        return self

    def from_bar(self, bar):
        """Half of all fish are beaten within 14 seconds: the theme of a fight can't wait for long."""
        return self.mix.begin_at(bar * self.beats * self.beat)


def chords(names, book):
    return [book[name].split() for name in names.replace("|", " ").split()]


@clip(2, "music_lake", -23, 0.5)
def _():
    score = Score(72, 16, seed=2)
    book = {
        "G": "G3 B3 D4 E4",
        "Em": "E3 B3 D4 G4",
        "C": "E3 G3 B3 E4",
        "D": "F#3 A3 D4 E4",
        "Bm": "F#3 A3 D4 F#4",
        "G/B": "D3 G3 B3 D4",
        "Am": "E3 G3 C4 E4",
        "Ds": "G3 A3 C4 E4",
    }
    names = "G Em C D | G Bm C D | Em Bm C G/B | Am Ds G G"
    broken = chords(names, book)
    for bar in range(0, 16, 2):
        score.figure(guitar, broken[bar : bar + 1], (0, 1, 2, 3, 2, 1, 2, 1), 0.5, bar, 0.38, -0.3)
        score.figure(
            guitar, broken[bar + 1 : bar + 2], (0, 2, 1, 3, None, 2, 1, 2), 0.5, bar + 1, 0.38, -0.3
        )
    roots = "G2 E2 C3 D3 G2 B2 C3 D3 E2 B2 C3 B2 A2 D3 G2 G2".split()
    for bar, root in enumerate(roots):
        score.line(bass, f"{root}:2.5 {root}:1.5", bar, 0.5)
    score.held(strings, [chord[1:] for chord in broken], 0, 0.17)
    score.line(
        whistle,
        "r:1 B4:.5 D5:.5 E5:2 | D5:1 B4:1 G4:2 | r:1 G4:.5 B4:.5 D5:1 B4:1 | A4:3 r:1",
        0,
        0.84,
        0.15,
    )
    score.line(
        whistle,
        "r:1 B4:.5 D5:.5 E5:2 | F#5:1.5 E5:.5 D5:2 | E5:1 D5:1 B4:1 G4:1 | A4:3 r:1",
        4,
        0.84,
        0.15,
    )
    score.line(
        thumbed,
        "r:.5 G5:1.5 F#5:1 E5:1 | D5:2.5 B4:.5 D5:1 | E5:1.5 D5:.5 B4:1 A4:1 | B4:1 D5:1 G4:2",
        8,
        0.75,
        0.2,
    )
    score.line(whistle, "C5:1.5 B4:.5 A4:1 E4:1 | G4:1 A4:1 C5:1 A4:1 | B4:4", 12, 0.84, 0.15)
    score.line(thumbed, "r:2 D5:.5 G5:1.5 | r:2 B5:.5 D6:1.5 | r:4 | r:2 E5:.5 A5:1.5", 4, 0.3, 0.5)
    score.line(thumbed, "r:1 D5:.5 G5:.5 B5:2", 15, 0.38, 0.5)
    score.beat_out(shake, "", "3.5.3.6.", 0.5, range(4, 16), 0.35, 0.4, 0.08)
    return score.beat_out(small_drum, "G2", "6..3..4.", 0.5, range(8, 16), 0.54, -0.1).mix


@clip(0, "music_map", -22, 0.35)
def _():
    score = Score(100, 24, seed=4)
    book = {
        "D": "D3 A3 D4 F#4",
        "G": "G3 B3 D4 G4",
        "D/F#": "F#3 A3 D4 A4",
        "Em": "E3 B3 D4 G4",
        "As": "A3 D4 E4 A4",
        "A": "A3 C#4 E4 A4",
        "Bm": "B3 D4 F#4 B4",
    }
    names = "D D G D/F# Em G As A | Bm G D A Bm G Em A | D D G D/F# Em G As D"
    broken = chords(names, book)
    score.figure(guitar, broken, (0, 2, 3, 1, 2, 3, 1, 2), 0.5, 0, 0.3, -0.35)
    roots = "D3 D3 G2 F#2 E2 G2 A2 A2 B2 G2 D3 A2 B2 G2 E2 A2 D3 D3 G2 F#2 E2 G2 A2 D3".split()
    for bar, root in enumerate(roots):
        score.line(bass, f"{root}:1.5 {root}:1 {root}:1.5", bar, 0.42)
    score.held(strings, [chord[1:] for chord in broken[8:16]], 8, 0.17)
    theme = (
        "A4:1 D5:.5 E5:.5 F#5:1 A5:1 | F#5:.5 E5:.5 D5:1 B4:1 A4:1 | B4:1 D5:.5 E5:.5 G5:1 F#5:.5 E5:.5 |"
        "F#5:1.5 E5:.5 D5:2 | E5:1 G5:.5 F#5:.5 E5:1 D5:1 | B4:1 D5:1 G5:1.5 F#5:.5 |"
    )
    score.line(wooden, theme + "E5:1.5 F#5:.5 E5:1 D5:1 | E5:2 r:2", 0, 0.85, 0.15)
    score.line(
        whistle,
        "F#5:1.5 E5:.5 D5:1 B4:1 | D5:1.5 B4:.5 G4:2 | A4:1 D5:1 F#5:1 E5:.5 D5:.5 | E5:3 r:1 |"
        "F#5:1.5 G5:.5 A5:1 F#5:1 | B5:1.5 A5:.5 G5:1 D5:1 | G5:1 F#5:.5 E5:.5 D5:1 E5:1 | C#5:1 E5:1 A5:2",
        8,
        0.72,
        0.1,
    )
    score.line(wooden, theme + "E5:1 F#5:.5 G5:.5 F#5:1 E5:1 | D5:2 r:2", 16, 0.78, 0.2)
    score.line(whistle, theme + "E5:1 F#5:.5 G5:.5 F#5:1 E5:1 | D5:3 r:1", 16, 0.45, -0.1)
    for bar in (7, 11, 23):  # where the tune breathes
        score.line(thumbed, "r:2 A4:.5 D5:.5 E5:.5 A5:.5", bar, 0.49, 0.5)
    score.beat_out(shake, "", "5274527452745274", 0.25, range(24), 0.34, 0.45, 0.06)
    score.beat_out(small_drum, "A2", "9..4..7.9.4...74", 0.25, range(24), 0.64, -0.15)
    score.beat_out(block, "A4", "...4..4....4..5.", 0.25, range(8, 24), 0.7, 0.35)
    return score.mix


@clip(56, "music_fight", -21, 0.3)
def _():
    score = Score(138, 24, seed=56)
    book = {
        "Em": "E3 B3 E4 G4",
        "C": "C3 G3 C4 E4",
        "D": "D3 A3 D4 F#4",
        "B": "B2 F#3 B3 D#4",
        "Am": "A2 E3 A3 C4",
    }
    names = "Em Em C D Em Em C B | Em Em C D Em Em C B | Am Am Em Em C D B B"
    broken = chords(names, book)
    score.figure(
        muted, broken, (0, 2, 1, 0, 2, 1, 0, 2, 0, 2, 1, 0, 3, 2, 0, 1), 0.25, 0, 0.28, -0.25
    )
    score.figure(muted, broken[8:], (None, 3, None, 2, None, 3, None, 2), 0.5, 8, 0.17, 0.4)
    low = {"E3": "E2", "C3": "C3", "D3": "D3", "B2": "B2", "A2": "A2"}
    for bar, chord in enumerate(broken):
        root = low[chord[0]]
        score.line(
            bass, f"{root}:.75 {root}:.75 {root}:.5 {root}:.75 {root}:.75 {root}:.5", bar, 0.35
        )
    score.held(quick_strings, [chord[1:] for chord in broken], 0, 0.2)
    score.line(
        brass,
        "E4:3 G4:1 | B4:2 A4:2 | G4:3 E4:1 | D4:2 F#4:2 | E4:3 G4:1 | B4:2 D5:2 | C5:3 A4:1 | B4:3 r:1",
        8,
        0.9,
        0.1,
    )
    score.line(
        brass,
        "C5:2 B4:1 A4:1 | E5:3 D5:1 | B4:2 G4:1 A4:1 | B4:4 | E5:1.5 D5:.5 C5:2 | D5:1.5 E5:.5 F#5:2 |"
        "D#5:2 F#5:2 | B4:2 r:2",
        16,
        0.84,
        0.1,
    )
    score.line(harp, "r:2 E5:.5 G5:.5 B5:1 | r:4 | r:2 E5:.5 G5:.5 C6:1 | r:4", 0, 0.51, 0.4)
    score.line(
        harp,
        "r:2 E5:.5 G5:.5 B5:1 | r:4 | r:2 E5:.5 G5:.5 C6:1 | D#5:.5 F#5:.5 B5:1 r:2",
        4,
        0.51,
        0.4,
    )
    score.beat_out(large_drum, "E2", "9.....6.8..5....", 0.25, range(24), 0.66)
    score.beat_out(small_drum, "B2", "..4.7..4..4.7.45", 0.25, range(4, 24), 0.45, -0.3)
    score.beat_out(large_drum, "G2", "........5.667789", 0.25, (7, 15, 23), 0.54, 0.2)
    score.beat_out(shake, "", "6354635463546354", 0.25, range(24), 0.26, 0.4, 0.05)
    return score.from_bar(6)


@clip(57, "music_fight_other", -21, 0.3)
def _():
    score = Score(312, 36, beats=6, seed=57)  # six quick beats, felt as two
    book = {
        "Bm": "B2 F#3 B3 D4",
        "G": "G2 D3 G3 B3",
        "A": "A2 E3 A3 C#4",
        "F#": "F#2 C#3 F#3 A#3",
        "Em": "E3 B3 E4 G4",
        "D": "D3 A3 D4 F#4",
    }
    names = (
        "Bm Bm G A Bm Bm G F# | Bm Bm G A Bm D G F# | Em Em Bm Bm G A F# F# |"
        "Bm A G A Bm D G A | Em G F# F#"
    )
    broken = chords(names, book)
    score.figure(muted, broken, (0, 2, 3, 1, 3, 2), 1, 0, 0.32, -0.25)
    for bar, chord in enumerate(broken):
        score.line(bass, f"{chord[0]}:3 {chord[0]}:2 {chord[0]}:1", bar, 0.35)
    score.held(quick_strings, [chord[1:] for chord in broken], 0, 0.2)
    score.line(
        brass,
        "B4:3 C#5:1 D5:2 | F#5:3 E5:3 | D5:3 B4:3 | C#5:2 D5:1 E5:3 | F#5:3 D5:3 | A5:3 F#5:3 |"
        "G5:2 F#5:1 E5:3 | C#5:5 r:1",
        8,
        0.84,
        0.1,
    )
    score.line(
        harp,
        "G5:2 F#5:1 E5:3 | B5:3 G5:3 | F#5:2 E5:1 D5:3 | B4:5 r:1 | G5:2 A5:1 B5:3 | C#6:2 B5:1 A5:3 |"
        "A#5:3 F#5:3 | C#5:2 E5:1 F#5:3",
        16,
        0.6,
        0.15,
    )
    score.line(
        brass,
        "D5:3 B4:3 | C#5:3 A4:3 | B4:2 C#5:1 D5:3 | E5:5 r:1 | F#5:3 D5:3 | A5:3 F#5:3 | G5:2 F#5:1 G5:3 |"
        "A5:5 r:1 | G5:3 E5:3 | D5:3 B4:3 | C#5:2 D5:1 E5:3 | F#5:3 r:3",
        24,
        0.84,
        0.1,
    )
    score.beat_out(large_drum, "F#2", "9..6.4", 1, range(36), 0.66)
    score.beat_out(small_drum, "B2", "..57.5", 1, range(4, 36), 0.7, -0.3)
    score.beat_out(large_drum, "A2", "..4.5.6.7889", 0.5, (7, 15, 23, 31, 35), 0.54, 0.2)
    score.beat_out(shake, "", "745645", 1, range(36), 0.26, 0.4, 0.06)
    return score.from_bar(6)


@clip(86, "music_pond", -23, 0.6)
def _():
    score = Score(84, 24, beats=3, seed=86)
    book = {
        "G": "G3 D4 F#4 B4",
        "A": "A3 E4 G4 C#5",
        "F#m": "F#3 C#4 E4 A4",
        "Bm": "B3 F#4 A4 D5",
        "Em": "E3 B3 D4 G4",
        "As": "A3 D4 E4 B4",
        "D": "D3 A3 E4 F#4",
    }
    names = "G A F#m Bm Em As D D | G A F#m Bm Em As D D | Em F#m G A Bm Em As As"
    broken = chords(names, book)
    score.figure(harp, broken, (0, 1, 2, 3, 2, 1), 0.5, 0, 0.32, -0.3)
    score.held(strings, [chord[1:] for chord in broken], 0, 0.2)
    for bar, chord in enumerate(broken):
        score.line(bass, f"{chord[0][:-1]}{int(chord[0][-1]) - 1}:3", bar, 0.4)
    theme = "F#5:1 A5:1 B5:1 | C#6:2 B5:1 | A5:1.5 E5:.5 F#5:1 | D5:3 | G5:1 F#5:1 B5:1 | A5:2 E5:1 | F#5:3 |"
    score.line(chime, theme + "r:3", 0, 0.7, 0.2)
    score.line(whistle, theme + "r:1 A4:1 D5:1", 8, 0.56, -0.1)
    score.line(
        chime,
        "r:3 | r:1 E6:1 C#6:1 | r:3 | r:1 A5:1 D6:1 | r:3 | r:1 B5:1 E6:1 | r:1 F#6:1 A5:1 | D6:3",
        8,
        0.35,
        0.45,
    )
    score.line(
        chime,
        "B5:2 G5:1 | A5:2 C#6:1 | D6:2 B5:1 | C#6:1 E6:1 A5:1 | F#6:2 D6:1 | B5:1 G5:1 E5:1 | A5:3 | r:3",
        16,
        0.67,
        0.2,
    )
    score.line(
        whistle,
        "E5:3 | F#5:3 | D5:2 F#5:1 | E5:3 | D5:3 | G5:1.5 F#5:1.5 | E5:3 | r:3",
        16,
        0.37,
        -0.2,
    )
    drip = player(lambda note, _: bubble(3000 / hertz(note), 0.1))
    for bar in range(1, 24, 2):  # drops that keep to the key
        score.note(
            drip,
            score.draw.choice(("A5", "E6", "B5")),
            bar * 3 + score.draw.choice((1, 1.5, 2)),
            1,
            0.48,
            score.draw.uniform(-0.7, 0.7),
        )
    return score.mix
