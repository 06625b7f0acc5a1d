/*
 * Follows bobs through nibbles, bites, calls, strikes and misses, and checks that one place
 * doesn't disturb another. Tests usually cast some rods, wait in scene time for a sign and then
 * compare the state of the places. Luck is narrowed through the play tables or scripted draw by
 * draw, and some signs are started by hand. The same place number leads to the bob, its cradle,
 * its marker and its fish; with two rods, 3 minus one place is the other.
 */
#include "fishing_scene/fishing_bob.hpp"

#include "bag/ui_mybag_windows.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "fishing_scene/at_the_water.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "rules/scene_answers.hpp"

class FishingBobs : public AtTheWater {
 protected:
  // In seconds.
  template <class Condition>
  float Wait(Condition condition) {
    // Runs single frames until the condition holds and returns the scene time that took. After 60
    // s it gives up without failing, so callers have to check the time or the state themselves.
    // Scene time must be running, or the limit is never reached.
    constexpr float longest = 60;
    double begin = game->engine.time.scene;
    auto passed = [&] { return float(game->engine.time.scene - begin); };
    while (!condition() && passed() < longest) Frames(1);
    return passed();
  }
  const Struct_BobData& Bob(int place) { return The<Fishing_Bob2>()->BobData_Dic.At(place); }
  bool Nibbles() {
    const auto& bobs = The<Fishing_Bob2>()->BobData_Dic;
    return std::any_of(bobs.begin(), bobs.end(), [](auto& bob) { return bob.second.PreSign; });
  }
  // Reports each error as a failure of its own, so that its text shows and not just the number.
  void ExpectNoErrors() {
    EXPECT_EQ(Log::ErrorCount(), 0);
    for (const auto& line : Log::Lines())
      if (line.level == Log::Level::Error) ADD_FAILURE() << line.text;
  }
};

TEST_F(FishingBobs, TwelveLieOnTheWaterAndEachCanBeTapped) {
  Enter(1, 12);
  Cast(12);
  Run(0.3f);
  Shot("bobs-landing");
  Run(5);
  Shot("bobs-twelve");
  The<Fishing_Bob2>()->Bob_Animation(5, false);
  The<Fishing_Bob2>()->Bob_Animation(3, true);
  Run(0.3f);
  Shot("bobs-bite");
  for (int place = 1; place <= rod_places; place++) {
    // The first tap brings the camera near and a second on the same bob sends it back, so each
    // place starts from the wide view.
    TapInTheWorld("Fishing_Bob/Windows/" + std::to_string(place));
    EXPECT_TRUE(The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg);
    EXPECT_EQ(The<FishingMain>()->BobPoint_Index, place);
    Run(1);
    if (place == 5) Shot("bobs-near");
    Tap("Fishing_Bob/Windows/" + std::to_string(place));
    Run(1);
    EXPECT_FALSE(The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg);
  }
  ExpectNoErrors();
}

// Two nibbles and a bite for each bob. They come whenever so many visits have passed, and a visit
// takes 4 frames, one where there is no bob. So one bob has every signal to itself, more share
// them.
TEST_F(FishingBobs, BitesComeAsOftenAsTheTablesSay) {
  struct Case {
    int rods;
    float seconds;  // from the first nibble to the first bite
  };
  // The last factor is the mean number of frames per visit over 12 places. One bob makes a round
  // of 4 + 11 = 15 frames; four make 4 * 4 + 8 = 24, which is 6 for each; twelve make 48, which is
  // 4 for each. A single rod thus takes 2 * 12 * 15 / 35, about 10.3 s.
  for (auto [rods, seconds] :
       {Case{1, 2 * 12 * 15 / 35.0f}, Case{4, 8 * 17 * 6 / 35.0f}, Case{12, 8 * 21 * 4 / 35.0f}}) {
    SCOPED_TRACE(rods);
    Restart();
    Enter(1, rods);
    auto& rules = Data().S_T_PlayInfo_Data;
    // Takes chance out of the timing: a nibble comes whenever one is due, the waits have equal
    // ends, and {2, 3} can only give 2, its upper end being left out.
    rules.PreSignProb = 10000;
    rules.PreTimeDis[1] = {2.9f, 2.9f};
    rules.PreTimeDis[2] = {4.3f, 4.3f};
    rules.PreTimeDis[3] = {5.7f, 5.7f};
    for (int crowd = 1; crowd <= 3; crowd++) rules.PresigTry[crowd] = {2, 3};
    Cast(rods);
    Wait([&] { return Nibbles(); });
    EXPECT_NEAR(Wait([&] { return The<Fishing_Bob2>()->Get_Sign(); }), seconds, 0.3f);
    ExpectNoErrors();
  }
}

TEST_F(FishingBobs, LuckDecidesOnNibblesAndAfterTwoOfThemOnABite) {
  struct Case {
    int stage;
    int nibbles;  // so far
    std::initializer_list<int> luck;
    bool nibble, bite;
  };
  constexpr int big_fish_stage = 5;
  // The first draw decides on a nibble, below 5000 at stage 1 and below 7000 at the other. If it
  // fails after two nibbles, a second draw decides on the bite: 5000 and then 2624 bites, 5000 and
  // then 2625 doesn't. With one nibble so far there is no second draw, hence the single number.
  const Case cases[] = {{1, 2, {4999}, true, false},
                        {1, 2, {5000, 2625}, false, false},
                        {1, 2, {5000, 2624}, false, true},
                        {1, 1, {5000}, false, false},
                        {big_fish_stage, 2, {6999}, true, false},
                        {big_fish_stage, 2, {7000, 700}, false, false},
                        {big_fish_stage, 2, {7000, 699}, false, true}};
  for (const Case& now : cases) {
    SCOPED_TRACE(&now - cases);
    Restart();
    Enter(now.stage, 1);
    // Puts the number of nibbles that would bring a bite anyway out of reach, so that only luck
    // can cause one here.
    Data().S_T_PlayInfo_Data.PresigTry[1] = {9, 10};
    Cast(1);
    auto& bob = The<Fishing_Bob2>()->BobData_Dic.At(1);
    Wait([&] { return !bob.AnimationFlg; });
    bob.AnimationFlg = true;  // keeps it quiet until luck is due
    bob.PresigTryCount = now.nibbles;
    Run(16);
    bob.AnimationFlg = false;
    game->engine.random.ScriptInts(now.luck);
    // One full round with a single bob, 4 + 11 frames, so luck is asked just once before the
    // result is read.
    constexpr int one_visit = 15;
    Frames(one_visit);
    EXPECT_EQ(bob.PreSign, now.nibble);
    EXPECT_EQ(bob.Sign, now.bite);
    ExpectNoErrors();
  }
}

TEST_F(FishingBobs, TheFifthRodIsTheFirstAmongMore) {
  Enter(1, 5);
  // The two ranges don't overlap, so the number tells which one was used. Each bob draws by the
  // rods out when it is set: the fourth still gets 2, the fifth gets 7.
  Data().S_T_PlayInfo_Data.PresigTry[1] = {2, 3};
  Data().S_T_PlayInfo_Data.PresigTry[2] = {7, 8};
  Cast(5);
  EXPECT_EQ(Bob(4).PresigTryMaxCount, 2);
  EXPECT_EQ(Bob(5).PresigTryMaxCount, 7);
}

TEST_F(FishingBobs, AMissedBiteCostsTheRodAndFreesThePlace) {
  Enter(1, 2);
  Cast(2);
  Wait([&] { return The<Fishing_Bob2>()->Get_Sign(); });
  const int place = The<Fishing_Bob2>()->RealSignBobIndex, other = 3 - place;
  // Nobody strikes, so the bite has to run out by itself, and bob and rod go with it.
  EXPECT_LT(Wait([&] { return !Bob(place).Flg; }), 8);
  EXPECT_FALSE(Bob(place).Obj);
  EXPECT_FALSE(The<CradleRod>()->RodAt(place));
  EXPECT_TRUE(Bob(other).Flg && The<CradleRod>()->RodAt(other));
  EXPECT_EQ(Data().MyProfileData.BitesMissed(), 1);
  const std::string marker = "CastingPoint/" + std::to_string(place);
  EXPECT_FALSE(game->engine.tree.Find(marker));
  // The place isn't free at once: its marker is still missing right after the loss and is back 2.1
  // s later.
  Run(2.1f);
  EXPECT_TRUE(game->engine.tree.Find(marker));
  Wait([&] { return The<Fishing_Bob2>()->Get_Sign(); });
  EXPECT_TRUE(Bob(other).Sign) << "the others go on";
  ExpectNoErrors();
}

TEST_F(FishingBobs, WhoLooksOnWithoutStrikingIsToldThatItIsTooLate) {
  Enter(1, 1);
  Cast(1);
  Wait([&] { return The<Fishing_Bob2>()->Get_Sign(); });
  // Unlike in the test before, the player is near the bob when the bite runs out, and so the
  // banner has to tell him.
  TapInTheWorld("Fishing_Bob/Windows/1");
  Wait([&] { return !Bob(1).Flg; });
  EXPECT_TRUE(Shows("UI_Landing/Windows/Banners/Miss"));
  ExpectNoErrors();
}

TEST_F(FishingBobs, ABiteLastsHoweverSoonItFollowsANibble) {
  Enter(1, 3);
  auto& rules = Data().S_T_PlayInfo_Data;
  // Nibbles follow each other closely and a single one comes before the bite, so the bite starts
  // while a nibble may still be ending.
  rules.PreSignProb = 10000;
  rules.PreTimeDis[1] = {0.5f, 0.5f};
  rules.PresigTry[1] = {1, 2};
  Cast(3);
  Wait([&] { return The<Fishing_Bob2>()->Get_Sign(); });
  const int place = The<Fishing_Bob2>()->RealSignBobIndex;
  // Sign may only drop together with the bob. If the end of a nibble cleared it, the bob would
  // still be there and Flg still set.
  Wait([&] { return !Bob(place).Sign; });
  EXPECT_FALSE(Bob(place).Flg) << "the player never struck";
  ExpectNoErrors();
}

TEST_F(FishingBobs, WhoLooksAtOneBobMissesNoBiteElsewhere) {
  Enter(1, 2);
  Cast(2);
  auto bobs = The<Fishing_Bob2>();
  Wait([&] { return bobs->Get_Sign(); });
  const int place = bobs->RealSignBobIndex;
  // Play is held for all but the place looked at. The 10 s are longer than the bite could last if
  // it ran on, and the bob is only scaled to nothing, so that it can return.
  bobs->Set_PlayTime(false, 3 - place);
  Run(10);
  EXPECT_TRUE(Bob(place).Sign);
  EXPECT_EQ(Bob(place).Obj->Scale(), Vec3());
  bobs->Set_PlayTime(true, 3 - place);
  EXPECT_LT(Wait([&] { return !Bob(place).Flg; }), 8) << "it goes on where it stood";
  ExpectNoErrors();
}

// Whether he strikes at once or waits until one bites here, too.
TEST_F(FishingBobs, EachRodHasItsOwnFishWhileAnotherBiteIsOutOfSight) {
  for (bool waits : {false, true}) {
    SCOPED_TRACE(waits);
    Restart();
    Enter(1, 2);
    Cast(2);
    auto& bobs = *The<Fishing_Bob2>();
    // A reference, so it shows the second fish as well once that fight begins.
    const auto& fish = The<Fishing_Rod_Landing>()->Fish_Data;
    Wait([&] { return bobs.Get_Sign(); });
    const int hidden = bobs.RealSignBobIndex, seen = 3 - hidden;
    TapInTheWorld("Fishing_Bob/Windows/" + std::to_string(seen));
    Run(1);
    // With both bobs biting, the strike must go to the one in view and not to the one that bit
    // first.
    if (waits) EXPECT_LT(Wait([&] { return Bob(seen).Sign; }), 60);
    Tap("UI_Landing/Windows/Btn_Catching/Button");
    EXPECT_EQ(The<FishingMain>()->FishingMode, Struct_FishingMode::Landing);
    EXPECT_EQ(fish.Point, seen);
    // Leaves the fight, so that the bite held back at the other place can go on.
    The<FishingMain>()->SetFishingMode(Struct_FishingMode::Watching);
    Run(1);
    ASSERT_TRUE(Bob(hidden).Sign) << "it waited for the player";
    TapInTheWorld("Fishing_Bob/Windows/" + std::to_string(hidden));
    Run(1);
    Tap("UI_Landing/Windows/Btn_Catching/Button");
    EXPECT_EQ(fish.Point, hidden);
    ExpectNoErrors();
  }
}

TEST_F(FishingBobs, ABiteWaitsWhileAWindowIsOpen) {
  Enter(1, 1);
  Cast(1);
  Wait([&] { return The<Fishing_Bob2>()->Get_Sign(); });
  The<UI_Pause>()->OpenWindows(true);
  Run(1);
  const float clock = The<Fishing_Bob2>()->Get_BobSignTime(1);
  // Far longer than any bite lasts: if its clock ran on under the window, the bob would be lost.
  Run(200);
  EXPECT_EQ(The<Fishing_Bob2>()->Get_BobSignTime(1), clock);
  The<UI_Pause>()->OpenWindows(false);
  Run(1);
  EXPECT_GT(The<Fishing_Bob2>()->Get_BobSignTime(1), clock);
  ExpectNoErrors();
}

TEST_F(FishingBobs, AtNightEachBobTakesALightOfTheNight) {
  struct Night : Component, SceneAnswers {
    void Created() override { AnswerAs(*this); }
    std::optional<bool> Get_TimeDay() const override { return false; }
  };
  Enter(1, 3);
  Cast(3);
  const int sticks = Use(FishItemType::KemiNight);
  // Two lights for three bobs: places 1 and 2 use them up and place 3 gets none.
  Data().MyItemData.At(sticks).Count = 2;
  auto night = std::make_unique<Night>();
  // The pointer is moved away in the next line and the host owns the component from then on, so
  // the reference is taken first.
  Night& answers = *night;
  The<FishingMain>()->Host().Attach(std::move(night));
  // Registers the answer. This has to happen before the lights are renewed, or they would still be
  // chosen for the day.
  answers.Created();
  The<Fishing_Bob2>()->Set_Refrash_KemiObj();
  EXPECT_EQ(Data().MyItemData.At(sticks).Count, 0);
  const int kind = Data().MyItemData.At(sticks).ItemKey;
  EXPECT_TRUE(Bob(1).Kemi_StItemKey == kind && Bob(2).Kemi_StItemKey == kind);
  EXPECT_NE(Bob(3).Kemi_StItemKey, kind) << "there was none left";
  The<UI_MybagWindows>()->OpenWindows(true);
  Data().MyItemData.At(sticks).Count = 1;
  // Closing the bag renews the lights, so the refill reaches the third bob without another call.
  The<UI_MybagWindows>()->OpenWindows(false);
  EXPECT_EQ(Bob(3).Kemi_StItemKey, kind) << "refilled in the bag";
  ExpectNoErrors();
}

// A call while another one shows takes that away.
TEST_F(FishingBobs, ABiteCallsOverItsBobUnlessThePlayerWantsNone) {
  Enter();
  Cast(3);
  The<FishingMain>()->FishingMode = Struct_FishingMode::None;  // nothing bites by itself
  Run(2.1f);
  auto call = [this] { return game->engine.tree.Find("UI_Sign/Windows"); };
  auto& bobs = *The<Fishing_Bob2>();
  bobs.Bob_Animation(3, false);
  Run(0.3f);
  ASSERT_TRUE(call());
  // Kept to compare with the call of place 1, which has to appear further to the left, over its
  // own bob.
  const float first = call()->ScreenSpot().at.x;
  Shot("bobs-call");
  bobs.Bob_Animation(1, false);
  EXPECT_FALSE(call());
  Run(2);
  bobs.Bob_Animation(1, true);
  Frames(1);
  ASSERT_TRUE(call());
  EXPECT_LT(call()->ScreenSpot().at.x, first);
  bobs.Set_PlayTime(false, 2);  // the player looks at another
  Frames(1);
  EXPECT_FALSE(call());
  // Letting play go on must not bring back a call that was taken away.
  bobs.Set_PlayTime(true, 0);
  Run(2.1f);
  EXPECT_FALSE(call());

  bobs.Bob_Animation(3, false);
  Run(0.1f);
  Tap("UI_Sign/Windows/Call");
  EXPECT_TRUE(The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg);
  EXPECT_EQ(The<FishingMain>()->BobPoint_Index, 3);
  Run(0.7f);
  // A second tap on a bob would send the camera back to the wide view; on the call it must not.
  Tap("UI_Sign/Windows/Call");
  EXPECT_TRUE(The<FishingMain>()->MainCamera_Bob_ZoomIn_Flg) << "it stays with the fish";
  Run(2.1f);

  // With this setting at 0 the same sign as before has to come without a call.
  Data().MyProfileData.System_Sign = 0;
  bobs.Bob_Animation(1, false);
  Frames(1);
  EXPECT_FALSE(call());
}
