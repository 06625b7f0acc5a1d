#pragma once

#include "kit/game_window.hpp"

// What is being tuned, from the lobby's menu.
class UI_LobbyTuring : public GameWindow {
 public:
  void Created() override;
  void Btn_Slot(int slot);

 protected:
  void Set_Windows() override;
};
