#pragma once

#include "kit/game_window.hpp"

// Offers another try at a fish that was lost with little strength left.
class UI_RetryWindows : public GameWindow {
 public:
  void Retry_Start_TimeCount(bool f_Flg);  // three, two, one
  void RetryPopupFishView();               // back from the currency shop

  // Automatic fishing's choices.
  void Auto_Normal();
  void Auto_Special();
  void Auto_GiveUp();

  int Retry_Type = 0;                   // 2 is a normal one, 3 a special one, 4 a raid's
  int RetryCount = 0;                   // bought for this fish
  int RetryNorGem = 0, RetrySpGem = 0;  // their prices
  float RetryHp = 0;                    // how much of its strength the fish loses by it, in percent
  float RaidCurrentHp = 0;              // what a raid's fish has left
};
