#pragma once

#include "kit/game_window.hpp"

// The lucky shop: three cards a month, which stay open once one of them was turned. What they show
// can be claimed as often as one likes.
class UI_LuckShop : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_OpneCard(int card);  // 1 to 3
  void Btn_BuyItem(int card);

 protected:
  void Set_Windows() override;

 private:
  Object& Card(int card) const;
  using GameWindow::Close;
  void Close(int card, bool closed);
  void ShowHint();
  Routine IEnum_Spin(int card);
};
