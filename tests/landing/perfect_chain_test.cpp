/*
 * Checks the chain of perfect strikes: how the time for the next one follows from the number made
 * so far, and what the seventh brings. The first test goes through the limits by arithmetic, the
 * second plays a chain up to its end with a booster in use and looks at the fish that comes of it.
 */
#include "fishing_scene/at_the_water.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_perfect_cham.hpp"
#include "rules/fish.hpp"

// A strike is timed in whole thousandths of the bite, and one at the very limit counts.
TEST_F(AtTheWater, EachPerfectStrikeMakesTheNextAThousandthHarder) {
  Enter();
  auto& chain = *The<UI_PerfectCham>();
  for (int hardest : {500, 550, 600, 800, 850, 900}) {
    Data().S_T_PlayInfo_Data.Casting_Excellent_Time = float(hardest) / 1000;
    // With 900 the limit runs from 0.894 with no strike made to 0.900 after six. The expected
    // value is reckoned in whole thousandths and divided once, because the comparison is exact and
    // adding up float steps could miss it.
    for (chain.PerfecChamCount = 0; chain.PerfecChamCount < 7; chain.PerfecChamCount++)
      EXPECT_EQ(chain.Get_PerfectMaxTime(),
                static_cast<float>((hardest - 6 + chain.PerfecChamCount) / 1000.0))
          << hardest << " after " << chain.PerfecChamCount;
  }
}

TEST_F(AtTheWater, TheSeventhPerfectStrikeBringsABigHitAndBeginsANewChain) {
  Enter();
  Run(2.1f);
  auto& chain = *The<UI_PerfectCham>();
  auto& fish = The<Fishing_Rod_Landing>()->Fish_Data;
  The<FishingMain>()->BobPoint_Index = 1;
  for (int strike = 1; strike <= 6; strike++) chain.Set_AddPerfacChamCount();
  EXPECT_EQ(fish.BigHitFlg, 0);
  chain.OpenPerfectCham(1, true);
  EXPECT_EQ(Read("UI_PerfectCham/Windows/ZoomOut/Number/Count"), "6");
  Run(0.2f);
  Shot("perfect-chain");
  Tap("UI_PerfectCham/Windows/ZoomOut");
  Run(0.3f);
  Shot("perfect-chain-message");
  chain.OpenPerfectCham(2, false);
  Run(0.3f);
  Shot("perfect-chain-bob");
  EXPECT_EQ(Read("UI_PerfectCham/Windows/Time/Count"), "0.000 / 0.900");
  auto& booster = Data().MyItemData.At(Use(FishItemType::Booster));
  booster.Count = 1;
  // Takes the only booster before the strike is made, and the fish must count it in although none
  // is left in the bag.
  The<FishingMain>()->Check_BoosterItem();
  EXPECT_EQ(booster.Count, 0);
  chain.Set_AddPerfacChamCount();
  EXPECT_GT(fish.BoosterExp, 0);
  EXPECT_EQ(chain.PerfecChamCount, 0);
  EXPECT_EQ(fish.BigHitFlg, 1);
  // The fish in the water has to follow the new data, so its scale is compared with the one worked
  // out from key and size.
  const Object& swimming = *The<Fish>()->Host().ChildAt(0);
  EXPECT_EQ(swimming.Scale(), CommonScr::Get_Fish3DObjScale(fish.FishKey, fish.FishSize));
}
