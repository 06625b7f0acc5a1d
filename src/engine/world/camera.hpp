#pragma once

#include "engine/scene/component.hpp"

// Looks at the world from its object's place, along its object's z. The first one shown is drawn.
class Camera : public Component {
 public:
  // Degrees from the picture's bottom to its top; a wider window shows more at its sides.
  float Angle() const { return angle_; }
  void SetAngle(float degrees) { angle_ = degrees; }

 private:
  float angle_ = 50;
};
