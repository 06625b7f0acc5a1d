#pragma once

#include "engine/scene/component.hpp"

// The landed fish, close up.
class Fishing_RisingView : public Component {
 public:
  void OpenWindows(bool f_Flg);
};
