#pragma once

#include "kit/game_window.hpp"

enum class RaidBufferType;

// The blessing that the raid's last step gives for a day, and how long it still lasts.
class UI_BigFishBuffer : public GameWindow {
 public:
  void Update() override { UpdateBufferManager(); }
  void UpdateBufferManager();

 private:
  void Set_BufferIcon(RaidBufferType kind);
};
