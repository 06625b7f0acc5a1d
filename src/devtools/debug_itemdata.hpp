#pragma once

#include "engine/scene/component.hpp"

// Gives the player a ready-made outfit in place of all that is in the bag: a row of
// S_T_DebugItemData, with its rods on the rack and the rest in use. Not at the water, where rods
// may be out.
class DebugItemdata : public Component {
 public:
  void Set_GameItem();  // nothing happens where the table lacks the row
  int Level = 0;        // the row's key
  bool Configure(std::string_view name, std::string_view value) override;

 private:
  void Del_MybagItem();
  void Del_MySetItemData();
  void Set_SetItem();
};
