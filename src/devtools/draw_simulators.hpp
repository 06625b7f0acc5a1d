#pragma once

#include "rules/card_draws.hpp"
#include "rules/luxury_box.hpp"

// What so many draws would bring at the player's level, by kind and grade: the log tells. They go
// by the game's own rules, and nobody gets anything.
void Debug_ItemData(GachaType f_Type, int f_Count);
void Debug_FreeItemData(int f_Count);
void DebugLuxuryBox_Test(LuxuryWay f_Way, int f_Count);  // of three cards only the main prize

// Whether the cards that are drawn most are there, at every level. The log tells what is missing,
// and which of them are no things.
void Test_Gach2();
