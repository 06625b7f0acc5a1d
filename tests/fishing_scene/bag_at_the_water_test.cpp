#include "bag/ui_mybag_windows.hpp"
#include "fishing_scene/at_the_water.hpp"

TEST_F(AtTheWater, ClosingTheBagLeadsBackToTheBobs) {
  Enter();
  auto& bag = *The<UI_MybagWindows>();
  auto& fishing = *The<FishingMain>();
  EXPECT_FALSE(bag.OpenFlg);
  EXPECT_EQ(fishing.FishingMode, Struct_FishingMode::Waiting);
  bag.OpenWindows(true, MyBagTabMode::MyBag);
  Run(0.3f);
  Shot("bag at the water");
  Tap("UI_MyBagWindows/Windows/Frame/Btn_Exit");
  EXPECT_EQ(fishing.FishingMode, Struct_FishingMode::Watching);
  EXPECT_EQ(game->engine.time.scale, 1);
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}
