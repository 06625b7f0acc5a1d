#pragma once

#include <cstdint>

#include "data/vocabulary.hpp"

struct Struct_S_T_Item;

// What the player's things cost and bring: repairs, sales, breaking rods down, and a larger bag.
// Whoever calls for a deed has asked the player; where it can't be paid for, nothing happens.
namespace CommonScr {

int64_t Held(PriceType currency);  // gold, diamonds or eco points

PriceType RepairCurrency(int item);
float RepairDiscount(int item);  // of the premium level, in percent
bool Repair(int item);

int64_t SalePrice(int item);
PriceType SaleCurrency(int item);
PriceType SaleCurrency(const Struct_S_T_Item& row);
void Sell(int item);

struct Carbon {
  int normal = 0, gold = 0;
};
Carbon CarbonOf(int rod);
void BreakDown(int rod);

int BagGrowth();  // slots that the next purchase adds; 0 when the bag can't grow any further
int BagGrowthPrice();
bool GrowBag();

}  // namespace CommonScr
