/*
 * Sets its object on a parabola by the scene's clock, and 30 metres below its home between leaps
 * and before the first.
 */
#include "engine/world/leap.hpp"

#include <cmath>

#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"

void Leap::Created() {
  home_ = Host().Position();
}

void Leap::Update() {
  constexpr float deep = 30;  // metres
  double time = TheEngine().time.scene - double(begin);
  // With 0.9 seconds in the air and 12 between starts, a time of 12.45 gives 0.5, the top of the
  // arc. Before begin, 2 counts as waiting.
  float part = time < 0 ? 2 : float(std::fmod(time, double(every))) / seconds;
  if (part > 1) return Host().SetPosition(home_ - Vec3{0, deep, 0});
  // The slope of the arc: at the start 4 * 0.6 over a length of 1.5 makes 58 degrees.
  float rise = 4 * height * (1 - 2 * part);  // for each length of the way
  Host().SetPosition(home_ + Vec3{length * part, 4 * height * part * (1 - part), 0});
  Host().SetRotation({0, 0, std::atan2(rise, length) * 180 / pi});
}

// <leap length="1.5" height="0.6" seconds="0.9" every="12" begin="0">a fish that looks along
// x</leap>
static const LayoutTag leap_tag("leap", [](Object& object, Attributes& given) {
  auto& leap = Add<Leap>(object);
  leap.length = given.Number("length", leap.length);
  leap.height = given.Number("height", leap.height);
  leap.seconds = std::max(given.Number("seconds", leap.seconds), 0.1f);
  leap.every = std::max(given.Number("every", leap.every), 0.1f);
  leap.begin = given.Number("begin", leap.begin);
});
