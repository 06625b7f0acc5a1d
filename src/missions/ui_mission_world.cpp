/*
 * Lists the first ten world missions not yet claimed and shows how many of all are claimed.
 * Set_Windows picks them in the order of MyMissionWorld, and Set_SlotInfo hands each to
 * ShowMission with a claim that brings its key to Btn_ClickEvent.
 */
#include "missions/ui_mission_world.hpp"

#include "data/data_table.hpp"
#include "engine/widgets/bar.hpp"
#include "engine/widgets/row_list.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "missions/goal_reward.hpp"
#include "missions/mission_row.hpp"
#include "rewards/celebration.hpp"
#include "rules/badges.hpp"
#include "rules/missions.hpp"

COMPONENT(UI_MissionWorld);
MARK(MissionWorld, CommonScr::Alarm_MissionWorld);

void UI_MissionWorld::Set_Windows() {
  constexpr size_t most = 10;
  std::vector<int> missions;
  for (const auto& [key, mission] : Data().MyMissionWorld)
    if (mission.Add_CompleteFlg != GoalReward::Claimed && missions.size() < most)
      missions.push_back(key);
  Part("AllDone").Show(missions.empty());
  auto& list = Part<RowList>("List");
  list.Fill(missions, [this](Object& row, int mission) { Set_SlotInfo(row, mission); });
  // A refill while the page is open keeps the player's place in the list.
  if (!OpenFlg) list.ScrollTo(0);

  const int all = static_cast<int>(Data().MyMissionWorld.Count());
  const int claimed = Get_WorldMissionCompleteCount();
  Write("Count", std::to_string(claimed) + " / " + std::to_string(all));
  // 30 claimed of 120 give 0.25; an empty table divides by 1.
  Part<Bar>("Bar").SetValue(static_cast<float>(claimed) / static_cast<float>(std::max(all, 1)));
}

void UI_MissionWorld::Set_SlotInfo(Object& row, int mission) {
  const Struct_S_T_Mission& shown = Data().MyMissionWorld.At(mission);
  // True only for an open mission whose turn hasn't come. A done one is passed on as at hand
  // whatever IsAtHand says, so that ShowMission doesn't pale a reward ready to claim.
  const bool waits = shown.Add_CompleteFlg == GoalReward::Waits && !CommonScr::IsAtHand(shown);
  CommonScr::SetText(row.Part("About/Number/Text"), std::to_string(mission));
  ShowMission(row, shown, {shown.Add_Count, shown.Add_CompleteFlg, !waits, {255, 108, 0}},
              [this, mission] { Btn_ClickEvent(mission); });
}

void UI_MissionWorld::Btn_ClickEvent(int mission) {
  if (CommonScr::ClaimWorld(mission)) Part<Celebration>("Effect").Begin();
}

int UI_MissionWorld::Get_WorldMissionCompleteCount() const {
  const auto& missions = Data().MyMissionWorld;
  return static_cast<int>(std::count_if(missions.begin(), missions.end(), [](const auto& entry) {
    return entry.second.Add_CompleteFlg == GoalReward::Claimed;
  }));
}
