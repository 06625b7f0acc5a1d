/*
 * Plays the game with three luxury cards: they fly out of the box, are shown, gathered, spread out
 * again face down, and one is picked. Deal keeps the cards and starts the first routine, which
 * ends by setting may_pick_. The tap that uses this up starts the second routine, which uncovers
 * the picked card and then the other two. Both run in show_, so closing the page stops whichever
 * is under way.
 */
#include "shops/ui_luxury_cards.hpp"

#include "engine/engine.hpp"
#include "engine/motion/particles.hpp"
#include "engine/scene/the.hpp"
#include "kit/item_icons.hpp"
#include "kit/labels.hpp"
#include "kit/sound_manger.hpp"
#include "rewards/reward_card.hpp"
#include "shops/ui_luxury_box_windows.hpp"

COMPONENT(UI_LuxuryCards);

namespace {

constexpr int cards = 3;
constexpr int move = 12, present = 75;  // sounds
constexpr Vec3 middle{0, 4, 0};
constexpr float between = 210;

Vec3 PlaceOf(size_t card) {
  // Card 1 of 0 to 2 lies in the middle, the others 210 to either side, so x is -210, 0 or 210.
  return middle + Vec3{(static_cast<float>(card) - 1) * between, 0, 0};
}

}  // namespace

Object& UI_LuxuryCards::Front(size_t card) const {
  return Part("Fronts").Part(std::to_string(card + 1));
}
Object& UI_LuxuryCards::Back(size_t card) const {
  return Part("Backs").Part(std::to_string(card + 1));
}

void UI_LuxuryCards::Created() {
  for (size_t card = 0; card < cards; card++)
    OnPress(Back(card), [this, card] { Btn_CardWindows(card); });
  OnPress("Btn_Ok", &UI_LuxuryCards::Btn_CardWindows_Exit);
}

void UI_LuxuryCards::OpenWindows(bool f_Flg) {
  show_.Stop();
  // Stopping the show may leave a pick open that belongs to the old cards, so it is withdrawn as
  // well.
  may_pick_ = false;
  WindowPage::OpenWindows(f_Flg);
}

void UI_LuxuryCards::Deal(const LuxuryCards& cards) {
  cards_ = cards;
  StartRoutine(show_, IEnum_Open_CardWindows());
}

void UI_LuxuryCards::FillFronts(const std::array<Struct_GachaItemData, 3>& shown) {
  for (size_t card = 0; card < cards; card++) ShowRewardCard(Front(card), shown[card]);
}

void UI_LuxuryCards::ShowSeen() {
  for (size_t card = 0; card < cards; card++) {
    Object& slot = Part("Seen").Part(std::to_string(card + 1));
    CommonScr::Set_S_T_ItemIcon(slot, cards_.drawn[card].ItemKey, 0);
    CommonScr::SetText(slot.Part("Count"), "");
  }
  Part("Seen").Show();
}

void UI_LuxuryCards::ShowFront(size_t card) {
  Back(card).Hide();
  Front(card).Show();
}

void UI_LuxuryCards::Spread(bool apart) {
  constexpr float seconds = 0.4f;
  for (size_t card = 0; card < cards; card++)
    TheEngine().tweens.Position(apart ? Back(card) : Front(card), apart ? PlaceOf(card) : middle,
                                seconds, Ease::InOut);
  PlaySound(move);
}

// All three closed, and still in the box.
void UI_LuxuryCards::PutIntoBox() {
  for (const char* part : {"Seen", "Chosen", "Btn_Ok"}) Part(part).Hide();
  Write("Desc", "");
  // The fronts are filled while they are hidden or about to be, so the new cards are not seen
  // before they are turned.
  FillFronts(cards_.drawn);
  Object& box = Part("Box");
  for (size_t card = 0; card < cards; card++) {
    Front(card).Part("Button").Hide();
    Front(card).Hide();
    Front(card).SetPosition(PlaceOf(card));
    Back(card).Show();
    // All backs start at the box with no size, which makes them seem to come out of it when they
    // move and grow.
    Back(card).SetPosition(box.Position());
    Back(card).SetScale(0);
  }
  box.Show();
  box.SetScale(1.6f);
  TheEngine().tweens.Scale(box, 1, 0.2f);
}

// The whole deal takes about 5.6 seconds, and until its last line taps on the cards do nothing.
Routine UI_LuxuryCards::IEnum_Open_CardWindows() {
  constexpr int turn = 9, seen = 18;
  constexpr float step = 0.2f;
  Tweens& tweens = TheEngine().tweens;
  PutIntoBox();
  PlaySound(move);
  co_await Seconds(0.8f);

  for (size_t card = 0; card < cards; card++) {
    // A flight lasts 0.4 seconds but the next begins after 0.2, so two cards are in the air at
    // once.
    tweens.Position(Back(card), PlaceOf(card), 2 * step, Ease::InOut);
    tweens.Scale(Back(card), 1, 2 * step);
    co_await Seconds(step);
    PlaySound(present);
  }
  co_await Seconds(1);
  for (size_t card = 0; card < cards; card++) {
    ShowFront(card);
    PlaySound(turn);
    co_await Seconds(step);
  }
  co_await Seconds(0.3f);
  ShowSeen();
  PlaySound(seen);
  co_await Seconds(1);

  Spread(false);
  // Longer than the 0.4 seconds of Spread, so the fronts have met before they are exchanged for
  // backs on the same spot.
  co_await Seconds(0.6f);
  for (size_t card = 0; card < cards; card++) {
    Front(card).Hide();
    Back(card).SetPosition(middle);
    Back(card).Show();
  }
  co_await Seconds(step);
  Spread(true);
  co_await Seconds(0.5f);
  Write("Desc", 50030);
  may_pick_ = true;
}

void UI_LuxuryCards::Btn_CardWindows(size_t card) {
  // The exchange lets exactly one tap through. Further taps, even on another card, find may_pick_
  // already false.
  if (std::exchange(may_pick_, false)) StartRoutine(show_, IEnum_Btn_CardWindows(card));
}

Routine UI_LuxuryCards::IEnum_Btn_CardWindows(size_t picked) {
  PlaySound(present);
  Write("Desc", 5235);
  co_await Seconds(0.5f);

  Part("Seen").Hide();
  // What each front shows is settled only now that the pick is known. This must happen while all
  // three are still covered by their backs.
  FillFronts(cards_.LaidOut(picked));
  // The fronts are still in the middle, where Spread(false) gathered them.
  for (size_t card = 0; card < cards; card++) Front(card).SetPosition(PlaceOf(card));
  PlaySound(done_sound);
  TheEngine().tweens.Play(Back(picked));  // edge-on
  co_await Seconds(0.3f);
  // The front replaces the back after 0.3 seconds of its turn. The other two follow later, so that
  // the picked card is seen first.
  ShowFront(picked);
  for (const char* part : {"Chosen", "Sparks"}) Part(part).SetPosition(PlaceOf(picked));
  Part("Chosen").Show();
  co_await Seconds(0.3f);
  for (size_t card = 0; card < cards; card++) {
    if (card == picked) continue;
    ShowFront(card);
    co_await Seconds(0.2f);
  }
  Part("Box").Hide();
  // The way out appears only after all cards are open, and it need not wait for the sparks, which
  // go on for four seconds.
  Part("Btn_Ok").Show();
  Part<Particles>("Sparks").Emit(true);
  co_await Seconds(4);
  Part<Particles>("Sparks").Emit(false);
}

void UI_LuxuryCards::Btn_CardWindows_Exit() {
  The<UI_LuxuryBoxWindows>()->OpenPage("Box");
}
