#include "fishing_hud/ui_pause.hpp"

COMPONENT(UI_Pause);  // to be built

void UI_Pause::AlarmPoint() {}
