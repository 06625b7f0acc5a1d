/*
 * Checks how goods reach a player: through the mailbox, straight into the profile, or as outfits
 * granted to everybody. The tests fill the data tables, call the rules and read the same tables
 * back. The first one also restarts and loads the mailbox again, so its expectations cover what
 * was saved.
 */
#include "rules/mail.hpp"
#include "rules/packs.hpp"

#include "items_test.hpp"

namespace {

class Mail : public ItemsTest {
 protected:
  std::vector<int> MailedItems() {
    std::vector<int> items;
    for (const auto& [key, mail] : Data().MyMailBox) items.push_back(mail.ItemKey);
    return items;
  }
};

}  // namespace

TEST_F(Mail, WaitsFifteenDaysUnderTheFirstFreeKey) {
  for (int key : {1, 2, 4}) Data().MyMailBox.Set(key, {.Key = key, .Number = 111111});
  CommonScr::InterNetDateTime() = DateTime(2026, 12, 20, 20, 30);
  // The first six draws spell 111111, which the mails above hold, so six more are drawn. They fill
  // the number from its last digit: 2, 3, 4, 5, 6, 8 becomes 865432.
  game->engine.random.ScriptInts(
      {1, 1, 1, 1, 1, 1, 2, 3, 4, 5, 6, 8});  // the first number is taken
  // The count exceeds a 32-bit int, so it must stay wider than that through saving and loading.
  CommonScr::Set_AddMailBoxItem(1001, 3'000'000'000, 3, 7, 8, 12.5f);
  Restart();
  Data().Load_MyMailBox_Data();
  const Struct_MailBox& mail = Data().MyMailBox.At(3);
  EXPECT_EQ(mail.ItemKey, 1001);
  EXPECT_EQ(mail.Count, 3'000'000'000);
  EXPECT_EQ(DateTime(mail.End_Year, mail.End_Month, mail.End_Day, mail.End_Hour, mail.End_Minute),
            DateTime(2027, 1, 4, 20, 30));
  EXPECT_EQ(mail.NewType, 1);
  EXPECT_EQ(mail.Number, 865432);
  EXPECT_EQ(mail.TuringLevel, 7);
  EXPECT_EQ(mail.ItemAddType, 8);
  EXPECT_EQ(mail.ItemAddCount, 12.5f);
}

TEST_F(Mail, APackageIsMailedButItsGoldIsThePlayersAtOnce) {
  int cloud_saves = 0;
  game->news.game_changed.Reach(Data(), [&] { cloud_saves++; });
  Data().MyAchievement.Set(1, {});
  auto& boosters = Data().MyAchievement.At(1);
  boosters.Ach[1] = {.Type = static_cast<int>(AchieveType::Booster), .Count = 9};
  Item(1501, FishItemType::Booster);
  Struct_S_T_Package package{.Key = 36};
  package.Goods[1] = {1501, 2};
  package.Goods[2] = {Index_Gold, 500};
  package.Goods[5] = {1001, 1};
  Data().S_T_Package_Data.Set(36, package);
  CommonScr::Send_PackageItems(36);
  EXPECT_EQ(MailedItems(), (std::vector{1501, 1001}));
  EXPECT_EQ(Data().MyProfileData.Gold, 500);
  EXPECT_EQ(Data().MyProfileData.EventShopFlg[15], 1);
  // Two boosters in one good raise the achievement by one, not by two.
  EXPECT_EQ(boosters.Ach[1].CompleteCount, 1);
  EXPECT_EQ(cloud_saves, 1);
  CommonScr::Set_AddMailBoxItem(1501, 1, 3);
  EXPECT_EQ(boosters.Ach[1].CompleteCount, 1);
}

TEST_F(Mail, EverybodyOwnsAndWearsTheFirstOutfit) {
  for (int i = 1; i <= 8; i++) {
    Data().S_T_Account.Costume[i] = 2000 + i;
    Item(2000 + i, FishItemType::Costume).ClassifiedValue = 1;
  }
  // With 2003 already held, a total of 8 shows that the grant adds no second copy.
  Hold(2003);
  Data().GrantDefaultCostumes();
  EXPECT_EQ(Data().MyItemData.Count(), 8u);
  for (const auto& [key, costume] : Data().MyItemData) EXPECT_EQ(costume.UseFlg, 1);
}
