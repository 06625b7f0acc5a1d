#pragma once

#include "data/record.hpp"
#include "data/tables/missions.hpp"
#include "engine/base/ordered_map.hpp"

// A mission of the day, with a key of S_T_MissionDay.
struct Struct_DailyMission {
  int Day = 0;  // of the month, when it was drawn
  int Count = 0;
  int MissionKey = 0;
  int Mission_Complete = 0;  // 0 open, 1 done, 2 reward claimed
  FIELDS(Day, Count, MissionKey, Mission_Complete)
};

// The same with a key of S_T_MissionSpecial.
using Struct_SpecialMission = Struct_DailyMission;

// Which world missions there are, and in what order, the game's table says; those the player has
// stay theirs. False if the list is long and this start brings no new tables: it is as it should
// be.
bool FollowMissionTable(OrderedMap<int, Struct_S_T_Mission>& missions);
