/*
 * Lets the counters lag behind the purse: gains made while a KeepBack lives pile up in
 * News::untold, Shown subtracts them, and TellEarned and TellAll release them through ShowChange.
 * Call these two once the last KeepBack is gone, or ShowChange puts the amount back.
 */
#include "rules/counters.hpp"

#include <algorithm>

KeepBack::KeepBack() {
  News::instance->kept_back_by++;
}

KeepBack::~KeepBack() {
  News::instance->kept_back_by--;
}

void CommonScr::TellEarned(Price earned) {
  int64_t& untold = News::instance->untold[earned.currency];
  const int64_t told = std::min(earned.amount, untold);
  if (told <= 0) return;
  // Read before untold shrinks, so that it holds the old state of the counter.
  const AmountsBefore before = CounterOf(earned.currency);
  untold -= told;
  ShowChange(earned.currency, told, before, true);
}

void CommonScr::TellAll() {
  // Loops over a copy, as TellEarned changes the amounts.
  for (auto [currency, amount] : std::map(News::instance->untold)) TellEarned({currency, amount});
}

int64_t CommonScr::Shown(PriceType currency) {
  const auto& untold = News::instance->untold;
  const auto kept_back = untold.find(currency);
  const int64_t held = Held(currency);
  // Spending can leave less than is kept back: 30 held with 50 untold shows 0.
  return kept_back == untold.end() ? held : std::max<int64_t>(held - kept_back->second, 0);
}

AmountsBefore CommonScr::CounterOf(PriceType currency) {
  switch (currency) {
    case PriceType::Gold:
      return {.gold = Shown(currency)};
    case PriceType::Dia:
      return {.dia = Shown(currency)};
    case PriceType::Eco:
      return {.eco = Shown(currency)};
    default:
      return {};
  }
}

void CommonScr::ShowChange(PriceType currency, int64_t count, const AmountsBefore& before,
                           bool run) {
  News& news = *News::instance;
  // Only gains wait; a spent amount is negative and passes on.
  if (news.kept_back_by > 0 && count > 0 && FindCurrency(static_cast<int>(currency))) {
    news.untold[currency] += count;
    return;
  }
  const bool on_screen = currency >= PriceType::Gold && currency <= PriceType::Eco;
  if (on_screen && count != 0) news.currency_moved.Tell(currency, count < 0);
  news.currencies_changed.Tell(before, run);
}
