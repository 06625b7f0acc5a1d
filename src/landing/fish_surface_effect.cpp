/*
 * Switches the four particle effects of a fish at the surface. The wake and the trail run on
 * steadily and go through Keep, while the splash and the swirl are bursts. Created has to run
 * first, since the setters use the effects it binds.
 */
#include "landing/fish_surface_effect.hpp"

#include "engine/motion/particles.hpp"

COMPONENT(Fish_SurfaceEffect);

namespace {

// What goes on for a while isn't begun anew.
void Keep(Particles& effect, bool on) {
  if (!on)
    effect.Emit(false);
  else if (!effect.Playing())
    effect.Emit(true);
}

void Once(Particles& effect, bool on) {
  if (on)
    effect.Burst();
  else
    effect.Clear();
}

}  // namespace

void Fish_SurfaceEffect::Created() {
  Bind(wake_, "Landing_Fish_Move");
  Bind(trail_, "Landing_Fish_Dragged");
  Bind(splash_, "Landing_Fish_Max");
  Bind(swirl_, "Landing_Fish_Turn");
}

void Fish_SurfaceEffect::Set_Landing_Fish_MoveEffect(bool f_Flg) {
  Keep(*wake_, f_Flg);
}

void Fish_SurfaceEffect::Set_Landing_Fish_DraggedEffect(bool f_Flg) {
  Keep(*trail_, f_Flg);
}

void Fish_SurfaceEffect::Set_Landing_Fish_MaxEffect(bool f_Flg) {
  Once(*splash_, f_Flg);
}

void Fish_SurfaceEffect::Set_Landing_Fish_MaxEffect2(bool f_Flg) {
  // Unlike Set_Landing_Fish_MaxEffect, it neither restarts a running splash nor clears one on
  // false.
  if (f_Flg && !splash_->Playing()) splash_->Burst();
}

void Fish_SurfaceEffect::Set_Landing_Fish_TurnEffect(bool f_Flg) {
  Once(*swirl_, f_Flg);
}

void Fish_SurfaceEffect::PutAway() {
  for (auto& effect : {wake_, trail_, splash_, swirl_}) {
    // Both calls are made because Keep ends its effects with the first and Once with the second.
    effect->Emit(false);
    effect->Clear();
  }
}
