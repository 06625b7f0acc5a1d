#pragma once

#include <map>

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"

// The choice between the two contests: a page of their window.
class UI_LobbyRally : public WindowPage {
 public:
  void Created() override;
  void Btn_InBigFish();
  void Btn_InMaxCount();

  // Whether the doors say that a game goes on. In the hunt for the biggest fish it stands still for
  // the last minute of each hour, in the other contest for that of the day.
  static bool Get_BigFish_Time();
  static bool Get_MaxCount_Time();

 private:
  void Set_Windows() override;
  void ShowDoors();
  void Set_Door(Object& door, EnumRallyType type, bool open);
  void Set_3DObj_Lobby_Game_Camera(Object& door, EnumRallyType type);
  std::map<EnumRallyType, int> swimming_;  // the games whose fish do
};
