#include "engine/widgets/button.hpp"

#include "engine/picture/theme.hpp"
#include "engine/scene/fence.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"

void Button::AddHandler(Handler handler, std::string name) {
  handlers_.push_back({std::move(name), std::move(handler)});
}

void Button::Release(bool inside) {
  held_ = false;
  if (inside) Tap();
}

void Button::Tap() {
  // A handler may change the handlers, or destroy the button.
  auto handlers = handlers_;
  Ref<Object> pressed = Host();
  for (const Named& each : handlers)
    if (pressed) Fence([&] { each.handler(*pressed); }, [&] { return each.name; });
}

// <button picture="button.main" size="180 56" text="OK"/>: the text becomes a child "Text", where
// the button holds no other.
static const LayoutTag button_tag("button", [](Object& object, Attributes& given) {
  Vec2 size = given.Pair("size");
  auto& ground = Add<Sprite>(object);
  ground.SetPicture(given.Text("picture", "button"));
  ground.SetSize(size);
  Add<Button>(object).SetSize(size);
  std::string text = given.Text("text");
  if (text.empty()) return;
  Object& caption = object.Add("Text");
  const BoxLook* box = given.Theme().Box(ground.Picture());
  if (box) caption.SetPosition({0, box->foot / 2, 0});  // the middle of what looks raised
  auto& label = Add<Label>(caption);
  TextLook look = given.Theme().Text("button");
  label.SetSize({size.x - 16, size.y - 8});
  look.width = label.Size().x;
  look.height = label.Size().y;
  label.SetColour(look.colour);
  label.SetLook(look);
  label.SetText(text);
});
