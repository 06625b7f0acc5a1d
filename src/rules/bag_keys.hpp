#pragma once

// The keys of what lies in the bag. In the game they begin with 1; the tests begin where no item's
// key is, so that nobody takes one for the other unnoticed.
namespace CommonScr {

inline int first_bag_key = 1;
int NextBagKey();  // the lowest that is free

}  // namespace CommonScr
