/*
 * Keeps a pointer on a target that is asked for anew each frame, so it moves, appears and vanishes
 * with it. Point and PointFrom store the target; Follow turns it into a screen position, through
 * the camera for things in the world.
 */
#include "tutorial/tutorial_finger.hpp"

#include <algorithm>

#include "engine/engine.hpp"
#include "engine/widgets/widget.hpp"
#include "engine/world/world.hpp"

COMPONENT(TutorialFinger);

TutorialFinger::Target TutorialFinger::At(const char* path) {
  return [path] { return Find(path); };
}

void TutorialFinger::Point(Target target) {
  target_ = std::move(target);
  Follow();
}

void TutorialFinger::PointFrom(float degrees, Target target) {
  degrees_ = degrees;
  Part("Windows").SetRotation({0, 0, degrees});
  Point(std::move(target));
}

void TutorialFinger::Follow() {
  auto target = target_ ? target_() : Ref<Object>();
  const bool there = target && target->ShownInTree();
  Part("Windows").Show(there);
  if (!there) return;
  Vec2 place;
  if (target->OnScreen()) {
    place = target->ScreenSpot().at + Beside(*target);
  } else {
    const Vec3 seen = TheEngine().world.Lens().ToScreen(target->WorldPose().at);
    place = {seen.x, seen.y};
  }
  Host().SetPosition({place.x, place.y, 0});
}

// So far from its middle that it touches the edge.
Vec2 TutorialFinger::Beside(const Object& target) const {
  constexpr float half_arrow = 46;
  const auto widget = target.Get<Widget>();
  // An angle of 0 counts as set; just a missing one puts the finger on the middle.
  if (!degrees_ || !widget) return {};
  const Vec2 way{std::cos(*degrees_ * pi / 180), std::sin(*degrees_ * pi / 180)};
  const Vec2 half = widget->Size() * 0.5f;
  // The nearer edge along the way decides. At 0 degrees on a widget 100 wide: 50 + 46, so 96 to
  // the left.
  const float to_edge = std::min(half.x / std::abs(way.x), half.y / std::abs(way.y));
  return way * -(to_edge + half_arrow);
}
