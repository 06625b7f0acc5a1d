#pragma once

#include <string>

#include "data/vocabulary.hpp"

// An item as its own row and the row of its kind describe it.
struct Struct_S_T_Data_ItemInfo {
  int ItemType = 0;  // FishItemType
  int ItemKey = 0;   // in the table of its kind
  int ItemGrade = 0;
  float ItemLen = 0;  // of a rod
  int ItemStack = 0;  // uses that it comes with
  int ItemStackMax = 0;
  int NameID = 0;
  int DescID = 0;
  std::string IconName;
  int ItemLevel = 0;  // of a booster the player level that it needs
  int ClassType = 0;  // of a booster its FishBoosterType
};

// What an item is. Items go by their key in the item table, if nothing else is said.
namespace CommonScr {

Struct_S_T_Data_ItemInfo Get_S_T_Item_Data_InfoData(int f_StKey);
FishItemType Get_St_ItemType(int f_SttemKey);  // None for a missing item too
int Get_StItemKey(int f_ItemKey);              // from the key in the table of its kind; 0 for none

// Old tackle. It is of no use in the water, but something new may be made of it, and it takes no
// place in the bag.
bool Get_DummyItem(int f_St_ItemKey);
bool Get_AutoPlayItem(int f_St_Item);  // gives hours of automatic play
bool Get_BuringItem(int f_St_Item);

PriceType Get_PriceType(int f_RewardKey);     // None for what lies in the bag
PriceType Get_RepairType(int f_StItemKey);    // None where nothing is to be paid
int Get_MissionSystem_MyItemType(int f_Key);  // as missions count it: 1 to 6, else 0

}  // namespace CommonScr
