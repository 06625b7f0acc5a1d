/*
 * Lays out a currency's icon beside an amount and colours the amount by whether it can be paid.
 * The public Show methods differ in the text and in costs_, then share Write, which keeps the
 * price so that a later change of the currencies can judge it again. The layout tag at the end
 * builds the "Icon" and "Count" children that the methods look up.
 */
#include "kit/price_tag.hpp"

#include "engine/base/text.hpp"
#include "engine/picture/theme.hpp"
#include "engine/scene/layout_tag.hpp"
#include "engine/widgets/label.hpp"
#include "engine/widgets/sprite.hpp"
#include "rules/item_names.hpp"
#include "rules/news.hpp"

namespace {

constexpr float gap = 8;

}  // namespace

void PriceTag::Created() {
  News::instance->currencies_changed.Reach(*this, &PriceTag::ShowWhetherItCanBePaid);
}

void PriceTag::Show(Price price) {
  // Set before Write, which ends by choosing the colour from it.
  costs_ = true;
  Write(price, Text::Grouped(price.amount));
}

void PriceTag::ShowHeld(Price price) {
  costs_ = true;
  Write(price,
        Text::Grouped(CommonScr::Held(price.currency)) + " / " + Text::Grouped(price.amount));
}

void PriceTag::ShowGain(Price price) {
  costs_ = false;
  Write(price, Text::Grouped(price.amount));
}

void PriceTag::Write(Price price, const std::string& text) {
  price_ = price;
  auto& icon = Part<Sprite>("Icon");
  auto& count = Part<Label>("Count");
  icon.SetPicture(CommonScr::Get_ItemIconString(static_cast<int>(price.currency)));
  count.SetText(text);
  // An amount wider than its label counts as the label's width.
  const float width = std::min(count.TextWidth(), count.Size().x);
  const float side = icon.Size().x, whole = side + gap + width;
  const bool picture_last = align_ == Align::Right;  // so that those of several lines align
  // With an icon of 40 and a text of 60 the whole is 108. Centred, it starts at -54: the icon's
  // middle is at -34 and the text begins at -6.
  const float left = align_ == Align::Left ? 0 : picture_last ? -whole : -whole / 2;
  icon.Host().SetPosition({(picture_last ? -side : left) + side / 2, 0, 0});
  count.Host().SetPosition({left + (picture_last ? 0 : side + gap) + count.Size().x / 2, 0, 0});
  ShowWhetherItCanBePaid();
}

void PriceTag::ShowWhetherItCanBePaid() {
  const bool lacking = costs_ && CommonScr::Lacking({price_}) != PriceType::None;
  Part<Label>("Count").SetColour(lacking ? Red() : usual_);
}

// One that can be read on the ground at hand.
Colour PriceTag::Red() const {
  constexpr Colour on_dark{255, 107, 92}, on_blue{255, 159, 147}, on_orange{122, 18, 8};
  // The search starts at the tag's own object and climbs to the nearest sprite; with none, the
  // ground counts as dark.
  const Object* below = &Host();
  while (below && !below->Get<Sprite>()) below = below->Parent();
  const std::string ground = below ? below->Get<Sprite>()->Picture() : "";
  if (ground == "button.main") return on_orange;
  return ground.starts_with("button") || ground.starts_with("N_Button") ? on_blue : on_dark;
}

// <price look="button.main" icon="40" size="200 40" align="left"/>: the size is the room for the
// amount.
static const LayoutTag price_tag("price", [](Object& object, Attributes& given) {
  const std::string name = given.Text("look", "button");
  const float side = given.Number("icon", 40);
  auto& icon = Add<Sprite>(object.Add("Icon"));
  icon.SetSize({side, side});
  auto& count = Add<Label>(object.Add("Count"));
  TextLook look = given.Theme().Text(name);
  // The label stays left-aligned whatever the tag's own alignment, since Write reckons from the
  // label's left edge.
  look.align = Align::Left;
  count.SetSize(given.Pair("size", {200, 40}));
  count.SetColour(look.colour);
  count.SetLook(look);
  auto& tag = Add<PriceTag>(object);
  tag.SetColour(look.colour);
  const std::string align = given.Text("align", "centre");
  if (align == "left")
    tag.SetAlign(Align::Left);
  else if (align == "right")
    tag.SetAlign(Align::Right);
  else if (align != "centre")
    given.Refuse("align", align);
});
