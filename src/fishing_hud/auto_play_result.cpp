// Does with a catch what the player wants, past all that its window shows before.
#include "catch_results/fish_book_card.hpp"
#include "catch_results/level_up_card.hpp"
#include "catch_results/result_select_windows.hpp"
#include "catch_results/treasure_box.hpp"
#include "catch_results/ui_result_gacha.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "engine/base/log.hpp"
#include "engine/scene/the.hpp"
#include "fishing_hud/ui_auto_play.hpp"
#include "fishing_scene/fishing_play.hpp"
#include "kit/sound_manger.hpp"
#include "landing/fishing_rising_view.hpp"
#include "rules/fish.hpp"

namespace {

bool AtTheResult() {
  return The<FishingPlay>()->FishingMode == Struct_FishingMode::Result;
}

// The button's visibility is the sign that a card can still be asked for.
bool CardWaits() {
  return The<UI_ResultWindows>()->Host().Part("Windows/BtnGacha").Shown();
}

}  // namespace

Routine UI_AutoPlay::IEnum_Result() {
  AutoMode = Struct_FishingMode::Result;
  The<Fishing_RisingView>()->OpenWindows(false);
  // The result can be over before its window opens, so leaving the mode ends the wait too.
  co_await Until([] { return The<UI_ResultWindows>()->OpenFlg || !AtTheResult(); });

  // What comes up, and in which order, differs from catch to catch. The player may open some of it.
  UI_ResultWindows& result = *The<UI_ResultWindows>();
  UI_ResultGacha& card = *The<UI_ResultGacha>();
  bool card_asked = false, box_asked = false;
  // Each pass deals with one thing and then looks again, so the order of the tests is the order of
  // precedence when several are open. While SetWindowsWaitFlg is set and nothing else is up, it
  // just waits.
  while (AtTheResult()) {
    if (The<FishBookCard>()->OpenFlg) {
      co_await Seconds(3);
      The<FishBookCard>()->OpenWindows(false);
    } else if (The<LevelUpCard>()->OpenFlg) {
      co_await Seconds(5);
      The<LevelUpCard>()->Btn_Close();
    } else if (card.OpenFlg) {
      co_await Seconds(7);
      card.Btn_Con();
    } else if (The<ResultSelectWindows>()->OpenFlg) {
      StartRoutine(card_game_, IEnum_CardGame());
      co_await Until([this] { return !card_game_.Running(); });
    } else if (CardWaits() && !card_asked) {
      card_asked = true;
      co_await Seconds(1);
      result.Btn_Gacha();
    } else if (!result.SetWindowsWaitFlg) {
      // The way out of the loop: nothing is left to close and the box isn't full, or was already
      // asked to open. Without box_asked a box that stays full would be pressed without end.
      if (box_asked || !The<TreasureBox>()->IsFull()) break;
      constexpr int box_opens = 80;
      box_asked = true;
      co_await Seconds(0.2f);
      result.Btn_Item();
      PlaySound(box_opens);
    }
    co_await NextFrame();
  }

  if (Get_AutoItemFlg()) {
    Photo_Screenshot();
    co_await Seconds(4);
  } else {
    Log::Info("Can't PhotoScreen");
  }

  // Asked once, before the loop, because SellsNext passes the turn on. Asking at each press would
  // switch between selling and releasing the same fish.
  const bool sells = SellsNext();
  while (AutoOption.AutoPlay && AtTheResult()) {
    if (sells)
      result.Btn_Sell();
    else
      result.Btn_Life();
    co_await Seconds(1);
    result.Btn_OpenPopupWindows4_Yes();
    co_await NextFrame();
  }
  AutoMode = Struct_FishingMode::Waiting;
}

bool UI_AutoPlay::SellsNext() {
  // A forbidden fish is sold whatever the policy, and doesn't use up a turn.
  if (CommonScr::IsForbiddenFish(The<UI_ResultWindows>()->Fish_Data.FishKey)) return true;
  if (AutoOption.ResultType_Sell == sell) return true;
  if (AutoOption.ResultType_Sell == release) return false;
  // Returns the present turn and reverses it for the next catch: true sells now and leaves false,
  // so the one after is released.
  return std::exchange(FishSell_MutilFlg, !FishSell_MutilFlg);
}

// Turns the first three cards, again and again, as the player may meddle. A game that ends without
// a match offers another one for diamonds, which nobody asked for.
Routine UI_AutoPlay::IEnum_CardGame() {
  using Game = ResultSelectWindows;
  static constexpr void (Game::*cards[])() = {&Game::Btn_Card_1, &Game::Btn_Card_2,
                                              &Game::Btn_Card_3};
  Game& game = *The<Game>();
  // Counts presses, not turned cards: 0, 1, 2, then 3 % 3 is the first card again.
  size_t next = 0;
  while (game.OpenFlg) {
    // Message and popup come before the cards, so neither is left waiting while cards are pressed.
    if (game.MessageFlg) {
      co_await Seconds(1);
      game.Btn_MsgYes();
    } else if (game.PopupFlg) {
      co_await Seconds(1);
      game.Btn_Cancel();
    } else if (game.CardSettingFlg) {
      co_await Seconds(0.5f);
      (game.*cards[next++ % std::size(cards)])();
      co_await Seconds(1);
    }
    co_await NextFrame();
  }
}
