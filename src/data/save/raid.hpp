#pragma once

#include "data/record.hpp"

// The player's results of the big-fish raid of the week.
struct Struct_MyFishRaid {
  // When the raid window was last opened.
  int End_Year = 1;
  int End_Month = 1;
  int End_Day = 1;
  int End_Hour = 1;
  int End_Minutes = 1;
  // By stage and step: 0 not played, 1 played, 2 cleared.
  Numbered<Numbered<int, 5>, 5> Results;
  FIELDS(End_Year, End_Month, End_Day, End_Hour, End_Minutes, Results)
};
