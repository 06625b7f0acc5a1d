/*
 * Answers questions about items by their key in the item table. A row there holds a type and a
 * second key, which leads into the table of that type, so most details take two lookups. Some
 * questions accept unknown keys and answer None or 0, while those that read the row with At need a
 * key that exists.
 */
#include "rules/items.hpp"

#include "data/data_table.hpp"
#include "rules/purse.hpp"

namespace {

constexpr KeyRange auto_play_items{7001, 70012};
constexpr KeyRange burning_items{80100, 80102};

// What the tables of all kinds have in common.
template <class Row>
const Row& Describe(Struct_S_T_Data_ItemInfo& info, const OrderedMap<int, Row>& table) {
  // The key must already be in info, and it must belong to this table.
  const Row& row = table.At(info.ItemKey);
  info.ItemGrade = row.Grade;
  info.NameID = row.NameID;
  info.DescID = row.DescID;
  info.IconName = row.IconName;
  return row;
}

// Tests the second key, not the one passed in: it has to lie in the range and also have a row
// among the normal items.
bool IsNormalItem(int item, KeyRange keys) {
  const DataTable& data = Data();
  int key = data.S_T_Item_Data.At(item).ItemKey;
  return keys.Holds(key) && data.S_T_FishItem_Data.Holds(key);
}

}  // namespace

// Gathers one description from two tables. Grade, name, description, icon and level come from the
// table of the item's type, while type and stack sizes come from the item's own row.
Struct_S_T_Data_ItemInfo CommonScr::Get_S_T_Item_Data_InfoData(int f_StKey) {
  const DataTable& data = Data();
  const Struct_S_T_Item& item = data.S_T_Item_Data.At(f_StKey);
  Struct_S_T_Data_ItemInfo info;
  info.ItemType = item.Type;
  info.ItemKey = item.ItemKey;
  info.ItemStack = item.ClassifiedValue;
  info.ItemStackMax = item.ClassifiedValueMax;
  switch (static_cast<FishItemType>(item.Type)) {
    // Such an item has no second table, so its name, grade and icon stay at their defaults.
    case FishItemType::None:
      break;
    case FishItemType::Rod: {
      const auto& rod = Describe(info, data.S_T_FishRod_Data);
      info.ItemLevel = rod.ItemLevel;
      info.ItemLen = rod.RodLength;
      break;
    }
    case FishItemType::Bait:
      info.ItemLevel = Describe(info, data.S_T_FishBait_Data).ItemLevel;
      break;
    case FishItemType::Line:
      info.ItemLevel = Describe(info, data.S_T_FishLine_Data).ItemLevel;
      break;
    case FishItemType::Bob:
      info.ItemLevel = Describe(info, data.S_T_FishBob_Data).ItemLevel;
      break;
    case FishItemType::Hook:
      info.ItemLevel = Describe(info, data.S_T_FishHook_Data).ItemLevel;
      break;
    case FishItemType::Booster: {
      const auto& booster = Describe(info, data.S_T_FishBooster_Data);
      // For a booster the level is the one its user needs. No other type fills in ClassType.
      info.ItemLevel = booster.NeedUserLevel;
      info.ClassType = booster.Type;
      break;
    }
    case FishItemType::KemiDay:
    case FishItemType::KemiNight:
      info.ItemLevel = Describe(info, data.S_T_FishKemi_Data).ItemLevel;
      break;
    case FishItemType::NormalItem:
      info.ItemLevel = Describe(info, data.S_T_FishItem_Data).ItemLevel;
      break;
    case FishItemType::Costume:
      info.ItemLevel = Describe(info, data.S_T_Costume_Data).ItemLevel;
      break;
  }
  return info;
}

FishItemType CommonScr::Get_St_ItemType(int f_SttemKey) {
  const auto* item = Data().S_T_Item_Data.Find(f_SttemKey);
  // The number is checked before the cast, so a type outside 1 to Costume comes back as None.
  bool known = item && item->Type >= 1 && item->Type <= static_cast<int>(FishItemType::Costume);
  return known ? static_cast<FishItemType>(item->Type) : FishItemType::None;
}

int CommonScr::Get_StItemKey(int f_ItemKey) {
  // Goes the opposite way, from the second key to the item's, by walking the table. The first
  // match wins, whatever its type, and 0 means that there was none.
  for (const auto& [key, item] : Data().S_T_Item_Data)
    if (item.ItemKey == f_ItemKey) return key;
  return 0;
}

bool CommonScr::Get_DummyItem(int f_St_ItemKey) {
  return Data().S_T_Item_Data.At(f_St_ItemKey).SellMoneyType == Index_DummyItem;
}

bool CommonScr::Get_AutoPlayItem(int f_St_Item) {
  return IsNormalItem(f_St_Item, auto_play_items);
}

bool CommonScr::Get_BuringItem(int f_St_Item) {
  return IsNormalItem(f_St_Item, burning_items);
}

PriceType CommonScr::Get_PriceType(int f_RewardKey) {
  const Currency* currency = FindCurrency(f_RewardKey);
  // None for an item's key, which is also how Item_Buy is told that its key means an item.
  return currency ? currency->type : PriceType::None;
}

PriceType CommonScr::Get_RepairType(int f_StItemKey) {
  const auto* item = Data().S_T_Item_Data.Find(f_StItemKey);
  // The test relies on the numbers from Index_Gold to Index_Eco being those of PriceType. Any
  // other number, like an unknown item, gives None.
  if (!item || item->RCMoneyType < Index_Gold || item->RCMoneyType > Index_Eco)
    return PriceType::None;
  return static_cast<PriceType>(item->RCMoneyType);
}

int CommonScr::Get_MissionSystem_MyItemType(int f_Key) {
  int type = Data().S_T_Item_Data.At(f_Key).Type;
  // Types numbered after Booster, such as clothes, all report 0 to the missions.
  return type >= 1 && type <= static_cast<int>(FishItemType::Booster) ? type : 0;
}
