/*
 * Measures whole fights with a fish, run frame by frame without loading a scene or drawing a
 * picture. The bag is filled and one rod set equipped before the loop; each round then makes a new
 * fish and a new Fight and plays it until it ends.
 */
#include <benchmark/benchmark.h>

#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "game.hpp"
#include "landing/fight.hpp"
#include "landing/fish_creation.hpp"
#include "rules/rod_sets.hpp"

namespace {

// From the bite to the end, with a bag of 1,000 items: tools play 10,000 of them at a time. The
// stick goes to and fro.
void FightAFish(benchmark::State& state) {
  TemporaryFolder saves;
  Game game{{.saves = saves.path}};
  DataTable& data = *DataTable::instance;
  Log::SetEcho(false);
  LoadAll(data);
  auto& set = data.MySetItemData.At(1);
  auto kind = data.S_T_Item_Data.begin();
  for (int key = 1; key <= 1000; key++) {
    data.MyItemData.Set(key, {.Key = key, .ItemKey = kind->first, .Count = 1});
    // SlotOf gives null for a type that has no slot in a set. Later items overwrite earlier ones,
    // so each slot ends with the last key of its type.
    if (int* slot = CommonScr::SlotOf(set, static_cast<FishItemType>(kind->second.Type)))
      *slot = key;
    if (++kind == data.S_T_Item_Data.end()) kind = data.S_T_Item_Data.begin();
  }
  SaveData::instance->StageMapIndex = 1;
  FishCreation creation;
  double frames = 0;
  for (auto _ : state) {
    creation.CreateFishData(1, false);
    Fight fight(creation, 1);
    while (fight.Frame(fight.WarningTime_Full > 1 ? Vec2{0, 1} : Vec2{0, -1}) == Fight::End::None)
      frames++;
  }
  // kAvgIterations divides the sum by the rounds, which gives frames per fight.
  state.counters["frames"] = benchmark::Counter(frames, benchmark::Counter::kAvgIterations);
}
BENCHMARK(FightAFish)->Unit(benchmark::kMicrosecond);

}  // namespace
