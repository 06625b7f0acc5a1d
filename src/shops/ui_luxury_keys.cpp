/*
 * Lets the player choose a lot, shows what that many luxury keys cost, and makes them. The chosen
 * lot is kept in LuxuryKey_Count, from which both the prices and the making are taken. News of
 * currencies redraws the costs, and news of the game redraws the shop buttons.
 */
#include "shops/ui_luxury_keys.hpp"

#include "data/name_and_value.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/not_enough.hpp"
#include "kit/sound_manger.hpp"
#include "rules/bag.hpp"
#include "rules/luxury_box.hpp"
#include "rules/news.hpp"

COMPONENT(UI_LuxuryKeys);

void UI_LuxuryKeys::Created() {
  OnPress("Making/Btn_Make", &UI_LuxuryKeys::Btn_LuxuryKey_Make);
  OnPress(Part("Owned/GoldKeys/Btn_Shop"), [] { OpenShopFor(PriceType::GoldKey); });
  OnPress(Part("Owned/GoldCarbon/Btn_Shop"), [] { OpenShopFor(PriceType::GoldCarbon); });
  OnTab("Making/Lots", [this](const std::string& lot) { Btn_LuxuryKeyCount(Text::ToInt(lot)); });
  News::instance->currencies_changed.Reach(*this, [this](AmountsBefore, bool) { ShowCosts(); });
  News::instance->game_changed.Reach(*this, &UI_LuxuryKeys::ShowShops);
}

std::string UI_LuxuryKeys::CountText(int count) {
  return CommonScr::NameAndValue(
      5982, Text::Grouped(int64_t{count}) + CommonScr::Get_Language_Data(5081));
}

void UI_LuxuryKeys::Set_Windows() {
  Write("Owned/Count", CountText(CommonScr::Get_St_Item_MyCount(LuxuryKeyItem)));
  ShowShops();
  ShowCosts();
}

// Only packs bring more, and each of them once.
void UI_LuxuryKeys::ShowShops() {
  Part("Owned/GoldKeys/Btn_Shop").Show(HasShopFor(PriceType::GoldKey));
  Part("Owned/GoldCarbon/Btn_Shop").Show(HasShopFor(PriceType::GoldCarbon));
}

void UI_LuxuryKeys::ShowCosts() {
  const auto prices = CommonScr::PriceOfLuxuryKeys(LuxuryKey_Count);
  constexpr const char* places[] = {"Making/GoldKeys/Count", "Making/GoldCarbon/Count"};
  // Prices and places go by the same index, gold keys first, so places needs an entry for each
  // price that PriceOfLuxuryKeys returns.
  for (size_t i = 0; i < prices.size(); i++) {
    // Each price is tested by itself here, so that just the count that falls short turns red; the
    // button below goes by all of them together.
    const bool lacks = CommonScr::Lacking({prices[i]}) != PriceType::None;
    Write(places[i], (lacks ? "[FF1209]" : "") + Text::Grouped(prices[i].amount));
  }
  const bool lacks = CommonScr::Lacking(prices) != PriceType::None;
  Part<Sprite>("Making/Btn_Make").SetPicture(lacks ? "N_Button_off" : "button.main");
}

void UI_LuxuryKeys::Btn_LuxuryKeyCount(int f_Count) {
  LuxuryKey_Count = f_Count;
  ChooseTab(Part("Making/Lots"), std::to_string(f_Count));
  ShowCosts();
}

void UI_LuxuryKeys::Btn_LuxuryKey_Make() {
  // The button's picture doesn't stop a press, so the result decides: if no keys were made,
  // nothing is played.
  if (CommonScr::MakeLuxuryKeys(LuxuryKey_Count)) StartRoutine(making_, IEnum_Btn_LuxuryKey_Make());
}

Routine UI_LuxuryKeys::IEnum_Btn_LuxuryKey_Make() {
  constexpr int gather = 90, begin = 72, ready = 71;
  constexpr float swollen = 1.1f;
  Tweens& tweens = TheEngine().tweens;
  // Hidden for the 1.3 seconds until the count has swollen, so a second press can't start the show
  // again in between.
  Part("Making/Btn_Make").Hide();
  Part("Owned/Effect").Show();
  PlaySound(begin);
  PlaySound(gather);
  co_await Seconds(1);
  Set_Windows();
  tweens.Scale(Part("Owned/Count"), swollen, 0.1f);
  co_await Seconds(0.3f);
  Part("Owned/Count").SetScale(1);
  Part("Owned/Effect").Hide();
  Part("Making/Btn_Make").Show();
  Part("Owned/Key").SetScale(swollen);
  tweens.Scale(Part("Owned/Key"), 1, 0.2f);
  PlaySound(ready);
}
