#pragma once

#include "kit/game_window.hpp"

// The events of each day, told by the guide. The third is for players in Korea.
class UI_GameEvent : public GameWindow {
 public:
  void Created() override;
  void Start() override;

 private:
  void Set_Windows() override;
  void Btn_Ok() { OpenWindows(false); }
  void ShowGuide();
};

// What beginners get up to certain levels.
class UI_LevelEvent : public GameWindow {
 public:
  void Created() override;

 private:
  void Set_Windows() override;
  void Btn_PopupExit() { OpenWindows(false); }
};
