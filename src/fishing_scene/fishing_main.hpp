#pragma once

#include "engine/scene/component.hpp"

// The controller of the fishing scene.
class FishingMain : public Component {
 public:
  void Start() override;
  void Set_MapData();  // builds the place that the player chose on the map
};
