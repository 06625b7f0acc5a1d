#pragma once

#include "kit/game_window.hpp"

// Shows a newcomer where to lead the fish: a small stick, and the way in which to pull it.
class UI_LandingArrow : public GameWindow {
 public:
  void Start() override;
  void Update() override;
  void OpenWindows(bool f_Flg) override;  // for the mode at hand

 private:
  void SetArrowAnimation(bool f_Flg, int f_Direct);  // to the right, or 0 to the left; or let go
  void MoveKnob(Vec3 place, float turn);             // degrees
  Routine IEnum_Set_LandingPlayStick();
  Routine IEnum_Set_RisingPlayStick();

  bool arrows_ = true;
  RoutineHandle guide_;
};
