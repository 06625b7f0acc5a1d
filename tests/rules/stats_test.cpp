/*
 * Checks the numbers that tackle, tuning, learned properties, clothes and the raid's buff give a
 * player. The fixture mounts a rod, line, bob and hook at point 1, with round values that make the
 * percentages easy to follow. Learn and Wear add a property's row or a piece of clothing, and the
 * tests compare the sums with results worked out by hand.
 */
#include "rules/stats.hpp"

#include "game_test.hpp"

namespace {

using Property = CharacterPropertyType;

class Stats : public GameTest {
 protected:
  Stats() {
    Data().S_T_FormaulaValue_Data.PropesTuringValume = 0.05f;
    Data().S_T_FormaulaValue_Data.TuningStep = 0.1f;
    Data().S_T_FormaulaValue_Data.CostumeTuringValume = 0.1f;
    Data().S_T_FishLine_Data.Set(1,
                                 {.Key = 1, .TensilStrength = 10, .FLAtkPer = 10, .AtkChkTme = 2});
    Data().S_T_FishHook_Data.Set(1, {.Key = 1, .FGAtkPer = 5});
    Data().S_T_FishBob_Data.Set(1, {.Key = 1, .FBtkPer = 5});
    Data().S_T_FishRod_Data.Set(1, {.Key = 1, .AttackMin = 100, .AttackMax = 200});
    int item = 0;
    using enum FishItemType;
    for (FishItemType type : {Rod, Line, Bob, Hook}) {
      item++;
      Data().S_T_Item_Data.Set(item, {.Key = item, .Type = int(type), .ItemKey = 1});
      Data().MyItemData.Set(item, {.Key = item, .ItemKey = item});
    }
    Data().MySetItemData.Set(1, {.Key = 1, .Open = 1, .Rod = 1, .Bob = 3, .Line = 2, .Hook = 4});
  }
  // Replaces the property's whole row, in which this one grade then has a value. The player
  // doesn't have the grade yet: a test sets it in MyChPropertyData itself.
  void Learn(Property property, int grade, float value) {
    Struct_S_T_CharacterProperty row{.Key = int(property)};
    row.Grade[grade].Value = value;
    Data().S_T_CharacterProperty.Set(row.Key, row);
  }
  void Wear(int bag_key, CostumeType type, float value) {
    // Starts at 100 to stay clear of the tackle's item keys 1 to 4.
    int key = 100 + bag_key;
    Data().S_T_Costume_Data.Set(key,
                                {.Key = key, .Type = int(type), .Valum = value, .FBtkPer = 50});
    Data().S_T_Item_Data.Set(key, {.Key = key, .Type = int(FishItemType::Costume), .ItemKey = key});
    Data().MyItemData.Set(bag_key, {.Key = bag_key, .ItemKey = key, .UseFlg = 1});
  }
};

}  // namespace

TEST_F(Stats, TuningRaisesAndShortens) {
  // Four levels of 0.05 make 20 percent: the time falls from 2 to 1.6, and the line's 10 percent
  // rises to 12.
  EXPECT_FLOAT_EQ(CommonScr::Get_LineAtkChkTime(1, 4), 1.6f);
  EXPECT_FLOAT_EQ(CommonScr::Get_LineFbtkPer(1, 4), 12);
  EXPECT_FLOAT_EQ(CommonScr::Get_LineTensilStrength(1, 0), 10);
  Learn(Property::TensionStrength, 2, 3);
  Data().MyChPropertyData.TensionStrength = 2;
  EXPECT_FLOAT_EQ(CommonScr::Get_LineTensilStrength(1, 0), 13) << "seconds, not percent";
}

TEST_F(Stats, AMissingRowAnswersWithItsDefault) {
  EXPECT_FLOAT_EQ(CommonScr::Get_LineAtkChkTime(9, 0), 1.4f);
  EXPECT_FLOAT_EQ(CommonScr::Get_LineTensilStrength(9, 0), 2);
  EXPECT_FLOAT_EQ(CommonScr::Get_HookDoubleAtkChkTmePr(9, 0), 100);
  EXPECT_FLOAT_EQ(CommonScr::Get_KemiFBtkPer(9, 0), 0);
  // Four questions found no row, but one of them answers without logging an error.
  EXPECT_EQ(Log::ErrorCount(), 3);
  // The bob has no default, so a missing row throws.
  EXPECT_THROW(CommonScr::Get_BobFbtkPer(9, 0), Failure);
}

TEST_F(Stats, PropertiesCountByGrade) {
  Learn(Property::SellGold, 5, 25);
  Data().MyChPropertyData.Costume_Attack = 7;
  // Grade 0 is not learned yet, and grade 6 lies beyond the one that has a value.
  for (auto [grade, value] : {std::pair{0, 0}, {5, 25}, {6, 0}}) {
    Data().MyChPropertyData.SellGold = grade;
    EXPECT_EQ(CommonScr::Get_CharacterPropertyGrade_Valum(Property::SellGold), value) << grade;
  }
  // For Costume_Attack the grade itself is the value, and no row is needed.
  EXPECT_EQ(CommonScr::Get_CharacterPropertyGrade_Valum(Property::Costume_Attack), 7);
  EXPECT_EQ(CommonScr::Get_CharacterPropertyGrade_Valum(Property::Costume_Exp), 0);
}

TEST_F(Stats, ABaitsBonusIsRoundedToATenth) {
  Data().S_T_FishBait_Data.Set(1, {.Key = 1, .CaFshSzPer_Min = 12.25f, .CaFshSzPer_Max = 10});
  // 12.25 lies halfway between 12.2 and 12.3, and the 2 is even.
  EXPECT_EQ(CommonScr::Get_BaitCaFshSzPer_Min(1), 12.2f) << "a half to the even digit";
  Learn(Property::BigFishPer, 1, 5);
  Data().MyChPropertyData.BigFishPer = 1;
  // Five percent more than 10.
  EXPECT_EQ(CommonScr::Get_BaitCaFshSzPer_Max(1), 10.5f);
}

TEST_F(Stats, ARodsAttackCountsItsTackleInTheFight) {
  EXPECT_FLOAT_EQ(CommonScr::Get_RodAttackMin(1, 0, 1, false), 100);
  EXPECT_FLOAT_EQ(CommonScr::Get_RodAttackMin(1, 0, 1, true), 120);
  // Two levels of tuning at 0.1 raise 200 to 240, and the tackle's 20 percent make it 288.
  EXPECT_FLOAT_EQ(CommonScr::Get_RodAttackMax(1, 2, 1, true), 288);
  Wear(20, CostumeType::Cap, 3);
  // The cap's FBtkPer of 50 lifts the tackle's 20 percent to 30.
  EXPECT_FLOAT_EQ(CommonScr::Get_RodAttackMin(1, 0, 1, true), 130) << "half as much again of 20 %";

  Data().MyLocalGameData.Valum[RaidBuffDay] = day;
  Data().MyLocalGameData.Valum[RaidBuffHour] = hour + 1;
  Data().MyLocalGameData.Valum[RaidBuffKind] = int(RaidBufferType::LandingDmg);
  // The buff adds 20 percent, here without the tackle.
  EXPECT_FLOAT_EQ(CommonScr::Get_RodAttackMin(1, 0, 1, false), 120);
}

TEST_F(Stats, OfTwoAccessoriesTheFirstCounts) {
  Wear(20, CostumeType::Top, 10);
  Wear(21, CostumeType::Chair_Attack, 4);
  Wear(22, CostumeType::Chair_Attack, 30);
  // The top's 10 and the first chair's 4. The second chair, with 30, is worn too but adds nothing.
  EXPECT_FLOAT_EQ(CommonScr::Get_Costume_EquipValum(Property::Costume_Attack), 14);
  EXPECT_FLOAT_EQ(CommonScr::Get_Costume_EquipValum(Property::Costume_Combo), 0);
}

TEST_F(Stats, TheRaidsBuffEndsOnTimeAlsoInTheNextMonth) {
  auto& kept = Data().MyLocalGameData.Valum;
  kept[RaidBuffKind] = int(RaidBufferType::Gold);
  // The end hour itself no longer counts. An end on day 1 seen on day 30 or 31 lies in the next
  // month, even with 0 kept as the month. June 31 doesn't exist and ends the buff. No year is kept
  // with the end, and in the last case one that seems 13 days ahead doesn't count as running.
  struct {
    DateTime now;
    int end_month, end_day, end_hour;
    bool runs;
  } cases[] = {{{2026, 6, 15, 10, 0}, 6, 15, 11, true},  {{2026, 6, 15, 11, 0}, 6, 15, 11, false},
               {{2026, 6, 30, 20, 0}, 7, 1, 19, true},   {{2026, 12, 31, 20, 0}, 1, 1, 19, true},
               {{2026, 6, 30, 20, 0}, 0, 1, 19, true},   {{2026, 8, 1, 10, 0}, 6, 30, 11, false},
               {{2026, 6, 15, 10, 0}, 6, 31, 11, false}, {{2027, 6, 2, 10, 0}, 6, 15, 11, false}};
  for (const auto& each : cases) {
    CommonScr::InterNetDateTime() = each.now;
    kept[RaidBuffMonth] = each.end_month;
    kept[RaidBuffDay] = each.end_day;
    kept[RaidBuffHour] = each.end_hour;
    EXPECT_EQ(CommonScr::Get_RaidBuffer() == RaidBufferType::Gold, each.runs)
        << each.now.Format("MM-dd HH:mm") << " until " << each.end_month << "-" << each.end_day;
  }
}
