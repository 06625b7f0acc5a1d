#pragma once

#include "kit/game_window.hpp"

// The power button: a perfect strike gives one press of it.
class UI_ComboAttack : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_ComboAttack();
};
