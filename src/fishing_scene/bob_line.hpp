#pragma once

#include "engine/scene/component.hpp"

// The line from a rod in its cradle to its bob. It sags down to the water; a fish that draws the
// bob away pulls it tight and bends the rod.
class BobLine : public Component {
 public:
  void Tie(int place, Object& bob);
  void LateUpdate() override;

 private:
  float Pull() const;  // 0 at rest, 1 at its strongest
  Object& BehindCamera(Vec3 tip);

  int place_ = 0;
  Ref<Object> bob_, float_;
  Vec3 home_;  // where the float rests
};
