/*
 * Keeps a value and its knob in step: a touch becomes a value, and setting the value places the
 * knob.
 */
#include "engine/widgets/slider.hpp"

#include <algorithm>

#include "engine/scene/layout_tag.hpp"

void Slider::SetValue(float value) {
  value_ = std::clamp(value, 0.0f, 1.0f);
  Vec2 at = travel_ * (value_ - 0.5f);
  if (auto knob = Child("Knob")) knob->SetPosition({at.x, at.y, 0});
}

void Slider::Drag(Vec2 at) {
  // Projects the finger onto the travel, so that movement across it counts for nothing. With
  // travel 0 -240, a touch at 0 -60 gives 14400 / 57600 + 0.5 = 0.75.
  float along = at.x * travel_.x + at.y * travel_.y;
  SetValue(along / (travel_.x * travel_.x + travel_.y * travel_.y) + 0.5f);
}

// <slider size="60 300" travel="0 -240" value="0.5"><sprite name="Knob" .../></slider>: the size is
// what takes the finger.
static const LayoutTag slider_tag("slider", [](Object& object, Attributes& given) {
  auto& slider = Add<Slider>(object);
  slider.SetSize(given.Pair("size"));
  Vec2 travel = given.Pair("travel");
  if (travel == Vec2{}) return given.Refuse("travel", given.Text("travel"));
  slider.SetTravel(travel);
  slider.SetValue(given.Number("value", 0));
});
