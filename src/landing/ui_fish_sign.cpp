#include "landing/ui_fish_sign.hpp"

COMPONENT(UI_FishSign);  // to be built

void UI_FishSign::Set_Sign(bool /*f_Flg*/) {}
