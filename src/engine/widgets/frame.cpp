#include "engine/widgets/frame.hpp"

#include "engine/picture/theme.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/full_frame.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"

namespace {

constexpr float header_height = 62;
constexpr Vec2 full{1148, 616};  // with a rail of pages beside it
constexpr Vec2 finger{64, 64};   // the least that it should have to meet

Button& AddCornerButton(Object& frame, const std::string& name, Vec2 at, Vec2 size,
                        const char* ground, const char* icon) {
  Object& object = frame.Add(name);
  object.SetPosition({at.x, at.y, 0});
  auto& box = Add<Sprite>(object);
  box.SetPicture(ground);
  box.SetSize(size);
  auto& button = Add<Button>(object);
  button.SetSize(finger);
  auto& picture = Add<Sprite>(object.Add("Icon"));
  picture.SetPicture(icon);
  picture.SetSize({26, 26});
  return button;
}

void CloseAround(const Object& cross) {
  for (const Object* around = cross.Parent(); around; around = around->Parent())
    for (const auto& component : around->Components())
      if (auto* closes = dynamic_cast<ClosedByCross*>(component.get())) return closes->Close();
}

void AddTitle(Object& frame, Attributes& given, Vec2 size, float left) {
  const float middle = (size.y - header_height) / 2;
  Object& header = frame.Add("Header");
  header.SetPosition({0, middle, 0});
  auto& ground = Add<Sprite>(header);
  ground.SetPicture("window.header");
  ground.SetSize({size.x, header_height});

  Object& title = frame.Add("Title");
  auto& label = Add<Label>(title);
  TextLook look = given.Theme().Text("title");
  look.align = Align::Left;
  title.SetPosition({(left - 90) / 2, middle, 0});
  label.SetSize({size.x - left - 90, 40});
  label.SetColour(look.colour);
  label.SetLook(look);
  label.SetGivenText(given.Text("title"));
}

}  // namespace

// <frame size="760 600" title="#5424" close="Btn_Exit" back="Btn_Back"/>: a window's ground, which
// takes the taps upon it. With a title it has a header, and in it the buttons of these names that
// close it or lead back, which is the same unless the code knows better. title="" waits for the
// code, which finds it as "Title".
static const LayoutTag frame_tag("frame", [](Object& object, Attributes& given) {
  Vec2 size = given.Pair("size");
  auto& ground = Add<Sprite>(object);
  ground.SetPicture(given.Text("picture", "window"));
  ground.SetSize(size);
  Add<Blocker>(object).SetSize(size);
  if (size.x >= full.x && size.y >= full.y) Add<FullFrame>(object);
  const bool inner =
      given.Yes("inner", false);  // within another window, whose close stays the red one
  if (given.Has("title")) AddTitle(object, given, size, given.Has("back") ? 96 : 28);
  const float row = (size.y - header_height) / 2;
  if (given.Has("back"))
    AddCornerButton(object, given.Text("back"), {-size.x / 2 + 44, row}, {64, 48}, "tab",
                    "Arrow_Back")
        .SetHandler(CloseAround, "back");
  if (given.Has("close"))
    AddCornerButton(object, given.Text("close"), {size.x / 2 - 39, row}, {46, 46},
                    inner ? "tab" : "button.close", "Icon_Close")
        .SetHandler(CloseAround, "close");
});

// <panel shade="yes">: holds other things; a shade darkens the whole screen and takes its taps.
static const LayoutTag panel_tag("panel", [](Object& object, Attributes& given) {
  if (!given.Yes("shade", false)) return;
  constexpr Vec2 everything{8000, 4000};
  auto& shade = Add<Sprite>(object);
  shade.SetPicture("shade");
  shade.SetSize(everything);
  Add<Blocker>(object).SetSize(everything);
});

void ResizeFrame(Object& frame, Vec2 size) {
  frame.Get<Sprite>()->SetSize(size);
  frame.Get<Blocker>()->SetSize(size);
}
