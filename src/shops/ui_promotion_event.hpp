#pragma once

#include "kit/game_window.hpp"

// Two of ten offers, drawn each time, that lead to a shop or a window of the lobby. So far only
// developers open it.
class UI_PromotionEvent : public GameWindow {
 public:
  void Created() override;
  void Update() override;
  void OpenWindows(bool f_Flg) override;  // it stays closed

  bool CheckPromotion() const;  // there is one, and the player hasn't put it off
  void Set_OpenRandEvent();
  void Btn_Check();
  void Btn_Exit();
  bool CheckFlg = false;  // not again today

 private:
  void Follow(int banner);
};
