#pragma once

#include "upgrades/upgrade_done.hpp"

// A tuning is done: what the thing could do before, and what it can do now.
class UI_TuringView : public UpgradeDone {
 public:
  using GameWindow::OpenWindows;
  void OpenWindows(bool f_Flg, int f_Turing_MyItemKey);
};
