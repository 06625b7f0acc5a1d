#pragma once

#include "engine/scene/component.hpp"

class WorldView;

// The looks of an object in the world.
class WorldLook : public Component {
 public:
  virtual void AddTo(WorldView& view, const Pose& pose) const = 0;
};
