/*
 * Runs the window of card draws: the paid offers, the daily free draw with its second chance, and
 * the bonus box. Every draw takes the cards first and then hands them to UI_GachaResult, which
 * shows them and calls back when the player is done. The callback brings this window up to date,
 * with the bonus box after a paid draw and the right page of Free after a free one. While it is
 * open, news of currencies and badges refreshes the parts that depend on them.
 */
#include "shops/ui_gacha_windows.hpp"

#include "bag/ui_mybag_windows.hpp"
#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "data/texts.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/labels.hpp"
#include "kit/mark.hpp"
#include "kit/offer.hpp"
#include "kit/price_tag.hpp"
#include "kit/question_box.hpp"
#include "lobby/lobby_ui_menu.hpp"
#include "rewards/celebration.hpp"
#include "rules/badges.hpp"
#include "rules/bonus_box.hpp"
#include "rules/daily.hpp"
#include "rules/news.hpp"
#include "shops/bonus_bar.hpp"
#include "shops/ui_gacha_bonus.hpp"
#include "shops/ui_gacha_result.hpp"
#include "shops/ui_luxury_box_windows.hpp"

COMPONENT(UI_GachaWindows);
MARK(Draws, CommonScr::Alarm_LuxuryBox);
MARK(FreeDraw, CommonScr::Chk_GchaEventTime);

namespace {

using CommonScr::Get_Language_Data;

std::string OfferPath(size_t offer) {
  return "Draws/" + std::to_string(offer + 1);
}

}  // namespace

void UI_GachaWindows::Created() {
  using W = UI_GachaWindows;
  const std::pair<const char*, void (W::*)()> buttons[] = {
      {"Btn_Back", &W::Btn_Back},
      {"Btn_LuxuryBox", &W::Btn_LuxuryBox},
      {"Btn_MailBox", &W::Btn_MailBox},
      {"Bonus/Btn_OpenGachaBox", &W::Btn_OpenGachaBox},
      {"Free/Offer/Btn_FreeGacha", &W::Btn_FreeGacha},
      {"Free/Again/Btn_FreeGacha2_Yes", &W::Btn_FreeGacha2_Yes},
      {"Free/Again/Btn_FreeGacha2_No", &W::Btn_FreeGacha2_No},
      {"Draws/1/Btn_Draw", &W::Btn_Gach1},
      {"Draws/2/Btn_Draw", &W::Btn_Gach2},
      {"Draws/3/Btn_Draw", &W::Btn_Gach3},
      {"Draws/4/Btn_Draw", &W::Btn_Gach4}};
  for (auto [path, handler] : buttons) OnPress(path, handler);
  News::instance->currencies_changed.Reach(*this, [this](AmountsBefore, bool) {
    if (OpenFlg) ShowPrices();
  });
  // The clock moves on, too.
  News::instance->badges_changed.Reach(*this, [this] {
    if (!OpenFlg) return;
    ShowEvent();
    // Only the Offer page is hidden here. ShowFreeDraw("") would also take away the Again page,
    // which stands open just when the free draw has been used.
    if (CommonScr::Chk_GchaEventTime())
      ShowFreeDraw("Offer");
    else
      Part("Free/Offer").Hide();
  });
}

void UI_GachaWindows::Set_Windows() {
  // A positive DebugGachaBarCount overwrites the count in the profile each time the window is
  // filled. It has to come before ShowBonusBox, which draws the bar.
  if (const int begun = DefineData::instance->DebugGachaBarCount; begun > 0)
    Profile().GachCount = begun;
  ShowCounters(true);
  ShowPrices();
  ShowEvent();
  ShowBonusBox();
  // The Again page is never restored here. Whoever fills the window anew sees the free offer or
  // nothing.
  ShowFreeDraw(CommonScr::Chk_GchaEventTime() ? "Offer" : "");
}

void UI_GachaWindows::ShowPrices() {
  // In the order of CardOffers, whose index also picks the label and the part of the window. A new
  // or moved offer needs its label here, its part under Draws and its handler.
  constexpr const char* counts[] = {"5+1", "1", "5", "1"};
  const auto offers = CommonScr::CardOffers();
  for (size_t i = 0; i < offers.size(); i++) {
    Object& offer = Part(OfferPath(i));
    const bool alone = offers[i].kind == GachaType::One;
    ShowOnly(offer.Part("Backs"), alone ? "One" : "More");
    CommonScr::SetText(offer.Part("Count"), counts[i] + Get_Language_Data(5065));
    offer.Part<PriceTag>("Btn_Draw/Price").Show(offers[i].price);
    const bool lacks = CommonScr::Lacking({offers[i].price}) != PriceType::None;
    offer.Part<Sprite>("Btn_Draw").SetPicture(lacks ? "N_Button_off" : "button");
  }
  Part<PriceTag>("Free/Again/Btn_FreeGacha2_Yes/Price").Show(CommonScr::SecondFreeDraw().price);
}

// The bonus box may be better for a while, until the end of a day.
void UI_GachaWindows::ShowEvent() {
  const DefineData& event = *DefineData::instance;
  const int month = event.GahchaBonus_EndMonth, day = event.GahchaBonus_EndDay;
  const auto end = DateTime::Read(event.GahchaBonus_EndYear, month, day);
  // Whole days are compared, so the last day still counts: with an end of 3/31 the event shows all
  // through March 31. A date that cannot be read gives no end, and then no event is shown.
  const bool runs = end && CommonScr::InterNetDateTime().Date() <= *end;
  Part("Bonus/Event").Show(runs);
  if (runs)
    Write("Bonus/Event/Text",
          Get_Language_Data(50500, std::to_string(month) + "/" + std::to_string(day)));
}

void UI_GachaWindows::ShowBonusBox() {
  ShowBonusBar(Part("Bonus"));
  // The button also stands there while choices from an opened box still wait, so that the player
  // can get back to them. It takes the place of the count, the bar and the description.
  const bool opens = CommonScr::IsBonusBoxFull() || CommonScr::BonusWaits();
  for (const char* part : {"Count", "Bar", "Desc"}) Part("Bonus").Part(part).Show(!opens);
  Part("Bonus/Btn_OpenGachaBox").Show(opens);
}

void UI_GachaWindows::ShowCounters(bool shown) {
  The<Lobby_UI_Menu>()->ShowCurrencies(shown);
  Part("GoldKeys").Show(shown);
}

void UI_GachaWindows::Draw(size_t offer) {
  const CardOffer chosen = CommonScr::CardOffers().at(offer);
  // The offer is copied into both functions, so what is paid for and what is drawn are the same,
  // even if CardOffers has changed by the time they run.
  const auto price = [chosen] { return Offer{.prices = {chosen.price}}; };
  Buy("Question", price, [this, chosen] {
    const Cards cards = CommonScr::DrawCards(chosen);
    // The bonus box is drawn again only when the result has been seen, not while the chest is
    // still on the screen.
    The<UI_GachaResult>()->Show({.cards = cards, .paid = true, .then = [this] { ShowBonusBox(); }});
  });
}

void UI_GachaWindows::ShowFreeDraw(std::string_view page) {
  ShowOnly(Part("Free"), page);
}

// Both pages of Free are hidden while the cards are shown. The first free draw then leads to
// Again, the second to nothing. As paid stays false, the result offers no further draws beside the
// cards, even after the second one, which costs something.
void UI_GachaWindows::ShowFreeCards(const Cards& cards, bool another_one) {
  ShowFreeDraw("");
  The<UI_GachaResult>()->Show(
      {.cards = cards, .then = [=, this] { ShowFreeDraw(another_one ? "Again" : ""); }});
}

void UI_GachaWindows::Btn_FreeGacha() {
  // The offer may have lapsed since the button was shown, so it is checked again before any cards
  // are drawn.
  if (!CommonScr::Chk_GchaEventTime()) return ShowFreeDraw("");
  ShowFreeCards(CommonScr::DrawFreeCards(), true);
}

void UI_GachaWindows::Btn_FreeGacha2_Yes() {
  const CardOffer draw = CommonScr::SecondFreeDraw();
  const auto price = [draw] { return Offer{.prices = {draw.price}}; };
  Buy("Question", price, [=, this] { ShowFreeCards(CommonScr::DrawCards(draw), false); });
}

// Yes means to stop here, so the question says first what it is about.
void UI_GachaWindows::Btn_FreeGacha2_No() {
  const std::string about = "[FFD666]" + Get_Language_Data(5634) + "[-]\n";
  Ask("Question", {.text = about + Get_Language_Data(5633), .for_good = true},
      [this] { ShowFreeDraw(""); });
}

void UI_GachaWindows::Btn_OpenGachaBox() {
  // If the box does not open, the tap does nothing.
  if (CommonScr::OpenBonusBox()) The<UI_GachaBonus>()->OpenWindows(true);
}

// Called by UI_GachaBonus after it has closed, so that the effect and the changed bar are not
// covered by its page.
void UI_GachaWindows::CelebrateBonus() {
  ShowBonusBox();
  Part<Celebration>("Effect").Begin();
}

void UI_GachaWindows::Btn_MailBox() {
  The<UI_MybagWindows>()->OpenWindows(true, MyBagTabMode::Mail);
}

void UI_GachaWindows::Btn_LuxuryBox() {
  The<UI_LuxuryBoxWindows>()->OpenWindows(true);
}
