/*
 * Plays the card windows by tapping their buttons from three coroutines: one for paid cards, one
 * for free ones, one for luxury boxes. The two card loops have no end of their own; they pause
 * while DebugGachaDia_1 is zero and go on once it is set. Each routine has its own handle, so
 * asking for one that still runs starts no second one beside it.
 */
#include "devtools/draw_loops.hpp"

#include "data/data_table.hpp"
#include "data/define_data.hpp"
#include "engine/base/log.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/button.hpp"
#include "rules/luxury_box.hpp"
#include "shops/ui_gacha_result.hpp"
#include "shops/ui_gacha_windows.hpp"

COMPONENT(DrawLoops);

namespace {

const char* const next_draw = "UI_GachaResult/Windows/Turned/Buttons/Again/1";
const char* const hurry = "UI_GachaResult/Windows/Chest/Btn_Hurry";
const char* const seen = "UI_GachaResult/Windows/Turned/Buttons/Btn_Ok";
const char* const free_draw = "UI_GachaWindows/Windows/Free/Offer/Btn_FreeGacha";
const char* const no_other = "UI_GachaWindows/Windows/Free/Again/Btn_FreeGacha2_No";
const char* const enough = "UI_GachaWindows/Windows/Question/Windows/Frame/Btn_Yes";

bool IsOn() {
  return DefineData::instance->DebugGachaDia_1 != 0;
}

// False where the player couldn't.
bool Press(const char* button) {
  const auto shown = Component::Find(button);
  if (shown) shown->Get<Button>()->Tap();
  return bool(shown);
}

void FillPurse() {
  constexpr int64_t diamonds = 2000;
  // Sets the diamonds rather than adding to them: 2000, or the price of the first card offer if
  // that is higher. With a price of 3000 the purse holds 3000.
  Profile().Dia = std::max(diamonds, CommonScr::CardOffers().front().price.amount);
}

void Tell(int draws) {
  Log::Info("DebugGacha Count : " + std::to_string(draws));
}

}  // namespace

void DrawLoops::DebugGacha() {
  if (!paid_.Running()) StartRoutine(paid_, IEnum_DebugGacha_5());
}
void DrawLoops::DebugFreeGacha() {
  if (!free_.Running()) StartRoutine(free_, IEnum_DebugFreeGacha());
}
void DrawLoops::Test_Gach() {
  if (!boxes_.Running()) StartRoutine(boxes_, IEnum_TestGachItem());
}

Routine DrawLoops::IEnum_DebugGacha_5() {
  for (int draws = 0;;) {
    co_await Until(IsOn);
    FillPurse();
    co_await Seconds(1);
    // Without the button the round starts over. The wait before it keeps these retries a second
    // apart.
    if (!Press(next_draw)) continue;
    Tell(++draws);
    co_await Seconds(1);
  }
}

Routine DrawLoops::IEnum_DebugFreeGacha() {
  for (int draws = 0;;) {
    co_await Until(IsOn);
    co_await Seconds(1);
    // At most one of these is tapped in a round, since the first that is there ends the search. A
    // new draw is tried only when none of them is left to answer.
    if (Press(seen) || Press(enough) || Press(no_other)) continue;
    if (Press(free_draw))
      Tell(++draws);
    else if (The<UI_GachaWindows>()->OpenFlg && !The<UI_GachaResult>()->OpenFlg)
      The<UI_GachaWindows>()->OpenWindows(true);  // offers the next one
  }
}

Routine DrawLoops::IEnum_TestGachItem() {
  constexpr int boxes = 501;
  for (int box = 0; box < boxes; box++) {
    The<UI_GachaResult>()->Show(
        {.cards = {CommonScr::CreateLuxuryBoxItem(LuxuryWay::One)}, .chest = "LuxuryBox"});
    co_await Seconds(1);
    // It doesn't matter whether this button was there. The one that ends the display has to be, or
    // the log gets an error; the next box follows either way.
    Press(hurry);
    co_await Seconds(2);
    if (!Press(seen)) Log::Error("Error");
    co_await Seconds(1);
  }
}
