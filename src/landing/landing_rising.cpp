// The beaten fish is drawn in.
#include <algorithm>

#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/fish_surface_effect.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/landing_fish_controller.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_landing.hpp"

namespace {

constexpr int last_seconds = 67, splash = 49;

}  // namespace

using Mode = Struct_FishingMode;

void Fishing_Rod_Landing::Set_RisingfontPoint() {
  fish_->Host().SetRotation({-2.848f, 97.527f, 20.608f});
}

void Fishing_Rod_Landing::Set_RisingBackPoint() {
  constexpr float out = 6;
  // A point far out, at a random place to the side, towards which the fish draws while the stick
  // isn't held.
  back_point_ = {out, 0, static_cast<float>(TheEngine().random.Int(-5, 6))};
}

void Fishing_Rod_Landing::UpdateFishRising() {
  constexpr float most_seconds = 60, warned = 10, near = 2;
  // While the fish is held, the time limit stands still too.
  if (main_->FishingMode != Mode::Rising || fish_->IsHeld()) return;
  const float seconds = TheEngine().time.delta;
  main_->Set_FishBox(false);
  RisingTime += seconds;
  fish_->Set_AniTime(InputJoyStickFlg ? 0.3f : 0.1f);
  if (RisingTime > most_seconds) {
    The<UI_Landing>()->OpenCatching_LandingFail_Time(true);
    // Leaves at once, so a fish can't be landed in the frame in which its time ran out.
    return main_->SetFishingMode(Mode::Fail);
  }
  // From the 50th second on.
  if (RisingTime + warned >= most_seconds)
    SoundManger::instance->SoundPlayOne(last_seconds, 1, false, false);
  if (swimmer_->RisingBoxColliderFlg || panel_->FishDistance <= near) {
    // The warning may be sounding if the fish comes in during the last ten seconds.
    SoundManger::instance->SoundStop(last_seconds);
    return CallWhen_UpdateFishRising();
  }
  // The fish resists by chance, frame by frame. With a RisingForce of 10 it stays put in about 30
  // of 100 frames, so a pull of 1.5 metres a second becomes about 1.05. From a little over 33 it
  // hardly moves.
  if (Fish_Data.RisingForce * 3 > static_cast<float>(TheEngine().random.Int(0, 100))) return;
  const Vec3 before_rod = pad_->WorldPose().at + Vec3{2, 0, 0};
  if (InputJoyStickFlg)
    Draw(before_rod, 1.5f * seconds);
  else
    Draw(back_point_, seconds);
}

// Its mouth goes first, which is at its -z.
void Fishing_Rod_Landing::Draw(Vec3 to, float metres) {
  constexpr float furthest = 11.2f;
  Object& fish = fish_->Host();
  const Vec3 here = fish.Position();
  const Vec3 way = Vec3{to.x, 0, to.z} - Vec3{here.x, 0, here.z};
  // The step is cut to the way that is left, so the fish stops at the target instead of swinging
  // past it.
  const Vec3 next = here + Normal(way) * std::min(metres, Length(way));
  // Not turned on the last step, where the way may have shrunk to nothing and gives no direction.
  if (Length(way) > metres) fish.LookAt(here - way);
  fish.SetPosition({next.x, 0, std::min(next.z, furthest)});
}

void Fishing_Rod_Landing::CallWhen_UpdateFishRising() {
  constexpr float large = 30;  // centimetres
  auto& sounds = *SoundManger::instance;
  The<Fish_SurfaceEffect>()->PutAway();
  sounds.SoundPlay(Fish_Data.FishSize >= large ? TheEngine().random.Int(28, 30) : splash);
  sounds.SoundPlay(splash);
  CommonScr::Vibrate();
  Open_Fishing_Rod_LandingObj(false);
  // Leaving Rising also ends the sound and splash routines, which check the mode on their own.
  main_->SetFishingMode(Mode::RisingView);
}

void Fishing_Rod_Landing::FishRisingMoveSound() {
  StartRoutine(IEnum_RisingMoveSound());
}

Routine Fishing_Rod_Landing::IEnum_RisingMoveSound() {
  constexpr int swirl = 47;
  while (main_->FishingMode == Mode::Rising) {
    PlaySound(swirl);
    co_await Seconds(static_cast<float>(TheEngine().random.Int(1, 3)));
  }
}

void Fishing_Rod_Landing::Set_RisingFishEffect() {
  StartRoutine(IEnum_RisingFishEffect());
}

Routine Fishing_Rod_Landing::IEnum_RisingFishEffect() {
  while (true) {
    co_await Seconds(0.5f);
    // Asked after the wait, since the fish may have been landed or lost meanwhile, and a splash
    // would then come too late.
    if (main_->FishingMode != Mode::Rising) co_return;
    The<Fish_SurfaceEffect>()->Set_Landing_Fish_MaxEffect(true);
    The<Fish_SurfaceEffect>()->Set_Landing_Fish_TurnEffect(true);
  }
}
