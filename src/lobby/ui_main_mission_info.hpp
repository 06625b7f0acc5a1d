#pragma once

#include "kit/game_window.hpp"

// The main mission: a banner, and the card that it opens.
class UI_MainMissionInfo : public GameWindow {
 public:
  void Btn_Mission();
  void Btn_Exit();
  bool OpenInfoFlg = false;
};
