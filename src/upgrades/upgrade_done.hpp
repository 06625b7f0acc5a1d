#pragma once

#include "kit/game_window.hpp"
#include "kit/item_values.hpp"

// Celebrates what became of a thing. Each kind of upgrade has a window of its own, whose panel is
// Prefabs/UpgradeDone: it fills in "ItemIcon", and above the lines either "TuringGrade" or "Note".
class UpgradeDone : public GameWindow {
 public:
  void Created() override { OnPress("Btn_Exit", &UpgradeDone::Btn_Exit); }
  void Btn_Exit() { OpenWindows(false); }

 protected:
  // Opens it. What the thing was worth before is left out where it is new.
  void Celebrate(int title, std::vector<ItemValue> now, std::vector<ItemValue> before = {});
};
