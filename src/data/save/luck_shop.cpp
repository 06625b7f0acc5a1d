/*
 * Loads and saves the luck shop's record, starting from defaults when none can be read. Here the
 * load raises the flag itself, as saving doesn't.
 */
#include "data/save/luck_shop.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "M028.dat";

}  // namespace

void DataTable::Load_MyLuckShop_Data() {
  MyLuckShop_Flg = false;
  MyLuckShop = {};
  if (!files_.ReadRecord(file, MyLuckShop)) Save_MyLuckShop_Data();
  MyLuckShop_Flg = true;
}

void DataTable::Save_MyLuckShop_Data() {
  files_.WriteRecord(file, MyLuckShop);
}
