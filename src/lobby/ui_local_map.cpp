#include "lobby/ui_local_map.hpp"

COMPONENT(UI_LocalMap);  // to be built

void UI_LocalMap::Btn_Stage(int /*f_Point*/) {}
void UI_LocalMap::Btn_GoToPlay() {}
