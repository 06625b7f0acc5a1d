#pragma once

#include "data/record.hpp"
#include "data/tables/key_range.hpp"

// A player level.
struct Struct_S_T_Exp {
  int Key = 0;
  int Level = 0;
  int64_t Exp = 0;  // needed to rise to this level
  int ItemKey = 0;  // the reward for reaching it
  int ItemCount = 0;
  Numbered<KeyRange, 6> DailySM;  // the special missions of this level, then the daily ones
  // What the item shop sells at this level.
  Numbered<KeyRange, 2> SRod, SBait, SBob, SLine, SHook;
  KeyRange SBooster;
  Numbered<KeyRange, 2> SKemi;
  KeyRange Costume;
  int LuxuryKey = 0;  // keys that come with a luxury box
  float CiriticalLimit = 0;
  int LevelUpDesc = 0;  // text of what is new
  FIELDS(Key, Level, Exp, ItemKey, ItemCount, DailySM, SRod, SBait, SBob, SLine, SHook, SBooster,
         SKemi, Costume, LuxuryKey, CiriticalLimit, LevelUpDesc)
};

struct Struct_S_T_VipExp {
  int Key = 0;
  int Level = 0;
  int Exp = 0;           // needed to rise to this level
  Numbered<int, 9> Add;  // the bonuses in percent, by EnumPremiar
  int DailyDiaCount = 0;
  FIELDS(Key, Level, Exp, Add, DailyDiaCount)
};
