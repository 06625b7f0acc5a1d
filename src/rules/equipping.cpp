/*
 * Keeps two records in step: UseFlg on the bag entries, and the slots of the rod sets in
 * MySetItemData. PutOnRack and TakeOffRack move rods; PutToUse and TakeOutOfUse flag everything
 * else and, for tackle, fill or empty the slots through MountEverywhere. That skips sets that are
 * cast, so a set can hold tackle whose UseFlg is already 0. IsInUse therefore looks at both
 * records, and IsSpare builds on it.
 */
#include "rules/equipping.hpp"

#include "data/data_table.hpp"
#include "rules/bag.hpp"
#include "rules/costs.hpp"
#include "rules/items.hpp"
#include "rules/missions.hpp"
#include "rules/rod_sets.hpp"
#include "rules/scene_answers.hpp"

namespace {

constexpr int burning_kind = 3;  // of normal items: those that are switched on

bool IsRod(const Struct_MyItemData& item) {
  return CommonScr::ItemRow(item).Type == static_cast<int>(FishItemType::Rod);
}

int BoosterClass(const Struct_MyItemData& item) {
  return Data().S_T_FishBooster_Data.At(CommonScr::ItemRow(item).ItemKey).Type;
}

// Mounts tackle on all rods that aren't out on the water; 0 takes it off.
void MountEverywhere(FishItemType type, int bag_key) {
  for (const auto& [place, kept] : Data().MySetItemData) {
    if (CommonScr::Scene().IsCast(place)) continue;
    auto set = kept;
    // A type without a slot gives null, and the set stays as it was.
    if (int* slot = CommonScr::SlotOf(set, type)) *slot = bag_key;
    Data().MySetItemData.Set(place, set);
  }
  Data().Save_MySetItemData();
}

void TellOfChange(const Struct_MyItemData& item) {
  CommonScr::Set_MissionCondition(
      {.Condition_1 = Deed::Equipped,
       .Condition_3 = CommonScr::Get_MissionSystem_MyItemType(item.ItemKey)});
}

}  // namespace

void CommonScr::PutOnRack(int bag_key, int place) {
  auto& sets = Data().MySetItemData;
  // The rod leaves its old place first, or it would stand on two. As the new place is filled only
  // afterwards, old and new may be the same.
  for (const auto& [key, kept] : sets)
    if (kept.Rod == bag_key) sets.At(key).Rod = sets.At(key).Open = 0;
  Struct_MySetItemData& set = sets.At(place);
  set.Open = 1;
  set.Rod = bag_key;
  // Relies on SlotOf having a slot for each of tackle_kinds.
  for (FishItemType type : tackle_kinds) *SlotOf(set, type) = Get_PorpesMyItemKey(type);
  Data().Save_MySetItemData();
  Data().MyItemData.At(bag_key).UseFlg = 1;
  Data().Save_MyItemData();
}

void CommonScr::TakeOffRack(int bag_key) {
  auto& sets = Data().MySetItemData;
  for (const auto& [key, kept] : sets)
    if (kept.Rod == bag_key) sets.At(key).Rod = sets.At(key).Open = 0;
  Data().Save_MySetItemData();
  Data().MyItemData.At(bag_key).UseFlg = 0;
  Data().Save_MyItemData();
}

void CommonScr::ClearLostRods() {
  bool changed = false;
  for (const auto& [key, kept] : Data().MySetItemData) {
    // Free already, so there is nothing to clear or save.
    if (kept.Open == 0 && kept.Rod <= 0) continue;
    const Struct_MyItemData* item = Data().MyItemData.Find(kept.Rod);
    if (item && IsRod(*item)) continue;
    Struct_MySetItemData& set = Data().MySetItemData.At(key);
    set.Open = set.Rod = 0;
    changed = true;
  }
  if (changed) Data().Save_MySetItemData();
}

bool CommonScr::CanBeUsed(int bag_key) {
  const Struct_S_T_Item& row = ItemRow(Data().MyItemData.At(bag_key));
  // Only normal items are limited by their kind; other types pass, and their key isn't looked up
  // in the table of normal items.
  return row.Type != static_cast<int>(FishItemType::NormalItem) ||
         Data().S_T_FishItem_Data.At(row.ItemKey).Type == burning_kind;
}

bool CommonScr::PutToUse(int bag_key) {
  Struct_MyItemData& used = Data().MyItemData.At(bag_key);
  const auto type = static_cast<FishItemType>(ItemRow(used).Type);
  if (!CanBeUsed(bag_key)) return false;
  if (type == FishItemType::NormalItem) {
    if (used.Count < 1) return false;
  } else if (type == FishItemType::Booster) {
    // Boosters of different classes can be in use side by side; only one of the same class gives
    // way. -1 means that there is none.
    int same = Get_UserMyItemBooster(static_cast<FishBoosterType>(BoosterClass(used)));
    if (same != -1) Data().MyItemData.At(same).UseFlg = 0;
  } else {
    for (const auto& [key, other] : Data().MyItemData)
      if (other.UseFlg != 0 && Get_St_ItemType(other.ItemKey) == type)
        Data().MyItemData.At(key).UseFlg = 0;
    MountEverywhere(type, bag_key);
  }
  // Set after the others were cleared, as this entry may have been among them.
  used.UseFlg = 1;
  Data().Save_MyItemData();
  TellOfChange(used);
  return true;
}

void CommonScr::TakeOutOfUse(int bag_key) {
  Struct_MyItemData& used = Data().MyItemData.At(bag_key);
  const auto type = static_cast<FishItemType>(ItemRow(used).Type);
  // Normal items and boosters don't hang on the rods, so only their flag changes.
  if (type != FishItemType::NormalItem && type != FishItemType::Booster) MountEverywhere(type, 0);
  used.UseFlg = 0;
  Data().Save_MyItemData();
  TellOfChange(used);
}

bool CommonScr::IsSpare(int bag_key) {
  constexpr int at_work = 1;
  const Struct_MyItemData* found = Data().MyItemData.Find(bag_key);
  // The test for null has to come first: IsInUse expects a key that is in the bag.
  return found && found->Turingdata.State != at_work && !IsInUse(bag_key);
}

bool CommonScr::IsInUse(int bag_key) {
  if (Data().MyItemData.At(bag_key).UseFlg == 1) return true;
  const FishItemType type = Get_ItemType(bag_key);
  // Tackle that was exchanged during a cast is no longer flagged, but still hangs on the rod out
  // there, and must not be used for anything else.
  for (auto [place, set] : Data().MySetItemData)
    if (const int* slot = SlotOf(set, type); slot && *slot == bag_key && Scene().IsCast(place))
      return true;
  return false;
}
