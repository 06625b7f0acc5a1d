/*
 * Slides the top bar and the strips of tackle and boosters in and out, and leads their buttons to
 * the shop, the pause window and auto play. OpenMenu_Item moves both strips and notes the wanted
 * state in Menu_ItemFlg, which the delayed opening of the mission window asks again. The top bar
 * also moves by itself through OpenTopMenu.
 */
#include "fishing_scene/menu.hpp"

#include "engine/engine.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_hud/ui_pause.hpp"
#include "kit/not_enough.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/ui_main_mission_info.hpp"

COMPONENT(Menu);

namespace {

constexpr float slide_seconds = 0.2f;
constexpr Vec3 boosters_open{280, -232, 0}, boosters_closed{700, -232, 0};
constexpr Vec3 tackle_open{-354, 224, 0}, tackle_closed{-354, 133, 0};

// A strip that isn't visible is put straight at its goal, so it stands right when it is shown
// next.
void Slide(Object& strip, Vec3 to) {
  if (strip.ShownInTree())
    TheEngine().tweens.Position(strip, to, slide_seconds);
  else
    strip.SetPosition(to);
}

}  // namespace

void Menu::Created() {
  OnPress("TopBar/Sliding/TopMenu/UI_Gold", &Menu::Btn_AddGold);
  OnPress("TopBar/Sliding/TopMenu/UI_Dia", &Menu::Btn_AddDia);
  OnPress("TopBar/Sliding/TopMenu/UI_Eco", &Menu::Btn_AddEco);
  OnPress(Host().Part("Btn_Pause"), [] { The<UI_Pause>()->OpenWindows(true); });
  OnPress(Host().Part("Btn_Auto"), [] { The<UI_AutoPlay>()->Btn_Auto(); });
  // Here no level stands above it, as it does in the lobby.
  Part("UI_MainMissionInfo/Windows/Btn_Mission").SetPosition({-492, 310, 0});
  Bind(Tr_TopMenu_tr, "TopBar/Sliding");
  Bind(Tr_UI_Item_L_Item_tr, "UI_Item/Windows/Left/L_Item");
  Bind(Tr_UI_Item_R_Booster_tr, "UI_Item/Windows/Right/R_Booster");
  Bind(Tr_ChangePointer_tr, "UI_Item/Windows/Right/Aim/ChangePointer");
}

void Menu::OpenMenu_Item(bool f_Flg) {
  constexpr int slide = 12;
  PlaySound(slide);
  Menu_ItemFlg = f_Flg;
  Tr_ChangePointer_tr->Show(f_Flg);
  Part("UI_Item/Windows/Notice").Show(f_Flg);
  if (f_Flg) {
    // Opening always starts from the closed places, even if the strips were open. The boosters,
    // for instance, come in from x 700 to 280.
    Tr_UI_Item_R_Booster_tr->SetPosition(boosters_closed);
    Tr_UI_Item_L_Item_tr->SetPosition(tackle_closed);
    After(slide_seconds, &Menu::InVoke_OpenMenu_Item);
  } else {
    // Closing takes the top bar along, but opening doesn't bring it back. A caller that wants it
    // has to call OpenTopMenu(true), as BackMainCamera does.
    OpenTopMenu(false);
    The<UI_MainMissionInfo>()->OpenWindows(false);
  }
  Slide(*Tr_UI_Item_R_Booster_tr, f_Flg ? boosters_open : boosters_closed);
  Slide(*Tr_UI_Item_L_Item_tr, f_Flg ? tackle_open : tackle_closed);
}

void Menu::InVoke_OpenMenu_Item() {
  // The strips may have been closed again in the 0.2 seconds since, and the window would then come
  // up over a look at a bob.
  if (Menu_ItemFlg) The<UI_MainMissionInfo>()->OpenWindows(true);
}

bool Menu::ItemsAtRest() const {
  // One strip stands for both, as they move together. The answer is also false while they are
  // closed, not only while they slide.
  return Tr_UI_Item_R_Booster_tr->Position() == boosters_open;
}

void Menu::OpenTopMenu(bool f_Flg) {
  Slide(*Tr_TopMenu_tr, {0, f_Flg ? -278.0f : -170.0f, 0});
}

void Menu::Btn_AddGold() {
  OpenShopFor(PriceType::Gold);
}
void Menu::Btn_AddDia() {
  OpenShopFor(PriceType::Dia);
}
void Menu::Btn_AddEco() {
  OpenShopFor(PriceType::Eco);
}
