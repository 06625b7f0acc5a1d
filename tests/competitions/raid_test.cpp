/*
 * Plays the raid on giant fish: gold for hits, the three giants of a step, the clock, the weather,
 * the blessing and the way from the lobby and back. Enter readies the player, writes stage, step
 * and map into SaveData and loads the water. Fights then run through Hook, Land and LoseFight,
 * with OfRaid or Ordinary deciding what kind of fish is on the line. A step's progress stands in
 * MyFishRaid, where 2 means cleared, and its reward arrives as mail.
 */
#include "rules/raid.hpp"
#include "catch_results/ui_big_fish_raid_gacha.hpp"
#include "competitions/at_a_contest.hpp"
#include "competitions/ui_big_fish_raid.hpp"
#include "engine/world/sky.hpp"
#include "fishing_scene/thunder.hpp"
#include "landing/ui_retry_windows.hpp"
#include "lobby/ui_lobby_big_fish_raid.hpp"
#include "rules/stats.hpp"
#include "tutorial/newcomer.hpp"

using Mode = Struct_FishingMode;

namespace {

// Handed to Hook, which applies it to the new fish before the fight begins.
void OfRaid(Struct_Fish& fish) {
  fish.RaidFish = true;
}
void Ordinary(Struct_Fish& fish) {
  fish.RaidFish = false;
}

class ARaid : public AtAContest {
 protected:
  // Stage, step and map are in place before the scene loads. The map's number comes from the
  // tables, so LoadPlayer has to run before it is read.
  void Enter(int step) {
    LoadPlayer();
    Data().MyProfileData.Level = 60;
    for (int place = 1; place <= 6; place++) Mount(place, FirstItem(FishItemType::Rod));
    Equip();
    SaveData::instance->RaidStage = 1;
    SaveData::instance->RaidStep = step;
    SaveData::instance->StageMapIndex = Data().RaidStageNumber;
    game->engine.scenes.Load("Fishing");
    Run(1.2f);
  }
  UI_BigFishRaid& Raid() { return *The<UI_BigFishRaid>(); }
  // Looks at stage 1, the one Enter chooses. The name hides the inherited Result(), so that one
  // can't be called here without naming its class.
  int Result(int step) { return Data().MyFishRaid.Results[1][step]; }
  std::string Clock() { return Read("UI_BigFishRaid/Windows/Clock/Label"); }
  // The mails of the raid.
  int64_t Rewards() {
    return std::ranges::count_if(Data().MyMailBox,
                                 [](const auto& mail) { return mail.second.Type == 19; });
  }
};

}  // namespace

TEST_F(ARaid, PaysForHitsAndEndsWithItsThirdGiant) {
  Enter(1);
  Cast(2);
  // Only hits on a giant pay: 700 on this fish bring nothing, while 7 on the next bring
  // RaidGold(7), which is lost again when that giant escapes.
  Hook(Ordinary);
  The<Fish>()->FishDamage(700, false, false, false);
  EXPECT_EQ(Raid().BonusGoldCount, 0);
  LoseFight(false);
  Hook(OfRaid);
  The<Fish>()->FishDamage(7, false, false, false);
  EXPECT_EQ(Raid().BonusGoldCount, CommonScr::RaidGold(7));
  Run(2.5f);
  EXPECT_TRUE(Shows("UI_BigFishRaid/Windows/Call"));
  LoseFight(false);
  EXPECT_EQ(Raid().BonusGoldCount, 0) << "it got away with the gold";

  for (int fish = 1; fish <= 3; fish++) {
    // A large sum set by hand makes the payment easy to tell. The check below asks for at least
    // that much, as the landing may add gold of its own.
    Raid().BonusGoldCount = 1000000;
    const int64_t gold = Data().MyProfileData.Gold;
    Land(OfRaid);
    EXPECT_GE(Data().MyProfileData.Gold, gold + 1000000) << "before it flies into the counter";
    // The first two giants leave the step at 1. The third sets it to 2, and the mail must be there
    // at that same moment, before the player has chosen anything.
    EXPECT_EQ(Result(1), fish < 3 ? 1 : 2);
    EXPECT_EQ(Rewards() > 0, fish == 3) << "a cleared step is never without its reward";
    Choose("BtnSell");
    EXPECT_EQ(Water().FishingMode, fish < 3 ? Mode::Watching : Mode::Result) << "rods are out";
  }
  EXPECT_TRUE(The<UI_BigFishRaidGacha>()->OpenFlg);
}

TEST_F(ARaid, WhenItsTimeIsUpNothingBitesAndNoFightIsTakenUpAgain) {
  ComeFromTheStart();
  Enter(1);
  Cast(1);
  Hook();
  // Ended in the middle of a fight: the notice waits until the fight is lost, and the retry that
  // LoseFight(true) would allow isn't offered.
  Raid().RaidTime = 0;
  Run(1);
  const std::string notice = "UI_BigFishRaid/Windows/Notice/Windows";
  EXPECT_FALSE(Shows(notice)) << "the fight at hand goes on";
  LoseFight(true);
  EXPECT_FALSE(The<UI_RetryWindows>()->OpenFlg);
  EXPECT_TRUE(Shows(notice));
  // A rod is still in the water, and for a whole minute no fish may give a sign.
  Run(60);
  EXPECT_FALSE(The<Fishing_Bob2>()->Get_Sign());
  Tap(notice + "/Frame/Btn_Yes");
  Arrive();
  EXPECT_EQ(game->engine.scenes.Active(), "Lobby");
}

TEST_F(ARaid, ItsClockGoesWhileThePlayerCanDoSomethingAboutIt) {
  Enter(1);
  const float whole = Raid().RaidTime;
  EXPECT_NEAR(whole, Data().S_T_PlayInfo_Data.BigfishRaidTime, 1);
  // Measures the clock itself: true if a second of play made it fall.
  const auto runs = [&] {
    const float before = Raid().RaidTime;
    Run(1);
    return Raid().RaidTime < before;
  };
  Cast(1);
  EXPECT_TRUE(runs());
  // The back key is down for one frame and then released, which brings up the question whether to
  // quit.
  game->engine.screen.SetBack(true);
  Frames(1);
  game->engine.screen.SetBack(false);
  EXPECT_FALSE(runs()) << "asked whether to quit";
  Tap("AppExit/Windows/Frame/Btn_No");
  Hook(OfRaid);
  EXPECT_TRUE(runs());
  Land(OfRaid);
  EXPECT_FALSE(runs());

  Data().MyProfileData.Language() = 1;
  Water().SetFishingMode(Mode::Watching);
  // Parts of a second are dropped, and they also leave room for the frame that passes before the
  // reading: 300.9 reads as 5 minutes and 0 seconds, 59.5 as 59 seconds without minutes.
  for (auto [seconds, text] : {std::pair{300.9f, "5min 0s"}, {59.5f, "59s"}}) {
    Raid().RaidTime = seconds;
    Frames(1);
    EXPECT_EQ(Clock(), text);
  }
}

TEST_F(ARaid, TheWeatherGetsWorseWithEachStep) {
  // Fog comes with step 3, rain with step 5. Thunder goes with the rain, so it has no column of
  // its own.
  struct {
    int step;
    float hour;
    bool fog, rain;
  } cases[] = {{1, 0, false, false}, {3, 1, true, false}, {4, 2, true, false}, {5, 2, true, true}};
  for (auto [step, hour, fog, rain] : cases) {
    Enter(step);
    // Looked up again for each step, because Enter loads the scene anew and the objects of the one
    // before are gone.
    const Object& stage = *game->engine.tree.Find("Stage_Raid");
    EXPECT_EQ(game->engine.tree.Find("Sky")->Get<Sky>()->Hour(), hour) << step;
    EXPECT_EQ(stage.Part("Fog").Shown(), fog) << step;
    EXPECT_EQ(stage.Part("Weather_Rain1").Shown(), rain) << step;
    EXPECT_EQ(stage.Part("Thunder").Shown(), rain) << step;
  }
}

TEST_F(ARaid, ItsBlessingLastsADayWhateverTheClockDoes) {
  const std::string badge = "UI_BigFishBuffer/Windows/Badge";
  // Moves the clock and gives the badge one frame to follow. A hidden badge reads as an empty
  // text.
  const auto at = [&](int month, int day, int hour) {
    CommonScr::InterNetDateTime() = DateTime(year, month, day, hour);
    Frames(1);
    return Shows(badge) ? Read(badge + "/Time") : "";
  };
  Enter(1);
  EXPECT_EQ(at(6, 30, 10), "");
  CommonScr::KeepRaidBuffer(RaidBufferType::Gold);
  EXPECT_EQ(at(6, 30, 10), "24h ");
  // Turning the clock back from 10:00 to 2:00 doesn't stretch the blessing to 32 hours; it starts
  // its day again from 2:00. That is why one hour is left at 1:00 the next day, 59 minutes at 1:01
  // and nothing at 2:00.
  EXPECT_EQ(at(6, 30, 2), "24h ") << "set right since";
  EXPECT_EQ(at(7, 1, 1), "1h ");
  CommonScr::InterNetDateTime() = DateTime(year, 7, 1, 1, 1);
  Frames(1);
  EXPECT_EQ(Read(badge + "/Time"), "59min ");
  EXPECT_EQ(at(7, 1, 2), "");
  // Once run out it is gone for good, even if the clock returns to an hour at which it still held.
  EXPECT_EQ(at(6, 30, 10), "") << "it is forgotten";
}

// From the lobby's button to the cards and back, by taps alone.
TEST_F(ARaid, IsPlayedFromTheLobbyAndBack) {
  constexpr float longest = 1800;
  ComeFromTheStart();
  LoadPlayer();
  Data().MyProfileData.Level = 10;
  for (int place = 1; place <= 5; place++) {
    Mount(place, FirstItem(FishItemType::Rod));
    Data().MyItemData.At(Data().MySetItemData.At(place).Rod).TuringLevel = 10;
  }
  Equip(100);
  game->engine.scenes.Load("Lobby");
  Run(1);
  Log::Clear();
  Tap("UI_Menu/SideMenu/Ways/Btn_BigFishRaid");
  Run(0.3f);
  Tap("UI_LobbyBigFishRaid/Windows/Frame/Btn_Yes");
  Arrive();
  ASSERT_EQ(game->engine.scenes.Active(), "Fishing");
  Newcomer player;
  // Plays in quarter seconds until the step is cleared, for half an hour of game time at most. The
  // assertion after the loop stops the test if that wasn't enough, as there would be no way back
  // to follow.
  for (float passed = 0; passed < longest && Result(1) < 2; passed += 0.25f) {
    player.Act();
    Run(0.25f);
  }
  ASSERT_EQ(Result(1), 2);
  EXPECT_GT(Rewards(), 0);
  // The same player now has a minute to get through the cards and back to the lobby.
  for (float passed = 0; passed < 60 && game->engine.scenes.Active() != "Lobby"; passed += 0.25f) {
    player.Act();
    Run(0.25f);
  }
  EXPECT_EQ(game->engine.scenes.Active(), "Lobby");
  EXPECT_EQ(Faults(), "");
}

// With SHOTS=1 it leaves its pictures on all screens and in all languages.
TEST_F(ARaid, LooksLikeAnEvent) {
  if (!std::getenv("SHOTS")) GTEST_SKIP();
  for (int language = 1; language <= 4; language++) {
    const std::string name = "raid-" + std::to_string(language) + "-";
    // The first language gets step 5 with its fog, rain and thunder; the others get the step of
    // their own number, so the pictures cover steps 2 to 5.
    Enter(language == 1 ? 5 : language);
    Language(language);
    CommonScr::KeepRaidBuffer(static_cast<RaidBufferType>(language));
    Data().MyProfileData.Gold = 1250300;
    Data().MyProfileData.Dia = 480;
    Cast(6);
    Run(4);
    Shot(name + "watch");
    The<Thunder>()->Set_Thunder();
    Run(0.05f);
    Shot(name + "thunder");
    Run(1);
    Hook(OfRaid);
    Run(2.4f);
    Shot(name + "call");
    The<Fish>()->FishDamage(700, true, false, false);
    Run(0.3f);
    Shot(name + "fight");
    // Below a minute, for the picture of the last minute further down.
    Raid().RaidTime = 42;
    Water().SetFishingMode(Mode::Watching);
    Land(OfRaid);
    Raid().BonusGoldCount = 1234;
    Run(1);
    Shot(name + "result");
    // The bonus appears in its own time after the result, so the picture waits for it instead of
    // for a fixed moment.
    WatchUntil([&] { return Shows("UI_BigFishRaid/Windows/BonusGold"); });
    Run(0.3f);
    Shot(name + "bonus");
    Choose("BtnSell");
    Run(1);
    Shot(name + "last-minute");
    Raid().RaidTime = 0;
    Run(0.5f);
    Shot(name + "over");
    game->engine.scenes.Load("Lobby");
    Run(1);
    Shot(name + "lobby");
  }
}
