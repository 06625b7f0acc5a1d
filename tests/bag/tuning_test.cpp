/*
 * Follows tuning from the start window through the wait to the collected level, both by taps and
 * by direct calls of the rules. Most waits are made by moving the game's clock, since Run lets
 * only fractions of a second go by. Prices and durations are asked from the rules, so the tests
 * hold when the tables change. The state to watch is the item's Turingdata and TuringLevel, next
 * to the player's gold and diamonds.
 */
#include "rules/tuning.hpp"

#include "cloud_web/internet_time.hpp"
#include "kit/not_enough.hpp"
#include "open_bag.hpp"
#include "rules/costs.hpp"
#include "rules/equipping.hpp"

namespace {

constexpr int rod = 1, other_rod = 7, good_rod = 70, bob = 301;

class TuningInTheBag : public OpenBag {
 protected:
  // The cast drops fractions of a second. The short Run afterwards lets the windows notice the new
  // time.
  void Pass(float seconds) {
    CommonScr::InterNetDateTime() =
        CommonScr::InterNetDateTime().AddSeconds(static_cast<int64_t>(seconds));
    Run(0.1f);
  }
  void TouchTuning(const char* button) { Touch("Info/Btn/Turing/" + std::string(button)); }
  void Start() {
    Tap(start + "Frame/Btn_Start");
    Run(0.3f);
  }
  const std::string start = "UI_MyBag/Windows/UI_MyBagTuring/Windows/";
  const std::string result = "UI_MyBag/Windows/UI_TuringView/Windows";
};

}  // namespace

TEST_F(TuningInTheBag, RaisesARodAfterItsTimeAndMeetsTheMission) {
  constexpr int fine_tuning = 7;
  ComeFromTheStart();
  Log::Clear();  // it has read the tables a second time
  game->engine.scenes.Load("Lobby");
  Run(0.2f);
  // Missions 1 to 6 are set to 2 beforehand; the start of the tuning then has to bring the seventh
  // to 1.
  for (int key = 1; key < fine_tuning; key++) Data().MyMissionWorld.At(key).Add_CompleteFlg = 2;
  const int first = Give(rod, 90), second = Give(other_rod, 90);
  auto& gold = Data().MyProfileData.Gold;
  const int64_t price = CommonScr::Get_TuringGold(second);
  const float seconds = CommonScr::Get_ProductionTime(second);
  Open();
  Choose(second);
  Press("Btn_Turing");
  Shot("tuning start");
  // One coin short must be refused. With the exact price the gold then ends at 0, which also shows
  // that the refused try charged nothing.
  gold = price - 1;
  Start();
  EXPECT_EQ(Read(start + "Question/Windows/Frame/Desc"), NotEnough(PriceType::Gold).text);
  Tap(start + "Question/Windows/Frame/Btn_No");
  Run(0.3f);
  gold = price;
  Start();
  EXPECT_EQ(gold, 0);
  EXPECT_EQ(Data().MyMissionWorld.At(fine_tuning).Add_CompleteFlg, 1);
  Tap("DontDestroy/Camera/Mission/Btn_Exit");
  Run(0.3f);
  Shot("tuning runs");
  Pass(seconds);
  Shot("tuning done");
  EXPECT_TRUE(Shows("UI_MyBag/Windows/Info/Btn/TuringDone"));
  Touch("Info/Btn/TuringDone/Btn_TuringComplete");
  EXPECT_EQ(Mine(second)->TuringLevel, 1);
  EXPECT_EQ(Mine(first)->TuringLevel, 0);
  Run(0.5f);
  Shot("tuning result");
  Tap(result + "/Btn_Exit");
  Run(0.3f);
  EXPECT_FALSE(Shows(result));
  // Press reports a failure when it finds none of the button groups, so this line checks without
  // an EXPECT that the usual buttons are back.
  Press("Btn_Turing");
}

TEST_F(TuningInTheBag, WhatTakesSecondsIsDoneWithinTheMinuteThatItTells) {
  const int key = Give(bob, 90);
  EXPECT_LT(CommonScr::Get_ProductionTime(key), 60);
  Open(MyBagMode::Props);
  Press("Btn_Turing");
  EXPECT_EQ(Read(start + "Frame/Time"), "1min ");
  Start();
  // No Pass comes before this: work of less than a minute has to be ready for collecting without
  // the clock being moved on.
  Touch("Info/Btn/TuringDone/Btn_TuringComplete");
  EXPECT_EQ(Mine(key)->TuringLevel, 1);
}

TEST_F(TuningInTheBag, EndsAtOnceForTheDiamondsThatItShows) {
  const int key = Give(good_rod, 90);
  auto& profile = Data().MyProfileData;
  Open();
  // The only rod in the bag is already chosen when the bag opens, so no Choose is needed.
  Press("Btn_Turing");
  Start();
  // Asked once the tuning runs, because the price follows the time that is left: further down,
  // with 120 seconds to go, nothing is charged.
  const int price = CommonScr::Get_TuringNowDia(key);
  profile.Dia = price - 1;
  TouchTuning("Btn_Complete");
  EXPECT_EQ(Asked(), NotEnough(PriceType::Dia).text);
  Answer(false);
  profile.Dia = price;
  TouchTuning("Btn_Complete");
  Shot("tuning finish");
  Answer(true);
  EXPECT_EQ(profile.Dia, 0);
  EXPECT_EQ(Mine(key)->TuringLevel, 1);
  Shot("tuning finished");
  Tap(result + "/Btn_Exit");
  Run(0.3f);
  Press("Btn_Turing");
  Start();
  // The duration is asked anew, as the rod has reached level 1 by now. Passing all but 120 seconds
  // of it leaves the two minutes that are free.
  Pass(CommonScr::Get_ProductionTime(key) - 120);
  TouchTuning("Btn_Complete");
  Shot("tuning finish free");
  EXPECT_EQ(Asked(), Text(5011)) << "its last minutes cost no diamond";
  Answer(true);
  EXPECT_EQ(Mine(key)->TuringLevel, 2);
}

TEST_F(TuningInTheBag, WhoGivesUpTooLateLosesNothing) {
  const int key = Give(rod, 90);
  const float seconds = CommonScr::Get_ProductionTime(key);
  Open();
  Press("Btn_Turing");
  Start();
  TouchTuning("Btn_TuringCencal");
  Shot("tuning cancel");
  Answer(false);
  // Answering no must leave the tuning running.
  EXPECT_EQ(Mine(key)->Turingdata.State, 1);
  TouchTuning("Btn_TuringCencal");
  Answer(true);
  EXPECT_EQ(Data().MyProfileData.Gold, 100'000) << "all of it comes back in the first minute";
  Press("Btn_Turing");
  Start();
  TouchTuning("Btn_TuringCencal");
  // The time runs out while the question is still open. The late yes must then cancel nothing, so
  // the rod can be collected with its new level.
  Pass(seconds);
  Answer(true);
  Touch("Info/Btn/TuringDone/Btn_TuringComplete");
  EXPECT_EQ(Mine(key)->TuringLevel, 1);
}

TEST_F(TuningInTheBag, WhatCantBeTunedTellsWhy) {
  const int used = Give(rod, 90), best = Give(rod, 90), third = Give(rod, 90), other = Give(bob, 9);
  Data().MyItemData.At(used).UseFlg = 1;
  Data().MyItemData.At(best).TuringLevel = CommonScr::highest_tuning;
  // At this level there is a single place for tuning, which the refusal of the third rod below
  // relies on.
  Data().MyProfileData.Level = 1;
  Open();
  auto told = [&](int key) {
    Choose(key);
    Press("Btn_Turing");
    // The text has to be read before the answer, which closes the box and clears the way for the
    // next case.
    const std::string text = Asked();
    Answer(true);
    return text;
  };
  EXPECT_EQ(told(used), Text(5120));
  EXPECT_EQ(told(best), Text(5143));
  // Started through the rules, without the window, so that the bob holds the only place when the
  // third rod is tried.
  EXPECT_TRUE(CommonScr::StartTuning(other));
  Choose(third);
  Press("Btn_Turing");
  Start();
  EXPECT_EQ(Read(start + "Question/Windows/Frame/Desc"), Text(5356)) << "the only place is taken";
  Tap(start + "Question/Windows/Frame/Btn_Yes");
  Run(0.3f);
  Tap(start + "Frame/Btn_Exit");
  Run(0.3f);
  // Collecting the bob frees the place and the third rod takes it. Now the bob is the one that is
  // refused, and the yes inside told opens the page of running tunings.
  EXPECT_TRUE(CommonScr::CollectTuning(other));
  EXPECT_TRUE(CommonScr::StartTuning(third));
  Touch("Tabs/Props");
  EXPECT_EQ(told(other), Text(5252));
  EXPECT_TRUE(Shows("UI_Turing/Windows")) << "it led to what is being tuned";
  Shot("tuning page");
  Tap("UI_Turing/Windows/Tuning/Places/1");
  Run(0.3f);
  EXPECT_EQ(The<UI_MyBag>()->ItemInfoWindows_MyItem_Key, third);
}

TEST_F(TuningInTheBag, TheSecondOfTwoQuickTapsDoesntReachTheRackBeneath) {
  const int tuned = Give(rod, 90), mounted = Give(other_rod, 90);
  CommonScr::PutOnRack(mounted, 6);
  Open();
  Choose(tuned);
  Press("Btn_Turing");
  const Vec2 place =
      game->engine.tree.Find(std::string(bag) + "Used/Rod/6")->ScreenSpot().at;  // below "Start"
  // The spot belongs both to the start button and to the sixth rod of the rack beneath it. The
  // first tap starts the tuning; the second follows with no time between and must be swallowed, so
  // the tuned rod stays chosen. After 0.3 seconds the same spot reaches the rack again.
  TapAt(place);
  TapAt(place);
  EXPECT_EQ(Mine(tuned)->Turingdata.State, 1);
  EXPECT_EQ(The<UI_MyBag>()->ItemInfoWindows_MyItem_Key, tuned);
  Run(0.3f);
  TapAt(place);
  EXPECT_EQ(The<UI_MyBag>()->ItemInfoWindows_MyItem_Key, mounted);
}

TEST_F(TuningInTheBag, ItsMarksLightInTheMinuteInWhichItIsDone) {
  const int key = Give(good_rod, 9);
  Give(rod, 9);  // chosen meanwhile
  const std::string mark = "SideMenu/Dock/Btn_Upgrade/Alarm";
  EXPECT_TRUE(CommonScr::StartTuning(key));
  EXPECT_FALSE(Shows(mark));
  Open();
  // The rod given right after the first one has the next key. With it chosen, the tuned rod is
  // seen only through its card in the list.
  Touch("List/Rows/" + std::to_string(key + 1));
  const std::string card = std::string(bag) + "List/Rows/" + std::to_string(key) + "/Turing/Text";
  EXPECT_EQ(Read(card), Text(5129));
  const DateTime then = CommonScr::InterNetDateTime().AddSeconds(
      static_cast<int64_t>(CommonScr::Get_ProductionTime(key)));
  // The device's clock is held at the very moment of completion, and the game is made to read it.
  // The card then has two frames to change its text.
  game->engine.device->Clock = [then] { return then; };
  CommonScr::GetInterNetDateTime();
  Frames(2);
  EXPECT_EQ(Read(card), Text(5123));
  The<UI_MybagWindows>()->OpenWindows(false);
  EXPECT_TRUE(Shows(mark));
  EXPECT_TRUE(CommonScr::CollectTuning(key));
  EXPECT_FALSE(Shows(mark));
}

TEST_F(TuningInTheBag, ShowsFromTheLobbyWhatIsDone) {
  auto& profile = Data().MyProfileData;
  profile.Level = 15;
  profile.VipLevel = 3;
  const int quick = Give(bob, 9), slow = Give(good_rod, 9), clothes = Give(901, 1);
  // The three take places 1, 2 and 4: at this level and VIP level the third is locked, while the
  // fourth and fifth are open.
  for (int item : {quick, slow, clothes}) EXPECT_TRUE(CommonScr::StartTuning(item));
  Tap("SideMenu/Dock/Btn_Upgrade");
  Run(0.3f);
  Tap("SideMenu/Dock/Upgrade/Btn_Tuning");
  Pass(60);
  Run(0.3f);
  const std::string places = "UI_LobbyTuring/Windows/Frame/Tuning/Places/";
  Shot("tuning lobby");
  EXPECT_TRUE(Shows(places + "1/Work/Done"));
  EXPECT_TRUE(Shows(places + "2/Work/Runs"));
  EXPECT_TRUE(Shows(places + "3/Lock"));
  EXPECT_TRUE(Shows(places + "5/Free"));
  // A tap on a free place comes first; it must not keep the finished work in place 1 from leading
  // to the bag.
  Tap(places + "5");
  Tap(places + "1");
  Run(0.3f);
  EXPECT_FALSE(Shows("UI_LobbyTuring/Windows"));
  Touch("Info/Btn/TuringDone/Btn_TuringComplete");
  EXPECT_EQ(Mine(quick)->TuringLevel, 1);
  The<UI_MybagWindows>()->Btn_Tuning();
  Run(0.3f);
  Tap("UI_Turing/Windows/Tuning/Places/4");
  Run(0.3f);
  EXPECT_EQ(Mine(clothes)->TuringLevel, 1) << "they lie in no bag, so they are collected there";
  Shot("tuning page clothes");
  Tap("UI_Turing/Windows/UI_TuringView/Windows/Btn_Exit");
  Run(0.3f);
  EXPECT_TRUE(Shows("UI_Turing/Windows/Tuning/Places/4/Free"));
}
