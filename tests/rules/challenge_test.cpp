/*
 * Checks the ladder of challenge missions: what a catch adds to a mission, how one mission leads
 * to the next, and how pages of five pay their rewards. The fixture fills the tables with 1000
 * missions and draws that have only one outcome, so rewards can be compared exactly. Progress is
 * kept as a number of cleared missions for each difficulty, while the mission being played is held
 * in SaveData.
 */
#include "rules/challenge.hpp"

#include "data/save_data.hpp"
#include "game_test.hpp"

namespace {

class Ladder : public GameTest {
 protected:
  Ladder() {
    // A mission's reward uses draw row 2 and a page's uses row 1. The diamonds equal the mission's
    // key, so the amount paid tells which page it was for.
    for (int key = 1; key <= 1000; key++)
      Data().S_T_Challenge.Set(key, {.Key = key,
                                     .RewItemGachaProb = 2,
                                     .StepRewItemGachaProb = 1,
                                     .StepRewItem2 = Index_Dia,
                                     .StepRewItem2_Count = key});
    for (int row : {1, 2}) {
      Struct_GachaProb draw{.Key = row};
      // A range of one key fixes the card: row 1 gives 50 gold, row 2 gives 50 eco points.
      draw.Range[10].GachaItem = {row, row};
      Data().S_T_GachaProd_Data.Set(row, draw);
      Data().S_T_GachaItem_Data.Set(
          row, {.Key = row, .ItemTabelKey = row == 1 ? Index_Gold : Index_Eco, .ItemCount = 50});
    }
    Data().S_T_Item_Data.Set(1, {.Key = 1, .Type = int(FishItemType::Line)});
    Data().S_T_Item_Data.Set(2, {.Key = 2, .Type = int(FishItemType::Rod)});
    Data().MyItemData.Set(7,
                          {.Key = 7, .ItemKey = 1, .TuringLevel = 3, .GradeLevel = 2, .UseFlg = 1});
    Data().MyItemData.Set(8, {.Key = 8, .ItemKey = 1, .TuringLevel = 9});
    Data().MyItemData.Set(9, {.Key = 9, .ItemKey = 2, .TuringLevel = 9, .UseFlg = 1});
    Data().MySetItemData.Set(1, {.Key = 1, .Line = 8});
    Data().MySetItemData.Set(2, {.Key = 2});
  }
  void Play(int mission) {
    SaveData::instance->ChallengeIndex = mission;
    // Mission 599 gives (599 - 1) / 200 + 1 = 3. Taking 1 off first keeps the last mission, 600,
    // in the same difficulty.
    Data().MyProfileData.ChallengeDifficulty() =
        (mission - 1) / CommonScr::missions_of_difficulty + 1;
  }
};

}  // namespace

TEST_F(Ladder, AMissionCountsTheFishThatItAsksForOrWhatTheyBring) {
  const ChallengeCatch fish{
      .point = 1, .kind = 41, .grade = 3, .size = 30.3f, .gold = 250, .eco = 40};
  ChallengeCatch of_other_rod = fish;
  of_other_rod.point = 2;
  struct {
    const char* what;
    Struct_Challenge mission;
    float counts, with_other_rod;
  } cases[] = {
      {"any", {}, 1, 1},
      {"kind", {.Condition_7 = 41}, 1, 1},
      {"other kind", {.Condition_7 = 42}, 0, 0},
      {"grade", {.Condition_8 = 3}, 1, 1},
      {"higher grade", {.Condition_8 = 4}, 0, 0},
      {"size", {.Condition_9 = 30.3f}, 1, 1},
      {"larger", {.Condition_9 = 30.31f}, 0, 0},
      {"gold, whatever the fish", {.Condition_7 = 42, .Condition_11 = 1}, 250, 250},
      {"eco points", {.Condition_12 = 1}, 40, 40},
      {"a tuned line", {.Condition_4 = 3, .Condition_6 = 4}, 1, 0},
      {"the line in use", {.Condition_4 = 3, .Condition_5 = 2}, 0, 1},
      {"a rod of the set", {.Condition_4 = 1, .Condition_6 = 1}, 0, 0},
      {"tuned, but what?", {.Condition_4 = 2, .Condition_6 = 1}, 0, 0},
  };
  for (const auto& [what, mission, counts, with_other_rod] : cases) {
    EXPECT_EQ(CommonScr::MissionProgress(mission, fish), counts) << what;
    EXPECT_EQ(CommonScr::MissionProgress(mission, of_other_rod), with_other_rod) << what;
  }
}

TEST_F(Ladder, MissionsFollowEachOtherUntilADifficultyIsDone) {
  EXPECT_EQ(CommonScr::PlayedMission(), nullptr);
  EXPECT_EQ(CommonScr::NextMission(1), 1);
  // Difficulty 3 starts after mission 400, so 198 cleared missions make 599 the next one.
  CommonScr::ClearedMissions(3) = 198;
  Play(599);
  ChallengeReward reward = CommonScr::CompleteMission();
  EXPECT_EQ(reward.card->ItemKey, Index_Eco);
  EXPECT_EQ(Data().MyProfileData.Eco, 50) << "before it is shown";
  EXPECT_FALSE(reward.ends_difficulty);
  EXPECT_EQ(CommonScr::PlayedMission()->Key, 600);
  EXPECT_EQ(CommonScr::NextMission(3), 600);
  EXPECT_TRUE(CommonScr::CompleteMission().ends_difficulty);
  // 0 means that the difficulty has no mission left.
  EXPECT_EQ(CommonScr::NextMission(3), 0);
  Restart();
  Data().Load_MyProfileData();
  EXPECT_EQ(CommonScr::ClearedMissions(3), 200);
  EXPECT_EQ(CommonScr::ClearedMissions(2), 0);
}

TEST_F(Ladder, TheLastMissionOfAllLeadsNowhere) {
  CommonScr::ClearedMissions(5) = 199;
  Play(1000);
  EXPECT_TRUE(CommonScr::CompleteMission().ends_difficulty);
  // There is no mission 1001, so the index stays at the last one.
  EXPECT_EQ(SaveData::instance->ChallengeIndex, 1000);
}

TEST_F(Ladder, APageOfFivePaysOnceInItsTurn) {
  using enum ChallengePage;
  struct {
    int cleared, first;
    ChallengePage page;
  } cases[] = {{4, 1, Open}, {10, 6, Waits}, {10, 1, Won},     {10, 1, Claimed},
               {10, 6, Won}, {10, 11, Open}, {200, 196, Waits}};
  int64_t gold = 0, diamonds = 0;
  for (auto [cleared, first, page] : cases) {
    CommonScr::ClearedMissions(3) = cleared;
    EXPECT_EQ(CommonScr::PageOf(3, first), page) << first << " after " << cleared;
    // A claim is tried in each state, but only a won page pays. The sums below would show a second
    // payment for page 1.
    EXPECT_EQ(CommonScr::ClaimPage(3, first).has_value(), page == Won);
    if (page == Won) gold += 50, diamonds += first;
    EXPECT_EQ(Data().MyProfileData.Gold, gold);
    EXPECT_EQ(Data().MyProfileData.Dia, diamonds);
  }
  EXPECT_EQ(CommonScr::PageOf(1, 1), Open) << "each difficulty has its own";

  // Takes away the only card that a page can draw. The claim then fails without marking the page
  // as claimed.
  Data().S_T_GachaItem_Data.Remove(1);
  EXPECT_FALSE(CommonScr::ClaimPage(3, 11));
  EXPECT_EQ(CommonScr::PageOf(3, 11), Won) << "nothing is lost with a table that lacks it";
}
