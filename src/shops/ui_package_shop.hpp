#pragma once

#include "kit/game_window.hpp"

// Free packs of goods, a page of the bag's window with tabs of its own. What is taken comes by
// mail.
class UI_PackageShop : public WindowPage {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_ClickEvent(int f_Tab);  // 1 to 5, or 7
  void Btn_BuyPackage(int f_Key);
  int TabMode = 1;

 private:
  void Set_UI_ItemInfo_List();
  void Set_UI_ItemInfo_Info(Object& card, int place, int key);
};
