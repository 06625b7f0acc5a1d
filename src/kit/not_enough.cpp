#include "kit/not_enough.hpp"

#include "data/texts.hpp"
#include "kit/scene_news.hpp"
#include "rules/packs.hpp"

namespace {

// The page of the packs with more of it; 0 for the currency shop. That one has some stones too, for
// whoever has taken all packs with them.
int PacksWith(PriceType wanted) {
  const Currency* currency = CommonScr::FindCurrency(static_cast<int>(wanted));
  if (!currency) return 0;
  const bool in_both = wanted == PriceType::RedStone || wanted == PriceType::Mythology;
  return in_both && !CommonScr::IsInAPack(wanted) ? 0 : currency->packs;
}

}  // namespace

bool HasShopFor(PriceType wanted) {
  const int page = PacksWith(wanted);
  return page != Currency::not_sold && (page == 0 || CommonScr::IsInAPack(wanted));
}

Question NotEnough(PriceType currency) {
  return OfferShopFor(currency, CommonScr::CurrencyOf(currency).shortage);
}

Question OfferShopFor(PriceType currency, int text) {
  return OfferShop(text, HasShopFor(currency));
}

Question OfferShop(int text, bool has_more) {
  const std::string question = CommonScr::Get_Language_Data(text);
  if (has_more) return {.text = question};
  // What it asks stands in its second line.
  return {.text = question.substr(0, question.find_first_of("\r\n")), .yes = 0, .no = 5068};
}

void OpenShopFor(PriceType wanted) {
  const int page = PacksWith(wanted);
  if (page == 0)
    SceneNews::instance->currency_wanted.Tell(wanted);
  else if (page != Currency::not_sold)
    SceneNews::instance->packs_wanted.Tell(page);
}
