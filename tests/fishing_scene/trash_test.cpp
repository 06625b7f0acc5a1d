/*
 * Lets trash drift onto the water and checks its number, its places, its rest during a fight, and
 * its pay. The fixture alters the play's table before the scene is loaded, so that pieces come at
 * known times. The tests then take pieces by calling Del_TrashObj directly, and count what lies
 * under the system's pieces, effects and texts.
 */
#include "engine/scene/the.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "fishing_scene/trash_system.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"

namespace {

class TrashInTheWater : public AtTheWater {
 protected:
  // The first piece comes at once, and the others soon after it.
  void EnterDirtyLake(int pieces, int stage = 1) {
    // Loads the tables first, as the changes below need them, and the scene comes last, so that it
    // starts with the changed values.
    LoadPlayer();
    auto& info = Data().S_T_PlayInfo_Data;
    info.TrashStartPtr = 10000;
    // Equal ends leave nothing to chance: two seconds between pieces, and a fixed most.
    info.TrashTimeMin = info.TrashTimeMax = 2;
    info.TrashMinCount = info.TrashMaxCount = pieces;
    SaveData::instance->StageMapIndex = stage;
    game->engine.scenes.Load("Fishing");
    Frames(2);
    SetMode(Struct_FishingMode::Watching);
  }
  void SetMode(Struct_FishingMode mode) { The<FishingMain>()->SetFishingMode(mode); }
  static Object& Pieces() { return The<TrashSystem>()->Host().Part("Windows/TrashObj"); }
  static size_t Effects() { return The<TrashSystem>()->Host().Part("Effects").Children().size(); }
};

}  // namespace

TEST_F(TrashInTheWater, DriftsInUpToItsMostAndRestsInPlacesOfItsOwn) {
  EnterDirtyLake(4);
  Run(0.8f);
  EXPECT_EQ(Pieces().Children().size(), 0u);
  // Nothing after 0.8 seconds and one piece after 1.2, so the first comes in between.
  Run(0.4f);
  ASSERT_EQ(Pieces().Children().size(), 1u);
  Run(10);
  Shot("trash-drifting");
  Run(30);
  Shot("trash-resting");
  auto pieces = Pieces().Children();
  ASSERT_EQ(pieces.size(), 4u);
  for (const auto& piece : pieces) {
    EXPECT_LE(std::abs(piece->Position().z), 2) << "it still drifts";
    // Pieces are compared in pairs, a piece with itself excepted, and must lie more than 0.3
    // apart.
    for (const auto& other : pieces)
      EXPECT_TRUE(piece == other || Length(piece->Position() - other->Position()) > 0.3f);
  }
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(TrashInTheWater, StaysAsideWhileTheFishIsFought) {
  EnterDirtyLake(2);
  Run(1.2f);
  Pieces().ChildAt(0)->SetPosition({-3, 0, -0.2f});
  auto piece = Pieces().ChildAt(0);
  The<TrashSystem>()->Del_TrashObj(piece);
  Run(0.4f);
  EXPECT_EQ(Effects(), 1u);
  Shot("trash-taken");
  SetMode(Struct_FishingMode::Landing);
  // Ten seconds would bring new pieces at one in two seconds, if their time ran on during the
  // fight.
  Run(10);
  EXPECT_EQ(Effects(), 0u);
  EXPECT_FALSE(Pieces().ShownInTree());
  EXPECT_EQ(Pieces().Children().size(), 0u) << "its time doesn't run on";
  SetMode(Struct_FishingMode::Watching);
  Run(2);
  EXPECT_TRUE(Pieces().ShownInTree());
  EXPECT_EQ(Pieces().Children().size(), 1u);
}

TEST_F(TrashInTheWater, PaysOnceByTheStageForHoweverManyTaps) {
  constexpr int of_level_3 = 4;
  EnterDirtyLake(1, of_level_3);
  Data().S_T_PlayInfo_Data.TrashPointMin = 5;
  Data().S_T_PlayInfo_Data.TrashPointMax = 10;
  Run(15);
  std::vector<Struct_MissionCondition> deeds;
  News::instance->deed_done.Reach(*The<TrashSystem>(), [&](auto& deed) { deeds.push_back(deed); });
  const int64_t before = Data().MyProfileData.Eco;

  auto piece = Pieces().ChildAt(0);
  piece->SetPosition({0, 0, 9});  // beyond the edge
  // The 7 lies between the least and most points set above. At this stage of level 3 it pays three
  // times as much, 21.
  game->engine.random.ScriptInts({7, 8});
  The<TrashSystem>()->Del_TrashObj(piece);
  Run(0.1f);
  // Taken again after 0.1 seconds, while the piece is still vanishing. Neither the pay nor the
  // deed may be counted twice.
  The<TrashSystem>()->Del_TrashObj(piece);
  Run(0.15f);
  EXPECT_FALSE(piece);
  EXPECT_EQ(Data().MyProfileData.Eco - before, 21);
  ASSERT_EQ(deeds.size(), 1u);
  EXPECT_EQ(deeds[0].Condition_3, 100002);
  EXPECT_EQ(Read("TrashSystem/Texts/TrashText/Count"), "+21");
  // The piece lay beyond the edge, but the text that tells the pay has to stay within 552 of the
  // middle.
  EXPECT_LE(std::abs(game->engine.tree.Find("TrashSystem/Texts/TrashText")->Position().x), 552);
  // This makes 1.5 seconds since the piece was first taken, by when its text is gone.
  Run(1.25f);
  EXPECT_EQ(The<TrashSystem>()->Host().Part("Texts").Children().size(), 0u);
  Run(1.5f);
  EXPECT_EQ(Pieces().Children().size(), 1u) << "a new one comes in its place";
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}
