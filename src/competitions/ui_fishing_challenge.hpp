#pragma once

#include "competitions/contest.hpp"

struct ChallengeReward;

// The challenge's mission at the water: how far it is, and the time that it leaves.
class UI_Fishing_Challenge : public Contest {
 public:
  void Created() override;
  void Update() override;

  bool Runs() const override;
  void ModeChanged(Struct_FishingMode before, Struct_FishingMode now) override;
  bool Paid(const Struct_Fish& fish, int gold, int eco) override;
  bool RefusesRetry() override;  // where the mission says that none may be lost

  void BeginMission();  // anew, or another one
  void Btn_MissionInfo();
  float CurrentMissionCount = 0;

 protected:
  void Set_Windows() override;

 private:
  void UpdataLandingTime();
  void ShowTime();
  void RestartMission();
  void ResultGacha(bool ends_difficulty);
  Routine IEnum_GoLobby();

  float MissionLandingTime = 0;  // seconds left, where it has a limit
};
