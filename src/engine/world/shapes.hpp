#pragma once

#include <vector>

#include "engine/base/geometry.hpp"

struct Mesh;

// Takes what a picture of the world shows. Looks hand in their meshes anew for each picture.
class Shapes {
 public:
  // The tint multiplies the colours of its faces; below full opacity they are blended over what
  // lies behind. The haze is the share of the air's haze that reaches it. The mesh has to stay
  // until the picture is drawn.
  void Add(const Mesh& mesh, const Pose& pose, Colour tint = {}, float haze = 1) {
    things_.push_back({&mesh, pose, tint, haze});
  }
  // A thread between two points, so many metres thick, but never thinner than a pixel.
  void AddLine(Vec3 from, Vec3 to, float width, Colour colour) {
    lines_.push_back({from, to, width, colour});
  }
  // A small flat square that faces the viewer, its sides so many metres long: a drop, a spark. Its
  // turn is in degrees. A glowing one keeps its colour in the dark.
  struct Speck {
    Vec3 at;
    float size = 0.05f;
    float turn = 0;
    Colour colour;
    bool glows = false;
  };
  void AddSpeck(const Speck& speck) { specks_.push_back(speck); }

  struct Thing {
    const Mesh* mesh;
    Pose pose;
    Colour tint;
    float haze;
  };
  struct Line {
    Vec3 from, to;
    float width;
    Colour colour;
  };
  // The upright box around all things; its least is greater than its most where there is none.
  struct Box {
    Vec3 least, most;
    Vec3 Middle() const { return (least + most) * 0.5f; }
    Vec3 Size() const { return most - least; }
  };
  Box Bounds() const;

  const std::vector<Thing>& Things() const { return things_; }
  const std::vector<Line>& Lines() const { return lines_; }
  const std::vector<Speck>& Specks() const { return specks_; }

 private:
  std::vector<Thing> things_;
  std::vector<Line> lines_;
  std::vector<Speck> specks_;
};
