#pragma once

#include "engine/scene/component.hpp"

// Rain is heard, instead of music, from the moment that it shows.
class StageRainSound : public Component {
 public:
  void Start() override;
  void Update() override;  // fights bring their own music, and leave the lake's behind
};
