#include "landing/ui_combo_attack.hpp"

COMPONENT(UI_ComboAttack);  // to be built

void UI_ComboAttack::Btn_ComboAttack() {}
