#pragma once

#include "engine/scene/component.hpp"
#include "landing/fish_creation.hpp"
#include "landing/line_tension.hpp"

class Fish;
class FishingMain;
class KnobJoyStick;
class LandingFishController;
class Line;
class UI_Fish;

// The fight with a fish, from the bite until it is landed or lost.
class Fishing_Rod_Landing : public Component, public FishCreation, public LineTension {
 public:
  void Created() override;
  void Start() override;
  void Update() override;
  void LateUpdate() override;

  void CreateFishData(int f_Point, bool f_BigHitFlg);

  // Begins the fight, with the fish at this point. f_Type is 1 for a fresh fish, and the kind of
  // retry for one that was lost.
  void Set_Fishing_Rod_Landing(Vec3 f_Vect, int f_Type);
  void LandingFail_Mode();      // the fish runs away,
  void LandingFail();           // and is gone
  void PutAway();               // ends it without an outcome
  bool TensionStopFlg = false;  // the tutorial explains something
  Object& RodHolder() const { return *holder_; }

  // The beaten fish is drawn in, landing_rising.cpp.
  void FishRisingMoveSound();
  void Set_RisingfontPoint();
  void Set_RisingFishEffect();
  void Set_RisingBackPoint();
  float RisingTime = 0;

  void Set_LandingFailCamera(bool f_Flg);  // close to the fish, landing_camera.cpp

 private:
  void FollowFish();
  void Open_Fishing_Rod_LandingObj(bool f_Flg);
  void ShowRodAndLine(bool shown);
  void KeepRodClear();
  std::optional<Vec2> RodAtHeight(float height) const;
  void Invoke_LandingFail();
  Routine IEnum_MoveSound();

  void UpdateJoustickInput();  // landing_tension.cpp
  void Set_Landing_Pad_Rotation(Vec2 f_Vect);
  void ShowStick() const;
  void UpdateTension();
  void Set_FishTension(float f_CurrentTension);
  void Warn(Strain strain);
  void ShowTension(float tension);
  void LoseFish(Strain strain);
  bool TutorialTakesOver(Strain strain);

  void UpdateFishRising();
  void CallWhen_UpdateFishRising();
  void Draw(Vec3 to, float metres);
  Routine IEnum_RisingMoveSound();
  Routine IEnum_RisingFishEffect();

  Ref<Fish> fish_;
  Ref<LandingFishController> swimmer_;
  Ref<FishingMain> main_;
  Ref<KnobJoyStick> stick_;
  Ref<UI_Fish> panel_;
  Ref<Object> pad_, holder_, camera_;
  Ref<Line> line_;
  RoutineHandle move_sound_;
  Vec3 back_point_;
  bool held_left_ = false;  // the rod
  bool VibrateFlg = false;  // the full line was felt
};
