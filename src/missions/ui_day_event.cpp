/*
 * Shows a badge with a countdown while an event runs. Update asks Set_DayEvent whether the badge
 * belongs on screen, opens or closes the window only when that changes, and then writes the time.
 * SecondsLeft works from the game's clock and fills the seconds between its steps from the
 * engine's real time.
 */
#include "missions/ui_day_event.hpp"

#include <algorithm>

#include "cloud_web/internet_time.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "rules/play_kind.hpp"
#include "rules/scene_answers.hpp"

COMPONENT(UI_DayEvent);

namespace {

std::string TwoDigits(int64_t number) {
  return (number < 10 ? "0" : "") + std::to_string(number);
}

std::string ClockText(int64_t seconds) {
  // 3725 seconds become 1:02:05, and 125 become 02:05 without an hour.
  const int64_t hours = seconds / 3600;
  return (hours > 0 ? std::to_string(hours) + ":" : "") + TwoDigits(seconds / 60 % 60) + ":" +
         TwoDigits(seconds % 60);
}

}  // namespace

// A contest has its own board where the badge usually stands, and in its fights the fish's strength
// shows where it stands instead.
void UI_DayEvent::Created() {
  constexpr Vec3 in_a_contest{340, 240, 0};
  clock_ = CommonScr::InterNetDateTime();  // set in the scene before
  // Backdated by the seconds the clock has already run since its step: at real time 100 with an
  // InterTimer of 20 it is 80.
  clock_set_at_ = TheEngine().time.real - InternetTime::instance->InterTimer;
  if (!The<FishingPlay>() || !CommonScr::Get_RallyStageFlg()) return;
  Part("Badge").SetPosition(in_a_contest);
  Part("Badge").FollowEdge({1, 1});
}

void UI_DayEvent::Update() {
  const bool shows = Set_DayEvent();
  if (shows != OpenFlg) OpenWindows(shows);
  if (shows) Set_DayEventTime();
}

bool UI_DayEvent::Set_DayEvent() {
  constexpr int experience = 5577, gold = 5578;
  const DayEvent event = CommonScr::Get_EventType();
  if (event == DayEvent::None) return false;
  const auto play = The<FishingPlay>();
  const bool in_its_place = CommonScr::Get_RallyStageFlg() && CommonScr::Scene().HoldsClock();
  // These only matter in the fishing scene; elsewhere play is null and the badge shows for any
  // event.
  if (play && (play->TutorialGameFlg || play->MainCamera_Bob_ZoomIn_Flg || in_its_place))
    return false;
  Write("Badge/Text",
        CommonScr::Get_Language_Data(event == DayEvent::Gold ? gold : experience,
                                     std::to_string(CommonScr::Get_EventValum(event))));
  return true;
}

void UI_DayEvent::Set_DayEventTime() {
  constexpr int time_left = 5581;
  const int64_t seconds = SecondsLeft();
  Part("Badge/Clock").Show(seconds > 0);
  Write("Badge/Clock/Time",
        "[AAC3D7]" + CommonScr::Get_Language_Data(time_left) + "[-] " + ClockText(seconds));
}

// The game's clock steps once a minute. In between the badge counts on by itself.
int64_t UI_DayEvent::SecondsLeft() {
  // 600 seconds left and 12.7 since the step give 588. Past 59 the badge holds still until the
  // clock steps.
  constexpr double step = 59;
  const double now = TheEngine().time.real;
  if (clock_ != CommonScr::InterNetDateTime()) {
    clock_ = CommonScr::InterNetDateTime();
    clock_set_at_ = now;
  }
  return CommonScr::EventSecondsLeft() - static_cast<int64_t>(std::min(now - clock_set_at_, step));
}
