#pragma once

#include <set>
#include <string>
#include <string_view>

#include "engine/base/geometry.hpp"

// Somebody who plays for the first time, by taps alone. Taps the finger's place, the guide's words
// and whatever is orange, and closes what has nothing orange; gives up lost fish, takes rubbish out
// of the water, casts wherever a cone hangs, looks at the bob that moves, strikes when the ring is
// green, and pulls against the fish, but lets go before the line breaks.
class Newcomer {
 public:
  void Act();  // what he does in a quarter of a second

  // Who takes his time reads all that appears before he goes on, and misses every third bite.
  bool takes_his_time = false;
  // Who has learned the game doesn't strike as soon as the ring is green.
  bool waits_for_the_best_moment = false;

  static inline std::string touched;  // last

 private:
  bool Reads();
  bool HoldsStick();
  static bool TapOrange();
  bool Strikes();
  static bool Casts();
  bool held_ = false;
  std::set<std::string> shown_, known_;  // texts
  float letters_to_read_ = 0;
  int bites_ = 0;  // that he has seen
  bool bites_now_ = false;
};
