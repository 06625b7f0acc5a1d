/*
 * Checks the lookups and changes of the player's bag: finding entries by item or kind, counting
 * places, taking from stacks, changing the bait, and finding boosters and costumes in use. Tests
 * first describe items in the tables, then hold some of them. An entry has its own key, apart from
 * the key of its item and from the key in the table of its kind, and the functions differ in which
 * of these they take and return.
 */
#include "rules/bag.hpp"

#include "items_test.hpp"
#include "rules/auto_play.hpp"

namespace {

class HeldItems : public ItemsTest {
 protected:
  // Marks the new entry as in use and returns the entry's key, not the item's.
  int Equip(int item_key, int count = 1) {
    Struct_MyItemData& item = Hold(item_key, count);
    item.UseFlg = 1;
    return item.Key;
  }
  // The item and its costume row share one key here, so the returned key can go straight to Equip.
  int Costume(int item_key, CostumeType type) {
    Item(item_key, FishItemType::Costume, item_key);
    Data().S_T_Costume_Data.Set(item_key, {.Key = item_key, .Type = static_cast<int>(type)});
    return item_key;
  }
};

}  // namespace

TEST_F(HeldItems, FindsEntriesByTheirItemAndItsKind) {
  Item(1, FishItemType::Rod, 70001);  // keys of different tables may be alike
  Item(2, FishItemType::NormalItem, 70001);
  Item(3, FishItemType::NormalItem, 70001);
  Hold(1, 40).TuringLevel = 6;
  Hold(2, 3).Turingdata.State = 1;
  Hold(3, 4);
  Hold(3, 5);
  EXPECT_EQ(CommonScr::Get_MyItemKey2(3), Entry(3));
  EXPECT_EQ(CommonScr::Get_MyItemKey(70001), Entry(1));
  EXPECT_EQ(CommonScr::Get_MyItemKey(FishItemType::NormalItem, 2), Entry(2));
  EXPECT_EQ(CommonScr::Get_MyItemKey(FishItemType::Rod, 2), 0);
  // Only the first stack of item 3 is counted here, 4 of its 4 and 5. Get_MyItemCount below adds
  // all stacks whose kind and table key match, 3 + 4 + 5 = 12 over items 2 and 3.
  EXPECT_EQ(CommonScr::Get_St_Item_MyCount(3), 4);
  EXPECT_EQ(CommonScr::Get_St_Item_MyCount(9), 0);
  EXPECT_EQ(CommonScr::Get_MyItemCount(FishItemType::NormalItem, 70001), 12);
  EXPECT_EQ(CommonScr::Get_MyTuringItemCount(FishItemType::NormalItem), 1);
  EXPECT_EQ(CommonScr::Get_MyItem_FisRodLevel(Entry(1)), 6);
  EXPECT_THROW(CommonScr::Get_MyItem_FisRodLevel(Entry(9)), Failure);
}

TEST_F(HeldItems, CostumesDummiesAndStonesTakeNoPlace) {
  Item(1, FishItemType::Rod);
  Item(2, FishItemType::NormalItem).SellMoneyType = Index_DummyItem;
  Item(3, FishItemType::NormalItem, 80105);
  Item(4, FishItemType::NormalItem, 80120);
  Costume(5, CostumeType::Cap);
  for (int item = 1; item <= 5; item++) Hold(item);
  // Five entries are held, but only two take a place. The costume is counted by a function of its
  // own.
  EXPECT_EQ(CommonScr::Get_MyBagItemCount(), 2);
  EXPECT_EQ(CommonScr::Get_CostumeItemCount(), 1);
}

TEST_F(HeldItems, AreTakenFromAllTheirStacksOrNotAtAll) {
  Item(1, FishItemType::NormalItem, 80105);
  Item(2, FishItemType::NormalItem, 80106);
  const int first = Hold(1, 3).Key, other = Hold(2, 9).Key, second = Hold(1, 4).Key;
  auto take = [](int count, bool keep) {
    return CommonScr::TakeFromBag([](const auto& item) { return item.ItemKey == 1; }, count, keep);
  };
  const auto& bag = Data().MyItemData;
  // The stacks hold 3 + 4 = 7, so a request for 8 is refused before anything is taken.
  EXPECT_FALSE(take(8, false));
  EXPECT_EQ(bag.At(first).Count, 3);
  // Takes 3 from the first stack and 2 from the second. With keep set, the emptied first stack
  // stays in the bag with a count of 0.
  EXPECT_TRUE(take(5, true));
  EXPECT_EQ(bag.At(first).Count, 0);
  EXPECT_EQ(bag.At(second).Count, 2);
  // Without keep, the stack that this call empties is removed.
  EXPECT_TRUE(take(2, false));
  EXPECT_FALSE(bag.Holds(second));
  EXPECT_TRUE(bag.Holds(first)) << "it was empty before";
  EXPECT_EQ(bag.At(other).Count, 9);
}

TEST_F(HeldItems, TheNextBaitReplacesAnEmptyOneIfThePlayerWantsThat) {
  constexpr int refilled = 1601, given = 1606;
  Item(refilled, FishItemType::Bait).RCMoneyType = Index_Gold;
  Item(given, FishItemType::Bait);
  // Asking for the bait in use can also change it: once the player wants replacement, an empty
  // bait gives way to one that is left. The order of the calls below therefore matters.
  const auto hooked = [] { return CommonScr::Get_PorpesMyItemKey(FishItemType::Bait); };
  const auto hold = [this](int item, int count, int grade) {
    Struct_MyItemData& bait = Hold(item, count);
    bait.GradeLevel = grade;
    return bait.Key;
  };
  EXPECT_EQ(hooked(), -1);
  const int plain = hold(refilled, 4, 1), best = hold(refilled, 4, 3), gift = hold(given, 0, 5);
  const int empty = Equip(refilled, 0);
  // Replacement is still off, so the empty bait stays in use although others are left.
  EXPECT_EQ(hooked(), empty);
  Data().MyProfileData.ReplacesBait() = 1;
  EXPECT_EQ(hooked(), plain) << "it comes first";
  EXPECT_EQ(Data().MyItemData.At(plain).UseFlg, 1);
  EXPECT_EQ(Data().MyItemData.At(empty).UseFlg, 0);

  Data().MyItemData.At(plain).Count = 0;
  EXPECT_EQ(hooked(), best);
  // Now the bait in use is empty and a single piece of the plain one is left, which is preferred
  // to a refill.
  Data().MyItemData.At(plain).Count = 1;
  Data().MyItemData.At(best).Count = 0;
  CommonScr::HookBaitToRefill();
  EXPECT_EQ(hooked(), plain) << "it lasts a while";
  // Nothing is left in any stack, so the bait to refill is chosen by grade: 3 goes before 1. The
  // gift has grade 5 but is passed over, as its row was given no currency for a refill.
  Data().MyItemData.At(plain).Count = 0;
  CommonScr::HookBaitToRefill();
  EXPECT_EQ(hooked(), best);
  EXPECT_EQ(Data().MyItemData.At(gift).UseFlg, 0) << "nobody sells more of it";
}

TEST_F(HeldItems, KnowsTheBoosterAndTheBurningItemInUse) {
  Item(1501, FishItemType::Booster, 31);
  Item(3201, FishItemType::NormalItem, 80101);
  Data().S_T_FishBooster_Data.Set(
      31, {.Key = 31, .Type = static_cast<int>(FishBoosterType::Combo), .IconName = "Booster_7"});
  Hold(1501, 9);
  // Nine boosters are held but none is in use, which gives -1 as if there were none.
  EXPECT_EQ(CommonScr::Get_UserMyItemBooster(FishBoosterType::Combo), -1);
  int booster = Equip(1501, 5), burning = Equip(3201, 2);
  EXPECT_EQ(CommonScr::Get_UserMyItemBooster(FishBoosterType::Combo), booster);
  EXPECT_EQ(CommonScr::Get_UserItemBoosterCount(FishBoosterType::Combo), 5);
  EXPECT_EQ(CommonScr::Get_UserItemBoosterIconName(FishBoosterType::Combo), "Booster_7");
  // The same booster under its other keys: 31 is its row in the booster table, 1501 its item.
  EXPECT_EQ(CommonScr::Get_UserItemBooster(FishBoosterType::Combo), 31);
  EXPECT_EQ(CommonScr::Get_User_S_T_ItemBoosterKey(FishBoosterType::Combo), 1501);
  EXPECT_EQ(CommonScr::Get_UserItemBooster(FishBoosterType::AddExp), -1);
  EXPECT_EQ(CommonScr::Get_UserMyItemKeyBuring(FishBuringType::Gold), burning);
  EXPECT_EQ(CommonScr::Get_UserItemBuring(FishBuringType::Gold), 2);
  EXPECT_EQ(CommonScr::Get_UserItemBuring(FishBuringType::Exp), 0);
}

TEST_F(HeldItems, AChairOfAnyKindIsAChair) {
  int chair = Equip(Costume(1, CostumeType::Chair_Attack));
  int cap = Equip(Costume(2, CostumeType::Cap));
  // A chair in use answers for any kind of chair, so asking for Chair_Exp finds the Chair_Attack
  // one. With nothing of the type in use the result is 0.
  EXPECT_EQ(CommonScr::Get_CostumeMyItemKey(CostumeType::Chair_Exp), chair);
  EXPECT_EQ(CommonScr::Get_CostumeMyItemKey(CostumeType::Cap), cap);
  EXPECT_EQ(CommonScr::Get_CostumeMyItemKey(CostumeType::Scarf), 0);
  EXPECT_EQ(CommonScr::Get_CostumeMyItemKey(CostumeType::Parasol_Combo), 0);
  EXPECT_EQ(CommonScr::Get_CostumeType(chair), CostumeType::Chair_Attack);
  EXPECT_EQ(CommonScr::Get_CostumeType(9), CostumeType::None);
}
