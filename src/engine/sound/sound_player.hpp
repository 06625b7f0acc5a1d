#pragma once

#include <string_view>

#include "engine/scene/component.hpp"

class Sound;

// The source of a sound. What it plays ends with its object.
class SoundPlayer : public Component {
 public:
  ~SoundPlayer() override;
  void Play(std::string_view clip, float volume, bool loop);
  float Volume() const { return volume_; }

 private:
  Sound* sound_ = nullptr;
  int voice_ = 0;
  float volume_ = 0;
};
