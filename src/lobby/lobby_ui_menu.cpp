#include "lobby/lobby_ui_menu.hpp"

#include "app_shell/profile_windows.hpp"
#include "app_shell/system_windows.hpp"
#include "engine/scene/the.hpp"
#include "kit/sound_manger.hpp"
#include "lobby/lobby_world_stage.hpp"

COMPONENT(Lobby_UI_Menu);

void Lobby_UI_Menu::Created() {
  OnPress("UI_BtnProfile", &Lobby_UI_Menu::Btn_Profile);
  OnPress("UI_BtnSystem", &Lobby_UI_Menu::Btn_System);
  OnPress("SideMenu/Btn_GotoMap", &Lobby_UI_Menu::Btn_GotoMap);
}

void Lobby_UI_Menu::Btn_Profile() {
  SoundManger::instance->SoundPlay(11);
  Find("UI_ProfileWindows")->Get<UI_ProfileWindows>()->OpenWindows(true);
}

void Lobby_UI_Menu::Btn_System() {
  SoundManger::instance->SoundPlay(11);
  Find("UI_SystemWindows")->Get<UI_SystemWindows>()->OpenWindows(true);
}

void Lobby_UI_Menu::Btn_GotoMap() {
  The<LobbyWorldStage>()->Open_Worldlmap(true);
  SoundManger::instance->BgmPlay(2, 1);
}

void Lobby_UI_Menu::Open_SideMenu(bool f_Flg) {
  Part("SideMenu").Show(f_Flg);
}
