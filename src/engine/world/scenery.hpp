#pragma once

#include <optional>

#include "engine/world/lens.hpp"
#include "engine/world/mood.hpp"

// All that a picture of the world shows beside its shapes.
struct Scenery {
  struct Lake {
    Vec3 centre;  // its waves are finest there
    float waves = 0.05f;
    bool mirrors = true;  // more than the sky and lights
  };

  Lens lens;
  Vec2 room{1280, 720};  // the units that fit into the picture, with the lens's middle in its own
  Mood mood;
  Vec3 light{0.6f, -0.7f, 0.4f};  // the direction in which it shines
  std::optional<Lake> lake;
  bool sky = true;  // without one, nothing lies behind the shapes
  double seconds = 0;
};
