/*
 * Repeats a movement and a turn from the place its object had at Created, reckoned from the
 * scene's clock and not added up, so no error grows.
 */
#include "engine/world/cycle.hpp"

#include <cmath>

#include "engine/engine.hpp"
#include "engine/scene/layout_tag.hpp"

void Cycle::Created() {
  home_ = Host().Position();
  home_turn_ = Host().Rotation();
}

void Cycle::Update() {
  double times = TheEngine().time.scene / double(seconds);
  // With 4 seconds, a time of 10 makes 2.5 rounds and a part of 0.5.
  float part = float(times - std::floor(times));
  Host().SetPosition(home_ + move * part);
  Host().SetRotation(home_turn_ + turn * part);
}

// <cycle move="0 -1 0" turn="0 0 360" seconds="4">...</cycle>
static const LayoutTag cycle_tag("cycle", [](Object& object, Attributes& given) {
  auto& cycle = Add<Cycle>(object);
  cycle.move = given.Triple("move");
  cycle.turn = given.Triple("turn");
  cycle.seconds = std::max(given.Number("seconds", cycle.seconds), 0.1f);
});
