#pragma once

class Object;

// Fills a copy of Prefabs/TuningPlaces. Times run on by themselves, and what is done shows it. A
// window that doesn't lead to the wardrobe tells where a costume waits.
enum class LeadsTo { BagAndWardrobe, Bag };
void ShowTuningPlaces(Object& places, LeadsTo where);
