// To be built.
#include "catch_results/ui_result_windows.hpp"

void UI_ResultWindows::Btn_Gacha() {}
