/*
 * Grows one box over the world position of each mesh point.
 */
#include "engine/world/shapes.hpp"

#include <algorithm>

#include "engine/world/mesh.hpp"

Shapes::Box Shapes::Bounds() const {
  constexpr float huge = 1e9f;
  // Starts inside out, so that the first point takes the place of both corners.
  Box box{{huge, huge, huge}, {-huge, -huge, -huge}};
  auto& [least, most] = box;
  for (const Thing& thing : things_)
    for (Vec3 point : thing.mesh->points) {
      Vec3 at = thing.pose.Point(point);
      least = {std::min(least.x, at.x), std::min(least.y, at.y), std::min(least.z, at.z)};
      most = {std::max(most.x, at.x), std::max(most.y, at.y), std::max(most.z, at.z)};
    }
  return box;
}
