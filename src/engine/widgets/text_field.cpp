/*
 * Edits a line of text with keys that wait until the next Update. The field that caret_ names
 * receives them; a tap released inside a field moves the caret there, and a press elsewhere clears
 * it. Update first settles who has the caret, then takes the waiting keys one by one, calling
 * entered or changed as each requires.
 */
#include "engine/widgets/text_field.hpp"

#include <cmath>

#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/picture/theme.hpp"
#include "engine/scene/fence.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/widgets/sprite.hpp"

void TextField::Type(std::string_view keys) {
  if (HasCaret()) caret_->typed_ += keys;
}

bool TextField::HasCaret() {
  return caret_ && caret_->Host().ShownInTree();
}

void TextField::Release(bool inside) {
  if (inside) caret_ = *this;
}

void TextField::Update() {
  const Screen& screen = TheEngine().screen;
  if (caret_.Get() == this && screen.Pressed() && screen.At(screen.Pointer()).Get() != this)
    caret_ = {};
  // Emptied before the handlers run, so keys that arrive meanwhile wait for the next Update. The
  // copy must outlive the loop, whose views point into it.
  const std::string typed = std::exchange(typed_, {});
  for (const std::string_view key : Text::Letters(typed))
    Fence([&] { Take(key); }, [] { return "a typed line"; });
}

void TextField::Take(std::string_view key) {
  if (key == "\n") return entered();
  const auto letters = Text::Letters(text_);
  if (key != "\b")
    text_ += key;
  else if (!letters.empty())
    text_.resize(text_.size() - letters.back().size());
  changed();
}

void TextField::Draw(Canvas& canvas, const Spot& spot) {
  constexpr Colour hint{170, 195, 215}, caret{255, 214, 102};
  const std::string shown = secret_ ? std::string(Text::Letters(text_).size(), '*') : text_;
  TextLook look = look_;
  if (shown.empty()) look.colour = hint;
  canvas.Text(spot, shown.empty() ? hint_ : shown, look);
  // The caret shows during the first half of each second.
  if (caret_.Get() != this || std::fmod(TheEngine().time.real, 1.0) > 0.5) return;
  Spot end = spot;
  const float wide = std::min(Canvas::TextSize(shown, look_).x, look.width - 4);
  // The text begins half its width left of the centre. At a width of 276, a text 100 wide puts the
  // caret at 3 - 138 + 100 = -35; a longer one holds it at 137.
  end.at = spot.Outward({3 - look.width / 2 + wide, 0});
  canvas.Box(end, {3, look.size * 1.2f}, {.fill = caret});
}

// <field size="300 48" look="body" hint="key" secret="yes"/>: a secret one shows asterisks.
static const LayoutTag field_tag("field", [](Object& object, Attributes& given) {
  const Vec2 size = given.Pair("size");
  auto& ground = Add<Sprite>(object);
  ground.SetPicture(given.Text("picture", "well"));
  ground.SetSize(size);
  auto& field = Add<TextField>(object);
  field.SetSize(size);
  TextLook look = given.Theme().Text(given.Text("look", "body"));
  look.align = Align::Left;
  look.width = size.x - 24;
  look.height = size.y - 8;
  field.SetLook(look, given.Yes("secret", false));
  field.SetHint(given.Text("hint"));
});
