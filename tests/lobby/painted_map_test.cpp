#include "at_the_map.hpp"
#include "lobby/ui_local_page.hpp"
#include "lobby/ui_world.hpp"

namespace {

const std::string page = "UI_WorldlPage/Windows/";
const std::string pins = page + "ScrollList/Pages/Map/Point/";

}  // namespace

TEST_F(AtTheMap, AnAreaOfThePaintedMapCanBeOpenedEarly) {
  Enter(3);
  The<UI_World>()->OpenWindows(true);
  Run(0.4f);
  Shot("painted-map");
  Tap(pins + "3/Point");
  Run(0.3f);
  EXPECT_FALSE(Shows(page + "Clouds"));
  Shot("painted-map-question");
  Tap(page + "Unlock/Windows/Frame/Btn_Yes");
  Run(1);
  Shot("painted-area");
  Tap("UI_LocalPage/Windows/Frame/Btn_Go");
  Run(0.7f);
  Shot("painted-start");
  Run(3);
  Arrive();
  EXPECT_EQ(game->engine.scenes.Active(), "Fishing");
  EXPECT_EQ(SaveData::instance->StageMapIndex, 7);
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;

  Restart();
  LoadEverything();
  EXPECT_EQ(Data().MyOpenLocalPosition.Stage[3], 1);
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
