#pragma once

#include <functional>
#include <optional>

#include "engine/scene/component.hpp"

// Points at the thing that the player is to tap next, wherever that stands, on the screen or in the
// world. As long as it isn't there, neither is the finger.
class TutorialFinger : public Component {
 public:
  using Target = std::function<Ref<Object>()>;
  static Target At(const char* path);  // of a widget

  void Point(Target target);
  // As an arrow does, from beside it: 0 points to the right, 90 up.
  void PointFrom(float degrees, Target target);
  void Hide() { target_ = {}; }

  void Created() override { Follow(); }
  void LateUpdate() override { Follow(); }

 private:
  void Follow();
  Vec2 Beside(const Object& target) const;

  Target target_;
  std::optional<float> degrees_;
};
