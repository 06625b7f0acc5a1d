/*
 * Loads and stores the rod rack, and clears slots whose item is no longer in the bag.
 */
#include "data/save/rod_sets.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "C006.dat";

}  // namespace

void DataTable::Load_MySetItemData() {
  MySetItem_Loading_Flg = false;
  bool stored = files_.ReadRecords(file, MySetItemData);
  // A new rack has all 12 places, each with only its key set: closed and empty.
  if (!stored)
    for (int place = 1; place <= rod_places; place++) MySetItemData.Set(place, {.Key = place});
  FinishLoad(MySetItem_Loading_Flg, stored, [this] { Save_MySetItemData(); });
}

void DataTable::Save_MySetItemData(std::string_view) {
  files_.WriteRecords(file, MySetItemData);
  MySetItem_Loading_Flg = true;
}

// The bag must be loaded before this runs; against an empty bag, every mounted item would count as
// lost.
void DataTable::EmptyRodSlotsOfLostItems() {
  bool changed = false;
  for (auto [place, set] : MySetItemData)
    for (int* slot :
         {&set.Rod, &set.Bait, &set.Bob, &set.Line, &set.Hook, &set.KemiDay, &set.KemiNight}) {
      if (*slot == 0 || MyItemData.Holds(*slot)) continue;
      *slot = 0;
      MySetItemData.Set(place, set);
      changed = true;
    }
  if (changed) Save_MySetItemData();
}
