#include "fishing_hud/ui_corn_windows.hpp"

COMPONENT(UI_CornWindows);  // to be built

void UI_CornWindows::Set_RodProb(bool /*f_MsgFlg*/) {}
void UI_CornWindows::Set_BigFishProb2() {}
float UI_CornWindows::Get_BigFishProb() {
  return {};
}
void UI_CornWindows::Btn_Corn() {}
void UI_CornWindows::Btn_Eco1() {}
void UI_CornWindows::Btn_Eco2() {}
void UI_CornWindows::Btn_Eco3() {}
void UI_CornWindows::Btn_PopupYes() {}
void UI_CornWindows::Btn_ShopExit() {}
