#pragma once

#include "engine/scene/component.hpp"

// Tells the player of a file that was damaged and put aside; and of one that can't be written,
// every few minutes for as long as that lasts.
class FileNotices : public Component {
 public:
  void Update() override;

 private:
  double next_warning_ = 0;
};
