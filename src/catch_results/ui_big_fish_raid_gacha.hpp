#pragma once

#include "rewards/card_chest.hpp"

// The two cards that end a raid. Its highest step also brings a blessing for a day.
class UI_BigFishRaidGacha : public CardChest {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Con();
  void Btn_BufferCard_Con();

 private:
  void TurnCards() override;
  void TurnRewards();
  void TurnBuffer();
  bool buffer_ = false;  // the chest is about to give the blessing
};
