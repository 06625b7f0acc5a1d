#include "data/save/fish_book.hpp"

#include "data/data_table.hpp"
#include "data/tables/table_reader.hpp"

namespace {

constexpr const char* file = "M017.dat";
constexpr size_t long_list = 66;  // a shorter one takes in what the game has added

}  // namespace

void DataTable::Load_MyFishBook_Data() {
  LoadList(FishBoox_Loading_Flg, &DataTable::Save_MyFishBook_Data, [this] {
    files_.ReadRecords(file, MyFishBook);
    if (MyFishBook.Count() >= long_list && !VersionPatchFlg) return true;
    for (const auto& [key, row] : ReadTable<Struct_S_T_FishBook>("S_T_FishBook"))
      MyFishBook.Add(key, row);
    return false;
  });
}

void DataTable::Save_MyFishBook_Data() {
  files_.WriteRecords(file, MyFishBook);
  FishBoox_Loading_Flg = true;
}
