#pragma once

#include "data/record.hpp"
#include "engine/base/ordered_map.hpp"

struct PondFish {
  int Key = 0;  // 0 where the place is empty
  int Exp = 0;  // how far it has grown
  float Size = 0;
  int Grade = 0;
  int Year = 0;  // its growth is counted from this hour on
  int Month = 0;
  int Day = 0;
  int Hour = 0;
  FIELDS(Key, Exp, Size, Grade, Year, Month, Day, Hour)
};

// The pond of an area, with the fish that the player kept there.
struct Struct_MyPond {
  int Key = 0;
  int LocalPointKey = 0;  // the area whose name and picture it shows
  int MaxCount = 0;       // open places
  Numbered<PondFish, 8> Fish;
  Numbered<int, 8> Fish_New;  // 1 until the player has looked at the fish
  FIELDS(Key, LocalPointKey, MaxCount, Fish, Fish_New)

  void ReadTableRow(RowReader& row) { row(Key, LocalPointKey); }
};

// A short list takes in the ponds that the game has added since. False if it is a long one.
bool AddNewPonds(OrderedMap<int, Struct_MyPond>& ponds);
