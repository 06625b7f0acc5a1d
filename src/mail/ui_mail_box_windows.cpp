/*
 * Lists the waiting mails and lets the player take, sell or break down what is in them. Rows are
 * filled from the mails' keys, and their buttons carry the key on to the action. After a
 * successful action Set_Solt fills the list again, so the rows follow the mailbox and aren't
 * changed by hand. claimed_ remembers a single thing that was taken, until ClaimedItem is asked.
 */
#include "mail/ui_mail_box_windows.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/widgets/row_list.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "kit/question_box.hpp"
#include "kit/sound_manger.hpp"
#include "kit/tuning_bar.hpp"
#include "rules/badges.hpp"
#include "rules/bag.hpp"
#include "rules/bag_keys.hpp"
#include "rules/item_names.hpp"
#include "rules/items.hpp"

COMPONENT(UI_MailBoxWindows);
MARK(Mail, CommonScr::Alarm_MailBox);

namespace {

using CommonScr::Get_Language_Data;

const Struct_MailBox& Mail(int key) {
  return Data().MyMailBox.At(key);
}

// Where it comes from, by the mail's type.
int SenderText(int type) {
  constexpr int texts[] = {5223, 5224, 5225, 5226, 5227, 5212, 5236, 5270, 5274, 5302, 5080, 5183,
                           5372, 5414, 5563, 5359, 5424, 5720, 5818, 5899, 5960, 5976, 5981, 5993};
  // Types count from 1: type 6 gives 5212. Type 0 or 25 lies outside the 24 texts and gives 0,
  // which leaves the sender empty.
  return type >= 1 && type <= std::ssize(texts) ? texts[type - 1] : 0;
}

std::string TimeLeft(const Struct_MailBox& mail) {
  // Minutes beyond whole hours are dropped. 50 hours read as 2 days and 2 hours, 48 as 2 days
  // alone, and 40 minutes as 1 hour, so that 0 hours isn't shown.
  const int hours = CommonScr::MailMinutes(mail) / 60, days = hours / 24;
  const std::string whole_days =
      days > 0 ? std::to_string(days) + Get_Language_Data(5006) : std::string();
  if (days > 0 && hours % 24 == 0) return whole_days;
  return whole_days + std::to_string(std::max(hours % 24, days > 0 ? 0 : 1)) +
         Get_Language_Data(5007);
}

void ShowIcon(Object& slot, const Struct_MailBox& mail) {
  // Keys from Index_Gold on have no tuning grade here, and take a simpler icon with the mail's
  // count.
  const bool item = mail.ItemKey < Index_Gold;
  slot.Part("TuringGrade").Show(item && mail.TuringLevel > 0);
  if (!item) return CommonScr::Set_S_T_ItemIcon(slot, mail.ItemKey, mail.Count);
  const auto info = CommonScr::Get_S_T_Item_Data_InfoData(mail.ItemKey);
  const auto type = static_cast<FishItemType>(info.ItemType);
  constexpr KeyRange bait_packs{1606, 1611};
  const int most = bait_packs.Holds(mail.ItemKey) ? 0 : CommonScr::PackSize(info);
  // A NormalItem shows how many the mail holds, other kinds the ItemStack of their table row.
  CommonScr::Set_ItemIcon(slot, info.IconName,
                          type == FishItemType::NormalItem ? mail.Count : info.ItemStack, most,
                          info.ItemGrade, info.ItemLen, CommonScr::Get_DummyItem(mail.ItemKey));
  CommonScr::Set_SlotTuringGrade(slot.Part("TuringGrade"), mail.TuringLevel);
}

}  // namespace

void UI_MailBoxWindows::Created() {
  OnPress("Btn_AllReceive", &UI_MailBoxWindows::Btn_AllReceive);
}

void UI_MailBoxWindows::OpenWindows(bool f_Flg) {
  WindowPage::OpenWindows(f_Flg);
  if (f_Flg) Part<RowList>("List").ScrollTo(0);
}

void UI_MailBoxWindows::Set_Windows() {
  // Cleared before the list is filled, so Set_Solt shows just what is left.
  CommonScr::ClearOldMails();
  CommonScr::SeeMails();
  Set_Solt();
}

void UI_MailBoxWindows::Set_Solt() {
  const auto mails = CommonScr::WaitingMails();
  Part("Empty").Show(mails.empty());
  Part("Btn_AllReceive").Show(!mails.empty());
  Write("Btn_AllReceive/Count/Text", Text::Grouped(int64_t(mails.size())));
  Part<RowList>("List").Fill(mails, [this](Object& row, int mail) { Set_SlotInfo(row, mail); });
}

void UI_MailBoxWindows::Set_SlotInfo(Object& row, int mail) {
  const Struct_MailBox& shown = Mail(mail);
  ShowIcon(row.Part("ItemIcon"), shown);
  CommonScr::SetText(row.Part("Name"), CommonScr::Get_AllItemName(shown.ItemKey));
  const int sender = SenderText(shown.Type);
  CommonScr::SetText(row.Part("Sender"), sender ? Get_Language_Data(sender) : "");
  CommonScr::SetText(row.Part("Time"), TimeLeft(shown));

  const Price sale = CommonScr::MailSale(shown.ItemKey),
              carbon = CommonScr::MailCarbon(shown.ItemKey);
  row.Part("Btn_Sell").Show(sale.amount > 0);
  row.Part("Btn_Decomposition").Show(carbon.currency != PriceType::None);
  OnPress(row.Part("Btn_Sell"),
          [=, this] { AskTrade(mail, "[-]" + Get_Language_Data(5094), sale); });
  OnPress(row.Part("Btn_Decomposition"),
          [=, this] { AskTrade(mail, "[-]" + Get_Language_Data(5135), carbon); });
  OnPress(row.Part("Btn_Receive"), [this, mail] { Btn_Receive(mail); });
}

void UI_MailBoxWindows::Btn_Receive(int mail) {
  const int item = Mail(mail).ItemKey;
  const auto& bag = Data().MyItemData;
  // The key that a new entry would get. If the bag holds it afterwards, the thing has a new entry;
  // if not, it is looked up by its item.
  const int new_key = CommonScr::NextBagKey();
  if (!CommonScr::ReceiveMail(mail)) return SayBagIsFull();
  claimed_ = bag.Holds(new_key) ? new_key : CommonScr::Get_MyItemKey2(item);
  Set_Solt();
}

void UI_MailBoxWindows::Btn_AllReceive() {
  constexpr int received = 15;
  const auto& bag = Data().MyItemData;
  // Counted before the mails are taken. With several there is no one thing to tell, and claimed_
  // becomes 0.
  const bool only_one = CommonScr::WaitingMails().size() == 1;
  const int new_key = CommonScr::NextBagKey();
  const bool all = CommonScr::ReceiveAllMails();
  claimed_ = only_one && bag.Holds(new_key) ? new_key : 0;
  PlaySound(received);
  Set_Solt();
  // Told after the refill, so the list behind the notice already shows what is left.
  if (!all) SayBagIsFull();
}

// The answer can come after this has returned, so mail and gain are copied. The gain shown is the
// one that TradeMail gets.
void UI_MailBoxWindows::AskTrade(int mail, const std::string& question, const Price& gain) {
  Ask("Question",
      {.text = CommonScr::Get_StItemName(Mail(mail).ItemKey) + question,
       .prices = {gain},
       .for_good = true},
      [this, mail, gain] {
        CommonScr::TradeMail(mail, gain);
        Set_Solt();
      });
}

void UI_MailBoxWindows::SayBagIsFull() {
  Ask("Question", Notice(5082));
}
