/*
 * Loads the player's bag and writes it back, keeping only items that the item table holds. Both
 * ways ask for that table before they touch anything, so a load without it leaves the bag as it
 * was and a save leaves the file alone.
 */
#include "data/save/bag.hpp"

#include "data/data_table.hpp"
#include "engine/base/log.hpp"

namespace {

constexpr const char* file = "M026.dat";
constexpr size_t without_ability = 14, all = 24;  // values of a row, before and now
constexpr int max_tuning = 10;
constexpr KeyRange never_held{10001, 10005};

// The bag leaves out what the item table doesn't hold. Without the table nothing would stay of it.
const OrderedMap<int, Struct_S_T_Item>& Items() {
  const auto& items = Data().S_T_Item_Data;
  if (items.Empty()) throw Failure("the bag needs the item table");
  return items;
}

}  // namespace

void Struct_MyItemData::ReadStoredRow(RowReader& row) {
  // The ten values that a row of 14 lacks are the ability's kind and strength and the eight
  // reserved ones.
  row.Complete(without_ability, all);
  row(*this);
  TuringLevel = std::min(TuringLevel, max_tuning);
  // With this update the random abilities start from nothing, even where the row has them.
  if (!Data().UpdatesTo(DataTable::UpdataPathVersionLv100)) return;
  Valum1 = 0;
  Valum2 = 0;
  Reserved = {};
}

bool Struct_MyItemData::InTheGame() const {
  return Items().Holds(ItemKey);
}

void WriteBag(std::string& text, const OrderedMap<int, Struct_MyItemData>& bag) {
  const auto& items = Items();
  for (const auto& [key, item] : bag) {
    if (!items.Holds(item.ItemKey)) continue;
    // Such an item is only reported; its row is still written.
    if (never_held.Holds(item.ItemKey)) Log::Error("Item Err : " + std::to_string(key));
    WriteRow(text, item);
  }
}

void DataTable::Load_MyItemData() {
  const auto& items = Items();
  MyItem_Loading_Flg = false;
  MyItemData.Clear();
  bool stored = files_.ReadRows(file, MyItemData, [&](RowReader& row, auto& bag) {
    Struct_MyItemData item;
    ReadStored(row, item);
    if (!items.Holds(item.ItemKey)) return;
    if (!bag.Add(item.Key, item)) Log::Error("MyItemData Error : " + std::to_string(item.Key));
  });
  // Rows skipped above don't count as a change; they leave the file with the next save. The update
  // does count, since it has cleared the abilities.
  bool unchanged = stored && !UpdatesTo(UpdataPathVersionLv100);
  FinishLoad(MyItem_Loading_Flg, unchanged, [this] { Save_MyItemData(); });
}

void DataTable::Save_MyItemData() {
  std::string text;
  WriteBag(text, MyItemData);
  files_.WriteText(file, text);
  MyItem_Loading_Flg = true;
}
