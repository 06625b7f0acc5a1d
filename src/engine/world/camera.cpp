#include "engine/world/camera.hpp"

#include "engine/scene/layout_tag.hpp"

// <camera at="0 2 -5" turn="4 0 0" angle="50"/>
static const LayoutTag camera_tag("camera", [](Object& object, Attributes& given) {
  auto& camera = Add<Camera>(object);
  camera.SetAngle(given.Number("angle", camera.Angle()));
});
