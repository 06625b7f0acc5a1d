#pragma once

#include "rules/draws.hpp"
#include "rules/stats.hpp"

struct Struct_Fish;

// What catches bring by chance. A player whose level is above a table takes its last row. Where a
// table lacks what was drawn, nothing is won.
namespace RewardDraws {

using Card = std::optional<Struct_GachaItemData>;

// What comes with a fish. Usual drops need a crucian carp; luxury boxes any large grade.
Card CatchDrop(const Struct_Fish& fish, int level, bool usual_drops);
Card GachaItem(int level);  // one of the things among them

Card BigFishCard(int level);
Card Prize(int level, int place);  // of the treasure box's game; 1 is the best, 4 the last

// The raid's two cards, and the blessing of its highest step.
Card RaidReward(int step, int stage, int level);
Card RaidStones(int step, int stage, int level);
RaidBufferType RaidBuffer();

}  // namespace RewardDraws
