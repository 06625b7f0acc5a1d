#pragma once

#include <vector>

#include "data/vocabulary.hpp"
#include "engine/scene/signal.hpp"

class GameWindow;
class Hold;

// What windows tell each other and the scene that they lie over.
struct SceneNews {
  static inline SceneNews* instance = nullptr;
  SceneNews() { instance = this; }
  ~SceneNews() { instance = nullptr; }
  SceneNews(const SceneNews&) = delete;

  Signal<bool> widgets_shown;  // the scene's own; all of them go beneath some windows

  // By who lacks something: see OpenShopFor.
  Signal<PriceType> currency_wanted;  // in the currency shop
  Signal<int> packs_wanted;           // on this page of the packs

  std::vector<Ref<GameWindow>> menus;  // those that hold the play while they are open

  // What holds the play, see hold.hpp.
  std::vector<const Hold*> holds;
  int shows_over_pause = 0;
  double let_go = -1;  // when the last one did, in real seconds

  // The last button that was pressed in any of them.
  struct Tap {
    Ref<Object> button;
    Vec2 place;
    double seconds = -1;
  };
  Tap last_tap;
};
