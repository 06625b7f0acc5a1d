/*
 * Follows mails from sending to their end: they expire, are received into the bag, sold or broken
 * down. Each test starts from an empty box and compares which mails still wait and what the
 * profile has gained, partly through the rules directly and partly by tapping the window.
 */
#include "rules/mailbox.hpp"

#include "bag/open_bag.hpp"
#include "mail/ui_mail_box_windows.hpp"
#include "rules/mail.hpp"

namespace {

constexpr int rod = 1, good_rod = 25, line = 101, booster = 701, cap = 901, ability_stone = 5045;

}  // namespace

class Mailbox : public OpenBag {
 protected:
  Mailbox() { Data().MyMailBox.Clear(); }
  int Send(int item, int64_t count = 1) {
    // The key has to be asked for before the mail is added: it is the free one that the new mail
    // will take, and afterwards it would be another.
    const int key = FreeKey(Data().MyMailBox);
    CommonScr::Set_AddMailBoxItem(item, count, MailFrom::Shop);
    return key;
  }
  bool Waits(int mail) { return Data().MyMailBox.Holds(mail); }
  void Enter() {
    The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::Mail);
    Run(0.3f);
  }
  void Click(const std::string& part) {
    Tap("UI_MailBox/Windows/" + part);
    Run(0.3f);
  }
};

TEST_F(Mailbox, LosesWhatIsTooOldOrACopy) {
  DateTime& now = CommonScr::InterNetDateTime();
  const int over = Send(rod);
  now = now.AddSeconds(60);
  const int last_minute = Send(rod), copy = Send(line), original = Send(line), broken = Send(rod);
  // Two mails now share one Number, and neither is among the waiting ones after the clearing.
  Data().MyMailBox.At(copy).Number = Data().MyMailBox.At(original).Number;
  // There is no month 13, so this mail has no valid end and is dropped.
  Data().MyMailBox.At(broken).End_Month = 13;
  // The first mail is now 15 days and 30 seconds old and goes; the one sent a minute later is 30
  // seconds short of 15 days and stays.
  now = now.AddDays(15).AddSeconds(-30);
  CommonScr::ClearOldMails();
  EXPECT_EQ(CommonScr::WaitingMails(), std::vector{last_minute});
  EXPECT_FALSE(Waits(over) || Waits(broken));
}

TEST_F(Mailbox, GivesWhatTheBagHasRoomFor) {
  // The line fills the only place in the bag. The rod therefore has to go on waiting, while the
  // cap, the carbon and the stones are received all the same.
  Data().MyProfileData.MyBagMaxCount = 1;
  Give(line, 50);
  const int thing = Send(rod, 100), clothes = Send(cap), carbon = Send(Index_NorCarbon, 100);
  const int more = Send(Index_NorCarbon, 200), luxury = Send(LuxuryBoxItem);
  const int stone = Send(ability_stone), another = Send(ability_stone);
  const int64_t before = Data().MyProfileData.NorCarbon;
  EXPECT_TRUE(CommonScr::ReceiveMail(stone));
  Enter();
  Shot("mail");
  Click("List/Rows/1/Btn_Receive");
  EXPECT_EQ(Read("UI_MailBox/Windows/Question/Windows/Frame/Desc"), Text(5082));
  EXPECT_TRUE(Waits(thing));
  Click("Question/Windows/Frame/Btn_Yes");
  Click("Btn_AllReceive");
  EXPECT_EQ(CommonScr::WaitingMails(), std::vector{thing});
  EXPECT_FALSE(Waits(clothes) || Waits(carbon) || Waits(more) || Waits(luxury) || Waits(another));
  // Both carbon mails count, each once: 100 + 200.
  EXPECT_EQ(Data().MyProfileData.NorCarbon, before + 300);
  EXPECT_TRUE(CommonScr::Get_MyItemKey2(cap));
}

TEST_F(Mailbox, SellsAndBreaksDownOnlyPlainThings) {
  struct {
    int item;
    bool sold, broken;
  } things[] = {{rod, true, true},       {good_rod, false, false}, {line, true, false},
                {booster, false, false}, {cap, true, false},       {Index_Stone, false, false}};
  // The rules answer with a currency of None where a thing can't be sold or broken down.
  for (auto [item, sold, broken] : things) {
    EXPECT_EQ(CommonScr::MailSale(item).currency != PriceType::None, sold) << item;
    EXPECT_EQ(CommonScr::MailCarbon(item).currency != PriceType::None, broken) << item;
  }
  const int mail = Send(rod, 100);
  const int64_t before = Data().MyProfileData.Gold;
  Enter();
  Click("List/Rows/1/Btn_Sell");
  Shot("mail sale");
  Click("Question/Windows/Frame/Btn_Yes");
  EXPECT_FALSE(Waits(mail));
  EXPECT_EQ(Data().MyProfileData.Gold, before + CommonScr::MailSale(rod).amount);
  auto& row = Data().S_T_FishRod_Data.At(Data().S_T_Item_Data.At(rod).ItemKey);
  // Sets the yield in the rod's own table row, so that the gain expected below is known exactly.
  row.NormalCarbonPowder = 17;
  // A copy, not a reference: the profile changes below and is compared with this state.
  const Struct_ProfileData owned = Data().MyProfileData;
  Send(rod, 100);
  // The window is already open and has to be filled anew before the mail just sent has a row to
  // click.
  The<UI_MailBoxWindows>()->Set_Windows();
  Click("List/Rows/1/Btn_Decomposition");
  Click("Question/Windows/Frame/Btn_Yes");
  EXPECT_EQ(Data().MyProfileData.NorCarbon, owned.NorCarbon + 17);
  EXPECT_EQ(Data().MyProfileData.Gold, owned.Gold);
  Shot("mail empty");
}
