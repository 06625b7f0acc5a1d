#pragma once

#include "engine/scene/component.hpp"
#include "landing/fish_creation.hpp"

// The fight with a fish, from the bite until it is landed or lost.
class Fishing_Rod_Landing : public Component, public FishCreation {
 public:
  void CreateFishData(int f_Point, bool f_BigHitFlg);

  // Begins the fight, with the fish at this point. f_Type is 1 for a fresh fish, and the kind of
  // retry for one that was lost.
  void Set_Fishing_Rod_Landing(Vec3 f_Vect, int f_Type);
  void LandingFail_Mode();  // the fish runs away,
  void LandingFail();       // and is gone
  void Set_LandingFailCamera(bool f_Flg);
  void PutAway();  // ends it without an outcome

  // The beaten fish is drawn in.
  void Set_LandingRisingCamera(bool f_Flg);
  void FishRisingMoveSound();
  void Set_RisingfontPoint();
  void Set_RisingFishEffect();
  void Set_RisingBackPoint();
  float RisingTime = 0;

  float currentTensionGauge = 0;  // of the line, in percent
  bool TensionFullFlg = false;
  bool TensionStopFlg = false;    // the tutorial explains something
  float WarningTime_Full = 0;     // for how long it has been full,
  float WaringMaxTime = 0;        // and for how long it may be
  bool InputJoyStickFlg = false;  // the stick is off its centre
};
