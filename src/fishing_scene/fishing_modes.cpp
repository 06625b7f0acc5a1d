// What each mode begins with.
#include "catch_results/ui_result_windows.hpp"
#include "competitions/contest.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_hud/ui_item.hpp"
#include "fishing_scene/casting_point.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/main_camera.hpp"
#include "fishing_scene/menu.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rising_view.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/knob_joy_stick.hpp"
#include "landing/ui_combo_attack.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_fishing_message.hpp"
#include "landing/ui_landing.hpp"
#include "landing/ui_landing_arrow.hpp"
#include "landing/ui_perfect_cham.hpp"
#include "landing/ui_retry_windows.hpp"
#include "landing/ui_time.hpp"
#include "rules/rod_sets.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

// Looks down at the fish, or it would swim behind the stick.
constexpr Vec3 fight_view{14, 90, 0};

void PlayMusic(int music) {
  SoundManger::instance->BgmStop();
  SoundManger::instance->BgmPlay(music, 1);
}

// With LandingSound other than 1 nothing is stopped either, so whatever was playing goes on into
// the fight.
void PlayFightMusic() {
  if (Profile().LandingSound() == 1) PlayMusic(fight_music);
}

}  // namespace

// Handlers may call this again from within BeginMode. When Set_WaitingMode leads on to Watching,
// the inner call tells the contest of Watching; the outer one then finds told_mode_ equal to
// FishingMode and stays silent, so Waiting is never reported.
void FishingMain::SetFishingMode(Struct_FishingMode f_Mode) {
  BeginMode(f_Mode);
  TellContest();
}

// Some modes lead on to another one at once, which it hears of alone.
void FishingMain::TellContest() {
  if (told_mode_ == FishingMode) return;
  const auto before = std::exchange(told_mode_, FishingMode);
  if (auto contest = Contest::Now()) contest->ModeChanged(before, FishingMode);
}

// FishingMode already holds the new mode when a handler runs, so everything the handler calls sees
// the new one. The old mode is kept only in before, for the one case that depends on where the
// play came from.
void FishingMain::BeginMode(Struct_FishingMode f_Mode) {
  using Mode = Struct_FishingMode;
  const Mode before = std::exchange(FishingMode, f_Mode);
  Struct_ProfileData& profile = Profile();
  // Fights of the tutorial add 0, so they leave the player's record as it was.
  const int counted = TutorialGameFlg ? 0 : 1;
  switch (f_Mode) {
    case Mode::Ready:
      return Set_ReadyMode();
    case Mode::Waiting:
      return Set_WaitingMode();
    case Mode::Casting:
      return CastingAnimation();
    case Mode::Watching:
      // A fight broken off without Result or Fail still has its rod, clock and fish windows out,
      // which Set_WatchingMode alone would leave standing.
      if (before == Mode::Landing || before == Mode::Rising) return PutFightAway();
      return Set_WatchingMode();
    case Mode::Landing:
      // Only a fresh fight is counted here. A second try enters Landing through StartRetryMode,
      // which doesn't pass this switch.
      profile.Fights() += counted;
      return Set_LandingMode();
    case Mode::Rising:
      return Set_RisingMode();
    case Mode::RisingView:
      return Set_RisingView();
    case Mode::Result:
      profile.FightsWon() += counted;
      return Set_ResultMode();
    case Mode::Fail:
      profile.FightsLost() += counted;
      return Set_LandingFail();
    case Mode::Retry:
      return Set_RetryMode();
    // Nothing begins with these, yet FishingMode has changed and the contest is told of it.
    case Mode::None:
    case Mode::CastingButton:
    case Mode::RisingCenter:
    case Mode::EndRally:
    case Mode::Challange:
      return;
  }
}

void FishingMain::Set_ReadyMode() {
  PlayMusic(fishing_music);
  BackMainCamera(0.5f);
  The<KnobJoyStick>()->SetJoystickCenterPosition();
  The<UI_Fish>()->OpenWindows(false);
  // BackMainCamera clears this only when the camera arrives, half a second later; here it has to
  // be down at once.
  MainCamera_Bob_ZoomIn_Flg = false;
  Set_FishBox(false);
  // The menu and the Waiting mode follow a second later.
  After(1, &FishingMain::Invoke_Set_ReadyMode);
  widgets_->Show();
  The<UI_Landing>()->OpenBigFish(false);
  The<UI_Landing>()->Set_BobTimeGuider(false);
  The<UI_CornWindows>()->Set_BigFishProb2();
  ShowShore();
}

void FishingMain::Invoke_Set_ReadyMode() {
  The<Menu>()->OpenMenu(true);
  The<Menu>()->OpenMenu_Item(true);
  SetFishingMode(Struct_FishingMode::Waiting);
}

// Lays out the view of the water first and asks for rods last, so a change to Watching starts from
// a complete picture.
void FishingMain::Set_WaitingMode() {
  The<UI_Item>()->OpenBoosterDesc();
  The<UI_Landing>()->Set_Btn_Catching(false, false);
  The<UI_Landing>()->OpenBigFish(false);
  The<Menu>()->OpenTopMenu(true);
  ShowShore();
  The<Fishing_Bob2>()->Set_PlayTime(true, 0);
  ShowNews();
  // After a raid's fish the other rods are still out.
  if (CommonScr::Get_CastingRodCount() > 0) SetFishingMode(Struct_FishingMode::Watching);
}

void FishingMain::TurnCamera(Vec3 view) {
  TheEngine().tweens.Rotation(The<MainCamera>()->Host(), view, 0.5f);
}

void FishingMain::Set_WatchingMode() {
  TurnCamera(MainCameraOrgRot);
  The<Fishing_Bob2>()->OpenWindows(true);
  The<Menu>()->OpenMenu(true);
  // While the camera is at a bob, MoveMainCamera has hidden the cradles and casting points.
  // Showing them now would put them into the close view; BackMainCamera brings them back later.
  if (!MainCamera_Bob_ZoomIn_Flg) ShowShore();
  The<UI_Fish>()->OpenDoubleDmg(false);
  ShowNews();
}

// Cradles and places to cast at.
void FishingMain::ShowShore() {
  auto& cradles = *The<CradleRod>();
  cradles.Layer().Show();
  cradles.OpenCradle(true);
  if (Profile().TutorialFlg == 1) cradles.Set_OpenAllRodObjActive();
  The<CastingPoint>()->OpenCastingPoint(true);
}

void FishingMain::ShowNews() {
  if (!TutorialGameFlg && !The<UI_FishingMessage>()->OpenFlg)
    The<UI_FishingMessage>()->OpenWindows(true);
  The<UI_PerfectCham>()->OpenWindows(true);
}

// Clears the shore away and sets up the fight. The order matters in two places: the cradles close
// before the mode counts as Landing, and the bob's place is read before the bobs are closed.
void FishingMain::Set_LandingMode() {
  PutRodInto(The<Fishing_Rod_Landing>()->RodHolder(), BobPoint_Index);
  // In a fight the cradles stay as they are, so they are closed just before it.
  FishingMode = Struct_FishingMode::None;
  // The None above is written straight into FishingMode, so no mode begins with it, and the
  // contest, told only after this method, doesn't hear of it.
  The<CradleRod>()->OpenCradle(false);
  FishingMode = Struct_FishingMode::Landing;
  PlayFightMusic();
  const auto* bob = The<Fishing_Bob2>()->BobData_Dic.Find(BobPoint_Index);
  // Without a bob at BobPoint_Index the fight starts from the zero point instead of reading
  // through a null object.
  const Vec3 place = bob && bob->Obj ? bob->Obj->WorldPose().at : Vec3{};
  The<Fishing_Bob2>()->OpenWindows(false);
  The<CastingPoint>()->OpenCastingPoint(false);
  The<UI_FishingMessage>()->OpenWindows(false);
  The<Fishing_Rod_Landing>()->Set_Fishing_Rod_Landing(place, 1);
  The<UI_Time>()->OpenWindows(true);
  Set_FishBox(true);
  The<Menu>()->OpenMenu(false);
  The<UI_ComboAttack>()->OpenWindows(true);
  The<UI_LandingArrow>()->OpenWindows(true);
  The<UI_PerfectCham>()->ClosePerfectChamTime();
  // Only the direction changes here. Set_WatchingMode and Set_ResultMode turn the camera back to
  // MainCameraOrgRot.
  TurnCamera(fight_view);
}

void FishingMain::Set_RisingMode() {
  constexpr int beaten = 59, line = 67;
  The<CastingPoint>()->OpenCastingPoint(false);
  // The camera no longer counts as being at a bob, so an IEnum_MoveMainCamera still waiting ends
  // without showing the catch button.
  MainCamera_Bob_ZoomIn_Flg = false;
  auto& landing = *The<Fishing_Rod_Landing>();
  landing.RisingTime = 0;
  landing.FishRisingMoveSound();
  PlaySound(beaten);
  SoundManger::instance->SoundStop(line);
  The<UI_Time>()->OpenWindows(false);
  The<UI_Fish>()->Set_UI_Fish(false);
  The<UI_ComboAttack>()->OpenWindows(false);
  landing.Set_RisingfontPoint();
  landing.Set_RisingFishEffect();
  landing.Set_RisingBackPoint();
  The<UI_LandingArrow>()->OpenWindows(true);
}

void FishingMain::Set_RisingView() {
  The<UI_ResultWindows>()->Settle();
  Set_FishBox(false);
  The<UI_Fish>()->OpenWindows(false);
  The<Fishing_RisingView>()->OpenWindows(true);
}

void FishingMain::Set_ResultMode() {
  // An open retry window comes before the result: the play goes to Retry at once, no result is
  // shown, and the contest hears of Retry alone.
  if (The<UI_RetryWindows>()->OpenFlg) return SetFishingMode(Struct_FishingMode::Retry);
  PlayMusic(fishing_music);
  Set_FishBox(false);
  // Place and direction are set at once, not by a tween as in BackMainCamera, so the camera is
  // home when the result window opens.
  Object& camera = The<MainCamera>()->Host();
  camera.SetPosition(MainCameraOrgPos);
  camera.SetRotation(MainCameraOrgRot);
  The<UI_ResultWindows>()->OpenWindows(true);
}

// Takes the fight's windows away at once and leaves the rest to a routine of at least five
// seconds. SetFishingMode doesn't wait for its end, so other modes can begin meanwhile.
void FishingMain::Set_LandingFail() {
  SoundManger::instance->BgmStop();
  Set_FishBox(false);
  The<UI_Time>()->OpenWindows(false);
  The<UI_ComboAttack>()->OpenWindows(false);
  StartRoutine(IEnum_LandingFail());
}

// Plays the loss in steps of 1, 1 and 3 seconds, then decides how it goes on: the tutorial has its
// own scene, a weakened fish may be tried again, and otherwise the play returns to the water.
Routine FishingMain::IEnum_LandingFail() {
  constexpr int lost = 58, flight = 30;
  auto& landing = *The<Fishing_Rod_Landing>();
  PlaySound(lost);
  The<UI_Fish>()->OpenWindows(false);
  landing.LandingFail_Mode();
  co_await Seconds(1);
  PlaySound(flight);
  co_await Seconds(1);
  landing.Set_LandingFailCamera(true);
  landing.LandingFail();
  co_await Seconds(3);
  landing.Set_LandingFailCamera(false);
  // Going on would open the retry window or set Watching in the middle of that new fight.
  if (FishingMode == Struct_FishingMode::Landing) co_return;  // the player fights the next one
  // Outside the tutorial the health left decides on a second try. With a RetryMinHp of 100, a fish
  // with 100 left opens the retry window, and one with 101 left ends the fight for good.
  const float left = The<Fish>()->CurrentHp;
  if (TutorialGameFlg) {
    auto& tutorial = *The<UI_TutorialGame>();
    tutorial.FishCurrentHp = left;
    tutorial.Set_Scene_30_Fail();
  } else if (landing.Fish_Data.RetryMinHp >= left) {
    The<UI_RetryWindows>()->OpenWindows(true);
  } else {
    EndLostFight();
  }
}

// Shared by a fight lost for good and one that was broken off. The mode comes first, so the shore
// is laid out again before the music and the auto play button return.
void FishingMain::EndLostFight() {
  SetFishingMode(Struct_FishingMode::Watching);
  PlayMusic(fishing_music);
  The<UI_Landing>()->OpenBigFish(false);
  The<UI_AutoPlay>()->OpenBtnAuto(true);
}

// A window that ends with Watching may have been opened in the middle of it.
void FishingMain::PutFightAway() {
  The<Fishing_Rod_Landing>()->PutAway();
  The<UI_Time>()->OpenWindows(false);
  The<UI_Fish>()->OpenWindows(false);
  The<UI_ComboAttack>()->OpenWindows(false);
  The<UI_LandingArrow>()->OpenWindows(false);
  Set_FishBox(false);
  // It must be cleared before EndLostFight, because Set_WatchingMode shows the shore only while
  // this flag is down.
  MainCamera_Bob_ZoomIn_Flg = false;  // it may still be on its way back from the strike
  // This sets Watching a second time. The mode before is now Watching itself, so BeginMode goes to
  // Set_WatchingMode and doesn't come back here in a circle.
  EndLostFight();
  The<UI_Landing>()->OpenCatching_LandingFail_Zero(true);  // nobody held the line
}

// Only prepares the second try: the rod is set up without a place and with the type chosen in the
// retry window, where a fresh fight passes the bob's place and 1. The mode stays Retry until
// StartRetryMode.
void FishingMain::Set_RetryMode() {
  TurnCamera(fight_view);
  The<Fish>()->BoosterComboFlg = false;
  // In the tutorial the button was never opened by Start, so there is nothing to close.
  if (!TutorialGameFlg) The<UI_AutoPlay>()->OpenBtnAuto(false);
  The<Fishing_Rod_Landing>()->Set_Fishing_Rod_Landing({}, The<UI_RetryWindows>()->Retry_Type);
  The<KnobJoyStick>()->SetJoystickCenterPosition();
}

// Writes Landing into FishingMode itself. Through SetFishingMode the fight would be counted again
// and Set_LandingMode would set up rod and bob anew. That is why the contest has to be told by
// hand, at the end, when the fight stands ready.
void FishingMain::StartRetryMode() {
  constexpr int go = 65;
  PlaySound(go);
  The<UI_Landing>()->OpenRetry_Start(true);
  The<UI_Time>()->OpenWindows(true);
  auto& fish = *The<Fish>();
  fish.Set_Animator(fish.Fish_Data.FishSpeed);
  FishingMode = Struct_FishingMode::Landing;
  Set_FishBox(true);
  PlayFightMusic();
  The<UI_ComboAttack>()->OpenWindows(true);
  The<UI_LandingArrow>()->OpenWindows(true);
  TellContest();
}

void FishingMain::Set_FishBox(bool f_Flg) {
  FishBox_->Show(f_Flg);
}
