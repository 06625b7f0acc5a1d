#pragma once

#include "kit/game_window.hpp"

// Asks a player whose game in the cloud can't be read whether to go on without it. The game stands
// still until they answer. DataTable::MessageBox shows it.
class DataErrorBox : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Msg_Yes();
  void Btn_Msg_No();

 protected:
  void Set_Windows() override;

 private:
  Hold time_hold_;
};
