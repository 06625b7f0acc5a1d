/*
 * Checks several ways in which a player's progress is stored or shown: a fish put into a pond, VIP
 * levels bought with spending, the scale of fish models and the match between bait and area. The
 * tests are independent of each other; each one fills the tables it needs and then reads a result
 * or the changed profile.
 */
#include "items_test.hpp"
#include "rules/fish.hpp"
#include "rules/ponds.hpp"
#include "rules/vip.hpp"

namespace {

class Progress : public ItemsTest {};

}  // namespace

TEST_F(Progress, AFishGrowsInThePondFromNowOn) {
  Data().MyPondData.Set(2, {.Key = 2});
  CommonScr::Set_Pond_Data(2, 3, 70041, 35.25f, 2);
  const auto& pond = Data().MyPondData.At(2);
  EXPECT_EQ(pond.Fish[3].Key, 70041);
  EXPECT_EQ(pond.Fish[3].Size, 35.25f);
  EXPECT_EQ(pond.Fish[3].Grade, 2);
  EXPECT_EQ(pond.Fish[3].Day, day);
  EXPECT_EQ(pond.Fish[3].Hour, hour);
  EXPECT_EQ(pond.Fish_New[3], 1);
  // A fish key of 0 empties the place, and its date and its mark as new go with it.
  CommonScr::Set_Pond_Data(2, 3, 0, 0, 0);
  EXPECT_EQ(pond.Fish[3].Key, 0);
  EXPECT_EQ(pond.Fish[3].Year, 0);
  EXPECT_EQ(pond.Fish_New[3], 0);
}

TEST_F(Progress, VipLevelsRiseAsFarAsTheExperienceReaches) {
  for (int level = 1; level <= 15; level++)
    Data().S_T_VipExp_Data.Set(level, {.Key = level, .Level = level, .Exp = 100 * level});
  struct {
    int level;
    int64_t exp;
    float cost;
    int new_level;
    int64_t new_exp;
  } cases[] = {{0, 0, 9999, 0, 99},   {0, 0, 10000, 1, 0},     {0, 50, 60000, 3, 50},
               {2, 10, 30000, 3, 10}, {15, 5, 10000, 15, 105}, {0, 0, 2e7f, 15, 188000}};
  auto& profile = Data().MyProfileData;
  for (auto [level, exp, cost, new_level, new_exp] : cases) {
    profile.VipLevel = level;
    profile.VipExp = exp;
    CommonScr::Set_VipLevel(cost);
    EXPECT_EQ(profile.VipLevel, new_level) << cost;
    EXPECT_EQ(profile.VipExp, new_exp) << cost;
  }
}

TEST_F(Progress, FishAreShownByTheirSize) {
  Data().S_T_Fish_Data.Set(1, {.Key = 1, .RecordTabel_FishType = 40});
  Data().S_T_Fish_Data.Set(2, {.Key = 2, .RecordTabel_FishType = 41});
  EXPECT_NEAR(CommonScr::Get_Fish3DObjScale(1, 30).y, 1.374f, 0.0005f);
  // At the same size, record type 41 is shown a tenth larger than type 40.
  EXPECT_NEAR(CommonScr::Get_Fish3DObjScale(2, 30).y, 1.511f, 0.0005f);
  EXPECT_FLOAT_EQ(CommonScr::Get_Fish3DObjScale(1, 100).x, 2.5f);
  EXPECT_FLOAT_EQ(CommonScr::Get_Pond_Fish3DObjScale(1, 100).z, 3);
}

TEST_F(Progress, AnAreasFishPreferItsBait) {
  Item(1606, FishItemType::Bait, 21);
  Data().S_T_FishBait_Data.Set(21, {.Key = 21, .BaitType = 4});
  Data().S_T_LocalPoint_Data.Set(3, {.Key = 3, .BaitType1 = 2, .BaitType2 = 4});
  Hold(1606);
  // Set 1 carries bait of type 4, the second type of area 3, and set 2 carries none.
  Data().MySetItemData.Set(1, {.Key = 1, .Bait = Entry(1)});
  Data().MySetItemData.Set(2, {.Key = 2});
  SaveData& way = *SaveData::instance;
  way.LocalMapIndex = 3;
  EXPECT_EQ(CommonScr::Get_LocalPointBaitType(1), 1);
  EXPECT_EQ(CommonScr::Get_LocalPointBaitType(2), 0);
  way.StageMapIndex = 91;
  EXPECT_EQ(CommonScr::Get_LocalPointBaitType(1), 0);
  // The rally stage is taken back first, so that the challenge alone has to rule out the bonus.
  way.StageMapIndex = 0;
  way.ChallengeIndex = 1;
  EXPECT_EQ(CommonScr::Get_LocalPointBaitType(1), 0);
}
