/*
 * Moves the position, rotation, scale or alpha of objects towards a target over time. Begin
 * records a tween and raises the object's bit for that value; each Run adds the frame's time,
 * writes the eased value, and drops tweens whose object is gone or whose bit has been lowered. The
 * calls for arrivals come after the walk. Play and its like only pass the request on to the
 * LaidTween components of an object.
 */
#include "engine/scene/tweens.hpp"

#include <algorithm>
#include <cmath>

#include "engine/base/log.hpp"
#include "engine/scene/fence.hpp"
#include "engine/scene/game_time.hpp"
#include "engine/scene/laid_tween.hpp"

namespace {

// Four ever smaller hops.
float BounceOut(float t) {
  // This is 2.75 squared, so neighbouring hops meet at 1: at t = 1 / 2.75 the first gives 1 + 0,
  // the second 0.25 + 0.75.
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

namespace {

// How far along the way a tween is after so many lengths of it.
float Part(Loop loop, float lengths) {
  // A tween that runs once stays at its end. After 1.25 lengths ToAndFro is on its way back at
  // 0.75, while another loop has started over and is at 0.25.
  if (loop == Loop::Once) return std::min(lengths, 1.0f);
  float part = lengths - std::floor(lengths);
  bool returns = loop == Loop::ToAndFro && std::fmod(lengths, 2.0f) >= 1;
  return returns ? 1 - part : part;
}

// An empty which takes all laid tweens of the object. If none fits, that is logged and nothing
// else happens.
template <class Act>
void EachLaid(Object& object, Tweens::Which which, Act act) {
  bool found = false;
  for (const auto& component : object.Components()) {
    auto* tween = dynamic_cast<LaidTween*>(component.get());
    if (!tween || (which && *which != tween->value)) continue;
    act(*tween);
    found = true;
  }
  if (!found) Log::Error(object.Origin() + ": " + object.Path() + " has no such tween");
}

}  // namespace

Vec3 Tweens::Get(const Object& object, Value value) {
  switch (value) {
    case Value::Position:
      return object.position_;
    case Value::Rotation:
      return object.rotation_;
    case Value::Scale:
      return object.scale_;
    default:
      return {object.alpha_, 0, 0};
  }
}

// Writes the fields directly, because the object's own setters would end the tween. Alpha travels
// in x, so that one Mix serves all values.
void Tweens::Set(Object& object, Value value, Vec3 now) {
  switch (value) {
    case Value::Position:
      object.position_ = now;
      break;
    case Value::Rotation:
      object.rotation_ = now;
      break;
    case Value::Scale:
      object.scale_ = now;
      break;
    case Value::Alpha:
      object.alpha_ = now.x;
      break;
  }
}

void Tweens::Begin(Object& object, Value value, Vec3 to, float seconds, Ease ease,
                   TweenOptions options) {
  constexpr float shortest_loop = 0.01f;
  // An object has one tween at most for each value. The one replaced here never calls its arrived.
  std::erase_if(tweens_, [&](const Tween& tween) {
    return tween.object.Get() == &object && tween.value == value;
  });
  object.tweened_ |= Bit(value);
  // A loop is never done, so Run always divides by its length, which must not be 0. A single run
  // of 0 seconds is done before the division.
  if (options.loop != Loop::Once) seconds = std::max(seconds, shortest_loop);
  // The delay is time still owed: with 0.5 the tween begins at -0.5 and Run leaves the value alone
  // until 0 is reached. The starting value is taken now, not after the delay.
  tweens_.push_back({object, value, Get(object, value), to, seconds, -options.delay, ease,
                     options.loop, std::move(options.arrived)});
}

void Tweens::Run() {
  std::vector<std::pair<Ref<Object>, std::function<void()>>> arrivals;
  for (Tween& tween : tweens_) {
    Object* object = tween.object.Get();
    if (!object || !Running(*object, tween.value)) {
      tween.object = {};
      continue;
    }
    tween.passed += object->OnScreen() ? time_.real_delta : time_.delta;
    if (tween.passed < 0) continue;
    bool done = tween.loop == Loop::Once && tween.passed >= tween.seconds;
    float part = done ? 1 : Eased(tween.ease, Part(tween.loop, tween.passed / tween.seconds));
    // The end is set exactly, without the rounding of a mix.
    Set(*object, tween.value, done ? tween.to : Mix(tween.from, tween.to, part));
    if (!done) continue;
    End(*object, tween.value);
    // Keeps its own Ref, since the tween's is cleared next and an earlier arrival may destroy this
    // object.
    if (tween.arrived) arrivals.emplace_back(tween.object, std::move(tween.arrived));
    tween.object = {};
  }
  std::erase_if(tweens_, [](const Tween& tween) { return !tween.object; });
  // Only now, since they may begin others.
  for (auto& [object, call] : arrivals)
    if (object) Fence(call, [&] { return "a tween of " + object->Path(); });
}

void Tweens::Play(Object& object, Which which) {
  EachLaid(object, which, [](LaidTween& tween) { tween.Play(); });
}
void Tweens::PlayBack(Object& object, Which which) {
  EachLaid(object, which, [](LaidTween& tween) { tween.PlayBack(); });
}
void Tweens::Rewind(Object& object, Which which) {
  EachLaid(object, which, [](LaidTween& tween) { tween.Rewind(); });
}
void Tweens::Stop(Object& object, Which which) {
  EachLaid(object, which, [](LaidTween& tween) { tween.Stop(); });
}
void Tweens::Switch(Object& object, bool on, Which which) {
  EachLaid(object, which, [on](LaidTween& tween) { tween.Switch(on); });
}
