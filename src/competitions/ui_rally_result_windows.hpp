#pragma once

#include "kit/game_window.hpp"

// The end of a rally's round, at the water. The prize waits in the lobby, until the game is over.
class UI_RallyResultWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Result_Reward();

 private:
  void Set_Windows() override;
};
