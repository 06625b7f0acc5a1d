#pragma once

#include "kit/item_values.hpp"

// What something on sale does, as it comes from the shop, and how much of it the player has.
std::vector<ItemValue> GoodsValues(int item);
