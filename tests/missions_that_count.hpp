#pragma once

#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "rules/missions.hpp"

// Missions of each family that count what becomes of fish, and are never done. They take the place
// of the player's own.
class MissionsThatCount {
 public:
  MissionsThatCount() {
    data_.MyMissionWorld.Clear();
    data_.MyDailyMission.Clear();
    data_.MySpecialMission.Clear();
    const int today = CommonScr::InterNetDateTime().Day();
    for (int deed : {Deed::Caught, Deed::Sold, Deed::Released, Deed::KeptInPond}) {
      const Struct_S_T_Mission mission{.Key = deed, .Condition_1 = deed, .Condition_6 = 99};
      data_.MyMissionWorld.Set(deed, mission);
      data_.S_T_MissionDay.Set(deed, mission);
      data_.S_T_MissionSpecial.Set(deed, mission);
      data_.MyDailyMission.Set(deed, {.Day = today, .MissionKey = deed});
      data_.MySpecialMission.Set(deed, {.Day = today, .MissionKey = deed});
    }
  }
  int Counted(int deed) const { return data_.MyMissionWorld.At(deed).Add_Count; }
  // A digit for each family: daily, world, special.
  int CountedByEach(int deed) const {
    return data_.MyDailyMission.At(deed).Count * 100 + Counted(deed) * 10 +
           data_.MySpecialMission.At(deed).Count;
  }

 private:
  DataTable& data_ = *DataTable::instance;
};
