#pragma once

#include "rewards/card_chest.hpp"
#include "rules/draws.hpp"

// What a fish leaves that was let go. It is the player's already.
class PondGift : public CardChest {
 public:
  void Created() override;
  void OpenWith(const Struct_GachaItemData& gift);
  void Btn_GachaExit() { OpenWindows(false); }

 private:
  void TurnCards() override;
  Struct_GachaItemData gift_;
};
