// The cards of an evolution, and the carp that mends one of them.
#include "engine/engine.hpp"
#include "engine/motion/animator.hpp"
#include "kit/fish_tank.hpp"
#include "kit/item_icons.hpp"
#include "kit/sound_manger.hpp"
#include "upgrades/ui_evolution_slot_windows.hpp"

namespace {

constexpr int cards = 4;

// Cards 1 to 4 lie at -339, -113, 113 and 339, so the row is centred; another number of cards
// would need another first.
float CardAt(int card) {  // from the middle of the screen
  constexpr float first = -339, step = 226;
  return first + step * static_cast<float>(card - 1);
}

}  // namespace

Routine UI_EvolutionSlotWindows::IEnum_PlayGame(bool success) {
  constexpr float step = 0.2f;
  int failed = 0;
  while (PlayCount > 0) {
    // Kept outside the loop, because the rescue needs to know which card failed in the last deal.
    failed = TheEngine().random.Int(1, cards + 1);
    for (int card = 1; card <= cards; card++) {
      Set_OpenCard(card, card == failed ? Face::Failure : Face::Success);
      PlaySound(tap_sound);
      co_await RealSeconds(card < cards ? step : 1);
    }
    Set_PlayCount(PlayCount - 1);
    PlaySound(refused_sound);
    // Leaves before CloseCards, so that the last deal stays face up for the ending.
    if (PlayCount == 0) break;
    CloseCards();
    co_await RealSeconds(0.3f);
  }
  if (success) {
    // The rescue takes over the handle show_, so stopping show_ in OpenWindows reaches whichever
    // part is playing.
    StartRoutine(show_, IEnum_Rescue(failed));
    co_return;
  }
  co_await RealSeconds(1);
  End(false);
}

// The carp swims by, comes back for the failed card, and leaves it to the light.
Routine UI_EvolutionSlotWindows::IEnum_Rescue(int card) {
  constexpr float seconds[] = {3, 2.6f, 2.4f, 2};  // to each card
  constexpr float beside = 235, gone = -1023;
  constexpr int swimming = 65, touch = 50;
  SoundManger::instance->SoundPlay(swimming, 1, true);
  ShadeOthers(card, 0.75f);
  co_await RealSeconds(0.2f);
  Swim(gone, 2);
  co_await RealSeconds(2.5f);
  // The carp stops 235 to the right of the card: at -104 for card 1 and at 574 for card 4. The
  // nearer card gets less time, and the wait below adds 0.2 seconds so that the carp has arrived
  // before it touches.
  Swim(CardAt(card) + beside, seconds[card - 1]);
  co_await RealSeconds(seconds[card - 1] + 0.2f);
  Card(card).Part("Frame").Show();
  co_await RealSeconds(0.5f);
  fish_->Get<Animator>()->Play("Touch");
  PlaySound(touch);
  co_await RealSeconds(0.2f);
  SoundManger::instance->SoundStop(swimming);
  Set_OpenCard(card, Face::Back);
  co_await RealSeconds(1);
  TheEngine().tweens.Position(Part("Fish"), {gone, Part("Fish").Position().y, 0}, 1);
  ShadeOthers(card, 0);
  SuccessCardEffect(true, true);
  co_await RealSeconds(2);
  SuccessCardEffect(false);
  // Stopping the light has hidden all the frames, so this one is lit again before the card turns.
  Card(card).Part("Frame").Show();
  Set_OpenCard(card, Face::Success);
  co_await RealSeconds(1);
  StartRoutine(show_, IEnum_Celebrate());
}

// The cards become one thing, as the copies did.
Routine UI_EvolutionSlotWindows::IEnum_Celebrate() {
  constexpr int evolved = 89;
  constexpr float meeting = 0.35f;
  PlaySound(evolved);
  for (int card = 1; card <= cards; card++) TheEngine().tweens.Play(Card(card));
  SuccessCardEffect(true);
  co_await RealSeconds(1.4f);
  SuccessCardEffect(false);
  // An empty position is the middle of the row, where the four cards meet. They are hidden once
  // the move is over, and "Success" takes their place.
  for (int card = 1; card <= cards; card++)
    TheEngine().tweens.Position(Card(card), {}, meeting, Ease::InOut);
  co_await RealSeconds(meeting);
  for (int card = 1; card <= cards; card++) Card(card).Hide();
  Part("Rounds").Hide();
  Part("Success").Show();
  co_await RealSeconds(3.25f);
  End(true);
}

// Undoes what an earlier show may have left: cards hidden and moved together by IEnum_Celebrate,
// shades half drawn, tweens still running. The tween is stopped before the scale is reset, or it
// could change it again.
void UI_EvolutionSlotWindows::LayCards(int item, int better) {
  for (int number = 1; number <= cards; number++) {
    Object& card = Card(number);
    card.Show();
    card.SetPosition({CardAt(number), 0, 0});
    card.Part("Shade").SetAlpha(0);
    TheEngine().tweens.Stop(card);
    card.SetScale(1);
    CommonScr::Set_S_T_ItemIcon(card.Part("Sides/Success/Face/ItemIcon"), better, 0);
    CommonScr::Set_S_T_ItemIcon(card.Part("Sides/Failure/Face/ItemIcon"), item, 0);
  }
  CloseCards();
}

Object& UI_EvolutionSlotWindows::Card(int number) const {
  return Part("Cards/" + std::to_string(number));
}

void UI_EvolutionSlotWindows::Set_OpenCard(int card, Face face) {
  // Indexed by Face, so the names must keep the order of that enum.
  constexpr const char* sides[] = {"Back", "Success", "Failure"};
  ShowOnly(Card(card).Part("Sides"), sides[static_cast<int>(face)]);
}

void UI_EvolutionSlotWindows::CloseCards() {
  for (int card = 1; card <= cards; card++) Set_OpenCard(card, Face::Back);
}

void UI_EvolutionSlotWindows::ShadeOthers(int card, float shade) {
  for (int other = 1; other <= cards; other++)
    if (other != card) TheEngine().tweens.Alpha(Card(other).Part("Shade"), shade, 0.5f);
}

// In a tank fish look to the right; this one comes from there.
void UI_EvolutionSlotWindows::BringFish(Object& view) {
  fish_ = PutIntoTank(view, "F_43");
  Object& holder = *fish_->Parent();
  const Vec3 place = holder.Position();
  holder.SetRotation({0, -90, 0});
  // Turning x and z round moves the holder half a circle about the upright axis; the height stays.
  holder.SetPosition({-place.x, place.y, -place.z});
}

void UI_EvolutionSlotWindows::Swim(float to, float seconds) {
  constexpr float away = 1070;
  Object& place = Part("Fish");
  // The carp is made at the first swim and then kept. Each swim starts again at 1070 on the right,
  // which is why the second one in IEnum_Rescue enters anew.
  if (!fish_) BringFish(place.Part("View"));
  place.Show();
  fish_->Get<Animator>()->Play("Idle");
  place.SetPosition({away, place.Position().y, 0});
  TheEngine().tweens.Position(place, {to, place.Position().y, 0}, seconds, Ease::InOut);
}

void UI_EvolutionSlotWindows::SuccessCardEffect(bool f_On, bool sound) {
  // The light has a handle of its own, so it can run beside the show. It may be stopped while a
  // frame is lit, hence all four are hidden here.
  chase_.Stop();
  for (int card = 1; card <= cards; card++) Card(card).Part("Frame").Hide();
  if (f_On) StartRoutine(chase_, IEnumSuccessCardEffect(sound));
}

Routine UI_EvolutionSlotWindows::IEnumSuccessCardEffect(bool sound) {
  constexpr float blink = 0.06f;
  // Goes 1, 2, 3, 4 and back to 1, as 4 % 4 + 1 is 1. A round takes 0.48 seconds, and the loop
  // runs until chase_ is stopped.
  for (int card = 1;; card = card % cards + 1) {
    if (sound) PlaySound(refused_sound);
    Card(card).Part("Frame").Show();
    co_await RealSeconds(blink);
    Card(card).Part("Frame").Hide();
    co_await RealSeconds(blink);
  }
}
