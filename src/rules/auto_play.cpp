/*
 * Refills used-up tackle in the opened rod sets, and offers two checks for developers that change
 * nothing.
 */
#include "rules/auto_play.hpp"

#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "rules/bag.hpp"
#include "rules/item_buy.hpp"
#include "rules/items.hpp"
#include "rules/rod_sets.hpp"

void CommonScr::AutoRodItem_Repair() {
  DataTable& data = Data();
  bool repaired = false;
  for (auto [point, set] : data.MySetItemData) {
    if (set.Open != 1) continue;
    for (FishItemType type : {FishItemType::Rod, FishItemType::Bait, FishItemType::Bob,
                              FishItemType::Line, FishItemType::Hook, LightStickInUse()}) {
      const int* slot = SlotOf(set, type);
      Struct_MyItemData* item = slot ? data.MyItemData.Find(*slot) : nullptr;
      if (!item || item->Count != 0) continue;
      int uses = ItemRow(*item).ClassifiedValue;
      // The negative amount is a charge of one unit of currency for each use. An entry named by
      // two sets is paid for once, because its count is no longer 0 when the second set comes up.
      Item_Buy(Get_RepairType(item->ItemKey), 0, -uses, false, true);
      item->Count = uses;
      repaired = true;
    }
  }
  if (repaired) data.Save_MyItemData();
}

bool CommonScr::Debug_CheckRoldFlg() {
  // Closed sets are checked too.
  return std::ranges::all_of(Data().MySetItemData,
                             [](const auto& entry) { return entry.second.Rod >= 1; });
}

void CommonScr::DebugTableFishSize() {
  for (const auto& area : Data().MyRecordFishSize_Data)
    for (const Struct_FishType& fish : area.LocalStage)
      if (fish.FishType == 0) Log::Error("Error :: Change_TableFishSize 1");
}
