/*
 * Checks what a catch is worth in gold and experience, and how its size changes the records of a
 * spot and of the player. Both tests run through rows of inputs with the results expected for
 * them.
 */
#include "rules/catch_worth.hpp"

#include "data/define_data.hpp"
#include "game_test.hpp"
#include "rules/struct_fish.hpp"

class Worth : public GameTest {};

// On a day of an event amounts are multiplied, those who hold a record get a part of the landing
// gold on top, and automatic fishing without paid time halves what comes out.
TEST_F(Worth, GrowsInEventsAndForHoldersOfRecords) {
  LoadEverything();
  DefineData& define = *DefineData::instance;
  Struct_Fish fish;
  fish.SellMoney = 100;
  fish.LandingRewardGold = 41;
  fish.Exp = 10;
  fish.SetExp = 0.9f;
  struct Case {
    bool gold_event, exp_event;
    int percent, sale, half, exp;
  };
  // With 5 percent, the landing gold of 41 gives 2.05, which counts as 3: 100 becomes 103. An
  // event triples that sum to 309, and half of it is cut to 154.
  for (const Case& one : {Case{false, false, 0, 100, 50, 10},
                          {false, false, 5, 103, 51, 10},
                          {true, false, 0, 300, 150, 10},
                          {true, false, 5, 309, 154, 10},
                          {false, true, 5, 103, 51, 30}}) {
    // Both flags are set for each row, so no event carries over from the row before.
    define.DebugDayEventGoldFlg = one.gold_event;
    define.DebugDayEventExpFlg = one.exp_event;
    const int sale =
        CatchWorth::SaleGold(fish, one.percent, CatchWorth::EventTimes(DayEvent::Gold));
    EXPECT_EQ(sale, one.sale);
    EXPECT_EQ(CatchWorth::Share(sale, true), one.half);
    EXPECT_EQ(CatchWorth::Experience(fish, CatchWorth::EventTimes(DayEvent::Exp)), one.exp);
  }
}

TEST_F(Worth, ComparesACatchWithTheRecords) {
  struct Case {
    float spot, mine, best, size;  // before, and the catch
    float new_spot, new_mine;      // after
    bool first, own_best, spot_best;
  };
  // A catch above the player's best replaces both sizes, even a larger one at the spot: 22 takes
  // the place of 25. One that beats only the spot leaves the player's 20 there, and an equal size
  // changes nothing.
  for (const Case& one : {Case{0, 0, 0, 20, 20, 20, true, true, false},
                          {0, 0, 30, 20, 20, 20, true, false, false},
                          {25, 20, 20, 22, 22, 22, false, true, false},
                          {21, 20, 30, 22, 22, 20, false, false, true},
                          {22, 20, 22, 22, 22, 20, false, false, false}}) {
    const auto after =
        CatchWorth::Compare({.FishSize = one.spot, .MySize = one.mine}, one.best, one.size);
    EXPECT_EQ(std::tie(after.spot, after.mine, after.first, after.own_best, after.spot_best),
              std::tie(one.new_spot, one.new_mine, one.first, one.own_best, one.spot_best))
        << one.size;
  }
}
