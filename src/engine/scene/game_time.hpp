#pragma once

#include <cstdint>

// The two clocks of the running game, in seconds since its start. Scene time follows the scale: 1,
// 0.01 while play is paused, 0 in the tutorial and behind error boxes. Real time never stops.
struct GameTime {
  static constexpr float frame_seconds = 1.0f / 35;  // the rate that the game is made for
  static constexpr float longest_frame = 0.1f;       // a longer one counts as this

  float scale = 1;
  float delta = 0;       // scene seconds of this frame
  float real_delta = 0;  // real seconds of this frame
  double scene = 0;
  double real = 0;
  int64_t frame = 0;

  void Advance(float seconds) {
    real_delta = seconds < longest_frame ? seconds : longest_frame;
    delta = real_delta * scale;
    real += real_delta;
    scene += delta;
    frame++;
  }
};
