#include "catch_results/ui_result_windows.hpp"

COMPONENT(UI_ResultWindows);  // to be built

void UI_ResultWindows::OpenWindows(bool /*f_Flg*/, bool /*f_MissionFlg*/) {}
void UI_ResultWindows::SetRaidResult(bool /*f_Flg*/) {}
void UI_ResultWindows::OpenTutorial(bool /*f_Flg*/, int /*f_Type*/) {}
void UI_ResultWindows::Set_ResultFishObjView(bool /*f_Flg*/) {}
void UI_ResultWindows::Btn_Sell() {}
void UI_ResultWindows::Btn_Life() {}
void UI_ResultWindows::Btn_Pond() {}
void UI_ResultWindows::Btn_OpenPopupWindows4_Yes() {}
void UI_ResultWindows::Btn_Item() {}
void UI_ResultWindows::Btn_Gacha() {}
void UI_ResultWindows::Btn_FishInfoExit() {}
void UI_ResultWindows::Btn_PopupLevelClose() {}
