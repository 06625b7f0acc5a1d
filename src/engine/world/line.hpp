#pragma once

#include "engine/world/world_look.hpp"

// A thread between two objects that move, such as a fishing line. It shows while both are there.
class Line : public WorldLook {
 public:
  void Join(Object& from, Object& to) { from_ = from, to_ = to; }
  // How far its middle hangs below the straight way, in metres; 0 is tight.
  void SetSag(float metres) { sag_ = metres; }
  void SetLook(float width, Colour colour) { width_ = width, colour_ = colour; }

  void AddTo(Shapes& shapes, const Pose& pose) const override;

 private:
  Ref<Object> from_, to_;
  float sag_ = 0;
  float width_ = 0.004f;
  Colour colour_;
};
