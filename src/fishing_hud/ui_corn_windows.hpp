#pragma once

#include "kit/game_window.hpp"

// Groundbait, and how much likelier it makes big fish.
class UI_CornWindows : public GameWindow {
 public:
  void Set_RodProb(bool f_MsgFlg);  // each further rod in the water helps too
  void Set_BigFishProb2();
  float Get_BigFishProb();  // in percentage points

  void Btn_Corn();
  void Btn_Eco1();
  void Btn_Eco2();
  void Btn_Eco3();
  void Btn_PopupYes();
  void Btn_ShopExit();
  bool ShopOpenFlg = false;
};
