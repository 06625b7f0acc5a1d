#pragma once

#include "kit/game_window.hpp"

// How deep the hook hangs below a bob that the player looks at.
class UI_Depth : public GameWindow {
 public:
  void Start() override { Set_Depth(); }
  void Update() override;

 private:
  void Set_Depth();
  void UpdateDepth_Text();

  int Depth_Min = 0, Depth_Max = 0;  // of the water here, in tenths of a metre
};
