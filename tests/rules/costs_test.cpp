/*
 * Checks what tuning and repairing an item cost, in seconds, gold and diamonds. The fixture writes
 * small round numbers into the shared tables and resets the event settings, so each expected price
 * can be worked out by hand. Each test then changes one bag entry, the clock or a discount and
 * asks the rules again.
 */
#include "rules/costs.hpp"

#include "game_test.hpp"

namespace {

class Costs : public GameTest {
 protected:
  Costs() {
    auto& formula = Data().S_T_FormaulaValue_Data;
    formula.TuringTime = 2;
    formula.ConGold = 5;
    formula.CompleteValue = 0.5f;
    Data().S_T_PlayInfo_Data.TuringLevel6_Gold = 0.5f;
    Data().S_T_PlayInfo_Data.TuringLevel6_Dia = 0.5f;
    *DefineData::instance = {};
    Data().S_T_FishRod_Data.Set(1, {.Key = 1, .RodLength = 10, .ItemLevel = 3});
    Give(1, FishItemType::Rod, 1);
    Data().MyProfileData.Level = 50;
  }
  // The item row and the bag entry share one key, and a second call with that key replaces both.
  Struct_S_T_Item& Give(int key, FishItemType type, int grade) {
    Data().S_T_Item_Data.Set(key, {.Key = key,
                                   .Grade = grade,
                                   .Type = int(type),
                                   .ItemKey = 1,
                                   .OpeningPrice = 10,
                                   .ClassifiedValue = 10});
    Data().MyItemData.Set(key, {.Key = key, .ItemKey = key, .GradeLevel = grade, .Count = 4});
    return Data().S_T_Item_Data.At(key);
  }
};

}  // namespace

TEST_F(Costs, TuningTakesLongerAndCostsMoreByLevelAndGrade) {
  // 2 x ((10 x 2) x 3) = 120 seconds a level, 5 x that in gold
  EXPECT_FLOAT_EQ(CommonScr::Get_TuringTime(1, FishItemType::Rod, 4, 6), 480);
  EXPECT_FLOAT_EQ(CommonScr::Get_TuringTime(1, FishItemType::Rod, 4, 7), 1440);
  // Each price is for the next level. Grade 5 takes 120 seconds, so 600 gold and 60 diamonds, and
  // grade 6 adds half to both.
  struct {
    int grade, level, gold, diamonds;
  } cases[] = {{5, 0, 600, 60}, {6, 0, 900, 90}, {7, 0, 3600, 54}, {7, 3, 31680, 475}};
  for (auto [grade, level, gold, diamonds] : cases) {
    Give(1, FishItemType::Rod, grade);
    auto item = Data().MyItemData.At(1);
    item.TuringLevel = level;
    Data().MyItemData.Set(1, item);
    EXPECT_EQ(CommonScr::Get_TuringGold(1), gold) << grade << " to " << level + 1;
    EXPECT_EQ(CommonScr::Get_TuringDia(1), diamonds) << grade << " to " << level + 1;
  }
}

TEST_F(Costs, TheTopGradesFactorsAreSinglePrecision) {
  // The factor grows by 0.4 a level, from 1 at level 1 to 4.2 at level 9. Levels outside 1 to 9
  // get 4.6.
  for (auto [level, amount] : {std::pair{1, 1000}, {2, 1400}, {9, 4200}, {0, 4600}, {12, 4600}})
    EXPECT_EQ(CommonScr::Set_Grage7ItemTuringValum(level, 1000), amount) << level;
}

TEST_F(Costs, EndingATuningAtOnceCostsByTheTimeLeft) {
  EXPECT_EQ(CommonScr::Get_TuringNowDia(1), 60) << "none runs: the whole price";
  auto item = Data().MyItemData.At(1);
  // Ten minutes of work began at minute 0. At minute 8, 120 seconds are left, and at minute 9 the
  // last minute already counts as done.
  item.Turingdata = {1, year, month, day, hour, 0, 600};
  Data().MyItemData.Set(1, item);
  CommonScr::InterNetDateTime() = DateTime(year, month, day, hour, 8);
  EXPECT_FLOAT_EQ(CommonScr::Get_ProductionTime(1), 120);
  Data().S_T_FormaulaValue_Data.CompleteValue = 0.001f;
  EXPECT_EQ(CommonScr::Get_TuringNowDia(1), 0) << "less than one";
  CommonScr::InterNetDateTime() = DateTime(year, month, day, hour, 9);
  EXPECT_FLOAT_EQ(CommonScr::Get_ProductionTime(1), 0);
  EXPECT_EQ(CommonScr::Get_TuringNowDia(1), 0);
}

TEST_F(Costs, RepairsPayTheUsesSpentLessTheDiscounts) {
  // Four of ten uses are left, so six are paid at 10 gold each.
  EXPECT_EQ(CommonScr::Get_RepairGold(1), 60);
  Give(2, FishItemType::Booster, 1);
  EXPECT_EQ(CommonScr::Get_RepairGold(2), 100) << "refilled whole";

  Data().MyProfileData.VipLevel = 1;
  Struct_S_T_VipExp vip;
  vip.Add[int(EnumPremiar::RodRepair)] = 10;
  Data().S_T_VipExp_Data.Set(1, vip);
  EXPECT_EQ(CommonScr::Get_RepairGold(1), 54);

  DefineData::instance->EventLevel_1 = 10;
  DefineData::instance->EventLevelSell_1 = 50;
  DefineData::instance->EventlLevel_2 = 20;
  DefineData::instance->EventlLevelSell_2 = 30;
  // The premium level leaves 54 of 60. Up to level 10 half of that is due, and up to level 20 70%,
  // where 37.8 rounds to 38.
  for (auto [level, price] : {std::pair{10, 27}, {11, 38}, {20, 38}, {21, 54}}) {
    Data().MyProfileData.Level = level;
    EXPECT_EQ(CommonScr::Get_RepairGold(1), price) << level;
  }
}
