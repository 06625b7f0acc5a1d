#pragma once

#include "rewards/card_chest.hpp"
#include "rules/draws.hpp"

// The card that a big fish brings, or a challenge's mission.
class UI_ResultGacha : public CardChest {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  // With a card that is the player's already. What follows, follows once it was seen.
  void OpenWith(const Struct_GachaItemData& card, std::function<void()> then = nullptr);
  void Btn_Con();

 private:
  void TurnCards() override;
  Struct_GachaItemData card_;
  std::function<void()> then_;
};
