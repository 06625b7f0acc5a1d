/*
 * Shows the one special mission on a card, or no card when there is none, and claims its reward.
 * Set_Windows calls Create_MissionSpecial before it reads the mission.
 */
#include "missions/ui_mission_special.hpp"

#include "data/data_table.hpp"
#include "kit/mark.hpp"
#include "missions/mission_row.hpp"
#include "rewards/celebration.hpp"
#include "rules/badges.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"

COMPONENT(UI_MissionSpecial);

namespace {

constexpr int only = 1;

// Null when nothing is drawn and also when the table lacks the drawn key, so Set_Windows asks
// again after it has created one.
const Struct_S_T_Mission* Mission() {
  const auto* drawn = Data().MySpecialMission.Find(only);
  return drawn ? Data().S_T_MissionSpecial.Find(drawn->MissionKey) : nullptr;
}

}  // namespace

MARK(MissionSpecial, CommonScr::Alarm_MissionSpecial);

// The day may end.
void UI_MissionSpecial::Created() {
  News::instance->badges_changed.Reach(*this, [this] {
    const auto* drawn = Data().MySpecialMission.Find(only);
    if (OpenFlg && drawn && CommonScr::GivesWay(*drawn)) Set_Windows();
  });
}

void UI_MissionSpecial::Set_Windows() {
  CommonScr::Create_MissionSpecial(false, 0);
  if (!Mission()) CommonScr::Create_MissionSpecial(true, 0);  // the game has it no more
  const Struct_S_T_Mission* mission = Mission();
  Part("Card").Show(mission != nullptr);
  if (!mission) return;
  // At is sure to find the entry, as Mission() went through it.
  const Struct_SpecialMission& drawn = Data().MySpecialMission.At(only);
  ShowMission(
      Part("Card"), *mission,
      {.count = std::min(drawn.Count, mission->Condition_6), .state = drawn.Mission_Complete},
      [this] { Btn_ClickEvent(); });
}

void UI_MissionSpecial::Btn_ClickEvent() {
  if (CommonScr::ClaimSpecial(only)) Part<Celebration>("Effect").Begin();
}
