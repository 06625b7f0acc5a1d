#pragma once

#include "data/record.hpp"

// A place to fish at. Chances are in ten-thousandths. Fish come from family F, family G or the six
// carp slots, and feed at two times of the day (Feed1, Feed2; Gen is the time between).
struct Struct_S_T_Stage {
  int Key = 0;
  int LocalPoint = 0;
  std::string PrefabName;
  int Level = 0;
  int StageNameStringID = 0;
  int StageDescriptionStringID = 0;
  int WaterDepthMin = 0;
  int WaterDepthMax = 0;
  int WaterGrassStringID = 0;
  int FishFFishId_Min = 0;
  int FishFFishId_Max = 0;
  int FishFSum_Index = 0;
  int FishGFishId_Min = 0;
  int FishGFishId_Max = 0;
  int FishGSum_Index = 0;
  Numbered<int, 6> FishGradeP;  // the chance of each fish grade
  Numbered<int, 6> CarpFId_FishIndex;
  Numbered<int, 6> CarpFId_Prob;
  int FFishFPGen = 0;
  int GFishFPGen = 0;
  int CarpFPGen = 0;
  int FFishFPFeed1 = 0;
  int GFishFPFeed1 = 0;
  int CarpFPFeed1 = 0;
  int FFishFPFeed2 = 0;
  int GFishFPFeed2 = 0;
  int CarpFPFeed2 = 0;
  int FishSigType = 0;
  float BigHitCarpSize = 0;
  float BigHitFishSize = 0;
  int RewardDia_3 = 0;  // for a big hit, by the fish's grade
  int RewardDia_4 = 0;
  int RewardDia_5 = 0;
  int RewardDia_6 = 0;
  float Point_AddSize = 0;
  float Point_AddHp = 0;
  FIELDS(Key, LocalPoint, PrefabName, Level, StageNameStringID, StageDescriptionStringID,
         WaterDepthMin, WaterDepthMax, WaterGrassStringID, FishFFishId_Min, FishFFishId_Max,
         FishFSum_Index, FishGFishId_Min, FishGFishId_Max, FishGSum_Index, FishGradeP,
         CarpFId_FishIndex, CarpFId_Prob, FFishFPGen, GFishFPGen, CarpFPGen, FFishFPFeed1,
         GFishFPFeed1, CarpFPFeed1, FFishFPFeed2, GFishFPFeed2, CarpFPFeed2, FishSigType,
         BigHitCarpSize, BigHitFishSize, RewardDia_3, RewardDia_4, RewardDia_5, RewardDia_6,
         Point_AddSize, Point_AddHp)
};

// An area of the world map. Its times are seconds of its own day.
struct Struct_S_T_LocalPoint {
  int Key = 0;
  int unlockLevel = 0;
  int TotalDayNightTime = 0;
  int StartNightTimeRate = 0;
  int FTimeFeed1Start = 0;
  int FTimeFeed1End = 0;
  int FTimeFeed2Start = 0;
  int FTimeFeed2End = 0;
  std::string LocalPointImageName;
  std::string LocalMapName;
  int LocalPointNameID = 0;
  int OpenFlg = 0;  // only areas with 1 are loaded
  int BaitType1 = 0;
  int BaitType2 = 0;
  FIELDS(Key, unlockLevel, TotalDayNightTime, StartNightTimeRate, FTimeFeed1Start, FTimeFeed1End,
         FTimeFeed2Start, FTimeFeed2End, LocalPointImageName, LocalMapName, LocalPointNameID,
         OpenFlg, BaitType1, BaitType2)
};
