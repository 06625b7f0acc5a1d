#pragma once

#include "kit/game_window.hpp"

// The choice between the two contests, and whether a game of them is open now.
class UI_LobbyRally : public GameWindow {
 public:
  void Created() override;
  void Open_LobbyWindows(bool f_Flg);

  static bool CanBePlayed();  // whether the game has contests yet
  // With less than a minute left nobody may enter: in the hunt for the biggest fish at the end of
  // each hour, in the other contest at that of the day's last game.
  static bool Get_BigFish_Time();
  static bool Get_MaxCount_Time();

 private:
  void Set_Windows() override;
  void Set_3DObj_Lobby_Game_Camera();
  void Btn_Exit() { Open_LobbyWindows(false); }
};
