#include "engine/base/rotation.hpp"

Pose Facing(Vec3 direction, Vec3 up) {
  Vec3 forward = Normal(direction);
  Vec3 right = Normal(Cross(up, forward));
  // Straight up or down any side may be the right one.
  if (Length(right) == 0) right = Normal(Cross(Vec3{0, 0, -1}, forward));
  if (Length(right) == 0) right = {1, 0, 0};
  return {right, Cross(forward, right), forward, {}};
}

Pose Blend(const Pose& from, const Pose& to, float part) {
  // The turn between them as a quaternion, 4 w times as long: that needs no division.
  float trace = Dot(from.right, to.right) + Dot(from.up, to.up) + Dot(from.forward, to.forward);
  float w = std::sqrt(std::fmax(0.0f, 1 + trace)) / 2;
  Vec3 axis =
      (Cross(from.right, to.right) + Cross(from.up, to.up) + Cross(from.forward, to.forward)) *
      part;
  float rest = Mix(4 * w, 4 * w * w, part);
  float length = std::sqrt(Dot(axis, axis) + rest * rest);
  if (length == 0) return part < 0.5f ? from : to;  // half a turn has no way between
  axis = axis * (1 / length);
  rest /= length;
  auto turn = [&](Vec3 v) { return v + Cross(axis, Cross(axis, v) + v * rest) * 2; };
  return {turn(from.right), turn(from.up), turn(from.forward), {}};
}

Vec3 Degrees(const Pose& rotation) {
  Vec3 right = Normal(rotation.right), up = Normal(rotation.up), forward = Normal(rotation.forward);
  float level = std::hypot(forward.x, forward.z);
  float x = std::atan2(-forward.y, level), y, z = 0;
  if (level > 0.00001f) {
    y = std::atan2(forward.x, forward.z);
    z = std::atan2(right.y, up.y);
  } else {  // straight up or down both turns are one
    y = std::atan2(-right.z, right.x);
  }
  return Vec3{x, y, z} * (180 / pi);
}
