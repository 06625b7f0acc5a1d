#pragma once

#include "rules/news.hpp"
#include "rules/purse.hpp"

// What the player earns is his and saved in one moment, however long the show takes that tells it.
// While one of these lives, the counters keep back what is earned:
//
//   { const KeepBack untold; Settle(); }
//   …
//   CommonScr::TellEarned({PriceType::Gold, 100});  // now the counter runs up, with its sound
//   …
//   CommonScr::TellAll();  // whatever became of the show
//
// What is spent meanwhile shows at once.
class KeepBack {
 public:
  KeepBack();
  ~KeepBack();
  KeepBack(const KeepBack&) = delete;
};

namespace CommonScr {

void TellEarned(Price earned);  // no more than is kept back
void TellAll();
int64_t Shown(PriceType currency);  // what is held, without what is still to be told

// For Item_Buy: what a currency's counter shows, and that the player now has so much more.
AmountsBefore CounterOf(PriceType currency);
void ShowChange(PriceType currency, int64_t count, const AmountsBefore& before, bool run);

}  // namespace CommonScr
