#pragma once

#include "engine/scene/component.hpp"

// The call that a fish is at a bob, over that bob.
class UI_Sign : public Component {
 public:
  void Set_Bob(Ref<Object> bob);  // before it opens; else it is that of the latest cast
  // f_Time takes it away again after a moment.
  void OpenSign(bool f_Flg, bool f_Time);
  void Update() override;

 private:
  bool Flg = false;
  Ref<Object> bob_;
};
