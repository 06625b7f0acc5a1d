/*
 * Lists the day's missions and claims their rewards. Set_Windows calls Create_MissionDay before it
 * reads MyDailyMission, then fills a row for each slot through ShowMission, whose claim button
 * comes back to Btn_ClickEvent with the slot.
 */
#include "missions/ui_mission_day.hpp"

#include "data/data_table.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/mark.hpp"
#include "missions/goal_reward.hpp"
#include "missions/mission_row.hpp"
#include "rewards/celebration.hpp"
#include "rules/badges.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"

COMPONENT(UI_MissionDay);
MARK(MissionDay, CommonScr::Alarm_MissionDay);

// The day may end.
void UI_MissionDay::Created() {
  News::instance->badges_changed.Reach(*this, [this] {
    const auto gives_way = [](const auto& drawn) { return CommonScr::GivesWay(drawn.second); };
    // Refilled only when every mission gives way, so a single one that doesn't keeps the page as
    // it is; an empty set counts as giving way too.
    if (OpenFlg && std::ranges::all_of(Data().MyDailyMission, gives_way)) Set_Windows();
  });
}

void UI_MissionDay::Set_Windows() {
  CommonScr::Create_MissionDay(false);
  std::vector<int> slots;
  // Set_SlotInfo looks the mission up with At, so a slot whose key the table lacks is left out
  // here.
  for (const auto& [slot, mission] : Data().MyDailyMission)
    if (Data().S_T_MissionDay.Holds(mission.MissionKey)) slots.push_back(slot);
  Part<RowList>("List").Fill(slots, [this](Object& row, int slot) { Set_SlotInfo(row, slot); });
}

void UI_MissionDay::Set_SlotInfo(Object& row, int slot) {
  const Struct_DailyMission& drawn = Data().MyDailyMission.At(slot);
  const Struct_S_T_Mission& mission = Data().S_T_MissionDay.At(drawn.MissionKey);
  const bool open = drawn.Mission_Complete == GoalReward::Waits;
  row.Part<Sprite>("About/Icon").SetPicture(open ? "Mission" : "icon_mission_check");
  // A count past the goal is cut to it: 7 of 5 shows as 5/5.
  ShowMission(row, mission,
              {.count = std::min(drawn.Count, mission.Condition_6),
               .state = drawn.Mission_Complete,
               .title = {255, 190, 40}},
              [this, slot] { Btn_ClickEvent(slot); });
}

void UI_MissionDay::Btn_ClickEvent(int slot) {
  if (CommonScr::ClaimDaily(slot)) Part<Celebration>("Effect").Begin();
}
