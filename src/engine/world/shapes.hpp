#pragma once

#include "engine/base/geometry.hpp"

struct Mesh;

// Takes what a picture of the world shows. Looks hand in their meshes anew for each picture.
class Shapes {
 public:
  // The tint multiplies the colours of its faces; below full opacity they are blended over what
  // lies behind. The haze is the share of the air's haze that reaches it.
  virtual void Add(const Mesh& mesh, const Pose& pose, Colour tint = {}, float haze = 1) = 0;
  // A thread between two points, so many metres thick, but never thinner than a pixel.
  virtual void AddLine(Vec3 from, Vec3 to, float width, Colour colour) = 0;
  // A small flat square that faces the viewer, its sides so many metres long: a drop, a spark. Its
  // turn is in degrees. A glowing one keeps its colour in the dark.
  struct Speck {
    Vec3 at;
    float size = 0.05f;
    float turn = 0;
    Colour colour;
    bool glows = false;
  };
  virtual void AddSpeck(const Speck& speck) = 0;

 protected:
  ~Shapes() = default;
};
