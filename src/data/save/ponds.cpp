#include "data/save/ponds.hpp"

#include "data/data_table.hpp"
#include "data/tables/table_reader.hpp"

namespace {

constexpr const char* file = "M014.dat";
constexpr size_t long_list = 26;  // a shorter one takes in what the game has added

}  // namespace

void DataTable::Load_MyPond_Data() {
  LoadList(MyPond_Loading_Flg, &DataTable::Save_MyPond_Data, [this] {
    files_.ReadRecords(file, MyPondData);
    if (MyPondData.Count() >= long_list) return true;
    for (auto [key, pond] : ReadTable<Struct_MyPond>("MyPondData")) {
      pond.MaxCount = Pond_DefCount;
      MyPondData.Add(key, pond);
    }
    return false;
  });
}

void DataTable::Save_MyPond_Data() {
  files_.WriteRecords(file, MyPondData);
  MyPond_Loading_Flg = true;
}
