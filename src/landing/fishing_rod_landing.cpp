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

// to be built
void Fishing_Rod_Landing::Set_Fishing_Rod_Landing(Vec3 /*f_Vect*/, int /*f_Type*/) {}
void Fishing_Rod_Landing::LandingFail_Mode() {}
void Fishing_Rod_Landing::LandingFail() {}
void Fishing_Rod_Landing::Set_LandingFailCamera(bool /*f_Flg*/) {}
void Fishing_Rod_Landing::PutAway() {}
void Fishing_Rod_Landing::Set_LandingRisingCamera(bool /*f_Flg*/) {}
void Fishing_Rod_Landing::FishRisingMoveSound() {}
void Fishing_Rod_Landing::Set_RisingfontPoint() {}
void Fishing_Rod_Landing::Set_RisingFishEffect() {}
void Fishing_Rod_Landing::Set_RisingBackPoint() {}
