/*
 * A page with one card, whose button claims the reward.
 */
#pragma once

#include "kit/game_window.hpp"

// The day's special mission.
class UI_MissionSpecial : public WindowPage {
 public:
  void Created() override;
  void Btn_ClickEvent();

 private:
  void Set_Windows() override;
};
