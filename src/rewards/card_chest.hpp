#pragma once

#include "kit/game_window.hpp"

// A window in which a chest gives cards: it shakes, fish of light rush into it, and out of a flash
// come the backs of cards, until they turn. In the layout stand Prefabs/CardChest as "Chest", and
// "Backs".
class CardChest : public GameWindow {
 public:
  void OpenWindows(bool f_Flg) override;

 protected:
  void Reveal();
  virtual void TurnCards() = 0;  // what is won, is won now

 private:
  Routine IEnumOpenGachEffect();
  void HideShow();
  RoutineHandle show_;
};
