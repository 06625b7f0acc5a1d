/*
 * Loads and stores the rivals of the two rally games, with one file for each game and field. The
 * index runs from 1 to 4, while the file names are counted from 0.
 */
#include "data/save/rallies.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* big_fish_files[] = {"M004.dat", "M005.dat", "M006.dat", "M007.dat"};
constexpr const char* max_count_files[] = {"M008.dat", "M009.dat", "M010.dat", "M011.dat"};

}  // namespace

void DataTable::Load_S_T_RallyGame_BigFish_Data(int f_Index) {
  auto& field = Rally_Game_BigFish_Data[f_Index];
  // The result isn't used: after a failed read the field keeps the entries it had before.
  files_.ReadRecords(big_fish_files[f_Index - 1], field);
}

void DataTable::Save_S_T_RallyGame_BigFish_Data(int f_Index) {
  const auto& field = Rally_Game_BigFish_Data[f_Index];
  files_.WriteRecords(big_fish_files[f_Index - 1], field);
}

void DataTable::Load_S_T_RallyGame_MaxCount_Data(int f_Index) {
  auto& field = Rally_Game_MaxCount_Data[f_Index];
  files_.ReadRecords(max_count_files[f_Index - 1], field);
}

void DataTable::Save_S_T_RallyGame_MaxCount_Data(int f_Index) {
  const auto& field = Rally_Game_MaxCount_Data[f_Index];
  files_.WriteRecords(max_count_files[f_Index - 1], field);
}
