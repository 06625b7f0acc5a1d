/*
 * Blends two moods into one and converts between angles, directions and colours.
 */
#include "engine/world/mood.hpp"

#include <algorithm>

Vec3 Mood::Direction(Vec2 degrees) {
  float right = degrees.x * pi / 180, up = degrees.y * pi / 180;
  return {std::sin(right) * std::cos(up), std::sin(up), std::cos(right) * std::cos(up)};
}

Mood Mix(const Mood& a, const Mood& b, float part) {
  Mood mixed;
  for (Vec3 Mood::*colour :
       {&Mood::zenith, &Mood::horizon, &Mood::glow, &Mood::light, &Mood::shade, &Mood::water})
    mixed.*colour = Mix(a.*colour, b.*colour, part);
  // A mix of two differing directions comes out shorter than one, so its length is set again.
  for (Vec3 Mood::*body : {&Mood::sun, &Mood::moon})
    mixed.*body = Normal(Mix(a.*body, b.*body, part));
  for (float Mood::*value : {&Mood::stars, &Mood::haze, &Mood::mist})
    mixed.*value = Mix(a.*value, b.*value, part);
  return mixed;
}

Colour ToColour(Vec3 tone) {
  auto byte = [](float value) {
    // The half rounds to the nearest: 0.5 becomes 127.5 + 0.5 = 128.
    return static_cast<uint8_t>(std::clamp(value, 0.0f, 1.0f) * 255 + 0.5f);
  };
  return {byte(tone.x), byte(tone.y), byte(tone.z)};
}
