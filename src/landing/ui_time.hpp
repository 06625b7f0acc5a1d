#pragma once

#include "kit/game_window.hpp"

// How long the fight may still last.
class UI_Time : public GameWindow {
 public:
  void OpenWindows(bool f_Flg) override;
  std::string Get_LandingTimeInfo() const;  // how long it took, for the catch's proof
  bool TimeStopFlg = false;                 // the tutorial explains something

 protected:
  void Set_Windows() override;

 private:
  std::string Get_LandingTimeText() const;
  void ShowTime();
  Routine IEnum_PlayTime();

  float Total_FishLadndingTime = 0;  // left, in whole seconds
  bool TimeSoundFlg = false;         // the last seconds have been announced
  RoutineHandle count_;
};
