#pragma once

#include "kit/game_window.hpp"

// The painted map of the first areas, with its page.
class UI_World : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Back();
};

// Scrolls from area to area. One that the player's level doesn't reach can be opened early.
class UI_WorldPage : public GameWindow {
 public:
  void Created() override;
  void Update() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Stage(Object& f_Obj);
  void Btn_PopupYes();

  bool ArrowFlg = false;  // arrows tell which way the map goes on

 private:
  void Set_Windows() override;
  void Set_WorldPage();
  Routine CashMapOpen();
  void ShowArrows();

  float scrolled_ = 0;
  bool dragged_ = false;
};
