#include "rules/kept_dates.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "rules/daily.hpp"
#include "rules/jobs.hpp"
#include "rules/lucky_shop.hpp"
#include "rules/mail.hpp"
#include "rules/mailbox.hpp"

namespace {

bool IsAhead(const Struct_PlayerProduction& job) {
  const auto start = CommonScr::StartOf(job);
  return job.State == 1 && start && *start > CommonScr::InterNetDateTime();
}

// Work that began ahead of the clock begins now.
template <class Record>
bool BeginNow(OrderedMap<int, Record>& records, Struct_PlayerProduction Record::*work) {
  bool any = false;
  for (auto [key, record] : records) {
    Struct_PlayerProduction& job = record.*work;
    if (!IsAhead(job)) continue;
    CommonScr::BeginJob(job, job.Prod_Time);
    records.Set(key, record);
    any = true;
  }
  return any;
}

void MendJobs() {
  DataTable& data = Data();
  if (BeginNow(data.MyItemData, &Struct_MyItemData::Turingdata)) data.Save_MyItemData();
  if (BeginNow(data.MyMakeItem, &Struct_S_T_MakeItem::PlayerProd)) data.Save_MyMakeItem_Data();
}

// A look into the mailbox would remove what is over. Whoever comes back after days finds it still,
// whether the days have passed or only the clock has.
void MendMails() {
  constexpr int64_t away = 2 * 86400;
  const DateTime& now = CommonScr::InterNetDateTime();
  auto& kept = Data().MyLocalGameData.Valum;
  int &year = kept[CloudSaveYear], &month = kept[CloudSaveMonth], &day = kept[CloudSaveDay],
      &hour = kept[CloudSaveHour], &minute = kept[CloudSaveMinute];
  const auto saved = DateTime::Read(year, month, day, hour, minute);
  if (saved && *saved > now) {  // or the clock might be as wrong once more, and nobody away
    now.WriteTo(year, month, day, hour, minute);
    Data().Save_MyLocalGameData();
  }
  if (saved && now.SecondsSince(*saved) <= away) return;
  bool any = false;
  for (auto [key, mail] : Data().MyMailBox) {
    if (CommonScr::MailMinutes(mail) > 0) continue;
    CommonScr::KeepMail(mail);
    Data().MyMailBox.Set(key, mail);
    any = true;
  }
  if (any) Data().Save_MailBox_Data();
}

}  // namespace

void CommonScr::MendKeptDates() {
  if (!Data().MyLuckShop_Flg) return;  // the last that a start reads
  MendDailyDays();
  MendLuckyMonth();
  MendJobs();
  MendMails();
}
