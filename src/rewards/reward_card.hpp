#pragma once

#include "rules/draws.hpp"

class Object;

// Fills a copy of Prefabs/RewardCard, or of anything with its parts. Its button tells what an item
// is, in the RewardInfo of the window that the card lies in.
//
//   Part<RowList>("Won").Fill(cards, ShowRewardCard);
void ShowRewardCard(Object& card, const Struct_GachaItemData& reward);
