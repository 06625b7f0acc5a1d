#pragma once

#include "kit/game_window.hpp"
#include "landing/struct_fish.hpp"

// What a catch brings: its photo and records, gold and experience, a level gained; then the player
// sells it, releases it or keeps it in a pond.
class UI_ResultWindows : public GameWindow {
 public:
  // Closing counts the catch for the missions, if f_MissionFlg says so.
  void OpenWindows(bool f_Flg, bool f_MissionFlg);
  void SetRaidResult(bool f_Flg);  // whether the raid's fish was landed
  void OpenTutorial(bool f_Flg, int f_Type);
  void Set_ResultFishObjView(bool f_Flg);  // hides the fish while something lies over it

  void Btn_Sell();
  void Btn_Life();  // releases it
  void Btn_Pond();
  void Btn_OpenPopupWindows4_Yes();  // yes, sell it, or release it
  void Btn_Item();                   // opens the treasure box
  void Btn_Gacha();                  // the card of a big fish
  void Btn_FishInfoExit();
  void Btn_PopupLevelClose();

  Struct_Fish Fish_Data;
  bool SetWindowsWaitFlg = false;  // it still shows something; the choices wait
  bool LevelUpFlg = false, PopupLevelWindowsFlg = false;
  bool FishBookFlg = false, FishBookPopupFlg = false;
  int EnergyCount = 0, EnergyMaxCount = 0;  // the treasure box is open when it is full
};
