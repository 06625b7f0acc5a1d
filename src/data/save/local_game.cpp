/*
 * Loads and saves the device's own record; if it can't be read, the defaults take its place and
 * are written at once.
 */
#include "data/save/local_game.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "M022.dat";

}  // namespace

void DataTable::Load_MyLocalGameData() {
  if (files_.ReadRecord(file, MyLocalGameData)) return;
  MyLocalGameData = {};
  Save_MyLocalGameData();
}

void DataTable::Save_MyLocalGameData() {
  files_.WriteRecord(file, MyLocalGameData);
}
