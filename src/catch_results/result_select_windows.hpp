#pragma once

#include "kit/game_window.hpp"

// The treasure box's game: find the card that matches.
class ResultSelectWindows : public GameWindow {
 public:
  void OpenWindows(bool /*f_Flg*/) override {}  // to be built; until then the box stays closed
  void Btn_Card_1();
  void Btn_Card_2();
  void Btn_Card_3();
  void Btn_Card_4();
  void Btn_MsgYes();
  void Btn_Cancel();

  bool CardSettingFlg = false;  // the cards lie there
  bool MessageFlg = false, PopupFlg = false;
};
