#pragma once

#include "data/data_table.hpp"
#include "rules/bag.hpp"
#include "rules/crafting.hpp"
#include "rules/goods.hpp"
#include "rules/item_buy.hpp"
#include "rules/rod_sets.hpp"

// The best thing of a kind that a player of this level has: from the shop or, but for rods, from
// the workshop. The player's own level has to be that one too.
inline const Struct_S_T_Item* BestTackle(FishItemType type, int level) {
  const auto suits = [level](const Struct_S_T_Item& item) {
    const auto* rod = Data().S_T_FishRod_Data.Find(item.ItemKey);
    const auto* bait = Data().S_T_FishBait_Data.Find(item.ItemKey);
    return (!rod || rod->NeedUserLevel <= level) && (!bait || bait->NeedUserLevel <= level);
  };
  const Struct_S_T_Item* best = nullptr;
  const auto offer = [&](int key) {
    const Struct_S_T_Item& item = Data().S_T_Item_Data.At(key);
    if (item.Type == static_cast<int>(type) && (!best || item.Grade >= best->Grade) && suits(item))
      best = &item;
  };
  for (MyBagMode shelf : {MyBagMode::Rod, MyBagMode::Bait, MyBagMode::Props})
    for (int grade = 1; grade <= special_goods; grade++)
      for (int key : CommonScr::GoodsOnSale(level, shelf, grade, CostumeType::None)) offer(key);
  if (type == FishItemType::Rod) return best;
  for (const auto& [key, recipe] : Data().MyMakeItem)
    if (CommonScr::IsOfferedRecipe(key)) offer(recipe.ItemKey);
  return best;
}

// Equips the player with it, tuned as his level lets one expect: one thing of each kind, and a rod
// on each open place of the rack.
inline void EquipWithBestTackle(int uses) {
  const int level = Data().MyProfileData.Level;
  const auto exchange = [&](FishItemType type, int old) {
    if (old > 0) Data().MyItemData.At(old).UseFlg = 0;
    CommonScr::Item_Buy(PriceType::None, BestTackle(type, level)->Key, uses, false, false,
                        std::min(5, level / 8));
    const int key = std::prev(Data().MyItemData.end())->first;
    Data().MyItemData.At(key).UseFlg = 1;
    return key;
  };
  for (FishItemType type : CommonScr::tackle_kinds)
    exchange(type, CommonScr::Get_PorpesMyItemKey(type));
  for (int place = 1; place <= rod_places; place++) {
    auto& set = Data().MySetItemData.At(place);
    if (set.Open == 1) set.Rod = exchange(FishItemType::Rod, set.Rod);
  }
  Data().Save_MyItemData();
  Data().Save_MySetItemData();
}
