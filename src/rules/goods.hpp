#pragma once

#include <vector>

#include "data/vocabulary.hpp"
#include "rules/bag_modes.hpp"
#include "rules/purse.hpp"

constexpr int special_goods = 4;  // the grade under which the shop lists all of its special rods

// What the item shop sells. Its goods are named by their keys in the item table.
namespace CommonScr {

// Of one kind and grade what is on sale at this level. Clothes are sold in pairs of types, such as
// caps with sunglasses: the first of them names the pair.
std::vector<int> GoodsOnSale(int level, MyBagMode kind, int grade, CostumeType pair);

Price GoodsPrice(int item);

void SendGoods(int item);  // by mail, once they are paid for

}  // namespace CommonScr
