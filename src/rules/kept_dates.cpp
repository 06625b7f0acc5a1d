#include "rules/kept_dates.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "rules/daily.hpp"
#include "rules/jobs.hpp"
#include "rules/mail.hpp"
#include "rules/mailbox.hpp"

namespace {

// Work that began ahead of the clock begins now.
bool IsAhead(const Struct_PlayerProduction& job) {
  const auto start = CommonScr::StartOf(job);
  return job.State == 1 && start && *start > CommonScr::InterNetDateTime();
}

void MendJobs() {
  DataTable& data = Data();
  bool tuning = false, crafting = false;
  for (auto [key, item] : data.MyItemData) {
    if (!IsAhead(item.Turingdata)) continue;
    CommonScr::BeginJob(item.Turingdata, item.Turingdata.Prod_Time);
    data.MyItemData.Set(key, item);
    tuning = true;
  }
  for (auto [key, slot] : data.MyMakeItem) {
    if (!IsAhead(slot.PlayerProd)) continue;
    CommonScr::BeginJob(slot.PlayerProd, slot.PlayerProd.Prod_Time);
    data.MyMakeItem.Set(key, slot);
    crafting = true;
  }
  if (tuning) data.Save_MyItemData();
  if (crafting) data.Save_MyMakeItem_Data();
}

// A look into the mailbox would remove what is over. Whoever comes back after days finds it still,
// whether the days have passed or only the clock has.
void MendMails() {
  constexpr int64_t away = 2 * 86400;
  const auto& numbers = Data().MyLocalGameData.Valum;
  const auto saved =
      DateTime::Read(numbers[CloudSaveYear], numbers[CloudSaveMonth], numbers[CloudSaveDay],
                     numbers[CloudSaveHour], numbers[CloudSaveMinute]);
  if (saved && CommonScr::InterNetDateTime().SecondsSince(*saved) <= away) return;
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
  MendJobs();
  MendMails();
}
