#pragma once

#include <cstdint>

#include "data/tables/shops.hpp"

// What the event shop takes for its goods: the items of an event, or experience beyond the highest
// level.
enum class Enum_EventShopMode { None, Event, Exp };

namespace CommonScr {

int64_t EventPrice(const Struct_EventShop& goods, Enum_EventShopMode mode);
int64_t HeldForEvent(const Struct_EventShop& goods, Enum_EventShopMode mode);

// Takes the price and sends the goods. False, and nothing happens, where too little is held.
bool BuyEventGoods(const Struct_EventShop& goods, Enum_EventShopMode mode);

}  // namespace CommonScr
