#pragma once

#include "kit/game_window.hpp"

// The painted page of an area, with three places to fish at.
class UI_LocalPage : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Stage(Object& f_Obj);
  void Set_Info(int f_Index);  // chooses a place by its stage
  void Btn_Go();

 private:
  void Set_Windows() override;
  void Open_RecordWindows();
  void OpenStartPopUp(bool f_Flg);
  Routine IEnum_Start();

  int NowPointMapIndex = 0;  // where the player was when it opened
};

// What there is to know about one place.
class UI_Point_Popup : public GameWindow {
 public:
  using GameWindow::OpenWindows;
  void OpenWindows(bool f_Flg, int f_Index);

 private:
  void Set_Info(int f_Index);
};
