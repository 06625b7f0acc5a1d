#pragma once

#include "engine/scene/component.hpp"

// Moves and turns its object to and fro for ever, on scene time: a bob on the waves, reeds in the
// wind, a camera held by hand.
class Sway : public Component {
 public:
  void Set(Vec3 move, Vec3 turn, float seconds) { move_ = move, turn_ = turn, seconds_ = seconds; }

  void Created() override;
  void Update() override;

 private:
  Vec3 home_, home_turn_;
  Vec3 move_, turn_;  // how far from there, to either side
  float seconds_ = 4;
  float begin_ = 0;  // neighbours don't keep step
};
