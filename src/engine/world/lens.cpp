#include "engine/world/lens.hpp"

#include <cmath>

namespace {

constexpr float height = 720;

// How far in front of the eye a picture has to hang that fills this angle, in units.
float Distance(float angle) {
  return height / 2 / std::tan(angle * pi / 360);
}

}  // namespace

Vec3 Lens::ToScreen(Vec3 point) const {
  Vec3 away = point - pose.at;
  Vec3 seen{Dot(away, pose.right), Dot(away, pose.up), Dot(away, pose.forward)};
  float units = metres > 0 ? height / metres : Distance(angle) / seen.z;
  return {seen.x * units, seen.y * units, seen.z};
}

Ray Lens::Through(Vec2 place) const {
  if (metres == 0)
    return {pose.at,
            Normal(pose.right * place.x + pose.up * place.y + pose.forward * Distance(angle))};
  float scale = metres / height;
  return {pose.at + pose.right * (place.x * scale) + pose.up * (place.y * scale), pose.forward};
}
