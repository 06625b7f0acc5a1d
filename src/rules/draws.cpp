/*
 * Draws by trying: a range or key is picked, then kept or laid back by its own probability, until
 * one is kept or the tries run out and a fallback is taken.
 */
#include "rules/draws.hpp"

#include "data/data_table.hpp"
#include "engine/base/failure.hpp"
#include "engine/engine.hpp"
#include "rules/random.hpp"

bool CommonScr::Happens(int ten_thousandths) {
  // The upper bound is left out of the draw: 0 never happens, 10000 always does.
  return TheEngine().random.Int(0, 10000) < ten_thousandths;
}

bool CommonScr::IsKept(int key) {
  const auto* row = Data().S_T_GachaItem_Data.Find(key);
  return row && Happens(row->ItemProb);
}

int CommonScr::DrawRange(std::span<const GachaRange> ranges, int otherwise,
                         const RangeTest& knows) {
  constexpr int tries = 100;
  const auto fits = [&](int range) {
    // Ranges count from 1, the span from 0. A range that the draw doesn't know is refused before
    // any chance is rolled.
    return knows(range) && Happens(ranges[static_cast<size_t>(range) - 1].Gachaprob);
  };
  return DrawFitting(tries, 1, static_cast<int>(ranges.size()), fits).value_or(otherwise);
}

int CommonScr::DrawKept(KeyRange keys, int tries) {
  const auto kept = DrawFitting(tries, keys.Start, keys.End, IsKept);
  // The + 1 lets End itself come up.
  return kept ? *kept : TheEngine().random.Int(keys.Start, keys.End + 1);
}

std::optional<Struct_GachaItemData> CommonScr::CardOf(int key) {
  const DataTable& data = Data();
  const auto* row = data.S_T_GachaItem_Data.Find(key);
  if (!row) return {};
  // Without a row in the item table, as for a currency, the count comes from the drawn row.
  const auto* item = data.S_T_Item_Data.Find(row->ItemTabelKey);
  return Struct_GachaItemData{.Key = key,
                              .ItemKey = row->ItemTabelKey,
                              .Count = item ? item->ClassifiedValue : row->ItemCount};
}

Struct_GachaItemData CommonScr::ThingOf(int key) {
  const auto card = CardOf(key);
  if (card && Data().S_T_Item_Data.Holds(card->ItemKey)) return *card;
  throw Failure("there is no item to draw by key " + std::to_string(key));
}
