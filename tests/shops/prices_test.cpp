/*
 * Checks the rules that state prices against the tables they read. The test loads all data,
 * overwrites the fields that hold prices with distinct numbers, then compares each rule's currency
 * and amount with the number written. A rule that reads a neighbour's field therefore fails by
 * showing the wrong number.
 */
#include "rules/luxury_box.hpp"

#include "game_test.hpp"
#include "rules/card_draws.hpp"
#include "rules/goods.hpp"
#include "rules/ponds.hpp"

// In numbers of their own, so that none can stand in for another.
TEST_F(GameTest, EachThingIsPaidWithWhatTheTablesState) {
  using enum PriceType;
  LoadEverything();
  constexpr int rod = 1, bait = 801, cap = 901;
  auto& items = Data().S_T_Item_Data;
  items.At(rod).PriceType = Index_Eco;
  items.At(rod).PriceCriterion = 11;
  items.At(bait).PriceType = Index_Dia;
  items.At(bait).PriceCriterion = 12;
  // Only the amount is set here; that the cap is paid in Gold comes from the loaded table.
  items.At(cap).PriceCriterion = 13;
  auto& info = Data().S_T_PlayInfo_Data;
  info.GachaDia_Six = 21;
  info.GachaDia_One = 22;
  info.GachaGoldkey_One = 23;
  // Luxury keys cost two currencies at once, each times the count: five keys are 5 × 3 = 15
  // GoldKey and 5 × 4 = 20 GoldCarbon.
  info.LuxuryGoldKey = 3;
  info.LuxuryGoldCabon = 4;
  info.Pond_Fish_FeedingDia_1 = 31;
  info.Pond_Fish_FeedingGold_2 = 32;
  info.Pond_Fish_FeedingGold_3 = 33;

  const auto cards = CommonScr::CardOffers();
  const struct {
    std::vector<Price> asked, stated;
  } prices[] = {{{CommonScr::GoodsPrice(rod)}, {{Eco, 11}}},
                {{CommonScr::GoodsPrice(bait)}, {{Dia, 12}}},
                {{CommonScr::GoodsPrice(cap)}, {{Gold, 13}}},
                {{cards[0].price}, {{Dia, 21}}},
                {{cards[1].price}, {{Dia, 22}}},
                {{cards[2].price}, {{GoldKey, 5}}},
                {{cards[3].price}, {{GoldKey, 23}}},
                {CommonScr::PriceOfLuxuryKeys(5), {{GoldKey, 15}, {GoldCarbon, 20}}},
                {{CommonScr::PriceOfFood(CommonScr::PondFood::Feast)}, {{Dia, 31}}},
                {{CommonScr::PriceOfFood(CommonScr::PondFood::Snack)}, {{Gold, 32}}},
                {{CommonScr::PriceOfFood(CommonScr::PondFood::Meal)}, {{Gold, 33}}}};
  for (const auto& [asked, stated] : prices)
    EXPECT_EQ(asked, stated) << int(stated[0].currency) << ": " << stated[0].amount;
}
