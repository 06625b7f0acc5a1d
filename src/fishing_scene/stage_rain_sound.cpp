#include "fishing_scene/stage_rain_sound.hpp"

#include "kit/sound_manger.hpp"

COMPONENT(StageRainSound);

void StageRainSound::Start() {
  constexpr int rain = 41;
  SoundManger::instance->SoundPlayOne(rain, 1, true, false);
  SoundManger::instance->BgmStop();
}
