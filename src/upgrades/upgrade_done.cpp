/*
 * Fills in the lines of a finished upgrade, lets them fade in one after another, opens the window
 * and starts the effect.
 */
#include "upgrades/upgrade_done.hpp"

#include "engine/engine.hpp"
#include "rewards/celebration.hpp"
#include "upgrades/upgrade_lines.hpp"

void UpgradeDone::Celebrate(int title, std::vector<ItemValue> now, std::vector<ItemValue> before) {
  constexpr int room = 5, without[] = {needed_level, tuning_level, can_be_refilled};
  constexpr float step = 46, one_after_another = 0.06f;
  Write("Title", title);
  Object& lines = Part("Lines");
  const int shown = ShowUpgradeLines(lines, std::move(now), std::move(before), without);
  // Shifts the lines by half a step for each one more or fewer than five: three give (3 - 5) * 46
  // / 2 = -46, five give 0.
  lines.SetPosition({0, static_cast<float>(shown - room) * step / 2, 0});
  float delay = 0;
  lines.EachChild([&](Object& line) {
    line.SetAlpha(0);
    TheEngine().tweens.Alpha(line, 1, 0.2f, Ease::Linear, {.delay = delay += one_after_another});
  });
  GameWindow::OpenWindows(true);
  Part<Celebration>("Effect").Begin();
}
