#pragma once

#include "engine/scene/component.hpp"

// A lake or sea at its object's height, without end. Its waves are finest around its object, which
// therefore belongs near the camera.
class Water : public Component {
 public:
  float Waves() const { return waves_; }  // how high, in metres
  void SetWaves(float height) { waves_ = height; }
  // Simple water mirrors only the sky and lights.
  bool Mirrors() const { return mirrors_; }
  void SetMirror(bool mirrors) { mirrors_ = mirrors; }
  void Set_WaterMode(int f_Type);  // 0 is simple, 1 mirrors; there are no others

 private:
  float waves_ = 0.05f;
  bool mirrors_ = true;
};
