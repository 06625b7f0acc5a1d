/*
 * Decides each step of the swimming fish: the animator proposes a motion, and Move keeps it in the
 * box or cancels it. It also carries the water effects along and notes when a beaten fish reaches
 * the bank.
 */
#include "landing/landing_fish_controller.hpp"

#include "engine/motion/animator.hpp"
#include "engine/scene/the.hpp"
#include "engine/touch/collider.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fish.hpp"
#include "landing/fish_surface_effect.hpp"

COMPONENT(LandingFishController);

void LandingFishController::Created() {
  main_ = The<FishingPlay>();
  water_ = The<Fish_SurfaceEffect>();
  box_ = Find("FishBox");
  Host().Get<Animator>()->on_root_motion = [this](RootMotion& next) { Move(next); };
}

void LandingFishController::Set_FishDir() {
  Host().SetRotation(FishBox::Set_FishDir());
}

void LandingFishController::Flee() {
  Host().SetRotation({0, -80, 0});
}

void LandingFishController::Update() {
  // Once set, the flag stays until InitRisingBoxColliderFlg clears it, even if the contact ends.
  if (main_->FishingMode == Struct_FishingMode::Rising && !RisingBoxColliderFlg)
    RisingBoxColliderFlg = Host().Get<Collider>()->Touches("RisingBoxCollider");
  const Vec3 place = Host().Position();
  water_->Host().SetPosition({place.x, 0, place.z});
}

void LandingFishController::Move(RootMotion& next) {
  constexpr int turn = 50;
  const Vec3 here = Host().Position();
  // A beaten fish is moved by the line.
  if (main_->FishingMode == Struct_FishingMode::Rising || The<Fish>()->IsHeld()) {
    // Answering with the present pose cancels the animation's own motion.
    next = {here, Host().Rotation()};
    return;
  }
  blockInCage = box_->Shown();
  const Meeting met = KeepIn(here, next);
  if (met == Meeting::Turned) {
    PlaySound(turn);
    water_->Set_Landing_Fish_TurnEffect(true);
  }
  if (met == Meeting::Stranded) {
    auto fish = The<Fish>();
    // Damage of all the strength it has left.
    fish->FishDamage(fish->CurrentHp, false, false, false);
  }
}
