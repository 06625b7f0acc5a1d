#pragma once

#include "rewards/card_chest.hpp"
#include "rules/card_draws.hpp"

// What a chest brought. The player has it already, and is only told.
struct DrawnCards {
  Cards cards;
  bool paid = false;  // then the next draws are offered beside it
  std::string text;   // where it is no card draw
  const char* chest = "Bonus_Box";
  bool precious = false;       // celebrated whatever it is
  std::function<void()> then;  // when the player has seen it
};

class UI_GachaResult : public CardChest {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Show(DrawnCards drawn);
  void Btn_Ok();

 private:
  void TurnCards() override;
  float ShowCards();  // the seconds until all of them are there
  void ShowBest();
  Routine IEnum_ShowButtons(float seconds);
  void ShowNextDraws();

  DrawnCards drawn_;
  RoutineHandle buttons_;
};
