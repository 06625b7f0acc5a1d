/*
 * Goals and rewards in the tables are checked for keys that exist and for demands that a player
 * can meet. The fixture's FishAt and FishOf collect what bites at a stage or in an area, and
 * NeedsCatch looks there for a fish of the right kind and size. Faults go to Wrong and are
 * reported when the test ends, so the loops carry on after one. Where a row is missing altogether,
 * the checks that would read it are skipped.
 */
#include "table_content.hpp"

TEST_F(TableContent, MissionsAndContests) {
  for (const auto* missions :
       {&data.S_T_MissionDay, &data.S_T_MissionSpecial, &data.MyMissionWorld})
    for (const auto& [key, mission] : *missions) {
      std::string row = Row("mission", key);
      for (int text : {mission.TitleNameID, mission.Condition_MentID, mission.Success_MentID})
        NeedsText(row, text);
      NeedsGoods(row, mission.Rwd_Item, mission.Rwd_Value);
      if (mission.Condition_6 <= 0) Wrong(row, "no target");
      // 0 means that no mission comes before; otherwise the key must stand in the same list, not
      // in one of the others.
      if (mission.Before_Mission) Needs(row, "its list", *missions, mission.Before_Mission);
    }

  std::map<int, int> highest;  // of each step
  for (const auto& [key, raid] : data.S_T_FishRaid) {
    std::string row = Row("S_T_FishRaid", key);
    // The map starts each step at 0, and rows are compared in table order: levels 10, 20, 20 in
    // one step report the third row.
    if (raid.Level <= highest[raid.Step]) Wrong(row, "the levels of a step don't rise");
    highest[raid.Step] = raid.Level;
    for (const RaidStage& stage : raid.Stage) {
      NeedsFish(row, stage.Fish);
      for (int reward = stage.RewardNum.Start; reward <= stage.RewardNum.End; reward++)
        Needs(row, "S_T_RaidRewardItem", data.S_T_RaidRewardItem, reward);
    }
  }
  // A step without rows still has 0 here, so it is reported too.
  for (int step = 1; step <= 5; step++)
    if (highest[step] < data.S_T_PlayInfo_Data.PlayMaxLevel)
      Wrong("S_T_FishRaid", "step " + std::to_string(step) + " leaves high levels out");
  for (const auto& [key, row] : data.S_T_RaidRewardItem)
    NeedsGoods(Row("S_T_RaidRewardItem", key), row.ItemKey);

  std::set<int> kinds;
  for (const auto& [key, fish] : data.S_T_Fish_Data) kinds.insert(fish.RecordTabel_FishType);
  for (const auto* rally : {&data.S_T_Rally_BigFish_Data, &data.S_T_Rally_MaxCount_Data})
    for (int game = 1; game <= 4; game++) {
      std::string row = Row("rally", game);
      Needs("the game", "a rally", *rally, game);
      const Struct_S_T_Rally* rules = rally->Find(game);
      if (!rules) continue;
      if (!kinds.contains(rules->FishIndex)) Wrong(row, "no fish is of its kind");
      NeedsText(row, rules->TitleNameID);
      NeedsText(row, rules->TimeStrID);
      int level = 0;
      for (const RallyTier& tier : rules->Tier) {
        if (tier.EntryLevel <= level) Wrong(row, "the levels of its tiers don't rise");
        level = tier.EntryLevel;
        for (const RallyReward& reward : tier.Reward_Item) NeedsGoods(row, reward.Type);
        const RallyReward& last = tier.Reward_Item[4];
        // The last reward must stay below the entry cost if it is gold: 500 back for a cost of 500
        // is already a fault.
        if (last.Type == Index_Gold && last.Count >= tier.Cost) Wrong(row, "losing pays");
        const auto* stage = data.S_T_Stage_Data.Find(tier.StageNum);
        if (!stage || stage->Level > level)
          Wrong(row, "it has no rally stage for level " + std::to_string(level));
        else
          NeedsCatch(row, FishAt(*stage), rules->FishIndex, 0);
      }
    }
}

TEST_F(TableContent, MissionsSuitTheirLevel) {
  // The set is never emptied: at level 5 it holds the fish of the stages for all levels met so
  // far. This needs the rows of S_T_Exp to stand in rising order. After the loop it serves the
  // world missions that name no area.
  std::set<int> fish;
  for (const auto& [level, row] : data.S_T_Exp_Data) {
    for (const auto& [area, point] : data.S_T_LocalPoint_Data)
      for (int key = CommonScr::PlacesOf(area).Start; key <= CommonScr::PlacesOf(area).End; key++)
        if (auto* stage = data.S_T_Stage_Data.Find(key); stage && stage->Level == level)
          fish.merge(FishAt(*stage));
    for (int range = 1; range <= 6; range++)
      for (int key = row.DailySM[range].Start; key <= row.DailySM[range].End; key++) {
        // The first range points into the special missions, the other five into the daily ones.
        const auto& missions = range == 1 ? data.S_T_MissionSpecial : data.S_T_MissionDay;
        const Struct_S_T_Mission* mission = missions.Find(key);
        std::string name = Row("S_T_Exp", level) + " mission " + std::to_string(key);
        if (mission && mission->Condition_1 == 12 && level < data.Level_Corn)
          Wrong(name, "groundbait isn't on sale yet");
        if (!mission || mission->Condition_1 != 1) continue;
        // For a mission whose Condition_1 is 1, Condition_2 is the area, Condition_3 the kind and
        // Condition_4 the size. A kind or area of 0 leaves it open. A fish must be able to grow
        // beyond the size: 40 doesn't do for 40.
        NeedsCatch(name, fish, mission->Condition_3, mission->Condition_4);
        int area = mission->Condition_2;
        if (area && data.S_T_LocalPoint_Data.At(area).unlockLevel > level)
          Wrong(name, "its area is closed yet");
      }
  }
  // World missions belong to no level, so they are measured against a whole area, or against all
  // fish gathered above.
  for (const auto& [key, mission] : data.MyMissionWorld)
    if (mission.Condition_1 == 1)
      NeedsCatch(Row("S_T_MissionWorld", key),
                 mission.Condition_2 ? FishOf(mission.Condition_2) : fish, mission.Condition_3,
                 mission.Condition_4);
}

TEST_F(TableContent, ChallengesCanBeMet) {
  int title = 0;
  // Counting the keys instead of walking through the table makes a gap between 1 and 1000 show up
  // as a fault.
  for (int key = 1; key <= 1000; key++) {
    std::string row = Row("S_T_Challenge", key);
    const Struct_Challenge* challenge = data.S_T_Challenge.Find(key);
    // A missing challenge gives no stage either, so one check covers both, and the rest of the
    // loop may use the two pointers.
    const auto* stage = challenge ? data.S_T_Stage_Data.Find(challenge->StageIndex) : nullptr;
    if (!stage || stage->Key < 221) {
      Wrong(row, "it is missing or has no challenge stage");
      continue;
    }
    NeedsText(row, challenge->TitleID);
    NeedsText(row, challenge->TitleDescID);
    NeedsGoods(row, challenge->StepRewItem2);
    if (challenge->MissionCompleteCount <= 0) Wrong(row, "no target");
    if (challenge->TitleID == title) Wrong(row, "it is like the one before");
    title = challenge->TitleID;

    NeedsCatch(row, FishAt(*stage), challenge->Condition_7, challenge->Condition_9);
    // Condition_8 is a grade and the index into the stage's chances; 0 asks for no grade and must
    // not be looked up.
    if (challenge->Condition_8 && stage->FishGradeP[challenge->Condition_8] < 50)
      Wrong(row, "fish of that grade hardly ever bite there");
    if (challenge->Condition_5 > 7 || challenge->Condition_6 > 10) Wrong(row, "no gear is so good");
    if ((challenge->Condition_5 || challenge->Condition_6) && !challenge->Condition_4)
      Wrong(row, "it doesn't say which gear");
    // Each catch is given 30 seconds: 3 minutes are enough for 6 (180 against 180) but not for 7
    // (180 against 210). Without a time limit, or with Condition_11 or Condition_12 set, this
    // isn't checked.
    if (challenge->Condition_2 * 60 < challenge->MissionCompleteCount * 30 &&
        challenge->Condition_2 && !challenge->Condition_11 && !challenge->Condition_12)
      Wrong(row, "the time is too short");
  }
}

TEST_F(TableContent, ListsOfThePlayer) {
  for (const auto& [number, achievement] : data.MyAchievement)
    for (const AchievementList& step : achievement.Ach) {
      std::string row = Row("S_T_Achievements2", step.Key);
      NeedsText(row, step.NameID);
      NeedsText(row, step.DescID);
      NeedsGoods(row, step.RewardType);
      if (step.Type < 1 || step.Type > 12) Wrong(row, "nothing counts for it");
      if (step.Count <= 0 || step.RewardCount <= 0) Wrong(row, "no target or no reward");
      if (step.Min > step.Max) Wrong(row, "no size fits");
    }

  std::set<int> in_book;
  for (const auto& [key, entry] : data.MyFishBook) {
    std::string row = Row("S_T_FishBook", key);
    in_book.insert(entry.StageKey);
    // Each area has three keys, one for each step: area 14 begins at 40 and area 19 at 43, right
    // behind it. Areas 15 to 18 would get the same keys as 19 to 22.
    int first = entry.StageKey < 19 ? 3 * entry.StageKey - 2 : 3 * entry.StageKey - 14;
    if (key != first + entry.Step - 1) Wrong(row, "another area's or step's key");
    for (const BookFish& fish : entry.Fish)
      if (!FishOf(entry.StageKey).contains(fish.Key) || fish.Grade < 1 || fish.Grade > 5)
        Wrong(row, "nobody catches " + std::to_string(fish.Key) + " there in that grade");
    NeedsGoods(row, entry.RwdIdx);
  }
  // This runs after the loop over the book, which has to fill in_book first. Together with the
  // next loop it checks ponds and areas in both directions.
  for (const auto& [area, point] : data.S_T_LocalPoint_Data) {
    if (area == 27) continue;  // only challenges are played there
    Needs("S_T_LocalPoint", "MyPondData", data.MyPondData, area);
    if (!in_book.contains(area)) Wrong(Row("S_T_LocalPoint", area), "the fish book lacks it");
  }
  for (const auto& [key, pond] : data.MyPondData) {
    Needs(Row("MyPondData", key), "S_T_LocalPoint", data.S_T_LocalPoint_Data, pond.LocalPointKey);
    Needs(Row("MyPondData", key), "S_T_PondGachaProb", data.S_T_PondGachaProb_Data, key);
  }

  for (const auto& [key, recipe] : data.MyMakeItem) {
    std::string row = Row("S_T_MakeItem", key);
    NeedsItem(row, recipe.ItemKey);
    const Struct_S_T_Item* item = data.S_T_Item_Data.Find(recipe.ItemKey);
    if (item && item->Grade != 4 && item->Grade != 5) Wrong(row, "no tab shows that grade");
    if (recipe.MakeTime <= 0) Wrong(row, "it takes no time");
  }
}
