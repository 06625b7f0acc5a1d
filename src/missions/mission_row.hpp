#pragma once

#include <functional>

#include "engine/base/geometry.hpp"

class Object;
struct Struct_S_T_Mission;

struct MissionProgress {
  int count = 0;
  int state = 0;        // 0 open, 1 done, 2 reward claimed
  bool at_hand = true;  // or it counts only later
  Colour title;
};

// Fills a copy of Prefabs/MissionRow, or of anything with its parts.
void ShowMission(Object& row, const Struct_S_T_Mission& mission, const MissionProgress& progress,
                 std::function<void()> claim);
