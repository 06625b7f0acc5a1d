#pragma once

// What the player fishes with. Rods stand on the places of the rack; of all else one of a kind is
// in use, and hangs on every rod. What is out on the water stays as it was cast. All of this is
// saved at once.
namespace CommonScr {

// On the rack: the rod takes along what is in use now, and leaves the place that it stood on.
void PutOnRack(int bag_key, int place);
void TakeOffRack(int bag_key);
void ClearLostRods();  // places whose rod is gone, or is no rod, are free

// Tackle, boosters and burning items. Another one of the same kind gives way. False for what
// can't be used, or is used up.
bool CanBeUsed(int bag_key);  // by its kind
bool PutToUse(int bag_key);
void TakeOutOfUse(int bag_key);

bool IsInUse(int bag_key);  // or still out on the water
// Whether something else may be made of it: it is in the bag, not in use and not being tuned. Ask
// when the player presses as well as when they choose; much can happen in between.
bool IsSpare(int bag_key);

}  // namespace CommonScr
