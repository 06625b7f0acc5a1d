#pragma once

#include "kit/game_window.hpp"

// The world missions, ten at a time: those whose reward waits, the one at hand, and what comes
// after it.
class UI_MissionWorld : public WindowPage {
 public:
  void Btn_ClickEvent(int mission);

 private:
  void Set_Windows() override;
  void Set_SlotInfo(Object& row, int mission);
  int Get_WorldMissionCompleteCount() const;
};
