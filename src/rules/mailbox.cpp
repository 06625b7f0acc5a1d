/*
 * Lists, grants, sells and clears the mails that wait, all on the saved MyMailBox. Grant turns a
 * mail into an item or a currency through Item_Buy, and the mail is removed after it, so that it
 * pays once. Fits asks for room beforehand, and a thing without room stays in its mail. MailSale
 * and MailCarbon just work out a gain, which TradeMail pays in place of the item.
 */
#include "rules/mailbox.hpp"

#include <algorithm>
#include <map>

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "rules/bag.hpp"
#include "rules/bag_trade.hpp"
#include "rules/item_buy.hpp"
#include "rules/items.hpp"
#include "rules/news.hpp"

namespace {

constexpr int unseen = 1, seen = 2;

void Save() {
  Data().Save_MailBox_Data();
  News::instance->badges_changed.Tell();
}

void Remove(const std::vector<int>& mails) {
  for (int key : mails) Data().MyMailBox.Remove(key);
}

bool HasRoom() {
  return CommonScr::Get_MyBagItemCount() < Data().MyProfileData.MyBagMaxCount;
}

// A thing that takes no place fits even into a full bag.
bool Fits(int item) {
  return !CommonScr::TakesPlace(item) || HasRoom();
}

void Grant(const Struct_MailBox& mail) {
  CommonScr::Item_Buy(CommonScr::Get_PriceType(mail.ItemKey), mail.ItemKey, mail.Count, false, true,
                      mail.TuringLevel, mail.ItemAddType, mail.ItemAddCount);
}

// A currency needs no row in the item table.
bool IsKnown(const Struct_MailBox& mail) {
  return CommonScr::Get_PriceType(mail.ItemKey) != PriceType::None ||
         Data().S_T_Item_Data.Holds(mail.ItemKey);
}

// Mails of 100 and 250 in one currency become a single payment of 350. The keys are gathered
// first, so the box isn't changed while it is walked through.
void ReceiveCurrencies() {
  std::map<PriceType, int64_t> sums;
  std::vector<int> received;
  for (const auto& [key, mail] : Data().MyMailBox) {
    const PriceType currency = CommonScr::Get_PriceType(mail.ItemKey);
    if (currency == PriceType::None) continue;
    sums[currency] += mail.Count;
    received.push_back(key);
  }
  Remove(received);
  for (auto [currency, sum] : sums) CommonScr::Item_Buy(currency, 0, sum, false, true);
}

}  // namespace

// The last day of February is the 28th here.
int CommonScr::MailMinutes(const Struct_MailBox& mail) {
  constexpr int lengths[] = {31, 28, 31, 30, 31, 30, 31, 31, 30, 31, 30, 31};
  if (mail.End_Month < 1 || mail.End_Month > 12) return 0;
  // An end on the 31st of a month with 30 days counts as the 30th.
  const int day = std::min(mail.End_Day, lengths[mail.End_Month - 1]);
  const auto end =
      DateTime::Read(mail.End_Year, mail.End_Month, day, mail.End_Hour, mail.End_Minute);
  if (!end) return 0;
  // The end has no seconds, so those of the present time are dropped too: at 12:04:30 an end at
  // 12:05 is still 1 minute off, not 0.
  const DateTime now = InterNetDateTime().AddSeconds(-InterNetDateTime().Second());
  // The upper limit keeps a far end within an int.
  return static_cast<int>(std::clamp<int64_t>(end->SecondsSince(now) / 60, 0, 1 << 30));
}

void CommonScr::ClearOldMails() {
  const auto& mails = Data().MyMailBox;
  std::map<int, int> numbers;
  for (const auto& [key, mail] : mails) numbers[mail.Number]++;
  std::vector<int> gone;
  // Where two mails share a number, both go.
  for (const auto& [key, mail] : mails)
    if (MailMinutes(mail) == 0 || numbers[mail.Number] > 1) gone.push_back(key);
  if (gone.empty()) return;
  Remove(gone);
  Save();
}

void CommonScr::SeeMails() {
  bool changed = false;
  for (auto [key, mail] : Data().MyMailBox) {
    if (mail.NewType != unseen) continue;
    mail.NewType = seen;
    Data().MyMailBox.Set(key, mail);
    changed = true;
  }
  if (changed) Save();
}

std::vector<int> CommonScr::WaitingMails() {
  std::vector<int> mails;
  for (const auto& [key, mail] : Data().MyMailBox)
    if (IsKnown(mail)) mails.push_back(key);
  std::ranges::sort(mails);
  return mails;
}

bool CommonScr::ReceiveMail(int mail) {
  const Struct_MailBox* found = Data().MyMailBox.Find(mail);
  if (!found || !IsKnown(*found)) return false;
  if (!Fits(found->ItemKey)) return false;
  // Granted before the removal, because found points into the box.
  Grant(*found);
  Data().MyMailBox.Remove(mail);
  Save();
  News::instance->game_changed.Tell();
  return true;
}

// Here abilities that come with a thing get lost.
bool CommonScr::ReceiveAllMails() {
  ReceiveCurrencies();
  bool all = true;
  // Walks through a copy, since mails are removed on the way.
  for (auto [key, mail] : OrderedMap(Data().MyMailBox)) {
    // A thing that the game doesn't know stays in the box, but doesn't make the result false.
    if (!Data().S_T_Item_Data.Holds(mail.ItemKey)) continue;
    if (!Fits(mail.ItemKey)) {
      all = false;
      // No early end, as a later thing may need no place.
      continue;
    }
    mail.ItemAddType = 0;
    mail.ItemAddCount = 0;
    Grant(mail);
    Data().MyMailBox.Remove(key);
  }
  Save();
  News::instance->game_changed.Tell();
  return all;
}

Price CommonScr::MailSale(int item) {
  constexpr int best_grade = 3;  // better things are too precious
  const Struct_S_T_Item* row = Data().S_T_Item_Data.Find(item);
  if (!row || Get_DummyItem(item) || Get_AutoPlayItem(item) || Get_BuringItem(item)) return {};
  const auto type = static_cast<FishItemType>(row->Type);
  if (type == FishItemType::Booster || Get_S_T_Item_Data_InfoData(item).ItemGrade > best_grade)
    return {};
  const int uses = type == FishItemType::Costume ? 1 : row->ClassifiedValue;
  // An opening price of 99 at a rate of 0.25 for one use gives 24.75, cut to 24. The count in the
  // mail plays no part.
  const float price = row->OpeningPrice * row->RefundRate * static_cast<float>(uses);
  return {SaleCurrency(*row), std::max(static_cast<int>(price), 0)};
}

Price CommonScr::MailCarbon(int item) {
  // What MailSale refuses can't be broken down either, such as a rod above grade 3.
  if (Get_St_ItemType(item) != FishItemType::Rod || MailSale(item).currency == PriceType::None)
    return {};
  // The rod table has keys of its own, which the item's row gives.
  const int rod = Data().S_T_Item_Data.At(item).ItemKey;
  return {PriceType::NorCarbon, Data().S_T_FishRod_Data.At(rod).NormalCarbonPowder};
}

void CommonScr::TradeMail(int mail, const Price& gain) {
  // A mail that is gone pays nothing, so a second call for it has no effect. The gain itself is
  // taken as the caller gives it.
  if (!Data().MyMailBox.Holds(mail)) return;
  Item_Buy(gain.currency, 0, gain.amount, false, true);
  Data().MyMailBox.Remove(mail);
  Save();
  News::instance->game_changed.Tell();
}
