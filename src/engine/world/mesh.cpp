/*
 * Numbers a mesh afresh and lays a ball around its points.
 */
#include "engine/world/mesh.hpp"

#include <algorithm>

void Mesh::Measure() {
  static uint64_t last = 0;
  // MeshBuffers finds a mesh by this number, so a new one has its corners stored anew.
  number = ++last;
  if (points.empty()) return;
  Vec3 least = points[0], most = points[0];
  for (Vec3 point : points) {
    least = {std::min(least.x, point.x), std::min(least.y, point.y), std::min(least.z, point.z)};
    most = {std::max(most.x, point.x), std::max(most.y, point.y), std::max(most.z, point.z)};
  }
  centre = (least + most) * 0.5f;
  // Half the box's diagonal, which reaches every point.
  radius = Length(most - centre);
}
