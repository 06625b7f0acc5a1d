#pragma once

#include "competitions/contest.hpp"

// A rally at the water: what it is about, how long the round goes on, and how it stands.
class UI_RallyFishWindows : public Contest {
 public:
  void Created() override;
  void Update() override;

  bool Runs() const override;
  void ModeChanged(Struct_FishingMode before, Struct_FishingMode now) override;
  bool Counts(const Struct_Fish& fish) const override;
  bool Caught(const Struct_Fish& fish) override;
  std::string Standing() const override;

  void Btn_DebugEnd();  // where developers let the rally go on for ever

 private:
  void Set_Windows() override;
  void Ranking();
  Routine IEnum_RankingAnimation(int before, int now);
  Vec3 PlaceOf(int place) const;  // of the list
  void RankingManager();
  void TimeManager();
  void EndGame();

  float RankingTime = 0;  // seconds that the list stands
  int place_ = 0;         // the player's in it, 1 to 3
  RoutineHandle ranking_;
};
