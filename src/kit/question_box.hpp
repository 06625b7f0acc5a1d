#pragma once

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"

struct Question {
  std::string text;
  PriceType currency = PriceType::None;  // of the price; without one none is shown
  int64_t price = 0;
  int yes = 5012, no = 5013;  // the answers' texts; 0 leaves that button out
};

// Asks before something happens, in the middle of the screen: Prefabs/Question.
class QuestionBox : public GameWindow {
 public:
  void Created() override;
  void Ask(const Question& question, std::function<void()> yes, std::function<void()> no);
  void Btn_Yes() { Answer(yes_); }
  void Btn_No() { Answer(no_); }

 private:
  void Answer(std::function<void()> answer);
  std::function<void()> yes_, no_;
};
