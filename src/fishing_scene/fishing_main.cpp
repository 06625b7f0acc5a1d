/*
 * Answers what other parts of the scene ask about the state of fishing, from the mode, the bobs
 * and the clock, and changes nothing.
 */
#include "fishing_scene/fishing_main.hpp"

#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/stage_time_manager.hpp"

std::optional<bool> FishingMain::Get_TimeDay() const {
  return The<StageTimeManager>()->Get_TimeDay();
}

bool FishingMain::IsCast(int point) const {
  const auto* bob = The<Fishing_Bob2>()->BobData_Dic.Find(point);
  // Flg holds from Set_Bob to Del_BobObj; Rod_OnItsWay also counts a place without it.
  return (bob && bob->Flg) || Rod_OnItsWay[point];
}

bool FishingMain::ShowsCatch() const {
  return FishingMode == Struct_FishingMode::RisingView || FishingMode == Struct_FishingMode::Result;
}

bool FishingMain::HoldsClock() const {
  return IsFightOrLost(FishingMode);
}
