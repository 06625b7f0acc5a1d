#pragma once

#include "data/record.hpp"

// A reward or purchase that waits until the player takes it out of the mailbox.
struct Struct_MailBox {
  int Key = 0;
  int ItemKey = 0;
  int64_t Count = 0;
  int Type = 0;  // where it came from
  int End_Year = 0;
  int End_Month = 0;
  int End_Day = 0;
  int End_Hour = 0;
  int End_Minute = 0;
  int NewType = 0;      // 1 unseen, 2 seen
  int TuringLevel = 0;  // the item arrives tuned this far
  int Number = 0;       // no two mails have the same
  // The random ability that the item arrives with: an Enum_RandomState, and its strength.
  int ItemAddType = 0;
  float ItemAddCount = 0;
  FIELDS(Key, ItemKey, Count, Type, End_Year, End_Month, End_Day, End_Hour, End_Minute, NewType,
         TuringLevel, Number, ItemAddType, ItemAddCount)

  void ReadStoredRow(RowReader& row);
};
