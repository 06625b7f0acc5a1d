/*
 * Shows the picture and amount of one item or currency, once on creation and again whenever
 * currencies change or another currency is set.
 */
#include "kit/held_amount.hpp"

#include "engine/base/text.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "rules/bag.hpp"
#include "rules/counters.hpp"
#include "rules/item_names.hpp"

COMPONENT(HeldAmount);

bool HeldAmount::Configure(std::string_view name, std::string_view value) {
  if (name != "Of") return false;
  key_ = Text::ToInt(value);
  return true;
}

void HeldAmount::Created() {
  News::instance->currencies_changed.Reach(*this, &HeldAmount::ShowAmount);
  ShowAmount();
}

void HeldAmount::Of(PriceType currency) {
  key_ = static_cast<int>(currency);
  ShowAmount();
}

void HeldAmount::ShowAmount() {
  // A key that belongs to no currency is taken for an item's, and the amount is then the player's
  // count of that item.
  const Currency* currency = CommonScr::FindCurrency(key_);
  const int64_t held =
      currency ? CommonScr::Shown(currency->type) : CommonScr::Get_St_Item_MyCount(key_);
  Part<Sprite>("Icon").SetPicture(CommonScr::Get_ItemIconString(key_));
  CommonScr::SetText(Part("Count"), Text::Grouped(held));
}
