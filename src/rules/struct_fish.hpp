#pragma once

#include <string>

#include "data/record.hpp"

// A fish on the hook, from the bite on: which one it is, how it fights, and what it will be worth.
struct Struct_Fish {
  int Point = 0;    // the rod that it bit at, 1 to 12
  int Stage = 0;    // row of the stage table
  int FishKey = 0;  // row of the fish table
  int FishType = 0;
  int RecordTableFishType = 0;  // kind, for the size records
  float FishSpeed = 0;
  int FishGrade = 0;                    // 1 to 6
  int RetryNorGem = 0, RetrySpGem = 0;  // what another try costs, in diamonds
  float TenSionSpeed = 0;
  float ChangePattenTime = 0, ChangePattenProb = 0;
  float RisingForce = 0;
  float ChargeSpeedTime = 0, ChargeSpeed = 0;
  int NameId = 0;      // of a text
  float FishSize = 0;  // in centimetres
  float RwdContval = 0;
  std::string PrefabName, IconImageName;
  float RetryMinHp = 0;  // with so much left or less, a lost fight can be taken up again
  float Hp = 0;
  int SellMoney = 0, ChPropertySellMoney = 0;
  int Exp = 0;
  float BoosterExp = 0, ChPropretyExp = 0;
  float LandingRewardGold = 0, BoosterRewardGold = 0, ChPropretyGold = 0;
  int LifeMoney = 0, ChPropretyLifeMoney = 0;
  float EcosyMoney = 0;
  int TutorialType = 0;
  float AttackSpeed = 0;  // seconds between two attacks
  float DoublePtrHp = 0;
  int BigFishFlg = 0;
  float SetExp = 0, PremiumExp = 0, SetGold = 0, PremiumGold = 0;
  int SignalType = 0;
  int LandingMaxTime = 0;  // seconds
  int BigHitFlg = 0, BigHitDia = 0;
  bool EventFish = false, RaidFish = false;
  std::string BobProb_Name, KemiProb_Name;
  float RodSetDropItemProb = 0;
  // What it counts in, by its ItemKey, 0 for none: boosters by FishBoosterType, burning items by
  // FishBuringType. The strike and the catch use these up, whatever is on by then.
  Numbered<int, 7> Boosters;
  Numbered<int, 3> Burning;

  // Of the kinds for which the game is played.
  bool IsCrucian() const { return RecordTableFishType >= 41 && RecordTableFishType <= 44; }
};

// The rod that was cast. Its attack is without random abilities, its critical chance with them.
struct Struct_Rod {
  float AttackMin = 0, AttackMax = 0;
  float CriticalPre = 0;
};
