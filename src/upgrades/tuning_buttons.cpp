/*
 * Shows the state of an item's tuning on a window's buttons and makes the offer to finish it at
 * once. Both take time and price from the tuning rules.
 */
#include "upgrades/tuning_buttons.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "kit/countdown.hpp"
#include "kit/game_window.hpp"
#include "kit/price_tag.hpp"
#include "rules/tuning.hpp"

bool ShowTuningButtons(Object& groups, int item, std::function<void()> over) {
  const auto left = [item] { return CommonScr::TuningSecondsLeft(item); };
  // Holds groups by reference and goes to the countdown too, so the groups must outlive it.
  const auto show_price = [&groups, item] {
    groups.Part<PriceTag>("Turing/Btn_Complete/Cost")
        .Show(CommonScr::PriceOfFinishing(item).front());
  };
  if (Data().MyItemData.At(item).Turingdata.State != 1) return false;
  ShowOnly(groups, left() > 0 ? "Turing" : "TuringDone");
  show_price();
  groups.Part<Countdown>("Turing/Time").To(left, std::move(over), show_price);
  return true;
}

Offer OfferToFinish(int item) {
  constexpr int for_diamonds = 5128, finish_now = 5011;
  std::vector<Price> prices = CommonScr::PriceOfFinishing(item);
  const bool free = prices.back().amount == 0;  // in its last minutes
  // A price of nothing is left out, and the text no longer speaks of diamonds.
  if (free) prices.pop_back();
  return {.text = CommonScr::Get_Language_Data(free ? finish_now : for_diamonds), .prices = prices};
}
