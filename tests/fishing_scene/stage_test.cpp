/*
 * Enters stages by number and checks which model stands in the tree. A number missing from the
 * table and a stage without a model both have to end at the first stage's model.
 */
#include "fishing_scene/at_the_water.hpp"

TEST_F(AtTheWater, ItIsThePlaceThatThePlayerChose) {
  Enter(11);
  EXPECT_TRUE(game->engine.tree.Find("Stage/" + Data().S_T_Stage_Data.At(11).PrefabName));
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
  Shot("at-the-water");
}

TEST_F(AtTheWater, APlaceThatTheTablesLackIsToldAndTheFirstOneShows) {
  Enter(99999);
  EXPECT_TRUE(Log::Holds("there is no stage 99999"));
  EXPECT_TRUE(game->engine.tree.Find("Stage/" + Data().S_T_Stage_Data.At(1).PrefabName));
}

TEST_F(AtTheWater, APlaceWithoutAModelLooksLikeTheFirstOne) {
  Enter(1, 1);
  // Changed after Enter, when the table is loaded, and before the scene is loaded again, which
  // reads it.
  Data().S_T_Stage_Data.At(2).PrefabName = "None";
  SaveData::instance->StageMapIndex = 2;
  game->engine.scenes.Load("Fishing");
  Run(1.2f);
  EXPECT_GT(Log::ErrorCount(), 0);
  EXPECT_TRUE(game->engine.tree.Find("Stage/" + Data().S_T_Stage_Data.At(1).PrefabName));
  EXPECT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Waiting);
}
