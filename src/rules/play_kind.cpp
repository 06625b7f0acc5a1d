/*
 * Tells what kind of fishing goes on, from the stage and challenge in SaveData, and which event of
 * the day is running. An event forced for the whole day, by a server option or a developer's flag,
 * goes before the timetable; otherwise the hour of InterNetDateTime is looked up in three daily
 * events. The timetable also gives the hours to display and the seconds left, so a change to it
 * reaches all of these together.
 */
#include "rules/play_kind.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "data/server_options.hpp"
#include "data/texts.hpp"

namespace {

// The factor where the web host names none, as when a developer's flag forces the event.
constexpr int usual_factor = 3;

bool Within(int key, int first, int last) {
  return key >= first && key <= last;
}

// For the whole day, by the web host or a developer.
DayEvent ForcedEvent() {
  const DefineData& define = *DefineData::instance;
  // Option 6 does two jobs: above 0 it forces the gold event, and Get_EventValum takes the same
  // number as its factor. Option 7 does so for experience. Gold is asked first and wins if both
  // are set.
  if (define.DebugDayEventGoldFlg || CommonScr::Get_GameServerData(6) > 0) return DayEvent::Gold;
  if (define.DebugDayEventExpFlg || CommonScr::Get_GameServerData(7) > 0) return DayEvent::Exp;
  return DayEvent::None;
}

struct Event {
  DayEvent kind = DayEvent::None;
  float start = 0;
  int hours = 0;
  int End() const { return static_cast<int>(start) + hours; }
};

std::array<Event, 3> EventsOfTheDay() {
  const DefineData& define = *DefineData::instance;
  return {{{DayEvent::Gold, define.DayEventTime1, 2},
           {DayEvent::Gold, define.DayEventTime2, 2},
           {DayEvent::Exp, define.DayEventTime3, 3}}};
}

Event EventOfTheHour() {
  const auto hour = static_cast<float>(CommonScr::InterNetDateTime().Hour());
  for (const Event& event : EventsOfTheDay())
    if (hour >= event.start && hour <= event.start + static_cast<float>(event.hours - 1))
      return event;
  return {};
}

}  // namespace

bool CommonScr::Get_RallyStageFlg() {
  return Within(SaveData::instance->StageMapIndex, 91, 194);
}

bool CommonScr::Get_RallyBigfishStage() {
  int stage = SaveData::instance->StageMapIndex;
  // Both stretches lie within 91 to 194, so a stage that passes here is a rally stage too.
  return Within(stage, 91, 114) || Within(stage, 139, 166);
}

bool CommonScr::Get_RaidStageFlg() {
  return SaveData::instance->StageMapIndex == Data().RaidStageNumber;
}

bool CommonScr::Get_ChallengeFlg() {
  return SaveData::instance->ChallengeIndex > 0;
}

DayEvent CommonScr::Get_EventType() {
  if (const DayEvent forced = ForcedEvent(); forced != DayEvent::None) return forced;
  return EventOfTheHour().kind;
}

int64_t CommonScr::EventSecondsLeft() {
  if (ForcedEvent() != DayEvent::None) return 0;
  const Event event = EventOfTheHour();
  const DateTime& now = InterNetDateTime();
  // End() is counted in hours from midnight: for an event until 14:00, 14 * 3600 = 50400 seconds
  // into the day, which at 13:15 leaves 2700.
  return event.kind == DayEvent::None
             ? 0
             : now.Date().AddSeconds(int64_t{event.End()} * 3600).SecondsSince(now);
}

std::string CommonScr::EventHours(DayEvent f_Type) {
  std::string hours;
  for (const Event& event : EventsOfTheDay())
    if (event.kind == f_Type)
      hours += (hours.empty() ? "" : "   ") + std::to_string(static_cast<int>(event.start)) +
               ":00 - " + std::to_string(event.End()) + ":00";
  return hours;
}

int CommonScr::Get_EventValum(DayEvent f_Type) {
  int option = f_Type == DayEvent::Gold  ? Get_GameServerData(6)
               : f_Type == DayEvent::Exp ? Get_GameServerData(7)
                                         : 0;
  return option > 0 ? option : usual_factor;
}

bool CommonScr::HasEventShop() {
  return DefineData::instance->EventShopFlg && GetLocale_Nation() == "ko_KR";
}

bool CommonScr::EventFishBite() {
  return Get_GameServerData(4) == 1 && GetLocale_Nation() == "ko_KR";
}
