#pragma once

#include "upgrades/upgrade_done.hpp"

// The ways to make a thing out of others.
enum class UprgaedItemMode { None, Make, Evolution, Synthesis };

// A new thing was made, and waits in the mail: what it can do.
class UI_MakeView : public UpgradeDone {
 public:
  using GameWindow::OpenWindows;
  void OpenWindows(bool f_Flg, int f_StItem, UprgaedItemMode f_Mode);
};
