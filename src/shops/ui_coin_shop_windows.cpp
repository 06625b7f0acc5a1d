/*
 * Runs the coin shop's window, where one table, pages, links each tab to its mode, title and
 * currency. Tabs, counters and requests for a currency all lead to ShowPage, which remembers the
 * mode in CoinShopMode and has Set_Windows draw it. Set_Windows fills a list with cards, and each
 * card's button leads through Btn_Buy to an offer and then to SendCurrencyGoods. When currencies
 * change, an open window is drawn again, so that the buttons match what can be paid.
 */
#include "shops/ui_coin_shop_windows.hpp"

#include <algorithm>

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "kit/question_box.hpp"
#include "kit/scene_news.hpp"
#include "kit/sound_manger.hpp"
#include "kit/top_menu.hpp"
#include "rules/news.hpp"

COMPONENT(UI_CoinShopWindows);

namespace {

using CommonScr::Get_Language_Data;

struct Page {
  const char* tab;
  CoinMode mode;
  int title;
  PriceType sells;
};
// Searched by tab, by mode and by currency, so each of these should stay unique. Auto sells None,
// which OpenWindows takes as no wish for a page, so it is reached by its tab or as the last page
// shown.
constexpr Page pages[] = {{"Gold", CoinMode::Gold, 5016, PriceType::Gold},
                          {"Dia", CoinMode::Dia, 5018, PriceType::Dia},
                          {"Eco", CoinMode::Eco, 5075, PriceType::Eco},
                          {"Auto", CoinMode::Auto, 5648, PriceType::None},
                          {"Buring", CoinMode::Buring, 5807, PriceType::Buring},
                          {"ChProperty", CoinMode::ChProperty, 5784, PriceType::ChProperty},
                          {"Random", CoinMode::Random, 50009, PriceType::RandomStone},
                          {"RedStone", CoinMode::RedStone, 5839, PriceType::RedStone},
                          {"Methology", CoinMode::Methology, 5957, PriceType::Mythology}};

// More than six goods are narrower, so that the seventh peeps out.
constexpr size_t most_wide_ones = 6;
constexpr float wide = 196, narrow = 184;

// Buring is answered before row.Bonus is looked at, so its text appears even with a Bonus of 0.
// For the others 0 means no label; a Bonus of 30 puts "30%" before the text for Auto and after it
// elsewhere.
std::string Bonus(const Struct_CoinShop& row) {
  constexpr int bonus = 5808, off = 5623;
  const std::string percent = std::to_string(row.Bonus) + "%";
  if (row.Type == static_cast<int>(CoinMode::Buring)) return Get_Language_Data(bonus) + " 500%";
  if (row.Bonus == 0) return "";
  if (row.Type == static_cast<int>(CoinMode::Auto)) return percent + Get_Language_Data(off);
  return Get_Language_Data(bonus) + " " + percent;
}

}  // namespace

void UI_CoinShopWindows::Created() {
  OnTab("Frame/Pages", [this](const std::string& tab) {
    // The result is used unchecked, so every tab under Frame/Pages needs its row in pages.
    ShowPage(std::ranges::find(pages, tab, &Page::tab)->mode);
  });
  OnPress(Part("Frame/Btn_Premier"),
          [this] { Part<GameWindow>("UI_PremierDesc").OpenWindows(true); });
  // The handler copies the mode, since the loop's variables are gone by the time of a press.
  for (auto [counter, page] : {std::pair{"TopMenu/UI_Gold", CoinMode::Gold},
                               {"TopMenu/UI_Dia", CoinMode::Dia},
                               {"TopMenu/UI_Eco", CoinMode::Eco}})
    OnPress(Part(counter), [this, page = page] { ShowPage(page); });
  SceneNews::instance->currency_wanted.Reach(
      *this, [this](PriceType wanted) { OpenWindows(true, wanted); });
  News::instance->currencies_changed.Reach(*this, [this](const AmountsBefore&, bool) {
    // A closed window can skip this, as OpenWindows draws the page afresh.
    if (OpenFlg) Set_Windows();  // what can be paid now
  });
}

void UI_CoinShopWindows::OpenWindows(bool f_Flg, PriceType f_Type) {
  if (f_Flg) {
    // Dia finds the second row and opens its page. None, or a currency that no page sells, brings
    // back the page in CoinShopMode.
    const auto* page = std::ranges::find(pages, f_Type, &Page::sells);
    const bool last = f_Type == PriceType::None || page == std::end(pages);
    ShowPage(last ? CoinShopMode : page->mode);
    Part<TopMenu>("TopMenu").Set_MyGoldItem({}, false);
    PlaySound(tap_sound);
  }
  GameWindow::OpenWindows(f_Flg);
}

// Scrolling to the top belongs here and not in Set_Windows, which also runs when currencies change
// while the player may be halfway down a list. Both lists are reset, whichever of them is shown.
void UI_CoinShopWindows::ShowPage(CoinMode page) {
  CoinShopMode = page;
  Set_Windows();
  for (const char* list : {"Frame/Goods/Wide", "Frame/Goods/Narrow"})
    Part<RowList>(list).ScrollTo(0);
}

void UI_CoinShopWindows::Set_Windows() {
  const Page& page = *std::ranges::find(pages, CoinShopMode, &Page::mode);
  Write("Frame/Title", page.title);
  ChooseTab(Part("Frame/Pages"), page.tab);
  const auto goods = CommonScr::CurrencyGoodsOn(CoinShopMode);
  // Six goods still go into the wide list, the seventh moves them all to the narrow one. With the
  // margins taken off, the buy button is 172 wide on a wide card and 160 on a narrow one.
  const bool many = goods.size() > most_wide_ones;
  const std::string list = many ? "Narrow" : "Wide";
  ShowOnly(Part("Frame/Goods"), list);
  Part<RowList>("Frame/Goods/" + list).Fill(goods, [this, many](Object& card, int key) {
    constexpr float height = 414, margins = 24, button_height = 72;
    const float width = many ? narrow : wide;
    card.Get<Sprite>()->SetSize({width, height});
    card.Part<Sprite>("Btn_Buy").SetSize({width - margins, button_height});
    ShowGoods(card, key);
  });
}

void UI_CoinShopWindows::ShowGoods(Object& card, int key) {
  const Struct_CoinShop& row = Data().S_T_CoinShop_Data.At(key);
  card.Part<Sprite>("Icon").SetPicture(row.IconName);
  CommonScr::SetText(card.Part("Amount"), CommonScr::AmountText(row, CommonScr::AmountOf(row)));
  // An ItemOldCount of 0 means that there is no usual amount, and the text is emptied.
  CommonScr::SetText(card.Part("Usual"),
                     row.ItemOldCount ? CommonScr::AmountText(row, row.ItemOldCount) : "");
  const std::string bonus = Bonus(row);
  card.Part("Bonus").Show(!bonus.empty());
  CommonScr::SetText(card.Part("Bonus/Text"), bonus);
  card.Part("Btn_Info").Show(row.Type == static_cast<int>(CoinMode::Buring));
  // The row is copied into the handler, which runs long after this call.
  OnPress(card.Part("Btn_Info"), [this, row] { Btn_ItemInfo(row); });
  Set_BuyButton(card.Part("Btn_Buy"), row);
}

// No prices at all means that the goods are free. Otherwise the tag shows the first price, while
// the picture depends on whether any of them is lacking. A button that looks off can still be
// pressed and goes on to Btn_Buy.
void UI_CoinShopWindows::Set_BuyButton(Object& button, const Struct_CoinShop& row) {
  const auto prices = CommonScr::PricesOf(row);
  const bool free = prices.empty(), lacking = CommonScr::Lacking(prices) != PriceType::None;
  button.Get<Sprite>()->SetPicture(free ? "N_Button_4" : lacking ? "N_Button_off" : "button");
  button.Part("Text").Show(free);
  button.Part("Cost").Show(!free);
  if (!free) button.Part<PriceTag>("Cost").Show(prices.front());
  OnPress(button, [this, key = row.Key] { Btn_Buy(key); });
}

void UI_CoinShopWindows::Btn_Buy(int f_Key) {
  const Struct_CoinShop row = Data().S_T_CoinShop_Data.At(f_Key);
  // A function rather than a finished offer, so that prices and amount are worked out whenever it
  // is called. It holds its own copy of the row and doesn't depend on this call's locals.
  const auto offer = [row] {
    constexpr int buy_it = 5032, take_it = 50100;
    const auto prices = CommonScr::PricesOf(row);
    return Offer{.text = "[FFE200]" + CommonScr::AmountText(row, CommonScr::AmountOf(row)) + "[-]" +
                         Get_Language_Data(prices.empty() ? take_it : buy_it),
                 .prices = prices};
  };
  Buy("Question", offer, [this, row] {
    constexpr int sent = 18, in_the_mail = 5235;
    // If nothing could be sent, there is neither sound nor notice.
    if (!CommonScr::SendCurrencyGoods(row)) return;
    PlaySound(sent);
    Ask("Question", Notice(in_the_mail));
  });
}

void UI_CoinShopWindows::Btn_ItemInfo(const Struct_CoinShop& frenzy) {
  const int item = CommonScr::ItemOf(frenzy);
  const int kind = Data().S_T_Item_Data.At(item).ItemKey;
  constexpr int first_kind = 80100, first_text = 5809;
  // Texts follow the order of the kinds: kind 80102 gets text 5811, with ItemCount filled in.
  Ask("Question",
      Notice(Get_Language_Data(first_text + kind - first_kind, std::to_string(frenzy.ItemCount))));
}
