/*
 * Tests a box against rays and against other boxes. Both tests start from Body, which asks for the
 * object's pose in the world at each call. Created enters the collider in the engine's touch list,
 * and Touches walks that list.
 */
#include "engine/touch/collider.hpp"

#include <algorithm>
#include <limits>

#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"

namespace {

// Whether a plane across this axis parts the two boxes.
bool Parts(Vec3 axis, const Pose& one, const Pose& other) {
  float reach = 0;
  for (const Pose* box : {&one, &other})
    for (Vec3 side : {box->right, box->up, box->forward}) reach += std::abs(Dot(axis, side));
  // Reach sums the half extents of both boxes along the axis. Two unit boxes side by side reach
  // 0.5 + 0.5 = 1; with middles 1 apart they aren't parted, so boxes that just meet are in touch.
  return std::abs(Dot(axis, one.at - other.at)) > reach;
}

bool InTouch(const Pose& one, const Pose& other) {
  // Boxes that are apart are parted across a side of one of them or across the cross product of
  // two edges, so the first such axis settles it.
  for (Vec3 side : {one.right, one.up, one.forward}) {
    if (Parts(Normal(side), one, other)) return false;
    for (Vec3 across : {other.right, other.up, other.forward})
      if (Parts(Normal(across), one, other) || Parts(Normal(Cross(side, across)), one, other))
        return false;
  }
  return true;
}

}  // namespace

void Collider::Created() {
  TheEngine().touch.Add(*this);
}

std::optional<Pose> Collider::Body() const {
  Pose pose = Host().WorldPose();
  if (!Host().ShownInTree() || Dot(pose.right, Cross(pose.up, pose.forward)) == 0) return {};
  // A box without depth keeps a sliver of it, so that no axis shrinks to zero and loses its
  // direction.
  constexpr float flat = 0.0001f;
  return Pose{pose.right * std::max(half_.x, flat), pose.up * std::max(half_.y, flat),
              pose.forward * std::max(half_.z, flat), pose.Point(centre_)};
}

bool Collider::Meets(const Ray& ray) const {
  auto body = Body();
  if (!body) return false;
  // As the box sees it, it reaches from -1 to 1.
  Vec3 from = body->Local(ray.from), way = body->Local(body->at + ray.direction);
  // The ray is within the box from the last side it enters to the first it leaves: on one axis,
  // from -3 with step 2, it enters at (-1 + 3) / 2 = 1 and leaves at (1 + 3) / 2 = 2.
  float in = -std::numeric_limits<float>::infinity(), out = -in;
  for (auto [start, step] : {std::pair(from.x, way.x), {from.y, way.y}, {from.z, way.z}}) {
    if (step == 0 && std::abs(start) > 1) return false;
    if (step == 0) continue;
    in = std::max(in, (-std::copysign(1.0f, step) - start) / step);
    out = std::min(out, (std::copysign(1.0f, step) - start) / step);
  }
  // For a ray that begins inside, in is below 0, so it doesn't meet the box.
  return 0 <= in && in <= out;
}

bool Collider::Touches(std::string_view tag) const {
  auto own = Body();
  if (!own) return false;
  for (const auto& other : TheEngine().touch.All())
    if (other && other->Tag() == tag && other.Get() != this)
      if (auto body = other->Body(); body && InTouch(*own, *body)) return true;
  return false;
}

// <collider layer="Bob" size="1 1 0.5" centre="-1 0 0" tag="Heavy"/>, within the element whose
// object it gives a body
static const LayoutPart collider_part("collider", [](Object& object, Attributes& given) {
  auto& collider = Add<Collider>(object);
  collider.SetLayer(given.Text("layer"));
  collider.SetTag(given.Text("tag"));
  collider.SetBox(given.Triple("size", {1, 1, 1}), given.Triple("centre"));
});
