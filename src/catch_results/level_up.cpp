// To be built.
#include "catch_results/ui_result_windows.hpp"

void UI_ResultWindows::PopupLevelWindows(bool /*f_Flg*/, int /*f_Level*/) {
  PopupLevelWindowsFlg = LevelUpFlg = false;
}
void UI_ResultWindows::Btn_PopupLevelClose() {}
