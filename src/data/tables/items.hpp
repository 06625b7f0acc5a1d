#pragma once

#include "data/record.hpp"

// An item: what can lie in the bag. Its kind (Type) names the table below that says more of it, and
// ItemKey the row there.
struct Struct_S_T_Item {
  int Key = 0;
  int Grade = 0;
  int Type = 0;  // FishItemType
  int ItemKey = 0;
  int NonReusable = 0;
  int PriceType = 0;
  int PriceCriterion = 0;
  int ClassifiedRefund = 0;
  int SellMoneyType = 0;  // Index_DummyItem: takes no place in the bag
  float RefundRate = 0;   // the share of the price that selling brings
  int RCMoneyType = 0;    // currency of repairs
  float OpeningPrice = 0;
  int ClassifiedValue = 0;  // uses that one item comes with
  int ClassifiedValueMax = 0;
  FIELDS(Key, Grade, Type, ItemKey, NonReusable, PriceType, PriceCriterion, ClassifiedRefund,
         SellMoneyType, RefundRate, RCMoneyType, OpeningPrice, ClassifiedValue, ClassifiedValueMax)
};

struct Sturct_S_T_FishRod {
  int Key = 0;
  int Type = 0;
  int SetEffectType = 0;  // its rod set, 0 for none
  float RodLength = 0;
  int ItemLevel = 0;
  int NeedUserLevel = 0;
  int Grade = 0;
  int NormalCarbonPowder = 0;  // what breaking it down yields
  float TuningSecTime = 0;
  int Gold = 0;
  int CompleteCash = 0;
  int AttackMin = 0;
  int AttackMax = 0;
  int CriticalStHit = 0;  // how much each attack brings the next critical hit nearer
  float CriticalDmgPr = 0;
  float CriticalDmg = 0;
  float DoubleCriticalDgPr = 0;
  std::string MeshName;          // the model in hand
  std::string PrefabLengthName;  // the model in a cradle
  std::string IconName;
  int NameID = 0;
  int DescID = 0;
  FIELDS(Key, Type, SetEffectType, RodLength, ItemLevel, NeedUserLevel, Grade, NormalCarbonPowder,
         TuningSecTime, Gold, CompleteCash, AttackMin, AttackMax, CriticalStHit, CriticalDmgPr,
         CriticalDmg, DoubleCriticalDgPr, MeshName, PrefabLengthName, IconName, NameID, DescID)
};

struct Sturct_S_T_FishLine {
  int Key = 0;
  float TensilStrength = 0;
  float FLAtkPer = 0;
  float AtkChkTme = 0;
  int ItemLevel = 0;
  int NeedUserLevel = 0;
  int Grade = 0;
  std::string IconName;
  int NameID = 0;
  int DescID = 0;
  FIELDS(Key, TensilStrength, FLAtkPer, AtkChkTme, ItemLevel, NeedUserLevel, Grade, IconName,
         NameID, DescID)
};

struct Sturct_S_T_FishBait {
  int Key = 0;
  int ItemLevel = 0;
  int NeedUserLevel = 0;
  int Grade = 0;
  int BaitType = 0;
  float FPerSignalPer = 0;   // factor on the chance of a nibble
  float FRealSignalPer = 0;  // and on that of a bite
  float CaFshSzPer_Min = 0;  // hundredths of a centimetre that it adds to carp
  float CaFshSzPer_Max = 0;
  float WatFshSzPer_Min = 0;  // and to other fish
  float WatFshSzPer_Max = 0;
  float BigFish1_Per = 0;
  float BigFish2_Per = 0;
  std::string IconName;
  int NameID = 0;
  int DescID = 0;
  FIELDS(Key, ItemLevel, NeedUserLevel, Grade, BaitType, FPerSignalPer, FRealSignalPer,
         CaFshSzPer_Min, CaFshSzPer_Max, WatFshSzPer_Min, WatFshSzPer_Max, BigFish1_Per,
         BigFish2_Per, IconName, NameID, DescID)
};

struct Sturct_S_T_FishHook {
  int Key = 0;
  int ItemLevel = 0;
  int NeedUserLevel = 0;
  int Grade = 0;
  float FGAtkPer = 0;
  int AtkChkTmePr = 0;
  float AtkTimeMin = 0;
  float AtkTimeMax = 0;
  float HokHpMinusPer = 0;  // percent of life the fish loses
  std::string IconName;
  int NameID = 0;
  int DescID = 0;
  FIELDS(Key, ItemLevel, NeedUserLevel, Grade, FGAtkPer, AtkChkTmePr, AtkTimeMin, AtkTimeMax,
         HokHpMinusPer, IconName, NameID, DescID)
};

struct Sturct_S_T_FishBob {
  int Key = 0;
  int ItemLevel = 0;
  int NeedUserLevel = 0;
  int Grade = 0;
  float FBtkPer = 0;
  float BobCriticalProbability = 0;
  float BobDoubleCriticalProb = 0;
  std::string ProbName;  // the model on the water
  std::string IconName;
  int NameID = 0;
  int DescID = 0;
  FIELDS(Key, ItemLevel, NeedUserLevel, Grade, FBtkPer, BobCriticalProbability,
         BobDoubleCriticalProb, ProbName, IconName, NameID, DescID)
};

// A light stick, for the day or the night.
struct Sturct_S_T_FishKemi {
  int Key = 0;
  int ItemLevel = 0;
  int NeedUserLevel = 0;
  int Grade = 0;
  float FBtkPer = 0;
  float CriticalDmgPr = 0;
  float CriticalDmg = 0;
  std::string PrefabName;  // the model on the bob
  std::string IconName;
  std::string SignPrefab;  // the model that signals a bite
  int NameID = 0;
  int DescID = 0;
  FIELDS(Key, ItemLevel, NeedUserLevel, Grade, FBtkPer, CriticalDmgPr, CriticalDmg, PrefabName,
         IconName, SignPrefab, NameID, DescID)
};

struct Sturct_S_T_FishBooster {
  int Key = 0;
  int Type = 0;  // FishBoosterType
  float AblilityValue = 0;
  int NeedUserLevel = 0;
  int Grade = 0;
  std::string IconName;
  int NameID = 0;
  int DescID = 0;
  FIELDS(Key, Type, AblilityValue, NeedUserLevel, Grade, IconName, NameID, DescID)
};

// Everything else that lies in the bag: stones, boxes, burning items, hours of automatic play. What
// the values mean depends on the family, which is a range of keys.
struct Struct_S_T_FishItem {
  int Key = 0;
  int Type = 0;
  int Grade = 0;
  int ItemLevel = 0;
  float Value1 = 0;
  float Value2 = 0;
  float Value3 = 0;
  int Value4 = 0;
  int Value5 = 0;
  int Value6 = 0;
  std::string IconName;
  int NameID = 0;
  int DescID = 0;
  FIELDS(Key, Type, Grade, ItemLevel, Value1, Value2, Value3, Value4, Value5, Value6, IconName,
         NameID, DescID)
};

struct Sturect_S_T_Costume {
  int Key = 0;
  int ItemLevel = 0;
  int NeedUserLevel = 0;
  int Grade = 0;
  int Type = 0;  // CostumeType
  float Valum = 0;
  float FBtkPer = 0;  // its bonus where attack is asked for
  std::string IconName;
  int NameID = 0;
  int DescID = 0;
  FIELDS(Key, ItemLevel, NeedUserLevel, Grade, Type, Valum, FBtkPer, IconName, NameID, DescID)
};

// A whole outfit with its tuning levels, for the developer tools.
struct Struct_DebugItemData {
  int Key = 0;
  int Rod_Index = 0;
  int Rod_Tuning = 0;
  int Rod_Count = 0;
  int Bait_Index = 0;
  int Bob_Index = 0;
  int Bob_Tungin = 0;
  int Line_Index = 0;
  int Line_Tuning = 0;
  int Hook_Index = 0;
  int Hook_Tuning = 0;
  int Dkemi_Index = 0;
  int Dkemi_Tuning = 0;
  int Nkemi_Index = 0;
  int Nkemi_Tuning = 0;
  int ExpBooster = 0;
  int GoldBooster = 0;
  int LandingBooster = 0;
  int BigFishBooster = 0;
  int TimeBooster = 0;
  int ChemDmgBooster = 0;
  int ComboBooster = 0;
  FIELDS(Key, Rod_Index, Rod_Tuning, Rod_Count, Bait_Index, Bob_Index, Bob_Tungin, Line_Index,
         Line_Tuning, Hook_Index, Hook_Tuning, Dkemi_Index, Dkemi_Tuning, Nkemi_Index, Nkemi_Tuning,
         ExpBooster, GoldBooster, LandingBooster, BigFishBooster, TimeBooster, ChemDmgBooster,
         ComboBooster)
};
