#pragma once

#include "data/record.hpp"

// An entry of a rally game's field of the day: a rival's result. Entry 1 also carries the player's
// own day in that game.
struct Struct_Rally_Data {
  int Key = 0;  // 1 to 60
  int Month = 0;
  int Day = 0;
  int CostPaymentFlg = 0;  // 1 once the entry fee is paid
  int ReceiveFlg = 0;      // 1 once the reward is taken
  float MyFish = 0;        // the player's result: the largest fish, or their number
  float Fish = 0;          // the rival's, 0 for none
  FIELDS(Key, Month, Day, CostPaymentFlg, ReceiveFlg, MyFish, Fish)
};
