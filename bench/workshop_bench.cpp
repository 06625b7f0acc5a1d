/*
 * Measures how long the workshop takes to open with its first frame, for the page it opens on and
 * for evolution. The recipes and the bag are made ready before the lobby is loaded, and the window
 * is closed with the timer paused.
 */
#include <benchmark/benchmark.h>

#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/scene/the.hpp"
#include "game.hpp"
#include "late_game.hpp"
#include "upgrades/ui_upgrade_item_windows.hpp"

namespace {

// With every recipe on offer and a thousand things in the bag, 75 ms for either page.
void OpenTheWorkshop(benchmark::State& state) {
  Log::SetEcho(false);
  const TemporaryFolder saves;
  Game game{{.saves = saves.path}};
  LoadAll(Data());
  PlayForYears(Data());
  for (auto [key, recipe] : Data().MyMakeItem) Data().MyMakeItem.At(key).PlayerProd = {};
  for (auto [key, item] : Data().MyItemData) {
    // Each entry is replaced by a bare one of the same kind: it gets its kind's grade as
    // GradeLevel and loses everything else it had.
    const int grade = Data().S_T_Item_Data.At(item.ItemKey).Grade;
    Data().MyItemData.Set(key, {.Key = key, .ItemKey = item.ItemKey, .GradeLevel = grade});
  }
  game.engine.scenes.Load("Lobby");
  for (int frame = 0; frame < 10; frame++) game.engine.Frame();
  auto& workshop = *The<UI_UpgradeItemWindows>();
  for (auto _ : state) {
    workshop.OpenWindows(true);
    // With argument 1 the change of page counts towards the time.
    if (state.range(0)) workshop.Btn_Evolution();
    game.engine.Frame();
    state.PauseTiming();
    workshop.OpenWindows(false);
    state.ResumeTiming();
  }
}

}  // namespace
BENCHMARK(OpenTheWorkshop)->ArgName("evolution")->Arg(0)->Arg(1)->Unit(benchmark::kMillisecond);
