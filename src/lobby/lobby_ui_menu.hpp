#pragma once

#include "engine/scene/component.hpp"

// The lobby's menu: opens the windows.
class Lobby_UI_Menu : public Component {
 public:
  void Created() override;
  void Btn_Profile();
  void Btn_System();
  void Btn_GotoMap();

  void Open_SideMenu(bool f_Flg);
};
