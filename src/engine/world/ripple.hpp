#pragma once

#include <memory>

#include "engine/world/mesh.hpp"
#include "engine/world/world_look.hpp"

// Rings that spread on the water from its object's place and fade, again and again.
class Ripple : public WorldLook {
 public:
  float size = 1;      // metres from the middle, when it is gone
  float seconds = 3;   // that one ring lasts
  float every = 1.5f;  // seconds from one to the next
  float begin = 0;

  static const std::shared_ptr<const Mesh>& Ring();  // one metre from its middle

  void AddTo(Shapes& shapes, const Pose& pose) const override;
};
