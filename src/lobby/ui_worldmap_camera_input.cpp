#include "lobby/ui_worldmap_camera_input.hpp"

#include <algorithm>
#include <cmath>

#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/world.hpp"
#include "kit/scene_news.hpp"
#include "tutorial/ui_tutorial_game.hpp"

COMPONENT(UI_WorldmapCameraInput);

namespace {

// From here all of the map can be seen, and nothing beyond it.
constexpr float left = -18.2f, right = 22.3f, near = -64.7f, far = -4.9f;
constexpr float tap_reach = 10;  // units that a finger may move in a tap

}  // namespace

void UI_WorldmapCameraInput::Created() {
  SceneNews::instance->map_follows_drags.Reach(*this, &UI_WorldmapCameraInput::Set_CameraMoveFlg);
}

void UI_WorldmapCameraInput::Start() {
  firstCameraPosition = lastCameraPosition = Host().Position();
  lastCameraRotation = Host().Rotation();
}

bool UI_WorldmapCameraInput::Configure(std::string_view name, std::string_view value) {
  if (name == "panSpeed") return Text::TryFloat(value, panSpeed);
  return name == "panDrag" && Text::TryFloat(value, panDrag);
}

void UI_WorldmapCameraInput::Update() {
  if (ShowsThePicture())
    MoveCamera();
  else
    velocity_ = {}, isPanning = false;
}

bool UI_WorldmapCameraInput::ShowsThePicture() const {
  auto shown = TheEngine().world.ShownCamera();
  return shown && &shown->Host() == &Host();
}

bool UI_WorldmapCameraInput::Dragged() const {
  const Vec2 moved = TheEngine().screen.Pointer() - mouseOrigin;
  return isPanning && std::hypot(moved.x, moved.y) > tap_reach;
}

void UI_WorldmapCameraInput::MoveCamera() {
  auto tutorial = The<UI_TutorialGame>();
  Vec3 push;
  if (useCamera && CameraMoveFlg && !(tutorial && tutorial->TutorialFlg)) {
    const Screen& screen = TheEngine().screen;
    if (screen.Released() || screen.Pressed()) {
      mouseOrigin = screen.Pointer();
      isPanning = screen.Held();
    }
    if (isPanning) {
      const Vec2 moved = screen.Pointer() - mouseOrigin, size = screen.Size();
      const Pose pose = Host().WorldPose();
      push = pose.right * (-panSpeed * moved.x / size.x) + pose.up * (-panSpeed * moved.y / size.y);
    }
  }
  Glide(push);
}

// The camera keeps its height, and stops where the map ends.
void UI_WorldmapCameraInput::Glide(Vec3 acceleration) {
  const float seconds = TheEngine().time.delta;
  velocity_ = (velocity_ + acceleration * seconds) * std::max(0.0f, 1 - panDrag * seconds);
  velocity_.y = 0;
  constexpr float slowest = 0.05f;
  if (Length(velocity_) < slowest) {
    velocity_ = {};
    return;
  }
  const Vec3 from = Host().Position();
  Vec3 to = from + velocity_ * seconds;
  auto stop = [](float& place, float& speed, float least, float most) {
    if (place >= least && place <= most) return;
    place = std::clamp(place, least, most);
    speed = 0;
  };
  stop(to.x, velocity_.x, left, right);
  stop(to.z, velocity_.z, near, far);
  Host().SetPosition(to);
}

void UI_WorldmapCameraInput::SetUse(bool use, bool forceSetFirstPosition) {
  if (use) {
    useCamera = true;
    Host().SetPosition(lastCameraPosition);
    Host().SetRotation(lastCameraRotation);
  } else {
    Unuse();
    velocity_ = {};
  }
  if (forceSetFirstPosition) Host().SetPosition(firstCameraPosition);
}

void UI_WorldmapCameraInput::Unuse() {
  useCamera = false;
  lastCameraPosition = Host().Position();
  lastCameraRotation = Host().Rotation();
}
