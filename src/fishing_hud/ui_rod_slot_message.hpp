#pragma once

#include "kit/game_window.hpp"

class UI_RodSlotMessage : public GameWindow {
 public:
  void Btn_Com();
};
