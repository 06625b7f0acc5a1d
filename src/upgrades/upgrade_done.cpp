#include "upgrades/upgrade_done.hpp"

#include "engine/engine.hpp"
#include "kit/labels.hpp"
#include "rewards/celebration.hpp"

namespace {

constexpr int most_lines = 5;

// Lines that no upgrade changes, or that the panel shows in another way.
void LeaveOutTheRest(std::vector<ItemValue>& values) {
  constexpr int needed_level = 5024, tuning = 5103, refill = 5133;
  std::erase_if(values, [](const ItemValue& value) {
    return value.name == needed_level || value.name == tuning || value.name == refill;
  });
}

}  // namespace

void UpgradeDone::Celebrate(int title, std::vector<ItemValue> now, std::vector<ItemValue> before) {
  constexpr float step = 46, one_after_another = 0.06f;
  LeaveOutTheRest(now);
  LeaveOutTheRest(before);
  Write("Title", title);
  const int lines = std::min(most_lines, static_cast<int>(now.size()));
  Part("Lines").SetPosition({0, static_cast<float>(lines - most_lines) * step / 2, 0});
  for (int line = 1; line <= most_lines; line++) {
    Object& shown = Part("Lines/" + std::to_string(line));
    const size_t value = static_cast<size_t>(line) - 1;
    shown.Show(line <= lines);
    if (line > lines) continue;
    const bool compared = value < before.size();
    CommonScr::SetText(shown.Part("Name"), now[value].name);
    CommonScr::SetText(shown.Part("Value"), now[value].value);
    shown.Part("Before").Show(compared);
    if (compared) CommonScr::SetText(shown.Part("Before/Value"), before[value].value);
    shown.SetAlpha(0);
    TheEngine().tweens.Alpha(shown, 1, 0.2f, Ease::Linear,
                             {.delay = static_cast<float>(line) * one_after_another});
  }
  GameWindow::OpenWindows(true);
  Part<Celebration>("Effect").Begin();
}
