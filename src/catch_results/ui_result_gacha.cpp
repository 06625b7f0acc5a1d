#include "catch_results/ui_result_gacha.hpp"

COMPONENT(UI_ResultGacha);  // to be built

void UI_ResultGacha::Btn_Con() {}
