/*
 * Fills one mission row from the mission's table entry and the progress its caller worked out,
 * then leaves the reward corner to ShowGoalReward.
 */
#include "missions/mission_row.hpp"

#include "data/tables/missions.hpp"
#include "data/texts.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/label.hpp"
#include "kit/labels.hpp"
#include "missions/goal_reward.hpp"
#include "rules/missions.hpp"

void ShowMission(Object& row, const Struct_S_T_Mission& mission, const MissionProgress& progress,
                 std::function<void()> claim) {
  constexpr float pale = 0.5f;
  const bool open = progress.state == GoalReward::Waits;
  Object& about = row.Part("About");
  // Alpha is either exactly 1 or 0.5, and the title's colour is read back from it below, so it
  // must be set first.
  about.SetAlpha(progress.at_hand && progress.state != GoalReward::Claimed ? 1 : pale);
  CommonScr::SetText(about.Part("Title"), mission.TitleNameID);
  about.Part<Label>("Title").SetColour(about.Alpha() == 1 ? progress.title : Colour());
  CommonScr::SetText(
      about.Part("Desc"),
      open ? CommonScr::WhatToDo(mission) : CommonScr::Get_Language_Data(mission.Condition_MentID));
  CommonScr::SetText(about.Part("Count"),
                     std::to_string(progress.count) + "/" + std::to_string(mission.Condition_6));
  // An open mission that isn't at hand shows neither mark.
  about.Part("Runs").Show(open && progress.at_hand);
  about.Part("Done").Show(!open);
  about.Part("Bar").Show(progress.at_hand && progress.state != GoalReward::Claimed);
  // 3 of 10 gives 0.3; a goal of 0 is divided by 1 instead.
  about.Part<Bar>("Bar").SetValue(float(progress.count) / float(std::max(mission.Condition_6, 1)));
  ShowGoalReward(row.Part("Reward"), {mission.Rwd_Item, mission.Rwd_Value, progress.state},
                 std::move(claim));
}
