#pragma once

#include "data/save/auto_options.hpp"
#include "fishing_scene/fishing_mode.hpp"
#include "kit/game_window.hpp"

// Automatic fishing: what the player lets it do, and the hand that does it.
class UI_AutoPlay : public GameWindow {
 public:
  void OpenBtnAuto(bool f_Flg);
  void Btn_Auto();
  void OpenOptionWindows(bool f_Flg);

  bool Get_AutoItemFlg() const;  // its time is paid for
  bool Get_AutoFlg() const { return AutoOption.AutoPlay; }
  bool Get_GoldEcoSum50() const;  // it plays without, so that a catch brings half

  Struct_AutoOptin AutoOption;
  Struct_FishingMode AutoMode = Struct_FishingMode::None;  // what it is about
};
