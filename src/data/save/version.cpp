/*
 * Compares the version of the shipped tables with the player's stored one and sets
 * VersionPatchFlg, which the raid and profile loads read afterwards.
 */
#include "data/save/version.hpp"

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/tables/table_reader.hpp"

namespace {

constexpr const char* file = "M023.dat";

}  // namespace

void DataTable::Load_MyVersion() {
  VersionPatchFlg = false;
  Struct_MyVersion shipped;
  bool known = false;
  if (!Reads(known, [&] { FirstRow("S_T_Myversion", [&](RowReader& row) { row(shipped); }); }))
    return;
  bool stored = files_.ReadRecord(file, MyVersion);
  // With 1.2 stored and 1.3 shipped the flag is set; a first start takes the shipped version
  // without it.
  if (stored && shipped.Version > MyVersion.Version) VersionPatchFlg = true;
  if (!stored || VersionPatchFlg) MyVersion = shipped;
  if (DefineData::instance->DebugPatchFlg) VersionPatchFlg = true;
  Save_MyVersion();
}

void DataTable::Save_MyVersion() {
  files_.WriteRecord(file, MyVersion);
}
