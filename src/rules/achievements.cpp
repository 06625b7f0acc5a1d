/*
 * Moves achievement steps from open (0) to done and then claimed, the three states of CompleteFlg.
 * Set_AchieveCondition counts deeds on open steps, StepAtHand finds the lowest unclaimed one, and
 * Claim mails its reward.
 */
#include "rules/achievements.hpp"

#include "data/data_table.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"
#include "rules/play_kind.hpp"

namespace {

constexpr int done = 1, claimed = 2;

// A Condition of 0 takes any value; a Condition of 3 takes 3 alone.
bool Counts(const AchievementList& step, AchieveType deed, float value) {
  if (step.Type != static_cast<int>(deed)) return false;
  switch (deed) {
    case AchieveType::MainFish:
      return step.Min <= value && value <= step.Max;
    case AchieveType::NorFish:
      return step.Min <= value;
    case AchieveType::Eco:
      return true;
    default:
      return step.Condition == 0 || static_cast<float>(step.Condition) == value;
  }
}

}  // namespace

void AchieveSystem::Set_AchieveCondition(AchieveType f_Type, float f_Size) {
  if (f_Type == AchieveType::None || CommonScr::Get_ChallengeFlg()) return;
  DataTable& data = Data();
  for (auto [number, achievement] : data.MyAchievement) {
    // Just the first open step of an achievement can count; if it doesn't fit the deed, the next
    // achievement is tried.
    auto step = std::ranges::find(achievement.Ach, 0, &AchievementList::CompleteFlg);
    if (step == achievement.Ach.end() || !Counts(*step, f_Type, f_Size)) continue;
    step->CompleteCount += f_Type == AchieveType::Eco ? static_cast<int>(f_Size) : 1;
    if (step->CompleteCount >= step->Count) {
      // What goes beyond the goal is dropped: 30 eco points on 90 of 100 leave 100, and the next
      // step starts without the other 20.
      step->CompleteCount = step->Count;
      step->CompleteFlg = done;
    }
    data.MyAchievement.Set(number, achievement);
    data.Save_My_Achievement_Data();
    if (step->CompleteFlg == done) News::instance->badges_changed.Tell();
    return;
  }
}

int AchieveSystem::StepAtHand(const Struct_S_T_Achievement& achievement) {
  for (int step = 1; step <= achievement.Ach.Count(); step++)
    if (achievement.Ach[step].CompleteFlg < claimed) return step;
  return 0;
}

bool AchieveSystem::Claim(int achievement) {
  auto* known = Data().MyAchievement.Find(achievement);
  const int at_hand = known ? StepAtHand(*known) : 0;
  // An unknown number gives 0 for at_hand, which keeps the null pointer from being read.
  if (at_hand == 0 || known->Ach[at_hand].CompleteFlg != done) return false;
  AchievementList& step = known->Ach[at_hand];
  CommonScr::Set_AddMailBoxItem(step.RewardType, step.RewardCount, MailFrom::Achievement);
  step.CompleteFlg = claimed;
  Data().Save_My_Achievement_Data();
  News::instance->badges_changed.Tell();
  News::instance->game_changed.Tell();
  return true;
}
