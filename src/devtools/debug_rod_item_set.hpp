#pragma once

#include "kit/game_window.hpp"

// What the twelve rod sets name: each rod of the rack with all that hangs on it.
class Debug_RodItemSet : public GameWindow {
 public:
  void Created() override;
  void Btn_Refresh() { Set_Windows(); }

 private:
  void Set_Windows() override;
  static void Set_RodItem(Object& row, int place);
};
