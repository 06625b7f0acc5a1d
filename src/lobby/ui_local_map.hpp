#pragma once

#include "engine/base/text.hpp"
#include "kit/game_window.hpp"

// The map of an area, on which the player chooses a point and goes there. While fishing it changes
// the point.
class UI_LocalMap : public GameWindow {
 public:
  void Btn_Stage(Object& f_Obj) { Btn_Stage(Text::ToInt(f_Obj.Name())); }
  void Btn_Stage(int f_Point);
  void Btn_GoToPlay();
};
