#pragma once

#include <cstdint>

#include "data/vocabulary.hpp"

namespace CommonScr {

// Gives the player something, or with a negative count takes it. Everything that changes a currency
// or the bag goes through here, and it is saved when this returns.
//
// A currency needs no key; with PriceType::None the key is that of an item. Whether the player can
// pay, and whether the bag has room, is for the caller to ask: gold, diamonds and eco points stop
// at 0, all else falls below. An item that isn't in the bag can't be taken from it, and one that
// there is none of changes nothing.
//
// f_MissionFlg lets missions count an item as bought. f_GoldAniFlg lets the counters run to the new
// amount while fishing. The rest goes to the item if it becomes an entry of its own in the bag: its
// tuning level, and the kind and strength of its random ability.
void Item_Buy(PriceType f_PriceType, int f_Key, int64_t f_Count, bool f_MissionFlg,
              bool f_GoldAniFlg, int f_TuringLevel = 0, int f_ItemAddType = 0,
              float f_ItemAddCount = 0);

}  // namespace CommonScr
