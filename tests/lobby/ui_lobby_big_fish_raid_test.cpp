/*
 * Checks how the five results of a raid decide which step is played next, which fish the menu
 * shows and when the results lapse. The tests write results and the time of the last visit into
 * MyFishRaid first, because opening the window is what evaluates both.
 */
#include "lobby/ui_lobby_big_fish_raid.hpp"

#include "data/save_data.hpp"
#include "engine/scene/the.hpp"
#include "in_the_lobby.hpp"
#include "rules/raid.hpp"

namespace {

class LobbyRaid : public InTheLobby {
 protected:
  LobbyRaid() {
    ComeFromTheStart();
    Enter();
  }
  void SetResults(std::array<int, 5> results) {
    // The stored steps count from 1, the array from 0.
    for (int step = 1; step <= 5; step++)
      Data().MyFishRaid.Results[1][step] = results[size_t(step - 1)];
  }
  void SetLastVisit(DateTime when) {
    auto& raid = Data().MyFishRaid;
    raid.End_Year = when.Year(), raid.End_Month = when.Month(), raid.End_Day = when.Day();
    raid.End_Hour = when.Hour(), raid.End_Minutes = when.Minute();
  }
};

}  // namespace

TEST_F(LobbyRaid, LeadsToTheFirstStepThatIsntWon) {
  struct Case {
    std::array<int, 5> results;
    int next, shown;  // to play; and the one whose fish the menu's button shows
  };
  // A 2 is a won step; 0 and 1 are both still to be won. In the third row step 3 is the first gap
  // and is played, while the fish shown is that of step 5, the one after the last win.
  for (const Case& one : {Case{{0, 0, 0, 0, 0}, 1, 1},
                          {{2, 2, 1, 0, 0}, 3, 3},
                          {{2, 2, 0, 2, 0}, 3, 5},
                          {{2, 2, 2, 2, 1}, 5, 5}}) {
    Enter();
    SetResults(one.results);
    // Opening the window wipes results whose last visit is too long ago, so the visit has to be
    // fresh here.
    SetLastVisit(CommonScr::InterNetDateTime());
    auto window = The<UI_LobbyBigFishRaid>();
    window->OpenWindows(true);
    EXPECT_EQ(UI_LobbyBigFishRaid::Get_LobbyRaidFish(), CommonScr::Get_RaidFishKey(1, one.shown));
    Run(0.3f);
    if (one.next == 3) Shot("raid");
    window->GoToRaid();
    EXPECT_EQ(SaveData::instance->RaidStep, one.next);
    EXPECT_EQ(SaveData::instance->StageMapIndex, Data().RaidStageNumber);
    EXPECT_EQ(SaveData::instance->RaidStage, 1);
    Arrive();
    EXPECT_EQ(game->engine.scenes.Active(), "Fishing");
  }
}

TEST_F(LobbyRaid, ResultsAreForgottenAfterFourDays) {
  struct Case {
    DateTime last;
    int kept;
  };
  // The limit falls between the first two rows, an hour apart. Four days on from them is the
  // morning of the 15th, so the 17th is still to come, and such a visit loses the results as well.
  for (const Case& one : {Case{DateTime(2026, 6, 11, 11), 2},
                          {DateTime(2026, 6, 11, 10), 0},
                          {DateTime(2026, 6, 17, 10), 0}}) {
    SetResults({2, 0, 0, 0, 0});
    SetLastVisit(one.last);
    The<UI_LobbyBigFishRaid>()->OpenWindows(true);
    EXPECT_EQ(Data().MyFishRaid.Results[1][1], one.kept)
        << one.last.Day() << " " << one.last.Hour();
    EXPECT_EQ(CommonScr::Get_BigFishRaidConnectDay(), 0);
  }
}

TEST_F(LobbyRaid, SaysSoWhenAllStepsAreWon) {
  SetResults({2, 2, 2, 2, 2});
  SetLastVisit(CommonScr::InterNetDateTime());
  The<UI_LobbyBigFishRaid>()->OpenWindows(true);
  Run(0.3f);
  Tap("UI_LobbyBigFishRaid/Windows/Frame/Btn_Yes");
  EXPECT_TRUE(Read("Notice/Windows/Frame/Desc").starts_with("You've cleared all five stages!"));
}
