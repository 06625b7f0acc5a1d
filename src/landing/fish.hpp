#pragma once

#include "engine/scene/component.hpp"
#include "landing/fish_fight.hpp"

class Animator;
class Fish_SurfaceEffect;
class FishingMain;
class Fishing_Rod_Landing;
class UI_Fish;

// The fish on the hook, as the player sees and hears it.
class Fish : public Component, public FishFight {
 public:
  void Created() override;

  // Puts it into the water. f_Type is 1 for a fresh fish, and the kind of retry for one that was
  // lost.
  void Set_CreateFish(Vec3 f_Vect, const Struct_Fish& f_Data, int f_Type);
  void ShowModel(const Struct_Fish& fish);  // which one swims there
  void UpdateFish();                        // its frame, before the rod attacks
  void RunAway();
  void Set_AniTime(float f_Time) override;
  bool IsHeld() const override;
  Object& Mouth() const { return mouth_ ? *mouth_ : Host(); }  // where the line holds it
  float Length() const;                                        // in the world
  Vec3 Middle() const;

 private:
  float StrengthForRetry(const Struct_Fish& fish) const;

  const LineTension& Line() const override;
  float FrameSeconds() const override;
  bool InFight() const override;
  bool IsLeft() const override;
  bool TakeComboBooster() override;
  void Play(std::string_view clip) override;
  void Sound(int key) override;
  void Vibrate() override;
  void ShowAttack() override;
  void ShowHit(float damage, Hit kind) override;
  void ShowStrength() override;
  void ShowDoubleHit() override;
  void Beaten(bool by_hit) override;

  Ref<Object> mouth_;
  Ref<Animator> motion_;
  Ref<Fish_SurfaceEffect> water_;
  Ref<FishingMain> main_;
  Ref<Fishing_Rod_Landing> landing_;
  Ref<UI_Fish> panel_;
};
