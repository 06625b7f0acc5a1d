#pragma once

#include "kit/game_window.hpp"

// The chain of perfect strikes. The seventh in a row brings a big hit.
class UI_PerfectCham : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;

  float Get_PerfectMaxTime() const;  // from when on in the bite a strike is perfect
  void Set_AddPerfacChamCount();
  void Set_TimeCount(bool f_Flg, float f_MyTime);  // when the strike came

  void Invoke_OpenWindows();                              // closes, and opens 2 seconds later
  void ClosePerfectChamTime();                            // 2 seconds from now
  void OpenPerfectCham(int f_Type, bool f_CamerBackFlg);  // 1 over the water, 2 beside a bob
  int PerfecChamCount = 0;

 private:
  void Btn_Icon();
  void OpenMessgeBox(bool f_Flg);
  void Set_PerfectChame();
  Routine IEnum_OpenLater(bool open);

  bool MessageFlg = false;
  RoutineHandle later_;
};
