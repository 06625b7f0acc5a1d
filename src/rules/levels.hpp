#pragma once

namespace CommonScr {

// Adds to the player's experience. True if that gained a level: one at a time, what is left stays
// below the next.
bool Set_PlayerExp(int f_Exp);

// A level brings a point to spend on the character, and a thing. The profile remembers beside the
// level what of this is still to come, so that it comes once, wherever the game ends.
void GivePropertyPoint();
void GiveLevelReward();  // all that is owed

}  // namespace CommonScr
