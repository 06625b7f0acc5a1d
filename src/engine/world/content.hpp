#pragma once

#include "engine/world/scenery.hpp"
#include "engine/world/shapes.hpp"

class Camera;
class Fog;
class Light;
class Object;
class Sky;
class Water;

// What a part of the object tree shows as a world: all that is shown below an object, whose own
// place doesn't count.
class Content {
 public:
  // On the screen lie windows, and the worlds within them are no part of the scene's.
  Content(const Object& root, bool on_screen);

  const Camera* LookingCamera() const { return camera_; }
  const Pose& CameraPose() const { return camera_pose_; }
  const ::Shapes& Shapes() const { return shapes_; }
  // With all that the layout tells, but the lens.
  Scenery Surroundings(double seconds) const;

 private:
  void Collect(const Object& parent, const Pose& pose, bool on_screen);

  const Camera* camera_ = nullptr;
  const Light* light_ = nullptr;
  const Sky* sky_ = nullptr;
  const Fog* fog_ = nullptr;
  const Water* water_ = nullptr;
  Pose camera_pose_, light_pose_, sky_pose_, water_pose_;
  ::Shapes shapes_;
};
