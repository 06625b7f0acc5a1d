#pragma once

#include "data/record.hpp"

// The luck shop of the month.
struct Struct_MyLuckShop {
  int NewFlg = 1;                // 1 until it is opened for the first time
  int OpenCardFlg = 0;           // 1 once its cards are turned over
  Numbered<int, 3> Receive_Flg;  // 1 for each free gift that was taken
  Numbered<int, 3> ItemKey;      // what the cards show
  int OpenYear = 0;
  int OpenMonth = 0;
  FIELDS(NewFlg, OpenCardFlg, Receive_Flg, ItemKey, OpenYear, OpenMonth)
};
