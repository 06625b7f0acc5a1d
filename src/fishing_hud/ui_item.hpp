#pragma once

#include "engine/scene/component.hpp"

// The strip with what is in use: the rod's six pieces, boosters and burning items.
class UI_Item : public Component {
 public:
  void Set_UserItem();
  void Set_MyItemIcon_Rod(int f_Index);  // shows the rod of that place
  void OpenBoosterDesc();                // tells when a booster is used up
};
