#pragma once

#include "data/vocabulary.hpp"

struct Struct_Fish;
struct Struct_FishType;

// What a landed fish brings its player.
namespace CatchWorth {

// What raises or halves it at the hour of its landing. That counts until its sale, however long the
// player looks at it.
struct Terms {
  int holder_percent = 0;  // of who holds one of the first places in an area's size records
  int gold_times = 1, exp_times = 1;  // in an event
  bool half = false;                  // by automatic fishing without paid time
};

int EventTimes(DayEvent event);  // 1 while it isn't on

// Automatic fishing without paid time earns half.
int Share(int amount, bool half);

int HolderPlace(int holder_percent);               // 1 to 3; 0 is none of them
int HolderPart(float amount, int holder_percent);  // rounded up
int LandingGold(const Struct_Fish& fish, int holder_percent);
int SaleGold(const Struct_Fish& fish, int holder_percent, int event_times);
int Experience(const Struct_Fish& fish, int event_times);
int RecordGold(const Struct_Fish& fish);
int ComboGold(int hits);

// The records of a kind in an area after a catch, and what is new about them.
struct Records {
  float spot = 0, mine = 0;
  bool first = false;      // of this kind in the area
  bool own_best = false;   // over all areas
  bool spot_best = false;  // in this area only
  bool Any() const { return first || own_best || spot_best; }
};
Records Compare(const Struct_FishType& before, float own_best, float size);

}  // namespace CatchWorth
