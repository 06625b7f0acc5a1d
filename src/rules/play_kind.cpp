#include "rules/play_kind.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "data/server_options.hpp"

namespace {

constexpr int usual_factor = 3;

bool Within(int key, int first, int last) {
  return key >= first && key <= last;
}

}  // namespace

bool CommonScr::Get_RallyStageFlg() {
  return Within(SaveData::instance->StageMapIndex, 91, 194);
}

bool CommonScr::Get_RallyBigfishStage() {
  int stage = SaveData::instance->StageMapIndex;
  return Within(stage, 91, 114) || Within(stage, 139, 166);
}

bool CommonScr::Get_RaidStageFlg() {
  return SaveData::instance->StageMapIndex == DataTable::instance->RaidStageNumber;
}

bool CommonScr::Get_ChallengeFlg() {
  return SaveData::instance->ChallengeIndex > 0;
}

DayEvent CommonScr::Get_EventType() {
  const DefineData& define = *DefineData::instance;
  if (define.DebugDayEventGoldFlg || Get_GameServerData(6) > 0) return DayEvent::Gold;
  if (define.DebugDayEventExpFlg || Get_GameServerData(7) > 0) return DayEvent::Exp;
  auto hour = static_cast<float>(InterNetDateTime().Hour());
  auto within = [hour](float start, float length) {
    return hour >= start && hour <= start + length;
  };
  if (within(define.DayEventTime1, 1) || within(define.DayEventTime2, 1)) return DayEvent::Gold;
  if (within(define.DayEventTime3, 2)) return DayEvent::Exp;
  return DayEvent::None;
}

int CommonScr::Get_EventValum(DayEvent f_Type) {
  int option = f_Type == DayEvent::Gold  ? Get_GameServerData(6)
               : f_Type == DayEvent::Exp ? Get_GameServerData(7)
                                         : 0;
  return option > 0 ? option : usual_factor;
}
