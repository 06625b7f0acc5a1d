/*
 * Checks the life of a pond: fish grow with the clock, are fed, sold or released for a gift, and
 * further places are bought. The fixture fixes the rates and the full growth of 300 points, so
 * that the expected numbers can be worked out by hand. Put fills a place and Later moves the clock
 * before letting the ponds grow; both work on the one pond that Pond returns.
 */
#include "rules/ponds.hpp"

#include "game_test.hpp"

namespace {

using CommonScr::PondFood;

class PondRules : public GameTest {
 protected:
  PondRules() {
    LoadPlayer();
    auto& info = Data().S_T_PlayInfo_Data;
    info.Pond_Food_HourExp = 10;
    info.Pond_Fish_FeedingExp_2 = 100;
    info.PondGachaProb = 10;
    Data().S_T_Fish_Data.At(carp).MaxExp = 300;
    Data().S_T_Fish_Data.At(chub).MaxExp = 300;
  }
  PondFish& Put(int place, int points, int fish = carp) {
    CommonScr::Set_Pond_Data(area, place, fish, 20, 1);
    // Set_Pond_Data stamps the fish with the current time, so the points are set afterwards.
    Pond().Fish[place].Exp = points;
    return Pond().Fish[place];
  }
  Struct_MyPond& Pond() { return Data().MyPondData.At(area); }
  void Later(int hours, int minutes) {
    CommonScr::InterNetDateTime() = DateTime(year, month, day, hour + hours, minutes);
    CommonScr::GrowPonds();
  }
  static constexpr int area = 1, carp = 70041, chub = 70001;
};

}  // namespace

TEST_F(PondRules, FishGrowByTheFullHour) {
  PondFish& fish = Put(1, 0);
  PondFish& nearly = Put(8, 297);
  Later(0, 59);
  EXPECT_EQ(fish.Exp, 0);
  Later(2, 30);
  // Two and a half hours at 10 points give 25, but the stamp moves only to the full hour.
  EXPECT_EQ(fish.Exp, 25);
  EXPECT_EQ(fish.Hour, hour + 2);
  // Growth stops at MaxExp, yet the stamp moves on for a grown fish too.
  EXPECT_EQ(nearly.Exp, 300);
  EXPECT_EQ(nearly.Hour, hour + 2);
  Later(3, 10);
  // From the stamp to ten past the third hour are 70 minutes, worth 11.67 points and cut to 11.
  EXPECT_EQ(fish.Exp, 25 + 11) << "from the full hour on";
  Restart();
  LoadPlayer();
  EXPECT_EQ(Pond().Fish[1].Exp, 36);
}

TEST_F(PondRules, WhateverTheirDateSays) {
  struct {
    int year, month, day;
    // An empty, impossible or future date brings no points and is replaced by today. A date in
    // year 1 is valid but so long ago that growth must end at the limit of 300.
    int points;
  } cases[] = {{0, 0, 0, 0}, {2026, 2, 30, 0}, {2031, 1, 1, 0}, {1, 1, 1, 300}};
  for (auto [at_year, at_month, at_day, points] : cases) {
    PondFish& fish = Put(1, 0);
    fish.Year = at_year, fish.Month = at_month, fish.Day = at_day;
    CommonScr::GrowPonds();
    EXPECT_EQ(fish.Exp, points) << at_year;
    EXPECT_EQ(fish.Year, year);
  }
  Put(2, 5).Key = 12345;  // a fish that the game has no more
  Later(5, 0);
  EXPECT_EQ(Pond().Fish[2].Exp, 5);
  EXPECT_FALSE(CommonScr::SellFish(area, 2));
}

TEST_F(PondRules, ThoseThatStillGrowShareTheFood) {
  const auto share = [this] { return CommonScr::Get_FeedingExp(Pond(), PondFood::Snack); };
  // The share is 100 divided by the number of growing fish, plus 1. An empty pond must not divide
  // by zero and gives 101.
  EXPECT_EQ(share(), 101);
  EXPECT_FALSE(CommonScr::Feed(area, PondFood::Snack)) << "nobody is there";
  Put(1, 300);
  EXPECT_FALSE(CommonScr::Feed(area, PondFood::Snack)) << "nobody is hungry";
  Put(2, 0);
  Put(3, 280);
  // The grown fish doesn't count, so two share: 100 / 2 + 1 is 51.
  EXPECT_EQ(share(), 51);
  EXPECT_TRUE(CommonScr::Feed(area, PondFood::Snack));
  EXPECT_EQ(Pond().Fish[1].Exp, 300);
  EXPECT_EQ(Pond().Fish[2].Exp, 51);
  EXPECT_EQ(Pond().Fish[3].Exp, 300);
  Put(3, 0);
  Put(4, 0);
  // Three fish still grow now, and 100 / 3 + 1 in whole numbers is 34.
  EXPECT_EQ(share(), 34);
  Data().S_T_PlayInfo_Data.Pond_Fish_FeedingExp_2 = 1;
  // When the division itself gives 0, the extra point is dropped as well.
  EXPECT_EQ(share(), 0);
}

TEST_F(PondRules, PlacesBecomeDearerUpToTheEighth) {
  const auto& info = Data().S_T_PlayInfo_Data;
  // Five purchases lead to eight places, so a pond starts with three.
  for (int bought = 0; bought < 5; bought++) {
    EXPECT_EQ(CommonScr::PriceOfPlace(Pond()).amount,
              info.Pond_Dia + bought * info.Pond_Dia_Expension);
    EXPECT_TRUE(CommonScr::AddPlace(area));
  }
  EXPECT_FALSE(CommonScr::AddPlace(area));
  Restart();
  LoadPlayer();
  EXPECT_EQ(Pond().MaxCount, 8);
}

TEST_F(PondRules, AFishIsWorthItsSizeItsStarsAndItsGrowth) {
  Data().S_T_FormaulaValue_Data.RiceBonus = 2;
  Data().S_T_FormaulaValue_Data.FishBonus = 1.5f;
  const PondFish plain{.Key = chub, .Exp = 120, .Size = 35.5f, .Grade = 3};
  EXPECT_EQ(CommonScr::FishPrice(plain), (Price{PriceType::Gold, 166}));
  const PondFish loved{.Key = carp, .Exp = 120, .Size = 35.5f, .Grade = 3};
  // Size, stars and points equal those of the chub, so the carp's price differs by FishBonus
  // alone: 1.5 times 166 is 249.
  EXPECT_EQ(CommonScr::FishPrice(loved), (Price{PriceType::Gold, 249}));
}

TEST_F(PondRules, OnlyAGrownFishLeavesAGiftAndOnlyOne) {
  Data().MyMailBox.Clear();
  Data().S_T_GachaItem_Data.Clear();
  const auto good = [](int key, int item, int chance) {
    Data().S_T_GachaItem_Data.Set(key, {key, item, 30, 1, chance});
  };
  good(1, Index_Stone, 10000);
  good(2, 701, 0);
  auto& gifts = Data().S_T_PondGachaProb_Data.At(area).Range;
  for (auto& gift : gifts) gift = {0, {1, 1}};
  gifts[5] = {9000, {2, 4}};  // with the stars of the fish it is certain; of its keys two are gone

  Put(1, 299);
  EXPECT_FALSE(CommonScr::ReleaseFish(area, 1));
  Put(1, 300).Grade = 3;
  // The 5 picks gifts[5], the one range that covers good 2. The 9999 is a roll that 9000 alone
  // would not pass.
  game->engine.random.ScriptInts({5, 9999});
  const auto gift = CommonScr::ReleaseFish(area, 1);
  ASSERT_TRUE(gift);
  // Keys 3 and 4 of the range don't exist, so the draw has to settle on key 2 and its item 701.
  EXPECT_EQ(gift->ItemKey, 701);
  EXPECT_EQ(Data().MyMailBox.Count(), 1u);
  EXPECT_EQ(Data().MyMailBox.begin()->second.Type, 4);
  EXPECT_EQ(Pond().Fish[1].Key, 0);
  EXPECT_FALSE(CommonScr::ReleaseFish(area, 1));

  Put(1, 300);
  Data().S_T_GachaItem_Data.Clear();
  EXPECT_FALSE(CommonScr::ReleaseFish(area, 1));
  EXPECT_EQ(Pond().Fish[1].Key, carp) << "who gets nothing for it keeps it";
}
