#pragma once

#include "engine/widgets/widget.hpp"

// Sets a value from 0 to 1 with a knob, its child "Knob", that goes where the finger is.
class Slider : public Widget {
 public:
  float Value() const { return value_; }
  void SetValue(float value);
  // The way of the knob from 0 to 1; the slider's centre lies half way.
  void SetTravel(Vec2 way) { travel_ = way; }

  void Created() override { SetValue(value_); }
  bool TakesTouch() const override { return true; }
  void Press(Vec2 at) override { Drag(at); }
  void Drag(Vec2 at) override;

 private:
  float value_ = 0;
  Vec2 travel_{1, 0};
};
