// A big fish brings a card: the whole window makes room for it.
#include "catch_results/ui_result_gacha.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "engine/scene/the.hpp"

void UI_ResultWindows::Btn_Gacha() {
  if (!Part("BtnGacha").Shown()) return;  // one card a fish
  Part("BtnGacha").Hide();
  MakeRoom(true);
  The<UI_ResultGacha>()->OpenWindows(true);
}

void UI_ResultWindows::MakeRoom(bool f_Flg) {
  if (!OpenFlg) return;
  Ground().Show(!f_Flg);
  Set_ResultFishObjView(!f_Flg);
}
