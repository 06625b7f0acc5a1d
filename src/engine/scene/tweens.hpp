#pragma once

#include <vector>

#include "engine/base/geometry.hpp"
#include "engine/base/ref.hpp"
#include "engine/scene/object.hpp"

struct GameTime;

enum class Ease { Linear, InOut, BounceIn, BounceOut };
float Eased(Ease ease, float part);  // both from 0 to 1

// Moves, turns, scales and fades objects over time, from the value at hand. Those of widgets run on
// real time, or a window opened over a paused game would never appear; those of the world follow
// the scene's clock. A new tween of the same value, or setting it, ends the old one where it is.
class Tweens {
 public:
  enum class Value { Position, Rotation, Scale, Alpha };
  static constexpr uint8_t Bit(Value value) { return uint8_t(1 << int(value)); }

  explicit Tweens(const GameTime& time) : time_(time) {}

  void Position(Object& object, Vec3 to, float seconds, Ease ease = Ease::Linear) {
    Begin(object, Value::Position, to, seconds, ease);
  }
  void Rotation(Object& object, Vec3 to, float seconds, Ease ease = Ease::Linear) {
    Begin(object, Value::Rotation, to, seconds, ease);
  }
  void Scale(Object& object, float to, float seconds, Ease ease = Ease::Linear) {
    Begin(object, Value::Scale, {to, to, to}, seconds, ease);
  }
  void Alpha(Object& object, float to, float seconds, Ease ease = Ease::Linear) {
    Begin(object, Value::Alpha, {to, 0, 0}, seconds, ease);
  }

  void Run();

 private:
  struct Tween {
    Ref<Object> object;
    Value value;
    Vec3 from, to;
    float seconds, passed;
    Ease ease;
  };
  void Begin(Object& object, Value value, Vec3 to, float seconds, Ease ease);

  const GameTime& time_;
  std::vector<Tween> tweens_;
};
