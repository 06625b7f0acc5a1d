#pragma once

#include "engine/base/geometry.hpp"

namespace CommonScr {

// How large the model of a fish is shown; in the pond a little larger.
Vec3 Get_Fish3DObjScale(int f_FishKey, float f_FishSize);
Vec3 Get_Pond_Fish3DObjScale(int f_FishKey, float f_FishSize);

int Get_LocalPointBaitType(int f_Point);  // 1 where a rod set's bait is what the area's fish prefer

// Catching these is forbidden in Korea, and so nobody there lets them go or keeps them.
bool IsForbiddenFish(int f_FishKey);

}  // namespace CommonScr
