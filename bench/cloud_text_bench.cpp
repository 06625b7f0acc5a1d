#include <benchmark/benchmark.h>

#include "data/load_order.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "game.hpp"
#include "late_game.hpp"

namespace {

// A game of years with 1,000 items, 99 mails and 2,236 size records. Its text may take 20 ms to be
// written, and 20 ms to be taken over and saved.
struct LateGame {
  LateGame() {
    Log::SetEcho(false);
    LoadAll(data);
    PlayForYears(data);
  }

  TemporaryFolder saves;
  Game game{{.saves = saves.path}};
  DataTable& data = *DataTable::instance;
};

void WriteTheCloudText(benchmark::State& state) {
  LateGame late;
  for (auto _ : state)
    if (!late.data.Create_StringGoogleData()) return state.SkipWithError("there is none");
}
BENCHMARK(WriteTheCloudText)->Unit(benchmark::kMillisecond);

void ReadTheCloudText(benchmark::State& state) {
  LateGame late;
  const auto text = late.data.Create_StringGoogleData();
  for (auto _ : state)
    if (!late.data.Set_StringGoogleData(text, true, true)) return state.SkipWithError("not taken");
}
BENCHMARK(ReadTheCloudText)->Unit(benchmark::kMillisecond);

}  // namespace
