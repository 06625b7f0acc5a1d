#pragma once

#include <array>

#include "rules/crafting.hpp"
#include "upgrades/workshop_page.hpp"

// Crafting: what can be made, what it takes, and the places in which it is made. A page of the
// workshop.
class UI_MakeWindows : public WorkshopPage {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Btn_Start();
  void Btn_Complete();
  void Btn_Cancel();
  void Btn_MakeComplete();
  void Btn_SelectSlot(int place);  // 1 to 6

 protected:
  std::vector<int> Listed() const override;
  void ShowLine(Object& line, int recipe) override;
  void ShowChosen() override;
  void Set_Windows() override;

 private:
  void GivePlaces();
  void ShowPlace(Object& place, int recipe);
  void ShowPriceNow();
  void Celebrate(int recipe);

  // By recipe. It keeps its place until the window closes, so that nothing moves away under the
  // player's finger.
  std::array<int, CommonScr::crafting_places> places_{};
};
