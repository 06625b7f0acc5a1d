#pragma once

#include "kit/game_window.hpp"

// Luxury boxes, with two ways to open them. Who lacks something learns nothing from a tap: what it
// takes and what there is stand beside the buttons.
class UI_LuxuryBoxWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void OpenPage(const std::string& page);  // "Box", "Keys" or "Cards", which takes all the room

  void Btn_LuxuryBoxOpen();
  void Btn_LuxuryBoxOpen_10();  // for ten times the keys

 protected:
  void Set_Windows() override;
};
