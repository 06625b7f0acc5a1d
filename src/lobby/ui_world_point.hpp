#pragma once

#include "engine/base/text.hpp"
#include "kit/game_window.hpp"

// The pins on the world map.
class UI_WorldPoint : public GameWindow {
 public:
  void Created() override;
  void LateUpdate() override;

  void Btn_Stage(Object& f_Obj) { Btn_Stage(Text::ToInt(f_Obj.Name())); }
  void Btn_Stage(int f_Area);
  bool HasPin(const Object& thing) const;  // whether it is one, or a part of one
  void Btn_Exit();

 private:
  void Set_Windows() override;
  void Set_Point(Object& f_Tr, int f_Area);
  void ShowChampion(Object& pin, int area);
  void Arrange();
};
