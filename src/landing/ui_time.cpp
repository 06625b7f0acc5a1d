/*
 * Counts down the time left in a fight and ends it as a failure at zero. OpenWindows starts the
 * routine IEnum_PlayTime or stops it; Set_Windows loads the full limit from the fish's data. The
 * routine lowers that total, while ShowTime and Get_LandingTimeInfo work out from it what to show
 * and how long the fight took.
 */
#include "landing/ui_time.hpp"

#include <algorithm>
#include <cmath>

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fight_clock.hpp"
#include "landing/fish.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "landing/ui_landing.hpp"

COMPONENT(UI_Time);

namespace {

constexpr float last_seconds = 10, few_seconds = 20;
constexpr int line_sound = 35, hurry_sound = 67;

float Limit() {
  return static_cast<float>(The<Fishing_Rod_Landing>()->Fish_Data.LandingMaxTime);
}

}  // namespace

void UI_Time::OpenWindows(bool f_Flg) {
  // Stopped first, so that opening twice doesn't leave two routines taking seconds off the same
  // total.
  count_.Stop();
  TimeSoundFlg = false;
  GameWindow::OpenWindows(f_Flg);
  if (f_Flg) {
    StartRoutine(count_, IEnum_PlayTime());
  } else {
    SoundManger::instance->SoundStop(line_sound);
    Ground().Hide();  // at once, as the card behind it does
  }
}

void UI_Time::Set_Windows() {
  TimeStopFlg = false;
  Total_FishLadndingTime = Limit();
  Write("Name", CommonScr::Get_Language_Data(5033) + ":");
  Write("Count", Get_LandingTimeText());
}

// Each second of the scene, but never faster than the real ones.
Routine UI_Time::IEnum_PlayTime() {
  FightClock clock;
  const GameTime& time = TheEngine().time;
  for (;;) {
    // A held fish feeds the clock 0, so it stands still. Otherwise the smaller step counts: 0.04
    // of scene time against 0.02 real passes 0.02, and in slow motion 0.01 against 0.02 passes
    // 0.01.
    if (clock.Passes(The<Fish>()->IsHeld() ? 0 : std::min(time.delta, time.real_delta))) {
      if (DefineData::instance->DebugTimeFree == 0 && !TimeStopFlg) Total_FishLadndingTime -= 1;
      ShowTime();
      if (Total_FishLadndingTime <= 0) break;
    }
    co_await NextFrame();
  }
  auto& fishing = *The<FishingPlay>();
  if (!fishing.TutorialGameFlg) Profile().LostToTime()++;
  fishing.SetFishingMode(Struct_FishingMode::Fail);
  The<UI_Landing>()->OpenCatching_LandingFail_Time(true);
  // This stops count_, the very routine running here, so it comes after all other steps.
  OpenWindows(false);
}

void UI_Time::ShowTime() {
  const float left = Total_FishLadndingTime;
  if (left <= last_seconds && !TimeSoundFlg) {
    TimeSoundFlg = true;
    PlaySound(hurry_sound);
  }
  // 20 left is still green, 19 to 11 are yellow, 10 and less are red.
  const char* colour = left <= last_seconds ? "[FF3100]"
                       : left < few_seconds ? "[FFE900]"
                                            : "[38FF00]";
  Write("Count", colour + Get_LandingTimeText());
}

std::string UI_Time::Get_LandingTimeText() const {
  const int left = static_cast<int>(Total_FishLadndingTime), minutes = left / 60;
  const int seconds = left % 60;
  std::string text;
  // 125 is told as 2 and 5, 120 as the minutes alone, and 0 still as 0 seconds.
  if (minutes > 0) text = Text::Grouped(int64_t{minutes}) + CommonScr::Get_Language_Data(5008);
  if (minutes <= 0 || seconds >= 1)
    text += Text::Grouped(int64_t{seconds}) + CommonScr::Get_Language_Data(5038);
  return text;
}

std::string UI_Time::Get_LandingTimeInfo() const {
  // Kept between 1 and the limit: of 90 with 60 left it tells 30, and with nothing used up yet 1.
  const float limit = Limit(), taken = limit - Total_FishLadndingTime;
  return "R" + Text::Plain(std::min(limit, taken <= 0 ? 1 : taken));
}
