/*
 * Loads and stores the raid results; the record is emptied before loading, because a skipped or
 * failed read leaves it untouched.
 */
#include "data/save/raid.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "M002.dat";

}  // namespace

void DataTable::Load_MyFishRaid_Data() {
  MyFishRaid_Flg = false;
  MyFishRaid = {};
  // New game data starts a new raid.
  bool stored = !VersionPatchFlg && files_.ReadRecord(file, MyFishRaid);
  FinishLoad(MyFishRaid_Flg, stored, [this] { Save_MyFishRaid_Data(); });
}

void DataTable::Save_MyFishRaid_Data() {
  files_.WriteRecord(file, MyFishRaid);
  MyFishRaid_Flg = true;
}
