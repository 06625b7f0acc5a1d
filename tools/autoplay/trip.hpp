#pragma once

#include <cstdint>
#include <string>

// A day of automatic fishing in one area, played without a picture and faster than anybody could
// watch. The game starts anew several times on the way.
struct Trip {
  int area = 1;
  double hours = 1;
  int restarts = 2;
};

struct Haul {
  double seconds = 0;  // of play
  int catches = 0, lost = 0, missed = 0;
  int first_level = 0, last_level = 0;
  std::string fault;  // what went wrong, if anything did
};

Haul Play(const Trip& trip);
