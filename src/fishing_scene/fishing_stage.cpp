// The start of the scene, and the place that the player chose on the map.
#include "app_shell/start_notices.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/menu.hpp"
#include "fishing_scene/screenshot.hpp"
#include "fishing_scene/stage_time_manager.hpp"
#include "kit/scene_news.hpp"
#include "kit/sound_manger.hpp"
#include "landing/ui_perfect_cham.hpp"
#include "rules/achievements.hpp"
#include "tutorial/ui_tutorial_game.hpp"

COMPONENT(FishingMain);

void FishingMain::Created() {
  AnswerAs(*this);
  FishBox_ = Find("FishBox");
  casting_rod_ = The<CastingPoint>()->Host().Parent()->Child("Fishing_Rod_Casting");
  widgets_ = Find("UI Root/Camera");
  SceneNews::instance->widgets_shown.Reach(*this, [this](bool shown) { widgets_->Show(shown); });
}

// TutorialGameFlg is settled before Set_MapData and SetFishingMode, since both act on it: the one
// picks the stage by it, the other decides what to count and show.
void FishingMain::Start() {
  SoundManger::instance->SoundAllClear();
  TutorialGameFlg = Profile().TutorialFlg == 0;
  if (TutorialGameFlg)
    After(1, &FishingMain::Invoke_Start_Tutorial);
  else
    The<UI_PerfectCham>()->Invoke_OpenWindows();
  Set_MapData();
  // It stays shut until Invoke_Set_ReadyMode opens it, a second after Ready.
  The<Menu>()->OpenMenu(false);
  SetFishingMode(Struct_FishingMode::Ready);
  casting_rod_->Hide();
  if (auto box = Find("GpsMessageBox")) box->Get<UI_GpsMessageBox>()->CheckNetWork();
  The<UI_AutoPlay>()->OpenBtnAuto(!TutorialGameFlg);
  The<Menu>()->Child("Btn_Pause")->Show(!TutorialGameFlg);
}

void FishingMain::Set_MapData() {
  constexpr int first = 1;
  const auto& stages = Data().S_T_Stage_Data;
  // A reference, so a correction below also changes the player's saved choice. An unknown stage 99
  // is logged and becomes 1; a 0, which means that none was chosen, becomes 1 without a log entry.
  int& stage = SaveData::instance->StageMapIndex;
  if (TutorialGameFlg) SaveData::instance->LocalMapIndex = stage = first;
  if (!stages.Holds(stage)) {
    if (stage != 0) Log::Error("there is no stage " + std::to_string(stage));
    stage = first;
  }
  const auto build = [&](int place) {
    return TheEngine().Instance("3DObj/Stage/Prefabs/" + stages.At(place).PrefabName,
                                *Find("Map/Stage"));
  };
  // If the chosen stage's prefab can't be made, the first stage is built in its place.
  if (!build(stage)) build(first);
  The<CastingPoint>()->OpenCastingPoint(true);
  The<StageTimeManager>()->Set_TimeData();
  if (!TutorialGameFlg) AchieveSystem::Set_AchieveCondition(AchieveType::GoFishing, 0);
}

// Runs a second after Start, when the scene already stands.
void FishingMain::Invoke_Start_Tutorial() {
  Profile().TutorialNumber = 2;
  Data().Save_MyProfileData();
  The<UI_TutorialGame>()->OpenWindows(true, Enum_TutorialScene::Scene_3);
  The<Screenshot>()->Child("Btn_Photo")->Hide();
}

// Brings back what Start and Invoke_Start_Tutorial kept hidden, and opens the window that Start
// opens only outside the tutorial.
void FishingMain::TurorialEnd() {
  The<Screenshot>()->Child("Btn_Photo")->Show();
  The<Menu>()->Child("Btn_Pause")->Show();
  The<UI_AutoPlay>()->OpenBtnAuto(true);
  The<UI_PerfectCham>()->OpenWindows(true);
}
