#pragma once

#include "engine/scene/component.hpp"

// The direction from which faces are lit: its object's z. Without one, light comes from the upper
// left. Its colour is the hour's; the intensity tells how much brighter than shade it is.
class Light : public Component {
 public:
  float Intensity() const { return intensity_; }
  void SetIntensity(float intensity) { intensity_ = intensity; }

 private:
  float intensity_ = 1;
};
