#pragma once

#include "engine/scene/component.hpp"

class Bar;
class Label;
class Sprite;

// The start scene: shows the title, waits for the terms and a touch, then reads all of the game's
// data behind a loading bar and goes on to the lobby.
class StartMain : public Component {
 public:
  void Created() override;
  void Start() override;
  void Update() override;

  void Btn_Touch();
  void DataLoadingText(int f_Index);
  void Set_LoadingInfo(float f_Index);
  // Notes how far a player of the first level has come, for those who never reach the lobby.
  void LoadingCountSave(int f_LoadCount);
  void LoadingAtItemDelet();

  int LoadCount = 0;  // shown as a percentage

 private:
  void Set_Bi();
  Routine IEnum_Set_Bi();
  Routine IEnum_WaitForFiles();
  bool StopAtFault();  // and says why, where the game can't go on
  Routine Load_GameData();
  Routine IEnum_Cloud();  // the player's game from another device
  Routine IEnum_Web();    // a newer version, blocked players, the server's options

  Ref<Object> Tr_Touch_obj, Tr_DataLaoding_obj, Tr_Title_1_obj, Tr_Title_2_obj;
  Ref<Label> Tr_Title_Version_obj, Tr_InstallText_obj;
  Ref<Label> loading_text_, loading_count_, loading_desc_;
  Ref<Bar> loading_bar_;
  bool TouchFlg = false;
  bool cloud_done_ = false, web_done_ = false;
  float GameDataLoadTime = 0;  // spent with the bar nearly full
};

// The game's name, as the player's country writes it.
class StartBgImg : public Component {
 public:
  void Start() override;
};
