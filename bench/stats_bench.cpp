/*
 * Measures how the attack of twelve rods is added up from the rod, its line, bob and hook, the
 * worn costumes and the set's bonus. The tables get a single row for each kind, written by hand,
 * so LoadAll isn't needed; the parts of each set have to be found among a thousand bag entries.
 */
#include "rules/stats.hpp"

#include <benchmark/benchmark.h>

#include "data/data_table.hpp"
#include "engine/base/temporary_folder.hpp"
#include "game.hpp"
#include "rules/rod_set_bonus.hpp"

namespace {

// Twelve rods with all that hangs on them, ten worn costumes, and a bag of a thousand entries to
// find them in.
void StatsOfTwelveRods(benchmark::State& state) {
  TemporaryFolder folder;
  Game game({.saves = folder.path});
  DataTable& data = *DataTable::instance;
  data.S_T_FishRod_Data.Set(1, {.Key = 1, .SetEffectType = 1, .AttackMin = 100, .AttackMax = 200});
  data.S_T_FishLine_Data.Set(1, {.Key = 1, .FLAtkPer = 10});
  data.S_T_FishBob_Data.Set(1, {.Key = 1, .FBtkPer = 10});
  data.S_T_FishHook_Data.Set(1, {.Key = 1, .FGAtkPer = 10});
  data.S_T_Costume_Data.Set(1, {.Key = 1, .Type = 5, .Valum = 1, .FBtkPer = 1});
  data.S_T_RodSetEffect_Data.Set(1, {1, {1, 5}, {1, 5}, {1, 5}, {1, 5}});
  for (int type : {1, 3, 4, 5, 10})
    data.S_T_Item_Data.Set(type, {.Key = type, .Type = type, .ItemKey = 1});
  for (int key = 1; key <= 1000; key++) {
    int costume = key > 990;
    int type = costume ? 10 : key <= 12 ? 1 : key <= 24 ? 3 : key <= 36 ? 4 : 5;
    data.MyItemData.Set(key, {.Key = key, .ItemKey = type, .UseFlg = costume});
  }
  for (int set = 1; set <= 12; set++)
    data.MySetItemData.Set(
        set,
        {.Key = set, .Open = 1, .Rod = set, .Bob = set + 24, .Line = set + 12, .Hook = set + 36});
  for (auto _ : state) {
    // Built anew each round, so its cost is part of the time.
    RodSetBonuses bonuses;
    float sum = bonuses.Get_RodSetDataValum(RodSetData_Type::Attack);
    for (int set = 1; set <= 12; set++)
      sum += CommonScr::Get_RodAttackMin(1, 0, set, true) +
             CommonScr::Get_RodAttackMax(1, 0, set, true);
    benchmark::DoNotOptimize(sum);
  }
}
BENCHMARK(StatsOfTwelveRods)->Unit(benchmark::kMillisecond);

}  // namespace
