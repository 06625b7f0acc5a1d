#pragma once

namespace CommonScr {

// Adds to the player's experience. True if that gained a level: one at a time, what is left stays
// below the next. All that the level brings comes with it: a point to spend on the character, and
// a thing. From one of them on nothing shows any more how to land a fish.
bool Set_PlayerExp(int f_Exp);

// What a level gained in an older version of the game, which gave it later, may still owe.
void GiveOwedLevelReward();

}  // namespace CommonScr
