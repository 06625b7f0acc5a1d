#include "app_shell/terms.hpp"

#include "data/data_table.hpp"
#include "data/settings.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"

COMPONENT(UI_Terms);

void UI_Terms::Created() {
  Bind(Tr_Windows_tr, "Windows");
  Bind(Tr_Button_Com_Img_tr, "Windows/Frame/Btn_Com");
  OnPress("Windows/Frame/Btn_Check1", &UI_Terms::Btn_Check1);
  OnPress("Windows/Frame/Btn_Check2", &UI_Terms::Btn_Check2);
  OnPress("Windows/Frame/Btn_Com", &UI_Terms::Btn_Com);
  OnPress("Windows/Frame/Btn_Link1", &UI_Terms::Btn_Link1);
  OnPress("Windows/Frame/Btn_Link2", &UI_Terms::Btn_Link2);
}

void UI_Terms::OpenWindows(bool f_Flg) {
  int& accepted = DataTable::instance->MyProfileData.AcceptCheckterms;
  if (accepted == 1) return;
  if (CommonScr::Get_NationCode() != EnumNationCode::Korea) {
    accepted = 1;
    return;
  }
  Tr_Windows_tr->Show(f_Flg);
  if (!f_Flg) return;
  Check1_Flg = Check2_Flg = false;
  Set_Info();
}

void UI_Terms::Set_Info() {
  const std::pair<const char*, int> texts[] = {{"Title", 5330},          {"Desc1", 5331},
                                               {"Desc2", 5332},          {"Btn_Link1/Text", 5333},
                                               {"Btn_Link2/Text", 5333}, {"Btn_Com/Text", 5068}};
  auto frame = Child("Windows/Frame");
  for (auto [path, id] : texts) CommonScr::SetText(frame->Child(path), id);
  const Addresses& pages = Settings::instance->addresses;
  frame->Child("Btn_Link1")->Show(!pages.terms.empty());
  frame->Child("Btn_Link2")->Show(!pages.privacy.empty());
  Button_Com_Active();
}

void UI_Terms::Flip(bool& box) {
  box = !box;
  Button_Com_Active();
}

void UI_Terms::Button_Com_Active() {
  Child("Windows/Frame/Btn_Check1/Check")->Show(Check1_Flg);
  Child("Windows/Frame/Btn_Check2/Check")->Show(Check2_Flg);
  Tr_Button_Com_Img_tr->SetPicture(Check1_Flg && Check2_Flg ? "N_Button_1" : "N_Button_off");
}

void UI_Terms::Btn_Com() {
  if (!Check1_Flg || !Check2_Flg) return;
  DataTable::instance->MyProfileData.AcceptCheckterms = 1;
  DataTable::instance->Save_MyProfileData();
  Tr_Windows_tr->Hide();
}

void UI_Terms::Btn_Link1() {
  TheEngine().device->OpenAddress(Settings::instance->addresses.terms);
}
void UI_Terms::Btn_Link2() {
  TheEngine().device->OpenAddress(Settings::instance->addresses.privacy);
}
