#pragma once

#include <vector>

#include "data/vocabulary.hpp"

// Packs of goods, by their keys in the package table. They are free, and most can be had once.
namespace CommonScr {

constexpr int welcome_pack = 66;  // new players are offered it

std::vector<int> PacksOn(int page);  // of the shop, for players of this level
bool PackIsTaken(int pack);
bool IsSoldOut(int pack);            // taken, and can't be taken again
bool TakePack(int pack);             // false for one that is sold out
bool IsInAPack(PriceType currency);  // in one that the player can still take

void Send_PackageItems(int f_Key);  // whether it is taken or not

}  // namespace CommonScr
