#pragma once

#include <vector>

#include "kit/game_window.hpp"
#include "rules/purse.hpp"

// Plays out a try to evolve something, deep under water. With the press on Start all of it is
// drawn, paid and saved; the show only tells it. Five times four cards turn up, one of them a
// failure; where the try succeeds, a golden carp comes for the last of these and makes it good.
class UI_EvolutionSlotWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_ProbUp();  // whether diamonds raise the chance of this try
  void Btn_Exit();
  void Btn_Start();

  bool Evolution_AddFlg = false;  // they do
  int PlayCount = 0;              // deals still to come

 protected:
  void Set_Windows() override;

 private:
  enum class Face { Back, Success, Failure };

  std::vector<Price> Prices() const;
  float Chance() const;
  void ShowChance();
  void Hurry();
  void Set_PlayCount(int count);
  void End(bool success);

  // What is played out: evolution_show.cpp.
  Routine IEnum_PlayGame(bool success);
  Routine IEnum_Rescue(int card);
  Routine IEnum_Celebrate();
  void LayCards(int item, int better);
  Object& Card(int number) const;  // 1 to 4
  void Set_OpenCard(int card, Face face);
  void CloseCards();
  void ShadeOthers(int card, float shade);
  void SuccessCardEffect(bool f_On, bool sound = false);  // a light runs from card to card
  Routine IEnumSuccessCardEffect(bool sound);
  void BringFish(Object& view);
  void Swim(float to, float seconds);

  Ref<Object> fish_;
  RoutineHandle show_, chase_;
};
