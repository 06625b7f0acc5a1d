#pragma once

#include "kit/game_window.hpp"

// Asks for the access code of the settings, which opens the developers' panel. Where they have
// none, no text does.
class AccessCode : public GameWindow {
 public:
  void Created() override;
  void Btn_Yes();

 protected:
  void Set_Windows() override;
};
