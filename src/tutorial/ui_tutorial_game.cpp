/*
 * Moves the tutorial from step to step and writes each one into the profile. Taps arrive through
 * the press handlers, while Update passes over what a quick player has already done. Both usually
 * end in Set_TutorialScene, which offers the step to the lobby, water and bag lessons in turn.
 * TurtorialScene is the state they share: it decides what a tap means and which step After names
 * next.
 */
#include "tutorial/ui_tutorial_game.hpp"

#include "cloud_web/save_upload.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/base/log.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"
#include "landing/ui_fish.hpp"
#include "rules/news.hpp"

COMPONENT(UI_TutorialGame);

namespace {

using Scene = Enum_TutorialScene;

// Where a tap leads, if not to the step after this one.
Scene After(Scene scene) {
  switch (scene) {
    case Scene::Scene_1:
      return Scene::Scene_5_1;
    case Scene::Scene_3:
      return Scene::Scene_9_1;
    case Scene::Scene_5_1:
      return Scene::Scene_6_1;
    case Scene::Scene_6_1:
      return Scene::Scene_7_1;
    case Scene::Scene_10:
      return Scene::Scene_13;
    case Scene::Scene_15:
      return Scene::Scene_21;
    case Scene::Scene_16:
      return Scene::Scene_18;
    case Scene::Scene_28:
      return Scene::Scene_30;
    case Scene::Scene_32:
      return Scene::Scene_50;
    case Scene::Scene_50:
      return Scene::Scene_53;
    default:
      return Scene(int(scene) + 1);
  }
}

// After these the player's game is sent to the host, so that a first day that ends early is known.
bool IsMilestone(int step) {
  static constexpr int milestones[] = {1, 6, 9, 23, 37, 46, 49, 57, 63};
  return std::ranges::count(milestones, step) > 0;
}

}  // namespace

void UI_TutorialGame::Created() {
  OnPress("Popup/Touch", &UI_TutorialGame::Btn_PopupClick);
  OnPress("Finger/Windows/Touch", &UI_TutorialGame::Btn_FingerClick);
  OnPress("Callout/Touch", &UI_TutorialGame::Btn_FingerClick);
}

void UI_TutorialGame::Update() {
  // The leading :: picks the function of this file; a plain After would find the component's
  // timer, which Btn_PopupClick uses.
  if (TutorialFlg && IsAheadInLobby()) Set_TutorialScene(::After(TurtorialScene));
}

// With the debug flag set, the profile is marked as done and no window opens, whatever f_Flg says.
// Otherwise the count and the flags are cleared before the first step, because Set_TutorialScene
// runs that step at once.
void UI_TutorialGame::OpenWindows(bool f_Flg, Enum_TutorialScene f_Scene) {
  if (DefineData::instance->DebugTutorialPassFlg) {
    Profile().TutorialFlg = 1;
    return;
  }
  TutorialFlg = f_Flg;
  GameWindow::OpenWindows(f_Flg);
  if (!f_Flg) return;
  LandingFailCount = 0;
  PopupPauseFlg = Bob_RealTimeFlg = false;
  Set_TutorialScene(f_Scene);
}

void UI_TutorialGame::KeepTapsOff(bool on) {
  Ground().Show(on);
}

void UI_TutorialGame::Set_TutorialScene(Enum_TutorialScene f_Scene) {
  TurtorialScene = f_Scene;
  Log::Info("Tutorial Scene - " + std::to_string(int(f_Scene)));
  auto& last_step = Profile().TutorialStep();
  last_step = int(f_Scene);
  // The first lesson to answer true ends the search, so the later ones are not asked.
  if (!StepInLobby(f_Scene) && !StepAtWater(f_Scene)) StepInBag(f_Scene);
  // Read through the reference after the step has run: if that step has itself set another, the
  // newer number is tested.
  if (IsMilestone(int(last_step))) CommonScr::Send_PhpServerData(true);
}

void UI_TutorialGame::Btn_PopupClick() {
  if (PopupPauseFlg) return;
  PlaySound(click_sound);
  if (TurtorialScene == Scene::Scene_29_5) {  // a warning in the fight, which goes on
    The<FishingPlay>()->Set_GamePlayPauseFlg(false);
    FallSilent();
    The<UI_Fish>()->Set_FishInfo_Tutorial(false, 0);
  } else if (TurtorialScene == Scene::Scene_49) {
    EndTutorial();
    OpenWindows(false, Scene::None);
  } else if (TurtorialScene == Scene::Scene_38 || TurtorialScene == Scene::Scene_39) {
    ClosePopupArrow();
    // The next step is worked out when the second is over, from the scene that holds then.
    Component::After(1, [this] { Set_TutorialScene(::After(TurtorialScene)); });
  } else {
    Set_TutorialScene(::After(TurtorialScene));
  }
}

void UI_TutorialGame::Btn_FingerClick() {
  // A copy, so that each lesson is asked about the same step even if one of them changes the
  // scene.
  const Scene step = TurtorialScene;
  if (TapInLobby(step) || TapAtWater(step) || TapInBag(step)) Btn_PopupClick();
}

void UI_TutorialGame::EndTutorial() {
  // Set before the save, so that the saved profile counts the tutorial as done.
  Profile().TutorialFlg = 1;
  Data().Save_MyProfileData();
  News::instance->game_changed.Tell();
}
