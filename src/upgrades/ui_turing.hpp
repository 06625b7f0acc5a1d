#pragma once

#include "kit/game_window.hpp"

// What is being tuned, as a page of the bag's window.
class UI_Turing : public WindowPage {
 public:
  void Created() override;
  void Btn_Slot(int slot);

 protected:
  void Set_Windows() override;
};
