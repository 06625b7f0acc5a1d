#include "engine/widgets/label.hpp"

#include "engine/picture/theme.hpp"
#include "engine/scene/layout_tag.hpp"

void Label::Draw(Canvas& canvas, const Spot& spot) {
  if (text_.empty()) return;
  TextLook look = look_;
  look.colour = colour_;
  canvas.Text(spot, text_, look);
}

// <label text="Lake" look="title" size="200 40" align="left" top="yes"/>: a text shrinks to fit its
// size, and stands in its middle unless it begins at the top.
static const LayoutTag label_tag("label", [](Object& object, Attributes& given) {
  auto& label = Add<Label>(object);
  TextLook look = given.Theme().Text(given.Text("look", "body"));
  std::string align = given.Text("align", "centre");
  look.align = align == "left" ? Align::Left : align == "right" ? Align::Right : Align::Centre;
  if (look.align == Align::Centre && align != "centre") given.Refuse("align", align);
  look.top = given.Yes("top", false);
  label.SetSize(given.Pair("size"));
  look.width = label.Size().x;
  look.height = label.Size().y;
  label.SetColour(given.Colour("colour", look.colour));
  label.SetLook(look);
  label.SetText(given.Text("text"));
});
