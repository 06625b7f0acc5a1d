#pragma once

#include "kit/game_window.hpp"
#include "rules/retries.hpp"
#include "rules/struct_fish.hpp"

// Offers another try at a fish that was lost with little strength left.
class UI_RetryWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Retry_Start_TimeCount(bool f_Flg);  // three, two, one

  // Automatic fishing's choices.
  void Auto_Normal() { BuyAtOnce(RetryType::Normal); }
  void Auto_Special() { BuyAtOnce(RetryType::Special); }
  void Auto_GiveUp();

  int Retry_Type = 0;                   // a RetryType
  int RetryCount = 0;                   // bought for this fish
  int RetryNorGem = 0, RetrySpGem = 0;  // their prices
  float RetryHp = 0;                    // how much of its strength the fish loses by it, in percent
  float RaidCurrentHp = 0;              // what a raid's fish has left

 private:
  void Set_Windows() override;
  void Set_Background();
  void Btn_GiveUp();
  void Btn_Normal() { Choose(RetryType::Normal); }
  void Btn_Special() { Choose(RetryType::Special); }
  void Btn_RaidRetry() { Choose(RetryType::Raid); }
  void Choose(int type);
  void BuyAtOnce(int type);
  void Btn_PopWindows_Yes();
  void Btrn_PopWindow2_Yes();
  int PriceOf(int type) const;
  void ShowFish();
  Routine IEnum_FishMove();
  Routine IEnum_TimeCount();
  void Set_TimeCount(const char* picture);

  Struct_Fish Fish_Data;
  RoutineHandle FishMove, count_;
  int CostDia = 0;
};
