#pragma once

#include <optional>
#include <string>
#include <vector>

#include "data/tables/items.hpp"

class Object;

// What an item does, in up to seven lines: the number of the text that names each, and its value.
struct ItemValue {
  int name;
  std::string value;
};
// Without a tuning level it is told as it comes, before anybody has it.
std::vector<ItemValue> ItemValues(const Struct_S_T_Item& item, std::optional<int> tuning = {});

// Writes them into an object's children "1", "2" and so on, and hides the rest.
void ShowValues(Object& lines, const std::vector<ItemValue>& values);

// Fills a copy of Prefabs/ItemInfo with an item of the bag, or one of Prefabs/CostumeInfo.
void ShowItemInfo(Object& info, int bag_key);

std::string AbilityLine(int bag_key);  // what its ability is, after that word
std::string TooLowLevel(int needed);   // for who can't use a thing yet
