#include <benchmark/benchmark.h>

#include "data/data_table.hpp"
#include "engine/base/temporary_folder.hpp"
#include "game.hpp"

// A save of a full bag, encrypted and written, may take 2 ms of a frame. The disk's own time isn't
// part of it: a thread waits for that.
static void SaveABagOfThousandItems(benchmark::State& state) {
  TemporaryFolder saves;
  Game game({.saves = saves.path});
  DataTable& data = *DataTable::instance;
  data.Load_S_T_Item_Data();
  const int item = data.S_T_Item_Data.begin()->first;
  for (int key = 1; key <= 1000; key++)
    data.MyItemData.Set(key, {.Key = key, .ItemKey = item, .Count = key, .Valum2 = 12.5f});
  for (auto _ : state) {
    data.Save_MyItemData();
    data.CommitSaves();
  }
}
BENCHMARK(SaveABagOfThousandItems)->Unit(benchmark::kMillisecond);
