/*
 * Puts rewards into the mailbox, or straight into the purse if they are currencies.
 * Set_AddMailBoxItem fills in the whole record, with its end from KeepMail and its number from
 * Get_MailItemNumber, then saves the box and tells the badges. Send_DefaultCoustumeItem goes past
 * the mailbox and works on the player's items directly.
 */
#include "rules/mail.hpp"

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "engine/engine.hpp"
#include "rules/achievements.hpp"
#include "rules/bag.hpp"
#include "rules/item_buy.hpp"
#include "rules/items.hpp"
#include "rules/news.hpp"

namespace {

constexpr int number_digits = 6;

}  // namespace

void CommonScr::Set_AddMailBoxItem(int f_StItemKey, int64_t f_Count, int f_Type, int f_TuringLevel,
                                   int f_ItemAddType, float f_ItemAddCount) {
  if (!IsMailed(f_StItemKey)) {
    Item_Buy(Get_PriceType(f_StItemKey), 0, f_Count, false, true);
    return;
  }
  DataTable& data = Data();
  Struct_MailBox mail;
  mail.Key = FreeKey(data.MyMailBox);
  mail.ItemKey = f_StItemKey;
  mail.Count = f_Count;
  mail.Type = f_Type;
  KeepMail(mail);
  mail.NewType = 1;
  mail.TuringLevel = f_TuringLevel;
  mail.Number = Get_MailItemNumber();
  mail.ItemAddType = f_ItemAddType;
  mail.ItemAddCount = f_ItemAddCount;
  data.MyMailBox.Add(mail.Key, mail);
  data.Save_MailBox_Data();
  News::instance->badges_changed.Tell();
  if (f_Type == MailFrom::Shop && Get_St_ItemType(f_StItemKey) == FishItemType::Booster)
    AchieveSystem::Set_AchieveCondition(AchieveType::Booster, 0);
}

void CommonScr::KeepMail(Struct_MailBox& mail) {
  constexpr int days_kept = 15;
  // The end is kept to the minute, without seconds.
  InterNetDateTime().AddDays(days_kept).WriteTo(mail.End_Year, mail.End_Month, mail.End_Day,
                                                mail.End_Hour, mail.End_Minute);
}

bool CommonScr::IsMailed(int f_StItemKey) {
  return f_StItemKey != Index_Gold && f_StItemKey != Index_Dia && f_StItemKey != Index_Eco;
}

int CommonScr::Get_MailBoxCount() {
  return static_cast<int>(Data().MyMailBox.Count());
}

// Six draws become the digits from the ones upwards: 3, 1, 4, 1, 5, 2 make 251413. A number
// already in the box is drawn anew, because ClearOldMails throws out mails that share one.
int CommonScr::Get_MailItemNumber() {
  int number = 0;
  for (int digit = 0, place = 1; digit < number_digits; digit++, place *= 10)
    number += TheEngine().random.Int(1, 9) * place;
  for (const auto& [key, mail] : Data().MyMailBox)
    if (mail.Number == number) return Get_MailItemNumber();
  return number;
}

void CommonScr::Send_DefaultCoustumeItem() {
  DataTable& data = Data();
  const auto& outfit = data.S_T_Account.Costume;
  for (int costume : outfit)
    if (!Get_MyItemKey2(costume))
      Item_Buy(PriceType::None, costume, data.S_T_Item_Data.At(costume).ClassifiedValue, false,
               false);
  // Runs after the missing pieces were added, so that they are put on as well. Items outside the
  // outfit keep their UseFlg.
  for (auto [key, item] : data.MyItemData) {
    if (std::ranges::find(outfit, item.ItemKey) == outfit.end()) continue;
    item.UseFlg = 1;
    data.MyItemData.Set(key, item);
  }
  data.Save_MyItemData();
}
