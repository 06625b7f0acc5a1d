#pragma once

#include "rewards/card_chest.hpp"

// The six things of an open bonus box. The player takes one of them before anything else; if the
// game ends here, they are offered again.
class UI_GachaBonus : public CardChest {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Receive(int choice);  // 0 to 5; asks first

 private:
  void TurnCards() override;
  Routine IEnum_Deal();
  void Take(int item);
  RoutineHandle deal_;
};
