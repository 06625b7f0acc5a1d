/*
 * Checks refilling and selling a line in gold, diamonds and eco points, with the same row and the
 * same amounts for each currency.
 */
#include "rules/bag_trade.hpp"

#include "items_test.hpp"

namespace {

using namespace CommonScr;

class Trade : public ItemsTest {
 protected:
  Trade() { Data().MyProfileData.Level = 60; }  // past the discounts for beginners
};

}  // namespace

TEST_F(Trade, AThingIsRefilledAndSoldForWhatItsRowNames) {
  constexpr int full = 8, left = 4;
  auto& row = Item(1, FishItemType::Line);
  row.OpeningPrice = 10;
  row.RefundRate = 0.25f;
  row.ClassifiedValue = full;
  for (const PriceType currency : {PriceType::Gold, PriceType::Dia, PriceType::Eco}) {
    row.RCMoneyType = row.SellMoneyType = static_cast<int>(currency);
    const int line = Hold(1, left).Key;
    // Four of eight are missing at 10 each, which costs 40. The full line then sells for 8 * 10 *
    // 0.25 = 20.
    EXPECT_EQ(RepairPrice(line), (Price{currency, 40}));
    EXPECT_TRUE(Repair(line));
    EXPECT_EQ(Data().MyItemData.At(line).Count, full);
    Sell(line);
    EXPECT_EQ(Held(currency), 20);
    EXPECT_FALSE(Data().MyItemData.Holds(line));
  }
}
