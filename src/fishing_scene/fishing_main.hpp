#pragma once

#include "data/record.hpp"
#include "data/save/rod_sets.hpp"
#include "engine/scene/component.hpp"
#include "fishing_scene/fishing_mode.hpp"
#include "rules/scene_answers.hpp"

// The controller of the fishing scene: what is going on at the water, and what follows from it.
// Nearly every other part of the scene asks it whether to act in this frame.
class FishingMain : public Component, public SceneAnswers {
 public:
  void Created() override;
  void Start() override;
  void Set_MapData();  // builds the place that the player chose on the map

  void SetFishingMode(Struct_FishingMode f_Mode);
  Struct_FishingMode FishingMode = Struct_FishingMode::None;

  int CastingPoint_Index = 0;               // the place, 1 to 12, of the cast at hand
  int BobPoint_Index = 0;                   // that of the bob that the player looks at or fights
  Numbered<bool, rod_places> Rod_OnItsWay;  // cast, but its bob isn't in the water yet
  bool MainCamera_Bob_ZoomIn_Flg = false;
  bool TutorialGameFlg = false;
  bool GamePlayPauseFlg = false;
  bool MenuOpenFlg = false;
  Numbered<bool, 7> Booster_ItemCount;  // the boosters that were spent on this catch

  std::optional<bool> Get_TimeDay() const override;
  bool IsCast(int point) const override;
  bool IsFighting() const override { return FishingMode == Struct_FishingMode::Landing; }
  bool HoldsClock() const override;
};
