/*
 * Runs the fight with a hooked fish and holds together the fish, rod, line, stick and camera.
 * CreateFishData decides what bites, Set_Fishing_Rod_Landing starts the fight, and from then on
 * Update handles fish, stick, tension and drawing in, while LateUpdate fits rod and line to where
 * the fish has got to. What each step does depends on the FishingMode of main_. The fight ends
 * through one of the fail methods, through PutAway, or when the fish is drawn in.
 */
#include "landing/fishing_rod_landing.hpp"

#include <algorithm>

#include "bag/info_rod_set.hpp"
#include "competitions/contest.hpp"
#include "engine/engine.hpp"
#include "engine/motion/chain.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/line.hpp"
#include "engine/world/world.hpp"
#include "fishing_hud/ui_corn_windows.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/stage_time_manager.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/fish_surface_effect.hpp"
#include "landing/knob_joy_stick.hpp"
#include "landing/landing_fish_controller.hpp"
#include "landing/rod_simulation.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_retry_windows.hpp"
#include "rules/random.hpp"
#include "tutorial/ui_tutorial_game.hpp"

COMPONENT(Fishing_Rod_Landing);

using Mode = Struct_FishingMode;

void Fishing_Rod_Landing::Created() {
  fish_ = The<Fish>();
  swimmer_ = The<LandingFishController>();
  main_ = The<FishingMain>();
  stick_ = The<KnobJoyStick>();
  panel_ = The<UI_Fish>();
  Bind(pad_, "RodPad/Tilt");
  Bind(holder_, "RodPad/Tilt/RodHolder");
  Bind(line_, "Line");
  camera_ = Find("LandingCamera")->Part("Camera");
}

void Fishing_Rod_Landing::Start() {
  Open_Fishing_Rod_LandingObj(false);
}

// The fish first: its frame ends the splash of the attack before this one.
void Fishing_Rod_Landing::Update() {
  fish_->UpdateFish();
  UpdateJoustickInput();
  // Works with the stick position that UpdateJoustickInput has just stored.
  UpdateTension();
  UpdateFishRising();
}

void Fishing_Rod_Landing::CreateFishData(int f_Point, bool f_BigHitFlg) {
  CommonScr::Init_Random();
  if (auto popup = The<UI_InfoRodSet>()) popup->bonuses.Get_AllRodData();
  // Cleared first, because the lesson's fish and the raid's count are set only under a condition
  // and would otherwise carry over from the last bite.
  circumstances = {};
  circumstances.tutorial = main_->TutorialGameFlg;
  if (auto lesson = The<UI_TutorialGame>(); lesson && lesson->FishTabelKey > 0) {
    circumstances.tutorial_fish = lesson->FishTabelKey;
    circumstances.tutorial_size = lesson->FishSize;
  }
  circumstances.big_fish_percent = The<UI_CornWindows>()->Get_BigFishProb();
  if (auto contest = Contest::Now()) circumstances.raid_fish_landed = contest->FishLanded();
  circumstances.feeding = The<StageTimeManager>()->Feeding();
  fish_->BoosterComboFlg = false;
  The<UI_RetryWindows>()->RetryCount = 0;
  // The base class creates the fish from the circumstances gathered above, so this call comes
  // last.
  FishCreation::CreateFishData(f_Point, f_BigHitFlg);
}

void Fishing_Rod_Landing::Set_Fishing_Rod_Landing(Vec3 f_Vect, int f_Type) {
  if (Fish_Data.FishKey == 0) return;  // nothing has bitten yet
  pad_->SetRotation({});
  SlackenLine();
  TensionStopFlg = VibrateFlg = false;
  Open_Fishing_Rod_LandingObj(true);
  fish_->Set_CreateFish(f_Vect, Fish_Data, f_Type);
  ShowTension(0);
  // The old loop lives on through a retry, so without this a second one would sound beside it.
  move_sound_.Stop();
  StartRoutine(move_sound_, IEnum_MoveSound());
}

// Through a retry's countdown too.
Routine Fishing_Rod_Landing::IEnum_MoveSound() {
  constexpr int swirl = 47;
  while (main_->FishingMode == Mode::Landing || main_->FishingMode == Mode::Retry) {
    if (main_->FishingMode == Mode::Landing) PlaySound(swirl);
    co_await Seconds(static_cast<float>(TheEngine().random.Int(2, 4)));
  }
}

void Fishing_Rod_Landing::Open_Fishing_Rod_LandingObj(bool f_Flg) {
  ShowRodAndLine(f_Flg);
  stick_->OpenJoystick(f_Flg);
  fish_->Host().Show(f_Flg);
}

void Fishing_Rod_Landing::ShowRodAndLine(bool shown) {
  pad_->Show(shown);
  line_->Host().Show(shown);
}

void Fishing_Rod_Landing::LateUpdate() {
  constexpr float most_sag = 0.5f;
  FollowFish();
  if (!pad_->Shown()) return;
  Object& mouth = fish_->Mouth();
  // Before Bend, because moving the holder moves the rod whose tip the line is joined to.
  KeepRodClear();
  // The gauge runs in percent. Outside the fight the line counts as fully tight and doesn't sag.
  const float tension = main_->FishingMode == Mode::Landing ? currentTensionGauge / 100 : 1;
  if (auto tip = holder_->Get<RodSimulation>()->Bend(mouth.WorldPose().at, tension))
    line_->Join(*tip, mouth);
  // Squared, so the slack goes quickly at first: no tension sags 0.5, half tension only 0.125.
  line_->SetSag(most_sag * (1 - tension) * (1 - tension));
}

// The rod would hide a fish behind it, so it is held where it stays further from it. A lesson that
// stops the time speaks of that fish.
void Fishing_Rod_Landing::KeepRodClear() {
  constexpr float left = -0.42f, glide = 2;  // from where it is held else; a second
  constexpr float worth_it = 60;             // units on the screen
  const Lens lens = TheEngine().world.Lens();
  const Vec3 middle = lens.ToScreen(fish_->Middle());
  const float at = holder_->Position().x;
  if (const auto rod = RodAtHeight(middle.y)) {
    const auto apart = [&](float place) {
      // Foretells where the rod would be seen from another place. With the rod at 500, 200 units a
      // metre and the holder at 0, the left place gives 500 - 84 = 416. For a fish at 520 that is
      // 104 away instead of 20, a gain of 84, so the rod goes left.
      return std::abs(rod->x + (place - at) * rod->y - middle.x);
    };
    const float gain = apart(left) - apart(0);
    // Between -60 and 60 the choice stays as it was, which keeps the rod from swinging to and fro.
    if (gain > worth_it) held_left_ = true;
    if (gain < -worth_it) held_left_ = false;
  }
  // Real time, so the rod still glides while game time stands still.
  const float most = glide * TheEngine().time.real_delta;
  holder_->SetPosition({at + std::clamp((held_left_ ? left : 0) - at, -most, most), 0, 0});
}

// Where the rod is seen at that height of the screen, and how far a metre moves it there.
std::optional<Vec2> Fishing_Rod_Landing::RodAtHeight(float height) const {
  auto rod = holder_->ChildAt(0);
  auto chain = rod ? rod->Get<Chain>() : Ref<Chain>();
  if (!chain) return {};
  const Lens lens = TheEngine().world.Lens();
  Vec3 below;
  for (const auto& piece : chain->Pieces()) {
    const Vec3 above = lens.ToScreen(piece->WorldPose().at);
    // Looks for the two neighbouring pieces with the height between them. The test on z also
    // passes over the first piece, which has none below it yet.
    if (above.y > height && below.y < height && below.z > 0) {
      const float share = (height - below.y) / (above.y - below.y);
      const float metre = lens.ToScreen(piece->WorldPose().at + Vec3{0, 0, -1}).x - above.x;
      return Vec2{Mix(below.x, above.x, share), metre};
    }
    below = above;
  }
  return {};
}

void Fishing_Rod_Landing::LandingFail_Mode() {
  // Not Open_Fishing_Rod_LandingObj, which would hide the fish too, and it has yet to be seen
  // fleeing.
  ShowRodAndLine(false);
  stick_->OpenJoystick(false);
  fish_->RunAway();
}

void Fishing_Rod_Landing::LandingFail() {
  ShowRodAndLine(false);
  stick_->OpenJoystick(false);
  After(3, &Fishing_Rod_Landing::Invoke_LandingFail);
}

void Fishing_Rod_Landing::Invoke_LandingFail() {
  // A retry may have begun within the three seconds, and then the fish is needed again.
  if (main_->FishingMode == Mode::Landing || main_->FishingMode == Mode::Retry) return;
  fish_->Host().Hide();
  The<Fish_SurfaceEffect>()->PutAway();
}

void Fishing_Rod_Landing::PutAway() {
  Open_Fishing_Rod_LandingObj(false);
  Set_LandingFailCamera(false);
  The<Fish_SurfaceEffect>()->PutAway();
}
