/*
 * Fills the lines of an upgrade and marks the values that it changed.
 */
#include "upgrades/upgrade_lines.hpp"

#include <algorithm>

#include "engine/scene/object.hpp"
#include "engine/widgets/label.hpp"
#include "kit/labels.hpp"

int ShowUpgradeLines(Object& lines, std::vector<ItemValue> now, std::vector<ItemValue> before,
                     std::span<const int> without) {
  constexpr Colour same{255, 255, 255}, better{92, 212, 140};
  // Both lists lose the same names, because values are then compared by their place: now[2] is
  // held against before[2], whatever their names.
  for (auto* values : {&now, &before})
    std::erase_if(*values, [&](const ItemValue& value) {
      return std::ranges::find(without, value.name) != without.end();
    });
  size_t line = 0;
  lines.EachChild([&](Object& shown) {
    shown.Show(line < now.size());
    if (line >= now.size()) return;
    const ItemValue& value = now[line];
    // With no earlier value at this place, as for a new thing, nothing counts as changed and the
    // value stays white.
    const bool changed = line < before.size() && before[line].value != value.value;
    CommonScr::SetText(shown.Part("Name"), value.name);
    CommonScr::SetText(shown.Part("Value"), value.value);
    shown.Part<Label>("Value").SetColour(changed ? better : same);
    shown.Part("Before").Show(changed);
    if (changed) CommonScr::SetText(shown.Part("Before/Value"), before[line].value);
    line++;
  });
  // Values for which there was no child left are not counted.
  return static_cast<int>(line);
}
