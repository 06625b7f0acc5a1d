#pragma once

#include <functional>

#include "engine/widgets/widget.hpp"

// A pad whose knob follows the finger from where it came down, and springs back to the middle. On
// either axis the knob goes as far as its travel. It is the pad's child "Knob".
class Stick : public Widget {
 public:
  float Travel() const { return travel_; }
  void SetTravel(float units) { travel_ = units; }

  Vec2 Direction() const { return knob_ * (1 / travel_); }  // from -1 to 1 on either axis
  float Strength() const;                                   // 1 at the end of an axis
  bool Held() const { return held_; }

  // Puts the knob somewhere, for a game that plays by itself.
  void MoveKnob(Vec2 place);
  void Enable(bool enabled) { enabled_ = enabled; }  // whether it takes touches

  // Called after the knob has moved.
  std::function<void()> pressed = [] {}, dragged = [] {}, released = [] {};

  bool TakesTouch() const override { return enabled_; }
  void Press(Vec2 at) override;
  void Drag(Vec2 at) override;
  void Release(bool inside) override;

 private:
  float travel_ = 1;
  Vec2 knob_, start_;
  bool held_ = false;
  bool enabled_ = true;
};
