#include "bag/ui_my_bag.hpp"

COMPONENT(UI_MyBag);  // to be built

void UI_MyBag::Set_MyBagMode(MyBagMode /*f_Mode*/, bool /*f_ScrollFlg*/, int /*f_MyItemKey*/) {}
void UI_MyBag::Btn_Rod() {}
void UI_MyBag::Btn_Bait() {}
void UI_MyBag::Btn_Props() {}
void UI_MyBag::Btn_Use() {}
