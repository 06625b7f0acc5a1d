#pragma once

#include <array>

// Paid card draws fill the bonus box. Who opens a full one finds six things in it, and picks one.
namespace CommonScr {

void FillBonusBox(int points);  // the caller saves the profile
bool IsBonusBoxFull();

using BonusChoices = std::array<int, 6>;  // items, and a skill point among them
BonusChoices CreateGachaBonusItem();      // at the player's level

// The choices are noted, so that they still wait where the game ends before one is picked. Without
// a full box or such choices nothing happens.
bool BonusWaits();
bool OpenBonusBox();
BonusChoices WaitingBonus();
bool PickBonus(int item);  // by mail

}  // namespace CommonScr
