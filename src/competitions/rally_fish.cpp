/*
 * Tells by the screen's size in pixels whether a rally shows a living fish and how many metres it
 * then spans, and names the painted picture of a game's fish.
 */
#include "competitions/rally_fish.hpp"

#include <cmath>

#include "engine/engine.hpp"
#include "rules/rallies.hpp"

namespace {

// The difference between two neighbouring spots leaves the size of one pixel on both axes, free of
// any offset. Rounding gives whole numbers, which the exact comparison with the table needs.
Vec2 ScreenPixels() {
  const View& view = TheEngine().view;
  const Vec2 room = TheEngine().screen.Size(), pixel = view.ToUnits({1, 0}) - view.ToUnits({0, 1});
  return {std::round(room.x / pixel.x), std::round(room.y / pixel.y)};
}

}  // namespace

std::string RallyFishPicture(EnumRallyType type, int game) {
  return "I_" + CommonScr::RallyGame(type, game).FishPrefobName;
}

float MetresOfLivingFish() {
  struct Display {
    float width, height, metres;
  };
  constexpr Display displays[] = {
      {1028, 720, 2.5f},  {800, 480, 2.63f},   {1280, 720, 2.5f},  {1920, 1080, 2.5f},
      {2160, 1080, 2.5f}, {2560, 1440, 2.5f},  {2960, 1440, 2.5f}, {480, 320, 3},
      {960, 640, 3},      {1136, 640, 2.5f},   {3040, 1440, 2.5f}, {1024, 768, 3.3f},
      {1280, 768, 2.7f},  {1334, 750, 2.5f},   {1280, 800, 2.8f},  {1960, 840, 2.5f},
      {2220, 1080, 2.5f}, {1920, 1200, 2.69f}, {2436, 1125, 2.5f}, {2048, 1536, 3.3f},
      {2880, 1440, 2.5f}, {2737, 2048, 3.3f}};
  const Vec2 pixels = ScreenPixels();
  // Both sides must match exactly: 1280 by 720 gives 2.5, 1281 by 720 falls through to 0.
  for (const Display& display : displays)
    if (pixels == Vec2{display.width, display.height}) return display.metres;
  return 0;
}
