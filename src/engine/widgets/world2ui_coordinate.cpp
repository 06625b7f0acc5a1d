/*
 * Brings points of the world onto the screen and sets widgets there: on each LateUpdate for a
 * follower with a target, or once through Convert. A lens gives the place in units from the
 * screen's middle, and Put turns it into the parent's own units. A point that isn't in front of
 * the camera moves nothing.
 */
#include "engine/widgets/world2ui_coordinate.hpp"

#include <algorithm>

#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/world.hpp"

namespace {

void Put(Object& widget, Vec2 place) {
  const Object* parent = widget.Parent();
  Spot spot = parent && parent->OnScreen() ? parent->ScreenSpot() : Spot();
  if (spot.scale.x == 0 || spot.scale.y == 0) return;  // a window that is about to open
  Vec2 at = spot.Inward(place);
  widget.SetPosition({at.x, at.y, 0});
}

}  // namespace

void World2UiCoordinate::KeepInside(Vec2 size, float margin) {
  // The least distance of the centre from the edges: size 300 116 with margin 16 gives 166 74.
  from_edges_ = size * 0.5f + Vec2{margin, margin};
}

void World2UiCoordinate::LateUpdate() {
  if (!enabled_ || !target_) return;
  auto camera = camera_ ? camera_->Get<Camera>() : TheEngine().world.ShownCamera();
  if (!camera) return;
  Vec3 seen = camera->Lens().ToScreen(target_->WorldPose().at);
  if (seen.z <= 0) return;
  // Without KeepInside, from_edges_ is minus infinity, so reach is endless and the clamps to it
  // change nothing.
  Vec2 reach = TheEngine().screen.Size() * 0.5f - from_edges_;
  float x = std::min(std::max(seen.x + offset_.x, -reach.x), reach.x);
  float y = std::min(std::max(seen.y + offset_.y, -reach.y), reach.y);
  // Comes after the screen's edges, so left_ and right_ win over them.
  Put(Host(), {std::min(std::max(x, left_), right_), y});
}

void World2UiCoordinate::Convert(Object& widget, Vec3 point) {
  Vec3 seen = TheEngine().world.Lens().ToScreen(point);
  if (seen.z > 0) Put(widget, {seen.x, seen.y});
}

// <follow offset="0 90" size="300 116" margin="16"/>, within a widget: it follows a thing that code
// names. With a size it stays inside the screen.
static const LayoutPart follow_part("follow", [](Object& object, Attributes& given) {
  auto& follower = Add<World2UiCoordinate>(object);
  follower.SetOffset(given.Pair("offset"));
  if (given.Has("size")) follower.KeepInside(given.Pair("size"), given.Number("margin", 0));
});
