#pragma once

#include "kit/game_window.hpp"
#include "landing/catch_type.hpp"
#include "tutorial/tutorial_finger.hpp"
#include "tutorial/tutorial_scene.hpp"

// Leads a new player through the first day, step by step: from the lobby over the map to the water,
// and there through one cast, one bite and one fight. The player taps what the guide says, or the
// thing at which the finger points; the fishing scene reports what else happens.
class UI_TutorialGame : public GameWindow {
 public:
  void Created() override;
  void Update() override;

  using GameWindow::OpenWindows;
  void OpenWindows(bool f_Flg, Enum_TutorialScene f_Scene);
  void Set_TutorialScene(Enum_TutorialScene f_Scene);
  void KeepTapsOff(bool on);  // until the guide is there
  void Btn_PopupClick();      // goes on
  void Btn_FingerClick();     // does for the player what the finger points at

  // What the lesson at the water waits for.
  void Set_22_CatchFail(Catch_Type f_Type);
  bool Set_Scene_29_5();  // the line is about to break, or
  bool Set_Scene_29_6();  // to go slack: whether the fish is spared this time
  void Set_Scene_30_Fail();
  void Set_Scene_32(int f_FishIndex);

  bool TutorialFlg = false;
  Enum_TutorialScene TurtorialScene = Enum_TutorialScene::None;
  int FishTabelKey = 70041;  // the fish that it lets bite,
  float FishSize = 35.25f;   // and its size
  float Bob_RealTime = 0;    // how much of the bite has passed; 0 forgives the first strike
  float FishCurrentHp = 0;   // what a lost one had left
  bool FullTionsionDescFlg = false;

 private:
  // The steps, in the file of their lesson. False for those of another.
  bool StepInLobby(Enum_TutorialScene scene);
  bool StepAtWater(Enum_TutorialScene scene);
  bool StepToBite(Enum_TutorialScene scene);
  bool StepInFight(Enum_TutorialScene scene);
  bool StepAfterCatch(Enum_TutorialScene scene);
  bool StepInBag(Enum_TutorialScene scene);
  bool TapInLobby(Enum_TutorialScene scene);  // what the finger points at there
  bool IsAheadInLobby() const;                // who was quicker than the guide
  bool TapAtWater(Enum_TutorialScene scene);
  bool TapInBag(Enum_TutorialScene scene);

  void Choose(size_t number);  // of the things in the bag's list
  Routine IEnum_WaitForBag(bool with_items);
  void GiveGold(int amount, Vec3 place);
  Routine IEnum_Set_Scene_39();
  Routine IEnum_Set_Scene_43();
  Routine IEnum_Set_Scene_46();
  Routine IEnum_Set_Scene_49();

  Routine IEnum_FingerClick_Scene_9();
  Routine IEnum_Set_Scene_12();
  Routine IEnum_Set_Scene_14();
  Routine IEnum_Set_Scene_16();
  Routine IEnum_Set_Scene_17();
  Routine IEnum_Set_Scene_18();
  Routine IEnum_Set_Scene_20();
  void Set_Scene_22();
  Routine IEnum_Set_22_CatchFail(Catch_Type f_Type);
  Routine IEnum_Bob_RealTime();
  Routine IEnum_Set_Scen_27();
  void Set_Scene_29();
  bool SpareFish(int text);
  Routine IEnum_Set_Scene_50();
  void Set_Scene_53();
  void EndTutorial();

  // What lies over the scene, tutorial_overlay.cpp.
  struct Speech {
    bool shade = true;
    bool slide = true;
  };
  void Say(int heading, int text, Speech speech);  // the guide comes and speaks
  void Say(int heading, int text) { Say(heading, text, Speech()); }
  void FallSilent();  // he goes
  void OpenNpc(bool f_Flg, int f_Type = 3);
  void OpenPopupWindows(bool f_Flg, bool f_BlackFlg = false, bool f_AniFlg = false);
  void PopupDescText(int f_Index1, int f_Index2);
  void TakeTap(bool taken);
  void OpenFinger(TutorialFinger::Target target, bool f_Black = true);
  void CloseFinger();
  // An arrow at a thing, pointing by so many degrees, and what to do with it.
  void OpenPopupArrow(TutorialFinger::Target target, float f_Rot, int f_TextIndex,
                      Vec3 f_TextPos = {});
  void OpenPopupArrow(const char* target, float f_Rot, int f_TextIndex, Vec3 f_TextPos = {});
  void OpenBanner(const std::string& text, Vec3 place = {}, const std::string& picture = "");
  void ClosePopupArrow();
  void OpenBlackRound(bool f_Flg, Ref<Object> target = {});
  void OpenJoystick(bool f_Flg, int f_Type = 0);
  void OpenNumberImg(bool f_Flg, int f_Index = 0);
  void OpenMessageText(int f_Index);
  void OpenProductWindows(bool f_Flg);
  void Set_ResultFish(bool f_Flg, int f_FishIndex = 0);
  void TellOfTension(int text);
  void PlaySuccess();

  bool npc_here_ = false;
  bool PopupPauseFlg = false;
  bool Bob_RealTimeFlg = false;
  int LandingFailCount = 0;
};
