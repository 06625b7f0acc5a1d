#include "rules/daily.hpp"

#include <tuple>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "rules/mail.hpp"
#include "rules/news.hpp"

namespace {

auto NextGift() {
  Struct_ProfileData& my = Profile();
  return std::tie(my.DailyNextEvent_Year, my.DailyNextEvent_Month, my.DailyNextEvent_Day);
}

auto NextFreeDraw() {
  Struct_ProfileData& my = Profile();
  return std::tie(my.GachNextEvent_Year, my.GachNextEvent_Month, my.GachNextEvent_Day);
}

std::tuple<int, int, int> Day(int from_today) {
  const DateTime day = CommonScr::InterNetDateTime().AddDays(from_today);
  return {day.Year(), day.Month(), day.Day()};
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
  return hour_has_come && NextGift() <= Day(0);
}

void CommonScr::TakeDailyGift() {
  const DailyGift gift = Get_DailyGift();
  Set_AddMailBoxItem(gift.key, gift.count, MailFrom::DailyGift);
  if (gift.premium_diamonds > 0)
    Set_AddMailBoxItem(Index_Dia, gift.premium_diamonds, MailFrom::Premium);
  NextGift() = Day(1);
  Data().Save_MyProfileData();
  News::instance->game_changed.Tell();
}

bool CommonScr::Chk_GchaEventTime() {
  constexpr int from_hour = 8;
  if (DefineData::instance->DebugFreeGachaFlg) return true;
  return InterNetDateTime().Hour() >= from_hour && NextFreeDraw() <= Day(0);
}

void CommonScr::TakeFreeDraw() {
  NextFreeDraw() = Day(1);
}
