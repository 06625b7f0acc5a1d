#pragma once

#include "data/vocabulary.hpp"

// What the angler wears, and what stands around him: a chair, a parasol and a pedestal, of which
// there are three types each. He has one costume at each place.
namespace CommonScr {

constexpr int costume_places = 11;
int CostumePlace(CostumeType type);  // 1 to 11; 0 for what is no costume
int WornAt(int place);               // by its bag key; 0 for none

int LevelToWear(int costume);
// Takes off what is worn there. False, and nothing changed, where the player's level is too low.
bool WearCostume(int costume);
void TakeOffCostume(int costume);

}  // namespace CommonScr
