#pragma once

#include "kit/game_window.hpp"

// What the next level of tuning brings to a thing of the bag, what it costs and how long it takes.
class UI_MyBagTuring : public GameWindow {
 public:
  void Created() override;
  using GameWindow::OpenWindows;
  // Who opens it for an item hears when its tuning has begun, or is done already.
  void OpenWindows(int bag_key, std::function<void()> begun, std::function<void()> done);
  void Btn_StartTuring();
  void Btn_Complete();

 protected:
  void Set_Windows() override;

 private:
  void ShowPriceOfFinishing();

  int Turing_MyItemKey = 0;
  std::function<void()> begun_, done_;
};
