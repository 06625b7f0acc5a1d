/*
 * Plays a catch as the player sees it, from the landing through the result window to the sale,
 * with real taps on its buttons. The first test follows gold, experience, missions and the signal
 * for a cloud save; the second lets one sale complete a daily, a world and a special mission and
 * waits for their messages. Both need Watch before the first tap and a short Run before the
 * question is answered.
 */
#include "catch_fixture.hpp"
#include "data/texts.hpp"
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
  // The record follows from the landing: 100 / 4 + 1 = 26. The combo is added below from the
  // table, multiplied by the three hits.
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

  // Created after the landing, so what it hears comes from the sale.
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

// All families of missions count a sale in the same moment; then the player sees one after the
// other.
TEST_F(ACatch, CompletesSeveralMissionsAtOnceAndTellsThemAll) {
  constexpr int daily = 9, world = 900;
  ComeFromTheStart();
  Enter();
  // One sale is enough to complete it, and the same row serves all three families.
  const Struct_S_T_Mission sale{.Key = daily, .Condition_1 = Deed::Sold, .Condition_6 = 1};
  Data().S_T_MissionDay.Set(daily, sale);
  Data().S_T_MissionSpecial.Set(daily, sale);
  Data().MyMissionWorld.Clear();
  Data().MyMissionWorld.Set(world, sale);
  Data().MyDailyMission.Set(1, {.Day = day, .MissionKey = daily});
  Data().MySpecialMission.Set(1, {.Day = day, .MissionKey = daily});
  Land();
  Watch();
  Tap(window + "Buttons/BtnSell");
  Run(0.3f);
  Tap(window + "Question/Windows/Frame/Btn_Yes");
  EXPECT_EQ(Data().MyDailyMission.At(1).Mission_Complete, 1);
  EXPECT_EQ(Data().MyMissionWorld.At(world).Add_CompleteFlg, 1);
  EXPECT_EQ(Data().MySpecialMission.At(1).Mission_Complete, 1);
  for (int family : {5057, 5058, 5422}) {
    // A message is read half a second into its turn and gets three seconds in all, so the next
    // loop meets the next one.
    Run(0.5f);
    EXPECT_EQ(Read("DontDestroy/Camera/Mission/1/TypeText"), CommonScr::Get_Language_Data(family));
    Run(2.5f);
  }
  EXPECT_FALSE(Shows("DontDestroy/Camera/Mission"));
}
