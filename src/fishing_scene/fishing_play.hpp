#pragma once

#include "data/record.hpp"
#include "data/save/rod_sets.hpp"
#include "engine/scene/component.hpp"
#include "fishing_scene/fishing_mode.hpp"
#include "kit/hold.hpp"
#include "rules/scene_answers.hpp"

// What most parts of the fishing scene want to know of FishingPlay, and the few things that they
// ask of it: The<FishingPlay>()->FishingMode. Only who needs more than this includes
// fishing_main.hpp.
class FishingPlay : public Component, public SceneAnswers {
 public:
  virtual void SetFishingMode(Struct_FishingMode f_Mode) = 0;
  Struct_FishingMode FishingMode = Struct_FishingMode::None;
  bool TutorialGameFlg = false;

  int CastingPoint_Index = 0;               // the place, 1 to 12, of the cast at hand
  int BobPoint_Index = 0;                   // that of the bob that the player looks at or fights
  Numbered<bool, rod_places> Rod_OnItsWay;  // cast, but its bob isn't in the water yet

  // For a lesson. At other times only windows hold the play, each for as long as it is open.
  void Set_GamePlayPauseFlg(bool f_Flg);
  Hold lesson_hold;

  virtual void BackMainCamera(float f_Time) = 0;
  virtual bool LooksAtBob() const = 0;     // until it turns back
  bool MainCamera_Bob_ZoomIn_Flg = false;  // until the camera is home again
};
