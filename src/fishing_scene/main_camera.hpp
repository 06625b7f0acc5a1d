#pragma once

#include "engine/base/geometry.hpp"
#include "engine/scene/component.hpp"

// Shakes the camera that looks over the water, as when the fish takes a hit. Its object stands
// where the camera looks from: <set shakeAmount="0.1" decreaseFactor="1"/>
class MainCamera : public Component {
 public:
  void LateUpdate() override { UpdateShake(); }
  bool Configure(std::string_view name, std::string_view value) override;

  void SetCameraShake(float f_Time);  // 0 stops it where the camera is

 private:
  void UpdateShake();

  float Shake = 0;           // what is left of it; the last one ends at home
  float shakeAmount = 0;     // metres
  float decreaseFactor = 1;  // of the shake that passes in a second
  Vec3 orginalPos, left_at_;
};
