/*
 * Plays the rain once if there is a fishing play, then keeps music from coming back: whenever the
 * play is at rest and Tr_Bgm2_tr has a child, the music is stopped again.
 */
#include "fishing_scene/stage_rain_sound.hpp"

#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(StageRainSound);

void StageRainSound::Start() {
  constexpr int rain = 41;
  if (!The<FishingPlay>()) return;  // nobody is there to hear it
  SoundManger::instance->SoundPlayOne(rain, 1, true, false);
  SoundManger::instance->BgmStop();
}

void StageRainSound::Update() {
  const auto play = The<FishingPlay>();
  if (!play || !AtRest(play->FishingMode)) return;
  SoundManger& sounds = *SoundManger::instance;
  if (sounds.Tr_Bgm2_tr->ChildAt(0)) sounds.BgmStop();
}
