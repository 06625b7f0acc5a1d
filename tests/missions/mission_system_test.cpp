#include "missions/mission_system.hpp"

#include "app_shell/scene_manager.hpp"
#include "data/save_data.hpp"
#include "data/texts.hpp"
#include "game_test.hpp"
#include "kit/hold.hpp"
#include "play.hpp"
#include "rules/scene_answers.hpp"

namespace {

// Play at the water.
struct Fishing : Component, SceneAnswers {
  // The scene's questions are answered from plain fields, so a test can begin a fight or show a
  // catch between two frames. What is told about the widgets is kept, to be checked later.
  Fishing() {
    AnswerAs(*this);
    SceneNews::instance->widgets_shown.Reach(*this, [this](bool shown) { widgets = shown; });
  }
  bool IsFighting() const override { return fights; }
  bool ShowsCatch() const override { return shows_catch; }
  bool widgets = true, fights = false, shows_catch = false;
};

class MissionWindow : public GameTest {
 protected:
  MissionWindow() {
    // The tables are loaded before the missions are set below, so key 9 holds the test's mission
    // whatever the loads bring.
    for (const DataLoad& load : TitleLoads()) (Data().*load.start)();
    Data().MyProfileData.Language() = 1;
    Object& scene = game->engine.tree.Root().Add("scene");
    scene.PutOnScreen();
    game->engine.Instance("windows/DontDestroy", scene);
    game->engine.tree.Root().Child("DontDestroy")->Show();

    // Condition_1 is the deed and Condition_6 how often it is needed: with 1, the first Bought
    // finishes the mission.
    Struct_S_T_Mission mission{.Key = 9, .Condition_1 = Deed::Bought, .Condition_6 = 1};
    mission.Rwd_Item = Index_Gold;
    Data().S_T_MissionDay.Set(9, mission);
    Data().S_T_MissionSpecial.Set(9, mission);
    Data().MyMissionWorld.Set(9, mission);
    Data().MyDailyMission.Set(1, {.Day = day, .MissionKey = 9});
    // This slot is of today but has no mission key, so a deed finishes just the daily and the
    // world mission until a test puts key 9 here.
    Data().MySpecialMission.Set(1, {.Day = day});
  }
  bool Shows(const char* part = "") {
    return bool(game->engine.tree.Find("DontDestroy/Camera/Mission" + std::string(part)));
  }
  Fishing fishing;
};

}  // namespace

TEST_F(MissionWindow, ClosesByItselfOverAMenuThatStopsTheTime) {
  Hold menu;
  // At this scale the 3.5 seconds below are only 0.035 seconds of game time, so the window closes
  // in time only if it doesn't count by the scaled clock.
  menu.Time(0.01f);
  CommonScr::Set_MissionCondition({Deed::Bought});
  Run(0.5f);
  Shot("two missions");
  Run(2);
  EXPECT_TRUE(Shows("/1") && Shows("/2")) << "the daily and the world mission";
  EXPECT_FALSE(fishing.widgets);
  Run(1);
  EXPECT_FALSE(Shows());
  EXPECT_TRUE(fishing.widgets);
  EXPECT_LT(game->engine.time.scale, 1) << "the menu is still open";
}

TEST_F(MissionWindow, ShowsASpecialMissionAfterTheOthers) {
  Data().MySpecialMission.Set(1, {.Day = day, .MissionKey = 9});
  CommonScr::Set_MissionCondition({Deed::Bought});
  // Three missions are finished at once, but the special one waits for a window of its own. After
  // 3.5 seconds the first window is over, and row 1 is the special mission alone.
  Run(3.5f);
  EXPECT_EQ(Read("DontDestroy/Camera/Mission/1/TypeText"), CommonScr::Get_Language_Data(5422));
  EXPECT_FALSE(Shows("/2"));
  Run(3);
  EXPECT_FALSE(Shows());
}

TEST_F(MissionWindow, LeavesTheProgressOfTheNextSceneWhenItCloses) {
  CommonScr::Set_MissionCondition({Deed::Bought});
  auto screen = game->engine.tree.Find("DontDestroy")->Get<CameraMode>();
  // The screen changes to Progress while the mission window is still open. When the window's time
  // is up, it must not close what has taken its place.
  screen->OpenCamera(true, DontDestroyMode::Progress);
  Run(3.5f);
  EXPECT_FALSE(Shows());
  EXPECT_TRUE(game->engine.tree.Find("DontDestroy/Camera/Progress"));
}

TEST_F(MissionWindow, LeavesAFightAlone) {
  fishing.fights = true;
  CommonScr::Set_MissionCondition({Deed::Bought});
  Run(0.5f);
  EXPECT_FALSE(Shows());
  // The deed counts although no window tells of it.
  EXPECT_EQ(Data().MyDailyMission.At(1).Mission_Complete, 1);
}

TEST_F(MissionWindow, MakesWayForACatch) {
  for (bool closed : {false, true}) {
    SCOPED_TRACE(closed ? "by the player" : "by itself");
    // The first round has finished these missions, so the second needs them fresh.
    Data().MyDailyMission.Set(1, {.Day = day, .MissionKey = 9});
    Data().MySpecialMission.Set(1, {.Day = day, .MissionKey = 9});
    CommonScr::Set_MissionCondition({Deed::Bought});
    Run(0.5f);
    fishing.shows_catch = true;
    if (closed) Tap("DontDestroy/Camera/Mission/Btn_Exit");
    // The first window goes, by its own time or by the button, and the special mission is held
    // back while the catch is shown. It opens within half a second after the catch is gone.
    Run(closed ? 0.5f : 3);
    EXPECT_FALSE(Shows()) << "it would cover the sale";
    EXPECT_TRUE(fishing.widgets);
    fishing.shows_catch = false;
    Run(0.5f);
    EXPECT_TRUE(Shows()) << "the special mission";
    Run(3);
    EXPECT_FALSE(Shows());
  }
}

TEST_F(MissionWindow, FamiliesAreAskedForAloneAndNotInAChallenge) {
  auto missions = game->engine.tree.Find("DontDestroy")->Get<MissionSystem>();
  SaveData::instance->ChallengeIndex = 1;
  // The challenge alone makes the difference: the same call answers true below, once
  // ChallengeIndex is 0 again. Sold is refused because the mission asks for Bought.
  EXPECT_FALSE(missions->Set_MissionWorldCondition({Deed::Bought}));
  SaveData::instance->ChallengeIndex = 0;
  EXPECT_FALSE(missions->Set_MissionWorldCondition({Deed::Sold}));
  EXPECT_TRUE(missions->Set_MissionWorldCondition({Deed::Bought}));
  EXPECT_TRUE(Shows("/1"));
  EXPECT_EQ(Data().MyDailyMission.At(1).Mission_Complete, 0);
}

// A deed names the fish, a mission asks for its kind.
TEST_F(MissionWindow, FamiliesCountFishByTheirKind) {
  // The deed carries 70001 or 70041, and the table turns it into a kind, 1 or 41. The mission
  // wants 41 in Condition_3, so only the crucian fits.
  constexpr int chub = 70001, crucian = 70041, kind = 41;
  Data().S_T_Fish_Data.Set(chub, {.Key = chub, .RecordTabel_FishType = 1});
  Data().S_T_Fish_Data.Set(crucian, {.Key = crucian, .RecordTabel_FishType = kind});
  const Struct_S_T_Mission sale{
      .Key = 9, .Condition_1 = Deed::Sold, .Condition_3 = kind, .Condition_6 = 99};
  Data().S_T_MissionDay.Set(9, sale);
  Data().S_T_MissionSpecial.Set(9, sale);
  Data().MyMissionWorld.Clear();
  Data().MyMissionWorld.Set(9, sale);
  Data().MySpecialMission.Set(1, {.Day = day, .MissionKey = 9});
  struct Case {
    bool (MissionSystem::*tell)(const Struct_MissionCondition&);
    int daily, world, special;
  };
  auto& missions = *game->engine.tree.Find("DontDestroy")->Get<MissionSystem>();
  // Nothing is reset between the cases, so the counts add up: each family's own call raises its
  // count from 0 to 1 and leaves the others, and the last call takes all three from 1 to 2. Both
  // fish are told each time; if the chub counted too, the first case would give 2. A need of 99
  // keeps the missions from being finished on the way.
  for (auto [tell, daily, world, special] : {Case{&MissionSystem::Set_MissionDayCondition, 1, 0, 0},
                                             {&MissionSystem::Set_MissionWorldCondition, 1, 1, 0},
                                             {&MissionSystem::Set_MissionSpecialCondition, 1, 1, 1},
                                             {&MissionSystem::Set_MissionCondition, 2, 2, 2}}) {
    for (int fish : {chub, crucian}) (missions.*tell)({Deed::Sold, 1, fish});
    EXPECT_EQ(Data().MyDailyMission.At(1).Count, daily);
    EXPECT_EQ(Data().MyMissionWorld.At(9).Add_Count, world);
    EXPECT_EQ(Data().MySpecialMission.At(1).Count, special);
  }
}
