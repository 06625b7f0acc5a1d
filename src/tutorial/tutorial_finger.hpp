#pragma once

#include <functional>

#include "engine/scene/component.hpp"

// Points at the thing that the player is to tap next, wherever that stands, on the screen or in the
// world. As long as it isn't there, neither is the finger.
class TutorialFinger : public Component {
 public:
  using Target = std::function<Ref<Object>()>;
  // With a shade that leaves only the thing itself lit.
  void Point(Target target, bool shade);
  void Hide() { target_ = {}; }

  void Created() override { Follow(); }
  void LateUpdate() override { Follow(); }

 private:
  void Follow();
  Target target_;
};
