// To be built.
#include "catch_results/ui_result_windows.hpp"

void UI_ResultWindows::SetFishBook() {}
void UI_ResultWindows::Open_UI_Fish_Info(bool /*f_Flg*/) {
  FishBookPopupFlg = false;
}
void UI_ResultWindows::Btn_FishInfoExit() {}
void UI_ResultWindows::OpenTutorial(bool /*f_Flg*/, int /*f_Type*/) {}
