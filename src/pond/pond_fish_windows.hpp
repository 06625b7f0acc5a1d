#pragma once

#include "kit/game_window.hpp"
#include "rules/ponds.hpp"

class PondWater;

// One pond, under water: its fish, what to feed them, and what becomes of them.
class PondFishWindows : public WindowPage {
 public:
  void Created() override;
  void OpenPond(int pond);
  void OpenWindows(bool f_Flg) override;
  void Btn_FishExit();
  void Btn_Feeding(CommonScr::PondFood food);

 private:
  void Set_Windows() override;
  void Add_FishProbSlot(Object& row, int place);
  void ShowName();
  void ShowGrowth(Object& row, int place);
  void ShowFood();
  void AskSale(int place);
  void AskRelease(int place);
  void Sell(int place);
  void Release(int place);
  const Struct_MyPond& Pond() const;

  int Pond_Key = 1;
  Numbered<int, 8> seen_growth_;  // by place
  Ref<PondWater> water_;
};
