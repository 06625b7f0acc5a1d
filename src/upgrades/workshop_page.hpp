#pragma once

#include <vector>

#include "data/vocabulary.hpp"
#include "kit/game_window.hpp"
#include "rules/purse.hpp"

// What crafting and evolution have in common: things by grade and kind, and what becomes of the
// chosen one. The layout has "Grades" and "Kinds", tabs that go by their numbers in the item table,
// a "List" of Prefabs/MakeItemSlot2, and "Info".
class WorkshopPage : public WindowPage {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;  // from the closed state at its first tabs
  void Btn_RodSet();

 protected:
  virtual std::vector<int> Listed() const = 0;  // keys, for the tabs at hand
  virtual void ShowLine(Object& line, int key) = 0;
  virtual void ShowChosen() = 0;

  void Set_Windows() override;
  void Turn(int grade, FishItemType kind, int chosen = 0);  // to a tab, and the thing or the first

  bool IsOnTab(int item) const;  // by its kind and the grade of what is made
  static FishItemType KindOf(int item);
  void ShowProduct(int item);
  void ShowCosts(const std::vector<Price>& prices, bool paid);
  static void ShowState(Object& line, int text, const char* tag = "tag.good");

  static constexpr int first_grade = 4;
  int grade_ = first_grade;
  FishItemType kind_ = FishItemType::Rod;
  int chosen_ = 0;

 private:
  int product_ = 0;
};
