#pragma once

#include "bag/bag_modes.hpp"
#include "kit/game_window.hpp"

// The window around the player's things and the shop for them, with its tabs.
class UI_MybagWindows : public GameWindow {
 public:
  void OpenWindows(bool f_Flg, MyBagTabMode f_Mode);
  void Btn_Back();
  void Btn_MyBag();
  void Btn_MailBox();
  void Btn_NormalShop();
  void Btn_PackageShop();
};
