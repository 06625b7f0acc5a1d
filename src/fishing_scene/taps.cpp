// What a tap on the world does, and when play stands still.
#include "app_shell/app_exit.hpp"
#include "catch_results/ui_result_gacha.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "competitions/contest.hpp"
#include "data/clock.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/touch/collider.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_hud/ui_item.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/menu.hpp"
#include "fishing_scene/trash_system.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/ui_local_map.hpp"
#include "lobby/ui_main_mission_info.hpp"

namespace {

constexpr float paused = 0.01f;

template <class Window>
bool IsOpen() {
  auto window = The<Window>();
  return window && window->OpenFlg;
}

// The place, 1 to 12, that a thing of the world belongs to: the outermost number among the names
// above it.
int PlaceOf(const Object& thing) {
  int place = 0;
  for (const Object* above = &thing; above; above = above->Parent())
    Text::TryInt(above->Name(), place);
  return place;
}

}  // namespace

void FishingMain::Update() {
  InputMouseUp();
  AskToQuit();
  if (TutorialGameFlg) return;
  const bool menu = Get_MenuWindowsFlg();
  if (menu || IsOpen<AppExit>()) The<Fishing_Bob2>()->Set_Bob_AllStop_RealAniTime();
  if (menu) return;
  UI_MenuFlg = false;
  EndPause();
}

// Who stays finds the play as it was. A lesson may hold it while time goes on, and a map the time
// alone, so that both are given back.
void FishingMain::AskToQuit() {
  auto& question = *The<AppExit>();
  if (TheEngine().screen.BackHeld()) {
    if (!before_question_) before_question_ = {GamePlayPauseFlg, TheEngine().time.scale};
    question.OpenWindows(true);
    Set_GamePlayPauseFlg(true);
  } else if (before_question_ && !question.OpenFlg) {
    const Pace before = *std::exchange(before_question_, std::nullopt);
    GamePlayPauseFlg = before.paused;
    CommonScr::Set_TimeScale(before.time_scale);
  }
}

bool FishingMain::IsContestOver() const {
  auto contest = Contest::Now();
  return contest && contest->IsOver();
}

bool FishingMain::IsTapHeld() const {
  return TutorialGameFlg || UI_MenuFlg || !widgets_->Shown() || Get_MenuWindowsFlg() ||
         The<UI_Pause>()->PauseFlg || IsOpen<AppExit>() || IsOpen<UI_ResultWindows>() ||
         IsOpen<UI_ResultGacha>() || The<UI_AutoPlay>()->AutoOption.AutoPlay || IsContestOver();
}

void FishingMain::InputMouseUp() {
  auto hit = TheEngine().touch.Tapped();
  if (!hit || IsTapHeld()) return;
  if (hit->Layer() == "Trash") {
    PlaySound(tap_sound);
    The<TrashSystem>()->Del_TrashObj(hit->Host());
  } else if (hit->Layer() == "Bob") {
    TapBob(PlaceOf(hit->Host()));
  } else if (hit->Layer() == "CastingPoint") {
    TapCastingPoint(PlaceOf(hit->Host()));
  } else if (LooksAtBob() && FishingMode != Struct_FishingMode::Rising) {
    BackMainCamera(0.5f);
  }
}

bool FishingMain::LooksAtBob() const {
  return MainCamera_Bob_ZoomIn_Flg && !The<Menu>()->Menu_ItemFlg;
}

// Close to the bob it must not lead away from the fish.
void FishingMain::TapCall(const Object& bob) {
  if (!IsTapHeld() && !MainCamera_Bob_ZoomIn_Flg) TapBob(PlaceOf(bob));
}

void FishingMain::TapBob(int place) {
  BobPoint_Index = place;
  if (LooksAtBob()) return BackMainCamera(0.5f);
  LookAtBob(place);
  The<UI_Item>()->Set_MyItemIcon_Rod(place);
}

void FishingMain::TapCastingPoint(int place) {
  if (MainCamera_Bob_ZoomIn_Flg) return;
  PlaySound(tap_sound);
  CastingPoint_Index = place;
  if (CheckCastingItem(false)) SetFishingMode(Struct_FishingMode::Casting);
}

// A menu that stops the time does so until it is closed, whatever else closes meanwhile.
void FishingMain::Set_GamePlayPauseFlg(bool f_Flg) {
  f_Flg = f_Flg || (!TutorialGameFlg && GameWindow::AnyStopsTime());
  GamePlayPauseFlg = f_Flg;
  if (f_Flg)
    CommonScr::Set_TimeScale(TutorialGameFlg ? 0 : paused);
  else
    EndPause();
  if (TutorialGameFlg || Get_MenuWindowsFlg()) return;
  GamePlayPauseFlg = false;
  EndPause();
}

void FishingMain::EndPause() {
  if (TheEngine().time.scale < 1) CommonScr::Set_TimeScale(1);
}

bool FishingMain::Get_MenuWindowsFlg() const {
  return The<UI_MainMissionInfo>()->OpenInfoFlg || The<UI_CornWindows>()->ShopOpenFlg ||
         GameWindow::AnyHoldsPlay() || IsOpen<UI_AutoPlay>() || IsOpen<UI_LocalMap>();
}

void FishingMain::Set_UI_MenuFlg(bool f_Flg) {
  if (f_Flg)
    UI_MenuFlg = true;
  else
    After(0.5f, [this] { UI_MenuFlg = false; });
}
