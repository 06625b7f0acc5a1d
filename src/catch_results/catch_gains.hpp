#pragma once

#include "catch_results/reward_draws.hpp"
#include "rules/catch_worth.hpp"

// What landing a fish has brought. All of it is the player's by now and saved; the show only tells
// it, and the counters keep it back until then.
struct CatchGains {
  CatchWorth::Terms terms;
  int landing_gold = 0;
  bool new_level = false;
  bool guide_over = false;  // from this level on nothing shows how to land a fish
  bool new_in_book = false;
  bool leads_contest = false;
  std::optional<CatchWorth::Records> records;  // none where a catch stands for itself
  int record_gold = 0;
  int combo_hits = 0, combo_gold = 0;
  RewardDraws::Card big_fish;  // the card that a big one brings
  RewardDraws::Card find;      // what hung on the hook besides
};

// Books all that a landed fish brings but the fish itself, which the player may then sell. Its
// experience grows by the holder's part.
CatchGains SettleCatch(Struct_Fish& fish);
