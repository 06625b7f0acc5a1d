// To be built.
#include "catch_results/ui_result_windows.hpp"

void UI_ResultWindows::OpenEventPoup(bool /*f_Flg*/) {}
void UI_ResultWindows::OpenFishItemPoup(bool /*f_Flg*/) {}
