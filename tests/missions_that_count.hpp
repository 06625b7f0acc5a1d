#pragma once

#include "data/data_table.hpp"
#include "rules/missions.hpp"

// World missions that count what becomes of fish, and are never done. They take the place of the
// player's own.
class MissionsThatCount {
 public:
  MissionsThatCount() {
    auto& missions = DataTable::instance->MyMissionWorld;
    missions.Clear();
    for (int deed : {Deed::Caught, Deed::Sold, Deed::Released})
      missions.Set(deed, {.Key = deed, .Condition_1 = deed, .Condition_6 = 99});
  }
  int Counted(int deed) const { return DataTable::instance->MyMissionWorld.At(deed).Add_Count; }
};
