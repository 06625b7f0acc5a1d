#pragma once

#include "engine/scene/component.hpp"
#include "engine/scene/signal.hpp"
#include "fishing_scene/fishing_mode.hpp"

// The day at the water. Its clock goes while the player waits for a fish or fights one; sky, sun
// and water follow it. Raids, rallies and challenges have an hour that stays.
class StageTimeManager : public Component {
 public:
  void Set_TimeData();  // begins the day of the area where the player fishes
  void Update() override;

  bool Get_TimeDay() const;  // for all that distinguishes only day and night
  Enum_TimeState Get_GameTimeMode() const { return GameTime_Mode; }

  // The fish feed twice a day: 1 or 2 while they do, else 0.
  int Feeding() const;
  Signal<bool> feeding_changed;

  float DayTime = 0;  // seconds since the day began; a phase begins whenever this has reached it
  float Time_Evening = 0, Time_Night = 0, Time_Dawn = 0;
  float TotalDayNightTime = 0;

 private:
  bool Runs() const;
  Enum_TimeState PhaseNow() const;
  void Begin(Enum_TimeState phase);
  Routine LightIntensity(float f_End, float f_Time);

  bool SetFlg = false;  // there is a day at all
  Enum_TimeState GameTime_Mode = Enum_TimeState::Day;
  bool feeding_ = false;
  float FTimeFeed1Start = 0, FTimeFeed1End = 0, FTimeFeed2Start = 0, FTimeFeed2End = 0;
  RoutineHandle light_change_;
};
