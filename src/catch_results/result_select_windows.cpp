#include "catch_results/result_select_windows.hpp"

COMPONENT(ResultSelectWindows);  // to be built

void ResultSelectWindows::Btn_Card_1() {}
void ResultSelectWindows::Btn_Card_2() {}
void ResultSelectWindows::Btn_Card_3() {}
void ResultSelectWindows::Btn_Card_4() {}
void ResultSelectWindows::Btn_MsgYes() {}
void ResultSelectWindows::Btn_Cancel() {}
