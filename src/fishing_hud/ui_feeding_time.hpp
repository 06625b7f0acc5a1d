#pragma once

#include "kit/game_window.hpp"

// Tells that the fish are hungry now: a banner first, and then a mark in the corner.
class UI_FeedingTime : public GameWindow {
 public:
  void Created() override;
  void Update() override;  // it goes and comes with the strips
  void OpenWindows(bool f_Flg) override;

 private:
  void Set_Feeding();
  void Invoke_Set_Feeding();
};
