#pragma once

#include "kit/game_window.hpp"
#include "rules/rod_set_bonus.hpp"

// Shows what the set of a rod grants at 3, 6, 9 and 12 rods, and which of these steps is reached.
// The bonuses that it works out also count in fights and evolutions.
class UI_InfoRodSet : public GameWindow {
 public:
  void Created() override;
  void OpenWindows_MyItemKey(bool f_Flg, int bag_key);    // a rod in the bag
  void OpenWindows_RodKey(bool f_Flg, int f_RodItemKey);  // a rod of the rod table: none reached
  void Btn_Exit() { OpenWindows(false); }

  RodSetBonuses bonuses;
};
