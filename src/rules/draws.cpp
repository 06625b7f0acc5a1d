#include "rules/draws.hpp"

#include "data/data_table.hpp"
#include "engine/engine.hpp"

bool CommonScr::Happens(int ten_thousandths) {
  return TheEngine().random.Int(0, 10000) < ten_thousandths;
}

bool CommonScr::IsKept(int key) {
  const auto* row = DataTable::instance->S_T_GachaItem_Data.Find(key);
  return row && Happens(row->ItemProb);
}

std::optional<Struct_GachaItemData> CommonScr::CardOf(int key) {
  const DataTable& data = *DataTable::instance;
  const auto* row = data.S_T_GachaItem_Data.Find(key);
  if (!row) return {};
  const auto* item = data.S_T_Item_Data.Find(row->ItemTabelKey);
  return Struct_GachaItemData{.Key = key,
                              .ItemKey = row->ItemTabelKey,
                              .Count = item ? item->ClassifiedValue : row->ItemCount};
}
