/*
 * Checks how a catch is drawn and what it is worth: kind, size, grade, life, rewards and the times
 * of its fight. The fixture sets up known equipment, place and level; a test changes table rows or
 * circumstances, calls Catch, which runs CreateFishData on one shared FishCreation, and reads
 * Fish_Data. Some tests force the fish through the debug fields of DefineData and compare exact
 * values, others count many random catches against expected shares. Creation, tables and debug
 * fields keep their state within a test, so the order of changes and catches matters.
 */
#include "landing/fish_creation.hpp"

#include <map>

#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "data/server_options.hpp"
#include "rules/items_test.hpp"
#include "rules/places.hpp"
#include "rules/stats.hpp"

namespace {

constexpr int chub = 70001, crucian = 70041;

class Catches : public ItemsTest {
 protected:
  Catches() {
    LoadEverything();
    // The stock is emptied before anything is mounted, because Mount puts its items into it
    // through Hold.
    Data().MyItemData = {};
    for (int place = 1; place <= rod_places; place++)
      Data().MySetItemData.Set(place, {.Key = place, .Open = 1});
    GoTo(1, 1);
    Data().MyProfileData.Level = 30;
    Mount(1, &Struct_MySetItemData::Bait, 801);
    Mount(1, &Struct_MySetItemData::Line, 101);
    Mount(1, &Struct_MySetItemData::Hook, 201);
  }
  void GoTo(int area, int stage) {
    SaveData::instance->LocalMapIndex = area;
    SaveData::instance->StageMapIndex = stage;
  }
  // The slot stores the key of the held item, not the item's table number. A test that wants to
  // alter the item therefore goes from the slot to MyItemData.
  void Mount(int place, int Struct_MySetItemData::*slot, int item) {
    Data().MySetItemData.At(place).*slot = Hold(item).Key;
  }
  void Use(int item) { Hold(item, 5).UseFlg = 1; }
  void SetRaidBuffer(RaidBufferType type) {
    // The hour is set one ahead of the fixture's own, on the same day, so that the buff still runs
    // when the fish is caught.
    Data().MyLocalGameData.Valum[RaidBuffDay] = day;
    Data().MyLocalGameData.Valum[RaidBuffHour] = hour + 1;
    Data().MyLocalGameData.Valum[RaidBuffKind] = static_cast<int>(type);
  }
  // Lets this very fish bite, with factors that no new balance of the tables changes.
  const Struct_Fish& Catch(int key, int grade, float size, float reward) {
    // The row and the debug fields stay set, so a later Catch() without arguments brings the same
    // kind, grade and size again. Tests use this to change one circumstance and compare.
    Data().S_T_Fish_Data.At(key).FRwdContVal = reward;
    DefineData& define = *DefineData::instance;
    define.DebugPlay = 1;
    define.DebugFishIndex = key;
    define.DebugFishGrade = grade;
    define.DebugFishSize = size;
    return Catch();
  }
  // Returns a reference to the one Fish_Data, which the next catch overwrites. Copy whatever has
  // to outlive that.
  const Struct_Fish& Catch(bool big_hit = false) {
    creation.CreateFishData(1, big_hit);
    return creation.Fish_Data;
  }
  // The share of catches, of ten thousand, for which the test is true.
  template <class Test>
  double Share(Test test, bool big_hit = false) {
    // With 10000 catches a share of 0.25 strays by a standard deviation of about 0.0043. The
    // tolerances of 0.01 to 0.02 used with it leave room for chance and still notice a shifted
    // table.
    int count = 0;
    for (int i = 0; i < 10000; i++) count += test(Catch(big_hit));
    return count / 10000.0;
  }

  FishCreation creation;
};

}  // namespace

TEST_F(Catches, AreWorthMoreByGradeSizeAndKind) {
  struct {
    int key, grade;
    float size, reward;
    int gold, exp, eco;
    float ecosy;
  } cases[] = {{chub, 1, 12.3f, 1, 13, 8, 25, 1.3f},
               {crucian, 3, 30, 1.5f, 220, 132, 293, 33},
               {crucian, 6, 81, 1.5f, 1037, 622, 1383, 155.55f},
               {chub, 1, 0.1f, 0.1f, 1, 1, 1, 1}};
  // Without bonuses the selling price equals the landing gold, and experience is six tenths of it,
  // rounded: 220 gives 132. The last row is so small that each worth stops at its lower bound of
  // 1.
  for (const auto& each : cases) {
    const Struct_Fish& fish = Catch(each.key, each.grade, each.size, each.reward);
    EXPECT_EQ(fish.LandingRewardGold, each.gold) << each.size;
    EXPECT_EQ(fish.SellMoney, each.gold) << each.size;
    EXPECT_EQ(fish.Exp, each.exp) << each.size;
    EXPECT_EQ(fish.LifeMoney, each.eco) << each.size;
    EXPECT_FLOAT_EQ(fish.EcosyMoney, each.ecosy) << each.size;
  }
}

TEST_F(Catches, EachBonusAddsItsPart) {
  // Three rods of one set, used items, a raid buff, VIP level and learned properties all act at
  // once, so that each bonus shows in a field of its own. The plain worth of this fish, 220 gold
  // and 132 experience, stands in the test above: the set's 55 is a quarter of that gold, and 198
  // is 132 and half as much again.
  for (int place : {1, 2, 3}) Mount(place, &Struct_MySetItemData::Rod, 6 + place);
  for (int item : {701, 702, 1638, 1641}) Use(item);
  SetRaidBuffer(RaidBufferType::Gold);
  Data().MyProfileData.VipLevel = 1;
  Data().MyProfileData.Level = 10;
  Struct_MyChProperty& learned = Data().MyChPropertyData;
  learned.LandingGold = learned.LandingExp = learned.LifeEco = learned.SellGold = 1;

  Struct_Fish fish = Catch(crucian, 3, 30, 1.5f);
  EXPECT_EQ(fish.SetGold, 55);
  EXPECT_EQ(fish.PremiumGold, 25);
  EXPECT_EQ(fish.ChPropretyGold, 35);
  EXPECT_EQ(fish.LandingRewardGold, 1320);
  EXPECT_EQ(fish.BoosterRewardGold, 264);
  EXPECT_EQ(fish.ChPropertySellMoney, 34);
  EXPECT_EQ(fish.SellMoney, 1733) << "a frenzy is counted once";
  EXPECT_EQ(fish.SetExp, 0);
  EXPECT_EQ(fish.PremiumExp, 3);
  EXPECT_EQ(fish.ChPropretyExp, 4);
  EXPECT_EQ(fish.Exp, 198) << "half as much again for a beginner";
  EXPECT_EQ(fish.BoosterExp, 41);
  EXPECT_EQ(fish.ChPropretyLifeMoney, 60);
  EXPECT_EQ(fish.LifeMoney, 1550);
  EXPECT_FLOAT_EQ(fish.EcosyMoney, 264.95f);

  // The same crucian is caught again by the same creation object, so a bonus field that is not
  // reset would still show its old value here.
  Data().S_T_FishItem_Data.At(80101).Value1 = 150;
  learned.SellGold = 0;
  fish = Catch();
  EXPECT_EQ(fish.LandingRewardGold, 396);
  EXPECT_EQ(fish.SellMoney, 510);
  EXPECT_EQ(fish.ChPropertySellMoney, 0) << "nothing stays of the fish before";
}

TEST_F(Catches, ASetsExperienceCountsFromMoreThanOnePercent) {
  for (int place : {1, 2, 3}) Mount(place, &Struct_MySetItemData::Rod, 6 + place);
  // One percent gives nothing, while 2 % of 132 is 2.64 and counts as 3. Gold has no such
  // threshold: 0.1 % of 220 is 0.22 and still yields 1.
  Data().S_T_RodSetEffect_Data.At(1).Set3 = {int(RodSetData_Type::Exp), 1};
  EXPECT_EQ(Catch(crucian, 3, 30, 1.5f).SetExp, 0);
  Data().S_T_RodSetEffect_Data.At(1).Set3 = {int(RodSetData_Type::Exp), 2};
  EXPECT_EQ(Catch().SetExp, 3);
  Data().S_T_RodSetEffect_Data.At(1).Set3 = {int(RodSetData_Type::Gold), 0.1f};
  EXPECT_EQ(Catch().SetGold, 1);
}

TEST_F(Catches, LifeGrowsWithFishPlaceAndChallenge) {
  Data().S_T_Fish_Data.At(crucian).FHpContVal = 1.5f;
  // RetryMinHp is half of the life. The later factors multiply: 585 * 1.1 = 643.5 in the fourth
  // stage, and a challenge value of 1 adds the whole once more, giving 1287.
  EXPECT_FLOAT_EQ(Catch(crucian, 3, 30, 1).Hp, 585);
  EXPECT_FLOAT_EQ(creation.Fish_Data.RetryMinHp, 292.5f);
  GoTo(1, 4);  // a tenth more
  EXPECT_FLOAT_EQ(Catch().Hp, 643.5f);
  Data().S_T_Challenge.At(1).FHpContVal = 1;
  SaveData::instance->ChallengeIndex = 1;
  EXPECT_FLOAT_EQ(Catch().Hp, 1287);
}

TEST_F(Catches, TheLineSetsTheTimesOfTheFight) {
  Catch(crucian, 3, 30, 1);
  EXPECT_EQ(creation.Fish_Data.LandingMaxTime, 90);
  EXPECT_FLOAT_EQ(creation.WaringMaxTime, 3);

  // These helpers stay in force to the end of the test. In the sum below, 20 + 90 + 5 = 115, a
  // fifth more is 138, and 15 % less leaves 117.3, of which the whole seconds remain.
  Use(705);
  SetRaidBuffer(RaidBufferType::LandingTime);
  Data().S_T_Challenge.At(1).Condition_1 = 15;
  SaveData::instance->ChallengeIndex = 1;
  for (int place : {1, 2, 3}) Mount(place, &Struct_MySetItemData::Rod, 6 + place);
  Data().S_T_RodSetEffect_Data.At(1).Set3 = {int(RodSetData_Type::Time), 5};
  EXPECT_EQ(Catch().LandingMaxTime, 117) << "20 + 90 + 5, 23 more, 15 % less: 117.3";
  // Set3 holds one effect at a time, so the set's extra seconds give way to a longer warning time,
  // 4 instead of 3.
  Data().S_T_RodSetEffect_Data.At(1).Set3 = {int(RodSetData_Type::TensionStrength), 5};
  Catch();
  EXPECT_FLOAT_EQ(creation.WaringMaxTime, 4);

  Data().S_T_PlayInfo_Data.AttackSpeedProb = 50;
  // At 10000 the hook's chance always succeeds and AttackSpeedProb of 50 halves the interval from
  // 1.4 to 0.7; at 0 it never does.
  Data().S_T_FishHook_Data.At(30001).AtkChkTmePr = 10000;
  EXPECT_FLOAT_EQ(Catch().AttackSpeed, 0.7f);
  Data().S_T_FishHook_Data.At(30001).AtkChkTmePr = 0;
  EXPECT_FLOAT_EQ(Catch().AttackSpeed, 1.4f);
  // A reference into the stock, so the ability acts from the next catch on. It shortens the
  // interval to 0.2 and also brings the warning time from 4 to 8.
  auto& line = Data().MyItemData.At(Data().MySetItemData.At(1).Line);
  line.AbilityKind() = static_cast<int>(Enum_RandomState::AttackSpeed);
  line.AbilityStrength() = 100;
  EXPECT_FLOAT_EQ(Catch().AttackSpeed, 0.2f);
  EXPECT_FLOAT_EQ(creation.WaringMaxTime, 8);
}

TEST_F(Catches, ARodHitsHarderWithItsAbilities) {
  Mount(1, &Struct_MySetItemData::Rod, 1);
  auto& rod = Data().MyItemData.At(Data().MySetItemData.At(1).Rod);
  rod.TuringLevel = 3;
  rod.AbilityKind() = static_cast<int>(Enum_RandomState::AttackMax);
  rod.AbilityStrength() = 50;
  // CreateRodData fills Rod_Data without the ability. Get_RodAttackMax adds its 50 % on top, while
  // Get_RodAttackMin is left alone because the ability concerns the maximum only.
  creation.CreateRodData(1);
  EXPECT_FLOAT_EQ(creation.Rod_Data.CriticalPre, 3.5f);
  EXPECT_GT(creation.Rod_Data.AttackMin, 10);
  EXPECT_FLOAT_EQ(creation.Get_RodAttackMin(1), creation.Rod_Data.AttackMin);
  EXPECT_FLOAT_EQ(creation.Get_RodAttackMax(1), creation.Rod_Data.AttackMax * 1.5f);
}

TEST_F(Catches, TenThousandInEachAreaAreFishOfThatArea) {
  for (const auto& [area, row] : Data().S_T_LocalPoint_Data) {
    if (area > 26) continue;
    const KeyRange places = CommonScr::PlacesOf(area);
    std::map<int, int> kinds, grades;
    for (int i = 0; i < 10000; i++) {
      // Walks through the area's places in turn, so each gets an equal share of the catches; one
      // catch in twenty is a big hit.
      GoTo(area, places.Start + i % (places.End - places.Start + 1));
      const Struct_Fish& fish = Catch(i % 20 == 0);
      const Struct_S_T_Fish& kind = Data().S_T_Fish_Data.At(fish.FishKey);
      const float added = Data().S_T_Stage_Data.At(fish.Stage).Point_AddSize;
      // Each area owns a block of a hundred keys: 70041 gives 40 / 100 + 1 = 1, and 70101 gives 2.
      // The size may pass the table's limits by 2, and upwards also by what the stage adds.
      ASSERT_EQ((fish.FishKey - 70001) / 100 + 1, area);
      ASSERT_GT(fish.FishSize, kind.LimitMinSize - 2) << fish.FishKey;
      ASSERT_LE(fish.FishSize, kind.MaxSize2 + 2 + added) << fish.FishKey;
      ASSERT_GT(fish.Hp, 0);
      ASSERT_GE(fish.LandingRewardGold, 1);
      kinds[fish.FishKey]++;
      grades[fish.FishGrade]++;
    }
    EXPECT_GE(kinds.size(), 6) << area;
    // No kind may make up half of the catches, and higher grades must be rarer, yet grade 5 has to
    // turn up.
    for (auto [key, count] : kinds) EXPECT_LT(count, 5000) << key;
    EXPECT_GT(grades[1], grades[2]) << area;
    EXPECT_GT(grades[2], grades[4]) << area;
    EXPECT_GT(grades[5], 0) << area;
  }
  EXPECT_EQ(Log::ErrorCount(), 0) << Log::Lines().back().text;
}

TEST_F(Catches, FamiliesAndGradesBiteAsTheTablesSay) {
  auto is_carp = [](const Struct_Fish& fish) {
    return fish.FishKey >= 70041 && fish.FishKey < 70047;
  };
  // The feeding value moves the carp's share by about 0.033 up or down. The order matters: the
  // loop ends with 0, and the shares below are measured with that value.
  for (auto [feeding, share] : {std::pair{1, 0.25}, {2, 0.283}, {0, 0.217}}) {
    creation.circumstances.feeding = feeding;
    EXPECT_NEAR(Share(is_carp), share, 0.015);
  }
  EXPECT_NEAR(Share([](const Struct_Fish& fish) { return fish.FishKey == 70048; }), 0.167, 0.015);
  EXPECT_NEAR(Share([](const Struct_Fish& fish) { return fish.FishGrade == 1; }), 0.604, 0.02);
  EXPECT_NEAR(Share([](const Struct_Fish& fish) { return fish.FishGrade == 3; }), 0.096, 0.01);
}

TEST_F(Catches, TheSameSeedBringsTheSameFish) {
  std::vector<float> sizes[2];
  for (auto& each : sizes) {
    // Seeding again before each round must repeat the whole series, which holds only if every draw
    // comes from the engine's generator.
    game->engine.random.Seed(7);
    for (int i = 0; i < 50; i++) each.push_back(Catch().FishSize + Catch().DoublePtrHp);
  }
  EXPECT_EQ(sizes[0], sizes[1]);
}

TEST_F(Catches, ABigHitIsLargeAndBringsDiamonds) {
  // Different rewards for the three grades show which one was paid. Grade 6 has none of its own
  // here and is expected to pay that of grade 5.
  for (auto [key, stage] : Data().S_T_Stage_Data) {
    stage.RewardDia_3 = 1, stage.RewardDia_4 = 2, stage.RewardDia_5 = 4;
    Data().S_T_Stage_Data.Set(key, stage);
  }
  int sixes = 0;
  for (int i = 0; i < 2000; i++) {
    const Struct_Fish& fish = Catch(true);
    const bool is_crucian = fish.RecordTableFishType >= 41 && fish.RecordTableFishType <= 44;
    ASSERT_GT(fish.FishType, 1);
    ASSERT_GE(fish.FishGrade, 3);
    ASSERT_EQ(fish.BigHitFlg, 1);
    ASSERT_EQ(fish.BigHitDia, fish.FishGrade == 3 ? 1 : fish.FishGrade == 4 ? 2 : 4);
    ASSERT_GE(fish.FishSize, is_crucian ? 30.3f : 10);
    sixes += fish.FishGrade == 6;
  }
  // A quarter of the 2000 are expected to be of grade 6. The standard deviation is about 19, so 80
  // is roughly four times that.
  EXPECT_NEAR(sixes, 500, 80);

  // A small one is raised once its life and worth are settled.
  DefineData::instance->DebugPlay = 1;
  DefineData::instance->DebugFishGrade = 2;
  EXPECT_EQ(Catch(true).FishGrade, 3);
  // In a challenge the request for a big hit is ignored.
  SaveData::instance->ChallengeIndex = 1;
  EXPECT_EQ(Catch(true).BigHitFlg, 0);
}

TEST_F(Catches, CrucianCarpOfSeventyAreRare) {
  // With the table's sizes raised to between 75 and 80, a share of only 0.41 means that the other
  // catches are brought below 70. The used item 704 lets more of them keep their size.
  Data().S_T_Fish_Data.At(crucian).LimitMinSize = 75;
  Data().S_T_Fish_Data.At(crucian).MaxSize1 = Data().S_T_Fish_Data.At(crucian).MaxSize2 = 80;
  DefineData::instance->DebugPlay = 1;
  DefineData::instance->DebugFishIndex = crucian;
  auto is_huge = [](const Struct_Fish& fish) { return fish.FishSize >= 70; };
  EXPECT_NEAR(Share(is_huge), 0.41, 0.02);
  Use(704);
  EXPECT_NEAR(Share(is_huge), 0.61, 0.02);
}

TEST_F(Catches, NoTableKeepsTheDrawFromEnding) {
  // A reference into the table, so both rounds of changes reach the next catch. First the weights
  // of all families are zero, which must count as equal chances.
  Struct_S_T_Stage& stage = Data().S_T_Stage_Data.At(1);
  stage.FFishFPGen = stage.GFishFPGen = stage.CarpFPGen = 0;
  std::map<int, int> kinds;
  for (int i = 0; i < 300; i++) kinds[Catch().FishKey]++;
  EXPECT_GT(kinds[crucian], 0) << "all families are as likely";
  EXPECT_GT(kinds[70048], 0);

  // Now no family has a fish to offer. The draw must still end, fall back to 70001 and log the
  // failure, for ordinary catches and big hits alike.
  stage.FishFFishId_Min = stage.FishFFishId_Max = stage.FishFSum_Index = 70003;
  stage.FishGFishId_Min = stage.FishGFishId_Max = -1;
  stage.CarpFId_FishIndex = {};
  for (int i = 0; i < 20; i++) EXPECT_EQ(Catch(i % 2).FishKey, 70001);
  EXPECT_TRUE(Log::Holds("Error FishKey : 0"));
}

TEST_F(Catches, AnEmptiedSlotLeavesTheFishWhole) {
  // Replaces the slot whole, so the bait, line and hook mounted by the fixture are gone. The catch
  // must still get a SignalType.
  Data().MySetItemData.Set(1, {.Key = 1, .Open = 1, .Bob = 77});
  const Struct_Fish& fish = Catch();
  EXPECT_EQ(fish.BobProb_Name, "");
  EXPECT_EQ(fish.KemiProb_Name, "");
  EXPECT_GT(fish.SignalType, 0);
}

TEST_F(Catches, TheTutorialHasItsOwnFish) {
  creation.circumstances.tutorial = true;
  // Pins the life factor so that the expected life doesn't follow changes of the table. The
  // mounted equipment and level have no say in this fish's kind, size or grade.
  Data().S_T_Fish_Data.At(70041).FHpContVal = 1;
  const Struct_Fish& fish = Catch();
  EXPECT_EQ(fish.FishKey, 70041);
  EXPECT_EQ(fish.FishSize, 35.25f);
  EXPECT_EQ(fish.FishGrade, 1);
  EXPECT_EQ(fish.Exp, 0);
  EXPECT_FLOAT_EQ(fish.Hp, 128.31f);
}

TEST_F(Catches, TheRaidsOwnFishBitesMoreSurelyAfterEachOther) {
  GoTo(1, Data().RaidStageNumber);
  SaveData::instance->RaidStage = SaveData::instance->RaidStep = 1;
  int others = 0, most = 0, own = 0;
  for (int i = 0; i < 2000; i++) {
    const Struct_Fish& fish = Catch();
    // Counts the catches since the raid's own fish last bit. At most five others may come in a
    // row, so the sixth at the latest is its own.
    others = fish.RaidFish ? 0 : others + 1;
    most = std::max(most, others);
    own += fish.RaidFish;
    ASSERT_EQ(fish.Stage, fish.RaidFish ? 900 : 36) << "the last area open at level 30";
    ASSERT_EQ(fish.FishKey == 70450, fish.RaidFish);
  }
  EXPECT_LE(most, 5);
  EXPECT_NEAR(own, 1128, 80);
  for (int landed : {0, 1, 2}) {
    creation.circumstances.raid_fish_landed = landed;
    // Six tries are enough because of that limit. The loop stops at the raid's own fish and leaves
    // it in Fish_Data, where its grade rises by one for each one landed.
    for (int i = 0; i < 6 && !Catch().RaidFish; i++) continue;
    EXPECT_EQ(creation.Fish_Data.FishGrade, 3 + landed);
  }

  Data().MyProfileData.Level = 0;
  for (int i = 0; i < 20; i++) EXPECT_EQ(Catch().Stage, 900) << "where no area is open";
}

TEST_F(Catches, APerfectStrikeDoesntExchangeTheRaidsOwnFish) {
  GoTo(1, Data().RaidStageNumber);
  SaveData::instance->RaidStage = SaveData::instance->RaidStep = 1;
  for (int i = 0; i < 20; i++) {
    // Copied into a bool because the second Catch overwrites the fish. That call, with the big
    // hit, has to keep what the bite before it decided.
    const bool struck = Catch().RaidFish;
    ASSERT_EQ(Catch(true).RaidFish, struck);
  }
}

TEST_F(Catches, InTheRallyNoTwoFishAreAlike) {
  GoTo(18, 91);
  SaveData::instance->RallyType = EnumRallyType::BigFish;
  SaveData::instance->RallyGameIndex = 1;
  Data().S_T_Rally_BigFish_Data.At(1).FishIndex = 41;
  // A fish of size 30 is already entered, and the table's limits set below would give the new one
  // just that size. It must therefore come out a little larger, by no more than 1.
  Data().Rally_Game_BigFish_Data[1].Set(1, {.Key = 1, .Fish = 30});
  Data().S_T_Fish_Data.At(crucian).LimitMinSize = Data().S_T_Fish_Data.At(crucian).MaxSize1 = 30;
  Data().MySetItemData.At(1).Bait = 0;
  DefineData::instance->DebugPlay = 1;
  DefineData::instance->DebugFishIndex = crucian;
  const float size = Catch().FishSize;
  EXPECT_GT(size, 30);
  EXPECT_LE(size, 31);
}

TEST_F(Catches, TheEventsFishComesAfterFifteenToNineteenOthers) {
  struct KoreanDevice : Computer {
    std::string Locale() const override { return "ko_KR"; }
  };
  // The event's fish needs both the Korean locale and this server option, so they are set before
  // the first catch.
  game->engine.device = std::make_unique<KoreanDevice>();
  CommonScr::ServerGameOpt().Server_Opt[4] = 1;
  std::map<int, int> waits;
  for (int i = 0, others = 0; i < 3000; i++, others++) {
    const Struct_Fish& fish = Catch();
    if (!fish.EventFish) continue;
    waits[others]++;
    // The loop's own increment turns -1 into 0, so the event's fish isn't counted among the others
    // of the next wait.
    others = -1;
    ASSERT_EQ(fish.PrefabName, "F_E1");
    ASSERT_EQ(fish.FishGrade, 1);
    ASSERT_LT(fish.FishSize, 19);
  }
  // Five different waits of which the shortest is 15. With about 17 others between two such fish,
  // 3000 catches bring some 166 of them, enough for each wait to occur.
  EXPECT_EQ(waits.size(), 5);
  EXPECT_EQ(waits.begin()->first, 15);
}
