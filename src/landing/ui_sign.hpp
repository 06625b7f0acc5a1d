#pragma once

#include "engine/scene/component.hpp"

// The call that a fish is at a bob, over that bob. A tap on it is one on the bob.
class UI_Sign : public Component {
 public:
  void Created() override;
  void Set_Bob(Ref<Object> bob);  // before it opens; else it is that of the latest cast
  // f_Time takes it away again after a moment.
  void OpenSign(bool f_Flg, bool f_Time);
  void Update() override;

 private:
  void LookAtBob();
  bool Flg = false;
  Ref<Object> bob_;
};
