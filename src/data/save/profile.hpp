#pragma once

#include "data/record.hpp"

// The player: level, currencies, settings, and what is counted or remembered beside them. It starts
// as a new player's; the missing dates and the size of the bag are set when it is created.
struct Struct_ProfileData {
  int Level = 1;
  int64_t Exp = 0;  // toward the next level
  int VipLevel = 0;
  int64_t VipExp = 0;
  // The biggest catch: the fish, its size, and where it was caught. Rallies have numbers of their
  // own there.
  int MaxFish_ID = 0;
  float MaxFish_Size = 0;
  int MaxFish_LocalID = 0;
  static constexpr int big_fish_rally = 1000, most_fish_rally = 1001;
  int MaxFish_Point = 0;
  int MaxFish_Grade = 0;
  int64_t Gold = 0;
  int64_t Dia = 0;
  int64_t Eco = 0;
  int64_t GoldKey = 0;
  int64_t NorCarbon = 0;
  int64_t GoldCarbon = 0;
  int64_t EvolutionStone = 0;
  int MyBagMaxCount = 0;  // slots
  // When the table of size records was last refreshed.
  int Record_Year = 0, Record_Month = 0, Record_Day = 0, Record_Hour = 0, Record_Min = 0;
  int System_Sound = 1;
  int System_Bgm = 1;
  int System_Vibrate = 1;
  int System_Sign = 1;   // bite alert
  int System_Guide = 1;  // landing guide
  int TutorialFlg = 0;   // 1 once it is finished
  int TutorialNumber = 0;
  int TutorialGetItem = 0;         // 1 once its gift is taken
  Numbered<int, 25> EventShopFlg;  // 1 once a one-time offer is used up
  int DailyNextEvent_Year = 0, DailyNextEvent_Month = 0, DailyNextEvent_Day = 0;  // login gift
  // The first day, from which gifts and free draws are counted. The second date isn't used any
  // more.
  int ArlamEvent_Year1 = 0, ArlamEvent_Month1 = 0, ArlamEvent_Day1 = 0;
  int ArlamEvent_Year2 = 0, ArlamEvent_Month2 = 0, ArlamEvent_Day2 = 0;
  int AcceptCheckterms = 0;
  int GachCount = 0;  // draws on the gacha bonus bar
  int CornType = 1;   // groundbait
  int CornCount = 0;
  int CafeFlg = 0;  // 1 once the gift of the community page was sent
  int GachNextEvent_Year = 0, GachNextEvent_Month = 0, GachNextEvent_Day = 0;  // free daily draw
  int Valum_1 = 0;  // draws at which the next gacha bonus is due
  int Valum_2 = 0, Valum_3 = 0, Valum_4 = 0, Valum_5 = 0, Valum_6 = 0, Valum_7 = 0;  // its choices
  int Valum_8 = 0;      // the one that was taken
  int Valum_9 = 1;      // landing sound
  int Valum_10 = 1;     // bite sound
  int AutoItemKey = 0;  // the running auto-play item
  float AutoTimeMinute = 0;
  int Valum_13 = 1;      // voice
  int Valum_14 = 0;      // red stones
  int Valum_15 = 0;      // 1 replaces a used-up bait by another one from the bag
  int64_t Valum_16 = 0;  // experience beyond the highest level
  int Valum_17 = 0;      // language: 1 English, 2 Korean, 3 Japanese, 4 Chinese, 0 not chosen
  int Valum_18 = 1;      // challenge difficulty, 1 to 5
  // For each difficulty the mission reached and the rewards claimed.
  int Valum_19 = 0, Valum_20 = 0;
  int Valum_21 = 0, Valum_22 = 0;
  int Valum_23 = 0, Valum_24 = 0;
  int Valum_25 = 0, Valum_26 = 0;
  int Valum_27 = 0, Valum_28 = 0;
  std::string GoogleID;  // name of the signed-in games account
  int Valum_29 = 0;      // tutorial step
  // Landing fights: started, brought to a result, failed.
  int64_t Valum_30 = 0, Valum_31 = 0, Valum_32 = 0;
  int64_t Valum_33 = 0;  // bites missed
  // Fights lost to the line's tension, and to the time limit.
  int64_t Valum_34 = 0, Valum_35 = 0;
  int Valum_36 = 0;  // the game's version at the last start
  int Valum_37 = 0;  // how far the first start-up came
  int Valum_38 = 0;  // what of a gained level's reward is still owed
  int Valum_39 = 0;
  int Valum_40 = 0, Valum_41 = 0;  // daily gifts and free draws taken since the first day
  int Valum_42 = 0, Valum_43 = 0;
  int Valum_44 = 0, Valum_45 = 0, Valum_46 = 0, Valum_47 = 0, Valum_48 = 0, Valum_49 = 0;
  int Valum_50 = 0;
  NAMED(NextBonusAt, Valum_1)
  NAMED(TakenBonus, Valum_8)
  NAMED(LandingSound, Valum_9)
  NAMED(BiteSound, Valum_10)
  NAMED(Voice, Valum_13)
  NAMED(RedStones, Valum_14)
  NAMED(ReplacesBait, Valum_15)
  NAMED(SurplusExp, Valum_16)
  NAMED(Language, Valum_17)
  NAMED(ChallengeDifficulty, Valum_18)
  NAMED(TutorialStep, Valum_29)
  NAMED(Fights, Valum_30)
  NAMED(FightsWon, Valum_31)
  NAMED(FightsLost, Valum_32)
  NAMED(BitesMissed, Valum_33)
  NAMED(LostToTension, Valum_34)
  NAMED(LostToTime, Valum_35)
  NAMED(GameVersion, Valum_36)
  NAMED(LoadingStep, Valum_37)
  NAMED(OwedReward, Valum_38)
  NAMED(GiftsTaken, Valum_40)
  NAMED(FreeDrawsTaken, Valum_41)
  FIELDS(Level, Exp, VipLevel, VipExp, MaxFish_ID, MaxFish_Size, MaxFish_LocalID, MaxFish_Point,
         MaxFish_Grade, Gold, Dia, Eco, GoldKey, NorCarbon, GoldCarbon, EvolutionStone,
         MyBagMaxCount, Record_Year, Record_Month, Record_Day, Record_Hour, Record_Min,
         System_Sound, System_Bgm, System_Vibrate, System_Sign, System_Guide, TutorialFlg,
         TutorialNumber, TutorialGetItem, EventShopFlg.Range(1, 14), DailyNextEvent_Year,
         DailyNextEvent_Month, DailyNextEvent_Day, ArlamEvent_Year1, ArlamEvent_Month1,
         ArlamEvent_Day1, ArlamEvent_Year2, ArlamEvent_Month2, ArlamEvent_Day2, AcceptCheckterms,
         GachCount, CornType, CornCount, CafeFlg, EventShopFlg.Range(15, 25), GachNextEvent_Year,
         GachNextEvent_Month, GachNextEvent_Day, Valum_1, Valum_2, Valum_3, Valum_4, Valum_5,
         Valum_6, Valum_7, Valum_8, Valum_9, Valum_10, AutoItemKey, AutoTimeMinute, Valum_13,
         Valum_14, Valum_15, Valum_16, Valum_17, Valum_18, Valum_19, Valum_20, Valum_21, Valum_22,
         Valum_23, Valum_24, Valum_25, Valum_26, Valum_27, Valum_28, GoogleID, Valum_29, Valum_30,
         Valum_31, Valum_32, Valum_33, Valum_34, Valum_35, Valum_36, Valum_37, Valum_38, Valum_39,
         Valum_40, Valum_41, Valum_42, Valum_43, Valum_44, Valum_45, Valum_46, Valum_47, Valum_48,
         Valum_49, Valum_50)
};
