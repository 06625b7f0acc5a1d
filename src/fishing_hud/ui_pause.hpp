#pragma once

#include "kit/game_window.hpp"

// The menu in the middle of fishing.
class UI_Pause : public GameWindow {
 public:
  void AlarmPoint();
  // Play stands still: beneath this menu, a retry's offer or the result of a catch.
  bool PauseFlg = false;
};
