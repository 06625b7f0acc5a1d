#pragma once

#include "kit/game_window.hpp"

// The achievements, each with the step at hand and a star for every one whose reward was claimed.
class UI_AchieveWindows : public GameWindow {
 public:
  void OpenWindows(bool f_Flg) override;
  void Btn_ClickEvent(int achievement);

 private:
  void Set_Windows() override;
  void Set_StageInfo(Object& row, int achievement);
  void Ani_Star(int row);
};
