/*
 * Makes a lens from the pose of a camera's object, and reads the camera tag.
 */
#include "engine/world/camera.hpp"

#include "engine/base/text.hpp"
#include "engine/scene/layout_tag.hpp"

Lens Camera::Lens() const {
  Pose pose = Host().WorldPose();
  // The pose may carry a scale, but ToScreen measures along the axes, so longer ones would stretch
  // the picture.
  return {{Normal(pose.right), Normal(pose.up), Normal(pose.forward), pose.at}, angle_, metres_};
}

// <camera at="0 2 -6" turn="10 0 0" angle="50" taps="Trash Bob"/>, or metres="8" for a picture
// without depth
static const LayoutTag camera_tag("camera", [](Object& object, Attributes& given) {
  auto& camera = Add<Camera>(object);
  camera.SetAngle(given.Number("angle", camera.Angle()));
  camera.SetMetres(given.Number("metres", 0));
  if (!given.Has("taps")) return;
  std::string layers = given.Text("taps");
  auto names = Text::Split(layers, ' ');
  camera.SetTappedLayers({names.begin(), names.end()});
});
