#pragma once

#include "kit/game_window.hpp"

// A window in which a chest gives cards: it shakes, fish of light rush into it, and out of a flash
// come the backs of cards, until they turn. Who has seen that often enough turns them with a tap.
// In the layout stand Prefabs/CardChest as "Chest", and "Backs".
class CardChest : public GameWindow {
 public:
  void OpenWindows(bool f_Flg) override;

 protected:
  void Reveal();
  virtual void TurnCards() = 0;
  void FadeBacks();  // where others are dealt in place of them; else they give way at once
  bool Hurried() const { return hurried_; }  // by such a tap

 private:
  Routine IEnumOpenGachEffect();
  void Btn_Hurry();
  void Turn();
  void HideShow();
  RoutineHandle show_;
  bool hurried_ = false;
};
