/*
 * Checks what a catch does when its experience lifts the player a level: how the bar and the
 * level's number run, when the reward is booked and when it is shown. Each test sets a level,
 * lands a fish with a chosen experience and watches until the level's card opens or the player may
 * choose. The reward is the player's before the card closes, while the counter on the screen waits
 * for the closing.
 */
#include "catch_fixture.hpp"
#include "catch_results/level_up_card.hpp"
#include "engine/widgets/bar.hpp"
#include "rules/counters.hpp"
#include "rules/levels.hpp"

class ALevel : public ACatch {
 protected:
  void Enter(int level) {
    ACatch::Enter();
    Data().MyProfileData.Level = level;
    // Rows 2 and 4 get a known reward of 5 diamonds; other levels keep what the table gives them.
    for (int next : {2, 4}) {
      Data().S_T_Exp_Data.At(next).ItemKey = Index_Dia;
      Data().S_T_Exp_Data.At(next).ItemCount = 5;
    }
  }
  void LandFor(int exp) {
    Land([exp](Struct_Fish& fish) {
      fish.FishSize = 10;
      fish.Exp = exp;
      // With the bonuses at zero, the fish brings exactly the experience the test asks for.
      fish.BoosterExp = fish.SetExp = fish.PremiumExp = fish.ChPropretyExp = 0;
    });
  }
  LevelUpCard& Card() { return *The<LevelUpCard>(); }
  int64_t Needed(int level) { return Data().S_T_Exp_Data.At(level).Exp; }
  void WatchUntilGained() {
    WatchUntil([this] { return Card().OpenFlg; });
  }
};

TEST_F(ALevel, FillsTheOldOnesBarBeforeItsOwnBegins) {
  Enter(3);
  // Exactly what level 4 needs, so nothing is left over and its own bar has to begin at 0.
  LandFor(static_cast<int>(Needed(4)));
  const Bar& bar = Result().Host().Part<Bar>("Windows/Info/Level/Bar");
  // The bar nearly full must still belong to level 3; only after that may the number change.
  WatchUntil([&] { return bar.Value() > 0.9f; });
  EXPECT_EQ(Read(window + "Info/Level/Count"), "Lv3");
  Run(0.2f);
  EXPECT_EQ(Read(window + "Info/Level/Count"), "Lv4");
  EXPECT_EQ(bar.Value(), 0);
}

// Diamonds come at once, a box by mail.
TEST_F(ALevel, BringsItsRewardOnceHoweverOftenThePlayerTaps) {
  Enter(3);
  const int points = Data().MyChPropertyData.PointCount;
  LandFor(static_cast<int>(Needed(4) * 5));
  WatchUntilGained();
  EXPECT_EQ(Data().MyProfileData.Level, 4);
  // If the level needs 100, the fish brings 500: 100 are spent, and the 400 left are cut to 99,
  // just short of another level.
  EXPECT_EQ(Data().MyProfileData.Exp, Needed(4) - 1) << "one level at a time";
  EXPECT_EQ(Data().MyChPropertyData.PointCount, points + 1);
  EXPECT_EQ(Data().MyProfileData.System_Guide, 0) << "by now the player knows how to land a fish";
  EXPECT_TRUE(Shows(window + "LevelUp/Windows/Alone"))
      << "and is told why nothing shows it any more";
  Run(0.5f);
  // This early tap only hurries the card to its end, with the rewards at full size; it takes a
  // second one to close it.
  Tap(window + "LevelUp/Windows/Btn_Close");
  Run(0.3f);
  EXPECT_TRUE(Card().OpenFlg) << "nobody misses what a level brings";
  EXPECT_EQ(Card().Host().Part("Windows/Rewards").Scale().x, 1);
  EXPECT_EQ(Data().MyProfileData.Dia, 5);
  // Held and shown differ on purpose until the card closes: 5 in the purse, 0 on the counter.
  EXPECT_EQ(CommonScr::Shown(PriceType::Dia), 0);
  Tap(window + "LevelUp/Windows/Btn_Close");
  Card().Btn_Close();
  EXPECT_EQ(CommonScr::Shown(PriceType::Dia), 5);
  Watch();
  Tap(window + "Buttons/BtnSell");
  Run(0.3f);
  Tap(window + "Question/Windows/Frame/Btn_Yes");
  Run(0.5f);
  EXPECT_EQ(Data().MyProfileData.Dia, 5);

  // Enter left row 10 alone, so this level brings the table's own reward, which comes as a mail.
  Data().MyProfileData.Level = 9;
  LandFor(static_cast<int>(Needed(10)));
  WatchUntilGained();
  Run(3.5f);
  Tap(window + "LevelUp/Windows/Rewards/Icons/1");  // what is that?
  Run(0.3f);
  Tap(window + "LevelUp/Windows/RewardInfo/Windows/Frame/Btn_Exit");
  Run(0.3f);
  Tap(window + "LevelUp/Windows/Btn_Close");
  ASSERT_EQ(Data().MyMailBox.Count(), 1);
  const Struct_MailBox& mail = Data().MyMailBox.begin()->second;
  EXPECT_EQ(mail.ItemKey, 3043);
  EXPECT_EQ(mail.Type, 7);
  EXPECT_EQ(Faults(), "");
}

// An older version gave a level's reward only when its card was closed.
TEST_F(ALevel, OwesWhatAnOlderGameHadNotGivenYet) {
  Enter(2);
  const int points = Data().MyChPropertyData.PointCount;
  for (int owed : {2, 1, 0}) {
    Data().MyProfileData.OwedReward() = owed;
    CommonScr::GiveOwedLevelReward();
    // The second call must find the debt paid. Of six calls only two give diamonds, 5 each, which
    // makes the 10 below.
    CommonScr::GiveOwedLevelReward();
  }
  EXPECT_EQ(Data().MyChPropertyData.PointCount, points + 1);
  EXPECT_EQ(Data().MyProfileData.Dia, 10);
}

TEST_F(ALevel, EndsAtTheHighestWithExperienceToSpend) {
  const auto highest = [this] { return Data().S_T_PlayInfo_Data.PlayMaxLevel; };
  Enter(1);
  Data().MyProfileData.Level = highest();
  Data().MyProfileData.SurplusExp() = 5;
  LandFor(70);
  Watch();
  EXPECT_EQ(Data().MyProfileData.Level, highest());
  EXPECT_EQ(Data().MyProfileData.Exp, 0);
  // At the highest level nothing goes to the bar: the fish's 70 join the 5 already there.
  EXPECT_EQ(Data().MyProfileData.SurplusExp(), 75);
}

// With SHOTS=1 it leaves its pictures on all screens and in all languages.
TEST_F(ALevel, LooksLikeACelebration) {
  if (!std::getenv("SHOTS")) GTEST_SKIP();
  Enter(1);
  constexpr int levels[] = {23, 9, 55, 19};
  for (int language = 1; language <= 4; language++) {
    Language(language);
    Data().MyProfileData.Level = levels[language - 1];
    // The level is set afresh each time and the fish brings just what the next one needs, so every
    // language shows one level gained.
    LandFor(static_cast<int>(Needed(levels[language - 1] + 1)));
    WatchUntilGained();
    const std::string name = "level-" + std::to_string(language);
    if (language == 1) {
      Run(0.4f);
      Shot(name + "-begins");
    }
    Run(3.6f);
    Shot(name);
    // One language opens the info on a reward of this level, the others on one of those listed as
    // next.
    Tap(window + "LevelUp/Windows/Rewards/Icons/" + (language == 4 ? "1" : "Next/2"));
    Run(0.3f);
    Shot(name + "-info");
    Card().Btn_Close();
    Watch();
    Result().OpenWindows(false);
    Run(0.5f);
  }
}
