#pragma once

#include "data/record.hpp"

template <class Number>
struct Between {
  Number Min = 0;
  Number Max = 0;
  FIELDS(Min, Max)
};

// What a new player gets, and the costumes that everybody owns.
struct Struct_S_T_Account {
  int Key = 0;
  int MyBagMaxCount = 0;
  int Gold = 0;
  int Dia = 0;
  int Eco = 0;
  int Stone = 0;
  int GoldCarbon = 0;
  int NorCarbon = 0;
  int ItemRod_1 = 0;
  int ItemRod_2 = 0;
  int ItemBob = 0;
  int ItemBait_1 = 0;
  int ItemBait_2 = 0;
  int ItemLine = 0;
  int ItemHook = 0;
  int ItemKemiDay = 0;
  int ItemKemiNight = 0;
  int ItemBooster = 0;
  int Item1 = 0;
  int Item2 = 0;
  int Item3 = 0;
  int Item4 = 0;  // a count: of item 5045
  int Item5 = 0;
  Numbered<int, 8> Costume;
  FIELDS(Key, MyBagMaxCount, Gold, Dia, Eco, Stone, GoldCarbon, NorCarbon, ItemRod_1, ItemRod_2,
         ItemBob, ItemBait_1, ItemBait_2, ItemLine, ItemHook, ItemKemiDay, ItemKemiNight,
         ItemBooster, Item1, Item2, Item3, Item4, Item5, Costume)
};

// The numbers that tune the game. Chances are in ten-thousandths and times in seconds, if no other
// unit stands there.
struct Struct_S_T_PlayInfo {
  int Key = 0;

  float ChemPerfectDmgPtr = 0;  // the light stick's share of damage at a perfect strike
  float ChemGoodDmgPtr = 0;     // and at a good one
  float LandingMaxTime = 0;
  float SpeedUpDistance = 0;
  float SpeedUpPtr = 0;
  float TensionAccelerat = 0;
  float RisingSpeed = 0;

  float TrashStartPtr = 0;
  float TrashTimeMin = 0;
  float TrashTimeMax = 0;
  int TrashMinCount = 0;
  int TrashMaxCount = 0;

  int MainFishIndexStart = 0;  // the kinds of fish whose size records show
  int MainFishIndexEnd = 0;
  int RecordFishSizeChangeDay = 0;

  float Result_SelectWindows_StartSuccessProb = 0;
  float Result_SelectWindows_StartSuccessMaxProb = 0;
  float Result_SelectWindows_AddSuccessProb = 0;
  float Result_SelectWindows_AddRetryStartSuccessProb = 0;

  // Parts of the bite: how far it may be for a perfect strike, a good one, any.
  float Casting_Excellent_Time = 0;
  float Casting_Good_Time = 0;
  float Casting_Miss_Time = 0;

  float AddFish_Size = 0;
  float AddFish_MaxSize = 0;

  int Pond_Dia = 0;
  int Pond_Dia_Expension = 0;
  int Pond_Food_HourExp = 0;
  int Pond_Fish_FeedingExp_1 = 0;
  int Pond_Fish_FeedingDia_1 = 0;
  int Pond_Fish_FeedingExp_2 = 0;
  int Pond_Fish_FeedingGold_2 = 0;
  int Pond_Fish_FeedingExp_3 = 0;
  int Pond_Fish_FeedingGold_3 = 0;

  int TrashPointMin = 0;
  int TrashPointMax = 0;
  int BighitSize1 = 0;
  int BighitSize2 = 0;
  int BighitGrade = 0;

  int GachaDia_One = 0;
  int GachaDia_Six = 0;
  int GachaGoldkey_One = 0;
  int MyBagAddCount = 0;
  int MyBagAddDia = 0;
  int MyBagAddMaxCount = 0;  // the most places that it can have
  int RetryAddDia = 0;
  int RetryMaxDia = 0;
  int PlayMaxLevel = 0;
  float DailyEventTime = 0;
  int DailyEvetItemKey = 0;
  int DailyEventCount = 0;

  int DoubleCriticalPerPlus = 0;
  int DoubleCriticalPtr1 = 0;
  int DoubleCriticalPtr2 = 0;

  int GachaMaxCount = 0;   // the length of the bonus bar
  int GachDiaCount_5 = 0;  // what draws add to it: five and one more, one, one for a gold key
  int GachDiaCount_1 = 0;
  int GachGoldKey_1 = 0;

  int PreSignProb = 0;  // of a nibble
  int PreRealProb = 0;  // of a bite
  // By the number of bobs on the water: few, more, many.
  Numbered<Between<float>, 3> PreTimeDis;
  Numbered<Between<int>, 3> PresigTry;

  float ComboGlod = 0;
  int EvolutionPoint = 0;  // percent
  int EvolutionAddPoint = 0;
  int Evolution_Add_PreCount = 0;
  int Evolution_Add_DiaCount = 0;
  float CornTime = 0;
  float LandingGuideTime = 0;
  float WaringVibrateTime = 0;
  float TensionDmgValum = 0;
  float TensionDmgProb = 0;
  int InGameEventProb = 0;
  int InGameChPropertyProb = 0;
  int PondGachaProb = 0;  // percent
  Numbered<int, 3> ComboBoosterMaxCount;
  float TuringLevel6_Gold = 0;
  float TuringLevel6_Dia = 0;
  int RallyMaxGameAI = 0;
  int SynthesisStone = 0;
  int BigfishRaidTime = 0;
  float BigfishRaidGoldBonus = 0;
  int LuxuryGoldKey = 0;  // what a luxury key is made of
  int LuxuryGoldCabon = 0;
  int LuxuyBoxProb = 0;  // percent
  float AttackSpeedProb = 0;
  int LuxuryBoxLowPer = 0;
  int LuxuryBoxHigh = 0;

  FIELDS(Key, ChemPerfectDmgPtr, ChemGoodDmgPtr, LandingMaxTime, SpeedUpDistance, SpeedUpPtr,
         TensionAccelerat, RisingSpeed, TrashStartPtr, TrashTimeMin, TrashTimeMax, TrashMinCount,
         TrashMaxCount, MainFishIndexStart, MainFishIndexEnd, RecordFishSizeChangeDay,
         Result_SelectWindows_StartSuccessProb, Result_SelectWindows_StartSuccessMaxProb,
         Result_SelectWindows_AddSuccessProb, Result_SelectWindows_AddRetryStartSuccessProb,
         Casting_Excellent_Time, Casting_Good_Time, Casting_Miss_Time, AddFish_Size,
         AddFish_MaxSize, Pond_Dia, Pond_Dia_Expension, Pond_Food_HourExp, Pond_Fish_FeedingExp_1,
         Pond_Fish_FeedingDia_1, Pond_Fish_FeedingExp_2, Pond_Fish_FeedingGold_2,
         Pond_Fish_FeedingExp_3, Pond_Fish_FeedingGold_3, TrashPointMin, TrashPointMax, BighitSize1,
         BighitSize2, BighitGrade, GachaDia_One, GachaDia_Six, GachaGoldkey_One, MyBagAddCount,
         MyBagAddDia, MyBagAddMaxCount, RetryAddDia, RetryMaxDia, PlayMaxLevel, DailyEventTime,
         DailyEvetItemKey, DailyEventCount, DoubleCriticalPerPlus, DoubleCriticalPtr1,
         DoubleCriticalPtr2, GachaMaxCount, GachDiaCount_5, GachDiaCount_1, GachGoldKey_1,
         PreSignProb, PreRealProb, PreTimeDis, PresigTry, ComboGlod, EvolutionPoint,
         EvolutionAddPoint, Evolution_Add_PreCount, Evolution_Add_DiaCount, CornTime,
         LandingGuideTime, WaringVibrateTime, TensionDmgValum, TensionDmgProb, InGameEventProb,
         InGameChPropertyProb, PondGachaProb, ComboBoosterMaxCount, TuringLevel6_Gold,
         TuringLevel6_Dia, RallyMaxGameAI, SynthesisStone, BigfishRaidTime, BigfishRaidGoldBonus,
         LuxuryGoldKey, LuxuryGoldCabon, LuxuyBoxProb, AttackSpeedProb, LuxuryBoxLowPer,
         LuxuryBoxHigh)
};

// The factors in the game's formulas: catches and their rewards, tuning, breaking down.
struct Struct_S_T_FormulaValue {
  int Hp = 0;
  float SellMoney = 0;
  float Exp = 0;
  float FishBonus = 0;
  float LifeBonus = 0;
  float LandingReward = 0;
  float SizeValue = 0;
  float GradeValue = 0;
  float EcosyPre = 0;
  float RiceBonus = 0;
  float LenValue = 0;
  float Lv = 0;
  float AttackMax = 0;
  float CriticalValue = 0;

  float TuringTime = 0;
  float TuningPropes_Bob = 0;
  float TuningPropes_Line = 0;
  float TuningPropes_Hook = 0;
  float TuningPropes_KemiDay = 0;
  float TuningPropes_KemiNight = 0;
  float TuningCostume = 0;
  float TuningPropesTime = 0;
  float TuningPropesGold = 0;
  float TuningPropesDia = 0;
  float TuningCostumeTime = 0;
  float TuningCostumeGold = 0;
  float TuningCostumeDia = 0;
  float ConGold = 0;
  float CompleteValue = 0;
  float TuningStep = 0;
  float TuningDecomGoldCarbon = 0;

  float LvBonus = 0;
  float CriticalBonus = 0;
  float LenSub = 0;
  float AttackSub = 0;
  float Cabon = 0;
  float GoldCabon = 0;
  float MakeEco = 0;
  float MakeGold = 0;
  float MakeBaseTime = 0;
  float MakeComplete = 0;
  float PondSell = 0;
  float RewardPre1 = 0;
  float RewardPre2 = 0;
  int BigFishProb = 0;
  float RodGradeValue = 0;
  float PropesTuringValume = 0;
  Numbered<float, 5> DecomGoldCarbonGrade;
  float CostumeTuringValume = 0;

  FIELDS(Hp, SellMoney, Exp, FishBonus, LifeBonus, LandingReward, SizeValue, GradeValue, EcosyPre,
         RiceBonus, LenValue, Lv, AttackMax, CriticalValue, TuringTime, TuningPropes_Bob,
         TuningPropes_Line, TuningPropes_Hook, TuningPropes_KemiDay, TuningPropes_KemiNight,
         TuningCostume, TuningPropesTime, TuningPropesGold, TuningPropesDia, TuningCostumeTime,
         TuningCostumeGold, TuningCostumeDia, ConGold, CompleteValue, TuningStep,
         TuningDecomGoldCarbon, LvBonus, CriticalBonus, LenSub, AttackSub, Cabon, GoldCabon,
         MakeEco, MakeGold, MakeBaseTime, MakeComplete, PondSell, RewardPre1, RewardPre2,
         BigFishProb, RodGradeValue, PropesTuringValume, DecomGoldCarbonGrade, CostumeTuringValume)
};
