/*
 * Draws spreading rings by scaling one shared flat ring. AddTo keeps nothing between calls: it
 * works out the ages from the scene's time, using the numbers that the ripple tag has set.
 */
#include "engine/world/ripple.hpp"

#include <cmath>

#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/world/shapes.hpp"

namespace {

Mesh MakeRing() {
  constexpr int sides = 16;
  constexpr float inner = 0.93f;
  Mesh ring;
  for (int i = 0; i < sides; i++) {
    float angle = 2 * pi * float(i) / sides;
    Vec3 point{std::cos(angle), 0, std::sin(angle)};
    ring.points.push_back(point);
    ring.points.push_back(point * inner);
    Vec3 away = point * ((1 - inner) / 2);
    Vec3 along{-point.z, 0, point.x};
    ring.thin.insert(ring.thin.end(), {{away, along}, {away * -1, along}});
    uint32_t a = uint32_t(2 * i), b = uint32_t(2 * ((i + 1) % sides));
    ring.faces.push_back({{a, a + 1, b + 1}, {}});
    ring.faces.push_back({{a, b + 1, b}, {}});
  }
  ring.Measure();
  return ring;
}

}  // namespace

const std::shared_ptr<const Mesh>& Ripple::Ring() {
  static const std::shared_ptr<const Mesh> ring = std::make_shared<Mesh>(MakeRing());
  return ring;
}

void Ripple::AddTo(Shapes& shapes, const Pose& pose) const {
  constexpr float above_water = 0.01f, strongest = 150;
  double time = TheEngine().time.scene - double(begin);
  if (time < 0) return;
  // Goes from the youngest ring to older ones: with seconds 3 and every 1.5, a time of 4 gives the
  // ages 1 and 2.5.
  for (double age = std::fmod(time, double(every)); age < std::min(time, double(seconds));
       age += double(every)) {
    float part = float(age) / seconds;
    // The root lets the area grow evenly, so a ring has half its size after a quarter of its life.
    Pose own = pose * Pose::Of({0, above_water, 0}, {}, Vec3{1, 1, 1} * (size * std::sqrt(part)));
    shapes.Add(*Ring(), own, {255, 255, 255, uint8_t(strongest * (1 - part))});
  }
}

// <ripple size="1" seconds="3" every="1.5" begin="0"/>
static const LayoutTag ripple_tag("ripple", [](Object& object, Attributes& given) {
  auto& ripple = Add<Ripple>(object);
  ripple.size = given.Number("size", ripple.size);
  ripple.seconds = std::max(given.Number("seconds", ripple.seconds), 0.1f);
  // Dividing by 0 in fmod gives no number, and a tiny step would draw a flood of rings at once.
  ripple.every = std::max(given.Number("every", ripple.every), 0.1f);
  ripple.begin = given.Number("begin", ripple.begin);
});
