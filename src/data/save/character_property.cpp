#include "data/save/character_property.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "M025.dat";
constexpr size_t without_costumes = 18, all = 24;

void ReadProperty(RowReader& row, Struct_MyChProperty& property) {
  row.Complete(without_costumes, all);
  row(property);
}

}  // namespace

void DataTable::Load_MyChPropertyData() {
  if (files_.ReadRows(file, MyChPropertyData, ReadProperty)) return;
  MyChPropertyData = {};
  Save_MyChProperty();
}

void DataTable::Save_MyChProperty() {
  files_.WriteRecord(file, MyChPropertyData);
}
