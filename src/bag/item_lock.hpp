#pragma once

#include <string>

#include "engine/scene/component.hpp"

// The button that guards a precious thing: it is locked whenever the thing is chosen, and until the
// player opens the lock nothing takes the thing away.
class ItemLock : public Component {
 public:
  void Created() override;
  void Guard(bool precious);  // without a lock on what isn't
  void Btn_Lock();
  bool LockFlg = false;

  static std::string Reason();  // what is told instead of a sale

 private:
  void Turn(bool closed);
};
