// A second camera that stays close to the fish.
#include <algorithm>

#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_fish.hpp"

void Fishing_Rod_Landing::Set_LandingFailCamera(bool f_Flg) {
  LandingFailCameraFlg = f_Flg;
  FollowFish();
  camera_->Show(f_Flg);
}

void Fishing_Rod_Landing::Set_LandingRisingCamera(bool f_Flg) {
  LandingRisingCameraFlg = f_Flg;
  FollowFish();
  camera_->Show(f_Flg);
  if (!f_Flg) return;
  pad_->Hide();
  panel_->Set_RisingCamera();
}

void Fishing_Rod_Landing::FollowFish() {
  if (!LandingFailCameraFlg && !LandingRisingCameraFlg) return;
  const Vec3 fish = fish_->Host().Position();
  const float away = LandingRisingCameraFlg ? -5.9f : -4.84f;
  camera_->SetPosition({fish.x, fish.y + 2.2f, std::max(fish.z + away, -1.2f)});
  // A fish that gets away leaves the place where it was lost.
  camera_->LookAt(LandingRisingCameraFlg ? fish : fish_->Mouth().WorldPose().at);
}
