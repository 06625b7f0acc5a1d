/*
 * Checks how deeds advance daily and world missions, how rewards are claimed and when new missions
 * are drawn. SetDaily and SetWorld put a mission into the tables; a deed is then matched against
 * its conditions, and the result names the key of a completed mission. Progress and claims live in
 * the player's data, which is why the claim test saves, restarts and loads it.
 */
#include "rules/missions.hpp"

#include "game_test.hpp"

namespace {

class Missions : public GameTest {
 protected:
  void SetDaily(int slot, Struct_S_T_Mission mission) {
    // Mission keys are 100 plus the slot, so a completed value of 101 means slot 1.
    mission.Key = 100 + slot;
    Data().S_T_MissionDay.Set(mission.Key, mission);
    Data().MyDailyMission.Set(slot, {.Day = day, .MissionKey = mission.Key});
  }
  void SetWorld(int key, Struct_S_T_Mission mission) {
    mission.Key = key;
    Data().MyMissionWorld.Set(key, mission);
  }
};

}  // namespace

TEST_F(Missions, ADeedAdvancesEveryDailyMissionThatItMeets) {
  SetDaily(1, {.Condition_1 = Deed::Caught, .Condition_6 = 1});
  SetDaily(2, {.Condition_1 = Deed::Caught, .Condition_4 = 30, .Condition_6 = 2});
  SetDaily(3, {.Condition_1 = Deed::Caught, .Condition_2 = 8, .Condition_6 = 1});
  // The deed happened in area 1, with a size of 35. Slot 1 needs one such deed and is done, slot 2
  // asks for at least 30 and is at 1 of 2, and slot 3 wants area 8.
  auto result = CommonScr::AdvanceDaily({Deed::Caught, 1, 70041, 35, 2});
  EXPECT_EQ(result.completed, 101);
  EXPECT_EQ(Data().MyDailyMission.At(1).Mission_Complete, 1);
  EXPECT_EQ(Data().MyDailyMission.At(2).Count, 1);
  EXPECT_EQ(Data().MyDailyMission.At(3).Count, 0) << "another area";
}

TEST_F(Missions, CurrenciesCountByTheirAmount) {
  SetDaily(1, {.Condition_1 = Deed::TookRubbish, .Condition_3 = 100002, .Condition_6 = 5000});
  CommonScr::AdvanceDaily({Deed::TookRubbish, 0, 100002, 0, 0, 3000});
  CommonScr::AdvanceDaily({Deed::TookRubbish, 0, 100002, 0, 0, 6000});
  EXPECT_EQ(Data().MyDailyMission.At(1).Count, 3000) << "an amount above the target doesn't count";
}

TEST_F(Missions, WorldMissionsFollowEachOther) {
  // Mission 2 waits for mission 1, so the first purchase can't complete it.
  SetWorld(2, {.Before_Mission = 1, .Condition_1 = Deed::Bought, .Condition_6 = 1});
  SetWorld(1, {.Condition_1 = Deed::Bought, .Condition_6 = 1});
  SetWorld(3, {.Condition_1 = Deed::Bought, .Condition_6 = 1});
  EXPECT_EQ(CommonScr::AdvanceWorld({Deed::Bought}).completed, 1);
  EXPECT_EQ(CommonScr::AdvanceWorld({Deed::Bought}).completed, 2)
      << "done is enough, claimed or not";
  SaveData::instance->StageMapIndex = 91;
  EXPECT_FALSE(CommonScr::AdvanceWorld({Deed::Bought}).advanced) << "not in a rally";
}

TEST_F(Missions, BringTheirRewardOnceWhateverIsRestarted) {
  LoadPlayer();
  Data().MyDailyMission.At(1) = {.Day = day, .MissionKey = 1, .Mission_Complete = 1};
  Data().MySpecialMission.At(1) = {.Day = day, .MissionKey = 1, .Mission_Complete = 1};
  Data().MyMissionWorld.At(1).Add_CompleteFlg = 1;
  Data().Save_MyDailyMission();
  Data().Save_MySpecialMission();
  Data().Save_MyMissionWorld_Data();
  const auto claims = {CommonScr::ClaimDaily, CommonScr::ClaimSpecial, CommonScr::ClaimWorld};
  // The second call must already fail before the restart; the loop after it shows that the claim
  // itself was saved.
  for (auto claim : claims) {
    EXPECT_TRUE(claim(1));
    EXPECT_FALSE(claim(1));
  }
  Restart();
  LoadPlayer();
  for (auto claim : claims) EXPECT_FALSE(claim(1));
}

TEST_F(Missions, AreDrawnAnewWhenTheDayOfTheMonthChanges) {
  Struct_S_T_Exp level{.Key = 1};
  // Range 1 is 10 to 13, range 2 is 20 to 23, and so on, so the tens of a drawn key tell its
  // range.
  for (int range = 1; range <= 6; range++) level.DailySM[range] = {range * 10, range * 10 + 3};
  Data().S_T_Exp_Data.Set(1, level);
  Data().MyDailyMission.Set(1, {.Day = day});
  Data().MySpecialMission.Set(1, {.Day = day});
  // The stored day is still today, so nothing is drawn and the single entry stays alone.
  CommonScr::Create_MissionDay(false);
  EXPECT_EQ(Data().MyDailyMission.Count(), 1u);

  CommonScr::InterNetDateTime() = DateTime(year, month, day + 1);
  // Daily slot 1 draws from range 2 and slot 5 from range 6, while the special mission takes range
  // 1. The order of the calls below therefore matters: five daily draws come first, then the
  // special one.
  game->engine.random.ScriptInts({23, 30, 41, 52, 63, 12});
  CommonScr::Create_MissionDay(false);
  CommonScr::Create_MissionSpecial(false, 0);
  EXPECT_EQ(Data().MyDailyMission.At(1).MissionKey, 23);
  EXPECT_EQ(Data().MyDailyMission.At(5).MissionKey, 63);
  EXPECT_EQ(Data().MySpecialMission.At(1).MissionKey, 12);
}
