/*
 * Shows cards that have already been drawn, as they come out of a chest. Show keeps them in
 * drawn_, which all later steps read, and opens the window. TurnCards lays the cards out and
 * starts a routine that waits until they have been seen, then marks the best one and brings the
 * text and buttons. Btn_Ok closes the window and runs the callback that came with the cards.
 */
#include "shops/ui_gacha_result.hpp"

#include "data/data_table.hpp"
#include "data/texts.hpp"
#include "engine/base/text.hpp"
#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/button.hpp"
#include "engine/widgets/sprite.hpp"
#include "kit/price_tag.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/reward_card.hpp"
#include "rewards/reward_info.hpp"
#include "shops/bonus_bar.hpp"
#include "shops/ui_gacha_windows.hpp"

COMPONENT(UI_GachaResult);

namespace {

constexpr float between_cards = 204, one_after_another = 0.1f;
constexpr float below_one = -199, below_many = -158;
constexpr size_t places = 6;

// Gear of the best grades, and among free cards gold keys.
bool IsTreasure(const Struct_GachaItemData& card, bool paid) {
  constexpr int from_grade = 5;
  const auto* item = Data().S_T_Item_Data.Find(card.ItemKey);
  // Items with a row are judged by grade alone, from 5 up. A gold key counts only if it has no
  // such row and the cards were not paid for.
  return item ? item->Grade >= from_grade : !paid && card.ItemKey == Index_GoldKey;
}

std::string CardPath(size_t card) {
  return "Turned/Cards/" + std::to_string(card + 1);
}

}  // namespace

void UI_GachaResult::Created() {
  OnPress("Turned/Buttons/Btn_Ok", &UI_GachaResult::Btn_Ok);
  using W = UI_GachaWindows;
  const std::pair<const char*, void (W::*)()> draws[] = {
      {"1", &W::Btn_Gach1}, {"2", &W::Btn_Gach2}, {"3", &W::Btn_Gach3}, {"4", &W::Btn_Gach4}};
  // The buttons under Again call the same handlers as those of the draw window, so a repeated draw
  // takes the same way through price and purchase and comes back here through Show.
  for (auto [button, draw] : draws)
    OnPress(Part("Turned/Buttons/Again").Part(button),
            [draw = draw] { ((*The<UI_GachaWindows>()).*draw)(); });
}

void UI_GachaResult::OpenWindows(bool f_Flg) {
  // Otherwise the routine of the previous cards could bring up the buttons while the new chest is
  // still closed.
  buttons_.Stop();
  Part("Turned").Hide();
  Part<RewardInfo>("RewardInfo").OpenWindows(false);
  CardChest::OpenWindows(f_Flg);
  The<UI_GachaWindows>()->ShowCounters(!f_Flg);
  if (f_Flg) Reveal();
}

void UI_GachaResult::Show(DrawnCards drawn) {
  drawn_ = std::move(drawn);
  Part<Sprite>("Chest/Box/Chest").SetPicture(drawn_.chest);
  OpenWindows(true);
}

void UI_GachaResult::TurnCards() {
  constexpr float to_look_at_two = 0.6f, at_one = 0.9f, at_many = 2;
  const size_t count = drawn_.cards.size();
  FadeBacks();
  Part("Turned").Show();
  Part("Turned/Buttons").Hide();
  Part("Turned/Best").Hide();
  Write("Turned/Desc", "");
  const float shown = ShowCards();
  // The wait is added to the time the cards take to appear. One card gives 0.1 + 0.9 = 1 second,
  // two give 0.2 + 0.6 = 0.8, and six give 0.6 + 2 = 2.6.
  const float to_look = Hurried()    ? 0.2f
                        : count == 1 ? at_one
                        : count == 2 ? to_look_at_two
                                     : at_many;
  StartRoutine(buttons_, IEnum_ShowButtons(shown + to_look));
}

float UI_GachaResult::ShowCards() {
  const Cards& cards = drawn_.cards;
  const bool alone = cards.size() == 1;
  Part("Turned/Desc").SetPosition({0, alone ? below_one : below_many, 0});
  Part("Turned/Card").Show(alone);
  Part("Turned/Cards").Show(!alone);
  if (alone) ShowRewardCard(Part("Turned/Card"), cards.front());
  // Moves the row right by half a card's distance for each empty place, which keeps it centred.
  // Four cards leave two places empty, so it moves by 204 * 2 / 2 = 204. There may be no more than
  // six cards, since the subtraction is unsigned.
  const auto empty = static_cast<float>(places - cards.size());
  Part("Turned/Cards").SetPosition({between_cards * empty / 2, 0, 0});
  float delay = 0;
  for (size_t i = 0; i < places; i++) {
    Object& card = Part(CardPath(i));
    card.Show(!alone && i < cards.size());
    if (!card.Shown()) continue;
    ShowRewardCard(card, cards[i]);
    card.SetScale(0);
    // The delay grows before it is used: the first card starts after 0.1 seconds, the sixth after
    // 0.6. The last value is also what the function returns.
    TheEngine().tweens.Scale(card, 1, 0.2f, Ease::InOut, {.delay = delay += one_after_another});
  }
  return alone ? one_after_another : delay;
}

Routine UI_GachaResult::IEnum_ShowButtons(float seconds) {
  co_await Seconds(seconds);
  ShowBest();
  const std::string text = drawn_.text.empty() ? CommonScr::Get_Language_Data(5173) : drawn_.text;
  // Line breaks from the text table become spaces, so that the description runs on as one line.
  Write("Turned/Desc", Text::Replace(text, "\r\n", " "));
  Part("Turned/Buttons").Show();
  Part("Turned/Buttons/Again").Show(drawn_.paid);
  The<UI_GachaWindows>()->ShowCounters(true);
  if (drawn_.paid) ShowNextDraws();
  co_await Seconds(3);
  Part<Particles>("Turned/Best/Sparks").Emit(false);
}

void UI_GachaResult::ShowBest() {
  const Cards& cards = drawn_.cards;
  // Takes the first card that qualifies, not the one of the highest grade. With precious set this
  // is the first card, whatever it is.
  const auto best = std::ranges::find_if(
      cards, [this](const auto& card) { return drawn_.precious || IsTreasure(card, drawn_.paid); });
  if (best == cards.end()) return;
  const auto place = static_cast<size_t>(best - cards.begin());
  const Object& card = cards.size() == 1 ? Part("Turned/Card") : Part(CardPath(place));
  Object& rays = Part("Turned/Best");
  // A card in the row is placed relative to Turned/Cards, which ShowCards has moved, so that shift
  // is added. The single card lies outside the row and needs none.
  rays.SetPosition(card.Position() +
                   (cards.size() == 1 ? Vec3{} : Part("Turned/Cards").Position()));
  rays.Show();
  PlaySound(done_sound);
  Part<Particles>("Turned/Best/Sparks").Emit(true);
}

void UI_GachaResult::ShowNextDraws() {
  const auto offers = CommonScr::CardOffers();
  for (size_t i = 0; i < offers.size(); i++) {
    Object& button = Part("Turned/Buttons/Again").Part(std::to_string(i + 1));
    button.Part<PriceTag>("Price").Show(offers[i].price);
  }
  ShowBonusBar(Part("Turned/Buttons/Again/Bonus"));
}

void UI_GachaResult::Btn_Ok() {
  // Taken out before the window closes, so it runs once at most, and it may itself call Show
  // without its new cards being disturbed.
  const auto then = std::exchange(drawn_.then, nullptr);
  OpenWindows(false);
  if (then) then();
}
