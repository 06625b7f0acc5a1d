#include "catch_results/catch_fixture.hpp"
#include "catch_results/ui_big_fish_raid_gacha.hpp"
#include "catch_results/ui_result_gacha.hpp"
#include "competitions/contest.hpp"
#include "engine/scene/layout_tag.hpp"
#include "landing/fish.hpp"
#include "landing/ui_retry_windows.hpp"
#include "rules/challenge.hpp"
#include "rules/play_kind.hpp"
#include "rules/raid.hpp"

using Mode = Struct_FishingMode;

namespace {

FishingMain& Water() {
  return *The<FishingMain>();
}
const Struct_Fish& Hooked() {
  return The<Fishing_Rod_Landing>()->Fish_Data;
}

// Three fish in so many seconds. Each hit on one of them is worth gold, if it is landed.
struct Raid : Contest {
  bool Runs() const override { return CommonScr::Get_RaidStageFlg(); }
  void ModeChanged(Mode before, Mode now) override {
    if (before == Mode::None) stages++;
    if (AtRest(now)) bonus = 0;
    if (!Hooked().RaidFish) return;
    if (now == Mode::Landing) announced++;
    if (now == Mode::Result || now == Mode::Fail)
      CommonScr::SetRaidResult(now == Mode::Result, landed);
  }
  void Update() override {
    if (Runs() && IsOver() && MayEnd()) notice = true;
  }
  bool IsOver() const override { return seconds <= 0; }
  int FishLanded() const override { return landed; }
  void Hit(float damage) override {
    if (Hooked().RaidFish) bonus += CommonScr::RaidGold(damage);
  }
  bool Caught(const Struct_Fish&) override {
    CommonScr::Item_Buy(PriceType::Gold, 0, std::exchange(bonus, 0), false, true);
    return false;
  }
  bool Paid(const Struct_Fish& fish, int, int) override {
    if (!fish.RaidFish) return false;
    if (++landed < CommonScr::raid_fish_to_land)
      Water().SetFishingMode(Mode::Waiting);
    else
      The<UI_BigFishRaidGacha>()->OpenWindows(true);
    return true;
  }
  bool RefusesRetry() override { return IsOver(); }

  float seconds = 300;
  int stages = 0, announced = 0, bonus = 0, landed = 0;
  bool notice = false;
};

// Of an ordinary day: hears what the water tells any contest.
struct Witness : Contest {
  bool Runs() const override { return true; }
  void ModeChanged(Mode before, Mode now) override {
    EXPECT_EQ(before, told.empty() ? Mode::None : told.back());
    told.push_back(now);
  }
  std::vector<Mode> told;
};

// One mission after the other. None allows a second try.
struct Ladder : Contest {
  bool Runs() const override { return CommonScr::Get_ChallengeFlg(); }
  void ModeChanged(Mode, Mode) override {}
  bool RefusesRetry() override { return true; }
  bool Paid(const Struct_Fish& fish, int gold, int eco) override {
    const auto& mission = *CommonScr::PlayedMission();
    count += CommonScr::MissionProgress(mission, {.point = Water().BobPoint_Index,
                                                  .kind = fish.RecordTableFishType,
                                                  .grade = fish.FishGrade,
                                                  .size = fish.FishSize,
                                                  .gold = gold,
                                                  .eco = eco});
    if (count < mission.MissionCompleteCount) return false;
    Water().SetFishingMode(Mode::Challange);
    The<UI_ResultGacha>()->OpenWith(*CommonScr::CompleteMission().card, [this] { OpenFlg = true; });
    return true;
  }
  float count = 0;
};

class Competitions : public ACatch {
 protected:
  // The window is there before the scene begins.
  template <class Window>
  Window& EnterWith(int stage) {
    Object& place = game->engine.tree.Root().Add("Window");
    place.Keep();
    auto& window = Add<Window>(place);
    game->engine.tree.Begin(place);
    AtTheWater::Enter(stage, 2);
    return window;
  }
  void Hook(const std::function<void(Struct_Fish&)>& change = {}) {
    Water().BobPoint_Index = 1;
    The<Fishing_Rod_Landing>()->CreateFishData(1, false);
    if (change) change(The<Fishing_Rod_Landing>()->Fish_Data);
    Water().SetFishingMode(Mode::Landing);
  }
  void LoseFight(bool another_try) {
    The<Fishing_Rod_Landing>()->Fish_Data.RetryMinHp = another_try ? The<Fish>()->CurrentHp : -1;
    Water().SetFishingMode(Mode::Fail);
    Run(5.5f);
  }
  void Choose(const char* button) {
    Watch();
    Tap(window + "Buttons/" + button);
    Run(0.3f);
    Tap(window + "Question/Windows/Frame/Btn_Yes");
  }
  bool LooksAtBobWhenTapped() {
    Tap("Fishing_Bob/Windows/1");
    return Water().MainCamera_Bob_ZoomIn_Flg;
  }
};

void OfRaid(Struct_Fish& fish) {
  fish.RaidFish = true;
}

}  // namespace

TEST_F(Competitions, ARaidPaysForHitsAndEndsWithItsThirdFish) {
  SaveData::instance->RaidStage = SaveData::instance->RaidStep = 1;
  LoadEverything();
  auto& raid = EnterWith<Raid>(Data().RaidStageNumber);
  EXPECT_EQ(raid.stages, 1);
  Cast(2);
  Hook(OfRaid);
  EXPECT_EQ(raid.announced, 1);
  The<Fish>()->FishDamage(7, false, false, false);
  EXPECT_EQ(raid.bonus, CommonScr::RaidGold(7));
  LoseFight(false);
  EXPECT_EQ(raid.bonus, 0) << "it got away with the gold";

  for (int fish = 1; fish <= 3; fish++) {
    Land(OfRaid);
    raid.bonus = 1000000;
    const int64_t gold = Data().MyProfileData.Gold;
    Choose("BtnSell");
    EXPECT_GE(Data().MyProfileData.Gold, gold + 1000000);
    EXPECT_EQ(Data().MyFishRaid.Results[1][1], fish < 3 ? 1 : 2);
    EXPECT_EQ(Water().FishingMode, fish < 3 ? Mode::Watching : Mode::Result) << "rods are out";
  }
  EXPECT_TRUE(The<UI_BigFishRaidGacha>()->OpenFlg);
}

TEST_F(Competitions, WhenARaidsTimeIsUpNothingBitesAndNoFightIsTakenUpAgain) {
  LoadEverything();
  auto& raid = EnterWith<Raid>(Data().RaidStageNumber);
  Cast(1);
  Hook();
  raid.seconds = 0;
  Run(1);
  EXPECT_FALSE(raid.notice) << "the fight at hand goes on";
  LoseFight(true);
  EXPECT_FALSE(The<UI_RetryWindows>()->OpenFlg);
  EXPECT_TRUE(raid.notice);
  Run(60);
  EXPECT_FALSE(The<Fishing_Bob2>()->Get_Sign());
  EXPECT_FALSE(LooksAtBobWhenTapped());
  raid.seconds = 1;
  EXPECT_TRUE(LooksAtBobWhenTapped());
}

TEST_F(Competitions, HearOfEachModeOnce) {
  auto& witness = EnterWith<Witness>(1);
  Cast(2);
  Water().SetFishingMode(Mode::Waiting);  // which it isn't, with rods in the water
  Hook();
  LoseFight(true);
  The<UI_RetryWindows>()->Auto_GiveUp();
  Land();
  Choose("BtnLife");
  using enum Struct_FishingMode;
  EXPECT_EQ(witness.told,
            (std::vector{Ready, Waiting, Watching, Landing, Fail, Watching, Result, Watching}));
}

TEST_F(Competitions, TheLadderAllowsNoSecondTryAndGoesOnAfterItsCard) {
  LoadEverything();
  CommonScr::EnterChallenge(1);
  auto& ladder = EnterWith<Ladder>(SaveData::instance->StageMapIndex);
  ladder.Configure("HoldsPlay", "yes");
  Data().S_T_Challenge.At(1) = {.Key = 1, .MissionCompleteCount = 530, .Condition_12 = 1};
  Cast(1);
  Hook();
  LoseFight(true);
  EXPECT_FALSE(The<UI_RetryWindows>()->OpenFlg);
  EXPECT_EQ(Water().FishingMode, Mode::Watching);

  Land([](Struct_Fish& fish) { fish.LifeMoney = 30; });
  Choose("BtnLife");
  EXPECT_EQ(ladder.count, 30);
  EXPECT_EQ(Water().FishingMode, Mode::Watching);
  Data().S_T_Challenge.At(1).Condition_11 = 1;
  Land([](Struct_Fish& fish) { fish.SellMoney = 500; });
  Choose("BtnSell");
  EXPECT_EQ(Water().FishingMode, Mode::Challange);
  EXPECT_EQ(CommonScr::PlayedMission()->Key, 2);
  const size_t mails = Data().MyMailBox.Count();
  Run(7);
  EXPECT_EQ(Data().MyMailBox.Count(), mails) << "the card was given before it was shown";
  EXPECT_FALSE(ladder.OpenFlg);
  Tap("UI_ResultGacha/Windows/Turned/Btn_Con");
  EXPECT_TRUE(ladder.OpenFlg);

  Water().SetFishingMode(Mode::Watching);
  Run(1);
  Water().Set_GamePlayPauseFlg(true);
  Frames(2);
  EXPECT_TRUE(Water().GamePlayPauseFlg) << "as under any menu";
  EXPECT_FALSE(LooksAtBobWhenTapped());
}
