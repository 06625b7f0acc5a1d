#pragma once

#include "data/vocabulary.hpp"

struct Struct_S_T_Achievement;

namespace AchieveSystem {

// Counts what the player did, and saves it. The value is the fish's size, the eco points, the grade
// of the item or its tuning level; 0 for all else. One step of one achievement counts it at most,
// and during a challenge none does. A completed step waits until the player claims its reward.
void Set_AchieveCondition(AchieveType f_Type, float f_Size);

// The first step whose reward the player doesn't have, 1 to 7; 0 once he has them all.
int StepAtHand(const Struct_S_T_Achievement& achievement);

// Gives that step's reward, once. False where the step isn't completed.
bool Claim(int achievement);

}  // namespace AchieveSystem
