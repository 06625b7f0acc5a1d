#pragma once

#include <string>

// Automatic fishing in one area, played without a picture and faster than anybody could watch. The
// game starts anew several times on the way, at another place and with other options.
struct Trip {
  int area = 1;
  float hours = 1;
  int parts = 3;
};

struct Haul {
  double seconds = 0;  // of play
  int catches = 0, lost = 0, missed = 0;
  int first_level = 0, last_level = 0;
  std::string fault;  // what went wrong, if anything did
};

Haul Play(const Trip& trip);
