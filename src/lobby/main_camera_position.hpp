#pragma once

#include "engine/scene/component.hpp"

// Places the world map's camera over the area that the player has reached.
class MainCameraPosition : public Component {
 public:
  void Start() override { Set_CameraPositon(); }
  void Set_CameraPositon();
};
