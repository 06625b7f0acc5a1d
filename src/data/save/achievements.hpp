#pragma once

#include <vector>

#include "data/record.hpp"
#include "engine/base/ordered_map.hpp"

// A step of an achievement.
struct AchievementList {
  int Key = 0;
  int Type = 0;  // what counts: an AchieveType
  int Step = 0;
  int NameID = 0;
  int DescID = 0;
  int Count = 0;      // how often
  float Min = 0;      // only fish from this size
  float Max = 0;      // to this one
  int Condition = 0;  // the value that a report must carry; 0 takes any
  int RewardType = 0;
  int RewardCount = 0;
  // How far the player has come.
  int CompleteCount = 0;
  int CompleteFlg = 0;  // 0 open, 1 done, 2 reward claimed
  FIELDS(Key, Type, Step, NameID, DescID, Count, Min, Max, Condition, RewardType, RewardCount,
         CompleteCount, CompleteFlg)
};

// One step after the other.
struct Struct_S_T_Achievement {
  Numbered<AchievementList, 7> Ach;
  FIELDS(Ach)
};

using Achievements = OrderedMap<int, Struct_S_T_Achievement>;

// Achievements are stored as their steps, one after the other. Older versions had five or six each;
// the number of all tells which.
int StepsOfEach(size_t stored);

// What isn't stored begins anew. So do the sixth or seventh steps for everybody with the update
// that brought them.
Achievements GatherAchievements(const std::vector<AchievementList>& stored, bool new_sixth = false,
                                bool new_seventh = false);
