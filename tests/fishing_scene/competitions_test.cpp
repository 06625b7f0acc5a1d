/*
 * Checks what a running contest hears from the water and where it may step in. Witness records the
 * changes of mode; Ladder counts paid fish towards a mission, refuses a second try and takes over
 * when the mission is complete. The window has to exist before the scene is entered, or it would
 * miss the first modes.
 */
#include "catch_results/ui_result_gacha.hpp"
#include "competitions/at_a_contest.hpp"
#include "competitions/contest.hpp"
#include "engine/scene/layout_tag.hpp"
#include "landing/ui_retry_windows.hpp"
#include "rules/challenge.hpp"
#include "rules/play_kind.hpp"

using Mode = Struct_FishingMode;

namespace {

// Of an ordinary day: hears what the water tells any contest.
struct Witness : Contest {
  bool Runs() const override { return true; }
  void ModeChanged(Mode before, Mode now) override {
    // Each change must start from the mode reported last, the first one from None. A change left
    // out or told twice breaks this chain.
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
  // Adds what the fish brought and answers whether the contest takes over. After false the water
  // returns to Watching by itself; before true the mode has been set here.
  bool Paid(const Struct_Fish& fish, int gold, int eco) override {
    const auto& mission = *CommonScr::PlayedMission();
    count += CommonScr::MissionProgress(mission, {.point = The<FishingPlay>()->BobPoint_Index,
                                                  .kind = fish.RecordTableFishType,
                                                  .grade = fish.FishGrade,
                                                  .size = fish.FishSize,
                                                  .gold = gold,
                                                  .eco = eco});
    if (count < mission.MissionCompleteCount) return false;
    The<FishingPlay>()->SetFishingMode(Mode::Challange);
    // CompleteMission gives the card and moves on to the next mission, so the goal has to be
    // compared before. The window only shows the card and calls back when the player goes on.
    The<UI_ResultGacha>()->OpenWith(*CommonScr::CompleteMission().card, [this] { OpenFlg = true; });
    return true;
  }
  float count = 0;
};

class Competitions : public AtAContest {
 protected:
  // The window is there before the scene begins.
  template <class Window>
  Window& EnterWith(int stage) {
    Object& place = game->engine.tree.Root().Add("Window");
    // Lets the window outlive the change of scene that Enter brings about.
    place.Keep();
    auto& window = Add<Window>(place);
    game->engine.tree.Begin(place);
    AtTheWater::Enter(stage, 2);
    return window;
  }
};

}  // namespace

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
  // Hook leads to Landing, the lost fight to Fail and giving up back to Watching; the landed fish
  // adds Result and Watching. The Waiting asked for in between leaves no entry.
  EXPECT_EQ(witness.told,
            (std::vector{Ready, Waiting, Watching, Landing, Fail, Watching, Result, Watching}));
}

TEST_F(Competitions, TheLadderAllowsNoSecondTryAndGoesOnAfterItsCard) {
  LoadEverything();
  CommonScr::EnterChallenge(1);
  auto& ladder = EnterWith<Ladder>(SaveData::instance->StageMapIndex);
  ladder.Configure("HoldsPlay", "yes");
  // The goal takes two fish: 30 of life money from the first, then 500 from the sale of the
  // second, 530 together. A count that began anew with each fish would never get there.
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
  // The contest's window still has OpenFlg set and was configured to hold play, so the pause must
  // last and a tap must not lead to a bob.
  Water().Set_GamePlayPauseFlg(true);
  Frames(2);
  EXPECT_TRUE(Water().GamePlayPauseFlg) << "as under any menu";
  EXPECT_FALSE(LooksAtBobWhenTapped());
}
