#include "catch_results/ui_result_gacha.hpp"

#include "catch_results/reward_draws.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "data/data_table.hpp"
#include "engine/scene/the.hpp"
#include "rewards/reward_card.hpp"
#include "rewards/reward_info.hpp"
#include "rules/mail.hpp"

COMPONENT(UI_ResultGacha);

void UI_ResultGacha::Created() {
  OnPress("Turned/Btn_Con", &UI_ResultGacha::Btn_Con);
}

void UI_ResultGacha::OpenWindows(bool f_Flg) {
  Part("Turned").Hide();
  Part<RewardInfo>("RewardInfo").OpenWindows(false);
  given_.reset();
  then_ = nullptr;
  CardChest::OpenWindows(f_Flg);
  if (f_Flg) Reveal();
}

void UI_ResultGacha::OpenWith(const Struct_GachaItemData& card, std::function<void()> then) {
  OpenWindows(true);
  given_ = card;
  then_ = std::move(then);
}

std::optional<Struct_GachaItemData> UI_ResultGacha::WinCard() {
  const auto card = RewardDraws::BigFishCard(Profile().Level);
  if (card) CommonScr::Set_AddMailBoxItem(card->ItemKey, card->Count, MailFrom::BigFish);
  return card;
}

void UI_ResultGacha::TurnCards() {
  const auto card = given_ ? given_ : WinCard();
  if (!card) return Btn_Con();
  ShowRewardCard(Part("Turned/Card"), *card);
  Part("Turned").Show();
}

void UI_ResultGacha::Btn_Con() {
  if (!OpenFlg) return;
  const auto then = std::exchange(then_, nullptr);
  OpenWindows(false);
  The<UI_ResultWindows>()->MakeRoom(false);
  if (then) then();
}
