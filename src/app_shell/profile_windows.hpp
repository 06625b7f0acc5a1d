#pragma once

#include "kit/game_window.hpp"

// The player's card: level, premium level, materials, the biggest fish.
class UI_ProfileWindows : public GameWindow {
 public:
  void Created() override;
  void Start() override { OpenWindows(false); }
  void OpenWindows(bool f_Flg) override;
  void Set_Info();
  void BtnPremiar();

 protected:
  void Set_Windows() override { Set_Info(); }

 private:
  void ShowPremium();
  void ShowLevel();
  void ShowMaterials();
  void ShowBiggestFish();
};

// What each of the fifteen premium levels brings.
class UI_PremierDesc : public GameWindow {
 protected:
  void Set_Windows() override;

 private:
  void Set_Prob(Object& row, int f_Index, int f_DescIndex);
};
