/*
 * Lists the achievements and claims the reward of the step at hand. Set_Windows fills a row for
 * every entry of MyAchievement through Set_StageInfo, which asks AchieveSystem for the step. The
 * claim button leads to Btn_ClickEvent, which claims, refills the list and then swells the stars
 * of that row. Steps count from 1, and a step at hand of 0 means that none is left.
 */
#include "missions/ui_achieve_windows.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "missions/goal_reward.hpp"
#include "rewards/celebration.hpp"
#include "rules/achievements.hpp"
#include "rules/badges.hpp"

COMPONENT(UI_AchieveWindows);
MARK(Achievements, CommonScr::Alarm_Achieve);

namespace {

// The first steps tell plain numbers; eco points go without their target.
std::string Progress(const AchievementList& step, int number) {
  // Counts of the first four steps are written plainly. A finished achievement comes here with 0
  // and is plain too, though its progress is hidden.
  constexpr int plain_steps = 4;
  const int64_t count = step.CompleteCount;
  const std::string so_far = number <= plain_steps ? Text::Plain(count) : Text::Grouped(count);
  if (static_cast<AchieveType>(step.Type) == AchieveType::Eco) return so_far;
  return so_far + "/" + Text::Grouped(int64_t(step.Count));
}

bool CanClaim(const Struct_S_T_Achievement& achievement) {
  const int step = AchieveSystem::StepAtHand(achievement);
  return step != 0 && achievement.Ach[step].CompleteFlg == GoalReward::Done;
}

}  // namespace

// It begins where the first reward waits.
void UI_AchieveWindows::OpenWindows(bool f_Flg) {
  // Taken before the base call, so that the list jumps only when the window really opens and not
  // when it is opened again.
  const bool opens = f_Flg && !OpenFlg;
  GameWindow::OpenWindows(f_Flg);
  if (opens)
    Part<RowList>("Frame/List").BeginWith(Data().MyAchievement, [](const auto& entry) {
      return CanClaim(entry.second);
    });
}

void UI_AchieveWindows::Set_Windows() {
  std::vector<int> numbers;
  for (const auto& [number, achievement] : Data().MyAchievement) numbers.push_back(number);
  Part<RowList>("Frame/List").Fill(numbers, [this](Object& row, int number) {
    Set_StageInfo(row, number);
  });
}

void UI_AchieveWindows::Set_StageInfo(Object& row, int achievement) {
  const Struct_S_T_Achievement& shown = Data().MyAchievement.At(achievement);
  const int at_hand = AchieveSystem::StepAtHand(shown), steps = shown.Ach.Count();
  const bool finished = at_hand == 0;
  // With step 3 of 5 at hand, stars 1 and 2 get the plain colour and 3 to 5 are darkened.
  for (int star = 1; star <= steps; star++)
    row.Part<Sprite>("Stars/" + std::to_string(star))
        .SetColour(finished || star < at_hand ? Colour() : Colour{0, 0, 0, 200});
  row.Part("Cup").Show(finished);
  row.Part("Progress").Show(!finished);
  // A finished one has no step at hand, so its last step gives the title and the reward.
  const AchievementList& step = shown.Ach[finished ? steps : at_hand];
  CommonScr::SetText(row.Part("Title"), step.NameID);
  CommonScr::SetText(row.Part("Desc"),
                     finished ? CommonScr::Get_Language_Data(5097)
                              : CommonScr::Get_Language_Data(step.DescID, Text::Plain(step.Max)));
  CommonScr::SetText(row.Part("Progress/Count"), Progress(step, at_hand));
  row.Part<Bar>("Progress/Bar")
      .SetValue(static_cast<float>(step.CompleteCount) /
                static_cast<float>(std::max(step.Count, 1)));
  ShowGoalReward(row.Part("Reward"), {step.RewardType, step.RewardCount, step.CompleteFlg},
                 [this, achievement] { Btn_ClickEvent(achievement); });
}

void UI_AchieveWindows::Btn_ClickEvent(int achievement) {
  if (!AchieveSystem::Claim(achievement)) return;
  Set_Windows();
  // Rows stand in the order of MyAchievement, as Set_Windows filled them: among numbers 2, 5 and
  // 9, a claim for 5 swells row 1.
  int row = 0;
  for (const auto& [number, known] : Data().MyAchievement) {
    if (number == achievement) Ani_Star(row);
    row++;
  }
  Part<Celebration>("Frame/Effect").Begin();
}

// The stars of the row swell once.
void UI_AchieveWindows::Ani_Star(int row) {
  constexpr float swollen = 1.3f, seconds = 0.4f;
  const auto shown = Part<RowList>("Frame/List").Row(row);
  if (!shown) return;
  Object& stars = shown->Part("Stars");
  stars.SetScale(swollen);
  TheEngine().tweens.Scale(stars, 1, seconds, Ease::BounceOut);
}
