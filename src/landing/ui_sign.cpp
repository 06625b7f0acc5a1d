#include "landing/ui_sign.hpp"

COMPONENT(UI_Sign);  // to be built

void UI_Sign::OpenSign(bool /*f_Flg*/, bool /*f_Time*/) {}
