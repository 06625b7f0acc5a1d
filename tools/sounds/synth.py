"""Instruments and noises, as lists of samples between -1 and 1."""

import math
import random

RATE = 44100
SEMITONES = {"C": -9, "D": -7, "E": -5, "F": -4, "G": -2, "A": 0, "B": 2}


def pitch(note):
    """The frequency of a note such as "F#4"; A4 is 440 Hz."""
    semitones = SEMITONES[note[0]] + note.count("#") - note.count("b")
    return 440 * 2 ** ((semitones + 12 * (int(note[-1]) - 4)) / 12)


def hertz(pitch_or_note):
    return pitch(pitch_or_note) if isinstance(pitch_or_note, str) else pitch_or_note


class Mix:
    """Two channels to add sounds to. One with a fixed length is a loop: what sounds past its end
    goes on at its start."""

    def __init__(self, seconds=None):
        self.loops = seconds is not None
        length = round(seconds * RATE) if self.loops else 0
        self.left, self.right = [0.0] * length, [0.0] * length

    def add(self, sound, at=0.0, gain=1.0, pan=0.0):
        """A pan of -1 is left, 1 right. A sound may be a pair of channels or another mix, too."""
        if isinstance(sound, Mix):
            sound = sound.left, sound.right
        left, right = sound if isinstance(sound, tuple) else (sound, sound)
        angle = (pan + 1) * math.pi / 4
        start = round(at * RATE)
        self._add(self.left, left, start, gain * math.cos(angle) * math.sqrt(2))
        self._add(self.right, right, start, gain * math.sin(angle) * math.sqrt(2))
        return self

    def begin_at(self, seconds):
        """Turns a loop, so that what came then comes first."""
        start = round(seconds * RATE)
        self.left, self.right = (side[start:] + side[:start] for side in (self.left, self.right))
        return self

    def _add(self, channel, sound, start, gain):
        if self.loops:
            start %= len(channel)
        elif start + len(sound) > len(channel):
            for side in (self.left, self.right):
                side.extend([0.0] * (start + len(sound) - len(side)))
        fits = min(len(sound), len(channel) - start)
        channel[start : start + fits] = [
            old + gain * new for old, new in zip(channel[start : start + fits], sound)
        ]
        if fits < len(sound):
            self._add(channel, sound[fits:], 0, gain)


# Shapes and filters


def shaped(sound, attack=0.002, release=0.01):
    """Rises and falls as a half cosine, so that neither end clicks."""
    sound = list(sound)
    for seconds, index in ((attack, lambda i: i), (release, lambda i: -1 - i)):
        count = min(int(seconds * RATE), len(sound))
        for i in range(count):
            sound[index(i)] *= 0.5 - 0.5 * math.cos(math.pi * i / count)
    return sound


def noise(seconds, seed):
    draw = random.Random(seed).random
    return [2 * draw() - 1 for _ in range(int(seconds * RATE))]


def low_pass(sound, frequency):
    """A gentle one; twice for a firm one."""
    share = 1 - math.exp(-2 * math.pi * frequency / RATE)
    level, out = 0.0, []
    for value in sound:
        level += share * (value - level)
        out.append(level)
    return out


def high_pass(sound, frequency):
    return [value - low for value, low in zip(sound, low_pass(sound, frequency))]


def band(sound, frequency, width=0.5):
    """Keeps what lies around a frequency, which may be a function of the part (0 to 1) that has
    passed."""
    moving = callable(frequency)
    factor = 0 if moving else 2 * math.sin(math.pi * min(frequency, RATE / 7) / RATE)
    low = middle = 0.0
    out = []
    for i, value in enumerate(sound):
        if moving and i % 32 == 0:
            at = min(frequency(i / len(sound)), RATE / 7)
            factor = 2 * math.sin(math.pi * at / RATE)
        low += factor * middle
        middle += factor * (value - low - width * middle)
        out.append(middle * width)
    return out


def swell(sound, peak=0.5, power=1.5):
    """Louder up to the peak (the part of its length that has passed), then softer."""
    count = len(sound)
    out = []
    for i, value in enumerate(sound):
        part = i / count
        height = part / peak if part < peak else (1 - part) / (1 - peak)
        out.append(value * height**power)
    return out


def fading(sound, seconds):
    """Falls by 60 dB in this time."""
    factor = 10 ** (-3 / (seconds * RATE))
    level, out = 1.0, []
    for value in sound:
        out.append(value * level)
        level *= factor
    return out


# Things that are struck


def struck(note, modes, attack=0.001):
    """A body that rings in modes: (multiple of the pitch, gain, seconds to fall by 60 dB)."""
    frequency = hertz(note)
    count = int(max(seconds for _, _, seconds in modes) * RATE)
    out = [0.0] * count
    for multiple, gain, seconds in modes:
        turn = 2 * math.pi * frequency * multiple / RATE
        if turn > 2.6:
            continue
        radius = 10 ** (-3 / (seconds * RATE))
        first, second = 2 * radius * math.cos(turn), -radius * radius
        before, last = 0.0, math.sin(turn) * gain
        for i in range(int(seconds * RATE)):
            out[i] += last
            before, last = last, first * last + second * before
    return shaped(out, attack, 0.01)


def tap(seconds=0.012, frequency=1800, seed=1):
    """The touch of a mallet or a finger."""
    return shaped(fading(band(noise(seconds, seed), frequency, 0.9), seconds), 0.0005, 0.003)


def wood(note, ring=0.09):
    return struck(note, [(1, 1, ring), (2.76, 0.3, ring * 0.55), (5.4, 0.1, ring * 0.3)])


def marimba(note, ring=0.8):
    ring *= min(1.6, max(0.5, 440 / hertz(note)) ** 0.5)
    return struck(note, [(1, 1, ring), (3.93, 0.22, ring * 0.25), (9.4, 0.06, ring * 0.08)], 0.002)


def kalimba(note, ring=1.3):
    return struck(
        note,
        [(1, 1, ring), (2, 0.12, ring * 0.5), (5.8, 0.1, ring * 0.1), (9.1, 0.04, ring * 0.05)],
        0.0015,
    )


def bell(note, ring=1.6):
    return struck(
        note,
        [
            (1, 1, ring),
            (1.003, 0.3, ring),
            (2.76, 0.3, ring * 0.5),
            (5.4, 0.14, ring * 0.25),
            (8.93, 0.05, ring * 0.12),
        ],
        0.0015,
    )


def coin(note, ring=0.35):
    return struck(
        note,
        [
            (1, 0.8, ring),
            (1.52, 0.7, ring * 0.9),
            (2.11, 0.5, ring * 0.7),
            (2.74, 0.35, ring * 0.5),
            (3.4, 0.2, ring * 0.35),
        ],
        0.0007,
    )


def drum(note, ring=0.35, bend=1.6, skin=0.25, seed=3):
    """A hand drum, or with a low note a large one: the pitch falls as the skin comes to rest."""
    frequency, phase, out = hertz(note), 0.0, []
    for i in range(int(ring * RATE)):
        at = i / RATE
        phase += 2 * math.pi * frequency * (1 + (bend - 1) * math.exp(-at * 38)) / RATE
        out.append(math.sin(phase) + 0.25 * math.sin(1.59 * phase))
    slap = fading(band(noise(0.06, seed), frequency * 7, 1.0), 0.06)
    for i, value in enumerate(slap[: len(out)]):
        out[i] += value * skin * 4
    return shaped(fading(out, ring), 0.001, 0.02)


def shaker(seconds=0.07, seed=5):
    grains = high_pass(high_pass(noise(seconds, seed), 5200), 5200)
    return shaped(swell(grains, 0.3, 2), 0.004, 0.01)


# Things that are plucked, blown or bowed


def pluck(note, seconds=2.0, soft=0.5, hold=0.996, seed=7):
    """A string. Soft fingers (1) leave out the high tones, hard ones (0) bring them."""
    frequency = hertz(note)
    blend = 0.2 + 0.3 * soft
    period = RATE / frequency - blend
    size = int(period - 0.3)
    part = period - size
    tune = (1 - part) / (1 + part)
    start = low_pass(noise((size + 1) / RATE, seed), 9000 - 7400 * soft)[:size]
    start += [0.0] * (size - len(start))
    mean = sum(start) / size
    place = max(1, size // 5)  # where along the string the finger takes it
    string = [start[i] - start[i - place] for i in range(size)]
    loudest = max(abs(value - mean) for value in string) or 1
    string = [value / loudest for value in string]
    keep = hold ** (220 / frequency) ** 0.4
    last = before = sent = 0.0
    out, i = [], 0
    for _ in range(int(seconds * RATE)):
        value = string[i]
        out.append(value)
        damped = keep * ((1 - blend) * value + blend * last)
        last = value
        sent = tune * (damped - sent) + before
        before = damped
        string[i] = sent
        i += 1
        if i == size:
            i = 0
    return shaped(low_pass(out, 7000), 0.002, min(0.25, seconds / 3))


def flute(note, seconds, breath=0.06, vibrato=0.006, seed=9):
    frequency, phase, out = hertz(note), 0.0, []
    total = seconds + 0.12
    air = band(noise(total, seed), frequency * 2, 0.6)
    for i in range(int(total * RATE)):
        at = i / RATE
        depth = vibrato * min(1, max(0, at - 0.25) * 2.5)
        scoop = 1 - 0.012 * math.exp(-at * 30)
        phase += (
            2 * math.pi * frequency * scoop * (1 + depth * math.sin(2 * math.pi * 5.1 * at)) / RATE
        )
        strength = 1 + depth * 25 * math.sin(2 * math.pi * 5.1 * at)
        out.append(
            strength * (math.sin(phase) + 0.2 * math.sin(2 * phase) + 0.09 * math.sin(3 * phase))
            + breath * 6 * air[i]
        )
    return shaped(out, 0.055, 0.13)


def waves(strengths, size=4096):
    """One turn of a tone with these strengths of its harmonics."""
    return [
        sum(
            strength * math.sin(2 * math.pi * (n + 1) * i / size + n * n)
            for n, strength in enumerate(strengths)
        )
        for i in range(size)
    ]


WARM = waves([1, 0.42, 0.24, 0.12, 0.07, 0.04])
REED = waves([1, 0.7, 0.55, 0.36, 0.25, 0.18, 0.12, 0.08, 0.05])


def pad(note, seconds, attack=0.7, release=0.9, table=WARM):
    """Several players on one long note, left and right apart from each other."""
    frequency, size = hertz(note), len(table)
    count = int((seconds + release) * RATE)
    sides = []
    for detunes in ((0.9972, 1.0011), (0.9989, 1.0030)):
        one, two = (frequency * detune * size / RATE for detune in detunes)
        shift = size * detunes[0]
        side = [
            table[int(i * one) % size] + table[int(i * two + shift) % size] for i in range(count)
        ]
        sides.append(shaped(side, attack, release))
    return tuple(sides)


def horn(note, seconds, attack=0.05, release=0.3, bright=1.0):
    """Its high tones come after the low ones and go before them."""
    frequency = hertz(note)
    count = int((seconds + release) * RATE)
    out = [0.0] * count
    for n in range(1, 9):
        strength = bright**n / n**1.1
        turn = 2 * math.pi * frequency * n / RATE
        rise = attack * (0.6 + 0.5 * n)
        for i in range(count):
            at = i / RATE
            out[i] += strength * math.sin(turn * i) * min(1, at / rise) * math.exp(-0.35 * n * at)
    return shaped(out, attack, release)


def glide(path, seconds, harmonics=(1,)):
    """A tone whose frequency is a function of the part (0 to 1) that has passed."""
    count, phase, out = int(seconds * RATE), 0.0, []
    for i in range(count):
        phase += 2 * math.pi * path(i / count) / RATE
        out.append(
            sum(strength * math.sin((n + 1) * phase) for n, strength in enumerate(harmonics))
        )
    return out


# Air and water


def ragged(sound, seed, grain=0.012):
    """Falls apart into patches, as water does that flies and drops."""
    draw = random.Random(seed)
    step = int(grain * RATE)
    level = target = 0.5
    out = []
    for i, value in enumerate(sound):
        if i % step == 0:
            target = 0.15 + 0.85 * draw.random() ** 1.5
        level += (target - level) * 3 / step
        out.append(value * level)
    return out


def whoosh(seconds, low, high, peak=0.5, width=0.7, seed=11):
    """Something that passes through the air: the noise's pitch goes from low to high."""
    path = band(noise(seconds, seed), lambda part: low * (high / low) ** part, width)
    return shaped(swell(path, peak), 0.01, 0.02)


def bubble(millimetres, rise=0.1):
    """A bubble of this radius that closes below the surface and climbs."""
    radius = millimetres / 1000
    frequency = 3 / radius
    damping = 0.13 / radius + 0.0072 * radius**-1.5
    phase, out = 0.0, []
    for i in range(int(6.5 / damping * RATE)):
        at = i / RATE
        phase += 2 * math.pi * frequency * (1 + rise * damping * at) / RATE
        out.append(math.sin(phase) * math.exp(-damping * at))
    return shaped(out, 0.0008, 0.004)


def bubbles(seconds, count, smallest, largest, seed, early=1.0, loop=False):
    """Many of them, small ones more often. Above 1, early brings most of them at the start."""
    draw = random.Random(seed)
    mix = Mix(seconds if loop else None)
    for _ in range(count):
        size = smallest * (largest / smallest) ** (draw.random() ** 1.7)
        mix.add(
            bubble(size, draw.uniform(0.02, 0.11)),
            seconds * draw.random() ** early,
            (size / largest) ** 0.8 * draw.uniform(0.3, 1),
            draw.uniform(-0.6, 0.6),
        )
    return mix.left, mix.right


def splash(seconds, weight, seed):
    """Water thrown up and falling back. The weight of what fell in goes from 0 to 1."""
    mix = Mix()
    spray = band(
        noise(seconds, seed), lambda part: (3800 - 1900 * weight) * (1 - part) ** 1.5 + 450, 0.9
    )
    spray = ragged(low_pass(spray, 6500), seed + 3)
    mix.add(shaped(fading(spray, seconds * 1.2), 0.006 + 0.02 * weight, seconds / 3), gain=2)
    body = low_pass(low_pass(noise(0.35, seed + 1), 300 + 250 * (1 - weight)), 500)
    mix.add(shaped(fading(body, 0.4), 0.008, 0.1), gain=5 * weight)
    mix.add(bubble(4 + 7 * weight, 0.35), 0.03, 0.5 + 0.4 * weight)
    drops = bubbles(seconds, int(40 + 90 * weight), 0.7, 3 + 4 * weight, seed + 2, early=1.6)
    mix.add(drops, 0.04, 0.35)
    return mix.left, mix.right


def swirl(seconds, depth, seed, peak=0.35):
    """Water that is stirred below the surface; the depth goes from 0 to 1."""
    mix = Mix()
    stream = band(
        noise(seconds, seed), lambda part: 900 - 450 * depth + 500 * math.sin(3 * part), 0.9
    )
    stream = ragged(stream, seed + 1, 0.05)
    mix.add(shaped(swell(stream, peak, 1.3), 0.02, 0.05), gain=1.3)
    for side, pan in ((0, -0.5), (1, 0.5)):
        drops = bubbles(seconds * 0.8, int(26 * seconds), 1.6, 6 + 5 * depth, seed + 3 + side)
        mix.add(drops, 0.05, 0.4, pan)
    return mix.left, mix.right


# Voices

VOWELS = {  # the three lowest resonances of the mouth
    "a": (850, 1250, 2700),
    "e": (530, 1950, 2700),
    "i": (300, 2400, 3100),
    "o": (480, 850, 2600),
    "u": (330, 780, 2500),
    "A": (680, 1720, 2600),
}


def between(points, part):
    """A value on the line through the points (part, value)."""
    for (start, low), (end, high) in zip(points, points[1:]):
        if part <= end:
            return low + (high - low) * max(0, part - start) / (end - start)
    return points[-1][1]


def voice(vowels, tune, seconds, mouth=1.12, breath=0.0, seed=13):
    """A call. Its vowels pass evenly into one another, its tune is (part, frequency) points, and a
    smaller mouth (above 1) makes a younger person. The breath is the seconds of an H before it."""
    draw = random.Random(seed)
    count, lead = int(seconds * RATE), int(breath * RATE)
    phase = before = waver = 0.0
    out = []
    for i in range(count):
        part = i / count
        if i % 400 == 0:
            waver = draw.gauss(0, 0.006)
        lively = 1 + waver + 0.012 * math.sin(2 * math.pi * 5.5 * i / RATE) * min(1, part * 2)
        phase = (phase + between(tune, part) * lively / RATE) % 1
        # The throat opens softly and closes at once, which is what gives a voice its high tones.
        flow = 0.0
        if phase < 0.42:
            flow = 0.5 - 0.5 * math.cos(math.pi * phase / 0.42)
        elif phase < 0.58:
            flow = math.cos(math.pi / 2 * (phase - 0.42) / 0.16)
        air = (draw.random() - 0.5) * (0.12 if i < lead else 0.006 + 0.02 * flow)
        strength = min(1, max(0, (i - lead * 0.7) / (0.02 * RATE)))
        out.append((flow - before) * strength + air)
        before = flow
    stops = [(n / max(1, len(vowels) - 1), VOWELS[vowel]) for n, vowel in enumerate(vowels)]
    for n, width in enumerate((80, 100, 140, 250)):
        path = [(at, (*shape, 3700)[n] * mouth) for at, shape in stops]
        second = -math.exp(-2 * math.pi * width / RATE)
        last = older = 0.0
        for i, value in enumerate(out):
            if i % 64 == 0:
                first = (
                    2 * (-second) ** 0.5 * math.cos(2 * math.pi * between(path, i / count) / RATE)
                )
            last, older = (1 - first - second) * value + first * last + second * older, last
            out[i] = last
    return shaped(out, 0.01, min(0.16, seconds / 3))
