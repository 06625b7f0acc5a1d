/*
 * Runs the routine that sets the game's clock. Created starts it through GetInterNetDateTime, and
 * any later call to that restarts it. Each round waits, asks the time page of the player's nation
 * for its date, falls back on the device's clock, then mends the kept dates and tells the news
 * badges.
 */
#include "cloud_web/internet_time.hpp"

#include "data/clock.hpp"
#include "data/define_data.hpp"
#include "data/settings.hpp"
#include "data/texts.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "kit/hold.hpp"
#include "rules/kept_dates.hpp"
#include "rules/news.hpp"
#include "rules/scene_answers.hpp"

namespace {

const std::string& TimePage() {
  const WebAddresses& web = Settings::instance->web;
  bool korea = CommonScr::Get_NationCode() == EnumNationCode::Korea;
  return korea ? web.time_page_korea : web.time_page;
}

void SetClock(const WebRequest& answer) {
  DateTime& clock = CommonScr::InterNetDateTime();
  if (answer.date) {
    clock = DateTime::LocalFromUnix(*answer.date);
    Log::Info("InterNetDateTime : " + clock.Format("yyyy-MM-dd HH:mm:ss"));
  } else {
    clock = TheEngine().device->Clock();
    Log::Info("GetInterNetDateTime Error");
  }
}

}  // namespace

void InternetTime::Created() {
  CommonScr::GetInterNetDateTime();
}

Routine InternetTime::IEnum_GetInterNetDateTime() {
  // A full timer makes the first round skip its wait, so the clock is set at once and
  // DeviceClockLeapt isn't asked before device_clock_then has a value.
  InterTimer = InterMaxTimer;
  for (;;) {
    while (InterTimer < InterMaxTimer && !DeviceClockLeapt()) {
      InterTimer += TheEngine().time.delta;
      co_await NextFrame();
    }
    InterTimer = 0;
    while (CommonScr::Scene().HoldsClock()) co_await NextFrame();
    if (!TimePage().empty()) {
      Busy asking(TryTimeFlg);
      // The host's date is all that is wanted, not its page.
      Web::Request request = TheEngine().web.Get(TimePage(), 0);
      co_await Until([&] { return request->Done(); });
      SetClock(*request);
    }
    if (TimePage().empty() || DefineData::instance->DebugLocalTimeFlg)
      CommonScr::InterNetDateTime() = TheEngine().device->Clock();
    // Taken after the answer has come, so that the time spent on the request doesn't count towards
    // a leap.
    device_clock_then = TheEngine().device->Clock();
    CommonScr::MendKeptDates();
    News::instance->badges_changed.Tell();  // what was at work may be done
  }
}

bool InternetTime::DeviceClockLeapt() const {
  // In seconds, either way: 119 is no leap, 120 is. It must stay well above InterMaxTimer, since
  // an ordinary wait moves the device's clock by about 59 too.
  constexpr int64_t leap = 2 * 60;
  return !Hold::AnyOfTime() &&
         std::abs(TheEngine().device->Clock().SecondsSince(device_clock_then)) >= leap;
}

void CommonScr::GetInterNetDateTime() {
  InternetTime& time = *InternetTime::instance;
  // Otherwise two loops would advance InterTimer side by side.
  time.IEnum_InterTime.Stop();
  time.StartRoutine(time.IEnum_InterTime, time.IEnum_GetInterNetDateTime());
}
