/*
 * Ties the rules of the fight to the scene. Created looks up the partners that the other methods
 * use, Set_CreateFish puts a fish into the water and begins its fight, and UpdateFish steps it
 * each frame. The rules ask for the state of the line, the time and the mode through the
 * overrides, and report hits and the end through others, which pass them on to the animator,
 * water, panel, camera and contest.
 */
#include "landing/fish.hpp"

#include <algorithm>

#include "competitions/contest.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/main_camera.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish_surface_effect.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/landing_fish_controller.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_retry_windows.hpp"
#include "rules/bag.hpp"
#include "rules/fish.hpp"
#include "rules/play_kind.hpp"
#include "tutorial/ui_tutorial_game.hpp"

COMPONENT(Fish);

using Mode = Struct_FishingMode;

void Fish::Created() {
  motion_ = Host().Get<Animator>();
  water_ = The<Fish_SurfaceEffect>();
  main_ = The<FishingMain>();
  landing_ = The<Fishing_Rod_Landing>();
  panel_ = The<UI_Fish>();
}

void Fish::Set_CreateFish(Vec3 f_Vect, const Struct_Fish& f_Data, int f_Type) {
  const bool fresh = f_Type == 1;
  // A booster counts if it was spent on this catch, even when none is left in the bag.
  const bool booster = main_->WasSpent(FishBoosterType::LandingDmg) ||
                       CommonScr::Get_UserItemBoosterCount(FishBoosterType::LandingDmg) > 0;
  ShowModel(f_Data);
  Begin(f_Data, FightGear(*landing_, main_->BobPoint_Index, booster),
        fresh ? f_Data.Hp : StrengthForRetry(f_Data), fresh);
  Host().SetPosition(f_Vect);
  auto& swimmer = *Host().Get<LandingFishController>();
  swimmer.Set_FishDir();
  swimmer.InitRisingBoxColliderFlg();
  panel_->OpenWindows(true);
  // A share from 0 to 1, so a fish that is tried again starts with a bar partly empty.
  panel_->Set_UI_Fish_Hp(CurrentHp / Fish_Data.Hp, 0, false, false, false);
  panel_->Set_FinishEffect(false);
  water_->Set_Landing_Fish_MoveEffect(true);
}

// A retry takes RetryHp percent of the full strength off. With a full strength of 200 and 30
// percent, an ordinary fish returns with 140. A raid fish that had 80 left returns with 20, and
// one that had 50 with 1, as the result is never below 1. In the tutorial its own window tells the
// strength.
float Fish::StrengthForRetry(const Struct_Fish& fish) const {
  if (main_->TutorialGameFlg) return The<UI_TutorialGame>()->FishCurrentHp;
  const auto& retry = *The<UI_RetryWindows>();
  const bool of_raid = CommonScr::Get_RaidStageFlg() && fish.RaidFish;
  const float before = of_raid ? retry.RaidCurrentHp : fish.Hp;
  return std::max(before - fish.Hp * retry.RetryHp / 100, 1.0f);
}

// It hangs a little below the surface, and looks to where it swims.
void Fish::ShowModel(const Struct_Fish& fish) {
  // The model of the last fish must go first, or both would hang there.
  Host().DestroyChildren();
  auto model = TheEngine().Instance("3DObj/Fish/Prefabs/" + fish.PrefabName, Host());
  if (!model) return;
  mouth_ = model->Child("AllObj/Top/Rod");
  model->SetPosition({0, -0.03f, 0});
  model->SetRotation({0, 180, 0});
  model->SetScale(CommonScr::Get_Fish3DObjScale(fish.FishKey, fish.FishSize));
}

float Fish::Length() const {
  constexpr float of_small_one = 1.2f;
  if (Fish_Data.FishKey == 0) return 0;  // none was ever hooked
  return of_small_one * CommonScr::Get_Fish3DObjScale(Fish_Data.FishKey, Fish_Data.FishSize).x;
}

// Fish swim along their own -z, so forward points from the mouth to the tail, and half the length
// along it is the middle.
Vec3 Fish::Middle() const {
  return Mouth().WorldPose().at + Normal(Host().WorldPose().forward) * (Length() / 2);
}

void Fish::UpdateFish() {
  // A hidden or held fish takes no step at all, so its fight stands still.
  if (!Host().Shown() || IsHeld()) return;
  if (CurrentHp > 0)
    water_->Set_Landing_Fish_DraggedEffect(panel_->FishDistance <=
                                           Data().S_T_PlayInfo_Data.SpeedUpDistance);
  Step();
  water_->Set_Landing_Fish_MaxEffect2(InFight() && Line().TensionFullFlg);
  // A lost fish swims off at its own speed, whatever was set before in this frame.
  if (main_->FishingMode == Mode::Fail) Set_AniTime(Fish_Data.FishSpeed);
}

void Fish::RunAway() {
  Set_AniTime(1);
  water_->Set_Landing_Fish_DraggedEffect(true);
  Host().Get<LandingFishController>()->Flee();
  // The upper bound is exclusive: 0 to 49 and 50 to 99 are equally likely.
  Play(TheEngine().random.Int(0, 100) < 50 ? "runaway1" : "runaway2");
}

void Fish::Set_AniTime(float f_Time) {
  // A lost fish can't be stopped: 0 becomes 1 then, so that its clip goes on.
  motion_->SetSpeed(f_Time == 0 && main_->FishingMode == Mode::Fail ? 1 : f_Time);
}

// Whoever is asked whether to quit needs both hands for that, though time goes on.
bool Fish::IsHeld() const {
  return Hold::Any();
}

const LineTension& Fish::Line() const {
  return *landing_;
}

float Fish::FrameSeconds() const {
  return TheEngine().time.delta;
}

// Once the mode is no longer Landing the fight is over for the rules too, even if the fish still
// lives.
bool Fish::InFight() const {
  return FishLiveFlg && main_->FishingMode == Mode::Landing;
}

bool Fish::IsLeft() const {
  return Host().Position().z > 0;
}

bool Fish::TakeComboBooster() {
  return main_->Check_BoosterCombo();
}

void Fish::Play(std::string_view clip) {
  motion_->Play(clip);
}

void Fish::Sound(int key) {
  PlaySound(key);
}

void Fish::Vibrate() {
  CommonScr::Vibrate();
}

void Fish::ShowAttack() {
  water_->Set_Landing_Fish_MaxEffect(true);
  The<MainCamera>()->SetCameraShake(0.2f);
}

void Fish::ShowHit(float damage, Hit kind) {
  // The last hit may take more than was left; the bar must not fall below 0.
  panel_->Set_UI_Fish_Hp(std::max(CurrentHp, 0.0f) / Fish_Data.Hp, damage, kind == Hit::Critical,
                         kind == Hit::Double, kind == Hit::Tension);
  // Damage by tension shows on the panel but doesn't count in a contest.
  if (kind == Hit::Tension) return;
  if (auto contest = Contest::Now()) contest->Hit(damage);
}

void Fish::ShowStrength() {
  panel_->Set_UI_Fish_Hp(CurrentHp / Fish_Data.Hp);
}

void Fish::ShowDoubleHit() {
  panel_->OpenDoubleDmg(true);
}

// The slow motion and the sound belong to a finishing hit; a fish beaten otherwise goes straight
// to Rising.
void Fish::Beaten(bool by_hit) {
  constexpr int beaten = 59;
  if (by_hit) {
    Set_AniTime(0.15f);
    Sound(beaten);
  }
  main_->SetFishingMode(Mode::Rising);
  panel_->Set_FinishEffect(true);
  water_->Set_Landing_Fish_MoveEffect(false);
}
