// A second camera that stays close to the fish.
#include <algorithm>
#include <cmath>

#include "engine/world/camera.hpp"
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

// The one that gets away is seen as large, however far off it is by then.
void Fishing_Rod_Landing::FollowFish() {
  constexpr float room = 1.6f;  // from bottom to top, in its lengths
  if (!LandingFailCameraFlg && !LandingRisingCameraFlg) return;
  const Vec3 fish = fish_->Host().Position();
  const float before = LandingRisingCameraFlg ? -5.9f : -4.84f;
  camera_->SetPosition({fish.x, fish.y + 2.2f, std::max(fish.z + before, -1.2f)});
  if (LandingRisingCameraFlg) return camera_->LookAt(fish);
  camera_->LookAt(fish_->Middle());
  const float away = Length(fish_->Middle() - camera_->WorldPose().at);
  const float half = room * fish_->Length() / 2;
  camera_->Get<Camera>()->SetAngle(2 * std::atan(half / away) * 180 / pi);
}
