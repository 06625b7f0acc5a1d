#pragma once

#include "kit/game_window.hpp"

// The raid's five steps, and the way to the first one that isn't won yet.
class UI_LobbyBigFishRaid : public GameWindow {
 public:
  void Created() override;
  void Btn_InGame();
  void GoToRaid();
  void Btn_Exit();

  static int Get_LobbyRaidFish();  // the fish of the step that the player is at; 0 for none

 private:
  void Set_Windows() override;
  void Set_Prefab(Object& row, int step);

  int RaidStep = 0;  // to play next
};
