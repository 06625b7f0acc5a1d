#pragma once

#include <vector>

#include "rules/purse.hpp"

// Tuning raises a thing of the bag, tackle or costume, by one level. It takes time, and meanwhile
// one of ten places, of which the player's level and premium level open more and more.
//
// Nothing here takes a price: who calls for the deed does. All of it is saved at once.
namespace CommonScr {

constexpr int highest_tuning = 10, tuning_slots = 10;

// The levels that open a place, 1 to 10; the player needs them both.
struct TuningGate {
  int level = 0, premium = 0;
};
const TuningGate& GateOfTuningSlot(int slot);
bool IsTuningSlotOpen(int slot);
int Get_TuningMaxCount();                // open ones
int TunedIn(int slot);                   // the key of the item that takes this place, or 0
int FreeTuningSlot();                    // the first open one; 0 for none
int64_t TuningSecondsLeft(int bag_key);  // 0 for one that is done, or isn't being tuned

bool IsTuned(FishItemType type);  // whether such things have tuning levels
// Whether its next level can be begun, but for a free place: it is of a kind that can be tuned,
// below the highest level, idle and not in use.
bool CanTune(int bag_key);

Price PriceOfTuning(int bag_key);
// Of the next level at once. Tackle whose tuning hasn't begun costs its gold too, clothes don't.
std::vector<Price> PriceOfFinishing(int bag_key);

// False, and nothing changed, where it can't be done. What ended while the player was asked can
// only be collected: nobody pays for it, or loses it.
bool StartTuning(int bag_key);
bool FinishTuning(int bag_key);  // one that wasn't started needs no place
bool CollectTuning(int bag_key);
bool CancelTuning(int bag_key);  // gives back the gold for the time left

}  // namespace CommonScr
