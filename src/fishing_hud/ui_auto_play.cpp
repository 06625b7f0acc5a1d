/*
 * Shows or hides the button of automatic play, which hangs under the Menu's object and so is
 * reached through that host, not this window's.
 */
#include "fishing_hud/ui_auto_play.hpp"

#include "engine/scene/the.hpp"
#include "fishing_scene/menu.hpp"
#include "shops/not_enough.hpp"

COMPONENT(UI_AutoPlay);  // to be built

void UI_AutoPlay::OpenBtnAuto(bool f_Flg) {
  The<Menu>()->Host().Part("Btn_Auto").Show(f_Flg);
}
void UI_AutoPlay::Btn_Auto() {
  SayNotOpenYet();
}
void UI_AutoPlay::OpenOptionWindows(bool /*f_Flg*/) {}
bool UI_AutoPlay::Get_AutoItemFlg() const {
  return {};
}
bool UI_AutoPlay::Get_GoldEcoSum50() const {
  return {};
}
