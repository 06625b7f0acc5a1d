/*
 * Checks how skill points are spent, refunded and counted on the fishing and the costume board.
 * Get_Condition tells whether a skill is open behind others, RaiseSkill takes a point for a grade
 * and saves it, and the two resets hand points back. The tests write grades straight into the
 * player's record and compare what the rules make of them.
 */
#include "rules/skills.hpp"

#include "game_test.hpp"

namespace {

using namespace CommonScr;
using Skill = CharacterPropertyType;

class Skills : public GameTest {
 protected:
  Skills() {
    LoadPlayer();
    mine = {};
    // With no points needed, the tests see the conditions alone, and raise NeedPoint themselves
    // where it matters.
    for (int key = 1; key <= 21; key++) Data().S_T_CharacterProperty.At(key).NeedPoint = 0;
    Profile().Level = 15;
  }
  Struct_S_T_CharacterProperty& Row(Skill skill) {
    return Data().S_T_CharacterProperty.At(static_cast<int>(skill));
  }
  Struct_MyChProperty& mine = Data().MyChPropertyData;
};

}  // namespace

TEST_F(Skills, OpenBehindThoseBeforeThem) {
  Row(Skill::SellGold).Condition = static_cast<int>(Skill::LandingExp);
  Row(Skill::Costume_CriticalPer).Condition = static_cast<int>(Skill::Costume_Attack);
  EXPECT_TRUE(Get_Condition(Skill::LifeEco));
  EXPECT_TRUE(Get_Condition(Skill::Costume_Combo));
  EXPECT_FALSE(Get_Condition(Skill::ChemAttack));
  EXPECT_FALSE(Get_Condition(Skill::Costume_Exp)) << "it stands on no board";

  mine.LifeEco = 5;
  EXPECT_TRUE(Get_Condition(Skill::ChemAttack)) << "any one of three will do";
  EXPECT_FALSE(Get_Condition(Skill::SellGold)) << "this one waits for its own";
  mine.LandingExp = 5;
  EXPECT_TRUE(Get_Condition(Skill::SellGold));
  // LifeEco and LandingExp make 10 points spent, one short of 11.
  Row(Skill::SellGold).NeedPoint = 11;
  EXPECT_FALSE(Get_Condition(Skill::SellGold));

  // A costume skill opens the next at grade 10, a fishing skill at grade 5.
  mine.Costume_Attack = 9;
  EXPECT_FALSE(Get_Condition(Skill::Costume_CriticalPer));
  mine.Costume_Attack = 10;
  EXPECT_TRUE(Get_Condition(Skill::Costume_CriticalPer));
}

TEST_F(Skills, AGradeTakesAPointAndNeedsThoseSpentBefore) {
  EXPECT_FALSE(RaiseSkill(Skill::LandingGold)) << "without a point";
  mine.PointCount = 7;
  for (int grade = 1; grade <= 5; grade++) EXPECT_TRUE(RaiseSkill(Skill::LandingGold));
  EXPECT_FALSE(RaiseSkill(Skill::LandingGold)) << "it is full";
  // Five points are spent, one too few. Get_Condition says yes all the same, so RaiseSkill has to
  // compare the points itself.
  Row(Skill::ChemAttack).NeedPoint = 6;
  EXPECT_TRUE(Get_Condition(Skill::ChemAttack));
  EXPECT_FALSE(RaiseSkill(Skill::ChemAttack));
  EXPECT_TRUE(RaiseSkill(Skill::Costume_Combo)) << "points of both boards count";
  EXPECT_TRUE(RaiseSkill(Skill::ChemAttack));
  EXPECT_EQ(mine.PointCount, 0);
  mine = {};
  Data().Load_MyChPropertyData();
  EXPECT_EQ(mine.LandingGold, 5);
}

TEST_F(Skills, ABoardsResetGivesItsPointsBackAndNoBadges) {
  mine.PointCount = 3;
  mine.ItemCount = 8;
  mine.LandingGold = 5;
  mine.EvolutionPer = 2;
  mine.Costume_Combo = 4;
  InitPropertyPoint(PropertyMode::Fishing);
  // The 3 left and the 5 + 2 from the fishing board. The costume board keeps its 4.
  EXPECT_EQ(mine.PointCount, 10);
  EXPECT_EQ(mine.ItemCount, 8);
  EXPECT_EQ(Get_TotalFishingPoint(), 0);
  EXPECT_EQ(Get_TotalCostumePoint(), 4);
}

TEST_F(Skills, WhoLacksPointsOfHisLevelsLearnsFishingAnew) {
  mine.LandingGold = 5;
  mine.Costume_Combo = 5;
  mine.PointCount = 5;
  Set_InitUserPropertyPoint();
  EXPECT_EQ(mine.PointCount, 5) << "one for each level";
  // 2 + 5 + 5 is 12, less than level 15, so the fishing board is emptied and PointCount set to 15.
  mine.PointCount = 2;
  Set_InitUserPropertyPoint();
  EXPECT_EQ(mine.PointCount, 15);
  EXPECT_EQ(mine.LandingGold, 0);
  EXPECT_EQ(mine.Costume_Combo, 5);
}
