/*
 * Checks the tier of a rally by the player's level, the record sizes kept for each area, and how
 * those records grow with time. The fixture sets up one rally for both tables and two fish, of
 * which only kind 7 lies among the main kinds 1 to 15. Reading the player's record can also write
 * it, so the order of calls counts.
 */
#include "game_test.hpp"
#include "rules/rallies.hpp"
#include "rules/size_records.hpp"

namespace {

class Contests : public GameTest {
 protected:
  Contests() {
    Struct_S_T_Rally game{.Key = 1, .TitleNameID = 9};
    for (int tier = 1; tier <= 11; tier++) {
      // The tiers start at levels 5, 10, 20 and so on up to 100, and each costs its own number, so
      // the cost tells which was chosen.
      game.Tier[tier].EntryLevel = tier == 1 ? 5 : (tier - 1) * 10;
      game.Tier[tier].Cost = tier;
    }
    Data().S_T_Rally_BigFish_Data.Set(1, game);
    Data().S_T_Rally_MaxCount_Data.Set(1, game);
    Data().S_T_PlayInfo_Data.MainFishIndexStart = 1;
    Data().S_T_PlayInfo_Data.MainFishIndexEnd = 15;
    Data().S_T_Fish_Data.Set(70041, {.Key = 70041, .RecordTabel_FishType = 7});
    Data().S_T_Fish_Data.Set(70099, {.Key = 70099, .RecordTabel_FishType = 60});
  }
  Struct_FishType& Record(int area, int kind) {
    return Data().MyRecordFishSize_Data[area].LocalStage[kind];
  }
  void BiggestCatch(int fish, float size) {
    Data().MyProfileData.MaxFish_ID = fish;
    Data().MyProfileData.MaxFish_Size = size;
    Data().MyProfileData.MaxFish_LocalID = 3;
  }
};

}  // namespace

TEST_F(Contests, TheRallysTierFollowsThePlayersLevel) {
  struct {
    int level, big_fish, max_count;
  } cases[] = {{4, 0, 1}, {10, 2, 2}, {15, 2, 3}, {200, 11, 11}};
  // The big fish rally takes the highest tier already reached, the other one the first tier not
  // yet passed: level 15 gives 2 and 3. Below level 5 the former has no tier and costs 0.
  for (auto [level, big_fish, max_count] : cases) {
    EXPECT_EQ(CommonScr::Get_RallyBigFishData(1, level).Cost, big_fish) << level;
    EXPECT_EQ(CommonScr::Get_RallyMaxCountData(1, level).Cost, max_count) << level;
  }
  EXPECT_EQ(CommonScr::Get_RallyBigFishData(1, 4).TitleNameID, 9);
  EXPECT_EQ(CommonScr::Get_RallyBigFishData(5, 10).Key, 0);
  EXPECT_THROW(CommonScr::Get_RallyBigFishData(2, 10), Failure);
}

TEST_F(Contests, TheBiggestCatchStandsInTheTableOfItsArea) {
  // The numbers are the kind, the area's record and the player's own.
  Record(3, 7) = {7, 80, 20};
  Record(3, 60) = {60, 99, 99};
  BiggestCatch(70041, 50);
  // The biggest catch was made in area 3, so area 2 doesn't get it.
  EXPECT_EQ(CommonScr::RecordMyFishSize(2), 0);
  EXPECT_EQ(CommonScr::RecordMyFishSize(3), 50);
  EXPECT_EQ(Record(3, 7).MySize, 50);
  EXPECT_EQ(CommonScr::RecordFishSize(3), 80) << "somebody else's record is gone";
  EXPECT_EQ(CommonScr::Get_RecordTable_MyFishMaxSize(7), 50);

  BiggestCatch(70099, 120);  // not one of the main kinds
  EXPECT_EQ(CommonScr::RecordMyFishSize(3), 120);
  Data().RecordFish_Loading_Flg = false;  // a save would raise it
  // The answer is the same the second time, and the flag shows that nothing was saved again.
  EXPECT_EQ(CommonScr::RecordMyFishSize(3), 120);
  EXPECT_FALSE(Data().RecordFish_Loading_Flg);

  BiggestCatch(9, 130);  // no fish of this game
  // An unknown fish is ignored, which leaves the 50 stored for kind 7.
  EXPECT_EQ(CommonScr::RecordMyFishSize(3), 50);
}

TEST_F(Contests, RecordsGrowOnlyWhereThePlayerCanGoAndNotFarBeyondTheirBest) {
  Data().S_T_PlayInfo_Data.AddFish_Size = 1;
  Data().S_T_PlayInfo_Data.AddFish_MaxSize = 1.5f;
  Data().S_T_LocalPoint_Data.Set(1, {.Key = 1, .unlockLevel = 1});
  Data().S_T_LocalPoint_Data.Set(2, {.Key = 2, .unlockLevel = 9});
  Data().MyProfileData.Level = 5;
  // Thirty rounds are enough to reach the limit, yet the record stays below 1.5. Area 2 opens at
  // level 9 and the player has 5, so it doesn't grow.
  for (int i = 0; i < 30; i++) CommonScr::Set_RecordFishTableTime();
  EXPECT_GT(Record(1, 1).FishSize, 0.5f);
  EXPECT_LT(Record(1, 1).FishSize, 1.5f);
  EXPECT_EQ(Record(2, 1).FishSize, 0);
  EXPECT_EQ(Record(26, 1).FishSize, 0);
  EXPECT_EQ(Data().MyProfileData.Record_Hour, hour);
}
