#pragma once

#include <algorithm>
#include <cstdint>
#include <functional>
#include <limits>
#include <vector>

#include "data/vocabulary.hpp"

// What the player pays with.

struct Price {
  PriceType currency = PriceType::None;
  int64_t amount = 0;
  auto operator<=>(const Price&) const = default;
};

// All that there is to know about a currency.
struct Currency {
  static constexpr int not_sold = -1;
  PriceType type;
  int name;  // a text, as all numbers here
  const char* icon;
  int64_t (*held)();
  void (*add)(int64_t count);  // none for what lies in the bag
  int shortage;                // says that there isn't enough, and asks whether to get more
  int packs = 0;  // the page of the packs that brings more; 0 for the currency shop, or not_sold
};

// Adds to what is held, which stays between nothing and what its field can hold.
template <class Field>
void AddUpTo(Field& held, int64_t count) {
  constexpr int64_t most = std::numeric_limits<Field>::max();
  const int64_t before = std::max<int64_t>(held, 0);
  held = static_cast<Field>(count > most - before ? most : std::max<int64_t>(before + count, 0));
}

namespace CommonScr {

const Currency* FindCurrency(int key);       // none for what is no currency, such as an item
const Currency& CurrencyOf(PriceType type);  // a Failure for what is none
int64_t Held(PriceType currency);            // how much of it the player has

PriceType Lacking(const std::vector<Price>& prices);  // the first that can't be paid, else None
bool Pay(const std::vector<Price>& prices);           // all of them, or nothing
// A deed and its price: both, or neither. One that can't be done any more answers false or fails,
// and costs nothing.
bool PayFor(const std::vector<Price>& prices, const std::function<bool()>& deed);
std::vector<Price> HalfOf(std::vector<Price> prices);  // rounded down

}  // namespace CommonScr
