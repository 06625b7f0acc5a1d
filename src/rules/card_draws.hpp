#pragma once

#include <array>
#include <vector>

#include "rules/draws.hpp"
#include "rules/purse.hpp"

// Card draws: for diamonds or gold keys, and one a day for nothing. What is drawn is the player's
// at once, by mail; each paid draw also fills the bonus box a little.

enum class GachaType { None, One, Two, Five, KeyFive };  // Two is the free one, Five brings six
using Cards = std::vector<Struct_GachaItemData>;

struct CardOffer {
  GachaType kind;
  Price price;
  int points;  // for the bonus box
};

namespace CommonScr {

std::array<CardOffer, 4> CardOffers();  // 5+1 and 1 for diamonds, 5 and 1 for gold keys
CardOffer SecondFreeDraw();             // another one like the day's free one, once after it

// What a draw brings at the player's level. Nobody has it yet. It fails where the tables lack
// something that was drawn.
Cards CreateResultCardData(GachaType f_Type);
Cards CardsFor(const CardOffer& offer);  // a bought free draw has a better second card

// These give the player what they draw, and save it. They take no price: who calls them does.
Cards DrawCards(const CardOffer& offer);
Cards DrawFreeCards();  // the next ones are free tomorrow

}  // namespace CommonScr
