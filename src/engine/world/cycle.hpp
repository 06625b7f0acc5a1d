#pragma once

#include "engine/scene/component.hpp"

// Moves and turns its object by so much and begins anew, for ever: falling water, rain, a mill
// wheel. It shows no jump where what it holds repeats itself after just that way.
class Cycle : public Component {
 public:
  Vec3 move, turn;
  float seconds = 4;

  void Created() override;
  void Update() override;

 private:
  Vec3 home_, home_turn_;
};
