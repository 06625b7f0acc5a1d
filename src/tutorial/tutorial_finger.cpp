#include "tutorial/tutorial_finger.hpp"

#include "engine/engine.hpp"
#include "engine/world/world.hpp"

COMPONENT(TutorialFinger);

void TutorialFinger::Point(Target target, bool shade) {
  target_ = std::move(target);
  Part("Windows/Shade").Show(shade);
  Follow();
}

void TutorialFinger::Follow() {
  auto target = target_ ? target_() : Ref<Object>();
  const bool there = target && target->ShownInTree();
  Part("Windows").Show(there);
  if (!there) return;
  Vec2 place;
  if (target->OnScreen()) {
    place = target->ScreenSpot().at;
  } else {
    const Vec3 seen = TheEngine().world.Lens().ToScreen(target->WorldPose().at);
    place = {seen.x, seen.y};
  }
  Host().SetPosition({place.x, place.y, 0});
}
