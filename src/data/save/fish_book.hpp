#pragma once

#include "data/record.hpp"
#include "engine/base/ordered_map.hpp"

struct BookFish {
  int Key = 0;
  int Grade = 0;
  FIELDS(Key, Grade)
};

// A row of the fish book: three fish of an area, each to be caught at its grade.
struct Struct_S_T_FishBook {
  int Key = 0;
  int StageKey = 0;  // area
  int Step = 0;      // 1 to 3 within the area
  Numbered<BookFish, 3> Fish;
  int RwdIdx = 0;  // the reward for all three
  int RwdCount = 0;
  int RwdFlg = 0;               // 1 once it was collected
  Numbered<float, 3> FishSize;  // the largest landed, in cm; 0 while there is none
  Numbered<int, 3> NewFish;     // 1 newly caught, 2 looked at
  FIELDS(Key, StageKey, Step, Fish, RwdIdx, RwdCount, RwdFlg, FishSize, NewFish)

  void ReadTableRow(RowReader& row) { row(Key, StageKey, Step, Fish, RwdIdx, RwdCount); }
};

// A shorter book takes in the rows that the game has added since.
inline constexpr size_t long_fish_book = 66;
void AddNewRows(OrderedMap<int, Struct_S_T_FishBook>& book);
