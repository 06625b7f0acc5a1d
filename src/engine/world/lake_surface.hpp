#pragma once

#include <array>
#include <functional>

#include "engine/gpu/program.hpp"
#include "engine/world/scenery.hpp"

// Draws the water, which mirrors and lets through what lies below.
class LakeSurface {
 public:
  LakeSurface();
  // The mirror is a picture of all that it reflects, as large as the whole picture or smaller. Of
  // the surface, only those sectors are drawn whose corners are not all out of sight together.
  using Sees = std::function<bool(const std::array<Vec3, 4>& corners)>;
  void Draw(const Scenery& scenery, GLuint mirror, bool upside_down, const Sees& sees) const;

 private:
  Program program_;
  GLuint array_ = 0;
  int sector_corners_ = 0;
};
