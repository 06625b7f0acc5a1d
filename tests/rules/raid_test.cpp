/*
 * Checks the weekly raid: on which days it is open, when its results are wiped, which fish appear
 * and what a fight brings. Results are kept by stage and step, with 2 for a cleared step and 1 for
 * one begun. SaveData holds the current stage and step, while the results belong to the player's
 * saved data, so several tests restart and load before they look.
 */
#include "rules/raid.hpp"

#include "game_test.hpp"
#include "rules/stats.hpp"

namespace {

class Raid : public GameTest {
 protected:
  void Clear(int stamp_day) {
    auto& raid = Data().MyFishRaid;
    raid = {2026, 6, stamp_day, 0, 0};
    // The raid counts as cleared once the steps are at 2; the first test sets one back to 1 to
    // undo that.
    for (int& step : raid.Results[1]) step = 2;
  }
};

}  // namespace

TEST_F(Raid, IsOpenEarlyInTheWeekUntilItIsCleared) {
  struct {
    int day;  // 15 June 2026 is a Monday
    bool cleared;
    int opened;
    // A cleared raid stays shut on Monday when its stamp is from Saturday the 13th, but opens when
    // it is from Thursday the 11th, in the week before. From Thursday on it is shut even if
    // nothing was cleared.
    bool open;
  } cases[] = {{15, false, 15, true},  {17, false, 15, true},
               {18, false, 15, false}, {15, true, 13, false},
               {15, true, 11, true},   {15, true, 0, true}};  // no date at all
  for (auto [today, cleared, opened, open] : cases) {
    Clear(opened);
    if (!cleared) Data().MyFishRaid.Results[1][3] = 1;
    CommonScr::InterNetDateTime() = DateTime(2026, 6, today);
    EXPECT_EQ(CommonScr::IsRaidOpen(), open) << today << " after " << opened;
  }
  // Monday is a day on which the raid would be open, so the switch alone closes it here.
  DefineData::instance->BigFishRaid = 0;
  CommonScr::InterNetDateTime() = DateTime(2026, 6, 15);
  EXPECT_FALSE(CommonScr::IsRaidOpen());
}

TEST_F(Raid, FromThursdayOnTheWeeksResultsAreClearedForGood) {
  Clear(15);
  CommonScr::InterNetDateTime() = DateTime(2026, 6, 17);
  CommonScr::EndRaidWeek();
  EXPECT_TRUE(CommonScr::Get_ComplateRaid());
  CommonScr::InterNetDateTime() = DateTime(2026, 6, 18);
  DefineData::instance->DebugBigFishRaidFlg = 1;
  CommonScr::EndRaidWeek();
  EXPECT_TRUE(CommonScr::Get_ComplateRaid()) << "a raid that developers hold open goes on";
  DefineData::instance->DebugBigFishRaidFlg = 0;
  CommonScr::EndRaidWeek();
  EXPECT_EQ(Data().MyFishRaid.Results[1][1], 0);
  // The wiped results must have been saved, or the old ones would come back here.
  Restart();
  Data().Load_MyFishRaid_Data();
  EXPECT_EQ(Data().MyFishRaid.Results[1][1], 0);
}

TEST_F(Raid, ItsFishSuitThePlayersLevel) {
  for (auto [key, step, level] : {std::tuple{1, 1, 10}, {2, 2, 10}, {3, 2, 20}}) {
    Struct_S_T_FishRaid row{.Key = key, .Step = step, .Level = level};
    for (int stage = 1; stage <= 5; stage++) row.Stage[stage].Fish = key * 10 + stage;
    Data().S_T_FishRaid.Set(key, row);
  }
  for (auto [level, stage, fish] :
       {std::tuple{10, 5, 25}, {11, 1, 31}, {21, 1, 0}, {10, 6, 0}, {10, 0, 0}}) {
    Data().MyProfileData.Level = level;
    EXPECT_EQ(CommonScr::Get_RaidFishKey(stage, 2), fish) << level << " at " << stage;
  }
}

TEST_F(Raid, AStepIsClearedWithItsThirdFish) {
  SaveData::instance->RaidStage = 1;
  SaveData::instance->RaidStep = 2;
  struct {
    bool landed;
    // Before is the number of fish landed earlier in the step. Only a landed fish on top of two
    // makes three and stores 2; the other rows store 1.
    int before, result;
  } cases[] = {{false, 0, 1}, {true, 0, 1}, {true, 1, 1}, {false, 2, 1}, {true, 2, 2}};
  for (auto [landed, before, result] : cases) {
    CommonScr::SetRaidResult(landed, before);
    Restart();
    Data().Load_MyFishRaid_Data();
    EXPECT_EQ(Data().MyFishRaid.Results[1][2], result) << before;
    // The restart loses the current stage and step, and the next result needs them to find its
    // entry.
    SaveData::instance->RaidStage = 1;
    SaveData::instance->RaidStep = 2;
  }
}

TEST_F(Raid, TheBlessingOutlivesARestart) {
  CommonScr::KeepRaidBuffer(RaidBufferType::LandingTime);
  Restart();
  Data().Load_MyLocalGameData();
  EXPECT_EQ(CommonScr::Get_RaidBuffer(), RaidBufferType::LandingTime);
  EXPECT_EQ(CommonScr::RaidBufferMinutes(), 24 * 60);
}

TEST_F(Raid, EachHitOnItsFishIsWorthSomeGold) {
  Data().S_T_PlayInfo_Data.BigfishRaidGoldBonus = 5;
  // Gold is 5 percent of the damage without the fraction, but at least 1: 39 gives 1.95 and so 1,
  // while 10 gives 0.5 and still 1.
  for (auto [damage, gold] : {std::pair{10.f, 1}, {39.f, 1}, {40.f, 2}, {100.f, 5}})
    EXPECT_EQ(CommonScr::RaidGold(damage), gold);
}
