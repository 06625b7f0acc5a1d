#pragma once

#include "data/record.hpp"
#include "engine/base/date_time.hpp"

// When this device last saved to the cloud.
struct Struct_GoogleDataSaveTime {
  int Year = 0, Month = 0, Day = 0, Hour = 0, Minute = 0;
  FIELDS(Year, Month, Day, Hour, Minute)

  DateTime Moment() const { return DateTime(Year, Month, Day, Hour, Minute); }
};
