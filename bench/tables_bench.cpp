/*
 * Measures loading all tables at the size of the full game. WriteFullSize first writes enlarged
 * copies of the tables into a temporary folder, and the Game is then given that folder ahead of
 * the project's own assets. Each round loads everything again into the same DataTable, and a
 * TableFault ends the benchmark with its message.
 */
#include <benchmark/benchmark.h>

#include <fstream>

#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "engine/base/log.hpp"
#include "engine/base/project_folder.hpp"
#include "engine/base/temporary_folder.hpp"
#include "game.hpp"

namespace {

// Tables of the size that the full game has, their rows copies of the ones we have under new keys.
void WriteFullSize(const Assets& assets, const std::filesystem::path& folder) {
  const std::pair<const char*, int> sizes[] = {
      {"S_T_Item", 2500},      {"S_T_Fish", 1600},         {"S_T_Shop", 600},
      {"S_T_Stage", 230},      {"S_T_Language", 2000},     {"S_T_GachaItem", 5000},
      {"S_T_Challenge", 1000}, {"S_T_Exp", 130},           {"S_T_GachaProb", 130},
      {"S_T_LuckShop", 130},   {"S_T_LuxuryBoxProb", 130}, {"S_T_ResultItemBox", 130},
      {"S_T_FishRod", 400},    {"S_T_FishLine", 150},      {"S_T_FishHook", 150},
      {"S_T_FishBob", 150},    {"S_T_FishKemi", 150},      {"S_T_Costume", 400},
      {"S_T_Evolution", 600},  {"S_T_Synthesis", 300},     {"S_T_MissionDay", 500},
      {"S_T_Package", 100},    {"S_T_RaidRewardItem", 500}};
  std::filesystem::create_directories(folder / "Scripts/Table");
  for (const auto& [name, rows] : sizes) {
    std::string path = std::string("Scripts/Table/") + name;
    std::string text = assets.Read(path).value();
    auto lines = Text::Split(text, '\n');
    // Drops what follows the last line break, which would otherwise be copied as a row.
    lines.pop_back();
    std::ofstream table(folder / (path + ".csv"));
    // The first four lines are the table's head and are kept as they are; rows begin at the fifth.
    for (int i = 0; i < 4; i++) table << lines[size_t(i)] << '\n';
    for (int row = 0; row < rows; row++) {
      // Goes round the rows there are: with 10 of them, row 12 copies the third, lines[6].
      std::string_view line = lines[4 + size_t(row) % (lines.size() - 4)];
      // The key is what stands between the first two commas. For row 9, "x,57,Rod" becomes
      // "x,10,Rod".
      size_t key = line.find(',') + 1;
      table << line.substr(0, key) << row + 1 << line.substr(line.find(',', key)) << '\n';
    }
  }
}

// All that start-up loads, for the full game. The tables may take 100 ms of processor time.
void LoadEverything(benchmark::State& state) {
  Log::SetEcho(false);
  TemporaryFolder saves, full;
  WriteFullSize(Assets({ProjectFolder() / "assets"}), full.path);
  Game game({.assets = {full.path, ProjectFolder() / "assets"}, .saves = saves.path});
  for (auto _ : state) {
    LoadAll(*DataTable::instance);
    if (!DataTable::instance->TableFault.empty())
      return state.SkipWithError(DataTable::instance->TableFault.c_str());
  }
}
BENCHMARK(LoadEverything)->Unit(benchmark::kMillisecond);

}  // namespace
