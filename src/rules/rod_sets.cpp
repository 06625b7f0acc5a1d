/*
 * Looks up what is mounted at a point and what the bag and the tables say about it. A query goes
 * from the point to its set, through SlotOf to the bag key in the slot, and from there to the item
 * in the bag, whose ItemKey leads on to the item table. Whether a rod is cast and which light
 * stick burns comes from the scene's answers instead.
 */
#include "rules/rod_sets.hpp"

#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "rules/bag.hpp"
#include "rules/scene_answers.hpp"

namespace {

const Struct_MySetItemData* FindSet(int point) {
  const auto* set = Data().MySetItemData.Find(point);
  if (!set) Log::Error("Get_UserItemKey Error :: " + std::to_string(point));
  return set;
}

// Takes the set by value because SlotOf hands out a writable pointer. That pointer leads into the
// copy and must not leave this function; the returned item lives in the bag. Null for an empty
// slot and for kinds that have none.
const Struct_MyItemData* ItemIn(Struct_MySetItemData set, FishItemType type) {
  const int* slot = CommonScr::SlotOf(set, type);
  return slot ? Data().MyItemData.Find(*slot) : nullptr;
}

}  // namespace

int* CommonScr::SlotOf(Struct_MySetItemData& set, FishItemType type) {
  switch (type) {
    case FishItemType::Rod:
      return &set.Rod;
    case FishItemType::Bait:
      return &set.Bait;
    case FishItemType::Line:
      return &set.Line;
    case FishItemType::Bob:
      return &set.Bob;
    case FishItemType::Hook:
      return &set.Hook;
    case FishItemType::KemiDay:
      return &set.KemiDay;
    case FishItemType::KemiNight:
      return &set.KemiNight;
    default:
      return nullptr;
  }
}

FishItemType CommonScr::LightStickInUse() {
  std::optional<bool> day = Scene().Get_TimeDay();
  if (!day) return FishItemType::None;
  return *day ? FishItemType::KemiDay : FishItemType::KemiNight;
}

int CommonScr::Get_UserMyItemKey(FishItemType f_Type, int f_Point) {
  const auto* set = FindSet(f_Point);
  if (!set) return 0;
  // A missing set has already answered 0, so -1 means that the set exists but the slot holds
  // nothing from the bag.
  if (const auto* item = ItemIn(*set, f_Type)) return item->Key;
  Log::Info("Get_UserMyItemKey : -1");
  return -1;
}

int CommonScr::Get_UserItemKey(FishItemType f_Type, int f_Point) {
  const auto* set = FindSet(f_Point);
  if (!set) return 0;
  const auto* item = ItemIn(*set, f_Type);
  int key = item ? ItemRow(*item).ItemKey : 0;
  if (key == 0) Log::Info("Get_UserItemKey :: 0");
  return key;
}

int CommonScr::Get_MySetItemData_to_StItemKey(int f_Index, FishItemType f_Type) {
  const auto* item = ItemIn(Data().MySetItemData.At(f_Index), f_Type);
  return item ? item->ItemKey : 0;
}

int CommonScr::Get_UserItemTuringLevel(FishItemType f_Type, int f_Point) {
  const auto* set = FindSet(f_Point);
  // Baits are turned away before the bag is asked, so they count as level 0.
  const auto* item = set && f_Type != FishItemType::Bait ? ItemIn(*set, f_Type) : nullptr;
  return item ? item->TuringLevel : 0;
}

int CommonScr::Get_RodMyItemKey(int f_Index) {
  const auto* set = Data().MySetItemData.Find(f_Index);
  // Only here does Open matter: the other queries answer for a closed place as well.
  const auto* rod = set && set->Open != 0 ? ItemIn(*set, FishItemType::Rod) : nullptr;
  return rod ? rod->Key : -1;
}

int CommonScr::Get_RodItemKey(int f_Index) {
  const DataTable& data = Data();
  const auto* row =
      data.S_T_Item_Data.Find(Get_MySetItemData_to_StItemKey(f_Index, FishItemType::Rod));
  return row ? row->ItemKey : 0;
}

int CommonScr::Get_RodStItemKey(int f_Index) {
  // Checked first because the call below takes the set with At and has no answer of its own for a
  // missing point.
  if (!Data().MySetItemData.Holds(f_Index)) return 0;
  return Get_MySetItemData_to_StItemKey(f_Index, FishItemType::Rod);
}

float CommonScr::Get_RandomAbility(Enum_RandomState f_Type, int f_SlotIndex) {
  const DataTable& data = Data();
  const Struct_MySetItemData& set = data.MySetItemData.At(f_SlotIndex);
  float sum = 0;
  auto add = [&](const Struct_MyItemData& item) {
    if (item.AbilityKind() == static_cast<int>(f_Type)) sum += item.AbilityStrength();
  };
  // Bait is left out. Away from the water LightStickInUse gives None, for which ItemIn finds no
  // slot, so nothing is added.
  for (FishItemType type : {FishItemType::Rod, FishItemType::Bob, FishItemType::Line,
                            FishItemType::Hook, LightStickInUse()})
    if (const auto* item = ItemIn(set, type)) add(*item);
  // Costumes belong to no set, so the worn ones are searched for in the whole bag and count the
  // same at every point.
  for (const auto& [key, item] : data.MyItemData)
    if (item.UseFlg == 1 && ItemRow(item).Type == static_cast<int>(FishItemType::Costume))
      add(item);
  return sum;
}

int CommonScr::Get_CastingRodCount() {
  int count = 0;
  for (const auto& [point, set] : Data().MySetItemData) count += Scene().IsCast(point);
  return count;
}

bool CommonScr::Get_RodItem_Useing(int bag_key) {
  int point = 0;
  // If several places name this key, the highest is asked: with 2 and 5 it is 5. A rod in no place
  // leaves 0 and isn't cast.
  for (const auto& [place, set] : Data().MySetItemData)
    if (set.Rod == bag_key) point = std::max(point, place);
  return point > 0 && Scene().IsCast(point);
}
