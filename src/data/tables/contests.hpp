#pragma once

#include "data/record.hpp"
#include "data/tables/key_range.hpp"

struct RaidStage {
  int Fish = 0;
  KeyRange RewardNum;  // of S_T_RaidRewardItem
  FIELDS(Fish, RewardNum)
};

// The big-fish raid at one of its steps, for players up to a level. Rows of a step stand by rising
// level.
struct Struct_S_T_FishRaid {
  int Key = 0;
  int Step = 0;
  int Level = 0;
  int RewardItemMin = 0;
  int RewardItemMax = 0;  // not reached
  Numbered<RaidStage, 5> Stage;
  FIELDS(Key, Step, Level, RewardItemMin, RewardItemMax, Stage)
};

struct RallyReward {
  int Type = 0;
  int Count = 0;
  FIELDS(Type, Count)
};

struct RallyTier {
  int EntryLevel = 0;
  int StageNum = 0;
  int Cost = 0;
  Numbered<RallyReward, 4> Reward_Item;  // for places 1 to 3, and for all others
  // The rivals' sizes; in the rally for the most fish, their numbers.
  float FishMinSize = 0;
  float FishMaxSize = 0;
  FIELDS(EntryLevel, StageNum, Cost, Reward_Item, FishMinSize, FishMaxSize)
};

// One of the four daily games of a rally, from hour to hour.
struct Struct_S_T_Rally {
  int Key = 0;
  int TitleNameID = 0;
  int FishIndex = 0;
  int TimeStrID = 0;
  std::string FishPrefobName;
  float OpenTime = 0;
  float EndTime = 0;
  Numbered<RallyTier, 11> Tier;
  FIELDS(Key, TitleNameID, FishIndex, TimeStrID, FishPrefobName, OpenTime, EndTime, Tier)
};
using Struct_S_T_Rally_BigFish = Struct_S_T_Rally;
using Struct_S_T_Rally_MaxCount = Struct_S_T_Rally;
