#pragma once

#include "engine/scene/component.hpp"

// What lies over the water while the player fishes. Its strips slide away for a fight.
class Menu : public Component {
 public:
  void OpenMenu(bool f_Flg);
  void OpenMenu_Item(bool f_Flg);  // the strips of tackle and boosters
  void OpenTopMenu(bool f_Flg);
  bool Menu_ItemFlg = false;
};
