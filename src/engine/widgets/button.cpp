#include "engine/widgets/button.hpp"

#include <algorithm>

#include "engine/picture/theme.hpp"
#include "engine/scene/fence.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"

void Button::SetHandler(Handler handler, std::string name) {
  handler_ = std::move(handler);
  name_ = std::move(name);
}

void Button::Release(bool inside) {
  held_ = false;
  if (inside) Tap();
}

void Button::Tap() {
  if (!handler_) return;
  auto handler = handler_;  // it may set another, or destroy the button
  Fence([&] { handler(Host()); }, [name = name_] { return name; });
}

// <button picture="button.main" size="180 56" text="#5012" look="button"/>
// With icon="Icon_Gold" it shows a picture: alone in the middle, or above its text. touch="64 64"
// is the least that a finger has to meet, sound="0" leaves its sound to the code. The picture and
// the text are its children "Icon" and "Text"; an empty text="" waits for the code.
static const LayoutTag button_tag("button", [](Object& object, Attributes& given) {
  Vec2 size = given.Pair("size"), touch = given.Pair("touch");
  auto& ground = Add<Sprite>(object);
  ground.SetPicture(given.Text("picture", "button"));
  ground.SetSize(size);
  auto& button = Add<Button>(object);
  button.SetSize({std::max(size.x, touch.x), std::max(size.y, touch.y)});
  button.SetSound(int(given.Number("sound", -1)));

  const BoxLook* box = given.Theme().Box(ground.Picture());
  float middle = box ? box->foot / 2 : 0;  // of what looks raised
  const bool has_icon = given.Has("icon"), has_text = given.Has("text");
  const float side = given.Number("icon-size", has_text ? size.y * 0.6f : size.y * 0.56f);
  TextLook look = given.Theme().Text(given.Text("look", "button"));
  const float line = has_icon ? look.size * 1.25f : 0;
  if (has_icon) {
    Object& icon = object.Add("Icon");
    icon.SetPosition({0, has_text ? middle + line / 2 : middle, 0});
    auto& sprite = Add<Sprite>(icon);
    sprite.SetPicture(given.Text("icon"));
    sprite.SetSize({side, side});
  }
  if (!has_text) return;
  Object& caption = object.Add("Text");
  caption.SetPosition({0, has_icon ? middle - side / 2 : middle, 0});
  auto& label = Add<Label>(caption);
  label.SetSize({size.x - 12, has_icon ? line : size.y - 8});
  label.SetColour(look.colour);
  label.SetLook(look);
  label.SetGivenText(given.Text("text"));
});
