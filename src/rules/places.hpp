#pragma once

#include "data/tables/key_range.hpp"

namespace CommonScr {

constexpr int first_far_isle = 19;  // from this area on there are three places in each, not five

// The places to fish at in an area: keys of S_T_Stage.
KeyRange PlacesOf(int f_Area);

}  // namespace CommonScr
