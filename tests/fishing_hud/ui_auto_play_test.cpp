/*
 * Lets the game fish by itself and checks what it casts, sells, spends and says when it stops.
 * Each test enters the water first, since that loads the player and the scene, then sets options
 * and switches automatic fishing on through the buttons a player would tap. From there game time
 * runs until a fishing mode or a count is reached. Where sums matter, a test waits for Landing,
 * writes its own fish into Fish_Data and sets the mode to Result, so that the worth of the catch
 * is known and not left to chance.
 */
#include "fishing_hud/ui_auto_play.hpp"

#include "bag/ui_mybag_windows.hpp"
#include "catch_results/result_select_windows.hpp"
#include "catch_results/treasure_box.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/fishing_ui_message_box.hpp"
#include "kit/not_enough.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "missions_that_count.hpp"

namespace {

class AutoPlay : public AtTheWater {
 protected:
  UI_AutoPlay& Auto() { return *The<UI_AutoPlay>(); }
  // Tackle and racked rods get 1000 uses, so none runs out unless a test takes it away. Gold is
  // set last, after the purchases, so later spending can be measured against exactly 100'000.
  void Equipped(int rods = 3) {
    Enter(1, rods);
    Equip(1000);
    for (int place = 1; place <= rods; place++)
      Data().MyItemData.At(Data().MySetItemData.At(place).Rod).Count = 1000;
    Data().MyProfileData.Gold = 100'000;
  }
  // The button opens the option window, where the switch is tapped before the window is closed
  // again. The 0.3 s after opening and after closing let it settle before the next tap.
  void SwitchOn() {
    Tap("Menu/Btn_Auto");
    Run(0.3f);
    Tap("UI_AutoPlay/Windows/Frame/Play/Auto");
    Tap("UI_AutoPlay/Windows/Frame/Btn_OptionExit");
    Run(0.3f);
  }
  // The options and the profile both hold the key and the minutes, so both are written to keep
  // them in agreement. The assignment runs from right to left: the option takes the value as the
  // profile stored it.
  void SetPaidTime(float minutes) {
    Auto().AutoOption.TimeType = Data().MyProfileData.AutoItemKey = 70001;
    Auto().AutoOption.Minute = Data().MyProfileData.AutoTimeMinute = minutes;
  }
  // Runs in steps of 0.2 s until the mode is one of those given; the fold holds only while it
  // differs from all of them. After 1000 steps, 200 s, it gives up without failing, so the
  // caller's own expectations must notice a mode that never came.
  template <class... Modes>
  void WaitFor(Modes... modes) {
    const auto& main = *The<FishingMain>();
    for (int i = 0; i < 1000 && ((main.FishingMode != modes) && ...); i++) Run(0.2f);
  }
  void Give(int item) { CommonScr::Item_Buy(PriceType::None, item, 1, false, false); }
};

// Item keys for Give. In use they bring 60 and 120 minutes, and Get_AutoItemCount finds them under
// 1 and 2.
constexpr int one_hour = 1524, two_hours = 1525;

}  // namespace

TEST_F(AutoPlay, CastsCatchesAndSellsByItself) {
  Equipped();
  const auto& profile = Data().MyProfileData;
  const int64_t gold = profile.Gold;
  SwitchOn();
  EXPECT_TRUE(Auto().Get_AutoFlg());
  Run(30);
  EXPECT_TRUE(The<FishingMain>()->IsCast(3));
  Shot("auto-fishing");
  // Bites don't come at fixed times, so it gets up to ten more minutes and stops early at two
  // fights won.
  for (int minute = 0; minute < 10 && profile.FightsWon() < 2; minute++) Run(60);
  EXPECT_GE(profile.FightsWon(), 2);
  EXPECT_GT(profile.Gold, gold);
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(AutoPlay, TellsWhyItStopsWithoutGroundbait) {
  Equipped(1);
  SetPaidTime(60);
  auto& profile = Data().MyProfileData;
  profile.Level = Data().Level_Corn;
  profile.CornType = 1;
  // With neither groundbait nor eco to buy it with, both corn options ask for something that can't
  // be had. The popup must then carry the same text that NotEnough gives for eco.
  profile.CornCount = 0;
  profile.Eco = 0;
  Auto().AutoOption.CornPlay = Auto().AutoOption.CornRepair = true;
  SwitchOn();
  // Allows 20 s for automatic fishing to switch itself off, then 5 s for the popup.
  for (int i = 0; i < 100 && Auto().Get_AutoFlg(); i++) Run(0.2f);
  Run(5);
  Shot("auto-no-groundbait");
  EXPECT_EQ(Read("UI_AutoPlay/Windows/Popup/Windows/Frame/Desc"), NotEnough(PriceType::Eco).text);
  Tap("UI_AutoPlay/Windows/Popup/Windows/Frame/Btn_No");
  Run(0.3f);
  Tap("UI_AutoPlay/Windows/Frame/Btn_OptionExit");
}

// In the bag time goes on, but no fish bites.
TEST_F(AutoPlay, ThrowsNoGroundbaitWhileThePlayerIsInHisBag) {
  constexpr int held = 20;
  Equipped(1);
  SetPaidTime(60);
  auto& profile = Data().MyProfileData;
  profile.Level = Data().Level_Corn;
  profile.CornType = 1;
  profile.CornCount = held;
  Auto().AutoOption.CornPlay = true;
  SwitchOn();
  // Waits for the first throw, which takes the count from 20 to 19. Ten minutes in the bag must
  // leave it at 19.
  for (int i = 0; i < 100 && profile.CornCount == held; i++) Run(0.2f);
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
  Run(600);
  EXPECT_EQ(profile.CornCount, held - 1);
}

// It releases a catch, and sells the next. Paid time brings all that they are worth, and photos.
TEST_F(AutoPlay, DealsWithACatchAsAPlayerWouldForHalfOfWhatItIsWorth) {
  using enum Struct_FishingMode;
  constexpr int landing = 100, record = 26, sale = 5000, eco = 4000;
  for (bool paid_time : {false, true}) {
    SCOPED_TRACE(paid_time);
    // A folder for each round: pictures found in it can't come from the round before.
    TemporaryFolder fresh;
    setup.saves = fresh.path;
    Restart();
    ComeFromTheStart();
    Equipped(1);
    SaveData::instance->LocalMapIndex = 1;
    const MissionsThatCount missions;
    auto& chances = Data().S_T_PlayInfo_Data;
    // Chance extras would upset the exact sum of gold expected below.
    chances.InGameChPropertyProb = chances.LuxuyBoxProb = 0;
    if (paid_time) SetPaidTime(60);
    auto& option = Auto().AutoOption;
    // With 3 the two catches are dealt with differently: one is released for eco, the other sold
    // for gold.
    option.ResultType_Sell = 3;
    option.PhotoIndex_dic[1] = true;
    SwitchOn();
    const auto& profile = Data().MyProfileData;
    const int64_t gold = profile.Gold;
    for (int number = 1; number <= 2; number++) {
      WaitFor(Landing);
      Struct_Fish& fish = The<Fishing_Rod_Landing>()->Fish_Data;
      // The sizes are 36 and 37, so the second fish outgrows the first and the record gold is due
      // for both.
      fish = {.FishKey = 70041, .RecordTableFishType = 41, .FishSize = 35.0f + float(number)};
      // The braces above put back every field they don't name, so the prefab name has to be filled
      // in again from the fish's row.
      fish.PrefabName = Data().S_T_Fish_Data.At(fish.FishKey).PrefabName;
      fish.LandingRewardGold = landing;
      fish.SellMoney = sale;
      fish.LifeMoney = eco;
      The<FishingMain>()->SetFishingMode(Result);
      WaitFor(Watching);
    }
    const int part = paid_time ? 1 : 2;
    EXPECT_NEAR(double(profile.Eco), eco / part, 200) << "beside some rubbish";
    // Without paid time this is (2 * 126 + 5000) / 2 = 2626, with it the whole 5252. The sale
    // counts once, as the other fish was released.
    EXPECT_EQ(profile.Gold - gold, (2 * (landing + record) + sale) / part);
    EXPECT_EQ(missions.Counted(Deed::Caught), 2);
    EXPECT_EQ(missions.Counted(Deed::Sold), 1);
    EXPECT_EQ(missions.Counted(Deed::Released), 1);
    // The photo option is on in both rounds, so only the paid time makes the difference.
    EXPECT_EQ(std::filesystem::exists(fresh.path / "pictures"), paid_time);
    // The game has to end before its save folder, which goes at the end of this round.
    game.reset();
  }
}

TEST_F(AutoPlay, WithoutTackleItSaysWhatIsMissing) {
  // Enter racks three rods but, unlike Equipped, adds no tackle.
  Enter();
  Tap("Menu/Btn_Auto");
  Run(0.3f);
  Tap("UI_AutoPlay/Windows/Frame/Play/Auto");
  EXPECT_FALSE(Auto().Get_AutoFlg());
  EXPECT_TRUE(The<Fishing_UI_MessageBox>()->OpenFlg);
}

TEST_F(AutoPlay, RepairsOnlyWhereItMay) {
  for (bool may : {false, true}) {
    Restart();
    Equipped(1);
    // An empty hook holds up the cast. With Props on it is replaced, so gold falls below 100'000
    // and rod 1 goes out; with Props off neither happens.
    InUse(FishItemType::Hook).Count = 0;
    Auto().AutoOption.Props = may;
    SwitchOn();
    Run(20);
    EXPECT_EQ(Data().MyProfileData.Gold < 100'000, may);
    EXPECT_EQ(The<FishingMain>()->IsCast(1), may);
  }
}

// Or paid minutes would run out beneath the question.
TEST_F(AutoPlay, EndsWhereTheLightOfItsLastBobWasSoldDuringTheCast) {
  Equipped(2);
  SwitchOn();
  // Rod 2 is the last of the two on the rack, so the light is taken away while the last bob is
  // still on its way.
  for (int i = 0; i < 100 && !The<FishingMain>()->Rod_OnItsWay[2]; i++) Run(0.2f);
  CommonScr::MyItemDel(CommonScr::Get_PorpesMyItemKey(CommonScr::LightStickInUse()));
  Run(20);
  EXPECT_TRUE(The<Fishing_UI_MessageBox>()->OpenFlg);
  EXPECT_FALSE(Auto().Get_AutoFlg());
}

TEST_F(AutoPlay, AnUntouchedHourCanBeExchangedAndGivenBack) {
  Equipped();
  Give(one_hour);
  Give(two_hours);
  Tap("Menu/Btn_Auto");
  Run(0.3f);
  const std::string item = "UI_AutoPlay/Windows/Frame/Item/";
  // The hour is used first and leaves the bag. Choosing the two hours while those 60 minutes are
  // untouched brings it back, so the time becomes 120 and not 180.
  Tap(item + "MyItem/1");
  Tap(item + "Btn_Use");
  EXPECT_EQ(Data().MyProfileData.AutoTimeMinute, 60);
  EXPECT_EQ(Auto().Get_AutoItemCount(1), 0);
  Tap(item + "MyItem/2");
  Tap(item + "Btn_Use");
  EXPECT_EQ(Data().MyProfileData.AutoTimeMinute, 120);
  EXPECT_EQ(Auto().Get_AutoItemCount(1), 1);
  Shot("auto-options");
  // Switched on before the release, so that giving the hours back has something to switch off.
  Tap("UI_AutoPlay/Windows/Frame/Play/Auto");
  Tap(item + "Btn_Release");
  EXPECT_EQ(Data().MyProfileData.AutoItemKey, 0);
  EXPECT_EQ(Auto().Get_AutoItemCount(2), 1);
  Tap("UI_AutoPlay/Windows/Frame/Btn_OptionExit");
  Run(0.3f);
  EXPECT_TRUE(Shows("UI_PerfectCham/Windows/ZoomOut")) << "that switched automatic fishing off";
}

TEST_F(AutoPlay, MinutesRunOutAndTheNextHoursBegin) {
  Equipped();
  Give(two_hours);
  auto& option = Auto().AutoOption;
  SetPaidTime(1);
  // Both are needed here: the general switch, and the mark for the item counted under 2.
  option.NextItemFlg = option.NextItemFlg_[2] = true;
  SwitchOn();
  EXPECT_FALSE(Auto().Get_GoldEcoSum50());
  The<UI_Pause>()->OpenWindows(true);
  // The time is gone beneath the pause menu. The next hours must not begin there, so the minutes
  // stay at 0.
  SetPaidTime(0);
  Run(1);
  EXPECT_EQ(option.Minute, 0);
  EXPECT_LT(game->engine.time.scale, 1) << "the pause menu keeps its pause";
  The<UI_Pause>()->OpenWindows(false);
  SetPaidTime(1);
  // Looks once a second, because exactly 120 is there only until play has used some of it.
  for (int second = 0; second < 180 && option.Minute != 120; second++) Run(1);
  EXPECT_EQ(option.Minute, 120);
  EXPECT_EQ(Auto().Get_AutoItemCount(2), 0);
  // The last of these items is used up, so its mark is taken off too.
  EXPECT_FALSE(option.NextItemFlg_[2]);
  EXPECT_TRUE(Auto().Get_AutoFlg());
}

// Neither a pause nor an absence uses any, nor what holds up the fish, and fights count as all
// else.
TEST_F(AutoPlay, PaidMinutesAreMinutesOfPlay) {
  constexpr float minutes = 10, absence = 5 * 3600, longest_catch = 60;
  const DateTime start = CommonScr::InterNetDateTime();
  const auto& time = game->engine.time;
  double away = 0;
  // The clock adds the absence to the engine's real time. It is captured by reference, so a change
  // to it moves the clock at once while no play passes.
  game->engine.device->Clock = [&] { return start.AddSeconds(int64_t(time.real + away)); };
  ComeFromTheStart();
  Equipped();
  SetPaidTime(minutes);
  SwitchOn();
  const double begun = time.real;
  Run(90);
  // Five hours forward, then ten back, which leaves the clock five hours behind. Either way, the
  // second that is played may cost one minute at most.
  for (double leap : {absence, -2 * absence}) {
    const float left = Auto().AutoOption.Minute;
    away += leap;
    Run(1);
    EXPECT_GE(Auto().AutoOption.Minute, left - 1);
  }
  WaitFor(Struct_FishingMode::Watching);
  const float left = Auto().AutoOption.Minute;
  const double pause = time.real;
  The<UI_Pause>()->OpenWindows(true);
  Run(300);
  // The bag opens before the pause menu closes, so there is no moment between them in which play
  // could go on.
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::MyBag);
  The<UI_Pause>()->OpenWindows(false);
  Run(300);
  EXPECT_EQ(Auto().AutoOption.Minute, left);
  The<UI_MybagWindows>()->OpenWindows(false, MyBagTabMode::MyBag);
  // The real time spent in both windows, some 600 s, is taken off below, as it must not count as
  // play.
  const double paused = time.real - pause;
  while (Auto().AutoOption.Minute > 0 && time.real < 3600) Run(1);
  // Ten minutes are 600 s of play, give or take the 60 s that one catch may last.
  EXPECT_NEAR(time.real - begun - paused, minutes * 60, longest_catch);
}

// Whether another hour follows or not.
TEST_F(AutoPlay, AFishHookedInAPaidMinuteIsPaidWhole) {
  using enum Struct_FishingMode;
  constexpr int sale = 5000;
  for (bool next : {false, true}) {
    SCOPED_TRACE(next);
    Restart();
    Equipped(1);
    if (next) Give(two_hours);
    auto& option = Auto().AutoOption;
    option.NextItemFlg = option.NextItemFlg_[2] = next;
    SetPaidTime(1000);
    SwitchOn();
    WaitFor(Landing);
    // There was time in plenty until a fish was on. Now one minute is left, less than the 90 s
    // that follow, so it runs out before the result.
    SetPaidTime(1);
    Hold fight;
    fight.Play();
    Run(90);
    fight.LetGo();
    Struct_Fish& fish = The<Fishing_Rod_Landing>()->Fish_Data;
    fish = {.FishKey = 70041, .RecordTableFishType = 41, .FishSize = 20};
    fish.PrefabName = Data().S_T_Fish_Data.At(fish.FishKey).PrefabName;
    fish.SellMoney = sale;
    const int64_t gold = Data().MyProfileData.Gold;
    The<FishingMain>()->SetFishingMode(Result);
    WaitFor(Watching);
    // At half pay the sale would bring only 2500. Other gold may come on top, hence no exact sum.
    EXPECT_GE(Data().MyProfileData.Gold - gold, sale);
    Run(1);
    // Once the fish is paid, the two hours begin or the time stays at 0.
    EXPECT_EQ(option.Minute, next ? 120 : 0);
  }
}

TEST_F(AutoPlay, OnlyAFishForThePhotosIsTriedAgainAndAsOftenAsAllowed) {
  using enum Struct_FishingMode;
  // Of two fish of one kind, only the larger is worth a photo, so only that one is tried again.
  for (auto [size, tries] : {std::pair{30.2f, 0}, {30.4f, 2}}) {
    Restart();
    Equipped();
    Data().MyProfileData.Dia = 1000;
    SetPaidTime(60);
    Auto().AutoOption.RetryNormal = Auto().AutoOption.RetryCount = 2;
    SwitchOn();
    WaitFor(Landing);
    auto& fish = The<Fishing_Rod_Landing>()->Fish_Data;
    fish.RecordTableFishType = 41;
    fish.FishSize = size;
    fish.RetryMinHp = fish.Hp;
    // Starts at -1 because the first failure is no retry: failing once and going back to Watching
    // gives 0, and two returns to Landing before that give 2. The limit of 10 ends a fight that
    // would be retried for ever.
    int again = -1;
    while (The<FishingMain>()->FishingMode == Landing && again < 10) {
      The<FishingMain>()->SetFishingMode(Fail);
      WaitFor(Landing, Watching);
      again++;
    }
    EXPECT_EQ(again, tries);
    const int64_t paid = 1000 - Data().MyProfileData.Dia;
    EXPECT_EQ(paid > 0, tries > 0);
  }
}

TEST_F(AutoPlay, EndsACardGameThatThePlayerOpenedAndPaidForAnew) {
  using enum Struct_FishingMode;
  Equipped();
  Data().MyProfileData.Dia = 1000;
  auto& table = Data().S_T_PlayInfo_Data;
  // With no chance of success the card game is lost for certain, also when it is paid for anew.
  table.Result_SelectWindows_StartSuccessProb = table.Result_SelectWindows_AddSuccessProb = 0;
  table.Result_SelectWindows_AddRetryStartSuccessProb = 0;
  SetPaidTime(60);
  SwitchOn();
  WaitFor(Landing);
  auto& result = *The<UI_ResultWindows>();
  auto& box = *The<TreasureBox>();
  box.EnergyCount = TreasureBox::EnergyMaxCount;
  WaitFor(Result);
  for (int i = 0; i < 1000 && !The<ResultSelectWindows>()->PopupFlg; i++) {
    // Pressed here in the player's stead, so the game counts as opened by him, until the full box
    // has been spent.
    if (box.EnergyCount > 0) result.Btn_Item();
    Run(0.1f);
  }
  Run(0.3f);
  const int64_t before = Data().MyProfileData.Dia;
  Tap("ResultSelectWindows/Windows/End/Btn_Yes");
  EXPECT_LT(Data().MyProfileData.Dia, before);
  WaitFor(Watching);
  // WaitFor gives up silently, so the mode is checked once more.
  EXPECT_EQ(The<FishingMain>()->FishingMode, Watching);
}

TEST_F(AutoPlay, SixKindsOfFishGetPhotosFromASizeOn) {
  Equipped();
  Tap("Menu/Btn_Auto");
  Run(0.3f);
  Tap("UI_AutoPlay/Windows/Frame/Photo/Btn_FishSize");
  Run(0.3f);
  for (int i = 0; i < 13; i++) Tap("UI_AutoPlay/Windows/FishSize/Frame/1/Add3");
  EXPECT_EQ(Auto().AutoOption.PhotoFishSize1, 150);
  Shot("auto-sizes");
  Tap("UI_AutoPlay/Windows/FishSize/Frame/Btn_Exit");
  Run(0.3f);
  Tap("UI_AutoPlay/Windows/Frame/Photo/Btn_SelectFish");
  Run(0.3f);
  // A reference, so it shows what each later tap changes.
  const auto& chosen = Auto().AutoOption.PhotoIndex_dic;
  // Six kinds are the most: 5 and 6 still find room, 7 is refused. Tapping 1 takes it off the
  // list, and then 7 fits.
  for (const char* kind : {"5", "6", "7"})
    Tap("UI_AutoPlay/Windows/PhotoFish/Frame/Fish/" + std::string(kind));
  EXPECT_TRUE(chosen[6]);
  EXPECT_FALSE(chosen[7]);
  Run(0.3f);
  Tap("UI_AutoPlay/Windows/PhotoFish/Frame/Fish/1");
  Tap("UI_AutoPlay/Windows/PhotoFish/Frame/Fish/7");
  EXPECT_TRUE(chosen[7]);
  Shot("auto-photos");
  Tap("UI_AutoPlay/Windows/PhotoFish/Frame/Fish/8");
  Run(0.3f);
  EXPECT_EQ(game->engine.time.scale, 1) << "a refusal must not stop the play";
}
