#pragma once

#include <string>

#include "data/vocabulary.hpp"

// What tuning, repairs and purchases cost and how long tuning takes. Nothing is changed here.

// The bonuses of the premium levels, in percent.
enum class EnumPremiar {
  None,
  Exp,
  Evolution,
  RodRepair,
  BaitRepair,
  LandingGold,
  PropRepair,
  ResultSellEco,
  ResultSellGold,
  BoosterRepair
};

namespace CommonScr {

float Get_PermiarValum(EnumPremiar f_Type);

// The seconds to reach this tuning level, for an item by its key in the table of its kind.
float Get_TuringTime(int f_ItemKey, FishItemType f_Type, int f_TuringLevel, int f_ItemGrade);

// For a bag entry: the price of its next level, and of ending the work at hand at once.
int Get_TuringGold(int bag_key);
int Get_TuringDia(int bag_key);
int Get_TuringNowDia(int bag_key);
int Set_Grage7ItemTuringValum(int f_TuringGrade, int f_Gold);

// Seconds of tuning left for a bag entry, 0 when it is done; the whole time of the next level while
// no tuning runs.
float Get_ProductionTime(int bag_key);

int Get_RepairGold(int bag_key);
int Get_NormalSellMoney(int f_StItemKey);  // in the item shop

int BeginnersDiscount();  // on repairs, in percent; beginners also learn so much faster
// Tells them of it, such as "Level 10 or below: experience +50%"; empty for everybody else.
std::string BeginnersLine(int text);
std::string BeginnersRepairs();  // the same below the question for a repair

FishItemType Get_ItemType(int bag_key);

}  // namespace CommonScr
