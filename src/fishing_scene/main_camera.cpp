#include "fishing_scene/main_camera.hpp"

#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_main.hpp"

COMPONENT(MainCamera);

namespace {

// The x of any point within a ball.
float AwayInBall() {
  Vec3 point;
  do {
    Random& luck = TheEngine().random;
    point = {luck.Real(-1, 1), luck.Real(-1, 1), luck.Real(-1, 1)};
  } while (Length(point) > 1);
  return point.x;
}

}  // namespace

bool MainCamera::Configure(std::string_view name, std::string_view value) {
  if (name == "shakeAmount") return Text::TryFloat(value, shakeAmount);
  if (name == "decreaseFactor") return Text::TryFloat(value, decreaseFactor);
  return false;
}

void MainCamera::SetCameraShake(float f_Time) {
  orginalPos = left_at_ = Host().WorldPose().at;
  Shake = f_Time;
}

// On real time, or a pause would hold the camera in the middle of it.
void MainCamera::UpdateShake() {
  if (Shake <= 0) return;
  Shake -= TheEngine().time.real_delta * decreaseFactor;
  const Vec3 now = Host().WorldPose().at;
  if (now != left_at_) {  // on its way to a bob or back, which a shake must not end
    orginalPos = left_at_ = now;
    return;
  }
  const float away = AwayInBall() * shakeAmount;
  Host().SetWorldPosition(Shake > 0 ? Vec3{orginalPos.x + away, now.y, now.z}
                                    : The<FishingMain>()->MainCameraOrgPos);
  left_at_ = Host().WorldPose().at;
}
