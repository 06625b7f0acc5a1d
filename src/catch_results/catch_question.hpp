#pragma once

#include "kit/game_window.hpp"
#include "rules/catch_worth.hpp"
#include "rules/costs.hpp"
#include "rules/struct_fish.hpp"

enum class CatchChoice { None, Sell, Release, Keep };  // in a pond

// Asks whether the player means it, and shows what a fish brings and where that comes from.
class CatchQuestion : public GameWindow {
 public:
  void OpenFor(const Struct_Fish& fish, CatchChoice choice, int paid,
               const CatchWorth::Terms& terms);
  CatchChoice Choice() const { return choice_; }

 private:
  void Set_Windows() override;
  void FitQuestion();
  void ShowSale();
  void ShowRelease();
  void ShowPart(const char* name, const std::string& text, const std::string& amount);
  void ShowPremium(EnumPremiar kind);
  void ShowBurning(FishBuringType kind, const char* icon);

  Struct_Fish fish_;
  CatchChoice choice_ = CatchChoice::None;
  int paid_ = 0;  // gold or eco points
  CatchWorth::Terms terms_;
  int bonuses_shown_ = 0;
};
