#include "bag/ui_mybag_windows.hpp"

COMPONENT(UI_MybagWindows);  // to be built

void UI_MybagWindows::OpenWindows(bool /*f_Flg*/, MyBagTabMode /*f_Mode*/) {}
void UI_MybagWindows::Btn_Back() {}
void UI_MybagWindows::Btn_MyBag() {}
void UI_MybagWindows::Btn_MailBox() {}
void UI_MybagWindows::Btn_NormalShop() {}
void UI_MybagWindows::Btn_PackageShop() {}
