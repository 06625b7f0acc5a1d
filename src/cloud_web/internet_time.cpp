#include "cloud_web/internet_time.hpp"

#include "app_shell/texts.hpp"
#include "engine/base/log.hpp"
#include "engine/engine.hpp"
#include "game.hpp"

namespace {

const std::string& TimePage() {
  const WebAddresses& web = TheGame().settings.web;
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

InternetTime* InternetTime::instance = nullptr;

void InternetTime::Created() {
  CommonScr::GetInterNetDateTime();
}

Routine InternetTime::IEnum_GetInterNetDateTime() {
  InterTimer = InterMaxTimer;
  for (;;) {
    while (InterTimer < InterMaxTimer) {
      InterTimer += TheEngine().time.delta;
      co_await NextFrame();
    }
    InterTimer = 0;
    while (CommonScr::Ui().HoldsClock()) co_await NextFrame();
    if (!TimePage().empty()) {
      Busy asking(TryTimeFlg);
      // The host's date is all that is wanted, not its page.
      Web::Request request = TheEngine().web.Get(TimePage(), 0);
      co_await Until([&] { return request->Done(); });
      SetClock(*request);
    }
    if (TimePage().empty() || DefineData::instance->DebugLocalTimeFlg)
      CommonScr::InterNetDateTime() = TheEngine().device->Clock();
  }
}

void CommonScr::GetInterNetDateTime() {
  InternetTime& time = *InternetTime::instance;
  time.IEnum_InterTime.Stop();
  time.StartRoutine(time.IEnum_InterTime, time.IEnum_GetInterNetDateTime());
}
