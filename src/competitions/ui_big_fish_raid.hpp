#pragma once

#include "competitions/contest.hpp"

// The raid at the water: three giants against the clock, in weather that gets worse with each step.
// Each hit on one of them is worth gold, if it is landed.
class UI_BigFishRaid : public Contest {
 public:
  void Created() override;
  void Update() override;

  bool Runs() const override;
  void ModeChanged(Struct_FishingMode before, Struct_FishingMode now) override;
  bool IsOver() const override { return RaidTime <= 0; }
  int FishLanded() const override { return RaidFishCount; }
  void Hit(float damage) override { Set_BonusGold(damage); }
  bool Caught(const Struct_Fish& fish) override;
  void ShowCaught(const Struct_Fish& fish) override;
  bool Paid(const Struct_Fish& fish, int gold, int eco) override;
  bool RefusesRetry() override { return IsOver(); }

  void Set_3DObjWeather();  // of the step, raid_weather.cpp
  void Set_TextEffect(bool f_Flg);
  void Btn_PopupCon();

  float RaidTime = 0;  // seconds left
  int RaidFishCount = 0;
  int BonusGoldCount = 0;  // for the fish at hand

 protected:
  void Set_Windows() override;

 private:
  void NoteFight(bool landed);
  void UpdateRaidTime();
  void ShowTime();
  void OpenPopupWindows();
  std::string Get_TimeText() const;

  void OpenBonusGold(bool f_Flg);
  void Set_BonusGold(float f_Dmg);
  void ResultWindowsGoldMoving();
  Vec3 bonus_at_;  // from where it flies to what the player owns

  int shown_seconds_ = 0;
  RoutineHandle call_;
  Routine IEnum_Call();
};
