/*
 * Sets the hour of the sky, at once or gliding forward over some seconds, with one change running
 * at a time.
 */
#include "fishing_scene/day_night_texture_automatically_replace.hpp"

#include <cmath>

#include "engine/engine.hpp"
#include "engine/world/sky.hpp"

COMPONENT(DayNightTextureAutomaticallyReplace);

void DayNightTextureAutomaticallyReplace::ChangeTexture(int order) {
  change_.Stop();
  Find("Sky")->Get<Sky>()->SetHour(textures.at(size_t(order)));
}

void DayNightTextureAutomaticallyReplace::SetTextBland_And_Change(int f_Val, float f_Time) {
  change_.Stop();
  StartRoutine(change_, IEnum_Change(f_Val, f_Time));
}

Routine DayNightTextureAutomaticallyReplace::IEnum_Change(int f_Val, float f_Time) {
  constexpr float hours = 4;
  auto sky = Find("Sky")->Get<Sky>();
  const float start = sky->Hour(), end = textures.at(size_t(f_Val));
  // Always forward on the circle of 4 hours: from 3 to 0 it is -3 + 4 = 1, so the sky passes from
  // 3 towards 4 and is then set to 0.
  const float ahead = end - start - hours * std::floor((end - start) / hours);
  for (float passed = 0; passed < f_Time; passed += TheEngine().time.delta) {
    sky->SetHour(start + ahead * passed / f_Time);
    co_await NextFrame();
  }
  sky->SetHour(end);
}
