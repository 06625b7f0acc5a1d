#pragma once

#include "data/vocabulary.hpp"
#include "fishing_scene/fishing_play.hpp"

// The controller of the fishing scene: what is going on at the water, and what follows from it.
// Nearly every other part of the scene asks it whether to act in this frame.
class FishingMain : public FishingPlay {
 public:
  void Created() override;
  void Start() override;
  void Update() override;

  // The way from one mode to the next. Each has its own first step below, in fishing_modes.cpp.
  void SetFishingMode(Struct_FishingMode f_Mode) override;
  void StartRetryMode();  // goes on with the fight, once a retry's countdown is over
  void EndLostFight();    // that nobody takes up again
  void Set_FishBox(bool f_Flg);

  // The place, fishing_stage.cpp.
  void Set_MapData();  // builds the one that the player chose on the map
  void TurorialEnd();

  // What a cast needs and uses up, casting_items.cpp.
  bool CheckCastingItem(bool f_AutoplayFlg);  // takes it; false when the player is asked instead
  void RepairItem();                          // that was asked about
  void OpenMyBag();                           // where tackle is missing
  void Set_MySetItemData(int f_Index);        // saves what that place was cast with

  // Boosters and burning items, boosters.cpp.
  void Check_BoosterItem();             // those that a strike uses
  bool Check_BoosterCombo();            // the combo's
  void Check_BuringItem(bool f_Eco);    // those that a catch uses, or a release
  Numbered<bool, 7> Booster_ItemCount;  // which ones were spent on this catch
  bool WasSpent(FishBoosterType kind) const;

  // A look at a bob, and back, looking_at_bobs.cpp.
  void MoveMainCamera(float f_Vect_x, float f_Vect_y, float f_Vect_z, float f_Time);
  void BackMainCamera(float f_Time) override;
  void CastingCameraMove() { LookAtBob(CastingPoint_Index); }
  void LookAtBob(int place);
  bool LooksAtBob() const override;
  Vec3 MainCameraOrgPos{-9.6f, 2.1f, 0};
  Vec3 MainCameraOrgRot{7.77f, 90, 0};

  // Taps on the water, taps.cpp.
  void InputMouseUp();
  void TapCall(const Object& bob);  // over a bob where a fish is
  bool IsContestOver() const;       // no bites and no taps any more

  std::optional<bool> Get_TimeDay() const override;
  bool IsCast(int point) const override;  // from the swing on, so that nobody takes its tackle
  bool IsFighting() const override { return FishingMode == Struct_FishingMode::Landing; }
  bool ShowsCatch() const override;
  float PaceBeneathMenus() const override;
  bool HoldsClock() const override;

 private:
  void BeginMode(Struct_FishingMode f_Mode);
  void TellContest();
  Struct_FishingMode told_mode_ = Struct_FishingMode::None;  // the last one that it heard of
  void Set_ReadyMode();
  void Invoke_Set_ReadyMode();
  void Set_WaitingMode();
  void CastingAnimation();
  void Set_WatchingMode();
  void Set_LandingMode();
  void Set_RisingMode();
  void Set_RisingView();
  void Set_ResultMode();
  void Set_LandingFail();
  void Set_RetryMode();
  Routine IEnum_LandingFail();
  void PutFightAway();
  void TurnCamera(Vec3 view);
  void ShowShore();
  void ShowNews();

  Routine IEnum_Casting(int place);  // casting.cpp
  void TakeCastingRod(int place);
  void PutRodInto(Object& holder, int place);

  void Invoke_Start_Tutorial();
  void ShowBesidesBobs(bool shown);
  Routine IEnum_MoveMainCamera(float f_Time);
  Routine IEnum_BackMainCamera(float f_Time);
  void AskToQuit();
  bool IsTapHeld() const;
  void TapBob(int place);
  void TapCastingPoint(int place);

  void OfferRepair(int bag_key, int missing);

  RoutineHandle camera_way_;  // to a bob or back: who turns round doesn't arrive

  Hold question_hold_;  // of a lesson, while the player is asked whether to quit

  Ref<Object> FishBox_, casting_rod_, widgets_;

  // The repair that the player is asked about.
  int RepairPrice = 0, RepairMyItemKey = 0;
  PriceType RepariPriceType = PriceType::None;
};
