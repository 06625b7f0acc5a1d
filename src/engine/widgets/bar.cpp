/*
 * Draws a bar as two pictures of the same size: the ground, and over it the filled one, which is
 * given the value as its part.
 */
#include "engine/widgets/bar.hpp"

#include <algorithm>

#include "engine/scene/layout_tag.hpp"

void Bar::SetPictures(std::string ground, std::string filled) {
  ground_ = std::move(ground);
  filled_ = std::move(filled);
}

void Bar::Draw(Canvas& canvas, const Spot& spot) {
  canvas.Sprite(spot, size_, ground_);
  // A value of 1.5 is drawn as 1; one of -0.2 becomes 0, which leaves only the ground.
  float part = std::clamp(value_, 0.0f, 1.0f);
  if (part > 0) canvas.Sprite(spot, size_, filled_, colour_, part);
}

// <bar size="300 16" value="0.5"/>
static const LayoutTag bar_tag("bar", [](Object& object, Attributes& given) {
  auto& bar = Add<Bar>(object);
  bar.SetSize(given.Pair("size"));
  bar.SetValue(given.Number("value", 0));
  bar.SetPictures(given.Text("ground", "bar"), given.Text("filled", "bar.filled"));
});
