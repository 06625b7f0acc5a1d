#pragma once

#include <cstdint>
#include <vector>

#include "engine/base/geometry.hpp"

// The triangles of a model, one colour each. Made once and shared by all that show it.
struct Mesh {
  struct Face {
    uint32_t corners[3];  // (b - a) x (c - a) points outward
    Colour colour;
    bool ground = false;      // other things stand on it
    bool floor = false;       // lies flat under all else, and over the floors before it
    bool both_sides = false;  // seen from behind too
    bool glows = false;       // by itself, whatever the light
  };
  std::vector<Vec3> points;
  std::vector<Face> faces;
  // For the points of reeds, masts and other thin things, how far they lie from its middle line,
  // and where that leads: the picture keeps them as wide as a pixel. Shorter than the points where
  // the rest isn't thin.
  struct Thin {
    Vec3 aside, along;
  };
  std::vector<Thin> thin;

  // A ball around all of it.
  Vec3 centre;
  float radius = 0;
  uint64_t number = 0;  // no two shapes share one

  void Measure();  // has to follow each change
};
