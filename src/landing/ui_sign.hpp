#pragma once

#include "engine/scene/component.hpp"

// The call that a fish is at a bob, over that bob.
class UI_Sign : public Component {
 public:
  // f_Time takes it away again after a moment.
  void OpenSign(bool f_Flg, bool f_Time);
};
