/*
 * Measures how long the bag's window takes to open and how long a frame of its scrolling list
 * takes to draw. Each benchmark first builds a FullBag, which loads the tables, fills the bag and
 * brings the lobby up, all before the timed loop starts. Bag looks the window up through The, so
 * the lobby must be loaded before it is called.
 */
#include <benchmark/benchmark.h>

#include "bag/ui_mybag_windows.hpp"
#include "data/load_order.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/picture/window.hpp"
#include "engine/scene/the.hpp"
#include "engine/widgets/row_list.hpp"
#include "engine/world/world.hpp"
#include "game.hpp"
#include "late_game.hpp"

namespace {

// The lobby of a player with 1,000 things in the bag.
struct FullBag {
  FullBag() {
    Log::SetEcho(false);
    for (const auto& loads : {TitleLoads(), GameLoads()})
      for (const DataLoad& load : loads) (data.*load.start)();
    PlayForYears(data);
    game.engine.scenes.Load("Lobby");
    for (int frame = 0; frame < 10; frame++) game.engine.Frame();
  }

  // The order matters: game takes the folder's path, and the table is looked up once game has been
  // built. The folder is also the last to go.
  TemporaryFolder saves;
  Game game{{.saves = saves.path}};
  DataTable& data = *DataTable::instance;
};

UI_MybagWindows& Bag() {
  return *The<UI_MybagWindows>();
}

// At most 30 ms.
void OpenTheBag(benchmark::State& state) {
  FullBag full;
  for (auto _ : state) {
    Bag().OpenWindows(true);
    state.PauseTiming();
    Bag().OpenWindows(false);
    state.ResumeTiming();
  }
}

// At most 20 ms a frame on all cores of a machine without a graphics card.
void ScrollTheBag(benchmark::State& state) {
  FullBag full;
  Engine& engine = full.game.engine;
  auto window = Window::InMemory(1280, 720);
  Canvas canvas(window->Renderer(), engine.assets, engine.theme);
  Bag().OpenWindows(true);
  for (int frame = 0; frame < 10; frame++) engine.Frame();
  auto& list = Bag().Host().Part<RowList>("Windows/Frame/UI_MyBag/Windows/List");
  for (auto _ : state) {
    // Goes 20 further each round and jumps back to 0 once the end is reached.
    list.ScrollTo(list.Scrolled() < list.Longest() ? list.Scrolled() + 20 : 0);
    engine.world.Draw(*window);
    canvas.Begin();
    engine.screen.Draw(canvas);
    window->Present();
  }
}

}  // namespace
BENCHMARK(OpenTheBag)->Unit(benchmark::kMillisecond);
BENCHMARK(ScrollTheBag)->Unit(benchmark::kMillisecond);
