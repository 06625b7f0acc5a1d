/*
 * Checks what the contest windows show and allow at given times of day: doors, groups, the buttons
 * of each game, the fee and the result. The fixture sets the same four games for both contests and
 * puts the clock where a test wants it. OpenGames walks from the menu to the list of games and
 * sets page, which Card, ButtonOf and Answer build on, so it has to come before them. Close shuts
 * the windows so that the next OpenGames starts from the menu again.
 */
#include "cloud_web/internet_time.hpp"
#include "competitions/ui_lobby_rally.hpp"
#include "competitions/ui_rally_windows.hpp"
#include "data/save_data.hpp"
#include "engine/picture/window.hpp"
#include "engine/scene/the.hpp"
#include "lobby/in_the_lobby.hpp"
#include "rules/news.hpp"
#include "rules/rallies.hpp"

namespace {

using enum EnumRallyType;

// The day's second game goes on from 12 to 14 o'clock.
class RallyWindows : public InTheLobby {
 protected:
  RallyWindows() { Prepare(); }
  // Kept apart from the constructor because a test that loads the player afterwards has to set the
  // hours, the level and the gold once more.
  void Prepare() {
    for (auto* games : {&Data().S_T_Rally_BigFish_Data, &Data().S_T_Rally_MaxCount_Data})
      for (int game = 1; game <= 4; game++) {
        // Game 1 is open from 10 to 12, game 2 from 12 to 14, game 3 from 14 to 16 and game 4 from
        // 16 to 18.
        games->At(game).OpenTime = float(8 + 2 * game);
        games->At(game).EndTime = float(10 + 2 * game);
      }
    Data().MyProfileData.Level = 20;
    Data().MyProfileData.Gold = 100'000;
  }
  // Changes the stored time alone. Windows that are already open follow once badges_changed is
  // told or GetInterNetDateTime is called, as the tests below do. The last parameter moves a case
  // to another day.
  void ItIs(int hour, int minute, int today = day) {
    CommonScr::InterNetDateTime() = DateTime(year, month, today, hour, minute);
  }
  void OpenGames(EnumRallyType type) {
    page = type == BigFish ? "UI_BigFishRally/Windows/" : "UI_MaxCountRally/Windows/";
    Tap("UI_Menu/SideMenu/Ways/Btn_Rally");
    Run(0.5f);
    Shot("rally-doors");
    Tap(std::string("UI_LobbyRally/Windows/Frame/") + (type == BigFish ? "BigFish" : "MaxCount") +
        "/Btn_In");
    Run(0.1f);
    Shot("rally-groups");
    Tap(page + "Lobby/Groups/3/Button");
    Run(0.1f);
    Shot("rally-games");
  }
  void Close() {
    The<UI_RallyWindows>()->OpenWindows(false);
    Run(0.3f);
  }
  // Gives the first of the three that shows on the game's card, or an empty string when none does.
  std::string ButtonOf(int game) {
    for (const char* button : {"Btn_InGame", "Btn_ResultView", "Ready"})
      if (Shows(Card(game) + button)) return button;
    return "";
  }
  std::string Card(int game) { return page + "Game/Games/" + std::to_string(game) + "/"; }
  void Answer(const char* button) {
    Run(0.4f);
    Tap(page + "Question/Windows/Frame/" + button);
  }
  std::string page;
};

}  // namespace

TEST_F(RallyWindows, DoorsTellWhetherAGameGoesOn) {
  struct Case {
    int hour, minute;
    bool big_fish, most_fish;
  };
  // The games fill 10 to 18 o'clock with the end left out. The two doors differ at 12:59, in the
  // middle of game 2: the one for big fish is shut for the last minute of the hour, the other
  // stays open. At 17:59, the last minute of game 4, both are shut.
  for (const Case& one : {Case{9, 59, false, false},
                          {12, 0, true, true},
                          {12, 59, false, true},
                          {13, 58, true, true},
                          {17, 59, false, false},
                          {18, 0, false, false}}) {
    ItIs(one.hour, one.minute);
    EXPECT_EQ(UI_LobbyRally::Get_BigFish_Time(), one.big_fish) << one.hour << ":" << one.minute;
    EXPECT_EQ(UI_LobbyRally::Get_MaxCount_Time(), one.most_fish) << one.hour << ":" << one.minute;
  }
}

TEST_F(RallyWindows, DoorsAndGroupsTellOfTheGameAtHandAsTheClockGoesOn) {
  const std::string group = "UI_BigFishRally/Windows/Lobby/Groups/3/";
  ItIs(11, 59);
  The<UI_RallyWindows>()->OpenWindows(true);
  Run(0.3f);
  const std::string door = "UI_LobbyRally/Windows/Frame/BigFish/";
  EXPECT_NE(Read(door + "OpenMark/Text"), "Open now");
  ItIs(12, 0);
  // The window stays open here, so the text can change only through this call.
  News::instance->badges_changed.Tell();
  EXPECT_EQ(Read(door + "OpenMark/Text"), "Open now");
  Shot("rally-door-12");
  Tap(door + "Btn_In");
  // At 13:00 game 2 is on and at 16:00 game 4, which has another prize. At 18:00 all games are
  // over and the group shows gold again instead of staying with game 4.
  for (const auto& [hour, prize, picture] : {std::tuple{13, "x3,840", "Icon_Gold"},
                                             {16, "x15", "Icon_Dia"},
                                             {18, "x3,840", "Icon_Gold"}}) {
    ItIs(hour, 0);
    News::instance->badges_changed.Tell();
    EXPECT_EQ(Read(group + "Result/1"), prize) << hour;
    EXPECT_EQ(Picture(group + "Prize"), picture) << hour;
    Run(0.1f);
    Shot("rally-groups-" + std::to_string(hour));
  }
}

TEST_F(RallyWindows, FishAreAliveOnScreensThatTheyAreLaidOutFor) {
  // Neither width nor height decides alone: 1024 is enough with a height of 768 but not with 720,
  // where 1028 is. One of the two pictures shows in each case, not both.
  for (auto [width, height, alive] :
       {std::tuple(1028, 720, true), {1024, 720, false}, {1024, 768, true}}) {
    game->engine.view.SetWindow(Window::InMemory(width, height));
    The<UI_RallyWindows>()->OpenWindows(true);
    Run(0.3f);
    Shot("rally-" + std::to_string(width) + "-" + std::to_string(height));
    EXPECT_EQ(Shows("Frame/BigFish/Living"), alive) << width;
    EXPECT_EQ(Shows("Frame/BigFish/Painted"), !alive) << width;
  }
}

TEST_F(RallyWindows, AGameCanBeEnteredInItsHoursAndSettledAfterwards) {
  ItIs(12, 10);
  // Entered once, in the first hour of game 2. The cases below follow what its button makes of
  // that entry until the game opens again a day later.
  CommonScr::EnterRally(BigFish, 2);
  struct {
    int hour, minute, day;
    // Between the two hours the entered game is Ready, in the second hour it can be entered again,
    // and from 13:59 its result waits until 12:00 of the next day. Game 4 has no entry, so it
    // stays Ready even at 23:00, when its hours are past.
    const char* button;
  } cases[] = {{12, 59, day, "Ready"},
               {13, 0, day, "Btn_InGame"},
               {13, 59, day, "Btn_ResultView"},
               {23, 0, day, "Btn_ResultView"},
               {9, 0, day + 1, "Btn_ResultView"},
               {12, 0, day + 1, "Btn_InGame"}};
  for (const auto& [hour, minute, today, button] : cases) {
    ItIs(hour, minute, today);
    OpenGames(BigFish);
    EXPECT_EQ(ButtonOf(2), button) << hour << ":" << minute;
    EXPECT_EQ(ButtonOf(4), "Ready");
    Close();
  }
  // The clock still stands at 12:00 of the next day, from the last case. The button offers the new
  // game, but the question sends the player to the old result first. Once that prize is taken, the
  // same button asks the usual question.
  OpenGames(BigFish);
  Tap(Card(2) + "Btn_InGame");
  EXPECT_EQ(Read("Question/Windows/Frame/Desc"), "Have a look at your last result first.");
  Answer("Btn_Yes");
  Run(2.5f);
  Shot("rally-result");
  const int64_t gold = Data().MyProfileData.Gold;
  Tap("UI_BigFishRallyResulWindows_Lobby/Windows/Frame/Btn_Reward");
  EXPECT_GT(Data().MyProfileData.Gold, gold) << "yesterday's prize isn't lost";
  Close();
  OpenGames(BigFish);
  Tap(Card(2) + "Btn_InGame");
  EXPECT_EQ(Read("Question/Windows/Frame/Desc"),
            "[F1BC48]Big silver crucian contest[-]\r\nEnter now?");
}

TEST_F(RallyWindows, TheFeePaysForAllHoursOfAGameAndTheWindowSaysSo) {
  ComeFromTheStart();
  LoadPlayer();
  // Repeated after LoadPlayer, so that the test's hours, level and gold hold whatever was loaded.
  Prepare();
  Enter();
  for (EnumRallyType type : {BigFish, MaxCount}) {
    ItIs(12, 10);
    const int64_t before = Data().MyProfileData.Gold;
    const int fee = CommonScr::RallyFee(type, 2);
    // These are the two hours of game 2. The first entry takes the fee, and the second must leave
    // the gold at the same before - fee.
    for (int minute : {10, 45}) {
      ItIs(minute == 10 ? 12 : 13, minute);
      OpenGames(type);
      EXPECT_EQ(Shows(Card(2) + "Cost"), minute == 10);
      EXPECT_EQ(Shows(Card(2) + "Paid"), minute == 45);
      Tap(Card(2) + "Btn_InGame");
      Run(0.4f);
      Shot("rally-question");
      EXPECT_EQ(Shows(page + "Question/Windows/Frame/Price"), minute == 10);
      // 13:45 and 14 minutes make 13:59, when the round ends. The comparison also demands that the
      // line is absent at 12:10.
      EXPECT_EQ(Read("Question/Windows/Frame/Desc").ends_with("This round ends in 14 min."),
                minute == 45);
      Answer("Btn_Yes");
      EXPECT_EQ(Data().MyProfileData.Gold, before - fee) << minute;
      Arrive();
      EXPECT_EQ(game->engine.scenes.Active(), "Fishing");
      Enter();
    }
    // Game 2 still has its second hour ahead and names it, while game 4 doesn't open before 16:00.
    ItIs(12, 59);
    OpenGames(type);
    EXPECT_EQ(Read(Card(2) + "Ready/Text"), "Next round at 13:00");
    EXPECT_EQ(Read(Card(4) + "Ready/Text"), "Closed for now");
    Close();
  }
}

TEST_F(RallyWindows, WhoIsTooLateOrTooPoorStaysAndKeepsTheGold) {
  // Nobody has entered yet, which makes 12:40 too late for this contest. The test above gets in at
  // 13:45 because its fee is already paid.
  ItIs(12, 40);
  OpenGames(MaxCount);
  Tap(Card(2) + "Btn_InGame");
  EXPECT_EQ(Read("Question/Windows/Frame/Desc"), "Too late for this round.\r\nJoin the next one.");
  Answer("Btn_Yes");
  Close();

  OpenGames(BigFish);
  Tap(Card(2) + "Btn_InGame");
  // The hour runs out while the question is open, so the answer has to check the time again before
  // it takes the fee.
  ItIs(12, 59);
  Answer("Btn_Yes");
  EXPECT_EQ(Data().MyProfileData.Gold, 100'000) << "the hour ended before the answer";

  ItIs(13, 0);
  CommonScr::GetInterNetDateTime();  // the buttons follow the clock
  Run(0.3f);
  // One gold short of the fee, the closest case that must be refused.
  Data().MyProfileData.Gold = CommonScr::RallyFee(BigFish, 2) - 1;
  Tap(Card(2) + "Btn_InGame");
  Answer("Btn_Yes");
  EXPECT_TRUE(Read("Question/Windows/Frame/Desc").starts_with("Not enough gold."));
  // Without a fee above zero, the refusal just tested would mean nothing.
  EXPECT_GT(CommonScr::RallyFee(BigFish, 2), 0);
  EXPECT_EQ(SaveData::instance->RallyType, None);
}
