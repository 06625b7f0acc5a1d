#include "fishing_hud/ui_auto_play.hpp"

COMPONENT(UI_AutoPlay);  // to be built

void UI_AutoPlay::OpenBtnAuto(bool /*f_Flg*/) {}
void UI_AutoPlay::Btn_Auto() {}
void UI_AutoPlay::OpenOptionWindows(bool /*f_Flg*/) {}
bool UI_AutoPlay::Get_AutoItemFlg() const {
  return {};
}
bool UI_AutoPlay::Get_GoldEcoSum50() const {
  return {};
}
