/*
 * Plays the tutorial from the first launch, with a newcomer who acts by himself while the tests
 * watch the guide's step number. Launch goes from the title to the lobby, PlayUntil lets him act
 * until a condition holds, and PlayToStep uses it to follow the lesson. The tests cover the order
 * of steps, gifts, restarts in the middle and a lost profile. Progress lives in the test's folder,
 * so whoever needs a new player within a test empties it before the restart.
 */
#include "engine/picture/window.hpp"
#include "engine/scene/the.hpp"
#include "game_test.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "lobby/ui_world_point.hpp"
#include "play.hpp"
#include "rules/bag.hpp"
#include "rules/bag_keys.hpp"
#include "rules/item_buy.hpp"
#include "rules/item_names.hpp"
#include "rules/rod_rack.hpp"
#include "rules/rod_sets.hpp"
#include "tutorial/newcomer.hpp"
#include "tutorial/ui_tutorial_game.hpp"

namespace {

class FirstDay : public GameTest {
 protected:
  const std::string& Scene() { return game->engine.scenes.Active(); }
  // Gives 0 where no guide is in the scene, so 0 also serves to show that no lesson runs.
  int Step() {
    auto guide = The<UI_TutorialGame>();
    return guide ? int(guide->TurtorialScene) : 0;
  }
  // The title, where a new player chooses the language, and the lobby, until the guide speaks.
  void Launch(int language, float seconds_there = 1.2f) {
    game->engine.scenes.Load("Start");
    Run(2);
    if (game->engine.tree.Find("UI_LanguageWindows/Windows")) {
      Tap("UI_LanguageWindows/Windows/Frame/" + std::to_string(language));
      Tap("UI_LanguageWindows/Windows/Frame/Btn_Yes");
      Run(1);
    }
    Tap("StartMain/Touch");
    // Waits for up to 60 seconds of play, 600 steps of a tenth. If the lobby doesn't come, the
    // last line of the log is shown with the failure.
    for (int tenth = 0; tenth < 600 && Scene() != "Lobby"; tenth++) Run(0.1f);
    EXPECT_EQ(Scene(), "Lobby") << Log::Lines().back().text;
    Run(seconds_there);
  }
  // Until it is so, or he has had enough.
  template <class Condition>
  bool PlayUntil(Condition condition, float longest = 120) {
    // The condition is asked before each action, so one that already holds costs no tap. The
    // default of 120 seconds allows 480 actions, and the last check after the loop catches what
    // the final one brought about.
    for (float passed = 0; passed < longest; passed += 0.25f) {
      if (condition()) return true;
      newcomer.Act();
      Run(0.25f);
    }
    return condition();
  }
  bool PlayToStep(int step) {
    // Only an exact match counts, and it is looked for every quarter of a second. A step that
    // comes and goes between two looks would be missed, so tests should name steps that stay
    // longer.
    bool reached = PlayUntil([&] { return Step() == step; });
    EXPECT_TRUE(reached) << "stuck at " << Step() << " on the way to " << step;
    return reached;
  }
  // A picture of each step, for those who ask for pictures.
  void ShotOfStep(const std::string& lesson, float settled) {
    // Returns before the wait when no pictures are wanted, so a run with SHOTS spends more time at
    // each step.
    if (!std::getenv("SHOTS")) return;
    Run(settled);
    Shot(lesson + "-" + std::to_string(Step()));
  }
  // Nothing but what the guide shows can be touched, in a window of any shape.
  void ExpectCornersCovered() {
    // Positions count from the centre: a screen of 1280 by 720 gives 633.6 and 356.4, just inside
    // its edges at 640 and 360.
    const Vec2 corner = game->engine.screen.Size() * 0.495f;
    for (Vec2 side : {Vec2{-1, -1}, {-1, 1}, {1, -1}, {1, 1}}) {
      const auto top = game->engine.screen.At({corner.x * side.x, corner.y * side.y});
      // A failed ASSERT leaves this helper alone; the test that called it goes on.
      ASSERT_TRUE(top);
      const std::string touched = top->Host().Path();
      EXPECT_NE(touched.find("TutorialGame"), touched.npos) << touched << " at step " << Step();
    }
  }
  bool IsOver() { return Data().MyProfileData.TutorialFlg == 1; }
  void ExpectNoErrors() {
    EXPECT_EQ(Log::ErrorCount(), 0);
    for (const auto& line : Log::Lines())
      if (line.level == Log::Level::Error) ADD_FAILURE() << line.text;
  }
  Newcomer newcomer;
};

}  // namespace

// With SHOTS=1 it leaves a picture of each step.
TEST_F(FirstDay, LeadsFromTheFirstLaunchToTheFirstFishInEachLanguageAndOnEachScreen) {
  constexpr std::pair<int, int> screens[] = {{1280, 720}, {1600, 720}, {1024, 768}, {720, 1280}};
  for (int language = 1; language <= 4; language++) {
    const auto [width, height] = screens[language - 1];
    game->engine.view.SetWindow(Window::InMemory(width, height));
    Launch(language);
    // The numbers stand in the order of play, not of size: 3 comes after 11, and is still among
    // the steps whose corners are checked.
    for (int step :
         {1, 6, 8, 10, 11, 3, 13, 14, 18, 19, 25, 26, 27, 28, 29, 30, 32, 40, 42, 60, 63}) {
      if (!PlayToStep(step)) return;
      if (step < 26) ExpectCornersCovered();
      ShotOfStep("first-day-" + std::to_string(language), 0.6f);
    }
    EXPECT_TRUE(IsOver());
    EXPECT_GT(Data().MyProfileData.Gold, 6000);
    ExpectNoErrors();
    // The next language needs a new player, so all saved files go before the restart. This removes
    // the folder too, which is why it is made again.
    std::filesystem::remove_all(folder.path);
    std::filesystem::create_directories(folder.path);
    Restart();
  }
}

TEST_F(FirstDay, WhoIsQuickerThanTheGuideIsLedOnFromThere) {
  Launch(1, 0.3f);
  const auto go_fishing = game->engine.tree.Find("UI_Menu/SideMenu/Btn_GotoMap");
  ASSERT_TRUE(go_fishing);
  TapAt(go_fishing->ScreenSpot().at);
  Run(0.2f);
  EXPECT_FALSE(The<UI_WorldPoint>()->OpenFlg) << "nothing opens before the guide is there";

  // Calls the buttons' methods directly to get ahead of the guide, who then has to take up the
  // lesson at step 10 without 1, 6 and 8.
  The<Lobby_UI_Menu>()->Btn_GotoMap();
  The<UI_WorldPoint>()->Btn_Stage(1);
  Run(1);
  for (int step : {10, 11, 3, 13})
    if (!PlayToStep(step)) return;
  EXPECT_EQ(Data().MyProfileData.TutorialGetItem, 1);
  ExpectNoErrors();
}

TEST_F(FirstDay, EachPlaceOfTheRackIsReadyToCast) {
  Launch(1);
  ASSERT_TRUE(PlayToStep(11));
  int ready = 0, rods = 0;
  for (const auto& [place, set] : Data().MySetItemData) {
    // A place has to be open exactly when his level allows it. The two sums below count places, as
    // each comparison adds 0 or 1.
    EXPECT_EQ(set.Open, CommonScr::Get_LevelRod_SlotData(place) ? 1 : 0);
    ready += set.Bait != 0 && set.Line != 0 && set.KemiNight != 0;
    rods += set.Rod != 0;
  }
  EXPECT_EQ(ready, 2);
  EXPECT_EQ(rods, 1) << "the second place waits for a rod of its own";
}

TEST_F(FirstDay, WhoLeavesInTheMiddleBeginsAnewAndLosesNothing) {
  // Each round starts from what the broken-off one before it left in the files, and must still be
  // able to reach its step from the beginning.
  for (int step : {6, 10, 3, 18, 26, 40, 42}) {
    Launch(1);
    ASSERT_TRUE(PlayToStep(step));
    Restart();
  }
  Launch(1);
  ASSERT_TRUE(PlayToStep(60));
  Run(1);
  Restart();
  Launch(1);
  EXPECT_EQ(Step(), 0) << "the first fish is landed";
  EXPECT_GT(Data().MyProfileData.Gold, 6000);
  EXPECT_LT(Data().MyProfileData.Gold, 7000) << "the gifts came once";
  EXPECT_EQ(Data().MyProfileData.GoldKey, 1);
  ExpectNoErrors();
}

// The bag outlives the loss of the profile, and with it what was in use.
TEST_F(FirstDay, WhoLostHisProfileIsLedThroughWithWornOutTackle) {
  LoadEverything();
  const auto& kit = Data().S_T_Account;
  std::map<int, int> kept;  // by bag key, how many are left
  const auto put = [&](int item, int count) {
    // The key has to be read before the purchase, which then puts the new item under it.
    const int key = CommonScr::NextBagKey();
    CommonScr::Item_Buy(PriceType::None, item, count, false, false);
    Data().MyItemData.At(key).UseFlg = 1;
    kept[key] = count;
  };
  // A count of 0 together with UseFlg makes tackle that is in use but used up.
  for (int tackle : {kit.ItemBait_2, kit.ItemLine, kit.ItemHook, kit.ItemBob, kit.ItemKemiDay})
    put(tackle, 0);
  for (int in_use : {706, 707, 1635, 1638, 1641}) put(in_use, 5);  // boosters, frenzies
  Data().Save_MyItemData();
  // The game ends first, so that it can't write over the noise. The bag was saved just before and
  // stays readable.
  game.reset();
  std::ofstream(folder.path / "M024.dat") << "noise";
  for (int step : {13, 14, 40}) {
    Restart();
    Launch(1);
    ASSERT_TRUE(PlayToStep(step));
  }
  Restart();
  Launch(1);
  ASSERT_TRUE(PlayUntil([&] { return IsOver(); }, 300));
  // What he had in use before must be neither refilled nor used up by the lesson: the five pieces
  // of tackle stay at 0, the others at 5.
  for (auto [key, count] : kept)
    EXPECT_EQ(Data().MyItemData.At(key).Count, count)
        << CommonScr::Get_StItemName(Data().MyItemData.At(key).ItemKey);
  for (FishItemType type : CommonScr::tackle_kinds)
    EXPECT_GT(Data().MyItemData.At(CommonScr::Get_PorpesMyItemKey(type)).Count, 0)
        << "the new tackle is in use";
  for (int key : The<Fishing_Rod_Landing>()->Fish_Data.Burning)
    EXPECT_EQ(key, 0) << "no frenzy counts in the worth of its fish";
  EXPECT_GT(Data().MyProfileData.Gold, 6000);
  EXPECT_LT(Data().MyProfileData.Gold, 7000) << "the gifts came once";
}

TEST_F(FirstDay, ASecondLessonInTheLobbyLeadsThroughMailAndBag) {
  Launch(1);
  ASSERT_TRUE(PlayUntil([&] { return IsOver(); }, 300));
  // Sets the profile back to an unfinished tutorial at number 3; the guide takes this up when the
  // lobby is loaded again.
  Data().MyProfileData.TutorialFlg = 0;
  Data().MyProfileData.TutorialNumber = 3;
  game->engine.scenes.Load("Lobby");
  Run(2);
  for (int step : {47, 48, 49, 50, 51, 52, 53, 54, 55, 56, 57, 58, 59}) {
    if (!PlayToStep(step)) return;
    ShotOfStep("second-lesson", 2.2f);
  }
  EXPECT_TRUE(PlayUntil([&] { return IsOver(); }));
  ExpectNoErrors();
}

TEST_F(FirstDay, WhoStrikesLateAndNeverPullsIsToldWhyAndMayTryAgain) {
  const char *finger = "Btn_Catching/Finger", *words = "TutorialGame/Windows/Popup/Touch";
  Launch(1);
  ASSERT_TRUE(PlayToStep(26));
  // The newcomer doesn't act during these six seconds, so the strike comes late and by hand.
  Run(6);
  EXPECT_TRUE(Shows(finger));
  Tap("UI_Landing/Windows/Btn_Catching/Button");
  Run(1);
  EXPECT_FALSE(Shows(finger));
  ASSERT_TRUE(PlayToStep(40));
  // From here on only the guide's words are tapped away and the line is never pulled. 38 and 40
  // stand twice because the new try after 41 begins at 38 again.
  for (int step : {33, 34, 35, 36, 37, 38, 40, 41, 38, 40}) {
    for (int wait = 0; wait < 100 && Step() != step; wait++) {
      if (Shows(words)) Tap(words);
      Run(0.5f);
    }
    ASSERT_EQ(Step(), step);
    ShotOfStep("slack-line", 0.4f);
    if (auto card = game->engine.tree.Find("FishInfo/Card")) {
      // Measured from the centre, the card may lie at most 490 to either side and at most 286 in
      // y.
      const Vec2 at = card->ScreenSpot().at;
      EXPECT_LE(std::abs(at.x), 640 - 150) << "at step " << step;
      EXPECT_LE(at.y, 360 - 16 - 58) << "at step " << step;
    }
  }
}

// The second area opens at level 5. So long a game is played only when it is asked for by name:
// ./test FirstDay
TEST_F(FirstDay, TheFirstHourLeadsToTheSecondArea) {
  if (GTEST_FLAG_GET(filter) == "*") GTEST_SKIP();
  for (const bool takes_his_time : {false, true}) {
    // Each round starts with a fresh newcomer, so nothing he remembers from the quick game helps
    // the slow one.
    newcomer = {};
    newcomer.takes_his_time = takes_his_time;
    Launch(1);
    const double begun = game->engine.time.real;
    const auto minutes = [&] { return (game->engine.time.real - begun) / 60; };
    ASSERT_TRUE(PlayUntil([&] { return IsOver(); }, 1200));
    const auto& profile = Data().MyProfileData;
    const auto tell = [&](const char* news) {
      std::printf("%4.0f minutes, %2d fish, %5d gold: %s\n", minutes(), int(profile.FightsWon()),
                  int(profile.Gold), news);
    };
    std::puts(takes_his_time ? "Who reads all and errs often:" : "Who is quick:");
    tell("the lesson is over");
    double latest = minutes();
    for (int level = 2; level <= 5; level++) {
      const bool reached = PlayUntil([&] { return profile.Level >= level; }, 3600);
      if (std::getenv("SHOTS")) Shot("first-day-level-" + std::to_string(level));
      ASSERT_TRUE(reached) << level;
      tell(("level " + std::to_string(level)).c_str());
      // Each level has to come within 12 minutes of the one before, and level 2 within 12 of the
      // lesson's end.
      EXPECT_LT(minutes() - latest, 12) << "nothing new";
      latest = minutes();
    }
    EXPECT_LT(minutes(), 45);
    ExpectNoErrors();
    std::filesystem::remove_all(folder.path);
    std::filesystem::create_directories(folder.path);
    Restart();
  }
}
