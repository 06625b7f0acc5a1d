#pragma once

#include <optional>
#include <string>

#include "engine/scene/component.hpp"
#include "engine/world/lens.hpp"

// A box that gives its object a body: taps meet it, and it tells what it touches. It
// stands, turns and scales with the object; while that is hidden or has no size, nothing meets it.
class Collider : public Component {
 public:
  const std::string& Layer() const { return layer_; }  // what taps look for
  const std::string& Tag() const { return tag_; }      // tells it from others of its layer
  void SetLayer(std::string layer) { layer_ = std::move(layer); }
  void SetTag(std::string tag) { tag_ = std::move(tag); }

  // In the object's own measure.
  void SetBox(Vec3 size, Vec3 centre = {}) { half_ = size * 0.5f, centre_ = centre; }
  Vec3 Middle() const { return Host().WorldPose().Point(centre_); }  // in the world

  bool Meets(const Ray& ray) const;  // from outside
  // Whether it is in touch with a box of that tag.
  bool Touches(std::string_view tag) const;

  void Created() override;

 private:
  // Where its middle stands, with axes that reach to its sides. None where nothing can meet it.
  std::optional<Pose> Body() const;

  std::string layer_, tag_;
  Vec3 half_{0.5f, 0.5f, 0.5f}, centre_;
};
