// A second camera that stays close to a fish that gets away.
#include <algorithm>
#include <cmath>

#include "engine/world/camera.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"

void Fishing_Rod_Landing::Set_LandingFailCamera(bool f_Flg) {
  camera_->Show(f_Flg);
  FollowFish();
}

// It is seen as large, however far off it is by then.
void Fishing_Rod_Landing::FollowFish() {
  constexpr float room = 1.6f;  // from bottom to top, in its lengths
  if (!camera_->Shown()) return;
  const Vec3 fish = fish_->Host().Position();
  camera_->SetPosition({fish.x, fish.y + 2.2f, std::max(fish.z - 4.84f, -1.2f)});
  camera_->LookAt(fish_->Middle());
  const float away = Length(fish_->Middle() - camera_->WorldPose().at);
  const float half = room * fish_->Length() / 2;
  camera_->Get<Camera>()->SetAngle(2 * std::atan(half / away) * 180 / pi);
}
