#include "kit/held_amount.hpp"

#include "engine/base/text.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "rules/news.hpp"

COMPONENT(HeldAmount);

bool HeldAmount::Configure(std::string_view name, std::string_view value) {
  if (name != "Of") return false;
  currency_ = static_cast<PriceType>(Text::ToInt(value));
  return true;
}

void HeldAmount::Created() {
  News::instance->currencies_changed.Reach(*this, &HeldAmount::ShowAmount);
  ShowAmount();
}

void HeldAmount::Of(PriceType currency) {
  currency_ = currency;
  ShowAmount();
}

void HeldAmount::ShowAmount() {
  Part<Sprite>("Icon").SetPicture(CommonScr::CurrencyOf(currency_).icon);
  CommonScr::SetText(Part("Count"), Text::Grouped(CommonScr::Held(currency_)));
}
