#pragma once

#include "kit/game_window.hpp"

// What a reward is and does, and for rods what a set of them brings. It lies in the windows that
// show rewards: <include file="Prefabs/RewardInfo"/>.
class RewardInfo : public GameWindow {
 public:
  void Created() override;
  void OpenFor(int f_StItemKey);                 // an item; of a currency there is nothing to tell
  void OpenOn(Object& button, int f_StItemKey);  // whenever it is pressed
  void Btn_SetRod();
  void Btn_Exit();  // from the set back to the rod

 private:
  void ShowValues();
  int StItemKey = 0;
};
