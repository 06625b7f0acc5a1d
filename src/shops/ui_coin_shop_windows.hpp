#pragma once

#include "kit/game_window.hpp"
#include "rules/currency_goods.hpp"
#include "rules/purse.hpp"

// The currency shop: gold, diamonds and eco points for one another, help at the water, and material
// for upgrades, on nine pages. It lies over all other windows, since whoever lacks something is
// sent here, and goes on from where he came when it closes.
class UI_CoinShopWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override { OpenWindows(f_Flg, PriceType::None); }
  void OpenWindows(bool f_Flg, PriceType f_Type);  // where there is more of it, or as it was last

  void Btn_Tab_AutoPlay() { ShowPage(CoinMode::Auto); }
  void ShowPage(CoinMode page);
  void Btn_Buy(int f_Key);  // a row of its table
  CoinMode CoinShopMode = CoinMode::Gold;

 private:
  void Set_Windows() override;
  void ShowGoods(Object& card, int key);
  void Set_BuyButton(Object& button, const Struct_CoinShop& row);
  void Btn_ItemInfo(const Struct_CoinShop& frenzy);
};
