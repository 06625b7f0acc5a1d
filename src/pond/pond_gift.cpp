/*
 * Shows the gift for a released fish on a card: OpenWith keeps it and starts the chest's show,
 * which calls TurnCards at its end.
 */
#include "pond/pond_gift.hpp"

#include "rewards/reward_card.hpp"
#include "rules/mail.hpp"

COMPONENT(PondGift);

void PondGift::Created() {
  OnPress("Turned/Btn_Con", &PondGift::Btn_GachaExit);
}

void PondGift::OpenWith(const Struct_GachaItemData& gift) {
  gift_ = gift;
  Part("Turned").Hide();
  OpenWindows(true);
  Reveal();
}

void PondGift::TurnCards() {
  ShowRewardCard(Part("Turned/Card"), gift_);
  Part("Turned/Mailed").Show(CommonScr::IsMailed(gift_.ItemKey));
  Part("Turned").Show();
}
