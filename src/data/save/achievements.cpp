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
  if (rows.size() < achievements * steps)
    throw Failure("Scripts/Table/" + std::string(table) + " has too few rows");
  return rows;
}

Struct_S_T_Achievement Gather(const Steps& rows, int number, int steps_each) {
  Struct_S_T_Achievement achievement;
  auto row = rows.begin() + (number - 1) * steps_each;
  for (int step = 1; step <= steps_each; step++) achievement.Ach[step] = *row++;
  return achievement;
}

}  // namespace

void DataTable::Load_My_Achievement_Data() {
  LoadList(Achievement_Loading_Flg, &DataTable::Save_My_Achievement_Data, [this] {
    Steps fresh = ReadSteps("S_T_Achievements"), stored;
    files_.ReadRows(file, stored, [](RowReader& row, Steps& rows) { row(rows.emplace_back()); });

    // Steps six and seven came with updates, which also start them anew.
    int rows = static_cast<int>(stored.size());
    int stored_steps = rows <= 5 * achievements ? 5 : rows <= 6 * achievements ? 6 : steps;
    bool new_sixth = VersionPatchFlg && MyVersion.Version == UpdataPathVersion;
    bool new_seventh = VersionPatchFlg && MyVersion.Version == UpdataPathVersionLv100;
    bool unchanged = stored_steps == steps && !new_sixth && !new_seventh;
    for (int number = 1; number <= achievements; number++) {
      bool known = number * stored_steps <= rows;
      auto achievement =
          known ? Gather(stored, number, stored_steps) : Gather(fresh, number, steps);
      // The table's rows 51 to 70 serve twice: new sixth and seventh steps start from them.
      if (!known || stored_steps < 6 || new_sixth) achievement.Ach[6] = fresh[49 + number];
      if ((known && stored_steps < 7) || new_seventh) achievement.Ach[7] = fresh[59 + number];
      if (!known) unchanged = false;
      MyAchievement.Set(number, achievement);
    }
    Load_Achievement_Data2();
    return unchanged;
  });
}

void DataTable::Load_Achievement_Data2() {
  Steps definitions = ReadSteps("S_T_Achievements2");
  for (int number = 1; number <= achievements; number++) {
    auto& known = MyAchievement.At(number);
    auto achievement = Gather(definitions, number, steps);
    for (int step = 1; step <= steps; step++) {
      achievement.Ach[step].CompleteCount = known.Ach[step].CompleteCount;
      achievement.Ach[step].CompleteFlg = known.Ach[step].CompleteFlg;
    }
    known = achievement;
  }
}

void DataTable::Save_My_Achievement_Data() {
  std::string text;
  for (const auto& [number, achievement] : MyAchievement)
    for (const AchievementList& step : achievement.Ach) WriteRow(text, step);
  files_.WriteText(file, text);
  Achievement_Loading_Flg = true;
}
