#pragma once

#include "data/record.hpp"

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
