/*
 * Follows a strike from the bite to the result: its grade by the clock, the damage it does, the
 * guide and banners on the screen, and what it uses up. The fixture casts two rods, looks at the
 * first bob and keeps fish from biting by chance; MeetBite then starts a bite by hand and WaitFor
 * steps to a moment within it. Grades and damage are also checked directly, without a bite.
 */
#include "landing/strike.hpp"

#include "catch_results/ui_result_windows.hpp"
#include "data/define_data.hpp"
#include "engine/widgets/sprite.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_landing.hpp"
#include "rules/bag_trade.hpp"
#include "rules/rod_sets.hpp"

class Strikes : public AtTheWater {
 protected:
  // The limit that a base of 0.9 gives before any perfect strike has been made.
  static constexpr float perfect_from = 0.894f;

  // No fish comes by itself, and the player looks at a bob.
  void LookAtQuietBob() {
    // Set before Enter, so that the scene starts with this limit already in force.
    DefineData::instance->Debug_PerfactTime = perfect_from;
    Enter(1, 2);
    Data().S_T_PlayInfo_Data.PreSignProb = 0;
    Data().S_T_PlayInfo_Data.PresigTry[1] = {9, 10};
    // The second rod matters to the test that loses the first one, which checks that the other
    // stays cast.
    Cast(2);
    Run(5);
    TapInTheWorld("Fishing_Bob/Windows/1");
    Run(0.8f);
  }
  void MeetBite() {
    LookAtQuietBob();
    The<Fishing_Bob2>()->Bob_Animation(1, true);
    Frames(1);
  }
  // The assertion ends the wait if the bite stops before the clock gets there, which could
  // otherwise loop for ever. It leaves only this helper, and the test itself goes on.
  void WaitFor(float clock) {
    while (The<Fishing_Bob2>()->Get_BobSignTime(1) < clock) {
      ASSERT_TRUE(The<Fishing_Bob2>()->Get_BosSingFlg(1));
      Frames(1);
    }
  }
  // Paths here start inside the Windows part of UI_Landing, so callers name "Guide" and not the
  // full path from the root.
  bool Shows(const std::string& part) {
    return The<UI_Landing>()->Host().Part("Windows/" + part).Shown();
  }
};

TEST_F(Strikes, AreGradedByTheirTime) {
  LoadEverything();
  struct Case {
    float clock;
    bool bite;
    Catch_Type grade;
  };
  // The cases sit right at the borders: the lower limit belongs to the better grade, 1 is already
  // too late, and without a bite the strike is too early.
  for (auto [clock, bite, grade] :
       {Case{0, false, Catch_Type::Fast_Fail}, Case{0, true, Catch_Type::Normal},
        Case{0.599f, true, Catch_Type::Normal}, Case{0.6f, true, Catch_Type::Good},
        Case{0.893f, true, Catch_Type::Good}, Case{0.894f, true, Catch_Type::Perfact},
        Case{0.999f, true, Catch_Type::Perfact}, Case{1, true, Catch_Type::Slow_Fail}})
    EXPECT_EQ(GradeStrike(clock, perfect_from, bite), grade) << clock << " " << bite;
  // Digits beyond the thousandths are cut off, not rounded: 0.12399 gives 0.123. A value that is
  // already whole, such as 0.894, must not slip to 0.893 through float inexactness.
  EXPECT_EQ(InThousandths(0.12399f), 0.123f);
  EXPECT_EQ(InThousandths(0.894f), 0.894f);
}

TEST_F(Strikes, CostTheFishWhatTheRodTheHookAndTheMomentMakeOfIt) {
  Enter(1, 1);
  Cast(1);
  Data().S_T_FormaulaValue_Data.CriticalBonus = 2;
  Data().S_T_FishRod_Data.At(CommonScr::Get_UserItemKey(FishItemType::Rod, 1)).CriticalDmg = 50;
  // 1000 makes a tenth here, the last part of the sum below, so this column counts in
  // ten-thousandths.
  Data().S_T_FishHook_Data.At(CommonScr::Get_UserItemKey(FishItemType::Hook, 1)).HokHpMinusPer =
      1000;
  StrikeBlow blow{.grade = Catch_Type::Good, .point = 1, .attack = 100};
  EXPECT_EQ(blow.Damage(), 400);  // 200 + 50, half as much again, and a tenth
  blow.rod_sets = 10;
  blow.booster = 50;
  // The rod sets add a tenth to the 400, which makes 440, and the booster half of that again.
  EXPECT_EQ(blow.Damage(), 660);
  // The 250 now counts double, and with the hook's 25 that is 525. The sets bring it to 578 and
  // the booster to 867.
  blow.grade = Catch_Type::Perfact;  // 525 and 53, which is rounded up
  EXPECT_EQ(blow.Damage(), 867);
}

TEST_F(Strikes, TheRingClosesOnTheBobAndThePlayerStrikesInTime) {
  MeetBite();
  WaitFor(0.3f);
  EXPECT_TRUE(Shows("Guide") && Shows("Guide/Wait"));
  Shot("strike-wait");
  // 0.9 lies between the perfect limit of 0.894 and the end at 1, so the tap that follows has to
  // be graded perfect.
  WaitFor(0.9f);
  EXPECT_TRUE(Shows("Guide") && Shows("Guide/Hit"));
  Shot("strike-now");
  Tap("UI_Landing/Windows/Btn_Catching/Button");
  EXPECT_EQ(The<UI_Landing>()->CatchType, Catch_Type::Perfact);
  EXPECT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Landing);
  EXPECT_FALSE(Shows("Guide"));
  EXPECT_FALSE(Shows("Btn_Catching"));
  EXPECT_FALSE(The<FishingMain>()->IsCast(1));
  Run(0.3f);
  EXPECT_TRUE(Shows("Banners/Excellent"));
  Shot("strike-perfect");
  Run(2);
  EXPECT_FALSE(Shows("Banners/Excellent"));
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

// Also if another rod is still being cast.
TEST_F(Strikes, WhoNeverStrikesSeesTheWholeWaterAgain) {
  for (auto meanwhile : {Struct_FishingMode::Watching, Struct_FishingMode::Casting}) {
    Restart();
    MeetBite();
    The<FishingMain>()->FishingMode = meanwhile;
    const auto& bobs = *The<Fishing_Bob2>();
    // Nobody strikes, so this runs until the bite ends by itself; while it lasts its clock may not
    // go past 1.
    while (bobs.Get_BosSingFlg(1)) {
      ASSERT_LE(bobs.Get_BobSignTime(1), 1) << "whoever strikes now is too late";
      Frames(1);
    }
    EXPECT_FALSE(Shows("Btn_Catching"));
    EXPECT_FALSE(Shows("Guide"));
    Run(1);
    EXPECT_FALSE(The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg);
  }
}

// The bag opens between the bite and the strike, so neither helps: to put a booster on only then,
// nor to take it off.
TEST_F(Strikes, UseUpTheBoostersThatTheFishCountsIn) {
  for (bool on_at_the_bite : {true, false}) {
    SCOPED_TRACE(on_at_the_bite);
    Restart();
    LookAtQuietBob();
    auto& booster = Data().MyItemData.At(Use(FishItemType::Booster));
    // Set before the bite and turned round after it, so the two states differ and it shows which
    // of them counts: the one at the bite.
    booster.UseFlg = on_at_the_bite;
    The<Fishing_Bob2>()->Bob_Animation(1, true);
    // Read after the bite but before the strike, since the booster is used up by the strike. The
    // flag counts as 1 or 0 in the subtraction further down.
    const int before = booster.Count;
    booster.UseFlg = !on_at_the_bite;
    Tap("UI_Landing/Windows/Btn_Catching/Button");
    ASSERT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Landing);
    EXPECT_EQ(The<Fishing_Rod_Landing>()->Fish_Data.BoosterExp > 0, on_at_the_bite);
    EXPECT_EQ(booster.Count, before - on_at_the_bite);
    // Goes straight to the result without playing the fight, as only the boosters listed there are
    // of interest.
    for (auto mode : {Struct_FishingMode::RisingView, Struct_FishingMode::Result})
      The<FishingMain>()->SetFishingMode(mode);
    Run(2);
    const Object& shown = The<UI_ResultWindows>()->Host().Part("Windows/Info/Boosters/4");
    EXPECT_EQ(shown.Shown() && !shown.Get<Sprite>()->Picture().empty(), on_at_the_bite);
  }
}

// What the player gets next takes its place in the bag.
TEST_F(Strikes, TakeNothingInPlaceOfABoosterThatWasSoldMeanwhile) {
  LookAtQuietBob();
  const int place = Use(FishItemType::Booster);
  The<Fishing_Bob2>()->Bob_Animation(1, true);
  CommonScr::Sell(place);
  CommonScr::Item_Buy(PriceType::None, FirstItem(FishItemType::Costume), 1, false, false);
  // Makes sure that the new item really took over the key of the one sold; otherwise the last
  // check would prove nothing.
  ASSERT_TRUE(Data().MyItemData.Holds(place));
  Tap("UI_Landing/Windows/Btn_Catching/Button");
  EXPECT_EQ(Data().MyItemData.At(place).Count, 1);
}

// With the guide switched off nothing covers the water.
TEST_F(Strikes, TooEarlyLosesTheRodAndNoMore) {
  LookAtQuietBob();
  Data().MyProfileData.System_Guide = 0;
  Tap("UI_Landing/Windows/Btn_Catching/Button");
  EXPECT_EQ(The<UI_Landing>()->CatchType, Catch_Type::Fast_Fail);
  EXPECT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Watching);
  EXPECT_FALSE(The<FishingMain>()->IsCast(1));
  EXPECT_TRUE(The<FishingMain>()->IsCast(2));
  Run(0.3f);
  Shot("strike-early");
}

TEST_F(Strikes, TheWordsForOneDontCutShortTheNextOnes) {
  Enter();
  The<UI_Landing>()->OpenCatching_Miss(true);
  Run(1.5f);
  The<UI_Landing>()->OpenCatching_LandingFail_Zero(true);
  // Four seconds after the first banner, but only 2.5 after the second, which must still be there.
  // The closing of the first may not take the second with it; that one goes within 3.5 seconds of
  // its own.
  Run(2.5f);
  EXPECT_TRUE(Shows("Banners/LandingFail_Zero"));
  Run(1);
  EXPECT_FALSE(Shows("Banners/LandingFail_Zero"));
}
