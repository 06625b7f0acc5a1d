#pragma once

#include "engine/scene/component.hpp"

// Lets its object jump now and then, nose first, in an arc that begins at its place. In between it
// waits below, where the water hides it.
class Leap : public Component {
 public:
  float length = 1.5f, height = 0.6f;  // metres
  float seconds = 0.9f;                // in the air
  float every = 12, begin = 0;

  void Created() override;
  void Update() override;

 private:
  Vec3 home_;
};
