/*
 * Loads and saves the largest fish of each kind in each area. The file names no area, only the
 * line's place tells it, so saving must write area after area with 86 lines for each.
 */
#include "data/save/fish_sizes.hpp"

#include "data/data_table.hpp"

namespace {

constexpr const char* file = "M012.dat";
constexpr int all_lines = RecordStageCount * RecordFishCount;

struct Sizes {
  Numbered<Struct_RecordFishSize, RecordStageCount> areas;
  int lines = 0;
};

}  // namespace

void DataTable::Load_MyRecordFishSize_Data() {
  RecordFish_Loading_Flg = false;
  Sizes sizes;
  files_.ReadRows(file, sizes, [](RowReader& row, Sizes& read) {
    // Lines beyond the 2236 known ones would lead to an area 27, so they are passed over.
    if (read.lines == all_lines) return;
    Struct_FishType fish;
    row(fish);
    read.areas[read.lines / RecordFishCount + 1].LocalStage[fish.FishType] = fish;
    read.lines++;
  });
  MyRecordFishSize_Data = sizes.areas;
  // A file from before the newest areas ends sooner.
  FinishLoad(RecordFish_Loading_Flg, sizes.lines == all_lines,
             [this] { Save_My_RecordFishSize_Data(); });
}

void DataTable::Save_My_RecordFishSize_Data() {
  std::string text;
  for (const Struct_RecordFishSize& area : MyRecordFishSize_Data)
    for (const Struct_FishType& fish : area.LocalStage) WriteRow(text, fish);
  files_.WriteText(file, text);
  RecordFish_Loading_Flg = true;
}
