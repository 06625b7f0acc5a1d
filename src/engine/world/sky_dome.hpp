#pragma once

#include "engine/gpu/program.hpp"
#include "engine/world/mood.hpp"

// Draws the sky where nothing else is: its dome, the stars, sun and moon.
class SkyDome {
 public:
  SkyDome();
  void Draw(const Mood& mood, bool below_horizon);

 private:
  struct Buffer {
    GLuint array = 0, corners = 0;
  };
  static Buffer Make();

  Program program_;
  Buffer dome_, bodies_;
  int upper_ = 0, lower_ = 0, stars_ = 0;  // corners of the dome's halves, and behind them
};
