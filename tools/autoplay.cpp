/*
 * Reads hours and area from the command line, plays one trip and prints its result as a single
 * line. The exit code is 0 without a fault, 1 with one and 2 for wrong arguments.
 */
#include <chrono>
#include <cstdio>

#include "auto_trip.hpp"
#include "engine/base/log.hpp"
#include "engine/base/text.hpp"

// One area's share of tools/autoplay, told in one line. Ends with 1 for a fault.
int main(int count, char** words) {
  Trip trip;
  // The count is checked first, so missing words are never read.
  if (count != 3 || !Text::TryFloat(words[1], trip.hours) || trip.hours <= 0 ||
      !Text::TryInt(words[2], trip.area)) {
    std::fputs("Usage: autoplay HOURS AREA\n", stderr);
    return 2;
  }
  Log::SetEcho(false);
  const auto begin = std::chrono::steady_clock::now();
  const Haul haul = Play(trip);
  const std::chrono::duration<double> took = std::chrono::steady_clock::now() - begin;
  std::printf(
      "area %2d  %7.2f hours  %6d catches  %5d lost  %4d missed  level %3d to %3d  %5.0f times as "
      "fast  %s\n",
      trip.area, haul.seconds / 3600, haul.catches, haul.lost, haul.missed, haul.first_level,
      haul.last_level, haul.seconds / took.count(), haul.fault.c_str());
  return haul.fault.empty() ? 0 : 1;
}
