/*
 * Turns two arguments into a trip, plays it and prints catches, losses, levels and speed, followed
 * by the fault if there is one. Wrong arguments end with 2 before anything is played.
 */
#include <chrono>
#include <cstdio>

#include "engine/base/log.hpp"
#include "engine/base/text.hpp"
#include "trip.hpp"

// autoplay HOURS AREA: one line for the area, and 1 for a fault.
int main(int count, char** words) {
  float hours = 0;
  Trip trip;
  // Zero or negative hours are refused here, as they would leave no time to play.
  if (count != 3 || !Text::TryFloat(words[1], hours) || !Text::TryInt(words[2], trip.area) ||
      hours <= 0) {
    std::fputs("Usage: autoplay HOURS AREA\n", stderr);
    return 2;
  }
  trip.hours = hours;
  // Measures real time around the whole trip, so loading and restarts lower the speed shown.
  const auto begin = std::chrono::steady_clock::now();
  const Haul haul = Play(trip);
  const std::chrono::duration<double> took = std::chrono::steady_clock::now() - begin;
  std::printf(
      "area %2d: %6.2f hours, %5d catches, %4d lost, %4d missed, level %3d to %3d, %5.0f times as "
      "fast%s%s\n",
      trip.area, haul.seconds / 3600, haul.catches, haul.lost, haul.missed, haul.first_level,
      haul.last_level, haul.seconds / took.count(), haul.fault.empty() ? "" : ": ",
      haul.fault.c_str());
  return haul.fault.empty() ? 0 : 1;
}
