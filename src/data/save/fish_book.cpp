/*
 * Loads and saves the fish book, topping it up with table rows when it is short or the version was
 * patched.
 */
#include "data/save/fish_book.hpp"

#include "data/data_table.hpp"
#include "data/tables/table_reader.hpp"

namespace {

constexpr const char* file = "M017.dat";

}  // namespace

void AddNewRows(OrderedMap<int, Struct_S_T_FishBook>& book) {
  // Add leaves a row alone whose key is there already, so the player's sizes and collected rewards
  // stay.
  for (const auto& [key, row] : ReadTable<Struct_S_T_FishBook>("S_T_FishBook")) book.Add(key, row);
}

void DataTable::Load_MyFishBook_Data() {
  LoadList(FishBoox_Loading_Flg, &DataTable::Save_MyFishBook_Data, [this] {
    // The result isn't needed: without a file the book is short, and the count below sends it to
    // the table.
    files_.ReadRecords(file, MyFishBook);
    if (MyFishBook.Count() >= long_fish_book && !VersionPatchFlg) return true;
    AddNewRows(MyFishBook);
    return false;
  });
}

void DataTable::Save_MyFishBook_Data() {
  files_.WriteRecords(file, MyFishBook);
  FishBoox_Loading_Flg = true;
}
