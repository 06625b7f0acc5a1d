#include "landing/fishing_rod_landing.hpp"

#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "game_test.hpp"

TEST_F(GameTest, AtTheWaterABiteMakesAFishOfThePlace) {
  LoadEverything();
  Data().MyProfileData.Valum_17 = 1;
  Data().MyProfileData.TutorialFlg = 1;
  SaveData::instance->StageMapIndex = 11;
  game->engine.scenes.Load("Fishing");
  Run(0.5f);
  auto landing = The<Fishing_Rod_Landing>();
  landing->CreateFishData(1, false);
  EXPECT_EQ(landing->Fish_Data.Stage, 11);
  EXPECT_EQ((landing->Fish_Data.FishKey - 70001) / 100, 2);

  The<FishingMain>()->TutorialGameFlg = true;
  landing->CreateFishData(1, false);
  EXPECT_EQ(landing->Fish_Data.TutorialType, 1);
}
