/*
 * Checks Item_Buy, through which currencies and items are both granted and taken, together with
 * the payments built on it. A currency changes an amount that stops at zero, while an item joins a
 * stack in the bag or gets an entry of its own. Many tests restart the game and read the saves
 * back, so they see what was stored and not what is still in memory. A listener records what the
 * screen and the missions are told.
 */
#include "rules/item_buy.hpp"

#include "items_test.hpp"
#include "rules/items.hpp"
#include "rules/missions.hpp"
#include "rules/purse.hpp"

namespace {

constexpr int rod = 7, exp_booster = 701, gold_booster = 702;
constexpr int ten_burnings = 1635, thirty_burnings = 1636, stone = 2615;
constexpr int an_hour = 1524, two_hours = 1525, another_hour = 9001;

class ItemBuy : public ItemsTest {
 protected:
  ItemBuy() { LoadTables(); }

  // The game's own tables come first, and the rows made here are added on top. A restart loses
  // both, so ReadBack calls this again.
  void LoadTables() {
    Data().Load_S_T_Account_Data();
    Data().Load_S_T_Item_Data();
    Data().Load_S_T_FishItem_Data();
    for (int key = 1606; key <= 1624; key++) Item(key, FishItemType::Bait, key);
    Item(another_hour, FishItemType::NormalItem, 70099);
    // Shares its kind and length with an_hour but has another item key, to show that such items
    // stack by what they do.
    Data().S_T_FishItem_Data.Set(70099, {.Key = 70099, .Type = 1, .Value1 = 60});
  }
  void Grant(int item, int64_t count) {
    CommonScr::Item_Buy(PriceType::None, item, count, false, true);
  }
  // The game after a crash: what was saved by now.
  void ReadBack() {
    Restart();
    LoadTables();
    Data().Load_MyProfileData();
    Data().Load_MyChPropertyData();
    Data().Load_MyLocalGameData();
    Data().Load_MyItemData();
  }
};

// What the screen and the missions hear.
struct Witness : Living {
  // Hears only what happens after it is made, so a test creates it once its preparations are done.
  Witness() {
    News::instance->currencies_changed.Reach(*this, &Witness::Refresh);
    News::instance->currency_moved.Reach(*this, &Witness::ShowEffect);
    News::instance->deed_done.Reach(*this, &Witness::Count);
  }
  void Refresh(AmountsBefore before, bool count_up) {
    refreshed++;
    // These are the amounts from before the change, from which the screen can count to the new
    // ones.
    shown = before;
    counts_up = count_up;
  }
  void ShowEffect(PriceType currency, bool spent) { effects.emplace_back(currency, spent); }
  void Count(const Struct_MissionCondition& deed) {
    EXPECT_EQ(deed.Condition_1, 7);
    bought.push_back(deed.Condition_3);
  }
  int refreshed = 0;
  AmountsBefore shown;
  bool counts_up = false;
  std::vector<std::pair<PriceType, bool>> effects;
  std::vector<int> bought;
};

}  // namespace

TEST_F(ItemBuy, EveryCurrencyIsKeptAndNeverFallsBelowNothing) {
  auto amounts = [this] {
    const auto& profile = Data().MyProfileData;
    const auto& learned = Data().MyChPropertyData;
    return std::vector<int64_t>{profile.Gold,           profile.Dia,         profile.Eco,
                                profile.GoldKey,        profile.NorCarbon,   profile.GoldCarbon,
                                profile.EvolutionStone, profile.RedStones(), learned.ItemCount,
                                learned.PointCount};
  };
  // The keys follow the order in which the amounts are listed above, which is why 100008 comes
  // before 100007.
  const int keys[] = {100000, 100001, 100002, 100003, 100004,
                      100005, 100006, 100008, 100007, 200020};
  Data().MyChPropertyData.ItemCount = 0;
  // Each currency gets a different count, so an amount that lands in the wrong place shows up.
  int64_t count = 300;
  for (int key : keys) CommonScr::Item_Buy(CommonScr::Get_PriceType(key), 0, count++, false, true);
  const std::vector<int64_t> granted{300, 301, 302, 303, 304, 305, 306, 307, 308, 309};
  EXPECT_EQ(amounts(), granted);
  ReadBack();
  EXPECT_EQ(amounts(), granted);
  // 500 is more than any of them holds, so each must stop at zero, and the saved amounts must too.
  for (int key : keys) CommonScr::Item_Buy(CommonScr::Get_PriceType(key), 0, -500, false, true);
  ReadBack();
  EXPECT_EQ(amounts(), std::vector<int64_t>(10, 0));
  EXPECT_TRUE(Data().MyItemData.Empty());
}

TEST_F(ItemBuy, PricesArePaidTogetherOrNotAtAll) {
  Data().MyProfileData.NorCarbon = 50;
  Data().MyProfileData.Gold = 1000;
  CommonScr::Item_Buy(PriceType::Mythology, 0, 2, false, true);
  const std::vector<Price> prices{{PriceType::NorCarbon, 40}, {PriceType::Mythology, 2}};
  // The action refuses, so nothing may be paid. The full price is still there for the next line.
  EXPECT_FALSE(CommonScr::PayFor(prices, [] { return false; }));
  EXPECT_TRUE(CommonScr::Pay(prices));
  EXPECT_EQ(CommonScr::Held(PriceType::Mythology), 0);
  Data().MyProfileData.NorCarbon = 50;
  // The carbon would suffice but the other currency is gone, so the whole payment is refused and
  // the 50 stay.
  EXPECT_FALSE(CommonScr::Pay(prices));
  EXPECT_EQ(CommonScr::Lacking(prices), PriceType::Mythology);
  EXPECT_EQ(CommonScr::Held(PriceType::NorCarbon), 50);
  EXPECT_THROW(CommonScr::Held(PriceType::None), Failure) << "never the gold";
}

TEST_F(ItemBuy, AnItemJoinsItsStack) {
  // Different baits can share a stack, but not across every range of keys, and 1612 doesn't even
  // join its own kind. Rods stay single, and boosters join only the same booster.
  struct {
    int held, granted;
    bool joins;
  } cases[] = {{1609, 1607, true},
               {1613, 1618, true},
               {1609, 1613, false},
               {1612, 1612, false},
               {rod, rod, false},
               {exp_booster, exp_booster, true},
               {exp_booster, gold_booster, false},
               {ten_burnings, thirty_burnings, true},
               {an_hour, another_hour, true},
               {an_hour, two_hours, false},
               {MythologyItem, stone, false}};
  for (auto [held, granted, joins] : cases) {
    SCOPED_TRACE(std::to_string(held) + " and " + std::to_string(granted));
    Data().MyItemData.Clear();
    Hold(held, 3).TuringLevel = 2;
    Grant(granted, 5);
    EXPECT_EQ(Data().MyItemData.Count(), joins ? 1u : 2u);
    // The older entry keeps its item key and tuning level. Only its count grows, from 3 to 8.
    const Struct_MyItemData& stack = Data().MyItemData.At(Entry(1));
    EXPECT_EQ(stack.ItemKey, held);
    EXPECT_EQ(stack.TuringLevel, 2);
    EXPECT_EQ(stack.Count, joins ? 8 : 3);
    if (!joins) {
      EXPECT_EQ(Data().MyItemData.At(Entry(2)).Count, 5);
    }
  }
}

TEST_F(ItemBuy, ANewEntryTakesTheFirstFreeKeyAndIsSaved) {
  for (int i = 0; i < 4; i++) Hold(rod);
  // Leaves a gap between two used keys, which the next entry has to fill before the bag grows at
  // its end.
  Data().MyItemData.Remove(Entry(3));
  CommonScr::Item_Buy(PriceType::None, rod, 40, false, true, 7, 8, 12.5f);
  ReadBack();
  const Struct_MyItemData& item = Data().MyItemData.At(Entry(3));
  EXPECT_EQ(item.ItemKey, rod);
  EXPECT_EQ(item.Count, 40);
  EXPECT_EQ(item.TuringLevel, 7);
  // The grade isn't passed in but comes from the item's row.
  EXPECT_EQ(item.GradeLevel, Data().S_T_Item_Data.At(rod).Grade);
  EXPECT_EQ(item.AbilityKind(), 8);
  EXPECT_EQ(item.AbilityStrength(), 12.5f);
}

TEST_F(ItemBuy, WhatIsNotThereCantBeTaken) {
  CommonScr::Item_Buy(PriceType::Mythology, 0, 2, false, true);
  CommonScr::Item_Buy(PriceType::Mythology, 0, -5, false, true);
  EXPECT_EQ(CommonScr::Get_St_Item_MyCount(MythologyItem), 0);
  // Made after the two changes above, so the zero at the end covers only the three calls that must
  // do nothing.
  Witness witness;
  Grant(1607, -1);
  EXPECT_TRUE(Log::Holds("1607"));
  Grant(rod, -1);
  Grant(600, 1);  // there is no such item
  EXPECT_EQ(Data().MyItemData.Count(), 1u);
  EXPECT_EQ(witness.refreshed, 0);
}

TEST_F(ItemBuy, TheScreenAndTheMissionsHearOfIt) {
  Witness witness;
  Data().MyProfileData.Gold = 300;
  CommonScr::Item_Buy(PriceType::Gold, 0, -500, true, true);
  // 500 was asked of 300. The screen still learns the true amount from before.
  EXPECT_EQ(witness.shown.gold, 300);
  EXPECT_TRUE(witness.counts_up);
  CommonScr::Item_Buy(PriceType::Dia, 0, 0, true, false);
  EXPECT_EQ(witness.refreshed, 2);
  // A change of zero refreshes the screen but shows no effect, so only the gold that was spent
  // appears here.
  EXPECT_EQ(witness.effects, (std::vector{std::pair{PriceType::Gold, true}}));

  CommonScr::Item_Buy(PriceType::None, exp_booster, 1, true, true);
  Grant(LuxuryBoxItem, 1);
  EXPECT_EQ(witness.bought, std::vector<int>{6});
  // The mark of the luxury box must have been saved with the purchase, as the lobby reads it after
  // a restart.
  ReadBack();
  EXPECT_EQ(Data().MyLocalGameData.Valum[LuxuryBoxMark], 1)
      << "the lobby doesn't mark the luxury box";
}
