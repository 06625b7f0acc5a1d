#include "fishing_scene/stage_rain_sound.hpp"

#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(StageRainSound);

void StageRainSound::Start() {
  constexpr int rain = 41;
  SoundManger::instance->SoundPlayOne(rain, 1, true, false);
  SoundManger::instance->BgmStop();
}

void StageRainSound::Update() {
  SoundManger& sounds = *SoundManger::instance;
  if (AtRest(The<FishingPlay>()->FishingMode) && sounds.Tr_Bgm2_tr->ChildAt(0)) sounds.BgmStop();
}
