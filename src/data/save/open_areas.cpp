/*
 * Loads and stores the record of opened map areas; without a readable file it starts with stage 1
 * open and writes that at once.
 */
#include "data/save/open_areas.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "M003.dat";

}  // namespace

void DataTable::Load_MyOpenLocalPosition() {
  MyOpenLocalPosition_Flg = false;
  if (!files_.ReadRecord(file, MyOpenLocalPosition)) {
    MyOpenLocalPosition = {};
    MyOpenLocalPosition.Stage[1] = 1;
    Save_MyOpenLocalPosition();
  }
  MyOpenLocalPosition_Flg = true;
}

void DataTable::Save_MyOpenLocalPosition() {
  files_.WriteRecord(file, MyOpenLocalPosition);
}
