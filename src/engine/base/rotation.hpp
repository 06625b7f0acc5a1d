#pragma once

#include "engine/base/geometry.hpp"

// Rotations, as the axes of a pose.

// Looks in a direction, its up as near to the given one as that allows.
Pose Facing(Vec3 direction, Vec3 up = {0, 1, 0});
// A part of the way from one rotation to another: 0 is the first, 1 the second.
Pose Blend(const Pose& from, const Pose& to, float part);
// In degrees, as Pose::Of and Object::SetRotation take them.
Vec3 Degrees(const Pose& rotation);
