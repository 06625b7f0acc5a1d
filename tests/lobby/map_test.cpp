#include "at_the_map.hpp"

TEST_F(AtTheMap, ThreeTapsLeadFromTheWorldToTheWater) {
  Enter(21);
  Shot("map-world");
  Tap("UI_WorldPoint/Windows/Points/1/Point");
  Run(0.5f);
  Shot("map-area");
  Tap("UI_LocalMap/Windows/Points/2/Point");
  Run(0.3f);
  Tap("UI_LocalMap/Windows/Column/Btn_Play");
  Run(3);
  EXPECT_EQ(game->engine.scenes.Active(), "Fishing");
  EXPECT_EQ(SaveData::instance->LocalMapIndex, 1);
  EXPECT_EQ(SaveData::instance->StageMapIndex, 2);
  EXPECT_EQ(SaveData::instance->PointMapIndex, 2);
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}
