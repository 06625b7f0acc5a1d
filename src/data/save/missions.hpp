#pragma once

#include "data/record.hpp"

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
