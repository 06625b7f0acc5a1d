/*
 * Draws the objects below a widget as a world of their own. Content gathers them in the widget's
 * own space, Within takes their camera or fits a lens around the shapes, and Draw paints with it.
 * Lens carries the same view out into the world's places.
 */
#include "engine/world/diorama.hpp"

#include <algorithm>

#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/world/camera.hpp"
#include "engine/world/content.hpp"
#include "engine/world/painter.hpp"

namespace {

constexpr float screen_height = 720;

// A camera in front of all the shapes that sees them whole, even if they turn about the vertical.
Lens Around(const Shapes& shapes, Vec2 room) {
  constexpr float angle = 30, margin = 1.12f;
  const Shapes::Box box = shapes.Bounds();
  // Without shapes there is nothing to fit, and the usual lens will do.
  if (box.least.x > box.most.x) return {};
  Vec3 half = box.Size() * 0.5f;
  float around = std::hypot(half.x, half.z);
  // In a room of 500 300, a reach of 2 to the sides needs 1.2 of height, before the margin.
  float high = std::max(half.y, around * room.y / room.x) * margin;
  Lens lens;
  lens.angle = angle;
  lens.pose.at = box.Middle();
  // The front lies half.z nearer than the middle, so the eye goes back by that much more.
  lens.pose.at.z -= high / std::tan(angle * pi / 360) + half.z;
  return lens;
}

}  // namespace

// Its own height takes the place of the screen's.
Lens Diorama::Within(const Content& content) const {
  ::Lens lens;
  if (const Camera* camera = content.LookingCamera()) {
    const Pose& pose = content.CameraPose();
    lens = {{Normal(pose.right), Normal(pose.up), Normal(pose.forward), pose.at},
            camera->Angle(),
            camera->Metres()};
  } else {
    lens = Around(content.Shapes(), size_);
  }
  // A lens reckons with 720 units of height. For 300 this is 2.4, so an angle of 50 becomes about
  // 96, and the 300 units show just the 50.
  float more = screen_height / size_.y;
  lens.angle = std::atan(std::tan(lens.angle * pi / 360) * more) * 360 / pi;
  lens.metres *= more;
  return lens;
}

Lens Diorama::Lens() const {
  ::Lens lens = Within(Content(Host(), true));
  Pose own = Host().WorldPose();
  Pose& eye = lens.pose;
  eye = {Normal(own.Direction(eye.right)), Normal(own.Direction(eye.up)),
         Normal(own.Direction(eye.forward)), own.Point(eye.at)};
  // Metres grow with the object's scale, while an angle stays the same.
  lens.metres *= Length(own.up);
  return lens;
}

void Diorama::Draw(Canvas& canvas, const Spot& spot) {
  canvas.Live(this, spot, size_, colour_, [&](int width, int height, void* pixels, int row_bytes) {
    Content content(Host(), true);
    Scenery scenery = content.Surroundings(TheEngine().time.real);
    scenery.lens = Within(content);
    scenery.room = size_;
    scenery.sky = false;
    TheEngine().view.WorldPainter().Paint(scenery, content.Shapes(), width, height, pixels,
                                          row_bytes);
  });
}

// <diorama name="Fish" size="500 300">: a little world, with a <camera>, a <light> and objects with
// models
static const LayoutTag diorama_tag("diorama", [](Object& object, Attributes& given) {
  Add<Diorama>(object).SetSize(given.Pair("size"));
});
