#pragma once

#include <functional>
#include <string>
#include <vector>

#include "data/save/bag.hpp"
#include "data/tables/items.hpp"
#include "data/vocabulary.hpp"

// What lies in the bag, and which of it the player uses. Where several entries would do, the first
// one counts. Rods and what hangs on them are mounted in rod sets instead.
namespace CommonScr {

// The first entry that the test takes; none where it takes none.
using BagTest = std::function<bool(const Struct_MyItemData& item)>;
const Struct_MyItemData* FirstInBag(const BagTest& test);
const Struct_S_T_Item& ItemRow(const Struct_MyItemData& item);

// The keys of all entries that the test takes, as lists show them: what is in use, and then
// the latest first.
std::vector<int> UsedFirst(const BagTest& test);

// By the item's key, or where it says f_ItemKey by that in the table of its kind. A bag key and a
// count are 0 where there is no such entry.
int Get_MyItemKey2(int f_St_Item);
int Get_MyItemKey(FishItemType f_ItemType, int f_StItemKey);
int Get_MyItemKey(int f_ItemKey);
int Get_St_Item_MyCount(int f_StItemKey);
int Get_MyItemCount(FishItemType f_ItemType, int f_ItemKey);  // of all such entries together

int Get_MyItem_FisRodLevel(int bag_key);             // how far a bag entry is tuned
int Get_MyTuringItemCount(FishItemType f_ItemType);  // entries that are being tuned
CostumeType Get_CostumeType(int bag_key);            // None for anything but a costume

// How full the bag is. Costumes, old tackle and stones take no place in it.
int Get_MyBagItemCount();
bool TakesPlace(int f_StItemKey);
int Get_CostumeItemCount();

// Takes so many, over all entries that the test takes, in the order of the bag. False, and nothing
// taken, where there are fewer. Entries that it empties go, or stay with a count of 0.
bool TakeFromBag(const BagTest& which, int count, bool keep_emptied);

void MyItemDel(int bag_key);  // saves rod sets that named the entry, but not the bag

// The entry in use, or -1. An empty bait gives way to the next one if the player wants that.
int Get_PorpesMyItemKey(FishItemType f_Type);

// Boosters as they are shown in a row, and numbered from 1 on where it is noted which were used.
constexpr FishBoosterType booster_order[] = {
    FishBoosterType::BigFishPtr, FishBoosterType::LandingTime, FishBoosterType::LandingDmg,
    FishBoosterType::AddExp,     FishBoosterType::AddGold,     FishBoosterType::ChemDmg,
    FishBoosterType::Combo};
// The booster in use: uses left, icon, and its key in the booster table, the bag and the item
// table. Without one 0, no icon, and -1.
int Get_UserItemBoosterCount(FishBoosterType f_Type);
std::string Get_UserItemBoosterIconName(FishBoosterType f_Type);
int Get_UserItemBooster(FishBoosterType f_Type);
int Get_UserMyItemBooster(FishBoosterType f_Type);
int Get_User_S_T_ItemBoosterKey(FishBoosterType f_Type);
// What it adds while uses are left, else 0. One whose use was just taken counts in any case.
float BoosterValue(FishBoosterType type, bool taken = false);

int Get_UserItemBuring(FishBuringType f_Type);       // its count
int Get_UserMyItemKeyBuring(FishBuringType f_Type);  // -1 for none
float BurningFactor(FishBuringType kind);            // by which it multiplies its share of a catch

// The costume worn of a type; for chairs, parasols and pedestals any other of the group will do.
int Get_CostumeMyItemKey(CostumeType f_Type);

}  // namespace CommonScr
