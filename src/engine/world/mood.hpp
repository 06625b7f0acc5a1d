#pragma once

#include "engine/base/geometry.hpp"

// What the hour of the day gives to everything in the world. Colours are red, green and blue from 0
// to 1, as those of the light are factors.
struct Mood {
  Vec3 zenith{0.25f, 0.55f, 0.84f};
  Vec3 horizon{0.84f, 0.92f, 0.96f};
  Vec3 glow{1, 0.95f, 0.8f};  // of the sky around the sun
  Vec3 light{1, 0.97f, 0.9f};
  Vec3 shade{0.48f, 0.57f, 0.7f};
  Vec3 water{0.07f, 0.33f, 0.45f};
  Vec3 sun = Direction({-30, 50});
  Vec3 moon = Direction({25, -20});
  float stars = 0;   // how bright
  float haze = 400;  // metres after which most of a thing's own colour is gone
  float mist = 0;    // how thick it lies on the water, up to 1

  // Of a place in the sky, so many degrees to the right and up as the viewer's shore sees it.
  static Vec3 Direction(Vec2 degrees);
};

Mood Mix(const Mood& a, const Mood& b, float part);

inline Vec3 Tone(Colour colour) {
  return Vec3{float(colour.r), float(colour.g), float(colour.b)} * (1 / 255.0f);
}
Colour ToColour(Vec3 tone);
