/*
 * Checks the offer of another try after a lost fight: its price, the single payment, the countdown
 * back to Landing, and the way back to Watching for those who decline. The fixture builds a fish
 * with fixed prices and opens the window as after a failure; OfferAgain repeats that last part, so
 * that a test can change the count of tries bought and see new prices.
 */
#include "engine/widgets/bar.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_fish.hpp"
#include "landing/ui_retry_windows.hpp"

class Retries : public AtTheWater {
 protected:
  void Offer(int diamonds) {
    Enter(1, 1);
    Cast(1);
    The<FishingMain>()->BobPoint_Index = 1;
    The<Fishing_Rod_Landing>()->CreateFishData(1, false);
    Data().MyProfileData.Dia = diamonds;
    // Each try bought adds 5 to both prices, up to 30. After three, 10 becomes 25 and 15 becomes
    // 30; after four the dearer one would be 35 and stays at 30.
    Data().S_T_PlayInfo_Data.RetryAddDia = 5;
    Data().S_T_PlayInfo_Data.RetryMaxDia = 30;
    // Written over the fish that CreateFishData has drawn, and before the window opens, so that
    // prices and strength don't depend on chance.
    auto& fish = The<Fishing_Rod_Landing>()->Fish_Data;
    fish.FishKey = 70001;
    fish.NameId = 500;
    fish.FishSize = 32;
    fish.FishGrade = 4;
    fish.PrefabName = "F_1";
    fish.RetryNorGem = 10;
    fish.RetrySpGem = 15;
    OfferAgain();
  }
  void OfferAgain() {
    The<FishingMain>()->FishingMode = Struct_FishingMode::Fail;
    Window().OpenWindows(true);
    Run(0.3f);
  }
  UI_RetryWindows& Window() { return *The<UI_RetryWindows>(); }
  int64_t Diamonds() { return Data().MyProfileData.Dia; }
  Struct_FishingMode Mode() { return The<FishingMain>()->FishingMode; }

  const std::string frame = "UI_RetryWindows/Windows/Frame/";
  const std::string yes = "UI_RetryWindows/Windows/Confirm/Windows/Frame/Btn_Yes";
};

TEST_F(Retries, ArePaidOnceAndTheFightGoesOnAfterThreeSeconds) {
  Offer(12);
  Shot("retry-offer");
  Tap(frame + "Btn_Normal");
  Run(0.3f);
  Shot("retry-question");
  EXPECT_EQ(Read("UI_RetryWindows/Windows/Confirm/Windows/Frame/Desc"),
            "The fish comes back at 95% strength.\n[FBCF08]Diamonds 10[-] - one more try?");
  The<UI_Fish>()->Set_UI_Fish_Tension(1);  // as the fight was lost
  Vec2 button{132, -70};
  TapAt(button);
  // The second tap on the same spot must not pay again: 12 diamonds less one price of 10 leave 2,
  // and one try is counted.
  TapAt(button);
  EXPECT_EQ(Diamonds(), 2);
  EXPECT_EQ(Window().RetryCount, 1);
  EXPECT_EQ(Window().RetryHp, 5);
  EXPECT_EQ(Mode(), Struct_FishingMode::Retry);
  Run(0.5f);
  Shot("retry-count");
  const Object& line = *game->engine.tree.Find("UI_Fish/Windows/FishInfo/Card/Bars/Tension/Bar");
  // The bar was filled before the payment, so 0 here shows that it was emptied for the new try.
  EXPECT_EQ(line.Get<Bar>()->Value(), 0);
  // Brings the wait to 2.7 seconds, still in Retry; the half second after it makes 3.2 and passes
  // the three-second mark.
  Run(2.2f);
  EXPECT_EQ(Mode(), Struct_FishingMode::Retry);
  Run(0.5f);
  EXPECT_EQ(Mode(), Struct_FishingMode::Landing);
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(Retries, CostMoreEachTimeUpToAPriceAndWeakenTheFishMore) {
  Offer(1000);
  struct Case {
    int bought, normal, special;
    float weaker, much_weaker;
  };
  // In these rows the cheaper try weakens the fish by 5 percent and 5 more for each one bought,
  // held at 30 from the sixth. The dearer one starts at 15 and goes on rising, to 50 after seven.
  for (auto [bought, normal, special, weaker, much_weaker] :
       {Case{0, 10, 15, 5, 15}, Case{3, 25, 30, 20, 30}, Case{4, 30, 30, 25, 35},
        Case{6, 30, 30, 30, 45}, Case{7, 30, 30, 30, 50}}) {
    Window().RetryCount = bought;
    OfferAgain();
    EXPECT_EQ(Window().RetryNorGem, normal);
    EXPECT_EQ(Window().RetrySpGem, special);
    EXPECT_EQ(CommonScr::Get_RetryHp(bought, 2), weaker);
    EXPECT_EQ(CommonScr::Get_RetryHp(bought, 3), much_weaker);
  }
}

TEST_F(Retries, WhoCannotPayOrWillNotGoesBackToTheOtherRods) {
  // One diamond short of the price of 10, so the tap has to lead to the NotEnough window and leave
  // the 9 untouched.
  Offer(9);
  Tap(frame + "Btn_Normal");
  Run(0.3f);
  Shot("retry-poor");
  Tap("UI_RetryWindows/Windows/NotEnough/Windows/Frame/Btn_No");
  Run(0.3f);
  Tap(frame + "Btn_GiveUp");
  EXPECT_EQ(Mode(), Struct_FishingMode::Watching);
  EXPECT_FALSE(Window().OpenFlg);
  EXPECT_EQ(Diamonds(), 9);
}
