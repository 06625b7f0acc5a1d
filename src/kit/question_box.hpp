#pragma once

#include <vector>

#include "kit/game_window.hpp"
#include "rules/purse.hpp"

struct Question {
  std::string text;
  std::vector<Price> prices;  // what is paid or earned, up to six
  bool costs = false;         // what can't be paid is red
  bool held = false;          // and before each price stands how much of it the player has
  std::string discount;       // what is off the price, such as "20% off"
  bool for_good = false;      // "Yes" can't be undone
  int yes = 5012, no = 5013;  // the answers' texts; 0 leaves that button out
};

// What is only told.
inline Question Notice(std::string text) {
  return {.text = std::move(text), .yes = 5068, .no = 0};
}
Question Notice(int text);  // by its number in the language table

// Asks before something happens, in the middle of the screen: Prefabs/Question.
class QuestionBox : public GameWindow {
 public:
  void Created() override;
  void Ask(const Question& question, std::function<void()> yes, std::function<void()> no);
  void Btn_Yes() { Answer(yes_); }
  void Btn_No() { Answer(no_); }

 private:
  void ShowPrices(const Question& question);
  void KeepClear();
  void Answer(std::function<void()> answer);
  std::function<void()> yes_, no_;
  double asked_at_ = 0;
};
