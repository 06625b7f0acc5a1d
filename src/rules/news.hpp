#pragma once

#include <cstdint>
#include <map>

#include "data/vocabulary.hpp"
#include "engine/scene/signal.hpp"

struct Struct_MissionCondition;

// What the currencies' counters showed before a change; 0 for those that show the new amount at
// once.
struct AmountsBefore {
  int64_t gold = 0, dia = 0, eco = 0;
};

// What happens by the rules, for everybody who wants to hear it:
//
//   News::instance->badges_changed.Reach(*this, &Lobby_UI_Menu::AlarmPoint);
struct News {
  static inline News* instance = nullptr;
  News() { instance = this; }
  ~News() { instance = nullptr; }
  News(const News&) = delete;

  Signal<AmountsBefore, bool> currencies_changed;  // whether the counters run to the new amounts
  Signal<PriceType, bool> currency_moved;          // whether it was spent, and not earned
  Signal<> badges_changed;                         // of the lobby's menu and of the bag
  Signal<Struct_MissionCondition> deed_done;       // by the player
  Signal<> missions_changed;                       // how far they are, or which is at hand
  Signal<bool> raid_changed;                       // whether one can be played
  Signal<> game_changed;                           // so much that it is worth a cloud save

  // What is earned, and still to be told by a show; see counters.hpp.
  std::map<PriceType, int64_t> untold;
  int kept_back_by = 0;
};
