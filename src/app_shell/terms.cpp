/*
 * Asks for two ticks before the player can go on and records the acceptance in the profile. Each
 * check button flips its flag and redraws through Button_Com_Active; the confirm button saves and
 * closes once both flags are set.
 */
#include "app_shell/terms.hpp"

#include "data/data_table.hpp"
#include "data/settings.hpp"
#include "data/texts.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/sprite.hpp"

COMPONENT(UI_Terms);

void UI_Terms::Created() {
  OnPress("Frame/Btn_Check1", &UI_Terms::Btn_Check1);
  OnPress("Frame/Btn_Check2", &UI_Terms::Btn_Check2);
  OnPress("Frame/Btn_Com", &UI_Terms::Btn_Com);
  OnPress("Frame/Btn_Link1", &UI_Terms::Btn_Link1);
  OnPress("Frame/Btn_Link2", &UI_Terms::Btn_Link2);
}

void UI_Terms::OpenWindows(bool f_Flg) {
  int& accepted = Profile().AcceptCheckterms;
  // Outside Korea the flag is set in memory at each call and not saved here, and with it at 1 the
  // window stays shut even when asked to open.
  if (CommonScr::Get_NationCode() != EnumNationCode::Korea) accepted = 1;
  GameWindow::OpenWindows(f_Flg && accepted != 1);
}

void UI_Terms::Set_Windows() {
  Check1_Flg = Check2_Flg = false;
  const Addresses& pages = Settings::instance->addresses;
  Part("Frame/Btn_Link1").Show(!pages.terms.empty());
  Part("Frame/Btn_Link2").Show(!pages.privacy.empty());
  Button_Com_Active();
}

void UI_Terms::Flip(bool& box) {
  box = !box;
  Button_Com_Active();
}

void UI_Terms::Button_Com_Active() {
  Part("Frame/Btn_Check1/Check").Show(Check1_Flg);
  Part("Frame/Btn_Check2/Check").Show(Check2_Flg);
  Part<Sprite>("Frame/Btn_Com")
      .SetPicture(Check1_Flg && Check2_Flg ? "N_Button_1" : "N_Button_off");
}

void UI_Terms::Btn_Com() {
  // Button_Com_Active changes only the picture of this button, so the ticks are checked again
  // here.
  if (!Check1_Flg || !Check2_Flg) return;
  Profile().AcceptCheckterms = 1;
  Data().Save_MyProfileData();
  OpenWindows(false);
}

void UI_Terms::Btn_Link1() {
  TheEngine().device->OpenAddress(Settings::instance->addresses.terms);
}
void UI_Terms::Btn_Link2() {
  TheEngine().device->OpenAddress(Settings::instance->addresses.privacy);
}
