#pragma once

#include <string>
#include <vector>

#include "data/tables/items.hpp"

class Object;

// What an item does, in up to seven lines: the number of the text that names each, and its value.
struct ItemValue {
  int name;
  std::string value;
};
std::vector<ItemValue> ItemValues(const Struct_S_T_Item& item, int tuning);
ItemValue Refill(const Struct_S_T_Item& item);  // whether it can be filled up again

// Writes them into an object's children "1" to "7", and hides the rest.
void ShowValues(Object& lines, const std::vector<ItemValue>& values);

// Fills a copy of Prefabs/ItemInfo with an item of the bag.
void ShowItemInfo(Object& info, int my_item_key);
