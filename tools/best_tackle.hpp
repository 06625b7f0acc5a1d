#pragma once

#include "data/data_table.hpp"
#include "rules/crafting.hpp"
#include "rules/goods.hpp"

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
