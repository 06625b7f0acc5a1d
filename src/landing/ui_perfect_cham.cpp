#include "landing/ui_perfect_cham.hpp"

COMPONENT(UI_PerfectCham);  // to be built

float UI_PerfectCham::Get_PerfectMaxTime() const {
  return {};
}
void UI_PerfectCham::Set_AddPerfacChamCount() {}
void UI_PerfectCham::Set_TimeCount(bool /*f_Flg*/, float /*f_MyTime*/) {}
void UI_PerfectCham::Invoke_OpenWindows() {}
void UI_PerfectCham::ClosePerfectChamTime() {}
void UI_PerfectCham::OpenPerfectCham(int /*f_Type*/, bool /*f_CamerBackFlg*/) {}
