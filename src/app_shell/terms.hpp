#pragma once

#include "kit/game_window.hpp"

// The terms of use, which players in Korea accept before their first game; for all others they
// count as accepted.
class UI_Terms : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Check1() { Flip(Check1_Flg); }
  void Btn_Check2() { Flip(Check2_Flg); }
  void Btn_Com();
  void Btn_Link1();
  void Btn_Link2();

  bool Check1_Flg = false, Check2_Flg = false;

 protected:
  void Set_Windows() override;

 private:
  void Flip(bool& box);
  void Button_Com_Active();
};
