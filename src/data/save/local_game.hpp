#pragma once

#include "data/record.hpp"

// What this device remembers for the player beside the profile.
struct Struct_MyLocalGameData {
  // 1 to 4: day, hour and minute when the raid's buff ends, and its kind, 0 for none. 5 to 9: year,
  // month, day, hour and minute of the last cloud save. 10: 1 while the lobby marks the luxury box.
  // 11: 1 once the window of random abilities was opened.
  Numbered<int, 20> Valum;
  FIELDS(Valum)
};
