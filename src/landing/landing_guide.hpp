#pragma once

#include "landing/line_tension.hpp"

// What a good angler does next: he pulls away from the side on which the fish is, and lets go for a
// moment before the line breaks. It knows no scene.
class LandingGuide {
 public:
  enum class Advice { LetGo, PullLeft, PullRight };

  // For a frame. line_holds is how long the line bears to be full.
  Advice Next(const LineTension& line, float line_holds, bool fish_is_left, float seconds);

 private:
  float rested_ = 0;  // seconds, while it tells to let go
};
