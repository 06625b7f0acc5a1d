#pragma once

#include "data/record.hpp"

// The promotion window stays closed until this day.
struct Struct_PromotionEvent {
  int Year = 0;
  int Month = 0;
  int Day = 0;
  FIELDS(Year, Month, Day)
};
