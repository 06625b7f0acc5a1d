#pragma once

#include "engine/base/geometry.hpp"

class Object;

// What the cross of a frame closes where the button has no handler of its own: the nearest around
// it.
class ClosedByCross {
 public:
  virtual ~ClosedByCross() = default;
  virtual void Close() = 0;
};

// Gives a layout's <frame> another size: its ground, and what takes the taps upon it.
void ResizeFrame(Object& frame, Vec2 size);
