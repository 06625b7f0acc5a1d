/*
 * Opens the coin shop for a currency if its window is in the scene, and otherwise shows a short
 * toast.
 */
#include "shops/open_coin_shop.hpp"

#include "app_shell/android_toast.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "shops/ui_coin_shop_windows.hpp"

void OpenCoinShop(PriceType currency) {
  constexpr int not_open_yet = 5213;
  if (auto shop = The<UI_CoinShopWindows>()) return shop->OpenWindows(true, currency, false);
  AndroidToast::I().ShowToastMessage(CommonScr::Get_Language_Data(not_open_yet),
                                     ToastLength::Short);
}
