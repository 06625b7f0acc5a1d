#include "fishing_hud/ui_auto_play.hpp"

#include "app_shell/android_toast.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/menu.hpp"

COMPONENT(UI_AutoPlay);  // to be built

void UI_AutoPlay::OpenBtnAuto(bool f_Flg) {
  The<Menu>()->Host().Part("Btn_Auto").Show(f_Flg);
}
void UI_AutoPlay::Btn_Auto() {
  constexpr int not_open_yet = 5213;
  AndroidToast::I().ShowToastMessage(CommonScr::Get_Language_Data(not_open_yet),
                                     ToastLength::Short);
}
void UI_AutoPlay::OpenOptionWindows(bool /*f_Flg*/) {}
bool UI_AutoPlay::Get_AutoItemFlg() const {
  return {};
}
bool UI_AutoPlay::Get_GoldEcoSum50() const {
  return {};
}
