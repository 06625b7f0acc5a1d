#include "engine/scene/layout_tag.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"

namespace {

template <class Kind>
Ref<Kind> In(Object& copy, const char* child, const char* attribute, Attributes& given) {
  auto found = copy.Child(child);
  auto widget = found ? found->Get<Kind>() : Ref<Kind>();
  if (!widget) given.Refuse(attribute, given.Text(attribute));
  return widget;
}

}  // namespace

// <include file="Prefabs/Switch" text="#5189" icon="Icon_Gold" sound="7"/>: what the copy shows as
// its "Text" and its "Icon", and how it sounds when it is tapped.
static const LayoutTag include_tag("include", [](Object& object, Attributes& given) {
  if (given.Has("text"))
    if (auto label = In<Label>(object, "Text", "text", given))
      label->SetGivenText(given.Text("text"));
  if (given.Has("icon"))
    if (auto sprite = In<Sprite>(object, "Icon", "icon", given))
      sprite->SetPicture(given.Text("icon"));
  if (!given.Has("sound")) return;
  if (auto button = object.Get<Button>())
    button->SetSound(int(given.Number("sound", 0)));
  else
    given.Refuse("sound", given.Text("sound"));
});
