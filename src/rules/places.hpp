#pragma once

#include "data/tables/key_range.hpp"

namespace CommonScr {

constexpr int first_far_isle = 19;  // from this area on there are three places in each, not five

// The places to fish at in an area: keys of S_T_Stage.
KeyRange PlacesOf(int f_Area);

// Where fish of a kind bite most often, among the places that the player's level opens; of the
// others the first to open. In this area, or 0 for any. 0 where there is none.
int BestPlaceFor(int f_Kind, int f_Area);

}  // namespace CommonScr
