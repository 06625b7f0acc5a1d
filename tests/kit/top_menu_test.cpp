/*
 * Checks how the gold in the top bar runs to a new amount, comparing the text during and after the
 * run.
 */
#include "game_test.hpp"
#include "play.hpp"
#include "rules/item_buy.hpp"

TEST_F(GameTest, TheCurrencyBarRunsToWhatThePlayerHasNow) {
  LoadEverything();
  Data().MyProfileData.Gold = 1000;
  Object& screen = game->engine.tree.Root().Add("screen");
  screen.PutOnScreen();
  game->engine.Instance("windows/TopMenu", screen);
  Frames(1);
  auto gold = [] { return Read("TopMenu/UI_Gold/Count"); };
  EXPECT_EQ(gold(), "1,000");
  CommonScr::Item_Buy(PriceType::Gold, 0, 500, false, true, 0, 0, 0);
  // The run starts a tenth of the way along: 1000 + 500 / 10.
  EXPECT_EQ(gold(), "1,050");
  CommonScr::Item_Buy(PriceType::Gold, 0, -1400, false, false, 0, 0, 0);
  Run(1);
  EXPECT_EQ(gold(), "100") << "what ran before has given way";

  CommonScr::Item_Buy(PriceType::Gold, 0, 900, false, false);
  Run(1);
  CommonScr::Item_Buy(PriceType::Gold, 0, 500, false, true);
  // The run down from 1500 to 0 starts at 1500 - 150 = 1,350, so the count up is stopped at that
  // very number.
  for (int i = 0; i < 35 && gold() != "1,350"; i++) Frames(1);
  CommonScr::Item_Buy(PriceType::Gold, 0, -1500, false, true);
  ASSERT_EQ(gold(), "1,350") << "on its way down it meets the count up";
  Run(1);
  EXPECT_EQ(gold(), "0");
}
