#pragma once

#include "kit/game_window.hpp"

// How long the fight may still last.
class UI_Time : public GameWindow {
 public:
  std::string Get_LandingTimeInfo() const;  // how long it took, for the catch's proof
  bool TimeStopFlg = false;                 // the tutorial explains something
};
