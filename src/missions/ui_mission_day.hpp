#pragma once

#include "kit/game_window.hpp"

// The five missions of the day.
class UI_MissionDay : public WindowPage {
 public:
  void Created() override;
  void Btn_ClickEvent(int slot);

 private:
  void Set_Windows() override;
  void Set_SlotInfo(Object& row, int slot);
};
