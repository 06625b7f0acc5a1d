/*
 * Tests that play through the windows of missions and achievements, reached from the lobby's dock
 * or from the pause menu at the water. A test writes the state of some goals straight into the
 * player's data, taps its way to a claim button, and checks the reward, the new state and what the
 * window shows next. Some restart the game as well, to see that a claim was saved. A goal's state
 * is 0 while it is open, 1 when it is done and 2 once it is claimed.
 */
#include "data/texts.hpp"
#include "engine/picture/window.hpp"
#include "engine/widgets/row_list.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "kit/game_window.hpp"
#include "lobby/in_the_lobby.hpp"
#include "missions/goal_reward.hpp"
#include "rules/achievements.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"

namespace {

const std::string missions = "UI_MissionWindows/Windows/Frame/", pages = missions + "Pages/";
const std::string achievements = "UI_AchieveWindows/Windows/Frame/";

// In all languages.
void Pictures(const std::string& name) {
  if (!Watched()) return;
  constexpr std::pair<int, int> screens[] = {{1280, 720}, {1600, 720}, {1024, 768}, {1280, 720}};
  // Counts down so that the tour ends with language 1 at 1280 by 720, and the steps after it go on
  // from there.
  for (int language = 4; language >= 1; language--) {
    Data().MyProfileData.Language() = language;
    const auto [width, height] = screens[language - 1];
    TheEngine().view.SetWindow(Window::InMemory(width, height));
    // The texts have to be written anew after the language changes. The news does this for the
    // missions; the achievements are opened a second time, but only if they were open already.
    News::instance->missions_changed.Tell();
    if (auto window = WindowNamed("UI_AchieveWindows"); window->OpenFlg) window->OpenWindows(true);
    TheEngine().Frame();
    Shot(name + "-" + std::to_string(language));
  }
}

class Goals : public InTheLobby {
 protected:
  // A player who has claimed some world missions, finished two more, and begun the next.
  void PlayAWhile(int claimed) {
    int key = 0;
    // With 20 claimed, missions 1 to 20 get state 2, the next two get state 1 and a full count,
    // and the rest start from 0. This goes by the order in the table, not by the key. The loop
    // holds a copy, so each mission has to be set back.
    for (auto [number, mission] : Data().MyMissionWorld) {
      key++;
      mission.Add_CompleteFlg = key <= claimed ? 2 : key <= claimed + 2 ? 1 : 0;
      mission.Add_Count = key <= claimed + 2 ? mission.Condition_6 : 0;
      Data().MyMissionWorld.Set(number, mission);
    }
    Data().Save_MyMissionWorld_Data();
    Data().Save_MyProfileData();
  }
  void Open(const std::string& button) {
    Tap("UI_Menu/SideMenu/Dock/" + button);
    Run(0.3f);
  }
  void Click(const std::string& part) {
    Tap(part);
    Run(0.3f);
  }
  int64_t MailsFrom(int sender) {
    return std::ranges::count_if(Data().MyMailBox,
                                 [sender](const auto& mail) { return mail.second.Type == sender; });
  }
};

}  // namespace

TEST_F(Goals, AWorldMissionIsClaimedOnceAndTheNextTakesItsPlace) {
  PlayAWhile(20);
  const Struct_S_T_Mission first = Data().MyMissionWorld.At(21),
                           second = Data().MyMissionWorld.At(22);
  // The sums below rest on these two rewards: the gold goes straight to the purse, and after both
  // claims there is one mail.
  ASSERT_EQ(first.Rwd_Item, Index_Gold);
  ASSERT_EQ(second.Rwd_Item, Index_GoldKey);
  const int64_t gold = Data().MyProfileData.Gold;
  Open("Btn_Mission");
  const std::string world = pages + "UI_MissionWorld/Windows/";
  Pictures("missions-world");
  EXPECT_EQ(Read(world + "Count"), "20 / 134");
  Click(world + "List/Rows/1/Reward/Btn_Claim");
  Pictures("missions-claimed");
  EXPECT_EQ(Data().MyProfileData.Gold, gold + first.Rwd_Value);
  EXPECT_EQ(Read(world + "List/Rows/1/About/Number/Text"), "22");
  // Row 1 now holds mission 22, so a second tap at the same place claims another one and the count
  // goes from 20 to 22. Mission 23 comes next, and as it isn't done it has no button.
  Click(world + "List/Rows/1/Reward/Btn_Claim");
  EXPECT_EQ(Read(world + "Count"), "22 / 134");
  EXPECT_FALSE(Shows(world + "List/Rows/1/Reward/Btn_Claim"));
  // A second claim of the same mission is refused, and the number of mails stays at one.
  EXPECT_FALSE(CommonScr::ClaimWorld(22));
  EXPECT_EQ(Data().MyMailBox.Count(), 1u);

  Restart();
  LoadPlayer();
  EXPECT_EQ(Data().MyProfileData.Gold, gold + first.Rwd_Value);
  EXPECT_EQ(Data().MyMissionWorld.At(22).Add_CompleteFlg, 2);
  EXPECT_EQ(Data().MyMailBox.Count(), 1u);
}

TEST_F(Goals, AllWorldMissionsCanBeOver) {
  // These are all the missions there are, so none is left for row 1.
  PlayAWhile(134);
  Open("Btn_Mission");
  EXPECT_TRUE(Shows(pages + "UI_MissionWorld/Windows/AllDone"));
  EXPECT_FALSE(Shows(pages + "UI_MissionWorld/Windows/List/Rows/1"));
  Pictures("missions-over");
}

TEST_F(Goals, TheMissionsOfTheDayEndWithIt) {
  CommonScr::Create_MissionDay(true);
  CommonScr::Create_MissionSpecial(true, 0);
  const auto finish = [](Struct_DailyMission& mission, int state) {
    mission.Count = 12;
    mission.Mission_Complete = state;
  };
  finish(Data().MyDailyMission.At(1), 1);
  finish(Data().MyDailyMission.At(2), 2);
  Open("Btn_Mission");
  Click(missions + "Tabs/UI_MissionDay");
  const std::string daily = pages + "UI_MissionDay/Windows/";
  Pictures("missions-day");
  Click(daily + "List/Rows/1/Reward/Btn_Claim");
  EXPECT_EQ(Data().MyDailyMission.At(1).Mission_Complete, 2);
  Pictures("missions-day-claimed");

  Click(missions + "Tabs/UI_MissionSpecial");
  Pictures("missions-special");
  finish(Data().MySpecialMission.At(1), 1);
  // The state was changed in the data while the window was open, so the tab is clicked again to
  // bring the card up to date.
  Click(missions + "Tabs/UI_MissionSpecial");
  Pictures("missions-special-done");

  // The day ends while the reward is in sight: it is still had, and then there are new ones.
  CommonScr::InterNetDateTime() = DateTime(year, month, day + 1);
  Click(pages + "UI_MissionSpecial/Windows/Card/Reward/Btn_Claim");
  EXPECT_EQ(MailsFrom(3), 1);
  EXPECT_EQ(Data().MySpecialMission.At(1).Day, day + 1);
  EXPECT_EQ(Data().MySpecialMission.At(1).Mission_Complete, 0);
  Click(missions + "Tabs/UI_MissionDay");
  // The first round stays on the day that began above, the second goes on to a new one. Slots 1
  // and 2 are claimed and no reward waits, so every slot has to change to the day's date.
  for (const int later : {1, 2}) {
    CommonScr::InterNetDateTime() = DateTime(year, month, day + later);
    News::instance->badges_changed.Tell();  // as the clock does
    for (const auto& [slot, mission] : Data().MyDailyMission)
      EXPECT_EQ(mission.Day, day + later) << slot;
  }
  // Now slot 3 is done but not claimed. A newly drawn mission would have state 0, so the 1 after
  // the change of day shows that it was kept.
  finish(Data().MyDailyMission.At(3), 1);
  CommonScr::InterNetDateTime() = DateTime(year, month, day + 3);
  News::instance->badges_changed.Tell();
  EXPECT_EQ(Data().MyDailyMission.At(3).Mission_Complete, 1) << "a reward stays in sight";
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(Goals, AMissionThatTheGameHasNoMoreGivesWayToAnother) {
  // The game's tables don't hold the key 99999, although the missions count as done. The daily one
  // gets no row, so the four others fill rows 1 to 4 and there is no row 5.
  Data().MyDailyMission.Set(1, {.Day = day, .MissionKey = 99999, .Mission_Complete = 1});
  for (int slot = 2; slot <= 5; slot++)
    Data().MyDailyMission.Set(slot, {.Day = day, .MissionKey = 1});
  Data().MySpecialMission.Set(1, {.Day = day, .MissionKey = 99999, .Mission_Complete = 1});
  Open("Btn_Mission");
  Click(missions + "Tabs/UI_MissionDay");
  EXPECT_TRUE(Shows(pages + "UI_MissionDay/Windows/List/Rows/4"));
  EXPECT_FALSE(Shows(pages + "UI_MissionDay/Windows/List/Rows/5"));
  EXPECT_FALSE(CommonScr::ClaimDaily(1) || CommonScr::ClaimSpecial(1));
  Click(missions + "Tabs/UI_MissionSpecial");
  // The special mission is not just left out: once its tab has been opened, the slot has a key
  // that the table knows.
  EXPECT_TRUE(Data().S_T_MissionSpecial.Holds(Data().MySpecialMission.At(1).MissionKey));
}

TEST_F(Goals, EachStepOfAnAchievementBringsItsReward) {
  int number = 0;
  for (auto [key, achievement] : Data().MyAchievement) {
    auto& steps = achievement.Ach;
    // The achievements get 0 to 7 reached steps in turn, so the list shows every stage: the first
    // has none, the eighth all seven, the ninth none again. The step after those is counted to a
    // third, unless all seven are reached and there is no next one.
    const int reached = number++ % 8;
    for (int step = 1; step <= reached; step++) {
      steps[step].CompleteCount = steps[step].Count;
      steps[step].CompleteFlg = 2;
    }
    if (reached < 7) steps[reached + 1].CompleteCount = steps[reached + 1].Count / 3;
    Data().MyAchievement.Set(key, achievement);
  }
  auto& steps = Data().MyAchievement.At(2).Ach;
  // Two steps of the same achievement are done and wait, so its button has to stay after the first
  // claim and go after the second.
  for (int step : {2, 3}) {
    steps[step].CompleteCount = steps[step].Count;
    steps[step].CompleteFlg = 1;
  }
  const Struct_ProfileData& before = Data().MyProfileData;
  // The profile is held by reference and changes with each claim, so the sums to expect are worked
  // out before the first one.
  const int64_t eco = before.Eco + steps[2].RewardCount, dia = before.Dia + steps[3].RewardCount;
  Open("Btn_Achievements");
  Pictures("achievements");
  const std::string claim = achievements + "List/Rows/2/Reward/Btn_Claim";
  Click(claim);
  Pictures("achievements-claimed");
  EXPECT_EQ(Data().MyProfileData.Eco, eco);
  Click(claim);
  EXPECT_EQ(Data().MyProfileData.Dia, dia);
  EXPECT_FALSE(Shows(claim));
  Drag(achievements + "List", {0, 400});
  Run(1);
  Pictures("achievements-below");

  Restart();
  LoadPlayer();
  EXPECT_EQ(Data().MyAchievement.At(2).Ach[3].CompleteFlg, 2);
  EXPECT_EQ(Data().MyProfileData.Dia, dia);
}

TEST_F(Goals, AchievementsBeginWhereARewardWaits) {
  // Rows count from 0 and keys from 1: with 30 achievements the last row is 29 and its key 30.
  // That row has to be there as soon as the window opens, without a drag.
  const int last = static_cast<int>(Data().MyAchievement.Count()) - 1;
  Data().MyAchievement.At(last + 1).Ach[1].CompleteFlg = GoalReward::Done;
  Open("Btn_Achievements");
  EXPECT_TRUE(game->engine.tree.Find(achievements + "List")->Get<RowList>()->Row(last));
}

TEST_F(AtTheWater, AClaimIsCelebratedWhileThePlayWaits) {
  Enter();
  // A reference into the table, so the state that the claim writes is seen through it below.
  auto& mission = Data().MyMissionWorld.At(1);
  mission.Add_CompleteFlg = 1;
  The<UI_Pause>()->OpenWindows(true);
  Run(0.3f);
  Tap("UI_Pause/Windows/Frame/Btn_Mission");
  Run(0.3f);
  EXPECT_LT(game->engine.time.scale, 0.1f);
  Tap(pages + "UI_MissionWorld/Windows/List/Rows/1/Reward/Btn_Claim");
  Run(1);
  Shot("missions-at-the-water");
  EXPECT_EQ(mission.Add_CompleteFlg, 2);
  // The pause menu keeps the time below a tenth. The claim lets it run at full speed for the
  // celebration, and 3.5 seconds after the claim it is held again, since the menu was never
  // closed.
  EXPECT_EQ(game->engine.time.scale, 1);
  Run(2.5f);
  EXPECT_LT(game->engine.time.scale, 0.1f);
  Tap(missions + "Btn_Exit");
  Run(0.3f);
  EXPECT_TRUE(Hold::Any()) << "the pause menu is still open";
}

TEST_F(AtTheWater, WhatIsDoneIsMarkedInThePauseMenu) {
  ComeFromTheStart();
  Enter();
  auto& step = Data().MyAchievement.At(1).Ach[1];
  // Left one short of its count, so that the single call below finishes the step.
  step.CompleteCount = step.Count - 1;
  AchieveSystem::Set_AchieveCondition(AchieveType(step.Type), 0);
  const auto& mission = Data().MyMissionWorld.At(1);
  // The deed is taken from the mission itself, so it fits whatever the first world mission asks
  // for.
  CommonScr::Set_MissionCondition({.Condition_1 = mission.Condition_1, .Condition_4 = 99});
  Run(6.5f);  // the missions are told: a drawn one may be done as well
  The<UI_Pause>()->OpenWindows(true);
  EXPECT_TRUE(Shows("UI_Pause/Windows/Frame/Btn_Mission/Alarm"));
  EXPECT_TRUE(Shows("UI_Pause/Windows/Frame/Btn_Achieve/Alarm"));
}
