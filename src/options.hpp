#pragma once

#include <string>

// What the command line asks for.
struct Options {
  static const char* const usage;

  bool help = false;
  bool headless = false;
  float seconds = 0;  // of play; 0 plays on until the player leaves
  std::string shot;   // the file for a picture of the last frame
  std::string scene = "Start";
  int width = 1280, height = 720;

  // False where something isn't understood.
  bool Read(int count, const char* const* words);
};
