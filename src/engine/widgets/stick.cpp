/*
 * Turns a finger's way from where it came down into a knob position, moving the knob before each
 * callback so that handlers read the new state.
 */
#include "engine/widgets/stick.hpp"

#include <algorithm>
#include <cmath>

#include "engine/scene/layout_tag.hpp"

float Stick::Strength() const {
  return std::hypot(knob_.x, knob_.y) / travel_;
}

void Stick::MoveKnob(Vec2 place) {
  // Each axis is clamped by itself, so the knob's room is a square: in its corner Strength is
  // about 1.41.
  knob_ = {std::clamp(place.x, -travel_, travel_), std::clamp(place.y, -travel_, travel_)};
  if (auto knob = Child("Knob")) knob->SetPosition({knob_.x, knob_.y, 0});
}

void Stick::Press(Vec2 at) {
  held_ = true;
  start_ = at;
  MoveKnob({});
  pressed();
}

void Stick::Drag(Vec2 at) {
  MoveKnob(at - start_);
  dragged();
}

void Stick::Release(bool) {
  held_ = false;
  MoveKnob({});
  released();
}

// <stick size="420 420" travel="80"><sprite name="Knob" .../></stick>: the size is what takes the
// finger.
static const LayoutTag stick_tag("stick", [](Object& object, Attributes& given) {
  auto& stick = Add<Stick>(object);
  stick.SetSize(given.Pair("size"));
  float travel = given.Number("travel", 0);
  // Direction and Strength divide by the travel, so zero must not get through.
  if (travel > 0)
    stick.SetTravel(travel);
  else
    given.Refuse("travel", given.Text("travel"));
});
