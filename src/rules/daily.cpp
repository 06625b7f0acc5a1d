/*
 * Tells whether the daily gift and the free draw are due, and moves each on to tomorrow when it is
 * taken. Both are a Daily made of references into the profile, so Take and Mend change the profile
 * directly, and it has to be saved afterwards. Taking doesn't ask whether anything is due: call
 * the matching check first.
 */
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
  // A date that can't be read counts as the default DateTime.
  DateTime Date() const { return DateTime::Read(year, month, day).value_or(DateTime()); }
  void Set(const DateTime& date) { date.WriteTo(year, month, day); }
};

DateTime Tomorrow() {
  return CommonScr::InterNetDateTime().Date().AddDays(1);
}

Day FirstDay() {
  Struct_ProfileData& my = Profile();
  return {my.ArlamEvent_Year1, my.ArlamEvent_Month1, my.ArlamEvent_Day1};
}

// Something that the player may take once a day.
struct Daily {
  Day next;
  int& taken;  // since the first day

  bool IsDue() const { return next.Date() <= CommonScr::InterNetDateTime(); }
  void Take() {
    next.Set(Tomorrow());
    taken++;
  }
  // A day beyond tomorrow was set by a clock that was ahead. Who turned it himself gets no more
  // than the calendar brings.
  bool Mend() {
    // With the first day on the 3rd and 10 taken, the next may be as late as the 13th, even if
    // tomorrow is only the 6th. A next day on the 20th would become the 13th.
    const DateTime latest = std::max(Tomorrow(), FirstDay().Date().AddDays(taken));
    if (next.Date() <= latest) return false;
    next.Set(latest);
    return true;
  }
};

Daily Gift() {
  Struct_ProfileData& my = Profile();
  return {{my.DailyNextEvent_Year, my.DailyNextEvent_Month, my.DailyNextEvent_Day},
          my.GiftsTaken()};
}

Daily FreeDraw() {
  Struct_ProfileData& my = Profile();
  return {{my.GachNextEvent_Year, my.GachNextEvent_Month, my.GachNextEvent_Day},
          my.FreeDrawsTaken()};
}

}  // namespace

CommonScr::DailyGift CommonScr::Get_DailyGift() {
  const auto& play = Data().S_T_PlayInfo_Data;
  const auto* premium = Data().S_T_VipExp_Data.Find(Profile().VipLevel);
  return {play.DailyEvetItemKey, play.DailyEventCount, premium ? premium->DailyDiaCount : 0};
}

bool CommonScr::Chk_DalayEventTime() {
  const int hour = InterNetDateTime().Hour();
  // In hour 0 the gift is never due, even with a DailyEventTime of 0.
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
  bool changed = FirstDay().Date() > Tomorrow();  // the clock was ahead then
  // Mend adds the counts to the first day, so they start again from 0 along with it, and this has
  // to happen before the loop.
  if (changed) {
    FirstDay().Set(InterNetDateTime());
    Profile().GiftsTaken() = Profile().FreeDrawsTaken() = 0;
  }
  // Mend stands on the left so that it runs for both, even when changed is true already.
  for (Daily daily : {Gift(), FreeDraw()}) changed = daily.Mend() || changed;
  if (changed) Data().Save_MyProfileData();
}
