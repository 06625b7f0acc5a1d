/*
 * Shows the catch in a small stage of its own: the model rises into the picture, hung on a line
 * with its bob, while the camera glides in. OpenWindows clears the stage, lets Set_Fish build it
 * and starts a timer. That timer shows and hides the name window and then moves the game on to
 * Result, so it has to run even when the fish could not be built.
 */
#include "landing/fishing_rising_view.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "engine/scene/fence.hpp"
#include "engine/scene/the.hpp"
#include "engine/world/line.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_landing.hpp"
#include "landing/ui_rising_view_fish_name.hpp"
#include "rules/fish.hpp"

COMPONENT(Fishing_RisingView);

namespace {

constexpr float model_size = 5;   // the sizes here are for fish of one metre,
constexpr float bob_size = 0.5f;  // and for small bobs

}  // namespace

void Fishing_RisingView::Created() {
  Bind(stage_, "Windows");
  Bind(fish_, "Windows/Fish");
  Bind(camera_, "Windows/Camera");
  // Kept because each showing moves the camera away from here, and the next one has to begin at
  // the same place.
  RisingCameraPos = camera_->Position();
}

void Fishing_RisingView::OpenWindows(bool f_Flg) {
  The<UI_Landing>()->OpenBigFish(false);
  fish_->DestroyChildren();
  stage_->Show(f_Flg);
  // A timer left from an earlier showing would otherwise still switch the game to Result.
  view_time_.Stop();
  if (!f_Flg) return;
  // Whatever can't be shown: the catch has to get its result.
  Fence([this] { Set_Fish(); }, [] { return "Set_Fish"; });
  StartRoutine(view_time_, IEnumViewTime());
}

void Fishing_RisingView::Set_Fish() {
  constexpr Vec3 camera_end{-0.004f, 2.889f, -7.824f}, camera_turn{5.444f, 3.279f, 0.613f};
  constexpr Vec3 mouth_end{-1.2f, 0, 1.64f}, octopus_end{-1.2f, 0, 1.35f};
  constexpr Vec3 from_below{0.25f, 0, -0.75f};  // its mouth is in the picture all the way
  constexpr const char* octopus = "F_62";
  auto& tweens = TheEngine().tweens;
  camera_->SetPosition(RisingCameraPos);
  camera_->SetRotation(camera_turn);
  tweens.Position(*camera_, camera_end, 0.4f);

  const Struct_Fish& landed = The<Fishing_Rod_Landing>()->Fish_Data;
  auto fish = TheEngine().Instance("3DObj/Fish/Prefabs/" + landed.PrefabName, *fish_);
  if (!fish) return;
  // HangBob gets this scale without model_size: a factor of 1 from the table gives 0.4 here, and
  // the model itself is scaled by 2.
  const float scale = 0.4f * CommonScr::Get_Fish3DObjScale(landed.FishKey, landed.FishSize).x;
  const float seconds = Data().S_T_PlayInfo_Data.RisingSpeed;
  fish->SetScale(scale * model_size);
  fish->SetRotation({1, 1, 1});
  const bool moves = landed.PrefabName != octopus;
  // Looked up after scale and rotation are set, since the offset measured below depends on both.
  auto mouth = fish->Child("AllObj/Top/Rod");
  // Not all are placed by their mouth.
  const float above =
      mouth ? fish_->WorldPose().Local(mouth->WorldPose().at).z - fish->Position().z : 0;
  // Shifted by the offset so that the mouth, not the model's origin, ends at mouth_end: an offset
  // of 0.3 puts the origin at z 1.34 and the mouth at 1.64.
  const Vec3 end = moves ? mouth_end - Vec3{0, 0, above} : octopus_end;
  fish->SetPosition(end + from_below);
  tweens.Position(*fish, end, seconds, Ease::InOut);
  tweens.Rotation(*fish, {0, 0, 350}, 3, Ease::Linear, {.loop = Loop::Again});

  fish->Get<Animator>()->Play(moves ? "Touch" : "Idle");
  if (!moves) fish->Part("AllObj").SetRotation({90, 0, 0});  // its arms hang down
  if (moves) StartRoutine(IEnumFishAnimation(fish, seconds));
  // With no mouth there is nothing to tie the line to, so line and bob are both left out.
  if (!mouth) return Log::Error("Rod Line Error");
  stage_->Part<Line>("Line").Join(*mouth, stage_->Part("Rod"));
  HangBob(*fish, scale);
}

void Fishing_RisingView::HangBob(Object& fish, float fish_scale) {
  const Struct_Fish& landed = The<Fishing_Rod_Landing>()->Fish_Data;
  auto bob = TheEngine().Instance("3DObj/Bob/Prefabs/" + landed.BobProb_Name, fish);
  if (!bob) return;
  const bool event_fish = landed.PrefabName == "F_E1";
  // The size is tested first, so the event fish gets its own place only from 0.4 up to below 0.7.
  const Vec3 place = fish_scale < 0.4f    ? Vec3{0.002f, -0.004f, 0.523f}
                     : fish_scale >= 0.7f ? Vec3{0.002f, -0.003f, 0.231f}
                     : event_fish         ? Vec3{0.003f, -0.007f, 0.706f}
                                          : Vec3{0.002f, -0.004f, 0.375f};
  bob->SetPosition(place * (1 / model_size));
  bob->SetRotation({-9.11f, -4.3f, 0.44f});
  // Larger fish get a smaller bob, within limits: at 0.4 the sum 0.35 is capped to 0.3, at 0.6 it
  // is 0.15, and from 0.65 on it stays 0.1, each then halved by bob_size.
  bob->SetScale(std::min(std::max(0.65f - fish_scale, 0.0f) + 0.1f, 0.3f) * bob_size);
}

// It beats its tail now and then.
Routine Fishing_RisingView::IEnumFishAnimation(Ref<Object> fish, float f_Time) {
  co_await Seconds(f_Time);
  while (fish) {
    co_await Seconds(0.5f);
    // The fish may have been destroyed during the wait, when the view was closed or opened anew.
    if (fish) fish->Get<Animator>()->Play("Touch");
    co_await Seconds(0.2f);
  }
}

Routine Fishing_RisingView::IEnumViewTime() {
  co_await Seconds(1);
  The<UI_RisingViewFishName>()->OpenWindows(true);
  co_await Seconds(3);
  The<UI_RisingViewFishName>()->OpenWindows(false);
  The<FishingPlay>()->SetFishingMode(Struct_FishingMode::Result);
}
