#pragma once

#include "kit/game_window.hpp"

// The page on which luxury keys are made, some at a time. The player has them at the press; what
// follows only shows it.
class UI_LuxuryKeys : public WindowPage {
 public:
  void Created() override;
  void Btn_LuxuryKeyCount(int f_Count);
  void Btn_LuxuryKey_Make();

  static std::string CountText(int count);  // "Luxury keys: 34"

 protected:
  void Set_Windows() override;

 private:
  void ShowShops();
  void ShowCosts();
  Routine IEnum_Btn_LuxuryKey_Make();
  int LuxuryKey_Count = 1;
  RoutineHandle making_;
};
