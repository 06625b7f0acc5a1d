/*
 * Loads and stores the ponds, and fills a list of fewer than 26 from the game's table.
 */
#include "data/save/ponds.hpp"

#include "data/data_table.hpp"
#include "data/tables/table_reader.hpp"

namespace {

constexpr const char* file = "M014.dat";
constexpr size_t long_list = 26;

}  // namespace

bool AddNewPonds(OrderedMap<int, Struct_MyPond>& ponds) {
  if (ponds.Count() >= long_list) return false;
  for (auto [key, pond] : ReadTable<Struct_MyPond>("MyPondData")) {
    // The table row gives only Key and LocalPointKey, so the number of open places has to come
    // from here.
    pond.MaxCount = Data().Pond_DefCount;
    ponds.Add(key, pond);
  }
  return true;
}

void DataTable::Load_MyPond_Data() {
  LoadList(MyPond_Loading_Flg, &DataTable::Save_MyPond_Data, [this] {
    files_.ReadRecords(file, MyPondData);
    return !AddNewPonds(MyPondData);
  });
}

void DataTable::Save_MyPond_Data() {
  files_.WriteRecords(file, MyPondData);
  MyPond_Loading_Flg = true;
}
