#pragma once

class Object;

// Fills a copy of Prefabs/TuningPlaces. Times run on by themselves, and what is done shows it.
void ShowTuningPlaces(Object& places);
