#pragma once

#include <span>

#include "kit/item_values.hpp"

// Some of the names under which ItemValues lists what a thing is.
constexpr int needed_level = 5024, tuning_level = 5103, can_be_refilled = 5133;

// Writes what a thing can do, now and before an upgrade, into copies of Prefabs/UpgradeLine: an
// object's children "1", "2" and so on. It leaves out the lines of these names, hides what it
// doesn't need, and returns how many it shows. A new thing has no before.
int ShowUpgradeLines(Object& lines, std::vector<ItemValue> now, std::vector<ItemValue> before,
                     std::span<const int> without);
