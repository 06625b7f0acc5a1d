#include "game_test.hpp"
#include "rules/rod_rack.hpp"
#include "tutorial/newcomer.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

class FirstDay : public GameTest {
 protected:
  const std::string& Scene() { return game->engine.scenes.Active(); }
  // From the first launch: the language, the title, the lobby.
  void Launch(int language) {
    game->engine.scenes.Load("Start");
    Run(2);
    Tap("UI_LanguageWindows/Windows/Frame/" + std::to_string(language));
    Tap("UI_LanguageWindows/Windows/Frame/Btn_Yes");
    Run(1);
    Tap("StartMain/Touch");
    for (int second = 0; second < 60 && Scene() != "Lobby"; second++) Run(1);
    Run(2);
    if (Step() == 0) The<UI_TutorialGame>()->OpenWindows(true, Enum_TutorialScene::Scene_1);
  }
  // Until it is so, or he has had enough.
  template <class Condition>
  bool PlayUntil(Condition condition, float longest = 120) {
    for (float passed = 0; passed < longest; passed += 0.25f) {
      if (condition()) return true;
      newcomer.Act();
      Run(0.25f);
    }
    return condition();
  }
  int Step() { return int(The<UI_TutorialGame>()->TurtorialScene); }
  Newcomer newcomer;
};

}  // namespace

TEST_F(FirstDay, LeadsFromTheLobbyToTheFirstFish) {
  Launch(2);
  Run(0.5f);
  EXPECT_EQ(Step(), 1);
  Shot("first-day-1");
  ASSERT_TRUE(PlayUntil([&] { return Step() == 6; }));
  Run(0.5f);
  Shot("first-day-2");
  ASSERT_TRUE(PlayUntil([&] { return Step() == 8; }));
  Run(0.5f);
  Shot("first-day-3");
  ASSERT_TRUE(PlayUntil([&] { return Step() == 11; }));
  Run(0.5f);
  Shot("first-day-4");
  ASSERT_TRUE(PlayUntil([&] { return Scene() == "Fishing"; }));
  const auto& sets = Data().MySetItemData;
  int ready = 0, rods = 0;
  for (const auto& [place, set] : sets) {
    EXPECT_EQ(set.Open, CommonScr::Get_LevelRod_SlotData(place) ? 1 : 0);
    ready += set.Bait != 0 && set.Line != 0 && set.KemiNight != 0;
    rods += set.Rod != 0;
  }
  EXPECT_EQ(ready, 2);
  EXPECT_EQ(rods, 1) << "the second place waits for a rod of its own";

  for (int step : {3, 13, 14, 18, 19, 25, 26, 28, 30}) {
    ASSERT_TRUE(PlayUntil([&] { return Step() == step; })) << "stuck at " << Step();
    Run(0.5f);
    Shot("first-day-water-" + std::to_string(step));
  }
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}
