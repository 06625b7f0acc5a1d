#include "engine/scene/tweens.hpp"

#include <algorithm>

#include "engine/scene/game_time.hpp"

namespace {

// Four ever smaller hops.
float BounceOut(float t) {
  constexpr float steepness = 7.5625f;
  auto hop = [t](float middle, float floor) {
    float away = t - middle / 2.75f;
    return steepness * away * away + floor;
  };
  if (t < 1 / 2.75f) return hop(0, 0);
  if (t < 2 / 2.75f) return hop(1.5f, 0.75f);
  if (t < 2.5f / 2.75f) return hop(2.25f, 0.9375f);
  return hop(2.625f, 0.984375f);
}

}  // namespace

float Eased(Ease ease, float t) {
  switch (ease) {
    case Ease::InOut:
      return t * t * (3 - 2 * t);
    case Ease::BounceIn:
      return 1 - BounceOut(1 - t);
    case Ease::BounceOut:
      return BounceOut(t);
    default:
      return t;
  }
}

void Tweens::Begin(Object& object, Value value, Vec3 to, float seconds, Ease ease) {
  std::erase_if(tweens_, [&](const Tween& tween) {
    return tween.object.Get() == &object && tween.value == value;
  });
  Vec3 from;
  switch (value) {
    case Value::Position:
      from = object.position_;
      break;
    case Value::Rotation:
      from = object.rotation_;
      break;
    case Value::Scale:
      from = object.scale_;
      break;
    case Value::Alpha:
      from = {object.alpha_, 0, 0};
      break;
  }
  object.tweened_ |= Bit(value);
  tweens_.push_back({object, value, from, to, seconds, 0, ease});
}

void Tweens::Run() {
  for (Tween& tween : tweens_) {
    Object* object = tween.object.Get();
    if (!object || !(object->tweened_ & Bit(tween.value))) {
      tween.object = {};
      continue;
    }
    tween.passed += object->OnScreen() ? time_.real_delta : time_.delta;
    bool done = tween.passed >= tween.seconds;
    Vec3 now = done ? tween.to
                    : Mix(tween.from, tween.to, Eased(tween.ease, tween.passed / tween.seconds));
    switch (tween.value) {
      case Value::Position:
        object->position_ = now;
        break;
      case Value::Rotation:
        object->rotation_ = now;
        break;
      case Value::Scale:
        object->scale_ = now;
        break;
      case Value::Alpha:
        object->alpha_ = now.x;
        break;
    }
    if (!done) continue;
    object->tweened_ &= ~Bit(tween.value);
    tween.object = {};
  }
  std::erase_if(tweens_, [](const Tween& tween) { return !tween.object; });
}
