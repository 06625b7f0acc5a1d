#pragma once

#include "data/save/bag.hpp"
#include "data/tables/upgrades.hpp"

// Old tackle is of no use in the water. With stones of up to five colours it becomes something new,
// or it is broken down into some of them.
enum class Enum_SynStoneType { None, Blue, Green, Orange, Red, Yellow };
constexpr int synthesis_colours = 5;

namespace CommonScr {

bool IsOldTackle(const Struct_MyItemData& item);
int Get_StoneItemCount(Enum_SynStoneType colour);  // that the player has

// What a thing of the bag becomes, and the stones for it; none for what isn't old tackle.
const Struct_S_T_Synthesis* SynthesisOf(int item);
bool HasStonesFor(const Struct_S_T_Synthesis& recipe);
// The item that it became, which comes by mail; 0, and nothing taken, where something lacks.
int Synthesise(int item);

// What it is broken down into: stones by their key in the item table. A rod gives none.
struct Stones {
  int item = 0, count = 0;
};
Stones StonesIn(int item);
bool BreakIntoStones(int item);

}  // namespace CommonScr
