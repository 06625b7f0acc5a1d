/*
 * Applies every gain or loss of a currency or an item. A currency with its own add function is
 * changed through that; anything else goes to the bag, where it joins a matching entry or becomes
 * a new one. Once the change has been made, the counters are shown and, if asked, the missions are
 * told.
 */
#include "rules/item_buy.hpp"

#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "rules/bag.hpp"
#include "rules/bag_keys.hpp"
#include "rules/counters.hpp"
#include "rules/items.hpp"
#include "rules/missions.hpp"

namespace {

// Baits that differ in nothing but how many of them one buys.
constexpr KeyRange bait_packs[] = {{1606, 1611}, {1613, 1618}, {1619, 1624}};

// An entry of the very same kind is preferred. Failing that, kinds of type 1 share an entry when
// their Value1 is equal, even if their keys differ.
const Struct_MyItemData* StackOfNormalItems(int kind_key) {
  const auto& kinds = Data().S_T_FishItem_Data;
  auto first = [](auto test) {
    return CommonScr::FirstInBag([&](const Struct_MyItemData& item) {
      const Struct_S_T_Item& row = CommonScr::ItemRow(item);
      return row.Type == static_cast<int>(FishItemType::NormalItem) && test(row.ItemKey);
    });
  };
  if (const auto* same = first([=](int key) { return key == kind_key; })) return same;
  const Struct_S_T_FishItem& granted = kinds.At(kind_key);
  if (granted.Type != 1) return nullptr;
  return first([&](int key) {
    const Struct_S_T_FishItem& held = kinds.At(key);
    return held.Type == 1 && held.Value1 == granted.Value1;
  });
}

// The entry that an item is added to; none where it becomes one of its own.
const Struct_MyItemData* StackFor(const Struct_S_T_Item& granted) {
  switch (static_cast<FishItemType>(granted.Type)) {
    case FishItemType::Booster:
      return CommonScr::FirstInBag([&](const Struct_MyItemData& item) {
        return CommonScr::ItemRow(item).ItemKey == granted.ItemKey;
      });
    case FishItemType::Bait:
      // The entry keeps the key of the pack that came first: with 1606 in the bag, buying 1608
      // adds to that entry. A bait outside these ranges gets an entry of its own each time.
      for (KeyRange pack : bait_packs)
        if (pack.Holds(granted.Key))
          return CommonScr::FirstInBag([=](const auto& item) { return pack.Holds(item.ItemKey); });
      return nullptr;
    case FishItemType::NormalItem:
      return StackOfNormalItems(granted.ItemKey);
    default:
      return nullptr;
  }
}

// False where nothing changed.
bool ChangeBag(int key, int64_t count, int tuning, int ability, float strength) {
  DataTable& data = Data();
  const auto* row = data.S_T_Item_Data.Find(key);
  if (!row) return false;
  if (const auto* stack = StackFor(*row)) {
    AddUpTo(data.MyItemData.At(stack->Key).Count, count);
  } else if (count < 0) {
    // Kinds that never stack, such as rods, have no entry to find, so a negative count ends here
    // for them as well.
    Log::Error("Item_Buy :: Error : the player has no stack of item " + std::to_string(key));
    return false;
  } else {
    Struct_MyItemData item;
    item.Key = CommonScr::NextBagKey();
    item.ItemKey = key;
    item.TuringLevel = tuning;
    item.GradeLevel = row->Grade;
    item.AbilityKind() = ability;
    item.AbilityStrength() = strength;
    AddUpTo(item.Count, count);
    data.MyItemData.Add(item.Key, item);
  }
  data.Save_MyItemData();
  return true;
}

}  // namespace

int CommonScr::NextBagKey() {
  // Takes the lowest free key, so the key of a removed entry can be given out again.
  int key = first_bag_key;
  while (Data().MyItemData.Holds(key)) key++;
  return key;
}

void CommonScr::Item_Buy(PriceType f_PriceType, int f_Key, int64_t f_Count, bool f_MissionFlg,
                         bool f_GoldAniFlg, int f_TuringLevel, int f_ItemAddType,
                         float f_ItemAddCount) {
  // Replaced before anything reads the key, so the bag, the box check and the missions all see
  // this item.
  if (f_PriceType == PriceType::Mythology) f_Key = MythologyItem;
  // Taken before the change, because afterwards the old amounts could no longer be shown.
  const AmountsBefore before = CounterOf(f_PriceType);
  const Currency* currency = FindCurrency(static_cast<int>(f_PriceType));
  if (currency && currency->add)
    currency->add(f_Count);
  else if (!ChangeBag(f_Key, f_Count, f_TuringLevel, f_ItemAddType, f_ItemAddCount))
    return;
  if (f_Key == LuxuryBoxItem && f_Count > 0) {
    Data().MyLocalGameData.Valum[LuxuryBoxMark] = 1;
    Data().Save_MyLocalGameData();
    News::instance->badges_changed.Tell();
  }
  ShowChange(f_PriceType, f_Count, before, f_GoldAniFlg);
  // Keys from Index_Gold on don't count as items here, nor does the 0 of a currency given without
  // a key.
  if (f_MissionFlg && f_Key > 0 && f_Key < Index_Gold)
    Set_MissionCondition(
        {.Condition_1 = Deed::Bought, .Condition_3 = static_cast<int>(Get_St_ItemType(f_Key))});
}
