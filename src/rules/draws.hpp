#pragma once

#include <algorithm>
#include <functional>
#include <optional>
#include <span>

#include "data/tables/key_range.hpp"
#include "engine/base/ordered_map.hpp"

struct GachaRange;

// What was drawn: an item, or from key 100000 on a currency.
struct Struct_GachaItemData {
  int Key = 0;  // of the row that was drawn
  int ItemKey = 0;
  int Count = 0;
};

namespace CommonScr {

// What can be drawn stands in S_T_GachaItem_Data, where each draw has ranges of its own. How often
// a draw is tried (see DrawFitting), and what it takes in the end, is its own matter too.

// The row for a level, or the one nearest to it. Rows stand by levels from 1 on.
template <class Row>
const Row* RowOf(const OrderedMap<int, Row>& table, int level) {
  return table.Find(std::clamp(level, 1, std::max(1, static_cast<int>(table.Count()))));
}

bool Happens(int ten_thousandths);
bool IsKept(int key);  // or laid back: some things are rarer than others of their range

// The number of one of these ranges, from 1 on, each as likely as it says. What the draw doesn't
// know is only drawn to be laid back. In the end it takes the other one.
using RangeTest = std::function<bool(int range)>;
int DrawRange(std::span<const GachaRange> ranges, int otherwise, const RangeTest& knows);

// One of these keys that is kept; after so many tries the next one, whatever it is.
int DrawKept(KeyRange keys, int tries = 100);

// Items come in the number in which they are sold.
std::optional<Struct_GachaItemData> CardOf(int key);
Struct_GachaItemData ThingOf(int key);  // the same where only items may come; fails for all else

}  // namespace CommonScr
