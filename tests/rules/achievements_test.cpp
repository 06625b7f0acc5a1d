/*
 * Checks which deeds an achievement step counts, by how much, and which of several steps gets the
 * count. Each case writes a step into the player's achievements, reports a deed through
 * Set_AchieveCondition and reads CompleteCount back from the same record.
 */
#include "rules/achievements.hpp"

#include "items_test.hpp"

using Deed = AchieveType;

namespace {

class AchievementsTest : public GameTest {
 protected:
  // Record 1 has to exist before Step is used, since Step only looks records up; a test that needs
  // a second one adds it.
  AchievementsTest() { Data().MyAchievement.Set(1, {}); }
  AchievementList& Step(int step, int number = 1) {
    return Data().MyAchievement.At(number).Ach[step];
  }
  // Overwrites step 1, so the count left by the case before it doesn't carry over.
  int CountAfter(AchievementList step, AchieveType deed, float value) {
    Step(1) = step;
    AchieveSystem::Set_AchieveCondition(deed, value);
    return Step(1).CompleteCount;
  }
};

AchievementList Wanted(AchieveType type, int count = 9) {
  return {.Type = static_cast<int>(type), .Count = count};
}

}  // namespace

TEST_F(AchievementsTest, AStepCountsWhatItAsksFor) {
  auto sized = [](AchieveType type) {
    AchievementList step = Wanted(type);
    step.Min = 30, step.Max = 50;
    return step;
  };
  AchievementList fifth_level = Wanted(Deed::Turing);
  fifth_level.Condition = 5;
  const struct {
    AchievementList step;
    AchieveType deed;
    float value;
    // Main fish count from 30 to 50 with both ends included, while the other fish have only the
    // lower bound, so 1000 counts. Eco points add their whole part, 2 for 2.7, and stop at the
    // wanted 9 when 600 come in.
    int count;
  } cases[] = {{sized(Deed::MainFish), Deed::MainFish, 30, 1},
               {sized(Deed::MainFish), Deed::MainFish, 50, 1},
               {sized(Deed::MainFish), Deed::MainFish, 29.99f, 0},
               {sized(Deed::MainFish), Deed::MainFish, 50.01f, 0},
               {sized(Deed::NorFish), Deed::NorFish, 1000, 1},
               {sized(Deed::NorFish), Deed::NorFish, 29.99f, 0},
               {sized(Deed::NorFish), Deed::MainFish, 40, 0},
               {fifth_level, Deed::Turing, 5, 1},
               {fifth_level, Deed::Turing, 4, 0},
               {Wanted(Deed::Turing), Deed::Turing, 4, 1},
               {Wanted(Deed::Eco), Deed::Eco, 2.7f, 2},
               {Wanted(Deed::Eco), Deed::Eco, 600, 9}};
  for (const auto& each : cases)
    EXPECT_EQ(CountAfter(each.step, each.deed, each.value), each.count)
        << "type " << each.step.Type << ", " << each.value;
}

TEST_F(AchievementsTest, OneDeedAdvancesTheFirstOpenStepThatCountsItAndIsSaved) {
  Data().MyAchievement.Set(2, {});
  Step(1) = Wanted(Deed::GoFishing, 1);
  Step(2) = Wanted(Deed::GoFishing);
  Step(1, 2) = Wanted(Deed::GoFishing);
  auto counts = [this] {
    return std::vector{Step(1).CompleteCount, Step(2).CompleteCount, Step(1, 2).CompleteCount};
  };
  // The first step wants one deed and is complete after this call, so the next deed goes to step
  // 2. Record 2 gets nothing while record 1 has an open step.
  AchieveSystem::Set_AchieveCondition(Deed::GoFishing, 0);
  EXPECT_EQ(counts(), (std::vector{1, 0, 0}));
  EXPECT_EQ(Step(1).CompleteFlg, 1);
  EXPECT_TRUE(Data().Achievement_Loading_Flg) << "it is saved";
  AchieveSystem::Set_AchieveCondition(Deed::GoFishing, 0);
  EXPECT_EQ(counts(), (std::vector{1, 1, 0}));
  // With a challenge mission set, the same deed changes no count.
  SaveData::instance->ChallengeIndex = 1;
  AchieveSystem::Set_AchieveCondition(Deed::GoFishing, 0);
  EXPECT_EQ(counts(), (std::vector{1, 1, 0}));
}
