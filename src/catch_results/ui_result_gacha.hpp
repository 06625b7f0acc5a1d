#pragma once

#include "rewards/card_chest.hpp"

// The card that a big fish brings, or a challenge's mission.
class UI_ResultGacha : public CardChest {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Con();

 private:
  void TurnCards() override;
};
