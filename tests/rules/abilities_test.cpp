/*
 * Checks how three stones give an ability to a held rod: how often each kind is rolled, how the
 * strength spreads over its range, and what is used up. The tests share the rod that the fixture
 * puts into an emptied bag, so they can count exactly what is left there.
 */
#include "rules/abilities.hpp"

#include <map>

#include "engine/engine.hpp"
#include "rules/items_test.hpp"

namespace {

using namespace CommonScr;
using Kind = Enum_RandomState;

constexpr int weak = 80110, middling = 80113, strong = 80116;                 // by their kind
constexpr int weak_stone = 5045, middling_stone = 5048, strong_stone = 5051;  // by their items

class Abilities : public ItemsTest {
 protected:
  Abilities() {
    LoadPlayer();
    Data().MyItemData.Clear();
    rod = Hold(1).Key;
  }
  const Struct_MyItemData& Mine(int key) { return Data().MyItemData.At(key); }
  int rod;
};

}  // namespace

TEST_F(Abilities, AHundredThousandRollsKeepToTheirShares) {
  constexpr int rolls = 100'000;
  const std::map<Kind, double> shares = {{Kind::AttackMin, 10},   {Kind::AttackMax, 7.5},
                                         {Kind::CriticalProb, 5}, {Kind::CriticalDmg, 12.5},
                                         {Kind::DoubleProb, 5},   {Kind::CaFishProb, 12.5},
                                         {Kind::WatFishProb, 10}, {Kind::AttackSub, 20},
                                         {Kind::ChemAttack, 10},  {Kind::Tension, 7.5}};
  const ThreeStones stones{weak, middling, strong};
  // Both ends of the range are read once, since the same three stones are used for each roll.
  const float least = Get_StoneValumMin(stones), most = Get_StoneValumMax(stones);
  Hold(weak_stone, rolls);
  Hold(middling_stone, rolls);
  Hold(strong_stone, rolls);
  // A fixed seed makes the rolls the same in each run, so the tolerance of 0.3 doesn't fail by
  // chance.
  TheEngine().random.Seed(1);
  std::map<Kind, int> kinds;
  std::map<int, int> tenths;  // of the way from the least to the most
  for (int roll = 0; roll < rolls; roll++) {
    ASSERT_TRUE(GiveAbility(rod, stones));
    kinds[static_cast<Kind>(Mine(rod).AbilityKind())]++;
    // A strength at the least falls in tenth 0, one halfway in tenth 5.
    tenths[static_cast<int>((Mine(rod).AbilityStrength() - least) / (most - least) * 10)]++;
  }
  // Compared before the loop below, because its kinds[kind] would add an entry for a kind that was
  // never rolled.
  EXPECT_EQ(kinds.size(), shares.size());
  for (const auto& [kind, share] : shares)
    EXPECT_NEAR(100.0 * kinds[kind] / rolls, share, 0.3) << static_cast<int>(kind);
  for (int tenth = 0; tenth < 10; tenth++)
    EXPECT_NEAR(100.0 * tenths[tenth] / rolls, 10, 0.3) << tenth;
  EXPECT_EQ(Data().MyItemData.Count(), 1u) << "all stones are used up";
}

TEST_F(Abilities, TheStonesSetTheRange) {
  auto& rows = Data().S_T_FishItem_Data;
  rows.At(weak).Value1 = 1;
  rows.At(weak).Value2 = 2;
  rows.At(strong).Value1 = 7;
  rows.At(strong).Value2 = 11;
  // Each end is the mean of the three stones: (7 + 1 + 1) / 3 is 3 for the least, (2 + 11 + 2) / 3
  // is 5 for the most.
  EXPECT_EQ(Get_StoneValumMin({weak, weak, weak}), 1);
  EXPECT_EQ(Get_StoneValumMin({strong, weak, weak}), 3);
  EXPECT_EQ(Get_StoneValumMax({weak, strong, weak}), 5);
}

TEST_F(Abilities, WhatLacksCostsNothing) {
  Hold(weak_stone);
  const int second = Hold(weak_stone).Key;
  const int bait = Hold(801, 9).Key, old_line = Hold(141).Key;
  EXPECT_FALSE(GiveAbility(rod, {weak, weak, weak}));
  // One stone in each of two stacks was too few for three. With 2 in the second stack there are
  // exactly enough, counted over both.
  Data().MyItemData.At(second).Count = 2;
  for (int item : {0, 99, bait, old_line})
    EXPECT_FALSE(GiveAbility(item, {weak, weak, weak})) << item;
  EXPECT_EQ(Get_RandomStoneCount(weak), 3);
  EXPECT_TRUE(GiveAbility(rod, {weak, weak, weak}));
  EXPECT_EQ(Get_RandomStoneCount(weak), 0);
  Data().Load_MyItemData();
  EXPECT_NE(Mine(rod).AbilityKind(), 0) << "it was saved";
}
