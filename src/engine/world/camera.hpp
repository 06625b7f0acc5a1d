#pragma once

#include <string>
#include <vector>

#include "engine/scene/component.hpp"
#include "engine/world/lens.hpp"

// Looks at the world from its object's place, along its object's z. The first one shown is drawn.
class Camera : public Component {
 public:
  // Degrees that 720 units of the screen show from bottom to top; a larger window shows more.
  float Angle() const { return angle_; }
  void SetAngle(float degrees) { angle_ = degrees; }
  // So many metres from bottom to top instead, near or far, as on a map; 0 is the usual picture.
  void SetMetres(float metres) { metres_ = metres; }
  float Metres() const { return metres_; }

  // The layers whose things can be tapped through it, the first of them first.
  const std::vector<std::string>& TappedLayers() const { return tapped_layers_; }
  void SetTappedLayers(std::vector<std::string> layers) { tapped_layers_ = std::move(layers); }

  ::Lens Lens() const;

 private:
  float angle_ = 50;
  float metres_ = 0;
  std::vector<std::string> tapped_layers_;
};
