#pragma once

#include "engine/scene/component.hpp"

class Shapes;

// The looks of an object in the world.
class WorldLook : public Component {
 public:
  virtual void AddTo(Shapes& shapes, const Pose& pose) const = 0;
};
