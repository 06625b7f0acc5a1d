#pragma once

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"

// The shop for gold, diamonds and eco points. Nobody has built it yet, so that
// The<UI_CoinShopWindows>() is empty.
class UI_CoinShopWindows : public GameWindow {
 public:
  virtual void OpenWindows(bool f_Flg, PriceType f_Type, bool f_EvolutionFlg) = 0;
};
