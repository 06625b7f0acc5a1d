#pragma once

#include "kit/game_window.hpp"

// Celebrates the level that the player has gained. A chest keeps the player waiting for what it
// has brought.
class LevelUpCard : public GameWindow {
 public:
  void Created() override;
  void OpenFor(bool guide_over);  // the player is told why nothing shows how to land any more
  void OpenWindows(bool f_Flg) override;
  void Btn_Close();

 private:
  void Set_Windows() override;
  void ShowRewards();
  void OpenChest();
  void ShowNewStage(bool shown);
  void Btn_Reward(Object& icon);
  int gained_ = 0, next_ = 0;  // the things that this level and the next one bring
};
