/*
 * Loads, updates and saves the player's ten achievements of seven steps. Loading reads the stored
 * steps as a flat list, groups them by achievement, fills gaps from one table and then lays the
 * definitions of a second table over the result. So only the completion count and flag of a step
 * outlast a load. Saving flattens the groups again.
 */
#include "data/save/achievements.hpp"

#include "data/data_table.hpp"
#include "data/tables/table_reader.hpp"

// Tables and file hold the achievements as their steps, a line each.
namespace {

constexpr const char* file = "M0013.dat";
constexpr int achievements = 10, steps = 7;

using Steps = std::vector<AchievementList>;

Steps ReadSteps(const char* table) {
  Steps rows;
  EachRow(table, [&](RowReader& row) { row(rows.emplace_back()); });
  // Gather and the direct indexes up to fresh[69] don't check bounds, so a table must have all 70
  // rows.
  if (rows.size() < achievements * steps)
    throw Failure("Scripts/Table/" + std::string(table) + " has too few rows");
  return rows;
}

// With five steps each, achievement 3 takes rows 10 to 14, counted from 0, and its steps 6 and 7
// stay at their defaults.
Struct_S_T_Achievement Gather(const Steps& rows, int number, int steps_each) {
  Struct_S_T_Achievement achievement;
  auto row = rows.begin() + (number - 1) * steps_each;
  for (int step = 1; step <= steps_each; step++) achievement.Ach[step] = *row++;
  return achievement;
}

// What the steps ask for and give, as the game has it now. The player's progress stays.
void Redefine(Achievements& known) {
  Steps definitions = ReadSteps("S_T_Achievements2");
  for (int number = 1; number <= achievements; number++) {
    auto& steps_known = known.At(number).Ach;
    auto achievement = Gather(definitions, number, steps);
    for (int step = 1; step <= steps; step++) {
      achievement.Ach[step].CompleteCount = steps_known[step].CompleteCount;
      achievement.Ach[step].CompleteFlg = steps_known[step].CompleteFlg;
    }
    steps_known = achievement.Ach;
  }
}

}  // namespace

int StepsOfEach(size_t stored) {
  // Up to 50 rows mean five steps each, 51 to 60 mean six, and more mean seven.
  return stored <= 5 * achievements ? 5 : stored <= 6 * achievements ? 6 : steps;
}

Achievements GatherAchievements(const Steps& stored, bool new_sixth, bool new_seventh) {
  Steps fresh = ReadSteps("S_T_Achievements");
  int rows = static_cast<int>(stored.size()), stored_steps = StepsOfEach(stored.size());
  Achievements gathered;
  for (int number = 1; number <= achievements; number++) {
    // An achievement is known only if its last step is stored too: of 48 rows with five steps
    // each, number 9 ends at row 45 and is known, number 10 is not.
    bool known = number * stored_steps <= rows;
    auto achievement = known ? Gather(stored, number, stored_steps) : Gather(fresh, number, steps);
    // The table's rows 51 to 70 serve twice: new sixth and seventh steps start from them.
    if (!known || stored_steps < 6 || new_sixth) achievement.Ach[6] = fresh[49 + number];
    if ((known && stored_steps < 7) || new_seventh) achievement.Ach[7] = fresh[59 + number];
    gathered.Set(number, achievement);
  }
  Redefine(gathered);
  return gathered;
}

void DataTable::Load_My_Achievement_Data() {
  LoadList(Achievement_Loading_Flg, &DataTable::Save_My_Achievement_Data, [this] {
    Steps stored;
    files_.ReadRows(file, stored, [](RowReader& row, Steps& rows) { row(rows.emplace_back()); });
    bool new_sixth = UpdatesTo(UpdataPathVersion), new_seventh = UpdatesTo(UpdataPathVersionLv100);
    MyAchievement = GatherAchievements(stored, new_sixth, new_seventh);
    // True only for a full file whose steps were all kept.
    return stored.size() >= achievements * steps && !new_sixth && !new_seventh;
  });
}

void DataTable::Load_Achievement_Data2() {
  Redefine(MyAchievement);
}

void DataTable::Save_My_Achievement_Data() {
  std::string text;
  for (const auto& [number, achievement] : MyAchievement)
    for (const AchievementList& step : achievement.Ach) WriteRow(text, step);
  files_.WriteText(file, text);
  Achievement_Loading_Flg = true;
}
