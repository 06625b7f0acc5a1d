#pragma once

#include "kit/game_window.hpp"

struct Struct_Fish;

// The rally's window at the water, as far as the fishing needs it. Nobody has built it yet, so that
// The<UI_RallyFishWindows>() is empty.
class UI_RallyFishWindows : public GameWindow {
 public:
  virtual void OpenRankingWindows(bool f_Flg) = 0;
  virtual void OpenGameWindows(bool f_Flg) = 0;
  virtual void ShrinkRanking(bool f_Flg) = 0;                     // while the player looks at a bob
  virtual void ResultWindows(const Struct_Fish& f_FishData) = 0;  // counts the catch
  virtual void CheckEndGame() = 0;

  bool GamePlayFlg = false;
  float FishSize_1 = 0, MyFishSize = 0;  // the best and the player's: a size, or a number of fish
};
