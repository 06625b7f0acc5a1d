#include "data/save/character_property.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "M025.dat";

// The row has grown twice: by the mark, and by the costumes.
constexpr int without_mark = 17, mark = 2;
constexpr size_t without_costumes = 18, all = 24;

}  // namespace

void Struct_MyChProperty::ReadStoredRow(RowReader& row) {
  if (row.Count() == without_mark + 1) row.Insert(mark, "0");
  row.Complete(without_costumes, all);
  row(*this);
}

void DataTable::Load_MyChPropertyData() {
  if (files_.ReadRecord(file, MyChPropertyData)) return;
  MyChPropertyData = {};
  Save_MyChProperty();
}

void DataTable::Save_MyChProperty() {
  files_.WriteRecord(file, MyChPropertyData);
}
