/*
 * Checks what an evolution costs, which copies it uses up, and how likely it is to succeed. The
 * price is paid through PayFor, which runs EndEvolution and charges nothing when that returns
 * false. A success takes the spare copies and mails the better item, while a failure keeps the
 * copies and costs only part of the price. The last tests cover the chance itself, first how it
 * adds up and then how it is drawn.
 */
#include "rules/evolution.hpp"

#include "items_test.hpp"
#include "rules/mail.hpp"

namespace {

using namespace CommonScr;

// Two lines of grade 3 become one of grade 4.
class EvolutionRules : public ItemsTest {
 protected:
  EvolutionRules() {
    Item(line, FishItemType::Line).Grade = 3;
    Item(better, FishItemType::Line).ClassifiedValue = 30;
    Data().S_T_Evolution_Data.Set(1, {.Key = 1,
                                      .StItemKey = line,
                                      .NorCabon = 5,
                                      .GoldCabon = 1,
                                      .Stone = 3,
                                      .Gold = 1000,
                                      .Count = 2,
                                      .TargetItem = better});
    Data().S_T_PlayInfo_Data.EvolutionPoint = 40;
    Rich();
  }
  void Rich() {
    auto& profile = Data().MyProfileData;
    profile.NorCarbon = profile.GoldCarbon = profile.Gold = profile.EvolutionStone = 1000;
  }
  // Returns the bag key, which can still be asked for after the copy itself is gone.
  int Copy(int tuned) {
    Struct_MyItemData& copy = Hold(line);
    copy.TuringLevel = tuned;
    return copy.Key;
  }
  bool Mine(int key) { return Data().MyItemData.Holds(key); }
  // The outcome is passed in instead of drawn, so a test can choose it. False means that the
  // evolution didn't take place, not that it failed.
  bool Try(bool success) {
    return PayFor(PriceOfEvolution(line), [=] { return EndEvolution(line, success); });
  }
  static constexpr int line = 1, better = 2;
};

}  // namespace

TEST_F(EvolutionRules, TakesTheLeastPreciousOfTheSpareCopies) {
  const int best = Copy(10), used = Copy(0), tuned = Copy(0), able = Copy(3), third = Copy(3),
            second = Copy(1);
  Data().MyItemData.At(able).AbilityStrength() = 4.5f;
  Data().MyItemData.At(used).UseFlg = 1;
  Data().MyItemData.At(tuned).Turingdata.State = 1;
  // The copy in use and the one being tuned don't count, which leaves best, able, third and
  // second.
  EXPECT_EQ(Get_MyEvolutionItemCount(line), 4);
  EXPECT_TRUE(Try(true));
  EXPECT_TRUE(Mine(best) && Mine(used) && Mine(tuned) && Mine(able));
  // The copy at level 1 goes first. Of the two at level 3, the one without an ability goes and the
  // one with strength 4.5 stays.
  EXPECT_FALSE(Mine(second) || Mine(third));
  EXPECT_EQ(Held(PriceType::NorCarbon), 995);
  EXPECT_EQ(Held(PriceType::Gold), 0);
  EXPECT_EQ(Held(PriceType::Stone), 997);
  ASSERT_EQ(Data().MyMailBox.Count(), 1u);
  const Struct_MailBox& mail = Data().MyMailBox.begin()->second;
  EXPECT_EQ(mail.ItemKey, better);
  EXPECT_EQ(mail.Count, 30);
  EXPECT_EQ(mail.Type, MailFrom::Evolution);
  Rich();
  // With this copy in use, only best is spare. The recipe needs two, so neither outcome may take
  // place or cost anything.
  Data().MyItemData.At(able).UseFlg = 1;
  for (bool success : {true, false}) EXPECT_FALSE(Try(success)) << "one copy is left";
  EXPECT_TRUE(Mine(best));
  EXPECT_EQ(Held(PriceType::Gold), 1000);
}

TEST_F(EvolutionRules, AFailureCostsHalfAndNoCopies) {
  const int copy = Copy(0), second = Copy(0);
  EXPECT_TRUE(Try(false));
  EXPECT_TRUE(Mine(copy) && Mine(second));
  // Half of each price is lost, rounded down: 2 of 5, 0 of 1, 500 of 1000 and 1 of 3.
  EXPECT_EQ(Held(PriceType::NorCarbon), 998);
  EXPECT_EQ(Held(PriceType::GoldCarbon), 1000);
  EXPECT_EQ(Held(PriceType::Gold), 500);
  EXPECT_EQ(Held(PriceType::Stone), 999);
}

TEST_F(EvolutionRules, EachGradeTakesItsStone) {
  Item(MythologyItem, FishItemType::NormalItem);
  auto& row = Data().S_T_Evolution_Data.At(1);
  row.RedStone = 7;
  row.MythStone = 9;
  const struct {
    int grade;
    Price stone;
  } cases[] = {{3, {PriceType::Stone, 3}},
               {4, {PriceType::Stone, 3}},
               {5, {PriceType::RedStone, 7}},
               {6, {PriceType::Mythology, 9}}};
  for (auto [grade, stone] : cases) {
    Data().S_T_Item_Data.At(line).Grade = grade;
    // The stone is the last entry of the price list, and the grade of the item that is used up
    // decides which one it is.
    EXPECT_EQ(PriceOfEvolution(line).back(), stone) << grade;
  }
}

// Premium level, skill and clothes add up; what rod sets bring multiplies their sum.
TEST_F(EvolutionRules, WhatRaisesTheChance) {
  EXPECT_EQ(EvolutionChance(), 40);
  Data().S_T_VipExp_Data.Set(1, {.Key = 1});
  Data().S_T_VipExp_Data.At(1).Add[2] = 5;
  Data().MyProfileData.VipLevel = 1;
  Data().S_T_CharacterProperty.Set(15, {.Key = 15});
  Data().S_T_CharacterProperty.At(15).Grade[1].Value = 5;
  Data().MyChPropertyData.EvolutionPer = 1;
  // 40 + 5 + 5 = 50. The set of three rods then adds a tenth of that sum, which makes 55 and not
  // 60.
  EXPECT_EQ(EvolutionChance(), 50);
  Data().S_T_FishRod_Data.Set(1, {.Key = 1, .SetEffectType = 1});
  Data().S_T_RodSetEffect_Data.Set(1, {.Key = 1, .Set3 = {11, 10}});
  Item(3, FishItemType::Rod, 1);
  for (int place = 1; place <= 3; place++)
    Data().MySetItemData.Set(place, {.Key = place, .Rod = Hold(3).Key});
  EXPECT_EQ(EvolutionChance(), 55);
}

TEST_F(EvolutionRules, SucceedsAsOftenAsItsChanceSays) {
  constexpr int tries = 100'000;
  for (const float chance : {50.0f, 57.5f, 90.0f}) {
    int successes = 0;
    for (int i = 0; i < tries; i++) successes += EvolutionSucceeds(chance);
    // The draw is even between 15 and 100, so a chance of 57.5 succeeds in 42.5 of 85 cases, or
    // half the time, and not in 57.5% of them.
    const double share = (double(chance) - 15) / 85;
    const double spread = std::sqrt(tries * share * (1 - share));  // of the luck
    // Five standard deviations leave room for luck. At a share of one half that is about 790 of
    // the 100,000 tries.
    EXPECT_NEAR(successes, tries * share, 5 * spread) << chance;
  }
  // With the draw fixed at its ends, a draw equal to the chance fails, and a chance above 100
  // succeeds even on the highest draw.
  game->engine.random.ScriptReals({15, 100});
  EXPECT_FALSE(EvolutionSucceeds(15));
  EXPECT_TRUE(EvolutionSucceeds(100.5f));
}
