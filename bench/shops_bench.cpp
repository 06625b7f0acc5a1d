/*
 * Measures how long each page of the currency shop takes to open, including the first frame that
 * shows it. The lobby is loaded before the timed loop, and closing the window happens with the
 * timer paused, so each round opens it afresh.
 */
#include <benchmark/benchmark.h>

#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/scene/the.hpp"
#include "game.hpp"
#include "shops/ui_coin_shop_windows.hpp"

namespace {

// At most 30 ms for each of its nine pages.
void OpenTheCurrencyShop(benchmark::State& state) {
  Log::SetEcho(false);
  const TemporaryFolder saves;
  Game game{{.saves = saves.path}};
  LoadAll(Data());
  Profile().TutorialFlg = Profile().Language() = 1;
  game.engine.scenes.Load("Lobby");
  for (int frame = 0; frame < 10; frame++) game.engine.Frame();
  auto& shop = *The<UI_CoinShopWindows>();
  for (auto _ : state) {
    // The page, 1 to 9 from DenseRange, is chosen before the window opens.
    shop.CoinShopMode = static_cast<CoinMode>(state.range(0));
    shop.OpenWindows(true);
    game.engine.Frame();
    state.PauseTiming();
    shop.OpenWindows(false);
    state.ResumeTiming();
  }
}

}  // namespace
BENCHMARK(OpenTheCurrencyShop)->DenseRange(1, 9)->Unit(benchmark::kMillisecond);
