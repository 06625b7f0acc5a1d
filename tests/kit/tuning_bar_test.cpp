/*
 * Checks that a slot shows as many of its ten steps as the item is tuned, with level 13 held at
 * ten.
 */
#include "kit/tuning_bar.hpp"

#include "game_test.hpp"

using TuningBar = GameTest;

TEST_F(TuningBar, ShowsAsManyStepsAsTheItemIsTuned) {
  Object& slot = game->engine.tree.Root().Add("Slot");
  Object& bar = slot.Add("Bar");
  for (int step = 1; step <= 10; step++) bar.Add(std::to_string(step)).Hide();
  for (auto [level, shown] : {std::pair{3, 3}, {13, 10}, {0, 0}}) {
    CommonScr::Set_SlotTuringGrade(slot, level);
    int steps = 0;
    // A step counts if it is both shown and at full scale, since either can hide it.
    bar.EachChild([&](const Object& step) { steps += step.Shown() && step.Scale().x == 1; });
    EXPECT_EQ(steps, shown);
  }
}
