#pragma once

#include <string>

#include "engine/scene/component.hpp"

// The boxes that may stand between a player and the game. All are a panel "Windows" with a "Frame"
// of texts and buttons.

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
