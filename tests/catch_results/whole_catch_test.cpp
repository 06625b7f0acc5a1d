#include "catch_fixture.hpp"
#include "landing/ui_fish.hpp"
#include "missions_that_count.hpp"
#include "rules/news.hpp"

namespace {

struct Listener : Component {
  Listener() {
    News::instance->game_changed.Reach(*this, [this] { heard++; });
  }
  int heard = 0;
};

}  // namespace

// From the landing to the sale. Each amount is another, so that none can stand in for one that is
// missing.
TEST_F(ACatch, IsPaidAndCountedAllTheWayToItsSale) {
  constexpr int landing = 100, record = 26, sale = 5000, exp = 7, hits = 3;
  ComeFromTheStart();
  Enter();
  const MissionsThatCount missions;
  const auto& profile = Data().MyProfileData;
  const int combo = static_cast<int>(Data().S_T_PlayInfo_Data.ComboGlod * hits);
  ASSERT_GT(combo, 0);
  The<UI_Fish>()->DoubleCount = hits;
  const int64_t before = profile.Gold;
  Land([](Struct_Fish& fish) {
    fish.FishSize = 10;
    fish.LandingRewardGold = landing;
    fish.SellMoney = sale;
    fish.Exp = exp;
    fish.BoosterRewardGold = fish.SetGold = fish.PremiumGold = fish.ChPropretyGold = 0;
    fish.BoosterExp = fish.SetExp = fish.PremiumExp = fish.ChPropretyExp = 0;
  });
  Watch();
  EXPECT_EQ(profile.Gold - before, landing + record + combo);
  EXPECT_EQ(profile.Exp, exp);

  const Listener cloud;
  Tap(window + "Buttons/BtnSell");
  Run(0.3f);
  Tap(window + "Question/Windows/Frame/Btn_Yes");
  EXPECT_EQ(profile.Gold - before, landing + record + combo + sale);
  EXPECT_GT(cloud.heard, 0) << "worth a cloud save";
  EXPECT_EQ(missions.Counted(Deed::Caught), 1);
  EXPECT_EQ(missions.Counted(Deed::Sold), 1);
  EXPECT_EQ(missions.Counted(Deed::Released), 0);
  EXPECT_EQ(Faults(), "");
}
