#pragma once

#include "data/clock.hpp"
#include "kit/game_window.hpp"

// Tells of the hours in which gold or experience counts several times, and how long they last.
class UI_DayEvent : public GameWindow {
 public:
  void Created() override;
  void Update() override;
  bool Set_DayEvent();  // false while there is none, or the player looks at something else
  void Set_DayEventTime();

 private:
  int64_t SecondsLeft();

  DateTime clock_;
  double clock_set_at_ = 0;
};
