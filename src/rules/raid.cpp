/*
 * Decides when the raid is open, and keeps its results and a one-day buffer in the player's saved
 * data. SetRaidResult writes what Get_ComplateRaid and EndRaidWeek read, while the time of the
 * last opening decides whether cleared steps still close the raid. KeepRaidBuffer and
 * CheckRaidBuffer share five slots of MyLocalGameData.Valum, which hold the buffer's kind and its
 * end.
 */
#include "rules/raid.hpp"

#include <algorithm>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/save_data.hpp"
#include "rules/stats.hpp"

namespace {

constexpr int played = 1, cleared = 2;
constexpr int days_to_reopen = 3;

Struct_MyFishRaid& Raid() {
  return Data().MyFishRaid;
}

bool IsRaidDay() {
  int weekday = CommonScr::InterNetDateTime().Weekday();
  return weekday >= 1 && weekday <= 3;
}

}  // namespace

bool CommonScr::IsRaidOpen() {
  const DefineData& define = *DefineData::instance;
  if (!define.BigFishRaid) return false;
  if (define.DebugBigFishRaidFlg) return true;
  // Cleared steps close the raid only while they are of this week. Monday and Wednesday lie less
  // than 3 days apart, but from Wednesday to the next Monday at least 4 whole days pass, so more
  // than 3 means old results.
  return IsRaidDay() && (Get_BigFishRaidConnectDay() > days_to_reopen || !Get_ComplateRaid());
}

bool CommonScr::Get_ComplateRaid() {
  const auto& steps = Raid().Results[1];
  return std::all_of(steps.begin(), steps.end(), [](int result) { return result == cleared; });
}

void CommonScr::EndRaidWeek() {
  const DefineData& define = *DefineData::instance;
  if (IsRaidDay() || !define.BigFishRaid || define.DebugBigFishRaidFlg) return;
  const auto& steps = Raid().Results[1];
  // With stage 1 empty there is nothing to clear, so later calls don't save again.
  if (std::all_of(steps.begin(), steps.end(), [](int result) { return result == 0; })) return;
  Raid().Results = {};
  Data().Save_MyFishRaid_Data();
  Data().Save_MyLocalGameData();
}

int CommonScr::Get_BigFishRaidConnectDay() {
  const Struct_MyFishRaid& raid = Raid();
  const auto opened =
      DateTime::Read(raid.End_Year, raid.End_Month, raid.End_Day, raid.End_Hour, raid.End_Minutes);
  // Year 1 for a player who has never seen the raid.
  return static_cast<int>(InterNetDateTime().SecondsSince(opened.value_or(DateTime())) / 86400);
}

void CommonScr::SetRaidResult(bool f_Flg, int f_LandedBefore) {
  const int stage = SaveData::instance->RaidStage, step = SaveData::instance->RaidStep;
  // Both are 0 after EnterRally, so a fight in a rally stops here.
  if (stage < 1 || stage > 5 || step < 1 || step > 5) return;
  // The third fish comes with 2 landed before: 2 + 1 >= 3.
  const bool last = f_LandedBefore + 1 >= raid_fish_to_land;
  Raid().Results[stage][step] = f_Flg && last ? cleared : played;
  Data().Save_MyFishRaid_Data();
}

int CommonScr::RaidGold(float f_Damage) {
  const float percent = Data().S_T_PlayInfo_Data.BigfishRaidGoldBonus;
  // At 5 percent, damage 250 gives 12.5, cut to 12; damage 3 gives 0.15, cut to 0 and raised to 1.
  return std::max(static_cast<int>(percent * f_Damage / 100), 1);
}

void CommonScr::KeepRaidBuffer(RaidBufferType f_Type) {
  const DateTime end = InterNetDateTime().AddDays(1);
  auto& kept = Data().MyLocalGameData.Valum;
  kept[RaidBuffDay] = end.Day();
  kept[RaidBuffHour] = end.Hour();
  kept[RaidBuffMinute] = end.Minute();
  kept[RaidBuffKind] = static_cast<int>(f_Type);
  kept[RaidBuffMonth] = end.Month();
  Data().Save_MyLocalGameData();
}

void CommonScr::CheckRaidBuffer() {
  constexpr int a_day = 24 * 60;
  const RaidBufferType runs = Get_RaidBuffer();
  if (runs != RaidBufferType::None) {
    // The end is set one day ahead, so more than a day left means that the clock went back. The
    // day then starts anew from now.
    if (RaidBufferMinutes() > a_day) KeepRaidBuffer(runs);
    return;
  }
  auto& kept = Data().MyLocalGameData.Valum;
  bool any = false;
  // The exchange stands left of the ||, so each slot is zeroed even when any is true already.
  for (const int number : {RaidBuffDay, RaidBuffHour, RaidBuffMinute, RaidBuffKind, RaidBuffMonth})
    any = std::exchange(kept[number], 0) != 0 || any;
  if (any) Data().Save_MyLocalGameData();
}

// The rows of a step are brackets of levels: the first that reaches the player's counts.
int CommonScr::Get_RaidFishKey(int f_Stage, int f_Step) {
  const DataTable& data = Data();
  if (f_Stage < 1 || f_Stage > 5) return 0;
  // The levels of a step's rows have to rise: with 20 and 40, level 25 takes the row of 40, and
  // level 41 finds none.
  for (const auto& [key, row] : data.S_T_FishRaid)
    if (row.Step == f_Step && row.Level >= data.MyProfileData.Level) return row.Stage[f_Stage].Fish;
  return 0;
}
