/*
 * Checks the timing shared by all work that runs in the background. A job stores its start to the
 * minute and its length in seconds, and the time left follows from the clock. A job without a
 * valid start or length counts as done, and the price for the rest shrinks with the time left.
 */
#include "rules/jobs.hpp"

#include "game_test.hpp"

namespace {

class Jobs : public GameTest {};

}  // namespace

TEST_F(Jobs, AreDoneInTheirLastMinute) {
  CommonScr::InterNetDateTime() = DateTime(2026, 12, 31, 23, 58, 40);
  Struct_PlayerProduction job;
  EXPECT_EQ(CommonScr::SecondsLeft(job), 0);
  CommonScr::BeginJob(job, 600);
  EXPECT_EQ(job.Start_Minute, 58);
  // The seconds of the clock are ignored. The job ends at 0:08, so 0:06:59 leaves 120 seconds, and
  // 0:07 counts as done. A clock set back ten minutes adds them to the 600.
  struct {
    DateTime now;
    int left;
  } cases[] = {{{2026, 12, 31, 23, 58, 59}, 600},
               {{2027, 1, 1, 0, 6, 59}, 120},
               {{2027, 1, 1, 0, 7}, 0},
               {{2028, 1, 1}, 0},
               {{2026, 12, 31, 23, 48}, 1200}};
  for (const auto& [now, left] : cases) {
    CommonScr::InterNetDateTime() = now;
    EXPECT_EQ(CommonScr::SecondsLeft(job), left) << now.Format("HH:mm");
  }
}

TEST_F(Jobs, WhatNeverBeganOrTakesNoTimeIsDone) {
  // No date at all, February 31, month 13, and a far start with no length.
  const Struct_PlayerProduction stored[] = {{.State = 1, .Prod_Time = 3600},
                                            {1, 2026, 2, 31, 0, 0, 3600},
                                            {1, 2026, 13, 1, 0, 0, 3600},
                                            {1, 9999, 1, 1, 0, 0, 0}};
  for (const auto& job : stored) EXPECT_EQ(CommonScr::SecondsLeft(job), 0) << job.Start_Month;
}

TEST_F(Jobs, ATimesShareOfAPriceIsNeverMoreThanThePrice) {
  // More time left than the whole, as after a clock change, is capped at the price. A whole of
  // zero gives 0 instead of a division, and the last row must not overflow an int.
  struct {
    int price;
    float left, whole;
    int share;
  } cases[] = {{1000, 900, 3600, 250},
               {10, 61, 3600, 0},
               {1, 61, 61, 1},
               {3, 1234, 1234.5f, 3},
               {1000, 0, 3600, 0},
               {1000, 60, 0, 0},
               {1000, 87'000, 600, 1000},
               {2'147'483'647, 9, 3, 2'147'483'647}};
  for (auto [price, left, whole, share] : cases)
    EXPECT_EQ(CommonScr::ShareLeft(price, left, whole), share) << price << " x " << left;
}
