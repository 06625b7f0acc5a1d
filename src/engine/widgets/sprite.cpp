#include "engine/widgets/sprite.hpp"

#include "engine/scene/layout_tag.hpp"

void Sprite::Draw(Canvas& canvas, const Spot& spot) {
  canvas.Sprite(spot, size_, picture_, colour_, fill_, from_);
}

// <sprite picture="Icon_Gold" size="40 40" colour="FFFFFF"/>
static const LayoutTag sprite_tag("sprite", [](Object& object, Attributes& given) {
  auto& sprite = Add<Sprite>(object);
  sprite.SetPicture(given.Text("picture"));
  sprite.SetSize(given.Pair("size"));
  sprite.SetColour(given.Colour("colour", {}));
});

// <frame size="560 360"/>: a ground that also takes the taps upon it.
static const LayoutTag frame_tag("frame", [](Object& object, Attributes& given) {
  Vec2 size = given.Pair("size");
  auto& ground = Add<Sprite>(object);
  ground.SetPicture(given.Text("picture", "window"));
  ground.SetSize(size);
  Add<Blocker>(object).SetSize(size);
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
