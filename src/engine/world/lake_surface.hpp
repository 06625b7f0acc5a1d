#pragma once

#include "engine/gpu/program.hpp"
#include "engine/world/scenery.hpp"

// Draws the water, which mirrors and lets through what lies below.
class LakeSurface {
 public:
  LakeSurface();
  // The mirror is a picture of all that it reflects, as large as the whole picture or smaller.
  void Draw(const Scenery& scenery, GLuint mirror, bool upside_down) const;

 private:
  Program program_;
  GLuint array_ = 0;
  int corners_ = 0;
};
