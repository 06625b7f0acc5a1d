/*
 * Opens the map of the area over a running fishing scene and checks what becomes of the play
 * beneath it. The fixture puts the player at the second point of the first area before the scene
 * starts. One test picks the point where the player already is, the other a different one, which
 * takes a confirmation and a new scene.
 */
#include "data/clock.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "lobby/ui_local_map.hpp"

// The map of the area, opened while fishing.
class ChangeOfPoint : public AtTheWater {
 protected:
  ChangeOfPoint() {
    // The place has to be written before Enter, which brings up the scene that depends on it.
    ComeFromTheStart();
    SaveData::instance->LocalMapIndex = 1;
    SaveData::instance->PointMapIndex = 2;
    Enter(2);
    Data().MyProfileData.Level = 9;
    Log::Clear();
  }
  void Open() {
    The<UI_LocalMap>()->OpenWindows(true);
    Run(0.5f);
  }
  const std::string map = "UI_LocalMap/Windows/";
};

TEST_F(ChangeOfPoint, PlayStandsStillUntilTheMapCloses) {
  Open();
  Shot("map-fishing");
  EXPECT_EQ(CommonScr::Get_TimeScale(), 0);
  EXPECT_FALSE(game->engine.tree.Find("TopMenu"));
  Tap(map + "Column/Place/Name/Btn_Info");
  Run(0.3f);
  EXPECT_EQ(Read("UI_Point_Popup/Windows/Frame/Title"), "Old Pier");
  Tap("UI_Point_Popup/Windows/Frame/Btn_Exit");
  Run(0.3f);
  Tap(map + "Column/Btn_Play");  // the player is there already
  EXPECT_EQ(CommonScr::Get_TimeScale(), 1);
  EXPECT_TRUE(game->engine.tree.Find("TopMenu"));
  // The tap that closes the map counts as a recent hold for a moment, and 0.3 seconds later no
  // longer does.
  EXPECT_TRUE(Hold::Lately()) << "the tap would reach the water";
  Run(0.3f);
  EXPECT_FALSE(Hold::Lately());
  EXPECT_FALSE(game->engine.scenes.Loading());
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(ChangeOfPoint, AnotherPointIsAskedAboutAndKeepsTheRaid) {
  Open();
  SaveData::instance->RaidStage = 3;
  Tap(map + "Points/4/Point");
  Tap(map + "Column/Btn_Play");
  Run(0.3f);
  // The question is open but not answered, so the stage must still be the old one.
  EXPECT_EQ(SaveData::instance->StageMapIndex, 2);
  Tap(map + "Move/Windows/Frame/Btn_Yes");
  Run(1);
  Arrive();
  Frames(2);
  EXPECT_EQ(SaveData::instance->StageMapIndex, 4);
  EXPECT_EQ(SaveData::instance->PointMapIndex, 4);
  EXPECT_EQ(SaveData::instance->RaidStage, 3);
  EXPECT_TRUE(game->engine.tree.Find("Stage_1_D"));
}
