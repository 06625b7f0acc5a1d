#pragma once

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"

struct Question {
  std::string text;
  PriceType currency = PriceType::None;  // of the price; without one none is shown
  int64_t price = 0;
  PriceType other_currency = PriceType::None;  // of a second one, beside the first
  int64_t other_price = 0;
  std::string discount;       // what is off the price, such as "20% off"
  int yes = 5012, no = 5013;  // the answers' texts; 0 leaves that button out
};

// What is only told.
inline Question Notice(std::string text) {
  return {.text = std::move(text), .yes = 5068, .no = 0};
}

// Asks before something happens, in the middle of the screen: Prefabs/Question.
class QuestionBox : public GameWindow {
 public:
  void Created() override;
  void Ask(const Question& question, std::function<void()> yes, std::function<void()> no);
  void Btn_Yes() { Answer(yes_); }
  void Btn_No() { Answer(no_); }

 private:
  void ShowPrice(const std::string& place, PriceType currency, int64_t price, float x);
  void Answer(std::function<void()> answer);
  std::function<void()> yes_, no_;
};
