/*
 * Plays the ladder of missions through its window in the lobby and at the water: paging,
 * difficulties, page rewards, counting, time limits and the way from one mission to the next. The
 * fixture makes a player of level 60 with DebugPlay on. OpenInTheLobby sets how many missions are
 * cleared and enters by the lobby's button, while EnterMission writes its own mission over entry 1
 * of the table and starts it at the water. Cleared and claimed missions are counted per
 * difficulty, five missions make a page, and the tests set these counts before they open the
 * window.
 */
#include "catch_results/ui_result_gacha.hpp"
#include "competitions/at_a_contest.hpp"
#include "competitions/ui_challenge_windows.hpp"
#include "competitions/ui_fishing_challenge.hpp"
#include "data/define_data.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/sprite.hpp"
#include "landing/ui_retry_windows.hpp"
#include "rules/challenge.hpp"
#include "tutorial/newcomer.hpp"

using Mode = Struct_FishingMode;

namespace {

const std::string ladder = "UI_ChallengeWindows/Windows/";

class TheLadder : public AtAContest {
 protected:
  TheLadder() {
    ComeFromTheStart();
    LoadPlayer();
    DefineData::instance->DebugPlay = 1;
    // Below the 100 that the fifth difficulty asks for, so a test can see it refused first.
    Data().MyProfileData.Level = 60;
    Log::Clear();  // the tables were read twice
  }
  // Its door, with so many missions of the easy ones met.
  void OpenInTheLobby(int cleared) {
    CommonScr::ClearedMissions(1) = cleared;
    game->engine.scenes.Load("Lobby");
    Run(1);
    Tap("UI_Menu/SideMenu/Ways/Btn_Challenge");
    Run(0.3f);
  }
  // Replaces the table's first mission, so that a test's conditions hold whatever the table says.
  // The mission is entered before the scene loads, and two rods are mounted for the Cast(2) at the
  // end.
  void EnterMission(const Struct_Challenge& mission) {
    Data().S_T_Challenge.At(1) = mission;
    for (int place = 1; place <= 2; place++) Mount(place, FirstItem(FishItemType::Rod));
    Equip(100);
    CommonScr::EnterChallenge(1);
    game->engine.scenes.Load("Fishing");
    Run(1.2f);
    Cast(2);
  }
  std::string Step(int row) { return ladder + "Frame/Steps/" + std::to_string(row) + "/"; }
  UI_Fishing_Challenge& Mission() { return *The<UI_Fishing_Challenge>(); }
  bool IsOpen() { return The<UI_ChallengeWindows>()->OpenFlg; }
};

}  // namespace

TEST_F(TheLadder, StandsAtTheNextMissionAndLetsOneLookAhead) {
  // The page is named after its first mission. With 4 cleared, page 1 shows 4 met and the fifth
  // can start; with 5 the window turns to page 6 with none met. After all 200 it stays on 196 with
  // 5 met, and nothing is left to start.
  struct {
    int cleared, page, met;
    bool starts;
  } cases[] = {
      {0, 1, 0, true}, {4, 1, 4, true}, {5, 6, 0, true}, {199, 196, 4, true}, {200, 196, 5, false}};
  for (auto [cleared, page, met, starts] : cases) {
    OpenInTheLobby(cleared);
    EXPECT_EQ(Read(ladder + "Frame/Page/Number"), std::to_string(page) + " / 200");
    EXPECT_EQ(Read(ladder + "Frame/Page/Count"), std::to_string(met) + " / 5");
    // Lit buttons are counted over the whole page, so a second mission that could be started would
    // fail the test too.
    int lit = 0;
    for (int row = 1; row <= 5; row++) {
      const auto button = game->engine.tree.Find(Step(row) + "Button");
      // A row may have no button at all, hence the check before the sprite is asked.
      lit += button && button->Get<Sprite>()->Picture() == "N_Button_1";
      EXPECT_EQ(Shows(Step(row) + "Success"), row <= met) << cleared;
    }
    EXPECT_EQ(lit, starts ? 1 : 0) << cleared;
  }
  // The 200 missions fill 40 pages, so 41 taps run past either end. If paging went round in a
  // circle, it would finish on 196 instead of 1.
  for (const char* end : {"Btn_Next_Font", "Btn_Next_Back"})
    for (int page = 0; page < 41; page++) Tap(ladder + "Frame/Page/" + end);
  EXPECT_EQ(Read(ladder + "Frame/Page/Number"), "1 / 200");

  OpenInTheLobby(3);
  Tap(ladder + "Frame/Page/Btn_Next_Font");
  // Three cleared missions open page 1, so the first row of the next page is mission 6, which is
  // still closed and keeps its description hidden.
  EXPECT_TRUE(Shows(Step(1) + "LockIcon"));
  EXPECT_EQ(Read(Step(1) + "Desc"), "");
}

TEST_F(TheLadder, HellOpensAtLevelHundred) {
  OpenInTheLobby(3);
  Tap(ladder + "Frame/Tabs/5");
  Run(0.3f);
  Tap(ladder + "Question/Windows/Frame/Btn_Yes");
  // The tap was answered with a question, and the difficulty is still the old one.
  EXPECT_EQ(Data().MyProfileData.ChallengeDifficulty(), 1);
  Data().MyProfileData.Level = 100;
  Run(0.3f);
  Tap(ladder + "Frame/Tabs/5");
  EXPECT_EQ(Data().MyProfileData.ChallengeDifficulty(), 5);
  // The three missions cleared in the first difficulty don't count in this one.
  EXPECT_EQ(Read(ladder + "Frame/Page/Count"), "0 / 5");
}

TEST_F(TheLadder, GivesEachPagesRewardOnceAndInTurn) {
  constexpr int luxury_key = 3044;
  // Twelve cleared missions complete the pages 1 and 6 and open the window on page 11. One step
  // back leads to page 6, whose claim is refused while page 1 is unclaimed; after page 1 has paid,
  // page 6 pays too.
  OpenInTheLobby(12);
  Data().S_T_Challenge.At(1).StepRewItem2 = luxury_key;
  Data().S_T_Challenge.At(1).StepRewItem2_Count = 3;
  Tap(ladder + "Frame/Page/Btn_Next_Back");
  // Tells by the mailbox whether a reward came, since the button can also answer with a question.
  const auto claim = [&] {
    const size_t mails = Data().MyMailBox.Count();
    Tap(ladder + "Frame/Page/Btn_Result");
    Run(0.3f);
    return Data().MyMailBox.Count() > mails;
  };
  EXPECT_FALSE(claim()) << "the first page comes first";
  Tap(ladder + "Question/Windows/Frame/Btn_Yes");
  Run(0.3f);
  Tap(ladder + "Frame/Page/Btn_Next_Back");
  EXPECT_TRUE(claim());
  EXPECT_EQ(Read(ladder + "Reward/Frame/2/Count"), "3");
  Tap(ladder + "Reward/Frame/Btn_OpenWindowsExit");
  Run(0.3f);
  EXPECT_FALSE(claim());
  Tap(ladder + "Frame/Page/Btn_Next_Font");
  EXPECT_TRUE(claim());
  EXPECT_EQ(Faults(), "");
}

TEST_F(TheLadder, AMissionCountsWhatItAsksForAndLeadsToTheNext) {
  // With Condition_12 a released fish adds its LifeMoney to the count, here 30 of 530, so fishing
  // goes on.
  EnterMission({.Key = 1, .MissionCompleteCount = 530, .Condition_12 = 1});
  Land([](Struct_Fish& fish) { fish.LifeMoney = 30; });
  Choose("BtnLife");
  EXPECT_EQ(Mission().CurrentMissionCount, 30);
  EXPECT_EQ(Water().FishingMode, Mode::Watching);
  // Switched on in the middle of the mission, so that the sale counts by its price: 30 + 500
  // reaches 530 exactly.
  Data().S_T_Challenge.At(1).Condition_11 = 1;
  Land([](Struct_Fish& fish) { fish.SellMoney = 500; });
  Choose("BtnSell");
  EXPECT_EQ(Water().FishingMode, Mode::Challange);
  EXPECT_EQ(CommonScr::PlayedMission()->Key, 2);
  // Taken once the mission is met, so a mail that came only while the card is being shown would be
  // noticed.
  const size_t mails = Data().MyMailBox.Count();
  Run(7);
  EXPECT_EQ(Data().MyMailBox.Count(), mails) << "the card was given before it was shown";
  EXPECT_FALSE(IsOpen());
  Tap("UI_ResultGacha/Windows/Turned/Btn_Con");
  EXPECT_TRUE(IsOpen());
  Run(0.3f);
  EXPECT_EQ(TheEngine().time.scale, 0.01f) << "as under any menu";
  Tap(Step(2) + "Button");
  EXPECT_EQ(Water().FishingMode, Mode::Watching);
  EXPECT_EQ(Mission().CurrentMissionCount, 0);
  Run(1);
  EXPECT_TRUE(LooksAtBobWhenTapped());
}

TEST_F(TheLadder, AMissionEndsWithItsTimeAndWhereNoneMayBeLostWithAFish) {
  // Condition_2 gives the minutes, and Condition_10 makes a lost fish end the mission.
  EnterMission({.Key = 1, .MissionCompleteCount = 5, .Condition_2 = 2, .Condition_10 = 1});
  const std::string clock = "UI_Fishing_Challenge/Windows/Time";
  const auto passes = [&](float seconds) {
    Run(seconds);
    return Read(clock + "/Label");
  };
  const std::string begins = Read(clock + "/Label");
  EXPECT_EQ(begins, "2min ");
  EXPECT_EQ(passes(65), "54s");
  Land();
  Run(10);
  Choose("BtnLife");
  // Had the clock run on during the ten seconds of the result, about 44 would be left instead of
  // 54.
  EXPECT_GT(Text::ToInt(passes(0.1f).substr(0, 2)), 50) << "it stands still while a catch is shown";
  // Set by hand, so that the return to 0 can be seen.
  Mission().CurrentMissionCount = 3;
  Hook();
  Run(1);
  // The fish itself would allow another try, but the mission ends with the loss and the retry
  // window stays closed.
  LoseFight(true);
  EXPECT_FALSE(The<UI_RetryWindows>()->OpenFlg);
  EXPECT_EQ(Water().FishingMode, Mode::Watching);
  EXPECT_EQ(Mission().CurrentMissionCount, 0);
  EXPECT_TRUE(IsOpen());
  Tap(ladder + "Question/Windows/Frame/Btn_Yes");
  Run(0.3f);
  Tap(Step(1) + "Button");
  EXPECT_EQ(passes(1), "2min ") << "all its time";
  Mission().CurrentMissionCount = 3;
  // With the second before, 117 of the 120 seconds are gone. The four after the hook run the time
  // out in the middle of the fight, and the mission ends only when the fight does.
  Run(116);
  Hook();
  Run(4);
  EXPECT_FALSE(IsOpen()) << "the fight at hand goes on";
  LoseFight(false);
  EXPECT_TRUE(IsOpen());
  EXPECT_EQ(Mission().CurrentMissionCount, 0);
}

TEST_F(TheLadder, TheLastMissionOfADifficultyLeadsBackToTheLobby) {
  // The catch below makes it 200, the last of the difficulty, so no next mission can be offered
  // and the card leads to the lobby.
  CommonScr::ClearedMissions(1) = 199;
  EnterMission({.Key = 1, .MissionCompleteCount = 1});
  Land();
  Choose("BtnLife");
  Run(7);
  Tap("UI_ResultGacha/Windows/Turned/Btn_Con");
  Run(1.5f);
  Arrive();
  EXPECT_EQ(game->engine.scenes.Active(), "Lobby");
}

TEST_F(TheLadder, AsksBeforeAnotherMissionTakesThePlaceOfTheOneAtHand) {
  EnterMission({.Key = 1, .MissionCompleteCount = 5});
  // This progress is what starting another mission would throw away.
  Mission().CurrentMissionCount = 3;
  Tap("UI_Fishing_Challenge/Windows/Btn_MissionInfo");
  Run(0.3f);
  // Moves the window on to the second difficulty. A difficulty has 200 missions, so its first row
  // is mission 201.
  Tap(ladder + "Debug/Btn_DebugTabAdd");
  Run(0.3f);
  Tap(Step(1) + "Button");
  Run(0.3f);
  EXPECT_EQ(CommonScr::PlayedMission()->Key, 1);
  Tap(ladder + "Question/Windows/Frame/Btn_Yes");
  EXPECT_EQ(CommonScr::PlayedMission()->Key, 201);
  EXPECT_EQ(Mission().CurrentMissionCount, 0);
  EXPECT_FALSE(IsOpen());
}

// Twenty of them, from the lobby's door on, by taps alone.
TEST_F(TheLadder, IsClimbedStepByStep) {
  constexpr int steps = 20;
  for (int place = 1; place <= 3; place++) {
    Mount(place, 12);
    auto& rod = Data().MyItemData.At(Data().MySetItemData.At(place).Rod);
    rod.TuringLevel = 10;
    rod.Count = 10000;
  }
  Equip(10000);
  OpenInTheLobby(0);
  Tap(Step(1) + "Button");
  Newcomer player;
  // The newcomer plays everything but one choice: when the mission counts LifeMoney, the catch
  // must be released, as a sale would bring it no further. The window's existence is tested first
  // because Result() relies on it, and the tap waits until the window is ready and no question
  // lies over it.
  const auto act = [&] {
    const auto* mission = CommonScr::PlayedMission();
    const bool chooses = The<UI_ResultWindows>() && Shows(window + "Buttons/BtnLife") &&
                         !Result().SetWindowsWaitFlg && !Shows(window + "Question/Windows");
    if (chooses && mission && mission->Condition_12 > 0)
      Tap(window + "Buttons/BtnLife");
    else
      player.Act();
    Run(0.25f);
  };
  // At most 20000 steps of a quarter second, or 5000 seconds of play, so that a climb that gets
  // stuck fails instead of running forever.
  for (int moment = 0; moment < 20000 && CommonScr::ClearedMissions(1) < steps; moment++) act();
  EXPECT_EQ(CommonScr::ClearedMissions(1), steps);
  EXPECT_EQ(Faults(), "");
}

// With SHOTS=1 it leaves its pictures on all screens and in all languages.
TEST_F(TheLadder, LooksLikeAClimb) {
  if (!std::getenv("SHOTS")) GTEST_SKIP();
  for (int language = 1; language <= 4; language++) {
    const std::string name = "ladder-" + std::to_string(language) + "-";
    Language(language);
    Data().MyProfileData.Gold = 1250300;
    // Of 42 cleared missions, 35 are claimed: the window opens on page 41, one step on shows the
    // closed page 46, and two steps back lead to page 36, complete and still to be claimed.
    CommonScr::ClaimedMissions(1) = 35;
    OpenInTheLobby(42);
    Shot(name + "lobby");
    Tap(ladder + "Frame/Page/Btn_Next_Font");
    Shot(name + "closed");
    Tap(ladder + "Frame/Page/Btn_Next_Back");
    Tap(ladder + "Frame/Page/Btn_Next_Back");
    Shot(name + "won");
    Tap(ladder + "Frame/Page/Btn_Result");
    Run(0.5f);
    Shot(name + "reward");
    EnterMission({.Key = 1,
                  .TitleID = 21008,
                  .TitleDescID = 21108,
                  .MissionCompleteCount = 5,
                  .Condition_2 = 4});
    Run(3);
    Shot(name + "water");
    // EnterMission plays mission 1; with none cleared, the window shows it as the one at hand
    // instead of one long met.
    CommonScr::ClearedMissions(1) = 0;
    Mission().CurrentMissionCount = 2;
    Tap("UI_Fishing_Challenge/Windows/Btn_MissionInfo");
    Run(0.3f);
    Shot(name + "open");
  }
}
