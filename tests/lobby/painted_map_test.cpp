/*
 * Drives the painted world map by taps, from a locked area through the question and the payment to
 * the area's own page and on to the fishing scene. What is paid and chosen ends up in the profile
 * and in SaveData::instance, which the tests read back, once after a restart.
 */
#include "at_the_map.hpp"
#include "lobby/ui_world.hpp"

namespace {

const std::string page = "UI_WorldlPage/Windows/";
const std::string pins = page + "ScrollList/Pages/Map/Point/";

}  // namespace

TEST_F(AtTheMap, AnAreaOfThePaintedMapCanBeOpenedEarlyForDiamonds) {
  Enter(3);
  Tap("UI_WorldPoint/Windows/Btn_Exit");
  Run(0.3f);
  Tap("UI_Menu/SideMenu/UI_WorldName");
  Run(0.4f);
  Shot("painted-map");
  auto open_third = [this] {
    Tap(pins + "3/Point");
    Run(0.3f);
    EXPECT_FALSE(Shows(page + "Clouds"));
    Shot("painted-map-question");
    Tap(page + "Unlock/Windows/Frame/Btn_Yes");
    Run(1);
  };
  // The price for the six missing levels is 60: with 59 the answer Yes opens nothing, with 61 it
  // leaves 1.
  Data().MyProfileData.Dia = 59;  // six levels are missing
  open_third();
  EXPECT_FALSE(Shows("UI_LocalPage/Windows"));
  Tap(page + "Unlock/Windows/Frame/Btn_No");
  Run(0.3f);
  Data().MyProfileData.Dia = 61;
  open_third();
  EXPECT_EQ(Data().MyProfileData.Dia, 1);
  Tap("UI_LocalPage/Windows/Frame/Btn_Exit");
  Run(0.3f);
  EXPECT_FALSE(Shows("UI_LocalPage/Windows"));
  Tap(pins + "3/Point");
  Run(0.3f);
  Tap("UI_LocalPage/Windows/Frame/Point/12/Point");
  EXPECT_EQ(Read("UI_LocalPage/Windows/Frame/Depth"), "Depth: 1m ~ 3m");
  Run(0.3f);
  Shot("painted-area");
  // A leftover raid stage, so that the 0 expected below proves that setting out from here clears
  // it.
  SaveData::instance->RaidStage = 3;
  Tap("UI_LocalPage/Windows/Frame/Btn_Go");
  Run(0.7f);
  Shot("painted-start");
  Run(3);
  Arrive();
  EXPECT_EQ(game->engine.scenes.Active(), "Fishing");
  const SaveData& way = *SaveData::instance;
  // Place 12 is the second of area 3, whose places begin at 11: 12 - 11 + 1 = 2.
  EXPECT_EQ(std::tuple(way.LocalMapIndex, way.StageMapIndex, way.PointMapIndex, way.RaidStage),
            std::tuple(3, 12, 2, 0));
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;

  Restart();
  LoadEverything();
  EXPECT_EQ(Data().MyOpenLocalPosition.Stage[3], 1);
}

TEST_F(AtTheMap, WhoTapsAnotherAreaAtOnceIsntLedIntoItUnpaid) {
  Enter(3);
  Data().MyProfileData.Dia = 1000;
  The<UI_World>()->OpenWindows(true);
  Run(0.4f);
  Tap(pins + "3/Point");
  Run(0.3f);
  Tap(page + "Unlock/Windows/Frame/Btn_Yes");
  // No time passes between the two taps, so this one comes before the page of area 3 can open.
  // Area 3 stays paid for, and the question about area 4 is what remains.
  Tap(pins + "4/Point");
  Run(1);
  EXPECT_EQ(Data().MyOpenLocalPosition.Stage[3], 1);
  EXPECT_FALSE(Shows("UI_LocalPage/Windows"));
  EXPECT_TRUE(Shows(page + "Unlock/Windows"));
}

TEST_F(AtTheMap, ThePaintedMapBeginsWhereThePlayerIsAndShowsTheWayOn) {
  for (auto [level, left, right] :
       {std::tuple(11, true, true), {12, true, true}, {24, true, false}}) {
    Enter(level);
    The<UI_World>()->OpenWindows(true);
    Run(0.4f);
    EXPECT_EQ(Shows(page + "Arrows/Left"), left) << level;
    EXPECT_EQ(Shows(page + "Arrows/Right"), right) << level;
  }
  Drag(page + "ScrollList", {200, 0});
  EXPECT_FALSE(Shows(page + "Arrows"));
  Run(0.6f);
  EXPECT_TRUE(Shows(page + "Arrows"));
}
