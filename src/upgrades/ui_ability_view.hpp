#pragma once

#include "upgrades/upgrade_done.hpp"

// A piece of gear has got an ability: which one, and how strong.
class UI_AbilityView : public UpgradeDone {
 public:
  void OpenFor(int bag_key);
};
