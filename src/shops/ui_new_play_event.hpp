#pragma once

#include "kit/game_window.hpp"

// A pack for players of the first levels. The lobby offers it each time it begins, until it is
// taken.
class UI_NewPlayEvent : public GameWindow {
 public:
  void Created() override;
  void Start() override { OpenWindows(true); }
  void OpenWindows(bool f_Flg) override;
  void Btn_Accept();
  void Btn_Exit();  // asks first

 private:
  void Set_Windows() override;
  void Leave() { OpenWindows(false); }
};
