#pragma once

#include <memory>

#include "engine/world/mesh.hpp"
#include "engine/world/world_look.hpp"

// Shows a mesh, in colours of its own if need be.
class Model : public WorldLook {
 public:
  const std::shared_ptr<const Mesh>& Shape() const { return shape_; }
  void SetShape(std::shared_ptr<const Mesh> shape) { shape_ = std::move(shape); }
  // Its faces' colours are multiplied by this one; white leaves them alone.
  void SetColour(Colour colour) { colour_ = colour; }
  Colour Tint() const { return colour_; }
  // How much of the air's haze reaches it: clouds and mountains may keep more of their colour.
  void SetHaze(float share) { haze_ = share; }

  void AddTo(Shapes& shapes, const Pose& pose) const override;

 private:
  std::shared_ptr<const Mesh> shape_;
  Colour colour_;
  float haze_ = 1;
};
