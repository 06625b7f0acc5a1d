#pragma once

#include "kit/game_window.hpp"

// The gift of the day. It opens by itself when the lobby begins, and is the player's by then.
class UI_DailyEvent : public GameWindow {
 public:
  void Created() override;
  void Start() override { TimeManager(); }
  void TimeManager();
  void Btn_Com() { OpenWindows(false); }

 protected:
  void Set_Windows() override;
};
