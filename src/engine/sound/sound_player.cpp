/*
 * Keeps one voice at a time: a new Play, or the end of the component, stops the last.
 */
#include "engine/sound/sound_player.hpp"

#include "engine/engine.hpp"

SoundPlayer::~SoundPlayer() {
  if (sound_) sound_->Stop(voice_);
}

void SoundPlayer::Play(std::string_view clip, float volume, bool loop) {
  if (sound_) sound_->Stop(voice_);
  sound_ = &TheEngine().sound;
  voice_ = sound_->Play(clip, volume, loop);
  volume_ = volume;
}
