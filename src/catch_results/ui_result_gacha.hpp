#pragma once

#include "kit/game_window.hpp"

// The card that a big fish brings.
class UI_ResultGacha : public GameWindow {
 public:
  void Btn_Con();
};
