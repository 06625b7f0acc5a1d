/*
 * Moves the camera over the flat map at height zero while a finger drags it, and lets it glide on
 * afterwards. Update runs MoveCamera while this camera makes the picture; Follow measures a
 * velocity and Glide uses it up. Both move through MoveTo, which keeps the limits.
 */
#include "lobby/ui_worldmap_camera_input.hpp"

#include <algorithm>
#include <cmath>

#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/world.hpp"
#include "lobby/ui_world_point.hpp"
#include "tutorial/ui_tutorial_game.hpp"

COMPONENT(UI_WorldmapCameraInput);

namespace {

// From here all of the map can be seen, and nothing beyond it.
constexpr float left = -18.2f, right = 22.3f, near = -64.7f, far = -4.9f;
constexpr float tap_reach = 10;  // units that a finger may move in a tap

}  // namespace

void UI_WorldmapCameraInput::Start() {
  firstCameraPosition = lastCameraPosition = Host().Position();
  lastCameraRotation = Host().Rotation();
}

bool UI_WorldmapCameraInput::Configure(std::string_view name, std::string_view value) {
  return name == "panDrag" && Text::TryFloat(value, panDrag);
}

void UI_WorldmapCameraInput::Update() {
  // While another camera is shown, drag and glide are dropped, so neither goes on when this one
  // returns.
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
  // 6 across and 8 up make 10, which is still a tap.
  return isPanning && std::hypot(moved.x, moved.y) > tap_reach;
}

void UI_WorldmapCameraInput::MoveCamera() {
  const Screen& screen = TheEngine().screen;
  auto tutorial = The<UI_TutorialGame>();
  const bool may = useCamera && !(tutorial && tutorial->TutorialFlg);
  if (may && screen.Pressed()) BeginDrag();
  // A pan that the tutorial cut short doesn't resume under the same press, as BeginDrag alone
  // starts one.
  isPanning = isPanning && may && screen.Held();
  if (isPanning)
    Follow();
  else
    Glide();
}

// Whatever else lies there keeps the map still.
void UI_WorldmapCameraInput::BeginDrag() {
  mouseOrigin = TheEngine().screen.Pointer();
  auto widget = TheEngine().screen.At(mouseOrigin);
  isPanning = !widget || The<UI_WorldPoint>()->HasPin(widget->Host());
  held_ = UnderFinger();
}

void UI_WorldmapCameraInput::Follow() {
  const Vec3 from = Host().Position();
  // If the finger took hold at x 5 and now lies over x 3, the camera moves by 2 and the finger is
  // over 5 again.
  MoveTo(from + held_ - UnderFinger());
  // Measured after MoveTo, so a camera stopped at the edge gathers no speed.
  velocity_ = (Host().Position() - from) * (1 / TheEngine().time.real_delta);
}

void UI_WorldmapCameraInput::Glide() {
  constexpr float slowest = 0.05f;
  const float seconds = TheEngine().time.real_delta;
  // With panDrag 3.5 a frame of 0.02 seconds keeps 93% of the speed; the zero keeps a long frame
  // from turning the glide round.
  velocity_ = velocity_ * std::max(0.0f, 1 - panDrag * seconds);
  if (Length(velocity_) < slowest) velocity_ = {};
  MoveTo(Host().Position() + velocity_ * seconds);
}

// The camera keeps its height, and stops where the map ends.
void UI_WorldmapCameraInput::MoveTo(Vec3 place) {
  Host().SetPosition(
      {std::clamp(place.x, left, right), Host().Position().y, std::clamp(place.z, near, far)});
}

Vec3 UI_WorldmapCameraInput::UnderFinger() const {
  const Ray ray = Host().Get<Camera>()->Lens().Through(TheEngine().screen.Pointer());
  // Follows the ray down to height zero: from 20 up, falling 0.5 per unit, that is 40 units along.
  // The camera must look down at the map.
  return ray.At(-ray.from.y / ray.direction.y);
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
  // Comes last to win over the place restored above. On switching off, the place to return to is
  // already kept by then.
  if (forceSetFirstPosition) Host().SetPosition(firstCameraPosition);
}

void UI_WorldmapCameraInput::Unuse() {
  useCamera = false;
  lastCameraPosition = Host().Position();
  lastCameraRotation = Host().Rotation();
}
