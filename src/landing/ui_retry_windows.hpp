#pragma once

#include "kit/game_window.hpp"
#include "landing/struct_fish.hpp"

// Offers another try at a fish that was lost with little strength left.
class UI_RetryWindows : public GameWindow {
 public:
  void Created() override;
  void OpenWindows(bool f_Flg) override;
  void Retry_Start_TimeCount(bool f_Flg);  // three, two, one

  // Automatic fishing's choices.
  void Auto_Normal() { BuyAtOnce(normal); }
  void Auto_Special() { BuyAtOnce(special); }
  void Auto_GiveUp();

  int Retry_Type = 0;                   // 2 is a normal one, 3 a special one, 4 a raid's
  int RetryCount = 0;                   // bought for this fish
  int RetryNorGem = 0, RetrySpGem = 0;  // their prices
  float RetryHp = 0;                    // how much of its strength the fish loses by it, in percent
  float RaidCurrentHp = 0;              // what a raid's fish has left

  static float Get_RetryHp(int f_Count, int f_Type);

 private:
  static constexpr int normal = 2, special = 3, raid = 4;

  void Set_Windows() override;
  void Set_Background();
  void Btn_GiveUp();
  void Btn_Normal() { Choose(normal); }
  void Btn_Special() { Choose(special); }
  void Btn_RaidRetry() { Choose(raid); }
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
