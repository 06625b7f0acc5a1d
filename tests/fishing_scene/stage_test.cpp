#include "data/save_data.hpp"
#include "engine/touch/collider.hpp"
#include "engine/touch/touch.hpp"
#include "engine/world/world.hpp"
#include "game_test.hpp"
#include "play.hpp"

namespace {

class AtTheWater : public GameTest {
 protected:
  void Enter(int stage) {
    LoadEverything();
    Data().MyProfileData.Valum_17 = 1;
    SaveData::instance->StageMapIndex = stage;
    game->engine.scenes.Load("Fishing");
    Run(0.5f);
  }
};

}  // namespace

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

TEST_F(AtTheWater, EveryCastingPointCanBeTapped) {
  Enter(1);
  for (int place = 1; place <= 12; place++) {
    Vec3 cone =
        game->engine.tree.Find("CastingPoint/" + std::to_string(place) + "/2/CastingPoint/Cone")
            ->WorldPose()
            .at;
    Vec3 at = game->engine.world.Lens().ToScreen(cone);
    auto met =
        game->engine.touch.Cast(game->engine.world.Lens().Through({at.x, at.y}), "CastingPoint");
    ASSERT_TRUE(met) << place;
    EXPECT_EQ(met->collider->Host().Parent()->Parent()->Parent()->Name(), std::to_string(place));
  }
}
