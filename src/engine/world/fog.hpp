#pragma once

#include <optional>

#include "engine/base/geometry.hpp"
#include "engine/scene/component.hpp"

// Thickens the air of the whole world while its object is shown, whatever the hour.
class Fog : public Component {
 public:
  float mist = 0.8f;  // at least so much of it, and at most so far a view: see Mood
  float haze = 150;
  std::optional<Vec3> colour;  // hides the sky, too
};
