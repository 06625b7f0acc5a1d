#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "engine/base/geometry.hpp"
#include "engine/base/ref.hpp"
#include "engine/scene/object.hpp"

class LaidTween;
struct GameTime;

enum class Ease { Linear, InOut, BounceIn, BounceOut };
float Eased(Ease ease, float part);  // both from 0 to 1

enum class Loop { Once, Again, ToAndFro };

// What else code may ask of a tween.
struct TweenOptions {
  float delay = 0;  // seconds before it begins
  Loop loop = Loop::Once;
  // Called when it has arrived; not if another one took its place, or its object is gone.
  std::function<void()> arrived;
};

// Moves, turns, scales and fades objects over time, from the value at hand. Those of widgets run on
// real time, or a window opened over a paused game would never appear; those of the world follow
// the scene's clock. A new tween of the same value, or setting it, ends the old one where it is.
class Tweens {
 public:
  enum class Value { Position, Rotation, Scale, Alpha };
  static constexpr uint8_t Bit(Value value) { return uint8_t(1 << int(value)); }

  explicit Tweens(const GameTime& time) : time_(time) {}

  void Position(Object& object, Vec3 to, float seconds, Ease ease = Ease::Linear,
                TweenOptions options = {}) {
    Begin(object, Value::Position, to, seconds, ease, std::move(options));
  }
  void Rotation(Object& object, Vec3 to, float seconds, Ease ease = Ease::Linear,
                TweenOptions options = {}) {
    Begin(object, Value::Rotation, to, seconds, ease, std::move(options));
  }
  void Scale(Object& object, float to, float seconds, Ease ease = Ease::Linear,
             TweenOptions options = {}) {
    Begin(object, Value::Scale, {to, to, to}, seconds, ease, std::move(options));
  }
  void Alpha(Object& object, float to, float seconds, Ease ease = Ease::Linear,
             TweenOptions options = {}) {
    Begin(object, Value::Alpha, {to, 0, 0}, seconds, ease, std::move(options));
  }

  // The tweens that its layout gave an object: all of them, or only that of one value.
  using Which = std::optional<Value>;
  void Play(Object& object, Which which = {});      // from its start
  void PlayBack(Object& object, Which which = {});  // from where it is to its start
  void Rewind(Object& object, Which which = {});    // to its start, where it waits
  void Stop(Object& object, Which which = {});      // where it is; being shown starts it no more
  void Switch(Object& object, bool on, Which which = {});  // on: plays it, unless it does already

  void Run();

 private:
  friend class LaidTween;
  struct Tween {
    Ref<Object> object;
    Value value;
    Vec3 from, to;
    float seconds, passed;
    Ease ease;
    Loop loop;
    std::function<void()> arrived;
  };
  void Begin(Object& object, Value value, Vec3 to, float seconds, Ease ease, TweenOptions options);
  static bool Running(const Object& object, Value value) { return object.tweened_ & Bit(value); }
  static void End(Object& object, Value value) {
    object.tweened_ = uint8_t(object.tweened_ & ~Bit(value));
  }
  static Vec3 Get(const Object& object, Value value);
  static void Set(Object& object, Value value, Vec3 now);

  const GameTime& time_;
  std::vector<Tween> tweens_;
};
