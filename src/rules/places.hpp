#pragma once

#include "data/tables/key_range.hpp"
#include "rules/purse.hpp"

struct Struct_S_T_Stage;

namespace CommonScr {

constexpr int first_far_isle = 19;  // from this area on there are three places in each, not five

// The places to fish at in an area: keys of S_T_Stage.
KeyRange PlacesOf(int f_Area);

// An area opens at a level, or before it for diamonds. Then its places are open as they will be at
// that level.
bool IsAreaOpen(int f_Area);
bool IsPlaceOpen(const Struct_S_T_Stage& place);
Price PriceOfEarlyArea(int f_Area);
void OpenAreaEarly(int f_Area);

// Where fish of a kind bite most often, among the places that are open; of the others the first
// to open. In this area, or 0 for any. 0 where there is none.
int BestPlaceFor(int f_Kind, int f_Area);

}  // namespace CommonScr
