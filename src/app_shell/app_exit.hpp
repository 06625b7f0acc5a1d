#pragma once

#include "kit/game_window.hpp"

// Asks whether to leave the game. The back key opens it.
class AppExit : public GameWindow {
 public:
  void Created() override;
  void Btn_Yes();
  void Btn_No() { OpenWindows(false); }
  Routine IEnumBtn_Yes();  // leaves when the cloud has the player's last changes

  bool AppExit_QuitFlg = false;  // the cloud's service is done with the last save

 private:
  void Set_Windows() override;
};
