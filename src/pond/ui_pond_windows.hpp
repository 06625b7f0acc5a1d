#pragma once

#include "kit/game_window.hpp"

class PondFishWindows;

// The player's ponds, one for each area, and one of them seen from within.
class UI_PondWindows : public GameWindow {
 public:
  void Created() override;
  void Start() override;
  void OpenWindows(bool f_Flg) override;
  void OpenFishWindows(bool f_Flg, int f_Key);  // one pond, or all of them again

 private:
  void Set_Windows() override;
  void Set_StageInfo(Object& row, int pond);
  void ShowPlace(Object& cell, int pond, int place);
  void BuyPlace(int pond);
};
