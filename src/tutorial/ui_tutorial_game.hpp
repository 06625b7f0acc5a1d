#pragma once

#include "kit/game_window.hpp"
#include "landing/catch_type.hpp"
#include "tutorial/tutorial_scene.hpp"

// Leads a new player through the first day.
class UI_TutorialGame : public GameWindow {
 public:
  void OpenWindows(bool f_Flg, Enum_TutorialScene f_Scene);
  void Set_TutorialScene(Enum_TutorialScene f_Scene);
  void Btn_PopupClick();

  // What the lesson at the water waits for. The last two tell whether it takes over.
  void Set_22_CatchFail(Catch_Type f_Type);
  bool Set_Scene_29_5();
  bool Set_Scene_29_6();
  void Set_Scene_30_Fail();
  void Set_Scene_32(int f_Step);

  bool TutorialFlg = false;
  Enum_TutorialScene TurtorialScene = Enum_TutorialScene::None;
  int FishTabelKey = 0;  // the fish that it lets bite,
  float FishSize = 0;    // and its size
  float Bob_RealTime = 0;
  float FishCurrentHp = 0;  // what a lost one had left
  bool FullTionsionDescFlg = false;
};
