#include "lobby/ui_main_mission_info.hpp"

COMPONENT(UI_MainMissionInfo);  // to be built

void UI_MainMissionInfo::Btn_Mission() {}
void UI_MainMissionInfo::Btn_Exit() {}
