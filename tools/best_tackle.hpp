#pragma once

#include <algorithm>

#include "data/data_table.hpp"
#include "data/vocabulary.hpp"

// The best thing of a kind that the shop sells to a player who has been at this level for some
// time.
inline const Struct_S_T_Item* BestTackle(FishItemType type, int level) {
  const DataTable& data = *DataTable::instance;
  const auto needed = [&](int key) {
    switch (type) {
      case FishItemType::Rod:
        return data.S_T_FishRod_Data.At(key).NeedUserLevel;
      case FishItemType::Bait:
        return data.S_T_FishBait_Data.At(key).NeedUserLevel;
      case FishItemType::Line:
        return data.S_T_FishLine_Data.At(key).NeedUserLevel;
      case FishItemType::Bob:
        return data.S_T_FishBob_Data.At(key).NeedUserLevel;
      case FishItemType::Hook:
        return data.S_T_FishHook_Data.At(key).NeedUserLevel;
      default:
        return data.S_T_FishKemi_Data.At(key).NeedUserLevel;
    }
  };
  const Struct_S_T_Item* best = nullptr;
  for (const auto& [key, item] : data.S_T_Item_Data) {
    if (item.Type != static_cast<int>(type) || item.PriceCriterion == 0) continue;
    if (needed(item.ItemKey) > std::max(1, level - 2)) continue;
    if (!best || item.Grade >= best->Grade) best = &item;
  }
  return best;
}
