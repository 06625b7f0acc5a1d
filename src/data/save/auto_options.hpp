#pragma once

#include "data/record.hpp"

// How the fishing scene plays by itself. The auto-play window holds the record.
struct Struct_AutoOptin {
  bool AutoPlay = false;              // it plays now; always off after a load
  bool Props = true;                  // repairs what is worn out
  bool CornPlay = false;              // throws groundbait whenever it is ready
  bool CornRepair = false;            // and buys more of it
  int TimeType = 0;                   // the running auto-play time item, and the minutes left:
  float Minute = 0;                   // both as in the profile
  int RetryView = 2;                  // 1 gives retry offers up at once
  int ResultType_Sell = 1;            // 1 sells a catch, 2 releases it, 3 takes turns
  Numbered<bool, 15> PhotoIndex_dic;  // the kinds of fish to photograph
  float PhotoFishSize1 = 30.3f;       // from this size on, in centimetres: kinds 1 to 4
  float PhotoFishSize2 = 15;          // and the others
  bool NextItemFlg = false;           // goes on with the next time item,
  Numbered<bool, 8> NextItemFlg_;     // from these groups; there is no 5 and no 7
  int RetryNormal = 1;                // 2 buys retries for normal fish
  int RetryCount = 1;                 // up to so many
  int RetrySpecial = 1;               // 2 buys them for special fish
  FIELDS(AutoPlay, Props, CornPlay, CornRepair, TimeType, Minute, RetryView, ResultType_Sell,
         PhotoIndex_dic, PhotoFishSize1, PhotoFishSize2, NextItemFlg, NextItemFlg_.Range(1, 4),
         NextItemFlg_[6], NextItemFlg_[8], RetryNormal, RetryCount, RetrySpecial)

  Struct_AutoOptin() {
    for (bool& kind : PhotoIndex_dic.Range(1, 4)) kind = true;
  }
};
