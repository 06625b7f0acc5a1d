#include "landing/ui_retry_windows.hpp"

COMPONENT(UI_RetryWindows);  // to be built

void UI_RetryWindows::Retry_Start_TimeCount(bool /*f_Flg*/) {}
void UI_RetryWindows::RetryPopupFishView() {}
void UI_RetryWindows::Auto_Normal() {}
void UI_RetryWindows::Auto_Special() {}
void UI_RetryWindows::Auto_GiveUp() {}
