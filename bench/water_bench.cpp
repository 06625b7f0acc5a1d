/*
 * Measures frames of the fishing scene: watching twelve rods, fighting a fish, and a raid with its
 * picture drawn. Water does the common work in a fixed order: tables, then a rod and tackle at
 * each place, then the scene, then the casts, and last the switch to watching with six seconds to
 * settle. Rods can be lost while time passes, so two of the benchmarks report how many are out.
 */
#include <benchmark/benchmark.h>

#include "data/data_table.hpp"
#include "data/load_order.hpp"
#include "data/save_data.hpp"
#include "engine/base/log.hpp"
#include "engine/base/temporary_folder.hpp"
#include "engine/picture/window.hpp"
#include "engine/scene/the.hpp"
#include "fishing_scene/cradle_rod.hpp"
#include "fishing_scene/fishing_bob.hpp"
#include "fishing_scene/fishing_main.hpp"
#include "game.hpp"
#include "landing/fishing_rod_landing.hpp"
#include "rules/item_buy.hpp"
#include "rules/rod_sets.hpp"

namespace {

// The water with twelve rods out, without its picture: the first place to fish at, or a raid's.
struct Water {
  TemporaryFolder saves;
  Game game{{.saves = saves.path}};

  // Zero leaves the player at the first stage; a step above zero puts the raid's stage in its
  // place. Either is chosen before the scene is loaded.
  explicit Water(int raid_step = 0) {
    DataTable& data = *DataTable::instance;
    Log::SetEcho(false);
    LoadAll(data);
    data.MyProfileData.Language() = data.MyProfileData.TutorialFlg = 1;
    SaveData::instance->StageMapIndex = SaveData::instance->LocalMapIndex = 1;
    if (raid_step > 0) {
      SaveData::instance->StageMapIndex = data.RaidStageNumber;
      SaveData::instance->RaidStage = 1;
      SaveData::instance->RaidStep = raid_step;
    }
    for (int place = 1; place <= rod_places; place++) {
      Mount(place, FishItemType::Rod);
      for (FishItemType type : CommonScr::tackle_kinds) Mount(place, type);
    }
    game.engine.scenes.Load("Fishing");
    Run(1.2f);
    CastAll();
    The<FishingMain>()->SetFishingMode(Struct_FishingMode::Watching);
    Run(6);
  }
  // Those that aren't out: a bite that nobody strikes at costs the rod.
  void CastAll() {
    for (int place = 1; place <= rod_places; place++) {
      if (The<FishingMain>()->IsCast(place)) continue;
      The<CradleRod>()->Set_Cradle(place);
      The<Fishing_Bob2>()->Set_Bob(place);
    }
  }
  void Mount(int place, FishItemType type) {
    DataTable& data = *DataTable::instance;
    for (const auto& [key, row] : data.S_T_Item_Data) {
      if (row.Type != static_cast<int>(type)) continue;
      CommonScr::Item_Buy(PriceType::None, key, 1000, false, false);
      break;
    }
    const int item = std::prev(data.MyItemData.end())->first;
    auto& set = data.MySetItemData.At(place);
    set.Open = 1;
    *CommonScr::SlotOf(set, type) = item;
    // Rods are marked as used at every place, tackle only at the first.
    data.MyItemData.At(item).UseFlg = type == FishItemType::Rod || place == 1;
  }
  // Runs whole frames, so a time that isn't a multiple of frame_seconds is rounded up, and zero or
  // less runs none.
  void Run(float seconds) {
    for (float passed = 0; passed < seconds; passed += GameTime::frame_seconds) game.engine.Frame();
  }
};

// At most 0.5 ms.
void WatchTwelveRods(benchmark::State& state) {
  Water water;
  int fewest = rod_places;
  for (auto _ : state) {
    water.game.engine.Frame();
    // Counted before CastAll puts lost rods back, or the counter would hide the loss.
    fewest = std::min(fewest, CommonScr::Get_CastingRodCount());
    water.CastAll();
  }
  state.counters["rods"] = fewest;
}
BENCHMARK(WatchTwelveRods)->Unit(benchmark::kMicrosecond)->Iterations(3500);

// Each round is the next frame of one fight that nothing restarts, so the fixed number of rounds
// decides how much of it is measured.
void FightAtTheWater(benchmark::State& state) {
  Water water;
  auto& main = *The<FishingMain>();
  main.BobPoint_Index = 1;
  The<Fishing_Rod_Landing>()->CreateFishData(1, false);
  main.SetFishingMode(Struct_FishingMode::Landing);
  for (auto _ : state) water.game.engine.Frame();
}
BENCHMARK(FightAtTheWater)->Unit(benchmark::kMicrosecond)->Iterations(70);

// With all its widgets, in rain and lightning. At most 16 ms on all cores of a machine without a
// graphics card, and 28 ms on one:
// LP_NUM_THREADS=0 build/benchmarks --benchmark_filter=RaidInAStorm
void RaidInAStorm(benchmark::State& state) {
  constexpr int storm = 5;
  Water water(storm);
  Engine& engine = water.game.engine;
  // Set only now, after Water has run through its seconds, so that drawing starts with the timed
  // loop.
  engine.view.SetWindow(Window::InMemory(1280, 720));
  for (auto _ : state) {
    engine.Frame();
    engine.view.Draw();
  }
  state.counters["rods"] = CommonScr::Get_CastingRodCount();
}
BENCHMARK(RaidInAStorm)->Unit(benchmark::kMillisecond);

}  // namespace
