#pragma once

#include <string>

#include "engine/scene/component.hpp"

// The boxes that may stand between a player and the game. All are a panel "Windows" with a "Frame"
// of texts and buttons.

// The account is on the block list: there is no way on from here.
class UI_BlockPlayer : public Component {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg);
  void Btn_Cafe();
  void Btn_Exit();
};

// No network. The game goes on when the player has read it; others wait for LoopFlg to fall.
class UI_GpsMessageBox : public Component {
 public:
  void Created() override;
  void CheckNetWork();
  void OpenWindows(bool f_Flg);
  void Btn_Com() { OpenWindows(false); }
  bool Get_LoopState() const { return LoopFlg; }

  bool LoopFlg = false;
  bool NetWorkFlg = false;
};

// A newer version is out: saves to the cloud, then leads to the store.
class UpdataMessabeBox : public Component {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg);
  void Btn_Com();

 private:
  Routine IEnum_Btn_Com();
  bool leaving_ = false;
};

// Loading takes long: leads to a page that helps.
class LoadingMessageBox : public Component {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg);
  void Btn_GoCafe();
};

// The app that signs players in is missing.
class GoogleplayMsgBox : public Component {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg);
  void Btn_Go();
};
