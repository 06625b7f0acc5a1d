#pragma once

#include <map>
#include <string>
#include <vector>

#include "rules/card_draws.hpp"

// What a player can make of what: the shops, the workshop, the draws and the sale of things, by the
// game's own rules and at the level of the player at hand. Things and currencies go by their keys
// in rewards; a thing counts as one, with all its uses.
using Amounts = std::map<int, double>;

struct Trade {
  std::string name;
  Amounts takes, gives;
  bool no_way = false;  // to what it gives: that is the mean of many draws, or gold that is spared
};
std::vector<Trade> AllTrades();
std::string NameOf(const CardOffer& draw);  // of the trade that is this draw

// The least that it takes to come to each thing, where these are what everything is paid with in
// the end. What nothing leads to is missing, and no draw counts as a way.
Amounts Costs(const std::vector<Trade>& trades, Amounts paid_with);

// The items that no trade, reward, pack or draw gives, at any level.
std::vector<int> NeverGiven();
