#include "catch_results/ui_result_gacha.hpp"

#include "catch_results/reward_draws.hpp"
#include "catch_results/ui_result_windows.hpp"
#include "competitions/ui_fishing_challenge.hpp"
#include "data/data_table.hpp"
#include "engine/scene/the.hpp"
#include "rewards/reward_card.hpp"
#include "rewards/reward_info.hpp"
#include "rules/mail.hpp"
#include "rules/play_kind.hpp"

COMPONENT(UI_ResultGacha);

namespace {

Ref<UI_Fishing_Challenge> Challenge() {
  return CommonScr::Get_ChallengeFlg() ? The<UI_Fishing_Challenge>() : Ref<UI_Fishing_Challenge>();
}

}  // namespace

void UI_ResultGacha::Created() {
  OnPress("Turned/Btn_Con", &UI_ResultGacha::Btn_Con);
}

void UI_ResultGacha::OpenWindows(bool f_Flg) {
  Part("Turned").Hide();
  Part<RewardInfo>("RewardInfo").OpenWindows(false);
  CardChest::OpenWindows(f_Flg);
  if (!f_Flg) return;
  Reveal();
  if (auto challenge = Challenge()) {
    challenge->OpenMissionInfo(false);
    challenge->Set_BlackScreen(true);
  }
}

void UI_ResultGacha::TurnCards() {
  const auto challenge = Challenge();
  const auto card = challenge ? RewardDraws::ChallengeCard(challenge->RewItemGachaProb_Index)
                              : RewardDraws::BigFishCard(DataTable::instance->MyProfileData.Level);
  if (!card) return Btn_Con();
  CommonScr::Set_AddMailBoxItem(card->ItemKey, card->Count,
                                challenge ? MailFrom::Challenge : MailFrom::BigFish);
  ShowRewardCard(Part("Turned/Card"), *card);
  Part("Turned").Show();
}

void UI_ResultGacha::Btn_Con() {
  if (!OpenFlg) return;
  OpenWindows(false);
  if (auto challenge = Challenge()) {
    challenge->OpenWindows(true, false);
    challenge->ResultGacha();
    challenge->Set_BlackScreen(false);
  }
  The<UI_ResultWindows>()->MakeRoom(false);
}
