#pragma once

#include <cstdint>

#include "data/vocabulary.hpp"
#include "rules/purse.hpp"

struct Struct_S_T_Item;

// What the player's things cost and bring: repairs, sales, breaking rods down, and a larger bag.
// Whoever calls for a deed has asked the player, and takes its price. One that can't be done
// answers false.
namespace CommonScr {

Price RepairPrice(int bag_key);
float RepairDiscount(int bag_key);  // of the premium level, in percent
bool Repair(int bag_key);

Price SalePrice(int bag_key);
PriceType SaleCurrency(const Struct_S_T_Item& row);
void Sell(int bag_key);

struct Carbon {
  int normal = 0, gold = 0;
};
Carbon CarbonOf(int bag_key);
void BreakDown(int bag_key);

int BagGrowth();  // slots that the next purchase adds; 0 when the bag can't grow any further
Price BagGrowthPrice();
bool GrowBag();

}  // namespace CommonScr
