#pragma once

class Object;

// Fills a copy of Prefabs/TuningPlaces. Times run on by themselves, and what is done shows it.
void ShowTuningPlaces(Object& places);

// What opens a closed place: a level of the player, or a premium one. The lock holds "Level" for
// the one and "Premium/Level" for the other.
void ShowLock(Object& lock, int level, bool premium);
