// The stick against the fish, and what the line makes of it.
#include <algorithm>

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/knob_joy_stick.hpp"
#include "landing/landing_fish_controller.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_landing.hpp"
#include "tutorial/ui_tutorial_game.hpp"

using Mode = Struct_FishingMode;

void Fishing_Rod_Landing::UpdateJoustickInput() {
  const Mode mode = main_->FishingMode;
  if (mode != Mode::Landing && mode != Mode::Rising) return;
  // HoldStick comes first: the rod below and UpdateTension later in the frame read
  // joyStickMovingPosition.
  HoldStick(stick_->JoystickPosition());
  Set_Landing_Pad_Rotation(joyStickMovingPosition);
}

// The rod follows the stick. At rest it twitches towards the fish's side.
void Fishing_Rod_Landing::Set_Landing_Pad_Rotation(Vec2 f_Vect) {
  constexpr float most_roll = 20, most_pitch = 13;
  // A quarter of the stick's way already gives the full roll, since 80 * 0.25 = 20.
  float roll = std::clamp(-80 * f_Vect.x, -most_roll, most_roll);
  if (roll == 0 && !main_->TutorialGameFlg) {
    // Drawn anew each frame, which makes the rod tremble. In a tutorial it rests still.
    const auto twitch = static_cast<float>(TheEngine().random.Int(4, 6));
    roll = fish_->Host().Position().z > 0 ? twitch : -twitch;
  }
  const float pitch = f_Vect.y * (main_->FishingMode == Mode::Landing ? 27.0f : 30.0f);
  // Only the upper end is limited: in the fight, 27 * 0.5 = 13.5 is cut to 13, while the other way
  // the pitch can reach -27.
  pad_->SetRotation({std::min(pitch, most_pitch), 0, roll});
}

void Fishing_Rod_Landing::UpdateTension() {
  if (main_->FishingMode != Mode::Landing || !fish_->FishLiveFlg) return;
  const bool held = fish_->IsHeld();
  // While the fish is held the gauge is frozen: its percentage is turned back into a share, and
  // the line isn't pulled.
  const float gauge = held ? currentTensionGauge * 0.01f
                           : PullLine(swimmer_->FishMovingDir, Fish_Data.TenSionSpeed);
  ShowStick();
  Set_FishTension(gauge);
  fish_->FishDamage();
}

void Fishing_Rod_Landing::ShowStick() const {
  switch (Leads(joyStickMovingPosition)) {
    case FishDir::Up:
      return stick_->JoyStickUpEffect();
    case FishDir::Down:
      return stick_->JoyStickDownEffect();
    case FishDir::Right:
      return stick_->JoyStickRightEffect();
    case FishDir::Left:
      return stick_->JoyStickLeftEffect();
    case FishDir::None:
      return;
  }
}

void Fishing_Rod_Landing::Set_FishTension(float f_CurrentTension) {
  if (DefineData::instance->DebugTensionFree || TensionStopFlg) return;
  // With no time passing, a held fish doesn't bring the line closer to breaking or slipping.
  const float seconds = fish_->IsHeld() ? 0 : TheEngine().time.delta;
  const Strain strain = CheckLine(f_CurrentTension, seconds, WaringMaxTime);
  Warn(strain);
  const bool lost = strain == Strain::Breaks || strain == Strain::Slips;
  // A lesson that takes over keeps the fight alive, so neither the loss nor this frame's gauge is
  // shown.
  if (lost && main_->TutorialGameFlg && TutorialTakesOver(strain)) return;
  if (lost) LoseFish(strain);
  ShowTension(f_CurrentTension);
}

void Fishing_Rod_Landing::Warn(Strain strain) {
  constexpr int singing_line = 66;
  const bool full = strain == Strain::Full || strain == Strain::Breaks;
  // Armed again as soon as the line is no longer full, so each full spell is felt once. This
  // relies on CheckLine having run before, which judges the line for this frame.
  if (!TensionFullFlg) VibrateFlg = false;
  panel_->Set_UI_Warning(strain != Strain::None, full);
  if (strain == Strain::None) return;
  SoundManger::instance->SoundPlayOne(singing_line, 1, false, false);
  const float felt_after = Data().S_T_PlayInfo_Data.WaringVibrateTime;
  // A short peak isn't felt; the line has to be full for WaringVibrateTime first.
  if (!full || VibrateFlg || WarningTime_Full < felt_after) return;
  VibrateFlg = true;
  CommonScr::Vibrate();
}

void Fishing_Rod_Landing::ShowTension(float tension) {
  constexpr Colour white{}, red{255, 0, 0};
  // Grows with the overload: a tension of 0.95 gives 0, 1.0 gives 0.5 and a size of 1.2, and from
  // 1.05 on the size stays 1.4.
  const float over = TensionFullFlg ? std::min((tension - 0.95f) / 0.1f, 1.0f) : 0;
  const float size = 1 + 0.4f * over;
  panel_->Set_UI_Fish_Tension(tension);
  panel_->Set_UI_Fish_TensionColor(TensionFullFlg ? red : white);
  panel_->Set_UI_Fish_TensionScale({size, size});
}

void Fishing_Rod_Landing::LoseFish(Strain strain) {
  if (strain == Strain::Breaks)
    The<UI_Landing>()->OpenCatching_LandingFail_Full(true);
  else
    The<UI_Landing>()->OpenCatching_LandingFail_Zero(true);
  // The window for the cause is opened before the mode changes to Fail.
  main_->SetFishingMode(Mode::Fail);
  // Losses in the tutorial don't count in the profile.
  if (!main_->TutorialGameFlg) Profile().LostToTension()++;
}

// A lesson may explain what went wrong, and let the fight go on.
bool Fishing_Rod_Landing::TutorialTakesOver(Strain strain) {
  using Scene = Enum_TutorialScene;
  // Returning true means that the fish isn't lost. Each such way also resets the time counter of
  // its strain, or the same loss would be reported again in the next frame.
  auto& lesson = *The<UI_TutorialGame>();
  if (strain == Strain::Breaks) {
    if (!lesson.Set_Scene_29_5()) return false;
    WarningTime_Full = 0;
    return true;
  }
  const Scene scene = lesson.TurtorialScene;
  // The exchange comes first in the condition, so the first slip uses up this explanation even if
  // the scene is another one.
  if (!std::exchange(lesson.FullTionsionDescFlg, true) && scene == Scene::Scene_30) {
    lesson.Set_TutorialScene(Scene::Scene_29);
    WarningTime_Zero = 0;
    return true;
  }
  const bool explains = scene == Scene::Scene_29 || scene == Scene::Scene_29_1 ||
                        scene == Scene::Scene_29_2 || scene == Scene::Scene_29_3;
  // A slip while one of these scenes is on is a real loss. Set_Scene_29_6 is then not even called.
  if (explains || !lesson.Set_Scene_29_6()) return false;
  WarningTime_Zero = 0;
  return true;
}
