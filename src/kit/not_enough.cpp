#include "kit/not_enough.hpp"

#include "data/texts.hpp"
#include "engine/scene/object.hpp"
#include "kit/android_toast.hpp"
#include "kit/scene_news.hpp"

namespace {

int PacksWith(PriceType wanted) {
  const Currency* currency = CommonScr::FindCurrency(static_cast<int>(wanted));
  return currency ? currency->packs : 0;
}

bool HasShopFor(PriceType wanted) {
  const SceneNews& news = *SceneNews::instance;
  const int page = PacksWith(wanted);
  if (page == Currency::not_sold) return false;
  return page ? news.packs_wanted.IsHeard() : news.currency_wanted.IsHeard();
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
  SceneNews& news = *SceneNews::instance;
  if (!HasShopFor(wanted)) return SayNotOpenYet();
  if (const int page = PacksWith(wanted))
    news.packs_wanted.Tell(page);
  else
    news.currency_wanted.Tell(wanted);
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
