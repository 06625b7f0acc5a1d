#pragma once

#include "kit/game_window.hpp"

// All missions: the world's, which follow each other, those of the day, and its special one. Each
// kind is a page, named like its tab.
class UI_MissionWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;

 private:
  void Set_Windows() override;
  std::string page_;
};
