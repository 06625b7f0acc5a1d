#pragma once

#include <array>

#include "engine/scene/component.hpp"

// The hour over a landscape: one of four skies, or the way from one to the next.
class DayNightTextureAutomaticallyReplace : public Component {
 public:
  void ChangeTexture(int order);                          // at once
  void SetTextBland_And_Change(int f_Val, float f_Time);  // over so many seconds

  // The hours of the sky by day, in the evening, at night and at dawn, see Sky::SetHour. Bad
  // weather has the same for all.
  std::array<float, 4> textures{0, 1, 2, 3};

 private:
  Routine IEnum_Change(int f_Val, float f_Time);
  RoutineHandle change_;
};
