#include "fishing_hud/ui_item.hpp"

COMPONENT(UI_Item);  // to be built

void UI_Item::Set_UserItem() {}
void UI_Item::Set_MyItemIcon_Rod(int /*f_Index*/) {}
void UI_Item::OpenBoosterDesc() {}
