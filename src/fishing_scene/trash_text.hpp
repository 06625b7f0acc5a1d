#pragma once

#include "engine/scene/component.hpp"

// The eco points that rise from a piece of rubbish when it is taken out.
class TrashText : public Component {
 public:
  void Set_TrashText(const Object& f_TargetObj, int f_Count);

 private:
  Routine IEnum_Remove();
};
