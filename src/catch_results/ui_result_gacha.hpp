#pragma once

#include "rewards/card_chest.hpp"
#include "rules/draws.hpp"

// The card that a big fish brings, or a challenge's mission.
class UI_ResultGacha : public CardChest {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;  // with a big fish's card
  // With a card that the player has already been given. What follows, follows once it was seen.
  void OpenWith(const Struct_GachaItemData& card, std::function<void()> then);
  void Btn_Con();

 private:
  void TurnCards() override;
  std::optional<Struct_GachaItemData> WinCard();
  std::optional<Struct_GachaItemData> given_;
  std::function<void()> then_;
};
