#pragma once

// A card that was drawn: an item's key, or from 100000 on a currency's.
struct Struct_GachaItemData {
  int Key = 0;  // of the row that was drawn
  int ItemKey = 0;
  int Count = 0;
};
