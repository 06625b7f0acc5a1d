#include "rules/daily.hpp"

#include <algorithm>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

struct Day {
  int &year, &month, &day;
  DateTime Date() const { return DateTime::Read(year, month, day).value_or(DateTime()); }
  void Set(const DateTime& date) { date.WriteTo(year, month, day); }
};

DateTime Tomorrow() {
  return CommonScr::InterNetDateTime().Date().AddDays(1);
}

// Something that the player may take once a day.
struct Daily {
  Day next;
  // The day on which it would come next, had the player taken it daily from the first day on. So
  // who turns the clock ahead gets no more than the calendar brings.
  Day earned;

  bool IsDue() const { return next.Date() <= CommonScr::InterNetDateTime(); }
  void Take() {
    next.Set(Tomorrow());
    earned.Set(earned.Date().AddDays(1));
    Profile().DailyCount()++;
  }
  // A day beyond tomorrow was set by a clock that was ahead. Nobody is further ahead than by what
  // was taken, but who began with a wrong clock.
  bool Mend() {
    const int taken = Profile().DailyCount() - 1;
    const DateTime furthest = CommonScr::InterNetDateTime().Date().AddDays(taken);
    if (earned.Date() > furthest) earned.Set(furthest);
    const DateTime latest = std::max(Tomorrow(), earned.Date());
    if (next.Date() <= latest) return false;
    next.Set(latest);
    return true;
  }
  // An older version of the game didn't count.
  void BeginToCount() { earned.Set(std::max(earned.Date(), std::min(next.Date(), Tomorrow()))); }
};

Daily Gift() {
  Struct_ProfileData& my = Profile();
  return {{my.DailyNextEvent_Year, my.DailyNextEvent_Month, my.DailyNextEvent_Day},
          {my.ArlamEvent_Year1, my.ArlamEvent_Month1, my.ArlamEvent_Day1}};
}

Daily FreeDraw() {
  Struct_ProfileData& my = Profile();
  return {{my.GachNextEvent_Year, my.GachNextEvent_Month, my.GachNextEvent_Day},
          {my.ArlamEvent_Year2, my.ArlamEvent_Month2, my.ArlamEvent_Day2}};
}

}  // namespace

CommonScr::DailyGift CommonScr::Get_DailyGift() {
  const auto& play = Data().S_T_PlayInfo_Data;
  const auto* premium = Data().S_T_VipExp_Data.Find(Profile().VipLevel);
  return {play.DailyEvetItemKey, play.DailyEventCount, premium ? premium->DailyDiaCount : 0};
}

bool CommonScr::Chk_DalayEventTime() {
  const int hour = InterNetDateTime().Hour();
  const bool hour_has_come =
      hour != 0 && static_cast<float>(hour) >= Data().S_T_PlayInfo_Data.DailyEventTime;
  return hour_has_come && Gift().IsDue();
}

void CommonScr::TakeDailyGift() {
  const DailyGift gift = Get_DailyGift();
  Set_AddMailBoxItem(gift.key, gift.count, MailFrom::DailyGift);
  if (gift.premium_diamonds > 0)
    Set_AddMailBoxItem(Index_Dia, gift.premium_diamonds, MailFrom::Premium);
  Gift().Take();
  Data().Save_MyProfileData();
  News::instance->game_changed.Tell();
}

bool CommonScr::Chk_GchaEventTime() {
  constexpr int from_hour = 8;
  if (DefineData::instance->DebugFreeGachaFlg) return true;
  return InterNetDateTime().Hour() >= from_hour && FreeDraw().IsDue();
}

void CommonScr::TakeFreeDraw() {
  FreeDraw().Take();
}

void CommonScr::MendDailyDays() {
  const bool counted = Profile().DailyCount() > 0;
  if (!counted) Profile().DailyCount() = 1;
  bool changed = !counted;
  for (Daily daily : {Gift(), FreeDraw()}) {
    if (!counted) daily.BeginToCount();
    changed = daily.Mend() || changed;
  }
  if (changed) Data().Save_MyProfileData();
}
