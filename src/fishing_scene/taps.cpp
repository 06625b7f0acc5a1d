// What a tap on the world does, and how lessons hold the play.
#include "app_shell/app_exit.hpp"
#include "competitions/contest.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "engine/touch/collider.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_item.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/menu.hpp"
#include "fishing_scene/trash_system.hpp"
#include "kit/sound_manger.hpp"

namespace {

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
  if (!TutorialGameFlg && Hold::Any()) The<Fishing_Bob2>()->Set_Bob_AllStop_RealAniTime();
}

// Beneath this question time goes on, but for a lesson's.
void FishingMain::AskToQuit() {
  auto& question = *The<AppExit>();
  if (TheEngine().screen.BackHeld()) question.OpenWindows(true);
  if (TutorialGameFlg && question.OpenFlg)
    question_hold_.Time(0);
  else
    question_hold_.LetGo();
}

bool FishingMain::IsContestOver() const {
  auto contest = Contest::Now();
  return contest && contest->IsOver();
}

bool FishingMain::IsTapHeld() const {
  return TutorialGameFlg || Hold::Lately() || !widgets_->Shown() ||
         The<UI_AutoPlay>()->AutoOption.AutoPlay || IsContestOver();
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

void FishingPlay::Set_GamePlayPauseFlg(bool f_Flg) {
  if (f_Flg && TutorialGameFlg)
    lesson_hold.Time(0);
  else
    lesson_hold.LetGo();
}

float FishingMain::PaceBeneathMenus() const {
  constexpr float paused = 0.01f;
  return TutorialGameFlg ? 0 : paused;
}
