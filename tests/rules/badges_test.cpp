/*
 * Checks when the alarms for missions, the community, the fish book, the pond, tuning and crafting
 * go on. Each test loads all data, changes a record or the clock, and asks the alarm before and
 * after, so that the one change explains the difference.
 */
#include "rules/badges.hpp"

#include "game_test.hpp"

namespace {

class Badges : public GameTest {
 protected:
  Badges() { LoadEverything(); }

  // Changes the first record of a list.
  template <class Records, class Change>
  void First(Records& records, Change change) {
    // The list must hold a record, as begin() is read without a test. Set stores the changed
    // record under its old key.
    auto [key, record] = *records.begin();
    change(record);
    records.Set(key, record);
  }
};

}  // namespace

TEST_F(Badges, AWorldMissionIsEnoughForTheMissions) {
  EXPECT_FALSE(CommonScr::Alarm_Mission());
  First(Data().MyMissionWorld, [](auto& mission) { mission.Add_CompleteFlg = 1; });
  EXPECT_FALSE(CommonScr::Alarm_MissionDay());
  EXPECT_TRUE(CommonScr::Alarm_Mission());
}

TEST_F(Badges, TheCommunityWaitsUntilTheLessonIsOver) {
  EXPECT_FALSE(CommonScr::Alarm_Cafe());
  Profile().TutorialFlg = 1;
  EXPECT_TRUE(CommonScr::Alarm_Cafe());
}

TEST_F(Badges, APageWhoseRewardWasTakenIsOldNews) {
  First(Data().MyFishBook, [](auto& page) { page.NewFish[2] = page.RwdFlg = 1; });
  EXPECT_FALSE(CommonScr::Alarm_FishBook());
  First(Data().MyFishBook, [](auto& page) { page.RwdFlg = 0; });
  EXPECT_TRUE(CommonScr::Alarm_FishBook());
}

TEST_F(Badges, AnEmptyPlaceInAPondGrowsNothing) {
  auto [key, row] = *Data().S_T_Fish_Data.begin();
  // Place 8 has a fish's key and its full experience but no size, so it counts as empty until the
  // size is set below. The key -1 in place 1 must be passed over without an alarm.
  First(Data().MyPondData, [&](auto& pond) {
    pond.Fish[8].Key = key;
    pond.Fish[8].Exp = row.MaxExp;
    pond.Fish[1] = {.Key = -1, .Size = 20};  // a fish that left the game
  });
  EXPECT_FALSE(CommonScr::Alarm_Pond());
  First(Data().MyPondData, [](auto& pond) { pond.Fish[8].Size = 20; });
  EXPECT_TRUE(CommonScr::Alarm_Pond());
}

TEST_F(Badges, TuningAndCraftingAreDoneInTheirLastMinute) {
  Struct_MyItemData rod;
  rod.Key = 500;
  auto& job = rod.Turingdata;
  job.State = 1;
  job.Start_Year = year;
  job.Start_Month = month;
  job.Start_Day = day;
  job.Start_Hour = hour;
  job.Prod_Time = 600;
  Data().MyItemData.Set(rod.Key, rod);
  First(Data().MyMakeItem, [&](auto& recipe) { recipe.PlayerProd = job; });
  // The job starts on the hour and takes 600 seconds. At minute 8 two minutes remain and there is
  // no alarm; at minute 9 one remains and there is.
  CommonScr::InterNetDateTime() = DateTime(year, month, day, hour, 8);
  EXPECT_FALSE(CommonScr::Alarm_Turing());
  EXPECT_FALSE(CommonScr::Alarm_MakeItem());
  CommonScr::InterNetDateTime() = DateTime(year, month, day, hour, 9);
  EXPECT_TRUE(CommonScr::Alarm_Turing());
  EXPECT_TRUE(CommonScr::Alarm_MakeItem());
}
