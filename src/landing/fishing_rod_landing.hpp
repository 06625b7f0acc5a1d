#pragma once

#include "engine/scene/component.hpp"
#include "landing/fish_creation.hpp"

// The fight with a fish, from the bite until it is landed or lost.
class Fishing_Rod_Landing : public Component, public FishCreation {
 public:
  void CreateFishData(int f_Point, bool f_BigHitFlg);
};
