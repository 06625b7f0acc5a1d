#include "rules/ponds.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"

void CommonScr::Set_Pond_Data(int f_Key, int f_Colum, int f_Valum, float f_Size, int f_Grade) {
  DataTable& data = *DataTable::instance;
  Struct_MyPond& pond = data.MyPondData.At(f_Key);
  if (f_Colum < 1 || f_Colum > pond.Fish.Count()) return;
  auto& fish = pond.Fish[f_Colum];
  fish = {.Key = f_Valum, .Size = f_Size, .Grade = f_Grade};
  if (f_Valum > 0) {
    const DateTime& now = InterNetDateTime();
    fish.Year = now.Year();
    fish.Month = now.Month();
    fish.Day = now.Day();
    fish.Hour = now.Hour();
  }
  pond.Fish_New[f_Colum] = f_Valum > 0;
  data.Save_MyPond_Data();
}
