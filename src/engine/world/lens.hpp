#pragma once

#include "engine/base/geometry.hpp"

// A way into the world, from a place in a direction that is one long.
struct Ray {
  Vec3 from, direction{0, 0, 1};
  Vec3 At(float metres) const { return from + direction * metres; }
};

// How a camera sees the world: where a point shows on the screen, and what a place on it looks at.
// Places are in units from the middle. Nothing needs to have been drawn.
struct Lens {
  Pose pose;         // of the camera, its axes one long
  float angle = 50;  // degrees that 720 units show from bottom to top
  float metres = 0;  // where they show so many metres instead, near or far, as on a map

  Vec3 ToScreen(Vec3 point) const;  // its z is the distance into the picture, below 0 behind it
  Ray Through(Vec2 place) const;
};
