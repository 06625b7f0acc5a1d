#include "catch_results/catch_fixture.hpp"
#include "catch_results/ui_result_gacha.hpp"
#include "competitions/ui_big_fish_raid.hpp"
#include "competitions/ui_fishing_challenge.hpp"
#include "competitions/ui_rally_fish_windows.hpp"
#include "engine/scene/layout_tag.hpp"
#include "landing/fish.hpp"

using Mode = Struct_FishingMode;

namespace {

// Windows that write down what the fishing tells them.
template <class Window>
struct Diary : Window {
  void OpenWindows(bool f_Flg) override { Note(f_Flg ? "open" : "close"); }
  void Note(const std::string& what) { told += (told.empty() ? "" : " ") + what; }
  void Note(const std::string& what, bool on) { Note((on ? "+" : "-") + what); }
  std::string Read() { return std::exchange(told, ""); }
  std::string told;
};

struct Raid : Diary<UI_BigFishRaid> {
  void Set_3DObjWeather() override { Note("weather"); }
  bool Get_BigFishRaidFlg() const override { return RaidTime <= 0; }
  void OpenPopupWindows(bool f_Flg) override { Note("over", f_Flg); }
  void Set_TextEffect(bool f_Flg) override { Note("its fish", f_Flg); }
  void OpenBonusGold(bool) override {}
  void Set_BonusGold(float) override { Note("hit"); }
  void ResultWindowsGoldMoving() override { Note("bonus"); }
  void OpenBigFishRaidGach(bool f_Flg) override {
    Note("landed", f_Flg);
    The<FishingMain>()->SetFishingMode(Mode::Waiting);
  }
};

struct Rally : Diary<UI_RallyFishWindows> {
  void OpenRankingWindows(bool f_Flg) override { Note("ranking", f_Flg); }
  void OpenGameWindows(bool f_Flg) override { Note("game", f_Flg); }
  void ShrinkRanking(bool f_Flg) override { Note("small", f_Flg); }
  void ResultWindows(const Struct_Fish&) override { Note("catch"); }
  void CheckEndGame() override { Note("over?"); }
};

struct Challenge : Diary<UI_Fishing_Challenge> {
  void OpenWindows(bool f_Flg, bool) override { Note("ladder", f_Flg); }
  void OpenMissionInfo(bool f_Flg) override { Note("mission", f_Flg); }
  float Get_LandingSumTime() const override { return 0; }
  bool Get_ChallengeMissionRetry() override { return true; }
  bool Get_ChallengeMission(int, const Struct_Fish&, int f_Gold, int) override {
    return f_Gold == 500;
  }
  void ResultGacha() override { Note("card"); }
  void Set_BlackScreen(bool) override {}
};

class Competitions : public ACatch {
 protected:
  // The window is there before the scene begins.
  template <class Window>
  Window& EnterWith(int stage) {
    Object& place = game->engine.tree.Root().Add("Window");
    place.Keep();
    auto& window = Add<Window>(place);
    AtTheWater::Enter(stage, 2);
    return window;
  }
  void LoseFight(bool another_try) {
    The<Fishing_Rod_Landing>()->Fish_Data.RetryMinHp = another_try ? The<Fish>()->CurrentHp : -1;
    The<FishingMain>()->SetFishingMode(Mode::Fail);
    Run(5.5f);
  }
  void Sell() {
    Watch();
    Tap(window + "Buttons/BtnSell");
    Run(0.3f);
    Tap(window + "Question/Frame/Btn_Yes");
  }
  Mode Now() { return The<FishingMain>()->FishingMode; }
};

}  // namespace

TEST_F(Competitions, ARaidHearsOfItsFishAndTheOtherRodsGoOn) {
  SaveData::instance->RaidStage = SaveData::instance->RaidStep = 1;
  LoadEverything();
  auto& raid = EnterWith<Raid>(Data().RaidStageNumber);
  EXPECT_EQ(raid.Read(), "open weather");
  raid.RaidTime = 300;
  Cast(2);
  Land([](Struct_Fish& fish) { fish.RaidFish = true; });
  EXPECT_EQ(Data().MyFishRaid.Results[1][1], 1);
  Sell();
  EXPECT_EQ(raid.Read(), "bonus +landed");
  EXPECT_EQ(Now(), Mode::Watching) << "its window knows only Waiting";

  The<Fishing_Bob2>()->Del_BobObj(1, false);
  The<Fishing_Bob2>()->Del_BobObj(2, false);
  The<FishingMain>()->SetFishingMode(Mode::Waiting);
  EXPECT_EQ(Now(), Mode::Waiting);
}

TEST_F(Competitions, WhenTheRaidsTimeIsUpNothingBitesAndNoTapCounts) {
  LoadEverything();
  auto& raid = EnterWith<Raid>(Data().RaidStageNumber);
  Cast(1);
  Run(60);
  EXPECT_FALSE(The<Fishing_Bob2>()->Get_Sign());
  Tap("Fishing_Bob/Windows/1");
  EXPECT_FALSE(The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg);
  raid.RaidTime = 1;
  Tap("Fishing_Bob/Windows/1");
  EXPECT_TRUE(The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg);
}

TEST_F(Competitions, ARallyStepsAsideForAFightAndCountsTheCatch) {
  constexpr int biggest_fish = 91, area_of_rallies = 18;
  SaveData::instance->LocalMapIndex = area_of_rallies;
  SaveData::instance->RallyType = EnumRallyType::BigFish;
  SaveData::instance->RallyGameIndex = 1;
  auto& rally = EnterWith<Rally>(biggest_fish);
  EXPECT_EQ(rally.Read(), "open +ranking");
  Equip();
  Tap("CastingPoint/1");
  Run(3.3f);
  EXPECT_EQ(rally.Read(), "over?") << "its time may have run out during the cast";

  rally.GamePlayFlg = true;
  The<FishingMain>()->LookAtBob(1);
  Run(1);
  The<FishingMain>()->BackMainCamera(0.5f);
  EXPECT_EQ(rally.Read(), "+small -small");

  The<Fishing_Rod_Landing>()->CreateFishData(1, false);
  The<FishingMain>()->SetFishingMode(Mode::Landing);
  EXPECT_EQ(rally.Read(), "close -ranking");
  LoseFight(false);
  EXPECT_EQ(Now(), Mode::Watching);
  EXPECT_EQ(rally.Read(), "open +ranking over?");

  Land();
  Sell();
  EXPECT_EQ(rally.Read(), "catch open +ranking over?");
}

TEST_F(Competitions, AChallengeForbidsASecondTryAndEndsWithItsMission) {
  SaveData::instance->ChallengeIndex = 1;
  auto& challenge = EnterWith<Challenge>(1);
  EXPECT_TRUE(challenge.Read().ends_with("+mission +ladder +mission"));
  Cast(1);
  The<FishingMain>()->BobPoint_Index = 1;
  The<Fishing_Rod_Landing>()->CreateFishData(1, false);
  challenge.Read();
  The<FishingMain>()->SetFishingMode(Mode::Landing);
  EXPECT_EQ(challenge.Read(), "-mission");
  LoseFight(true);
  EXPECT_EQ(Now(), Mode::Watching) << "no offer";
  EXPECT_EQ(challenge.Read(), "+mission");

  Land([](Struct_Fish& fish) { fish.SellMoney = 500; });
  Sell();
  EXPECT_EQ(Now(), Mode::Challange);
  EXPECT_TRUE(The<UI_ResultGacha>()->OpenFlg);
}
