/*
 * Follows the player from the world map through the map of an area to the fishing scene. The tests
 * check which areas and points are open, which stage number a choice leads to, and how the map
 * moves under a drag. Choices end up in SaveData, where the tests read them even before the new
 * scene has come. The last test is about player names in labels.
 */
#include "at_the_map.hpp"
#include "engine/widgets/label.hpp"
#include "kit/labels.hpp"
#include "lobby/ui_worldmap_camera_input.hpp"
#include "rules/places.hpp"

namespace {

const std::string areas = "UI_WorldPoint/Windows/Points/";
const std::string points = "UI_LocalMap/Windows/Points/";
const std::string play = "UI_LocalMap/Windows/Column/Btn_Play";

// The map is moved by moving the camera, so an unchanged position means that the map stood still.
Vec3 Camera() {
  return The<UI_WorldmapCameraInput>()->Host().Position();
}

}  // namespace

TEST_F(AtTheMap, ThreeTapsLeadFromTheWorldToTheWater) {
  Enter(4);
  Shot("map-world");
  Tap(areas + "1/Point");
  Run(0.5f);
  Shot("map-area");
  Tap(points + "2/Point");
  Run(0.3f);
  Tap("UI_LocalMap/Windows/Column/Place/Name/Btn_Info");
  Run(0.3f);
  Shot("map-point");
  EXPECT_EQ(Read("UI_Point_Popup/Windows/Frame/Depth"), "0.8m ~ 2m");
  Tap("UI_Point_Popup/Windows/Frame/Btn_Exit");
  Run(0.3f);
  // A raid left over from before must not survive a trip begun in the lobby, so 0 is expected at
  // the end.
  SaveData::instance->RaidStage = 3;
  Tap(play);
  Run(1);
  Arrive();
  const SaveData& way = *SaveData::instance;
  EXPECT_EQ(game->engine.scenes.Active(), "Fishing");
  EXPECT_EQ(std::tuple(way.LocalMapIndex, way.StageMapIndex, way.PointMapIndex, way.RaidStage),
            std::tuple(1, 2, 2, 0));
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(AtTheMap, WhatThePlayerHasNotReachedStaysClosed) {
  Enter(3);
  Tap(areas + "2/Point");
  // Called without a tap, so that the refusal is seen to come from Btn_Stage itself.
  for (int area : {0, 15, 27}) The<UI_WorldPoint>()->Btn_Stage(area);
  EXPECT_TRUE(Shows("UI_WorldPoint/Windows"));
  EXPECT_FALSE(Shows("UI_LocalMap/Windows"));

  Tap(areas + "1/Point");
  Run(0.5f);
  Tap(points + "5/Point");
  Tap(play);
  Run(0.3f);
  Shot("map-locked");
  EXPECT_EQ(Read("UI_LocalMap/Windows/Locked/Windows/Frame/Desc"), "Lv4 needed for this spot.");
  Tap("UI_LocalMap/Windows/Locked/Windows/Frame/Btn_Yes");
  Run(0.3f);
  EXPECT_FALSE(game->engine.scenes.Loading());
  Tap("UI_LocalMap/Windows/Btn_Back");
  Run(0.3f);
  Tap("UI_WorldPoint/Windows/Btn_Exit");
  EXPECT_TRUE(Shows("LobbyWorldStage/Windows"));
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(AtTheMap, AnAreaOpenedEarlyIsAsOpenAsAtItsLevel) {
  Enter(3);
  // The player stays at level 3, so only this call can have opened the area.
  CommonScr::OpenAreaEarly(3);
  The<UI_WorldPoint>()->OpenWindows(true);
  Run(0.4f);
  EXPECT_EQ(Read(areas + "3/LockLevel"), "");
  The<UI_WorldPoint>()->Btn_Stage(3);
  Run(0.5f);
  Tap(points + "3/Point");
  Tap(play);
  Run(0.3f);
  // Opening an area early does not open all its points: the third still wants level 10, while the
  // second can be played below.
  EXPECT_EQ(Read("UI_LocalMap/Windows/Locked/Windows/Frame/Desc"), "Lv10 needed for this spot.");
  Tap("UI_LocalMap/Windows/Locked/Windows/Frame/Btn_Yes");
  Run(0.3f);
  Tap(points + "2/Point");
  Tap(play);
  // The stage is set within the tap, so no time has to pass. Second point, third area, five stages
  // to an area before it: 2 * 5 + 2 = 12.
  EXPECT_EQ(SaveData::instance->StageMapIndex, 12);
}

TEST_F(AtTheMap, AnAreaIsNewUntilItsFirstFish) {
  Enter(12);  // several opened on the way
  // A size above zero counts as a first catch, so areas 1 and 3 lose their mark while area 2 keeps
  // it.
  for (int area : {1, 3}) Data().MyRecordFishSize_Data[area].LocalStage[1].MySize = 20;
  The<UI_WorldPoint>()->OpenWindows(true);
  for (auto [area, fresh] : {std::pair{1, false}, {2, true}, {3, false}, {4, false}})
    EXPECT_EQ(game->engine.tree.Find(areas + std::to_string(area) + "/NewText")->Scale().x > 0,
              fresh)
        << area;
}

TEST_F(AtTheMap, FarIslesHaveThreePoints) {
  Enter(200);
  The<UI_WorldPoint>()->Btn_Stage(19);
  Run(0.5f);
  Shot("map-isle");
  EXPECT_FALSE(Shows(points + "4"));
  Tap(points + "3/Point");
  // The numbers do not go on by fives out here: area 19 starts at 195, so its third point is 195 +
  // 2 = 197.
  EXPECT_EQ(The<UI_LocalMap>()->Get_LacalMapStageIndex(1), 195);
  Tap(play);
  EXPECT_EQ(SaveData::instance->StageMapIndex, 197);
}

TEST_F(AtTheMap, WhatLiesUnderTheFingerStaysThere) {
  Enter(4);
  const auto pin = [this] { return game->engine.tree.Find(areas + "1")->ScreenSpot().at; };
  const float height = Camera().y;
  // The second drag starts where the first one left the pin, so an error of the first would not be
  // hidden by a fresh start.
  for (Vec2 by : {Vec2{-160, 60}, {40, 0}}) {
    const Vec2 wanted = pin() + by;
    Drag(areas + "1/Point", by);
    EXPECT_FALSE(Shows("UI_LocalMap/Windows")) << "a drag is no tap";
    // Time for the map to come to rest before its place is compared, with 5 units allowed either
    // way.
    Run(1);
    EXPECT_NEAR(pin().x, wanted.x, 5);
    EXPECT_NEAR(pin().y, wanted.y, 5);
    EXPECT_EQ(Camera().y, height);
  }
  const Vec3 still = Camera();
  // Once at rest the map must not drift on, hence the exact comparison.
  Run(0.5f);
  EXPECT_EQ(Camera(), still);
}

TEST_F(AtTheMap, ADragOnAWindowLeavesTheMapWhereItIs) {
  Enter(4);
  const Vec3 still = Camera();
  struct {
    // What to tap to open the window; when empty, the back key opens it.
    const char* opened_by;
    std::string window;
    const char* closed_by;
  } windows[] = {{"UI_Menu/UI_BtnSystem", "UI_SystemWindows/Windows/Frame", "Btn_UI_Back"},
                 {"UI_MainMissionInfo/Windows/Btn_Mission", "UI_MainMissionInfo/Windows/Info/Frame",
                  "Btn_Exit"},
                 {"", "AppExit/Windows/Frame", "Btn_No"}};
  for (const auto& [opened_by, window, closed_by] : windows) {
    // True only for the empty path. The key is held for a single frame and then let go, so that it
    // counts as one press.
    game->engine.screen.SetBack(!*opened_by);
    if (*opened_by) Tap(opened_by);
    Frames(1);
    game->engine.screen.SetBack(false);
    Run(0.3f);
    Drag(window, {100, 0});
    EXPECT_EQ(Camera(), still) << window;
    Tap(window + "/" + closed_by);
    Run(0.3f);
  }
}

TEST_F(AtTheMap, NamesFromTheWebShowAsTheyWereWritten) {
  Label label;
  // Colour codes take up no width when a label obeys them, so a name whose codes are shown as text
  // must come out wider.
  auto width = [&](const std::string& text) {
    label.SetText(text);
    return label.TextWidth();
  };
  for (const char* name : {"[FF0000]Bob", "Bob[-]", "[[FF0000]]", "[-]"})
    EXPECT_GT(width(CommonScr::Get_PlainText(name)), width(name)) << name;
  EXPECT_EQ(CommonScr::Get_PlainText("Bob\nAnn"), "Bob Ann");
}
