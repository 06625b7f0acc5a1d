// A second camera that stays close to the fish.
#include <algorithm>
#include <cmath>

#include "engine/world/camera.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_fish.hpp"
#include "rules/fish.hpp"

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
  constexpr float half_fish = 0.08f;  // of its own measure
  constexpr float room = 1.9f;        // metres from bottom to top, for a small one
  if (!LandingFailCameraFlg && !LandingRisingCameraFlg) return;
  const Vec3 fish = fish_->Host().Position();
  const float before = LandingRisingCameraFlg ? -5.9f : -4.84f;
  camera_->SetPosition({fish.x, fish.y + 2.2f, std::max(fish.z + before, -1.2f)});
  if (LandingRisingCameraFlg) return camera_->LookAt(fish);
  const Vec3 middle =
      fish_->Mouth().WorldPose().at + fish_->Host().WorldPose().Direction({0, 0, half_fish});
  camera_->LookAt(middle);
  const Struct_Fish& lost = fish_->Fish_Data;
  const float height = room * CommonScr::Get_Fish3DObjScale(lost.FishKey, lost.FishSize).x;
  const float away = Length(middle - camera_->WorldPose().at);
  camera_->Get<Camera>()->SetAngle(2 * std::atan(height / 2 / away) * 180 / pi);
}
