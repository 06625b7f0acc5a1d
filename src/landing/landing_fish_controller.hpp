#pragma once

#include "engine/scene/component.hpp"
#include "landing/catch_type.hpp"

// Keeps the swimming fish within its box: it turns before a wall.
class LandingFishController : public Component {
 public:
  void Set_FishDir();
  void InitRisingBoxColliderFlg() { RisingBoxColliderFlg = false; }

  FishDir FishMovingDir = FishDir::None;
  bool RisingBoxColliderFlg = false;  // drawn in as far as the bank
};
