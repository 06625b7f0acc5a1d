#pragma once

#include "data/record.hpp"

inline constexpr int rod_places = 12;

// A place of the rod rack, with the bag keys of what is mounted there; 0 where nothing is.
struct Struct_MySetItemData {
  int Key = 0;   // 1 to 12
  int Open = 0;  // 1 once the player has this place
  int Rod = 0;
  int Bait = 0;
  int Bob = 0;
  int Line = 0;
  int Hook = 0;
  int KemiDay = 0;    // light stick of the day
  int KemiNight = 0;  // and of the night
  FIELDS(Key, Open, Rod, Bait, Bob, Line, Hook, KemiDay, KemiNight)
};
