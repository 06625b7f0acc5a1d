#pragma once

#include "engine/scene/component.hpp"
#include "landing/struct_fish.hpp"

// The fish on the hook: how much strength it has left, and how it swims.
class Fish : public Component {
 public:
  // Puts it into the water. f_Type is 1 for a fresh fish, and the kind of retry for one that was
  // lost.
  void Set_CreateFish(Vec3 f_Vect, const Struct_Fish& f_Data, int f_Type);
  void FishDamage();  // the rod's attack, for the fight's frames
  void FishDamage(float f_Dmg, bool f_CriticalFlg, bool f_DoubleFlg, bool f_ChemDmgFlg);
  void PerfactChemAttack();  // the power button's

  void Set_Animator(float f_Speed);  // takes up one of its ways to swim
  void Set_AniTime(float f_Time);    // and this is only its speed

  Struct_Fish Fish_Data;  // its own copy, from the strike on
  float CurrentHp = 0;
  bool FishLiveFlg = false;
  bool BoosterComboFlg = false;    // the combo booster counts in this fight
  bool Fish_StopDmageFlg = false;  // the tutorial explains something
};
