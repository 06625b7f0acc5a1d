#pragma once

#include "game_test.hpp"
#include "rules/bag.hpp"
#include "rules/bag_keys.hpp"

// A game in which a test lays out the items that it needs.
class ItemsTest : public GameTest {
 protected:
  // A row of the item table, and none in the table of its kind.
  Struct_S_T_Item& Item(int key, FishItemType type, int kind_key = 0) {
    Data().S_T_Item_Data.Set(key,
                             {.Key = key, .Type = static_cast<int>(type), .ItemKey = kind_key});
    return Data().S_T_Item_Data.At(key);
  }
  // The key that the bag's first, second … new entry gets.
  static int Entry(int number) { return CommonScr::first_bag_key + number - 1; }
  Struct_MyItemData& Hold(int item_key, int count = 1) {
    int key = CommonScr::NextBagKey();
    Struct_MyItemData item;
    item.Key = key;
    item.ItemKey = item_key;
    item.Count = count;
    Data().MyItemData.Set(key, item);
    return Data().MyItemData.At(key);
  }
};
