/*
 * Checks the fight with a hooked fish on several levels: the tension gauge alone, single hits with
 * scripted random numbers, and whole fights played frame by frame. The fixture loads the tables
 * and mounts a rod; EasyFight then draws a fish, overwrites rod and fish with round values and
 * builds a Fight from them. Tests set the gauge, call FishDamage or Frame, and compare CurrentHp
 * or the returned End. FishBox, which bounds the fish's swimming, is tested without the fixture.
 */
#include "landing/fight.hpp"

#include "fishing_scene/at_the_water.hpp"
#include "landing/fish_creation.hpp"
#include "rules/rod_sets.hpp"

namespace {

constexpr Vec2 rest{}, up{0, 1}, down{0, -1}, left{-1, 0}, right{1, 0};

// How a good player holds the stick: against the fish until the line is nearly at its end.
Vec2 Steered(const Fight& fight) {
  // Once the warning for a full line has run for more than 1, up lets the gauge fall. Otherwise
  // the stick goes opposite to the fish, which raises it.
  if (fight.WarningTime_Full > 1) return up;
  return fight.FishMovingDir == FishDir::Left ? right : left;
}

}  // namespace

class FightTest : public AtTheWater {
 protected:
  // LoadEverything must come first: the rest writes into the loaded data and looks up a table row.
  // The rod must be mounted before the key of the one at place 1 is asked for.
  FightTest() {
    LoadEverything();
    Data().MyProfileData.TutorialFlg = 1;
    Mount(1, FirstItem(FishItemType::Rod));
    SaveData::instance->StageMapIndex = 1;
    rod = &Data().S_T_FishRod_Data.At(CommonScr::Get_UserItemKey(FishItemType::Rod, 1));
  }
  // Numbers that are easily worked with.
  Fight EasyFight(int critical_steps, float strength = 10000) {
    // Drawing comes first because it fills Fish_Data, parts of which are overwritten below. The
    // rod's row is replaced whole, so a field not named here falls back to its default.
    creation.CreateFishData(1, false);
    *rod = {.Key = rod->Key, .CriticalStHit = critical_steps};
    // Equal bounds take chance out of the attack. Together with the bonus of 2 and CriticalDmg 50,
    // a critical hit comes to 250, the unit of several tests below.
    rod->AttackMin = rod->AttackMax = 100;
    rod->CriticalDmgPr = 10000;
    rod->CriticalDmg = 50;
    Data().S_T_FormaulaValue_Data.CriticalBonus = 2;
    Data().S_T_Exp_Data.At(Data().MyProfileData.Level).CiriticalLimit = 10000;
    creation.Fish_Data.Hp = strength;
    creation.Fish_Data.DoublePtrHp = 0;
    creation.Fish_Data.FishSize = 16;
    creation.Fish_Data.AttackSpeed = 0.01f;
    return {creation, 1};
  }

  FishCreation creation;
  // Points into the loaded rod table, not to a copy, so writing through it changes the table
  // itself.
  Sturct_S_T_FishRod* rod;
};

TEST(LineTensionTest, TheStickAgainstTheFishTightensTheLine) {
  struct Case {
    Vec2 stick;
    float before, after;
  };
  // For a fish going left and a pull of 2, a stick near the centre loses 1, one against the fish
  // gains 2 and one along with it loses 2. The vertical part outweighs the horizontal: {0.3, 0.3}
  // loses although it points right, {-1, -0.6} gains although it points left. The last two rows
  // stop at 100 and 0.
  for (auto [stick, before, after] : {Case{rest, 50, 49},
                                      {{0.2f, 0.09f}, 50, 49},
                                      {up, 50, 48},
                                      {left, 50, 48},
                                      {{0.3f, 0.3f}, 50, 48},
                                      {right, 50, 52},
                                      {down, 50, 52},
                                      {{-1, -0.6f}, 50, 52},
                                      {right, 99, 100},
                                      {up, 1, 0}}) {
    LineTension line;
    line.currentTensionGauge = before;
    line.HoldStick(stick);
    // PullLine returns the gauge from before its change as a share of 1: 50 gives 0.5 even while
    // the gauge moves on to 52.
    EXPECT_EQ(line.PullLine(FishDir::Left, 2), before * 0.01f);
    EXPECT_EQ(line.currentTensionGauge, after) << stick.x << " " << stick.y;
  }
}

TEST(LineTensionTest, ALineBreaksOrSlipsAfterItsTimeWhichBeginsLate) {
  using Strain = LineTension::Strain;
  struct Case {
    float gauge;
    Strain warning, end;
  };
  for (auto [gauge, warning, end] : {Case{95 * 0.01f, Strain::Full, Strain::Breaks},
                                     {0, Strain::Slack, Strain::Slips},
                                     {0.9499f, Strain::None, Strain::None}}) {
    LineTension line;
    line.SlackenLine();
    // Ten quarters, 2.5 in all, pass without a warning. The next eleven make 2.75 of warning, and
    // the twelfth reaches the limit of 3.
    for (int quarter = 1; quarter <= 10; quarter++)
      EXPECT_EQ(line.CheckLine(gauge, 0.25f, 3), Strain::None);
    for (int quarter = 1; quarter <= 11; quarter++)
      EXPECT_EQ(line.CheckLine(gauge, 0.25f, 3), warning);
    EXPECT_EQ(line.CheckLine(gauge, 0.25f, 3), end);
    // A gauge back in the middle clears both warning times, so a later strain counts from zero.
    EXPECT_EQ(line.CheckLine(0.5f, 0.25f, 3), Strain::None);
    EXPECT_EQ(line.WarningTime_Full + line.WarningTime_Zero, 0);
  }
}

TEST_F(FightTest, ATautLineMakesAttacksCount) {
  struct Case {
    float gauge, damage;
  };
  // With an attack of 100 the damage reads as a percentage. Pairs such as 39.9 and 40, or 98.9 and
  // 99, lie on both sides of a step.
  for (auto [gauge, damage] : {Case{39.9f, 10},
                               {40, 20},
                               {59, 30},
                               {60, 40},
                               {79, 50},
                               {80, 70},
                               {98.9f, 80},
                               {99, 100}}) {
    Fight fight = EasyFight(0);
    fight.currentTensionGauge = gauge;
    fight.FishDamage();
    EXPECT_NEAR(10000 - fight.CurrentHp, damage, 0.01) << gauge;
  }
}

TEST_F(FightTest, HitsFollowACriticalOneWhileTheLineIsTaut) {
  Data().S_T_PlayInfo_Data.DoubleCriticalPtr2 = 10001;
  Data().S_T_PlayInfo_Data.TensionDmgProb = 0;
  Fight fight = EasyFight(100);
  fight.HoldStick(right);
  fight.currentTensionGauge = 100;
  game->engine.random.ScriptInts({0, 0});
  fight.FishDamage();
  EXPECT_EQ(fight.CurrentHp, 10000 - 250);
  EXPECT_EQ(fight.DoubleCount, 1);

  // 250 twice, then 1.2, 1.4 and 1.6 times as much as before.
  fight.Fish_StopDmageFlg = true;
  // The gauge is put back to 100 because Frame moves it. The six hits, the first included, add up
  // to 2142.
  for (int frame = 0; frame < 70; frame++) {
    fight.currentTensionGauge = 100;
    fight.Frame(right);
  }
  EXPECT_NEAR(fight.CurrentHp, 10000 - 250 - 250 - 250 - 300 - 420 - 672, 60);
  EXPECT_EQ(fight.DoubleCount, 6);
}

TEST_F(FightTest, ThePowerHitIsStrongBeforeTheFirstAttackToo) {
  Data().S_T_PlayInfo_Data.TensionDmgProb = 0;
  Fight fight = EasyFight(0);
  fight.Fish_StopDmageFlg = true;
  game->engine.random.ScriptInts({21, 3});
  // The rod has 0 critical steps here, yet each of the three blows must do the full 250.
  fight.PerfactChemAttack();
  for (int frame = 0; frame < 30; frame++) fight.Frame(rest);
  EXPECT_EQ(fight.CurrentHp, 10000 - 3 * 250);
}

TEST_F(FightTest, AComboBoosterIsSpentWhileItCanStillHit) {
  // Grants the booster at each request and counts the requests.
  struct WithBooster : Fight {
    explicit WithBooster(const Fight& fight) : Fight(fight) {}
    bool TakeComboBooster() override { return ++taken > 0; }
    int taken = 0;
  };
  // The first hit takes 250. Of 400 that leaves 150, less than another such hit, so no booster may
  // be spent.
  for (auto [strength, taken] : {std::pair{10000.0f, 1}, {400.0f, 0}}) {
    WithBooster fight(EasyFight(100, strength));
    fight.HoldStick(right);
    fight.currentTensionGauge = 100;
    game->engine.random.ScriptInts({0, 0});
    fight.FishDamage();
    fight.Fish_StopDmageFlg = true;
    for (int frame = 0; frame < 15; frame++) {
      fight.currentTensionGauge = 100;
      fight.Frame(right);
    }
    EXPECT_EQ(fight.taken, taken) << strength;
  }
}

TEST_F(FightTest, AStrikeNeverBeatsTheFish) {
  Fight fight = EasyFight(0, 50);
  // A damage of 0.3 still takes 1. The 500 with the last flag set stops at 10, and the plain hit
  // of 10 then finishes the fish, which the next Frame reports.
  fight.FishDamage(0.3f, false, false, false);
  EXPECT_EQ(fight.CurrentHp, 49);
  fight.FishDamage(500, false, false, true);
  EXPECT_EQ(fight.CurrentHp, 10);
  fight.FishDamage(10, false, false, false);
  EXPECT_EQ(fight.Frame(rest), Fight::End::Beaten);
}

TEST(FishBoxTest, NoFishLeavesItsBox) {
  Engine engine({ProjectFolder() / "assets"});
  FishBox box;
  RootMotion fish{{}, box.Set_FishDir()};
  int turns = 0;
  for (int frame = 0; frame < 20000; frame++) {
    RootMotion next = fish;
    // The fish swims 0.12 along its own -z and then turns a little at random. KeepIn may correct
    // next, so fish takes it over only after that call.
    next.position += Pose::Of({}, fish.rotation, {1, 1, 1}).Direction({0, 0, -0.12f});
    next.rotation.y += engine.random.Real(-3, 3);
    const auto met = box.KeepIn(fish.position, next);
    ASSERT_NE(met, FishBox::Meeting::Stranded);
    turns += met == FishBox::Meeting::Turned;
    fish = next;
    ASSERT_TRUE(fish.position.x > -2.75f && fish.position.x < 6.75f && fish.position.y == 0 &&
                std::abs(fish.position.z) < 4.75f)
        << fish.position.x << " " << fish.position.z;
  }
  EXPECT_GT(turns, 100);
}

// The same rules as at the water, for tools that play thousands of fights.
TEST_F(FightTest, WhoSteersWinsAndWhoDoesNotLoses) {
  int beaten = 0;
  float seconds = 0;
  constexpr int fights = 200;
  for (int i = 0; i < fights; i++) {
    creation.CreateFishData(1, false);
    Fight fight(creation, 1);
    auto end = Fight::End::None;
    while (end == Fight::End::None) end = fight.Frame(Steered(fight));
    beaten += end == Fight::End::Beaten;
    seconds += fight.seconds;
  }
  EXPECT_GT(beaten, fights * 8 / 10) << seconds / fights << " s each";

  struct Case {
    Vec2 stick;
    Fight::End end;
  };
  for (auto [stick, expected] : {Case{rest, Fight::End::Slipped}, {down, Fight::End::Broken}}) {
    // So much life keeps the fish from being beaten first. At rest the gauge sinks until the line
    // slips; down raises it until the line breaks.
    creation.Fish_Data.Hp = 1e6f;
    Fight fight(creation, 1);
    auto end = Fight::End::None;
    while (end == Fight::End::None) end = fight.Frame(stick);
    EXPECT_EQ(end, expected);
  }
  // The fish still has its million of life, so a well steered fight runs into the time limit, at
  // about 10.29 seconds.
  creation.Fish_Data.LandingMaxTime = 10;
  Fight fight(creation, 1);
  while (fight.Frame(Steered(fight)) == Fight::End::None) {
  }
  EXPECT_NEAR(fight.seconds, 10 * 36 / 35.0f, 0.01f) << "as long as at the water";
}
