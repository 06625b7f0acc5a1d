#include "lobby/lobby_ui_menu.hpp"

#include "app_shell/profile_windows.hpp"
#include "app_shell/system_windows.hpp"
#include "kit/sound_manger.hpp"

COMPONENT(Lobby_UI_Menu);

void Lobby_UI_Menu::Created() {
  OnPress("UI_BtnProfile", &Lobby_UI_Menu::Btn_Profile);
  OnPress("UI_BtnSystem", &Lobby_UI_Menu::Btn_System);
}

void Lobby_UI_Menu::Btn_Profile() {
  SoundManger::instance->SoundPlay(11);
  Find("UI_ProfileWindows")->Get<UI_ProfileWindows>()->OpenWindows(true);
}

void Lobby_UI_Menu::Btn_System() {
  SoundManger::instance->SoundPlay(11);
  Find("UI_SystemWindows")->Get<UI_SystemWindows>()->OpenWindows(true);
}
