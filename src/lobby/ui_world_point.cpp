#include "lobby/ui_world_point.hpp"

COMPONENT(UI_WorldPoint);  // to be built

void UI_WorldPoint::Btn_Stage(int /*f_Area*/) {}
bool UI_WorldPoint::Get_LocalPointOpen(int /*f_Index*/) const {
  return {};
}
void UI_WorldPoint::Btn_Exit() {}
