#include "data/data_table.hpp"
#include "engine/base/log.hpp"

namespace {

constexpr const char* file = "M026.dat";
constexpr size_t without_ability = 14, all = 24;  // values of a row, before and now
constexpr int max_tuning = 10;
constexpr KeyRange never_held{10001, 10005};

// The bag leaves out what the item table doesn't hold. Without the table nothing would stay of it.
void CheckItemTable() {
  if (DataTable::instance->S_T_Item_Data.Empty()) throw Failure("the bag needs the item table");
}

}  // namespace

void DataTable::Load_MyItemData() {
  CheckItemTable();
  MyItem_Loading_Flg = false;
  MyItemData.Clear();
  bool drop_abilities = VersionPatchFlg && MyVersion.Version == UpdataPathVersionLv100;
  bool stored = files_.ReadRows(file, MyItemData, [&](RowReader& row, auto& bag) {
    row.Complete(without_ability, all);
    Struct_MyItemData item;
    row(item);
    if (!S_T_Item_Data.Holds(item.ItemKey)) return;
    item.TuringLevel = std::min(item.TuringLevel, max_tuning);
    if (drop_abilities) {
      item.Valum1 = 0;
      item.Valum2 = 0;
      item.Reserved = {};
    }
    if (!bag.Add(item.Key, item)) Log::Error("MyItemData Error : " + std::to_string(item.Key));
  });
  if (!stored && files_.WasLost(file)) ForgetGoogleDataTime();
  FinishLoad(MyItem_Loading_Flg, stored && !drop_abilities, [this] { Save_MyItemData(); });
}

void DataTable::Save_MyItemData() {
  CheckItemTable();
  std::string text;
  for (const auto& [key, item] : MyItemData) {
    if (!S_T_Item_Data.Holds(item.ItemKey)) continue;
    if (never_held.Holds(item.ItemKey)) Log::Error("Item Err : " + std::to_string(key));
    WriteRow(text, item);
  }
  files_.WriteText(file, text);
  MyItem_Loading_Flg = true;
}
