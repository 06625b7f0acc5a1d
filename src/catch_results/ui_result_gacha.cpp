/*
 * Shows one card in the chest and, once the player presses on, brings back the result window's
 * panels and runs what the caller asked for. The card must have been given to the player before
 * OpenWith.
 */
#include "catch_results/ui_result_gacha.hpp"

#include "catch_results/ui_result_windows.hpp"
#include "engine/scene/the.hpp"
#include "rewards/reward_card.hpp"
#include "rewards/reward_info.hpp"
#include "rules/counters.hpp"
#include "rules/items.hpp"
#include "rules/mail.hpp"

COMPONENT(UI_ResultGacha);

void UI_ResultGacha::Created() {
  OnPress("Turned/Btn_Con", &UI_ResultGacha::Btn_Con);
}

void UI_ResultGacha::OpenWindows(bool f_Flg) {
  Part("Turned").Hide();
  Part<RewardInfo>("RewardInfo").OpenWindows(false);
  then_ = nullptr;
  CardChest::OpenWindows(f_Flg);
  if (f_Flg) Reveal();
}

void UI_ResultGacha::OpenWith(const Struct_GachaItemData& card, std::function<void()> then) {
  OpenWindows(true);
  card_ = card;
  // Set after OpenWindows, which clears then_; set earlier, the follow-up would be lost.
  then_ = std::move(then);
}

void UI_ResultGacha::TurnCards() {
  ShowRewardCard(Part("Turned/Card"), card_);
  Part("Turned/Mailed").Show(CommonScr::IsMailed(card_.ItemKey));
  Part("Turned").Show();
  CommonScr::TellEarned({CommonScr::Get_PriceType(card_.ItemKey), card_.Count});
}

void UI_ResultGacha::Btn_Con() {
  if (!OpenFlg) return;
  // Taken out before closing clears it, and called last, so that it may open this window anew.
  const auto then = std::exchange(then_, nullptr);
  OpenWindows(false);
  The<UI_ResultWindows>()->MakeRoom(false);
  if (then) then();
}
