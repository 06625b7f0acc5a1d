#pragma once

#include <vector>

#include "engine/scene/component.hpp"
#include "engine/world/mirror.hpp"

class WorldView;

// A lake or sea at its object's height, without end. Its waves are finest around its object, which
// therefore belongs near the camera.
class Water : public Component {
 public:
  Water();

  // How high its waves are, in metres.
  void SetWaves(float height) { waves_ = height; }

  void AddTo(WorldView& view, const Mirror& mirror, double seconds);

 private:
  struct Point {
    Vec3 flat;  // without waves, in the world
    Vec3 at;
    uint32_t outside;
  };
  Vec3 Moved(Vec3 flat, float seconds) const;

  float waves_ = 0.05f;
  std::vector<Vec2> grid_;  // fixed, so that the waves move and the surface doesn't slide
  std::vector<Point> points_;
};
