#pragma once

#include "engine/scene/component.hpp"
#include "landing/fish_box.hpp"

class FishingPlay;
class Fish_SurfaceEffect;

// Leads the swimming fish through its box, and the water's marks with it.
class LandingFishController : public Component, public FishBox {
 public:
  void Created() override;
  void Update() override;

  void Set_FishDir();  // how it begins
  void Flee();         // turns to the open water
  void InitRisingBoxColliderFlg() { RisingBoxColliderFlg = false; }
  bool RisingBoxColliderFlg = false;  // drawn in as far as the bank

 private:
  void Move(RootMotion& next);

  Ref<FishingPlay> main_;
  Ref<Object> box_;
  Ref<Fish_SurfaceEffect> water_;
};
