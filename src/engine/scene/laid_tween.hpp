#pragma once

#include "engine/scene/component.hpp"
#include "engine/scene/tweens.hpp"

class Attributes;

// ease="linear", "bounce-in" or "bounce-out"; softly at both ends where the layout says nothing.
Ease ReadEase(Attributes& given);

// A tween that the layout gives an object. Being shown starts it anew. Code has it through Tweens.
class LaidTween : public Component {
 public:
  Tweens::Value value = Tweens::Value::Scale;
  Vec3 from, to;
  float seconds = 0.2f;
  Ease ease = Ease::Linear;
  TweenOptions options;
  bool when_shown = true;

  void Play();
  void PlayBack();
  void Rewind();
  void Stop();
  void Switch(bool on);

  void Animate() override;

 private:
  void Decide();  // so that being shown in this frame changes nothing more

  int64_t seen_ = -1;  // the last frame that showed it
  bool off_ = false;
};
