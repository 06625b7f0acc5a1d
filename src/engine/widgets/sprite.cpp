/*
 * Hands the picture, its size, colour and visible share to the canvas; the layout tag sets all but
 * the share, which starts out whole.
 */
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
