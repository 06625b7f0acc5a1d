/*
 * Words the question for a lacking currency and opens the coin shop for it. Both depend on whether
 * the scene has the shop's window: without it the question keeps only the first line of its text
 * and has no yes, and OpenCoinShop shows a toast.
 */
#include "shops/not_enough.hpp"

#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "kit/android_toast.hpp"
#include "shops/ui_coin_shop_windows.hpp"

Question NotEnough(PriceType currency) {
  return OfferCoinShop(NotEnoughText(currency));
}

int NotEnoughText(PriceType currency) {
  // Whatever isn't diamonds or eco points gets 5098, not gold alone.
  return currency == PriceType::Dia ? 5099 : currency == PriceType::Eco ? 5100 : 5098;
}

Question OfferCoinShop(int text) {
  const std::string question = CommonScr::Get_Language_Data(text);
  if (The<UI_CoinShopWindows>()) return {.text = question};
  // There is nowhere to send the player to.
  return {.text = question.substr(0, question.find_first_of("\r\n")), .yes = 0, .no = 5068};
}

void OpenCoinShop(PriceType currency) {
  if (auto shop = The<UI_CoinShopWindows>())
    shop->OpenWindows(true, currency, false);
  else
    SayNotOpenYet();
}

void SayNotOpenYet() {
  AndroidToast::I().ShowToastMessage(CommonScr::Get_Language_Data(5213), ToastLength::Short);
}

void LookNotOpenYet(Object& button) {
  button.SetAlpha(0.5f);
}
