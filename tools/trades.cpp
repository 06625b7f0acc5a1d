/*
 * Lists what can be exchanged for what, as trades with amounts taken and given, and works out from
 * them what things cost. AllTrades asks the game's own rules for goods and prices at the level in
 * Profile(). Costs carries known costs along those trades and keeps the cheapest way to each
 * thing, while NeverGiven joins the trades with the free gifts to find items without a source.
 * Items and currencies share one set of keys in Amounts. Some prices are found by putting a thing
 * in the player's bag, so AllTrades wipes Data().MyItemData and leaves it empty.
 */
#include "trades.hpp"

#include <functional>
#include <set>

#include "data/data_table.hpp"
#include "rules/bag_trade.hpp"
#include "rules/card_draws.hpp"
#include "rules/costs.hpp"
#include "rules/crafting.hpp"
#include "rules/currency_goods.hpp"
#include "rules/evolution.hpp"
#include "rules/goods.hpp"
#include "rules/packs.hpp"
#include "rules/tuning.hpp"

namespace {

// Prices in the same currency add up, and one of zero or less leaves no entry. A free thing
// therefore yields an empty map, which Shops tests for.
Amounts Sum(const std::vector<Price>& prices) {
  Amounts sum;
  for (const Price& price : prices)
    if (price.amount > 0) sum[static_cast<int>(price.currency)] += double(price.amount);
  return sum;
}

std::string NameOf(int item) {
  return "item " + std::to_string(item);
}

// A new one in an empty bag, by its key there.
int InTheBag(int item, int tuning = 0) {
  // The key is 1 each time, so a key kept from an earlier call now means the newest thing.
  Data().MyItemData.Clear();
  const int uses = Data().S_T_Item_Data.At(item).ClassifiedValue;
  Data().MyItemData.Set(1, {.Key = 1, .ItemKey = item, .TuringLevel = tuning, .Count = uses});
  return 1;
}

void Shops(std::vector<Trade>& trades) {
  // Costumes are asked for with types 1, 3, 5 and 7, the other shelves just once per grade.
  for (MyBagMode shelf :
       {MyBagMode::Rod, MyBagMode::Bait, MyBagMode::Props, MyBagMode::Booster, MyBagMode::Costume})
    for (int grade = 1; grade <= special_goods; grade++)
      for (int pair = 1; pair <= (shelf == MyBagMode::Costume ? 7 : 1); pair += 2)
        for (int item :
             CommonScr::GoodsOnSale(Profile().Level, shelf, grade, static_cast<CostumeType>(pair)))
          trades.push_back(
              {"shop: " + NameOf(item), Sum({CommonScr::GoodsPrice(item)}), {{item, 1}}});
  for (int page = 1; page <= static_cast<int>(CoinMode::Random); page++)
    for (int key : CommonScr::CurrencyGoodsOn(static_cast<CoinMode>(page))) {
      const Struct_CoinShop& row = Data().S_T_CoinShop_Data.At(key);
      const Amounts price = Sum(CommonScr::PricesOf(row));
      // With nothing to pay, Costs would put these goods at 0 and cheapen whatever they lead to.
      // Gifts lists them instead.
      if (!price.empty())
        trades.push_back({"currency shop " + std::to_string(key),
                          price,
                          {{CommonScr::ItemOf(row), static_cast<double>(row.ItemCount)}}});
    }
}

// How many times its price an evolution takes in the end, for somebody whom nothing helps with it.
// A failure costs half of it and raises the chance.
double PricesOfAnEvolution() {
  constexpr double never = 15, always = 100;
  const Struct_S_T_PlayInfo& info = Data().S_T_PlayInfo_Data;
  double prices = 1, still_fails = 1;
  // The success is paid in full, and each failure adds half a price times the probability of
  // getting that far. A chance of 49 succeeds with (49 - 15) / 85 = 0.4, so the first failure adds
  // 0.6 / 2 = 0.3. If the next chance is 66, it fails with 0.4 and adds 0.6 * 0.4 / 2 = 0.12. The
  // step has to be positive, or the loop would not reach 100.
  for (int chance = info.EvolutionPoint; chance < always; chance += info.EvolutionAddPoint) {
    still_fails *= 1 - (chance - never) / (always - never);
    prices += still_fails / 2;
  }
  return prices;
}

void Workshop(std::vector<Trade>& trades) {
  for (const auto& [key, recipe] : Data().MyMakeItem)
    if (CommonScr::IsOfferedRecipe(key))
      trades.push_back({"crafting: " + NameOf(recipe.ItemKey),
                        Sum(CommonScr::PriceOfCrafting(key)),
                        {{recipe.ItemKey, 1}}});
  const double prices = PricesOfAnEvolution();
  for (const auto& [key, row] : Data().S_T_Evolution_Data) {
    Amounts takes = Sum(CommonScr::PriceOfEvolution(row.StItemKey));
    for (auto& [currency, amount] : takes) amount *= prices;
    // Set after the scaling, so failures raise the currencies but not the number of things given
    // up.
    takes[row.StItemKey] = row.Count;
    // Market::Evolution finds these trades by the word that the name starts with.
    trades.push_back({"evolution: " + NameOf(row.TargetItem), takes, {{row.TargetItem, 1}}});
  }
}

// Clothes are tuned for gold, or at once for diamonds alone.
void Tailor(std::vector<Trade>& trades) {
  for (const auto& [item, row] : Data().S_T_Item_Data) {
    if (row.Type != static_cast<int>(FishItemType::Costume) ||
        Data().S_T_Costume_Data.At(row.ItemKey).NeedUserLevel > Profile().Level)
      continue;
    const int key = InTheBag(item);
    // The gold price of tuning stands as what the diamonds give. The last field, no_way, keeps
    // Costs from taking this for a source of gold.
    trades.push_back({"tuning of " + NameOf(item), Sum(CommonScr::PriceOfFinishing(key)),
                      Sum({CommonScr::PriceOfTuning(key)}), true});
  }
}

// Sold, filled up again, and broken down, new or tuned all the way.
void Leftovers(std::vector<Trade>& trades) {
  for (const auto& [item, row] : Data().S_T_Item_Data) {
    const int key = InTheBag(item);
    const Price sale = CommonScr::SalePrice(key);
    if (sale.amount > 0) trades.push_back({"sale: " + NameOf(item), {{item, 1}}, Sum({sale})});
    if (sale.amount > 0 && row.Type != static_cast<int>(FishItemType::Booster)) {
      // Emptied first, so that the repair price is for a complete refill. The used-up thing itself
      // is not counted among what the trade takes.
      Data().MyItemData.At(key).Count = 0;
      trades.push_back(
          {"repair and sale: " + NameOf(item), Sum({CommonScr::RepairPrice(key)}), Sum({sale})});
    }
    if (row.Type != static_cast<int>(FishItemType::Rod)) continue;
    Amounts takes{{item, 1}};
    // Gold piles up in takes from round to round: the trade for tuning 2 takes the rod and the
    // prices of the steps from 0 and from 1. The price is added after the trade is stored, so it
    // counts for the next round only.
    for (int tuning = 0; tuning <= CommonScr::highest_tuning; tuning++) {
      const auto carbon = CommonScr::CarbonOf(InTheBag(item, tuning));
      trades.push_back(
          {"breaking down: " + NameOf(item), takes,
           Sum({{PriceType::NorCarbon, carbon.normal}, {PriceType::GoldCarbon, carbon.gold}})});
      takes[Index_Gold] += double(CommonScr::PriceOfTuning(key).amount);
    }
  }
  Data().MyItemData.Clear();
}

using Draw = std::function<Cards()>;
// Estimates by sampling what one draw gives on average. A card below Index_Gold counts as one
// piece whatever its Count; from there on Count is an amount. A card of 500 that turns up in 40 of
// the 2000 draws comes to 40 * 500 / 2000 = 10.
Amounts MeanOf(const Draw& draw) {
  constexpr int draws = 2000;
  Amounts sum;
  for (int i = 0; i < draws; i++)
    for (const auto& card : draw())
      sum[card.ItemKey] += (card.ItemKey < Index_Gold ? 1.0 : card.Count) / draws;
  return sum;
}

void Draws(std::vector<Trade>& trades) {
  const auto add = [&trades](const CardOffer& offer) {
    // Costs skips draws because of no_way, but NeverGiven still counts what they give.
    trades.push_back({NameOf(offer), Sum({offer.price}),
                      MeanOf([&] { return CommonScr::CardsFor(offer); }), true});
  };
  for (const CardOffer& offer : CommonScr::CardOffers()) add(offer);
  add(CommonScr::SecondFreeDraw());
}

// For nothing, at any level.
std::set<int> Gifts() {
  const DataTable& data = Data();
  std::set<int> gifts{data.S_T_PlayInfo_Data.DailyEvetItemKey};
  const auto drawn = [&](KeyRange keys) {
    for (int key = keys.Start; key <= keys.End; key++)
      if (const auto* card = data.S_T_GachaItem_Data.Find(key)) gifts.insert(card->ItemTabelKey);
  };
  for (const auto& [key, row] : data.S_T_Exp_Data) gifts.insert(row.ItemKey);
  for (const auto* missions :
       {&data.S_T_MissionDay, &data.S_T_MissionSpecial, &data.MyMissionWorld})
    for (const auto& [key, mission] : *missions) gifts.insert(mission.Rwd_Item);
  for (const auto& [key, list] : data.MyAchievement)
    for (const auto& step : list.Ach) gifts.insert(step.RewardType);
  for (const auto& [key, row] : data.MyFishBook) gifts.insert(row.RwdIdx);
  for (const auto& [key, pack] : data.S_T_Package_Data)
    if (pack.OpenFlg == 1)
      for (const auto& goods : pack.Goods) gifts.insert(goods.Key);
  for (const auto& [key, reward] : data.S_T_RaidRewardItem) gifts.insert(reward.ItemKey);
  for (const auto* rallies : {&data.S_T_Rally_BigFish_Data, &data.S_T_Rally_MaxCount_Data})
    for (const auto& [key, rally] : *rallies)
      for (const auto& tier : rally.Tier)
        for (const auto& reward : tier.Reward_Item) gifts.insert(reward.Type);
  for (const auto& [key, row] : data.S_T_GachaProd_Data)
    for (const auto& range : row.Range) drawn(range.GachaItem);
  for (const auto& [key, row] : data.S_T_LuxuryBoxProb_Data)
    for (const auto& range : row.Range) drawn(range.GachaItem);
  for (const auto& [key, row] : data.S_T_PondGachaProb_Data)
    for (const auto& range : row.Range) drawn(range.GachaItem);
  for (const auto& [key, row] : data.S_T_ResultItemBox_Data)
    for (KeyRange keys : row.Item) drawn(keys);
  for (const auto& [key, row] : data.S_T_CoinShop_Data)
    if (CommonScr::PricesOf(row).empty()) gifts.insert(CommonScr::ItemOf(row));
  for (const auto& [key, row] : data.S_T_EventShop_Data) gifts.insert(row.ItemIndex);
  for (const auto& [key, row] : data.S_T_Synthesis) gifts.insert(row.Make_St_ItemKey);
  return gifts;
}

}  // namespace

// Market looks a draw up by this very text, so it has to be the name that Draws stores. Offers
// with equal amount and currency would share it.
std::string NameOf(const CardOffer& draw) {
  return "card draw for " + std::to_string(draw.price.amount) + " of " +
         std::to_string(static_cast<int>(draw.price.currency));
}

std::vector<Trade> AllTrades() {
  std::vector<Trade> trades;
  Shops(trades);
  Workshop(trades);
  Tailor(trades);
  Leftovers(trades);
  Draws(trades);
  return trades;
}

// The argument is a copy that starts with the known costs and grows into the result. Things that
// cannot be reached from these are absent from it, not 0.
Amounts Costs(const std::vector<Trade>& trades, Amounts paid_with) {
  Amounts& costs = paid_with;
  const auto cost_of = [&](const Trade& trade) -> std::optional<double> {
    double sum = 0;
    for (const auto& [key, count] : trade.takes) {
      const auto cost = costs.find(key);
      // One unknown ingredient leaves the entire trade without a cost for now; a later step may
      // supply it.
      if (cost == costs.end()) return {};
      sum += count * cost->second;
    }
    return sum;
  };
  constexpr int most_steps = 12;  // from one thing to another; a circle that gains would never end
  // Costs change in place, so a single step can follow several trades if they stand in the right
  // order.
  for (int step = 0; step < most_steps; step++)
    for (const Trade& trade : trades) {
      const auto cost = cost_of(trade);
      if (!cost || trade.no_way) continue;
      for (const auto& [key, count] : trade.gives) {
        // Each thing given is charged with the whole cost of the trade, and only a cheaper way
        // replaces a known one. A trade that costs 100 and gives 4 lowers a thing from 60 to 25.
        // Currencies passed in can get cheaper in the same way.
        const auto known = costs.try_emplace(key, *cost / count).first;
        known->second = std::min(known->second, *cost / count);
      }
    }
  return costs;
}

std::vector<int> NeverGiven() {
  // The same hours twice, carp bread for the host's events, and what shows the raid's buffs.
  constexpr KeyRange elsewhere[] = {{70007, 70012}, {80001, 80001}, {80011, 80016}};
  std::set<int> kinds;  // an item may come in several sizes
  const auto given = [&](int item) {
    // Keys that are not in the item table, such as those of currencies, are dropped here.
    if (const auto* row = Data().S_T_Item_Data.Find(item)) kinds.insert(row->ItemKey);
  };
  for (int item : Gifts()) given(item);
  // Samples levels 1, 18, 35 and so on, since shops and clothes depend on the level. The profile
  // stays at the last one tried.
  for (int level = 1; level <= Data().S_T_PlayInfo_Data.PlayMaxLevel; level += 17) {
    Profile().Level = level;
    for (const Trade& trade : AllTrades())
      for (const auto& [item, count] : trade.gives) given(item);
  }
  std::vector<int> missing;
  for (const auto& [key, item] : Data().S_T_Item_Data) {
    // Compares the ItemKey, as kinds does, while the list returned holds the keys of the item
    // table.
    const auto holds = [&item](KeyRange keys) { return keys.Holds(item.ItemKey); };
    if (!kinds.contains(item.ItemKey) && std::ranges::none_of(elsewhere, holds))
      missing.push_back(key);
  }
  return missing;
}
