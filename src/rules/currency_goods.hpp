#pragma once

#include <string>
#include <vector>

#include "data/tables/shops.hpp"
#include "rules/purse.hpp"

enum class CoinMode { None, Eco, Gold, Dia, Auto, ChProperty, Buring, RedStone, Methology, Random };

// What the currency shop sells: the rows of its table. Each lies on the page that its Type names.
namespace CommonScr {

std::vector<int> CurrencyGoodsOn(CoinMode page);  // keys of rows

int ItemOf(const Struct_CoinShop& row);  // or a currency; 0 for a row that stands for nothing
int AmountOf(const Struct_CoinShop& row);
std::string AmountText(const Struct_CoinShop& row, int amount);  // such as "500 Gold"
std::vector<Price> PricesOf(const Struct_CoinShop& row);         // none for what is free

// Once it is paid for. Money is the player's at once, all else comes by mail: then it answers true.
bool SendCurrencyGoods(const Struct_CoinShop& row);

}  // namespace CommonScr
