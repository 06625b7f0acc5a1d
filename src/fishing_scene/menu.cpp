#include "fishing_scene/menu.hpp"

COMPONENT(Menu);  // to be built

void Menu::OpenMenu(bool /*f_Flg*/) {}
void Menu::OpenMenu_Item(bool /*f_Flg*/) {}
void Menu::OpenTopMenu(bool /*f_Flg*/) {}
