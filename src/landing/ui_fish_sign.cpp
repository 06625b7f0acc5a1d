/*
 * Shows or hides a picture; each call first stops the last countdown, so a repeated show gets its
 * full time.
 */
#include "landing/ui_fish_sign.hpp"

COMPONENT(UI_FishSign);

void UI_FishSign::Set_Sign(bool f_Flg) {
  hiding_.Stop();
  Part("Windows").Show(f_Flg);
  if (f_Flg) StartRoutine(hiding_, IEnum_Set_Sign());
}

Routine UI_FishSign::IEnum_Set_Sign() {
  co_await Seconds(2);
  Part("Windows").Hide();
}
