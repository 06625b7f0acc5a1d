#include <gtest/gtest.h>

#include "auto_trip.hpp"
#include "engine/base/log.hpp"

// tools/autoplay plays longer, and in all areas.
TEST(AutoTrip, HalfAnHourPassesWithoutAFaultAndNothingIsLostWithARestart) {
  Log::SetEcho(false);
  const Haul haul = Play({.area = 2, .hours = 0.5f, .parts = 2});
  Log::SetEcho(true);
  EXPECT_EQ(haul.fault, "");
  EXPECT_GT(haul.catches, 5);
}
