/*
 * Lays a thread between two objects as one straight line, or as twelve along a parabola when it
 * sags. The ends are taken in the world, so its own pose isn't needed.
 */
#include "engine/world/line.hpp"

#include "engine/scene/layout_tag.hpp"
#include "engine/world/shapes.hpp"

void Line::AddTo(Shapes& shapes, const Pose&) const {
  constexpr int pieces = 12;
  if (!from_ || !to_) return;
  Vec3 from = from_->WorldPose().at, to = to_->WorldPose().at;
  if (sag_ == 0) return shapes.AddLine(from, to, width_, colour_);
  Vec3 last = from;
  for (int i = 1; i <= pieces; i++) {
    float part = float(i) / pieces;
    // A sag of 0.3 hangs 0 at both ends, 0.225 at a quarter and 0.3 halfway.
    Vec3 next = Mix(from, to, part) - Vec3{0, 4 * sag_ * part * (1 - part), 0};
    shapes.AddLine(last, next, width_, colour_);
    last = next;
  }
}

// <line sag="0.3" width="0.004" colour="FFFFFF"/>; code joins its ends to what it ties.
static const LayoutTag line_tag("line", [](Object& object, Attributes& given) {
  auto& line = Add<Line>(object);
  line.SetSag(given.Number("sag", 0));
  line.SetLook(given.Number("width", 0.004f), given.Colour("colour", {}));
});
