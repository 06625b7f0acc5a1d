#pragma once

#include "data/record.hpp"

struct Struct_S_T_Fish {
  int Key = 0;
  int FishType_1 = 0;            // its family
  int RecordTabel_FishType = 0;  // its place in the size records, the fish book and the missions
  int landingRetryNorGem = 0;    // what fighting on costs after a lost fight
  int landingRetrySpGem = 0;
  float landMinSpeed = 0;
  float landMaxSpeed = 0;
  float landMinTensionIncPerSec = 0;
  float landMaxTensionIncPerSec = 0;
  float landMinMovingChangeTime1 = 0;
  float landMaxMovingChangeTime1 = 0;
  float patternChangeProb = 0;
  float pullRisingForce = 0;
  float chargeSpeedTimeRandomMin = 0;
  float chargeSpeedTimeRandomMax = 0;
  float chargeSpeedDragRandomMin = 0;
  float chargeSpeedDragRandomMax = 0;
  int FishNameTableId = 0;
  float LimitMinSize = 0;  // ordinary ones grow from here
  float MaxSize1 = 0;      // to here
  float MaxSize2 = 0;      // big ones to here
  float FHpContVal = 0;    // factor of its life
  float FRwdContVal = 0;   // factor of what it earns
  std::string PrefabName;
  std::string IconImageName;
  int RetryMinHP = 0;
  int MaxExp = 0;  // how far it can grow in the pond
  float ScaleMin = 0;
  float ScaleMax = 0;
  int Desc = 0;
  Numbered<int, 3> SignalType;  // the ways it bites
  FIELDS(Key, FishType_1, RecordTabel_FishType, landingRetryNorGem, landingRetrySpGem, landMinSpeed,
         landMaxSpeed, landMinTensionIncPerSec, landMaxTensionIncPerSec, landMinMovingChangeTime1,
         landMaxMovingChangeTime1, patternChangeProb, pullRisingForce, chargeSpeedTimeRandomMin,
         chargeSpeedTimeRandomMax, chargeSpeedDragRandomMin, chargeSpeedDragRandomMax,
         FishNameTableId, LimitMinSize, MaxSize1, MaxSize2, FHpContVal, FRwdContVal, PrefabName,
         IconImageName, RetryMinHP, MaxExp, ScaleMin, ScaleMax, Desc, SignalType)
};
