#include "kit/not_enough.hpp"

#include "data/texts.hpp"
#include "engine/scene/object.hpp"
#include "kit/android_toast.hpp"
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

bool HasShopFor(PriceType wanted) {
  const SceneNews& news = *SceneNews::instance;
  const int page = PacksWith(wanted);
  if (page == Currency::not_sold) return false;
  return page ? news.packs_wanted.IsHeard() && CommonScr::IsInAPack(wanted)
              : news.currency_wanted.IsHeard();
}

}  // namespace

Question NotEnough(PriceType currency) {
  return OfferShopFor(currency, CommonScr::CurrencyOf(currency).shortage);
}

Question OfferShopFor(PriceType currency, int text) {
  const std::string question = CommonScr::Get_Language_Data(text);
  if (HasShopFor(currency)) return {.text = question};
  // There is nowhere to send the player to.
  return {.text = question.substr(0, question.find_first_of("\r\n")), .yes = 0, .no = 5068};
}

void OpenShopFor(PriceType wanted) {
  const int page = PacksWith(wanted);
  if (page == 0)
    SceneNews::instance->currency_wanted.Tell(wanted);
  else if (page != Currency::not_sold)
    SceneNews::instance->packs_wanted.Tell(page);
}

bool EnterWindow(std::string_view name) {
  const auto window = WindowNamed(name);
  window ? window->OpenWindows(true) : SayNotOpenYet();
  return bool(window);
}

void SayNotOpenYet() {
  AndroidToast::I().ShowToastMessage(CommonScr::Get_Language_Data(5213), ToastLength::Short);
}

void LookNotOpenYet(Object& button) {
  button.SetAlpha(0.5f);
}
