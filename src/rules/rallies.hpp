#pragma once

#include <string>

#include "data/tables/contests.hpp"

// A rally game as it stands for the player's level.
struct Struct_Rally {
  int Key = 0;
  int TitleNameID = 0;
  int FishIndex = 0;
  int TimeStrID = 0;
  std::string FishPrefobName;
  float OpenTime = 0;
  float EndTime = 0;
  int EntryLevel = 0;
  int Cost = 0;
  Numbered<RallyReward, 4> Reward_Item;
  // The rivals' sizes; in the rally for the most fish, their numbers.
  float FishMinSize = 0;
  float FishMaxSize = 0;
};

namespace CommonScr {

// Of the games 1 to 4. Below the first level of the big-fish rally, only what is the same for all.
Struct_Rally Get_RallyBigFishData(int f_GameType, int f_GameLevel);
Struct_Rally Get_RallyMaxCountData(int f_GameType, int f_GameLevel);

}  // namespace CommonScr
