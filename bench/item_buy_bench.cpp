#include "rules/item_buy.hpp"

#include <benchmark/benchmark.h>

#include "data/data_table.hpp"
#include "engine/base/temporary_folder.hpp"
#include "game.hpp"

namespace {

// A bag of a thousand entries, of which the last one is the stack that grows. Counts everything but
// the disk's own time, which passes in the background.
void ItemBuyWithAFullBag(benchmark::State& state) {
  TemporaryFolder folder;
  Game game({.saves = folder.path});
  DataTable& data = *DataTable::instance;
  constexpr int entries = 1000;
  for (int key = 1; key <= entries; key++) {
    bool last = key == entries;
    data.S_T_Item_Data.Set(key, {.Key = key, .Type = last ? 6 : 1, .ItemKey = key});
    Struct_MyItemData item;
    item.Key = key;
    item.ItemKey = key;
    item.AbilityStrength() = 12.5f;
    data.MyItemData.Set(key, item);
  }
  for (auto _ : state) CommonScr::Item_Buy(PriceType::None, entries, 1, true, true);
}
BENCHMARK(ItemBuyWithAFullBag)->Unit(benchmark::kMillisecond);

}  // namespace
