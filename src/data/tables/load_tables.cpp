#include "data/data_table.hpp"
#include "data/tables/table_reader.hpp"

void DataTable::Load_S_T_Exp_Data() {
  LoadTable("S_T_Exp", Shape::Waiting, Exp_Loading_Flg,
            [this](auto table) { ReadTable(table, S_T_Exp_Data); });
}
