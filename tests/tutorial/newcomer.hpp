#pragma once

#include <string_view>

#include "engine/base/geometry.hpp"

// Somebody who plays for the first time, by taps alone. Taps the finger's place, the guide's words
// and whatever is orange, and closes what has nothing orange; takes rubbish out of the water, casts
// wherever a cone hangs, looks at the bob that moves, strikes when the ring is green, and pulls
// against the fish, but lets go before the line breaks.
class Newcomer {
 public:
  void Act();  // what he does in a quarter of a second

 private:
  bool HoldsStick();
  static bool TapOrange();
  static bool Strikes();
  static bool Casts();
  bool held_ = false;
};
