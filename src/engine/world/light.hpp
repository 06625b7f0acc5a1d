#pragma once

#include "engine/scene/component.hpp"

// The direction from which faces are lit: its object's z. Without one, light comes from the upper
// left. Its colour is the hour's; the intensity is that of the sun: 2 by day, 0 at night, when half
// the light is left for the moon.
class Light : public Component {
 public:
  static constexpr float full_sun = 2;

  float Intensity() const { return intensity_; }
  void SetIntensity(float intensity) { intensity_ = intensity; }

 private:
  float intensity_ = full_sun;
};
