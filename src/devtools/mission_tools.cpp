// Missions, achievements, raids: what the player has reached.
#include "data/clock.hpp"
#include "data/data_table.hpp"
#include "data/save_data.hpp"
#include "devtools/developer_tool.hpp"
#include "devtools/player_changes.hpp"
#include "engine/base/failure.hpp"
#include "engine/engine.hpp"
#include "missions/goal_reward.hpp"
#include "rules/missions.hpp"
#include "rules/news.hpp"
#include "rules/size_records.hpp"

namespace {

std::string Btn_WorldMission(const Typed& typed) {
  const int last = typed.Number(0);
  // Looked up before anything is reset, so that an unknown key throws while all missions are still
  // as they were.
  Struct_S_T_Mission& mission = WorldMission(last);
  ForgetWorldMissions();
  // The order matters. With 5, the missions 1 to 5 are all filled and set to Claimed here, and
  // then the fifth alone is put back to Done; the other way round it would end as Claimed too.
  FinishWorldMissions(last, GoalReward::Claimed);
  mission.Add_CompleteFlg = GoalReward::Done;
  SaveWorldMissions();
  ShowWorldMission(last);
  return "World mission " + std::to_string(last) + " is done, and all before it";
}

std::string Btn_WorldMission_6(const Typed& typed) {
  const int key = typed.Number(0), count = typed.Number(1);
  Struct_S_T_Mission& mission = WorldMission(key);
  mission.Add_Count = count;
  // The count is stored as typed, but a small one doesn't take the mark back. With a condition of
  // 10, a count of 12 marks the mission as Done, and a 3 after that changes only the number.
  const bool enough = count >= mission.Condition_6;
  if (enough) mission.Add_CompleteFlg = GoalReward::Done;
  SaveWorldMissions();
  if (enough) ShowWorldMission(key);
  return std::to_string(count) + " of " + std::to_string(mission.Condition_6);
}

std::string Btn_DayMission(const Typed& typed) {
  constexpr int more_than_any = 1'000'000'000;
  const int slot = typed.Number(0);
  // CountDaily marks the mission as done, saves it and shows it, since the number passes any
  // condition up to a billion. It also throws for an empty slot or an unknown mission, so the
  // lookups after it find what they need. The count is then cut back to the condition and saved
  // again.
  CountDaily(slot, more_than_any);
  Struct_DailyMission& mission = Data().MyDailyMission.At(slot);
  mission.Count = Data().S_T_MissionDay.At(mission.MissionKey).Condition_6;
  Data().Save_MyDailyMission();
  return "Daily mission " + std::to_string(slot) + " is done";
}

std::string Btn_DayMissionCount(const Typed& typed) {
  const int slot = typed.Number(0), count = typed.Number(1);
  // CountDaily sets the mark but never clears it. If the count falls short, the mark is taken back
  // here, which needs a save of its own.
  if (!CountDaily(slot, count)) {
    Data().MyDailyMission.At(slot).Mission_Complete = 0;
    Data().Save_MyDailyMission();
  }
  return "Daily mission " + std::to_string(slot) + " counts " + std::to_string(count);
}

std::string Btn_ReDayMission(const Typed&) {
  CommonScr::Create_MissionDay(true);
  News::instance->missions_changed.Tell();
  return "Five new daily missions";
}

// Those that are named, and others of the player's level.
std::string Btn_NewDayMission(const Typed& typed) {
  // Which of the level's ranges belongs to each input: the first four take ranges 1 to 4, the
  // fifth takes range 6. The missions themselves are kept in places 1 to 5.
  constexpr int range_of[] = {1, 2, 3, 4, 6};
  const auto& ranges = Data().S_T_Exp_Data.At(Profile().Level).DailySM;
  OrderedMap<int, Struct_DailyMission> missions;
  for (size_t place = 0; place < std::size(range_of); place++) {
    const KeyRange& range = ranges[range_of[place]];
    int key = typed.NumberOr(place, 0);
    // An empty line and a typed 0 both mean that the key is drawn from the range. A typed key has
    // to be in the table, but may lie outside the range of the player's level.
    if (key == 0) key = TheEngine().random.Int(range.Start, range.End + 1);
    if (!Data().S_T_MissionDay.Holds(key))
      throw Failure("there is no daily mission " + std::to_string(key));
    missions.Set(static_cast<int>(place) + 1,
                 {.Day = CommonScr::InterNetDateTime().Day(), .MissionKey = key});
  }
  // The new list replaces the old one only when all five keys have passed. A wrong fifth key
  // throws in the loop and leaves the old missions in place.
  Data().MyDailyMission = missions;
  Data().Save_MyDailyMission();
  News::instance->missions_changed.Tell();
  return "New daily missions";
}

std::string Btn_ReSpcialMission(const Typed& typed) {
  const int key = typed.NumberOr(0, 0);
  // 0 stands for no particular mission and skips the check; any other key must be in the table
  // before the present mission is touched.
  if (key != 0 && !Data().S_T_MissionSpecial.Holds(key))
    throw Failure("there is no special mission " + std::to_string(key));
  CommonScr::Create_MissionSpecial(true, key);
  News::instance->missions_changed.Tell();
  return "A new special mission";
}

std::string Btn_SpecialMisson(const Typed&) {
  Struct_SpecialMission* mission = Data().MySpecialMission.Find(1);
  if (!mission) throw Failure("there is no special mission");
  // The count is raised to the condition along with the mark, so that the two agree.
  mission->Count = Data().S_T_MissionSpecial.At(mission->MissionKey).Condition_6;
  mission->Mission_Complete = GoalReward::Done;
  Data().Save_MySpecialMission();
  News::instance->missions_changed.Tell();
  return "The special mission is done";
}

std::string Btn_Achievements(const Typed& typed) {
  const int achievement = typed.Number(0), last = typed.Number(1);
  // Called only for its Failure: an achievement or a step that doesn't exist is caught before any
  // step is written, and the result isn't needed.
  StepOf(achievement, last);
  auto& steps = Data().MyAchievement.At(achievement).Ach;
  // Every step is written, whatever state it had. With 2 typed and four steps, the first two
  // become Done and the last two Waits; their counts stay as they are.
  for (int step = 1; step <= steps.Count(); step++)
    steps[step].CompleteFlg = step <= last ? GoalReward::Done : GoalReward::Waits;
  SaveAchievements();
  return "Achievement " + std::to_string(achievement) + " waits with " + std::to_string(last) +
         " steps";
}

std::string Btn_ArchCount(const Typed& typed) {
  constexpr int last_to_keep_its_state = 5;
  const int achievement = typed.Number(0), number = typed.Number(1), count = typed.Number(2);
  AchievementList& step = StepOf(achievement, number);
  step.CompleteCount = count;
  // Too small a count clears the mark only from the sixth step on. If a step needs 10 and 4 is
  // typed, step 6 goes back to 0, while step 3 keeps the mark it had.
  if (count >= step.Count)
    step.CompleteFlg = GoalReward::Done;
  else if (number > last_to_keep_its_state)
    step.CompleteFlg = 0;
  SaveAchievements();
  return std::to_string(count) + " of " + std::to_string(step.Count);
}

// With the step that was played last.
std::string Btn_BigfishRaid(const Typed&) {
  constexpr int cleared = 2;
  auto& results = Data().MyFishRaid.Results;
  for (int& step : results[1]) step = cleared;
  const SaveData& played = *SaveData::instance;
  // The loop above clears all of stage 1. Of any other stage only the step noted in SaveData is
  // cleared, and a stage or step of 0 there adds nothing.
  if (played.RaidStage >= 1 && played.RaidStep >= 1)
    results[played.RaidStage][played.RaidStep] = cleared;
  Data().Save_MyFishRaid_Data();
  return "All steps of the raid are cleared";
}

std::string GrowRecords(const Typed&) {
  CommonScr::Set_RecordFishTableTime();
  return "As if others had been fishing too";
}

}  // namespace

// The order of the input names has to match the places that the function reads: for the count of a
// world mission, key is place 0 and count is place 1. Reading a place beyond the lines makes at()
// throw std::out_of_range instead of a Failure.
DeveloperTools MissionTools() {
  return {"Missions",
          {{"World missions done up to", {"key"}, Btn_WorldMission},
           {"Count of a world mission", {"key", "count"}, Btn_WorldMission_6},
           {"Daily mission done", {"place"}, Btn_DayMission},
           {"Count of a daily mission", {"place", "count"}, Btn_DayMissionCount},
           {"Draw daily missions", {}, Btn_ReDayMission},
           {"Choose daily missions",
            {"first", "second", "third", "fourth", "fifth"},
            Btn_NewDayMission},
           {"New special mission", {"key"}, Btn_ReSpcialMission},
           {"Special mission done", {}, Btn_SpecialMisson}}};
}

DeveloperTools GoalTools() {
  return {"Goals",
          {{"Achievement done up to", {"key", "step"}, Btn_Achievements},
           {"Count of an achievement", {"key", "step", "count"}, Btn_ArchCount},
           {"Raid cleared", {}, Btn_BigfishRaid},
           {"Let the size records grow", {}, GrowRecords}}};
}
