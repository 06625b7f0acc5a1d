#pragma once

#include "rewards/card_chest.hpp"
#include "rules/draws.hpp"
#include "rules/stats.hpp"

// The two cards that end a raid. Its highest step also brings a blessing for a day.
class UI_BigFishRaidGacha : public CardChest {
 public:
  void Created() override;
  void WinCards();  // gives all that the step brings; the chest only shows it later
  void OpenWindows(bool f_Flg) override;
  void Btn_Con();
  void Btn_BufferCard_Con();

 private:
  void TurnCards() override;
  void TurnRewards();
  void TurnBuffer();
  std::vector<Struct_GachaItemData> won_;
  RaidBufferType blessing_ = RaidBufferType::None;
  bool buffer_ = false;  // the chest is about to show the blessing
};
