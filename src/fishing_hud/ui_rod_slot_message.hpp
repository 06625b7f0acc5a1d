#pragma once

#include "kit/game_window.hpp"

// For players who come to the water without a rod on their rack: leads to the bag.
class UI_RodSlotMessage : public GameWindow {
 public:
  void Created() override;
  void Start() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Com();
};
