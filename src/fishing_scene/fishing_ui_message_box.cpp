#include "fishing_scene/fishing_ui_message_box.hpp"

COMPONENT(Fishing_UI_MessageBox);  // to be built

void Fishing_UI_MessageBox::OpenWindows(bool /*f_Flg*/, int /*f_Language*/,
                                        Fishing_MessageBoxType /*f_Type*/,
                                        PriceType /*f_PriceType*/, int /*f_Count*/,
                                        std::string /*f_Str*/, int /*f_MyItemKey*/) {}
void Fishing_UI_MessageBox::OpenWindows2(bool /*f_Flg*/, int /*f_Language*/,
                                         Fishing_MessageBoxType /*f_Type*/,
                                         PriceType /*f_PriceType*/, int /*f_Count*/,
                                         std::string /*f_Str*/, int /*f_MyItemKey*/) {}
void Fishing_UI_MessageBox::Btn_Type2_Yes() {}
bool Fishing_UI_MessageBox::AsksForRepair() const {
  return {};
}
