#pragma once

#include "bag/bag_modes.hpp"
#include "kit/game_window.hpp"

// What the player owns.
class UI_MyBag : public GameWindow {
 public:
  void Set_MyBagMode(MyBagMode f_Mode, bool f_ScrollFlg, int f_MyItemKey);
  void Btn_Rod();
  void Btn_Bait();
  void Btn_Props();
  void Btn_Use();
};
