#pragma once

#include "kit/game_window.hpp"

// Its name and grade.
class UI_RisingViewFishName : public GameWindow {
 public:
  void Set_Windows() override;

 private:
  void Invoke_OpenGrade();
};
