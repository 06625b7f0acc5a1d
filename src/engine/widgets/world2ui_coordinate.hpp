#pragma once

#include <limits>

#include "engine/scene/component.hpp"

// Keeps its widget over a thing in the world.
class World2UiCoordinate : public Component {
 public:
  // Without a target, or while it lies behind the camera, the widget stays where it is.
  void Set_WorldTarget(Ref<Object> target) { target_ = target; }
  // The camera that shows the target; without one, that of the scene's picture.
  void Set_WorldCamera(Ref<Object> camera) { camera_ = camera; }
  void Enable(bool enabled) { enabled_ = enabled; }

  void SetOffset(Vec2 offset) { offset_ = offset; }
  // Keeps a widget of this size inside the screen, so far from its edges.
  void KeepInside(Vec2 size, float margin);
  // Keeps its middle between two places from left to right, too.
  void KeepBetween(float left, float right) { left_ = left, right_ = right; }

  void LateUpdate() override;

  // Puts a widget over a point of the world, once.
  static void Convert(Object& widget, Vec3 point);

 private:
  static constexpr float anywhere = std::numeric_limits<float>::infinity();
  Ref<Object> target_, camera_;
  bool enabled_ = true;
  Vec2 offset_;
  Vec2 from_edges_{-anywhere, -anywhere};
  float left_ = -anywhere, right_ = anywhere;
};
