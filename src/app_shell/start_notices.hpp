#pragma once

#include "kit/game_window.hpp"

// The boxes that may stand between a player and the game.

// The account is on the block list: there is no way on from here.
class UI_BlockPlayer : public GameWindow {
 public:
  void Created() override;
  void Btn_Cafe();
  void Btn_Exit();

 protected:
  void Set_Windows() override;
};

// No network. The game goes on when the player has read it.
class UI_GpsMessageBox : public GameWindow {
 public:
  void Created() override;
  void CheckNetWork();
  void Btn_Com() { OpenWindows(false); }
  bool Get_LoopState() const { return OpenFlg; }

  bool NetWorkFlg = false;
};

// A newer version is out: saves to the cloud, then leads to the store.
class UpdataMessabeBox : public GameWindow {
 public:
  void Created() override;
  void Btn_Com();

 protected:
  void Set_Windows() override;

 private:
  Routine IEnum_Btn_Com();
  bool leaving_ = false;
};

// Loading takes long: leads to a page that helps.
class LoadingMessageBox : public GameWindow {
 public:
  void Created() override;
  void Btn_GoCafe();
};

// The app that signs players in is missing.
class GoogleplayMsgBox : public GameWindow {
 public:
  void Created() override;
  void Btn_Go();

 protected:
  void Set_Windows() override;
};
