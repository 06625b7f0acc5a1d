#pragma once

#include "data/record.hpp"

// A mission: the event it counts, where, of what, how large and how good; 0 stands for any.
struct Struct_S_T_Mission {
  int Key = 0;
  int TitleNameID = 0;
  int Condition_MentID = 0;
  int Success_MentID = 0;
  int Before_Mission = 0;  // the one to do first
  int Condition_1 = 0;     // the kind of event
  int Condition_2 = 0;     // area
  int Condition_3 = 0;     // subject: fish, item type, grade of a strike, currency
  float Condition_4 = 0;   // smallest size
  int Condition_5 = 0;     // lowest grade
  int Condition_6 = 0;     // how often
  int Rwd_Item = 0;
  int Rwd_Value = 0;
  // How far the player has come with it.
  int Add_CompleteFlg = 0;  // 0 open, 1 done, 2 reward claimed
  int Add_TimeDay = 0;
  int Add_Count = 0;
  FIELDS(Key, TitleNameID, Condition_MentID, Success_MentID, Before_Mission, Condition_1,
         Condition_2, Condition_3, Condition_4, Condition_5, Condition_6, Rwd_Item, Rwd_Value,
         Add_CompleteFlg, Add_TimeDay, Add_Count)

  // The game's own tables hold the mission alone.
  void ReadTableRow(RowReader& row) {
    row(Key, TitleNameID, Condition_MentID, Success_MentID, Before_Mission, Condition_1,
        Condition_2, Condition_3, Condition_4, Condition_5, Condition_6, Rwd_Item, Rwd_Value);
  }
};

// A step of the challenge ladder, which has 200 for each difficulty.
struct Struct_Challenge {
  int Key = 0;
  int StageIndex = 0;
  int TitleID = 0;
  int GameGrade = 0;
  int TitleDescID = 0;
  int DescIndex = 0;  // the number in the description: 0 the target, 1 to 12 that condition
  int StageKey = 0;
  float FHpContVal = 0;          // the share of life that fish have more
  int RewItemGachaProb = 0;      // the row of S_T_GachaProb for its reward
  int StepRewItemGachaProb = 0;  // and for that of a whole page
  int StepRewItem2 = 0;
  int StepRewItem2_Count = 0;
  float MissionCompleteCount = 0;  // the target
  float Condition_1 = 0;           // percent less time for a fight
  float Condition_2 = 0;           // minutes for all, 0 without limit
  int Condition_3 = 0;
  int Condition_4 = 0;    // the equipment that needs
  int Condition_5 = 0;    // this grade
  int Condition_6 = 0;    // and this tuning level
  int Condition_7 = 0;    // the kind of fish
  int Condition_8 = 0;    // its lowest grade
  float Condition_9 = 0;  // its smallest size
  int Condition_10 = 0;   // 1: a lost fight ends it
  int Condition_11 = 0;   // above 0: the gold of sold fish counts
  int Condition_12 = 0;   // above 0: the eco points of released ones do
  FIELDS(Key, StageIndex, TitleID, GameGrade, TitleDescID, DescIndex, StageKey, FHpContVal,
         RewItemGachaProb, StepRewItemGachaProb, StepRewItem2, StepRewItem2_Count,
         MissionCompleteCount, Condition_1, Condition_2, Condition_3, Condition_4, Condition_5,
         Condition_6, Condition_7, Condition_8, Condition_9, Condition_10, Condition_11,
         Condition_12)
};
