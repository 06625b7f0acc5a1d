#include "landing/fishing_rod_landing.hpp"

#include "bag/info_rod_set.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "rules/random.hpp"

COMPONENT(Fishing_Rod_Landing);

void Fishing_Rod_Landing::CreateFishData(int f_Point, bool f_BigHitFlg) {
  CommonScr::Init_Random();
  if (auto popup = The<UI_InfoRodSet>()) popup->bonuses.Get_AllRodData();
  if (auto main = The<FishingMain>()) circumstances.tutorial = main->TutorialGameFlg;
  FishCreation::CreateFishData(f_Point, f_BigHitFlg);
}
