#include "engine/widgets/label.hpp"

#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/picture/theme.hpp"
#include "engine/scene/layout_tag.hpp"

namespace {

// The size may have changed since the layout gave it.
TextLook Within(Vec2 size, TextLook look) {
  look.width = size.x;
  look.height = size.y;
  return look;
}

}  // namespace

std::string Label::Text() const {
  return id_ ? TheEngine().text_by_id(id_) : text_;
}

void Label::SetGivenText(const std::string& text) {
  int id = 0;
  if (text.starts_with('#') && Text::TryInt(text.substr(1), id))
    id_ = id;
  else
    SetText(text);
}

float Label::TextWidth() const {
  return Canvas::TextSize(Text(), Within(size_, look_)).x;
}

void Label::Draw(Canvas& canvas, const Spot& spot) {
  std::string looked_up;
  if (id_) looked_up = TheEngine().text_by_id(id_);
  const std::string& text = id_ ? looked_up : text_;
  if (text.empty()) return;
  TextLook look = Within(size_, look_);
  look.colour = colour_;
  canvas.Text(spot, text, look);
}

// <label text="#5012" look="title" size="200 40" align="left" top="yes"/>: a text shrinks to fit
// its size, and stands in its middle unless it begins at the top.
static const LayoutTag label_tag("label", [](Object& object, Attributes& given) {
  auto& label = Add<Label>(object);
  TextLook look = given.Theme().Text(given.Text("look", "body"));
  std::string align = given.Text("align", "centre");
  look.align = align == "left" ? Align::Left : align == "right" ? Align::Right : Align::Centre;
  if (look.align == Align::Centre && align != "centre") given.Refuse("align", align);
  look.top = given.Yes("top", false);
  label.SetSize(given.Pair("size"));
  label.SetColour(given.Colour("colour", look.colour));
  label.SetLook(look);
  label.SetGivenText(given.Text("text"));
});
