#pragma once

#include "engine/scene/component.hpp"

// Tells the player, once, of a file that was damaged and put aside, or that can't be written.
class FileNotices : public Component {
 public:
  void Update() override;

 private:
  bool unsaved_told_ = false;
};
