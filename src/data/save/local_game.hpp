#pragma once

#include "data/record.hpp"

// What stands where in the cells below.
enum LocalGameCell {
  RaidBuffDay = 1,  // the raid's buff: when it ends,
  RaidBuffHour,
  RaidBuffMinute,
  RaidBuffKind,   // and its kind, 0 for none
  CloudSaveYear,  // the last save to the cloud
  CloudSaveMonth,
  CloudSaveDay,
  CloudSaveHour,
  CloudSaveMinute,
  LuxuryBoxMark,  // 1 while the lobby marks the luxury box
  AbilitiesSeen,  // 1 once the window of random abilities was opened
  RaidBuffMonth,  // 0 in older files
};

// What this device remembers for the player beside the profile.
struct Struct_MyLocalGameData {
  Numbered<int, 20> Valum;
  FIELDS(Valum)
};
